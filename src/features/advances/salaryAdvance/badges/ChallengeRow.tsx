/*
 * Lays challenges out in a row that scrolls sideways and can pad a short list with blank tiles. It
 * keeps the order it is given, so sorting is up to the caller, and it passes each tile its index,
 * which staggers the rings.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { AwardBadgeRecord } from '@/features/advances/awards/awardRecords';
import { colors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { Challenge, ChallengeBlank } from './Challenge';

const LEAST_TILES = 3;

type Props = {
  /**
   * Each badgeId serves as a React key, so it must occur only once in the list.
   */
  challenges: readonly AwardBadgeRecord[];
  onPress: (challenge: AwardBadgeRecord) => void;
  /** Empty tiles make up for what is missing to three, but there are two at most. */
  hasBlanks?: boolean;
};

export function ChallengeRow({ challenges, onPress, hasBlanks }: Props) {
  // One challenge gets two blanks, two get one, and three or more get none, as the inner maximum
  // stops the count from going negative. An empty list would lack three but is capped at two.
  const missing = hasBlanks ? Math.min(2, Math.max(0, LEAST_TILES - challenges.length)) : 0;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {challenges.map((challenge, index) => (
        <Challenge
          key={challenge.badgeId}
          data={challenge}
          index={index}
          onPress={onPress}
          progressTrackColor={colors.blueGrey}
          startFillColor={colors.lightBlueGrey}
        />
      ))}
      {Array.from({ length: missing }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
        <ChallengeBlank key={index} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: Spacing.XS, paddingHorizontal: Spacing.S, paddingVertical: Spacing.XS },
});
