/*
 * Asks for the user's registration flow when the page using the hook has focus and the app is not
 * in the background, and returns the stored flow for that page to show. The first effect sends the
 * question, for some users after they have entered an experiment; the second looks at each flow
 * that lands in the store. A ref shared by both holds the flow stored when the question went out,
 * so the second can tell a fresh answer from an old one. Once a fresh flow has all the stages
 * before the advance complete, the user is sent to the eligibility check, which gets the route to
 * open next.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { RenderEvents } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { AppStateEventTypes } from '@/config/enumerations';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import {
  checkSalaryAdvanceEligibility,
  getPayoutOptions,
} from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { isLoanZeroUser } from '@/features/advances/salaryAdvance/salaryAdvanceHelpers';
import {
  isCheckingEligibility,
  selectClassifierEligibleAmount,
  selectEligibleAmounts,
  selectIsSalaryAdvanceDirectDepositEnabled,
  selectPaidLoanNumber,
  selectSelectedAmount,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import type { RegistrationFlow } from '@/features/profile/stages/registrationFlowApi';
import {
  RegistrationFlowId,
  RegistrationFlowStageName as Stage,
} from '@/features/profile/stages/registrationFlowIds';
import { getRegistrationFlow, selectRegistrationFlow } from '@/features/profile/stages/registrationFlowSlice';
import {
  checkAllRequiredStagesComplete,
  getStage,
} from '@/features/profile/stages/registrationFlowStageHelpers';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { enterMultivariateTestWithCallback } from '@/state/shared/actions';
import { selectAppState } from '@/state/shared/selectors';
import { getState } from '@/state/store';
import { useOnChange } from '@/utils/hooks';

const registrationFlowId = RegistrationFlowId.SALARY_ADVANCE_ONBOARDING_V4;
const selectFlow = (state: RootState) => selectRegistrationFlow(state, registrationFlowId);

/** All but the advance itself. */
const beforeAdvance = [
  Stage.ELIGIBILITY_AND_MAIN_ACCOUNT_CONFIRMATION,
  Stage.PAYMENT_DETAILS,
  Stage.SUBSCRIPTION,
  Stage.USER_DETAILS,
  Stage.KYC_CHECK,
];

const { A_SIDE, B_SIDE } = MultivariateTestBucket;
const logRendered = (extra: object) =>
  logEvent({
    component: Routes.PlusOnboardingChecklistScreen,
    renderEvent: RenderEvents.RENDERED,
    extra: { ...extra },
  });

/**
 * Picks the page that follows a passed check. An amount of 0 counts as none chosen, just like
 * undefined, and leads to the page where one is chosen.
 */
function routeToAdvance(state: RootState) {
  if (!selectSelectedAmount(state)) return Routes.SalaryAdvanceAmountScreen;
  return selectIsSalaryAdvanceDirectDepositEnabled(state)
    ? Routes.DirectDepositAdvanceExplainedScreen
    : Routes.SalaryAdvancePaymentOptionsScreen;
}

/**
 * How far the user has come on the way to an advance, asked for whenever the list is looked at. Who has done all of it
 * is led on, once.
 */
export function useOnboardingProgress() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const isFocused = useIsFocused();
  // Who comes back to the app after days may no longer be eligible.
  const isAway = useAppSelector(state => selectAppState(state) === AppStateEventTypes.BACKGROUND);
  const flow = useAppSelector(selectFlow);
  // Read once, when the hook mounts: a loan number that loads or changes later does not switch
  // this user to the other branch below.
  const [isLoanZero] = useState(() => isLoanZeroUser(selectPaidLoanNumber(getState())));
  /** What was stored when the newest question went out. It may be long outdated: nobody is led on by it. */
  const outdated = useRef<{ flow?: RegistrationFlow }>(undefined);
  const hasHandedOver = useRef(false);

  useOnChange(() => {
    if (!isFocused || isAway) return;
    // For loan zero users the question goes out later, from a callback. Until then this stays
    // undefined, so a flow that changes in between is not taken for the answer.
    outdated.current = undefined;
    const ask = () => {
      // Wrapped in an object so that "asked while nothing was stored" ({ flow: undefined })
      // differs from "not asked yet" (undefined). It has to be noted before the dispatch, while
      // the store still holds the old flow.
      outdated.current = { flow: selectFlow(getState()) };
      dispatch(getRegistrationFlow.request({ registrationFlowId }));
    };
    if (!isLoanZero) {
      ask();
      return;
    }
    // Whichever side it turns out to be, or none at all: the user wants to know where they stand.
    const callbacks = Object.fromEntries(
      Object.values(MultivariateTestBucket).map(side => [
        side,
        () => {
          if (side === A_SIDE || side === B_SIDE) {
            logRendered({ loanZeroUser: isLoanZero, plusOnboardingKycApiIntegrationTestSide: side });
          }
          ask();
        },
      ]),
    );
    const multivariateTest = MultivariateTests.PLUS_ONBOARDING_KYC_API_INTEGRATION;
    dispatch(enterMultivariateTestWithCallback.request({ multivariateTest, callbacks }));
  }, [isFocused, isAway]);

  // Every answer is judged anew.
  useOnChange(() => {
    if (!isFocused || !flow) return;
    // One snapshot for the whole run: the amounts logged and the route chosen below are those from
    // before the two requests that follow.
    const state = getState();
    if (getStage(flow, Stage.ELIGIBILITY_AND_MAIN_ACCOUNT_CONFIRMATION)?.completed) {
      // Compared with undefined on purpose: an eligible amount of 0 is an answer too and starts no
      // second check.
      if (selectClassifierEligibleAmount(state) === undefined && !isCheckingEligibility(state)) {
        dispatch(
          checkSalaryAdvanceEligibility.request({ getDetails: false, doEligibilityCheckInBackground: true }),
        );
      }
      dispatch(getPayoutOptions.request());
    }

    // Compared by reference. Flow A stored when asking gives { flow: A }: a run that still sees A
    // is no news, while a new object B is, even with equal contents.
    const isNews = outdated.current !== undefined && outdated.current.flow !== flow;
    if (!isNews || hasHandedOver.current || !checkAllRequiredStagesComplete(flow, beforeAdvance)) return;
    // Set before navigating and not reset while the hook is mounted, so coming back to the list
    // with all stages complete leaves the user there.
    hasHandedOver.current = true;
    logRendered({ eligibleAmounts: selectEligibleAmounts(state), allRequiredStagesComplete: true });
    navigation.navigate(Routes.CheckingEligibilityScreen, {
      ...sideways,
      onSuccessGoToRoute: routeToAdvance(state),
    });
  }, [isFocused, flow]);

  return flow;
}
