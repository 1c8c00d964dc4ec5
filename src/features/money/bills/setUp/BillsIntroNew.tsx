/*
 * Introduces bill tracking with a few chat bubbles among scattered coins. Its one button logs the
 * press and dispatches openBills, which decides where the user goes from here; until then the
 * button shows the shared loading state of the bills slice.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { StepButton, StepIntro } from '@/features/money/budget/setUp/StepIntro';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { scatter } from '@/ui/pictures/scatteredCoins';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { BillStage, billsCopy } from '../billsCopy';
import { openBills, selectIsLoading } from '../billsSlice';

const copy = billsCopy[BillStage.INTRO];

/**
 * Worked out once when the module loads, so the coins keep their places however often the screen
 * renders.
 */
const coins = scatter({
  left: [
    { top: scaleHeight(20, 60), left: -40 },
    { top: scaleHeight(280, 370), right: -30 },
    { bottom: -50, left: 20 },
  ],
  right: [
    { top: scaleHeight(60, 110), right: 20 },
    { bottom: scaleHeight(120, 160), right: -30 },
  ],
  floating: [
    { bottom: scaleHeight(100, 190), right: 90 },
    { bottom: scaleHeight(80, 150), left: -35 },
  ],
});

/** What bills are tracked for. */
export default function BillsIntroNew() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoading);
  const begin = () => {
    logEventDeprecated(AnalyticEvents.BILLS_INTRO_NEW_ADD_BILLS_BUTTON);
    dispatch(openBills());
  };
  return (
    <StepIntro header={copy.HEADER} chatMessages={copy.CHAT_BUBBLES} coins={coins}>
      <StepButton label={copy.BUTTON} onPress={begin} isLoading={isLoading} />
    </StepIntro>
  );
}
