/*
 * Shows a card with two faces, chosen by whether the store holds a credit score. With a score, the
 * summary and the button below it both open the report; without one, a dial with a picture and a
 * line of encouragement take their place. Either face offers a quick reply with the same postback,
 * so only the label and the command differ between them.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectCurrentCreditScore } from '@/features/card/creditScore/creditScoreSlice';
import { CreditScoreSummary } from '@/features/card/creditScore/gauge/CreditScoreSummary';
import { Speedo, SpeedoIconGraphic } from '@/features/card/creditScore/gauge/Speedo';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { SecondaryButton } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Card } from '@/ui/cards/Card';
import { GenericListHeader } from '@/ui/lists/GenericListHeader';
import { screenPictures } from '@/ui/pictures/generated/pictureTable';
import { Label } from '@/ui/text/Label';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { GenericDiscoverQuickReply } from './GenericDiscoverQuickReply';

const CHECK = '🔍 Check my credit score';
/**
 * Label and command are the same text here, while the reply below shows one text and carries
 * another.
 */
const emptyStateQuickReply = { ctaText: CHECK, command: CHECK, postback: 'CREDIT_SCORE' };
const creditScoreQuickReply = {
  ctaText: '🤔 Why should I care about this?',
  command: 'Credit what now',
  postback: 'CREDIT_SCORE',
};

/** The user's credit score, or the way to one. */
export function CreditScoreDiscoveryContent() {
  const navigation = useStackNavigation();
  const creditScore = useAppSelector(selectCurrentCreditScore);
  // Shared by the summary and the button, so either press logs the same event before the report
  // opens, and the event does not tell which was used.
  const openReport = () => {
    logEventDeprecated(AnalyticEvents.CREDIT_SCORE_VIEW_REPORT);
    navigation.navigate(Routes.CreditReportModal);
  };
  // Thinking and PlusPill are constants declared further down; that works because they are read
  // only on render, after the whole module has run.
  return (
    <Card>
      <GenericListHeader
        title={creditScore ? 'Your credit score' : 'Check your credit score'}
        Right={() => <PlusPill />}
      />
      {creditScore ? (
        <>
          <Touchable accessibilityRole="button" onPress={openReport}>
            <CreditScoreSummary creditScore={creditScore} />
          </Touchable>
          <GenericDiscoverQuickReply item={creditScoreQuickReply} />
          <SecondaryButton label="View your full report 🔍" onPress={openReport} style={styles.report} />
        </>
      ) : (
        <>
          <Speedo IconElement={Thinking} />
          <Text centered size={TextSize.BODY} weight={TextWeight.MEDIUM}>
            Your future self will thank you
          </Text>
          <GenericDiscoverQuickReply item={emptyStateQuickReply} />
        </>
      )}
    </Card>
  );
}

/**
 * Speedo takes this as a component and supplies isAnimatingIn. Declared inside the screen's
 * function it would be a new component type at each render, and React would mount it afresh.
 */
const Thinking = ({ isAnimatingIn }: { isAnimatingIn: boolean }) => (
  <SpeedoIconGraphic icon={screenPictures.scoreThinking} isAnimatingIn={isAnimatingIn} />
);

/** Marks what the plan brings. */
const PlusPill = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Label isPill value="Plus." style={style} textStyle={styles.pill} />
);

/**
 * In report, marginTop wins over the general margin, so the button keeps its space at the sides
 * and below but adds none above.
 */
const styles = StyleSheet.create({
  pill: { color: colors.white },
  report: { margin: Spacing.S, marginTop: 0 },
});
