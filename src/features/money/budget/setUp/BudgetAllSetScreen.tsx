/*
 * Shows a closing page for the limit step, with a single button that finishes the drawer and logs
 * the press.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage, ChecklistSteps } from '../budgetEnums';

const copy = budgetCopy[BudgetStage.ALL_SET];

/** A limit is set where no single income can be followed. */
export default function BudgetAllSetScreen() {
  const finish = useFinishDrawer();
  // The event name is the one that BudgetInterstitial logs when the user goes on to a next step.
  // The flag allSet sets presses on this page apart from those, so it has to stay in the payload.
  const leave = () => {
    finish();
    logEventDeprecated(AnalyticEvents.BUDGET_SUCCESS_INTERSTITIAL_BUTTON, {
      checklistStep: ChecklistSteps.LIMIT,
      allSet: true,
    });
  };
  return (
    <InterstitialSupertype
      backgroundColor={rebrandColors.greenTint3}
      image={{ name: ImageName.COIN_SHAKER, width: 150, height: 150 }}
      headingLines={[copy.HEADER]}
      headingFontSize={180}
      uniformHeadingScale
      chatFlow={[...copy.CHAT_BUBBLES]}
      buttons={[{ label: copy.BUTTON, onPress: leave }]}
    />
  );
}
