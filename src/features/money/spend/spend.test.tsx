import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { allFeatures } from '@/app/composition';
import { openApp } from '@/app/testing/openApp';
import * as card from '@/features/card/state/cardSelectors';
import type { Feature } from '@/navigation/feature';
import { joinFeatures } from '@/navigation/joinedFeatures';
import { chooseBanner, choosePieces, type SpendFacts } from './spendRules';

/**
 * Every reason to show something holds at once. `cancellationState` is left out, since any value
 * there would suppress all banners, and 'card' is not an upsell placeholder.
 */
const everything: SpendFacts = {
  isUSUser: true,
  selectedAccountId: 'card',
  isViewingCard: true,
  shippingDetails: { shippingState: 'shipped' },
  isReadyForPin: true,
  canSeeGroceryChallenge: true,
  canSeeWallOfFame: true,
  shouldPromoteAdvanceOnCard: true,
  hasActiveLoanOnCard: true,
  directDepositStatus: 'onboarding',
  kycStatus: 'DirectDepositKycPending',
  canGetPaidEarly: true,
  shouldResumeManualSetup: true,
  isDirectDepositPending: true,
  canUpsellDirectDeposit: true,
};

it('shows the first banner that there is a reason for', () => {
  // A copy, because the loop below changes it and the later tests still need `everything` whole.
  const facts = { ...everything };
  const banners = [chooseBanner(facts)];
  for (const reason of [
    'shouldPromoteAdvanceOnCard',
    'kycStatus',
    'canGetPaidEarly',
    'shouldResumeManualSetup',
    'isDirectDepositPending',
    'canUpsellDirectDeposit',
  ] as const) {
    // Reasons are removed one after another and stay removed, so each round uncovers the next
    // banner in rank. Clearing `kycStatus` is enough for its banner, although the direct deposit
    // status is still 'onboarding'.
    Object.assign(facts, { [reason]: undefined });
    banners.push(chooseBanner(facts));
  }
  // Seven results for six reasons: one before the loop and one after each removal, the last with
  // nothing left to show.
  expect(banners).toEqual([
    'SalaryAdvanceOnCardUpsellBanner',
    'DirectDepositKycBannerSmall',
    'GetPaidEarlyBanner',
    'DirectDepositResumeManualSetupBanner',
    'DirectDepositPendingBanner',
    'DirectDepositUpsellBanner',
    undefined,
  ]);
});

/**
 * What `everything` yields. The upsell explainer is missing, as it needs a placeholder account.
 */
const order = [
  'Accounts',
  'SalaryAdvanceOnCardUpsellBanner',
  'CardShippingStatus',
  'SetPin',
  'GrocerySpendStreakCard',
  'TransactionsWindow',
  'SpendScreenActiveLoan',
  'WallOfFame',
];
const without = (...names: string[]) => order.filter(name => !names.includes(name));

// Each row gives a name, the facts that differ from `everything`, and the expected pieces. For the
// bank account, the loan and the shipping status drop out through `isViewingCard` alone, while
// `SetPin` stays. For the offer, the placeholder id brings in the explainer and takes out the
// transactions.
it.each<[string, Partial<SpendFacts>, string[]]>([
  ['the card', {}, order],
  [
    'a card that is being closed',
    { cancellationState: 'pending' },
    without('SalaryAdvanceOnCardUpsellBanner'),
  ],
  ['a card in use', { shippingDetails: { shippingState: 'activated' } }, without('CardShippingStatus')],
  [
    'a bank account',
    { isViewingCard: false, canSeeGroceryChallenge: false, canSeeWallOfFame: false },
    ['Accounts', 'SetPin', 'TransactionsWindow'],
  ],
  [
    'the offer of a card',
    {
      selectedAccountId: 'builder_upsell_card_account_id',
      isViewingCard: false,
      isReadyForPin: false,
      canSeeGroceryChallenge: false,
      canSeeWallOfFame: false,
    },
    ['Accounts', 'CreditBuilderCardUpsellExplainer'],
  ],
])('puts together what belongs to %s', (_, facts, pieces) => {
  // Compares the order as well as the names.
  expect(choosePieces({ ...everything, ...facts })).toEqual(pieces);
});

it('draws what features hand in, and opens the card tutorial a second after it was asked for', async () => {
  // Has the shape of a dynamic import: a function whose promise resolves to a module with a
  // default component.
  const drawn = (text: string) => async (): Promise<{ default: any }> => ({
    default: () => <Text>{text}</Text>,
  });
  const others: Feature = {
    sections: { Accounts: drawn('accounts'), WallOfFame: drawn('badges'), SetPin: drawn('pin') },
  };
  joinFeatures([...allFeatures, others]);
  // Must come before the app opens, so that the first render already sees the badges as allowed.
  jest.spyOn(card, 'selectCanSeeWallOfFame').mockReturnValue(true);
  const app = await openApp({
    signedInAs: 'saver',
    at: 'SpendScreen',
    params: { openCreditBuilderTutorialModal: true },
  });
  // The pattern also matches 'pin', so the check fails if that section is drawn without its
  // reason, and also if the two others change places.
  expect(screen.getAllByText(/^(accounts|badges|pin)$/).map(({ props }) => props.children)).toEqual([
    'accounts',
    'badges',
  ]);

  await app.wait(1000);
  expect(app.route()?.name).toBe('CreditBuilderSpendTabTutorialModal');
  // Opened without params this time: even after a longer wait, the tutorial must not come back.
  await app.open('SpendScreen');
  await app.wait(2000);
  expect(app.route()?.name).toBe('SpendScreen');
});
