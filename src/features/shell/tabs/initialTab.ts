import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { Routes } from '@/navigation/routes';
import type { RootState } from '@/state/rootState';
import { selectIsInMultivariateTest } from '@/state/shared/selectors';

/** The tab that the signed-in home opens on. */
export const selectInitialTab = (state: RootState) =>
  selectIsInMultivariateTest(
    state,
    MultivariateTests.SPEND_SCREEN_INITIAL_APP_ROUTE,
    MultivariateTestBucket.B_SIDE,
  )
    ? Routes.SpendScreen
    : Routes.ChatScreen;
