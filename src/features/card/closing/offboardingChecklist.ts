/*
 * Supplies the rows of the checklist that a holder works through before the card is closed. The
 * rows are built once, when the module loads, each with its texts looked up by key and the route
 * it leads to. For every call the generator copies them and lays the given statuses over the
 * copies, so the shared rows stay unchanged.
 */
import { CreditBuilderCardOffboardingItem as Item } from '@/features/card/state/cardEnums';
import { type RouteName, Routes } from '@/navigation/routes';
import { type ChecklistItem, ChecklistItemStatus } from '@/ui/cards/checklist';
import { creditBuilderCardOffboardingCopy } from './creditBuilderCardOffboardingCopy';

const { CHECKLIST_ITEMS } = creditBuilderCardOffboardingCopy.CreditBuilderCardOffboardingChecklistScreen;

type OffboardingItem = ChecklistItem & { key: Item; onPressGoToRoute: RouteName };

/**
 * The same key finds the texts and forms the test id. The status set here is just a start: the
 * generator replaces it with the one from the checklist.
 */
const withDefaultStatus = (
  key: Item,
  more: Pick<OffboardingItem, 'onPressGoToRoute' | 'routeParams'>,
): OffboardingItem => ({
  key,
  title: CHECKLIST_ITEMS[key].LABEL,
  subtitle: CHECKLIST_ITEMS[key].SUB_LABEL,
  subItems: [],
  status: ChecklistItemStatus.INCOMPLETE,
  testId: `checklist_screen_${key}_item`,
  ...more,
});

/**
 * Rows come out in the order of this array.
 */
const steps = [
  withDefaultStatus(Item.VERIFY_IDENTITY, {
    onPressGoToRoute: Routes.VerifyPhoneNumberScreen,
    routeParams: {
      onSuccessGoToRoute: Routes.CreditBuilderCardOffboardingChecklistScreen,
      show2FANotice: false,
      isCBCOffboarding: true,
    },
  }),
  withDefaultStatus(Item.TRANSFER_BALANCE, {
    onPressGoToRoute: Routes.CreditBuilderCardOffboardingChooseAccountScreen,
  }),
  withDefaultStatus(Item.ACKNOWLEDGE_TERMS, {
    onPressGoToRoute: Routes.CreditBuilderCardOffboardingReviewScreen,
  }),
];

/** What stands between a holder and the end of their card, in its order. */
export const generateOffboardingChecklistItems = (checklist: Record<Item, ChecklistItemStatus>) =>
  steps.map(step => ({ ...step, status: checklist[step.key] }));
