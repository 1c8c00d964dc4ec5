import { type RouteName, Routes } from '@/navigation/routes';
import { colorRoles } from '@/ui/tokens/colors';

/** The page's ground; what stands on it blends in by this colour. */
export const CASH_ADVANCE_TAB_BACKGROUND_COLOR = colorRoles.background.base;

export const plusTabTitles = { SALARY_ADVANCE: 'Cash advance', CREDIT_SCORE: 'Credit score' } as const;

/** The pages that have a tab of their own. The others are reached from the chat. */
export const plusTabs: { route: RouteName; label: string }[] = [
  { route: Routes.PlusSalaryAdvanceScreen, label: plusTabTitles.SALARY_ADVANCE },
  { route: Routes.PlusCreditScoreScreen, label: plusTabTitles.CREDIT_SCORE },
];
