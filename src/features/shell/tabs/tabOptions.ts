/*
 * Holds the tabs as one ordered table that ties a route to its label, icon and test id. The order
 * counts beyond the bar itself: useTabsAhead walks the same list when it loads pages ahead,
 * SpendScreen first and BorrowScreen last.
 */
import { TutorialElementId } from '@/features/shell/tutorial/tutorialSlice';
import { type RouteKey, Routes } from '@/navigation/routes';
import { LineIconName } from '@/ui/icons/LineIconName';
import { sharedStrings } from '@/utils/copy';
import { TestIds } from '@/utils/testIds';

export type TabOption = {
  /**
   * Also the key that useTabsAhead hands to prepareScreen.
   */
  route: RouteKey;
  label: string;
  icon: LineIconName;
  testID: string;
  /**
   * Left out on every tab but the chat. A TutorialItem without an id never reports a place.
   */
  tutorialId?: TutorialElementId;
};

/** The tabs, from left to right. Their screens come from the features. */
export const tabOptions: readonly TabOption[] = [
  {
    route: Routes.SpendScreen,
    label: sharedStrings.NAV_BAR_SPEND,
    icon: LineIconName.CARD,
    testID: TestIds.BUDGET_TEST_ACCOUNTS_TAB_BUTTON,
  },
  {
    route: Routes.BudgetBreakdownScreen,
    label: sharedStrings.NAV_BAR_BUDGET,
    icon: LineIconName.BUDGET,
    testID: TestIds.BUDGET_TAB_BUTTON,
  },
  {
    route: Routes.ChatScreen,
    label: sharedStrings.NAV_BAR_CHAT,
    icon: LineIconName.CHAT_BUBBLE_FENU,
    testID: TestIds.BUDGET_TEST_CHAT_TAB_BUTTON,
    tutorialId: TutorialElementId.NAV_CHAT_BUTTON,
  },
  {
    route: Routes.SaveScreen,
    label: sharedStrings.NAV_BAR_SAVE,
    icon: LineIconName.PIGGY_BANK,
    testID: TestIds.BUDGET_TEST_SAVE_TAB_BUTTON,
  },
  {
    route: Routes.BorrowScreen,
    label: sharedStrings.NAV_BAR_BORROW,
    icon: LineIconName.DOLLAR,
    testID: TestIds.BUDGET_TEST_BORROW_TAB_BUTTON,
  },
];
