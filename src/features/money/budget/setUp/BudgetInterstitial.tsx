/*
 * Shows a success page after a set-up step and works out what follows it. The next step is
 * selected from the store, with the finished step and the experiment's bucket as input. If one is
 * left, the user can open its flow or go to the breakdown; if none is left, a closing variant
 * leads to the breakdown alone. Each way out logs an event and records the finished step as the
 * last completed one.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { AnimationDirection } from '@/config/enumerations';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { DirectionBackground } from '@/ui/templates/DirectionBackground';
import { rebrandColors } from '@/ui/tokens/colors';
import { useOnOpen } from '@/utils/hooks';
import { getBudgets, openNextChecklistFlow, setLastCompletedChecklistItem } from '../budgetActions';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage, type ChecklistSteps } from '../budgetEnums';
import { selectNextChecklistItem } from '../budgetSelectors';

const copy = budgetCopy[BudgetStage.SUCCESS];

/** Large enough for any line to fill the width. */
const headings = { headingFontSize: 180, uniformHeadingScale: true };

/**
 * The headers and the image belong to the step just finished; the texts for the next one are
 * looked up in the copy by nextStep.
 */
type Props = { checklistStep: ChecklistSteps; headers: readonly string[]; image: ImageName };

/** Celebrates a step of the set-up, and leads on to the next one that is left. */
export function BudgetInterstitial({ checklistStep, headers, image }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Passed to the selector together with the finished step, so the bucket can change which step
  // comes next.
  const isDifferentOnboardingOrder = useIsInMultivariateTest(
    MultivariateTests.BUDGET_ONBOARDING_ORDER,
    MultivariateTestBucket.B_SIDE,
  );
  const nextStep = useAppSelector(state =>
    selectNextChecklistItem(state, { checklistStep, isDifferentOnboardingOrder }),
  );
  // The store may change once the answer arrives, so nextStep can become another one, or none,
  // while the page is open. The key below allows for that.
  useOnOpen(() => void dispatch(getBudgets.request()));

  // Has to stay below the hooks, or their number would differ between renders. From here on
  // nextStep is defined and can index the copy tables.
  if (!nextStep) return <BudgetCompleteInterstitial checklistStep={checklistStep} />;

  // Opens the step that the button named: nextStep is the value of this render, so recording the
  // finished step afterwards can't alter it.
  const goOn = () => {
    logEventDeprecated(AnalyticEvents.BUDGET_SUCCESS_INTERSTITIAL_BUTTON, { checklistStep });
    dispatch(openNextChecklistFlow(nextStep));
    dispatch(setLastCompletedChecklistItem(checklistStep));
  };
  // Puts off the next step only. The finished one is still recorded, just as in goOn.
  const leave = () => {
    logEventDeprecated(AnalyticEvents.BUDGET_SUCCESS_INTERSTITIAL_MAYBE_LATER_BUTTON, { checklistStep });
    navigation.navigate(Routes.BudgetBreakdownScreen);
    dispatch(setLastCompletedChecklistItem(checklistStep));
  };
  // The chat first plays the fixed bubbles of the finished step and then the one bubble for the
  // next. The headers are readonly, so they are copied into a plain array.
  return (
    <InterstitialSupertype
      {...headings}
      // What the assistant says is told from its beginning: another next step is another story.
      key={nextStep}
      backgroundColor={rebrandColors.greenTint3}
      image={{ name: image, width: 150, height: 150, animationDirection: AnimationDirection.LEFT }}
      headingLines={[...headers]}
      chatFlow={[
        ...copy.BUDGET_INTERSTITIAL_BUBBLES_FIXED[checklistStep],
        copy.BUDGET_INTERSTITIAL_BUBBLES_NEXT[nextStep],
      ]}
      buttons={[
        { label: copy.CTA[nextStep], onPress: goOn },
        { label: copy.SECONDARY_CTA, onPress: leave },
      ]}
    >
      <DirectionBackground image={image} direction={AnimationDirection.LEFT} loop />
    </InterstitialSupertype>
  );
}

/** The budget is all set up. */
function BudgetCompleteInterstitial({ checklistStep }: Pick<Props, 'checklistStep'>) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Logs an event name of its own, so a completed set-up can be told from a single step.
  const finish = () => {
    navigation.navigate(Routes.BudgetBreakdownScreen);
    logEventDeprecated(AnalyticEvents.BUDGET_COMPLETE_INTERSTITIAL_BUTTON, { checklistStep });
    dispatch(setLastCompletedChecklistItem(checklistStep));
  };
  return (
    <InterstitialSupertype
      {...headings}
      backgroundColor={rebrandColors.greenTint3}
      image={{
        name: ImageName.DONUT,
        width: 300,
        height: 200,
        animationDirection: AnimationDirection.RIGHT,
      }}
      headingLines={[...copy.COMPLETE_HEADERS]}
      chatFlow={[...copy.COMPLETE_CHAT_BUBBLES]}
      buttons={[{ label: budgetCopy.GO, onPress: finish }]}
    >
      <DirectionBackground image={ImageName.DONUT} direction={AnimationDirection.RIGHT} loop />
    </InterstitialSupertype>
  );
}
