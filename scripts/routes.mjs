// Lists the routes that lack their screen, or their line in a navigator: they would open the page for unknown routes.
// Fails if there are any:
//   npm run routes
import { readdirSync, readFileSync } from 'node:fs';

const read = file => readFileSync(file, 'utf8');
const keysOf = text => [...text.matchAll(/^ {2}(\w+):\s/gm)].map(([, key]) => key);

const table = read('src/navigation/rootRoutes.ts').split('export const rootRoutes')[1];
const tabPages = [...read('src/navigation/tabPages.ts').matchAll(/\[Routes\.(\w+)\]/g)].map(([, key]) => key);
const routes = [...keysOf(table), ...tabPages];

// A feature names a screen as "Key: () => import(…)" or "Key: loadTab", with or without the sections that load with it.
const screens = /(\w+):\s*(?:\w+\(\s*)?(?:\(\)\s*=>\s*import\(|load\w+)/g;
const handedIn = new Set(
  ['src/features', 'src/app', 'src/devmenu']
    .flatMap(folder => readdirSync(folder, { recursive: true }).map(file => `${folder}/${file}`))
    .filter(file => file.endsWith('.ts') && !file.includes('.test.'))
    .flatMap(file => [...read(file).matchAll(screens)].map(([, key]) => key)),
);

/** The outside world knows these names, but no navigator does: whoever opens one is asked to update the app. */
const onlyNames = [
  'ScreenStackNavigator',
  'DashboardStackNavigator',
  'ScreenTransparentStackNavigator',
  'PlusTabNavigator',
  'DashboardScreen',
  // The Borrow tab draws it itself.
  'DiscoverScreen',
  'BudgetSetPaycheckTargetScreen',
  'CreditBuilderCardAddCardDrawer',
  'CreditBuilderCardOnboardingBeforeYourCardScreen',
  'SalaryAdvancePaymentCardScreen',
  'SalaryAdvancePayoutTypeScreen',
  'SalaryAdvanceRepaymentDateScreen',
  'WalletKYCSuccessScreen',
  'WalletKYCVerifyingScreen',
];

const names = keysOf(read('src/navigation/routes.ts').split('export const Routes')[1]);
const complaints = names
  .filter(route => !onlyNames.includes(route))
  .flatMap(route => [
    ...(routes.includes(route) ? [] : [`${route} has no line in src/navigation/rootRoutes.ts.`]),
    ...(handedIn.has(route) ? [] : [`${route} has no screen: a feature.ts hands it in.`]),
  ]);
for (const complaint of complaints) console.log(complaint);
console.log(`${names.length - onlyNames.length} routes, ${complaints.length} complaints.`);
process.exit(complaints.length ? 1 : 0);
