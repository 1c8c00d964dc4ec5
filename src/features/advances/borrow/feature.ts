import type { Feature } from '@/navigation/feature';
import { prepareScreen, withSections } from '@/navigation/joinedFeatures';
import { Routes } from '@/navigation/routes';

/** With the page that it mostly opens on: in a browser that waits for answers, its frame would stand empty for long. */
async function loadTab() {
  const advances = prepareScreen(Routes.PlusSalaryAdvanceScreen).catch(() => {}); // the page itself tells
  const tab = await import('./PlusTabNavigator');
  await advances;
  return tab;
}

export const borrow: Feature = {
  screens: {
    BorrowScreen: withSections(
      loadTab,
      ['CreditScoreCBCSlimUpsellCard', 'CreditScoreCBCSlimUpsellCardV2'],
      ['BorrowTabUnsubscribed'],
    ),
  },
};
