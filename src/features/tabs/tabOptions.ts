/*
 * Describes the entries of the tab bar as plain data: where each leads, its label and its icon.
 */
import { TutorialElementId } from '@/features/tutorial/tutorialSlice';
import { type RouteKey, Routes } from '@/navigation/routes';
import { LineIconName } from '@/ui/icons/LineIconName';
import { sharedStrings } from '@/utils/copy';

export type TabOption = {
  /**
   * Must be a known route key; the screen itself is registered elsewhere under that key.
   */
  route: RouteKey;
  label: string;
  icon: LineIconName;
  /**
   * Set for the chat tab alone, so code that reads it must expect undefined.
   */
  tutorialId?: TutorialElementId;
};

/** The tabs, from left to right. Their screens come from the features. */
export const tabOptions: readonly TabOption[] = [
  { route: Routes.SpendScreen, label: sharedStrings.NAV_BAR_SPEND, icon: LineIconName.CARD },
  { route: Routes.BudgetBreakdownScreen, label: sharedStrings.NAV_BAR_BUDGET, icon: LineIconName.BUDGET },
  {
    route: Routes.ChatScreen,
    label: sharedStrings.NAV_BAR_CHAT,
    icon: LineIconName.CHAT_BUBBLE_FENU,
    tutorialId: TutorialElementId.NAV_CHAT_BUTTON,
  },
  { route: Routes.SaveScreen, label: sharedStrings.NAV_BAR_SAVE, icon: LineIconName.PIGGY_BANK },
  { route: Routes.BorrowScreen, label: sharedStrings.NAV_BAR_BORROW, icon: LineIconName.DOLLAR },
];
