import { type RouteName, Routes } from './routes';

/** Where the pages live that are no routes of the root stack: the bottom tabs, and the Borrow tab's own pages. */
const parents: Partial<Record<RouteName, RouteName>> = {
  [Routes.SpendScreen]: Routes.ScreenTabNavigator,
  [Routes.BudgetBreakdownScreen]: Routes.ScreenTabNavigator,
  [Routes.ChatScreen]: Routes.ScreenTabNavigator,
  [Routes.SaveScreen]: Routes.ScreenTabNavigator,
  [Routes.BorrowScreen]: Routes.ScreenTabNavigator,
  [Routes.PlusSalaryAdvanceScreen]: Routes.BorrowScreen,
  [Routes.PlusCreditScoreScreen]: Routes.BorrowScreen,
  [Routes.BorrowInstallmentLoanScreen]: Routes.BorrowScreen,
  [Routes.PlusCashbackScreen]: Routes.BorrowScreen,
  [Routes.PlusUpsellScreen]: Routes.BorrowScreen,
};

/** Callers name a page of the tabs by its bare name, also before the tabs exist: this leads them down to it. */
export function toNestedRoute(name: RouteName, params?: object): { name: RouteName; params?: object } {
  const parent = parents[name];
  return parent ? toNestedRoute(parent, { screen: name, params }) : { name, params };
}

/** Whether a page lies within the tabs, which are its way back. */
export const isTabPage = (name: RouteName) => name in parents;
