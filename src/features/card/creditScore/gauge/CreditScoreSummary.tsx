/*
 * Shows one credit score record as a card: the gauge, the score over its maximum, then the range
 * name, the date and the source. The score and its ranges go to the gauge, which works out the
 * active arc by itself, while the range name is taken straight from the record. The outer view is
 * a single accessible element whose label says the whole card, because the gauge inside is hidden
 * from assistive technology.
 */
import { StyleSheet, View } from 'react-native';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { creditScoreCopy as copy } from '../creditScoreCopy';
import type { CreditScore } from '../creditScoreRecords';
import { Speedo } from './Speedo';

type Props = { creditScore: CreditScore; animateOnMount?: boolean };

/** The score on its gauge, with its range, its day and where it comes from. */
export function CreditScoreSummary({ creditScore, animateOnMount }: Props) {
  const { score, scoreRanges, scoreRangeName, generatedAt } = creditScore;
  // Built once for both the spoken label and the visible line, so that the two cannot differ.
  const generated = copy.templates.CREDIT_SCORE_AS_OF(generatedAt);
  return (
    <View
      accessible
      aria-label={`${score} / ${copy.MAX_CREDIT_SCORE}, ${scoreRangeName}. ${generated}. ${copy.VANTAGE_SCORE_TEXT}`}
      style={styles.card}
    >
      <Speedo score={score} ranges={scoreRanges} animateOnMount={animateOnMount} />
      <View style={styles.figures}>
        <Text weight={TextWeight.BOLD} size={TextSize.LARGE_TITLE}>
          {score}
        </Text>
        <Text weight={TextWeight.BOLD} style={styles.slash}>
          /
        </Text>
        <Text color={colors.grey} style={styles.most}>
          {copy.MAX_CREDIT_SCORE}
        </Text>
      </View>
      <Text centered size={TextSize.BODY} style={styles.range}>
        {scoreRangeName}
      </Text>
      <Text centered size={TextSize.FOOTNOTE} color={colors.grey}>
        {generated}
      </Text>
      <Text centered size={10} color={colors.grey}>
        {copy.VANTAGE_SCORE_TEXT}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingBottom: 15, backgroundColor: colors.white },
  // It stands in the gauge's opening.
  figures: { flexDirection: 'row', alignItems: 'flex-end', marginTop: -35 },
  slash: { marginHorizontal: 4, marginBottom: 6 },
  most: { marginBottom: 5 },
  range: { marginVertical: 11 },
});
