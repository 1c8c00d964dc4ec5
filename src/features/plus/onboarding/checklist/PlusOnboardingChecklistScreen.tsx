/*
 * Shows the onboarding steps and sends the user to the page behind the one that is pressed. On
 * opening it turns UK users away, logs the visit, enters the income experiment and clears older
 * copies of itself from the stack. The progress from useOnboardingProgress is turned into items by
 * useBuildPlusOnboardingChecklistItems, and a press on one of them is logged before it navigates.
 * Steps lead back to a fresh list instead of the old one, which is why the stack needs clearing.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { isCheckingEligibility } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { getLast30DaysIncomeByAccount } from '@/features/money/income/incomeActions';
import { selectSubscriptionState } from '@/features/plus/subscription/subscriptionSlice';
import { selectRegistrationFlowIsLoading } from '@/features/profile/stages/registrationFlowSlice';
import { getProgress } from '@/features/profile/stages/registrationFlowStageHelpers';
import { selectIsUKUser } from '@/features/profile/user/userSlice';
import { type ScreenProps, useProfiledNavigation } from '@/navigation/navigationHooks';
import { findRoutesAbove, navigatorRemoveWhere } from '@/navigation/navigationService';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { enterMultivariateTestWithCallback } from '@/state/shared/actions';
import { selectIsSharedLoading } from '@/state/shared/selectors';
import { getState } from '@/state/store';
import { ChecklistV2 } from '@/ui/cards/ChecklistV2';
import type { ChecklistItem, ChecklistSubItem } from '@/ui/cards/checklist';
import { DashboardSpinner } from '@/ui/spinners/DashboardSpinner';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { useExitPlusFlow } from '../useExitPlusFlow';
import { PlusOnboardingChecklistScreenTemplate } from './PlusOnboardingChecklistScreenTemplate';
import { useBuildPlusOnboardingChecklistItems } from './useBuildPlusOnboardingChecklistItems';
import { useOnboardingProgress } from './useOnboardingProgress';

/**
 * Merges this page's params into the shared RouteParams, which is what types `route.params` below.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    PlusOnboardingChecklistScreen: {
      /** For the log alone. */
      entryPoint?: RouteName | { from: RouteName | 'use_check_subscription_hook'; event?: string };
      /**
       * Where the close button leads; without it the button leaves by way of useExitPlusFlow.
       */
      onCloseRoute?: RouteName;
    };
  }
}

const source = Routes.PlusOnboardingChecklistScreen;

/** The steps come back to a list of their own: those that were open before go, and with them the steps over them. */
function removeOlderLists(key: string) {
  // Every list has the same route name, so only the key tells this one from those before it.
  const isOlder = (route: { key: string; name: RouteName }) => route.name === source && route.key !== key;
  const above = findRoutesAbove(isOlder).map(route => route.key);
  // If this list doesn't lie over an older one there is nothing to clear, and the stack stays as
  // it is.
  if (!above.includes(key)) return;
  // What comes before this list's own key are the steps in between: from [a, b, key] it takes a
  // and b. Whatever lies over this list is left alone.
  const done = above.slice(0, above.indexOf(key));
  navigatorRemoveWhere(route => isOlder(route) || done.includes(route.key));
}

/** The four steps that lead to the paid plan and the first advance. */
export default function PlusOnboardingChecklistScreen({
  navigation,
  route,
}: ScreenProps<'PlusOnboardingChecklistScreen'>) {
  const { entryPoint, onCloseRoute } = route.params ?? {};
  const dispatch = useAppDispatch();
  const exit = useExitPlusFlow();
  const profiled = useProfiledNavigation();
  // Any one of the three is enough to veil the list. The veil lies over the items alone, so the
  // page can still be closed meanwhile.
  const isBusy = useAppSelector(
    state =>
      selectRegistrationFlowIsLoading(state) || selectIsSharedLoading(state) || isCheckingEligibility(state),
  );

  // The UK check has to come first: its return skips the log, the experiment and the clearing of
  // the stack.
  useOnOpen(() => {
    // The plans aren't sold there, whatever has led here.
    if (selectIsUKUser(getState())) return exit();
    logEventDeprecated(AnalyticEvents.PLUS_ONBOARDING_CHECKLIST_PAGE_LOAD, {
      entryPoint,
      subscription: selectSubscriptionState(getState()),
    });
    dispatch(
      enterMultivariateTestWithCallback.request({
        multivariateTest: MultivariateTests.PLUS_ONBOARDING_INCOME_VERIFICATION,
        callbacks: {
          // Income is asked for on this side alone, the same one on which the first step leads to
          // the income page.
          [MultivariateTestBucket.B_SIDE]: () => dispatch(getLast30DaysIncomeByAccount.request()),
        },
      }),
    );
    removeOlderLists(route.key);
  });
  const flow = useOnboardingProgress();
  const items = useBuildPlusOnboardingChecklistItems(flow);

  // `position` counts from one, so the first of four steps is logged as 1/4. The flow goes through
  // getProgress because the stages hold personal details that must not reach the log.
  const press = (position: number, item: ChecklistItem, subItem?: ChecklistSubItem) => {
    logEventDeprecated(AnalyticEvents.PLUS_ONBOARDING_CHECKLIST_ITEM_PRESS, {
      page_name: source,
      key: item.key,
      step: `${position}/${items.length}`,
      item,
      subItem,
      registrationFlow: getProgress(flow),
    });
    // The item's own route wins over that of the part. The first step has a route and no parts,
    // while the others have routes on their parts alone. A press that finds neither is logged and
    // leads nowhere.
    const target = (item.onPressGoToRoute ?? subItem?.onPressGoToRoute) as RouteName | undefined;
    if (!target) return;
    // The part's params are spread last, so they win over those of `sideways`; for the first step
    // there are none to spread.
    profiled.navigate({ source }, target, { ...sideways, ...subItem?.routeParams });
  };
  const close = () => {
    // A second tap while the page is already leaving would otherwise navigate once more.
    if (!navigation.isFocused()) return;
    if (onCloseRoute) navigation.navigate(onCloseRoute);
    else exit();
  };

  return (
    <PlusOnboardingChecklistScreenTemplate onClose={close}>
      <View>
        <ChecklistV2 items={items} isLoading={isBusy} onItemPress={press} />
        {isBusy && (
          <View style={styles.veil}>
            <DashboardSpinner displayBlock isLoading wrapperStyles={styles.spinner} />
          </View>
        )}
      </View>
    </PlusOnboardingChecklistScreenTemplate>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  // On a ground of its own: it turns over the steps.
  spinner: { flex: 0, padding: Spacing.XXS, borderRadius: 30, backgroundColor: rebrandColors.white },
});
