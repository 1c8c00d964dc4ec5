/*
 * Introduces the spending limit with a heading, a chat line and coins placed around the page. Its
 * button requests a proposal that fits the current budget's cycle; the page itself does not
 * navigate, so what follows hangs on the outcome of that request.
 */
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { SecondaryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { InterstitialIntroScreenTemplate } from '@/ui/templates/InterstitialIntroScreenTemplate';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { getLimitSetup } from '../budgetActions';
import { BudgetCycleType, LimitCreationSource } from '../budgetEnums';
import { selectCurrentBudgetWithDefault } from '../budgetSelectors';

/**
 * The line breaks belong to the heading, which is set as three short lines.
 */
const limitIntroCopy = {
  HEADER: 'Know\nYour\nLimits',
  BUTTON: 'Set spending limit',
  CHAT_BUBBLES: ["I'll be using this to hold you back"],
};

/**
 * Each entry pairs one picture and its size with several places. A negative offset pushes a coin
 * past the edge: at left -40, a coin 88 wide keeps 48 of its width inside. The heights are worked
 * out once, when the module loads, so they do not follow a later change of the window.
 */
const coinPositions = [
  {
    icon: ImageName.COIN_LEFT_TILT,
    width: 88,
    height: 88,
    positions: [
      { top: scaleHeight(20, 110), left: -40 },
      { top: scaleHeight(300, 390), right: -40 },
      { bottom: scaleHeight(-60, -50), left: 30 },
    ],
  },
  {
    icon: ImageName.COIN_RIGHT_TILT,
    width: 93,
    height: 93,
    positions: [
      { top: scaleHeight(70, 130), right: 20 },
      { bottom: scaleHeight(50, 150), right: -30 },
    ],
  },
  {
    icon: ImageName.COIN_FLOATING,
    width: 100,
    height: 100,
    positions: [
      { bottom: scaleHeight(70, 170), right: 90 },
      { bottom: scaleHeight(70, 140), left: -35 },
    ],
  },
];

/** What a spending limit is for. Its proposal opens the page on which it is set. */
export default function LimitIntro() {
  const dispatch = useAppDispatch();
  // Taken from the selector with a default, so cycleType can be read before a budget has been
  // loaded.
  const { cycleType } = useAppSelector(selectCurrentBudgetWithDefault);
  const begin = () => {
    // Logged ahead of the request, so the tap counts even if no proposal comes back.
    logEventDeprecated(AnalyticEvents.BUDGET_LIMIT_INTRO_SET_LIMIT_BUTTON);
    const { PAYCHECK, MONTHLY } = BudgetCycleType;
    // A proposal is asked for by paycheck or by month, nothing else: a PAYCHECK budget keeps its
    // cycle, and any other value, also an unset one, becomes MONTHLY.
    const frequency = cycleType === PAYCHECK ? PAYCHECK : MONTHLY;
    dispatch(getLimitSetup.request({ frequency, source: LimitCreationSource.ONBOARDING }));
  };
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      closeButtonSvgStyle={{ strokeColor: rebrandColors.white }}
      style={styles.page}
      FixedFooter={
        <SecondaryButton
          label={limitIntroCopy.BUTTON}
          onPress={begin}
          style={styles.button}
          textStyle={styles.label}
        />
      }
    >
      <InterstitialIntroScreenTemplate
        header={limitIntroCopy.HEADER}
        chatMessages={limitIntroCopy.CHAT_BUBBLES}
        positions={coinPositions}
      />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.litLavendar },
  button: { paddingVertical: 25, borderRadius: 12, backgroundColor: rebrandColors.greenTint1 },
  label: { color: rebrandColors.black },
});
