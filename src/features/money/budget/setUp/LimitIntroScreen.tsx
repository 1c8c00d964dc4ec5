/*
 * Draws a page with a header, a chat bubble, coins and one button, all from constants. Pressing
 * the button logs the press and then requests a limit set-up that fits the cycle of the current
 * budget. The screen neither waits for the answer nor navigates, so what follows depends on
 * whoever handles that request.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { BudgetCycleType } from '@/features/money/income/incomeEnums';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { scatter } from '@/ui/pictures/scatteredCoins';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { getLimitSetup } from '../budgetActions';
import { LimitCreationSource } from '../budgetEnums';
import { selectCurrentBudgetWithDefault } from '../budgetSelectors';
import { StepButton, StepIntro } from './StepIntro';

const limitIntroCopy = {
  HEADER: 'Know\nYour\nLimits',
  BUTTON: 'Set spending limit',
  CHAT_BUBBLES: ["I'll be using this to hold you back"],
};

/**
 * Worked out once, when the module loads, so renders share the same array.
 */
const coins = scatter({
  left: [
    { top: scaleHeight(20, 110), left: -40 },
    { top: scaleHeight(300, 390), right: -40 },
    { bottom: scaleHeight(-60, -50), left: 30 },
  ],
  right: [
    { top: scaleHeight(70, 130), right: 20 },
    { bottom: scaleHeight(50, 150), right: -30 },
  ],
  floating: [
    { bottom: scaleHeight(70, 170), right: 90 },
    { bottom: scaleHeight(70, 140), left: -35 },
  ],
});

/** What a spending limit is for. Its proposal opens the page on which it is set. */
export default function LimitIntroScreen() {
  const dispatch = useAppDispatch();
  const { cycleType } = useAppSelector(selectCurrentBudgetWithDefault);
  const begin = () => {
    logEventDeprecated(AnalyticEvents.BUDGET_LIMIT_INTRO_SET_LIMIT_BUTTON);
    const { PAYCHECK, MONTHLY } = BudgetCycleType;
    // Just two frequencies are asked for: PAYCHECK stays as it is, and whatever else the budget
    // holds becomes MONTHLY.
    const frequency = cycleType === PAYCHECK ? PAYCHECK : MONTHLY;
    dispatch(getLimitSetup.request({ frequency, source: LimitCreationSource.ONBOARDING }));
  };
  return (
    <StepIntro header={limitIntroCopy.HEADER} chatMessages={limitIntroCopy.CHAT_BUBBLES} coins={coins}>
      <StepButton label={limitIntroCopy.BUTTON} onPress={begin} />
    </StepIntro>
  );
}
