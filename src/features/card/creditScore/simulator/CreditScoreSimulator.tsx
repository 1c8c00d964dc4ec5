/*
 * Lets the user drag a slider through the score ranges and shows what each would mean. The chosen
 * range is the only state: it picks the two numbers at the top, the texts of the dashboard and the
 * slider's accessible value. The slider keeps the handle's position itself and reports a range
 * back when the handle is let go or the track is measured. Below that, an optional call to action
 * leads to the set-up of the real score.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectHasPlusSubscription } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { selectHasBuilderSubscription } from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { Button } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { creditScoreCopy } from '../creditScoreCopy';
import { CreditScoreRange } from '../creditScoreEnums';
import { CreditScoreSimulatorDashboard, DashboardSection } from '../dashboard/CreditScoreSimulatorDashboard';
import { dashboard } from '../dashboard/dashboardTexts';
import { scoreRanges } from '../scoreRanges';
import { NumberTicker } from './NumberTicker';
import { SimulatorSlider } from './SimulatorSlider';

const copy = creditScoreCopy.CREDIT_SCORE_SIMULATOR;

type Props = {
  /** The user's plan keeps the score from them. */
  isScoreLocked?: boolean;
  /**
   * With the call to action hidden, the locked flag has no effect, since nothing else reads it.
   */
  hideCTA?: boolean;
  /**
   * Applied after the card's own style, so a caller can override such things as its minimum
   * height.
   */
  style?: StyleProp<ViewStyle>;
};

/** What each range of scores would mean, for whoever has none yet. */
export function CreditScoreSimulator({ isScoreLocked = false, hideCTA = false, style }: Props) {
  // Matches the slider's starting place near the left end. Once the track is measured, the slider
  // reports the range under its handle and may correct this.
  const [range, setRange] = useState<CreditScoreRange>(CreditScoreRange.POOR);
  const dispatch = useAppDispatch();

  // Runs for a choice made by the user, whether by dragging, by keyboard or by an accessibility
  // action. Mere measuring goes straight to setRange instead, so a layout change neither logs an
  // event nor makes the phone vibrate.
  const onRelease = (scoreRange: CreditScoreRange) => {
    logEventDeprecated(AnalyticEvents.CREDIT_SCORE_SIMULATOR_SLIDER_HANDLE_RELEASED, { scoreRange });
    dispatch(triggerHapticFeedback('selection'));
    setRange(scoreRange);
  };

  // Both tables must have an entry for every range, or destructuring would throw.
  const { low, high } = scoreRanges[range];
  const { leftHeader, leftSubheader, rightHeader, rightSubheader } = dashboard[range];
  // The band is one accessible element with its own label, such as 580 to 669. Without that, a
  // screen reader could meet the ten digits that each rolling place holds.
  return (
    <View style={[styles.card, style]}>
      <View style={styles.band} accessible aria-label={`${low}${copy.DASH}${high}`}>
        <NumberTicker number={low} size={52} style={styles.digit} />
        <Header weight={HeaderWeight.BOLD} size={40} color={rebrandColors.white}>
          {copy.DASH}
        </Header>
        <NumberTicker number={high} size={52} style={styles.digit} />
      </View>
      <Header
        weight={HeaderWeight.BOLD}
        size={TextSize.SMALL_TITLE}
        lineHeight={24}
        color={rebrandColors.blueTint3}
      >
        {copy.OUT_OF}
      </Header>
      <SimulatorSlider range={range} onRelease={onRelease} onMeasure={setRange} />
      <View style={styles.bottom}>
        <CreditScoreSimulatorDashboard
          Left={<DashboardSection header={leftHeader} subheader={leftSubheader} />}
          Right={<DashboardSection header={rightHeader} subheader={rightSubheader} />}
        />
        {!hideCTA && <CallToAction isLocked={isScoreLocked} />}
      </View>
    </View>
  );
}

/**
 * A component of its own, so the subscription selectors and the navigation hook run only where the
 * button is shown.
 */
function CallToAction({ isLocked }: { isLocked: boolean }) {
  const navigation = useStackNavigation();
  // Both plans are read only to go along with the analytics event; they change neither the button
  // nor where it leads.
  const hasBuilder = useAppSelector(selectHasBuilderSubscription);
  const hasPlus = useAppSelector(selectHasPlusSubscription);
  const onPress = () => {
    logEventDeprecated(AnalyticEvents.CREDIT_SCORE_SIMULATOR_CTA_PRESSED, { hasBuilder, hasPlus });
    // Leads to the page that explains the set-up, not directly to the web page.
    navigation.navigate(Routes.CreditScoreAuthStartScreen);
  };
  // Shared by the label and the arrow, so the two always match.
  const color = isLocked ? rebrandColors.textDisabled : rebrandColors.naughtyNavy;

  // When locked, the button stays visible but disabled and grey, and both the arrow and the
  // footnote disappear.
  return (
    <View style={styles.callToAction}>
      <Button
        disabled={isLocked}
        accessibilityLabel={copy.CTA_LABEL}
        onPress={onPress}
        style={[styles.button, isLocked && styles.lockedButton]}
      >
        <Text size={TextSize.BODY} color={color}>
          {copy.CTA_LABEL}
        </Text>
        {!isLocked && (
          <SVGComponent
            name={SVGName.ARROW_SKETCH}
            width={20}
            height={14}
            fillColor={color}
            strokeColor={color}
          />
        )}
      </Button>
      {!isLocked && (
        <Text centered size={TextSize.FOOTNOTE} weight={TextWeight.MEDIUM} color={rebrandColors.white}>
          {copy.FOOTNOTE}
        </Text>
      )}
    </View>
  );
}

/**
 * The automatic top margin pushes the dashboard and the button to the bottom of the card when its
 * minimum height leaves space. The bottom part spans the full width because the card centres its
 * children, which would otherwise shrink to their content.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    minHeight: 422,
    paddingTop: 40,
    paddingBottom: 18,
    borderRadius: Radii.XL,
    alignItems: 'center',
    backgroundColor: rebrandColors.naughtyNavy,
  },
  band: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  digit: { color: rebrandColors.white, textAlign: 'center' },
  bottom: { width: '100%', marginTop: 'auto', paddingTop: Spacing.XXS },
  callToAction: { paddingTop: Spacing.S, paddingHorizontal: Spacing.S, gap: Spacing.S },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: rebrandColors.greenTint1,
  },
  lockedButton: { backgroundColor: rebrandColors.blackTint3 },
});
