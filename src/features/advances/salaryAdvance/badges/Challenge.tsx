/*
 * Draws a challenge as a tile with an optional difficulty tag, an icon, a name and a label at the
 * bottom. Whether the record has a usable total decides two things together: with one, the icon
 * sits in a progress ring and the label gives the count; without one, it sits in a plain bubble
 * and the label invites to start. A press hands the record to the caller. The blank tile shares
 * the base style, so that it keeps the width and least height of a real one.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AwardBadgeRecord } from '@/features/advances/awards/awardRecords';
import { Touchable } from '@/ui/buttons/Touchable';
import { VerticalGradient } from '@/ui/decoration/Gradient';
import { GRADIENT } from '@/ui/decoration/gradientPresets';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Bubble } from '@/ui/pictures/Bubble';
import { ProgressCircle } from '@/ui/progress/ProgressCircle';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { badgeIcons, challengeCopy, difficultyColors, difficultyStrings } from './awardLooks';

/** The rings of a row fill one after another. */
const FIRST_RING = 1500;
/**
 * Added once per place in the row: the rings at index 0, 1 and 2 get delays of 1500, 2250 and
 * 3000.
 */
const RING_STEP = 750;

type Props = {
  data: AwardBadgeRecord;
  onPress: (data: AwardBadgeRecord) => void;
  /** Its place in the row. */
  index?: number;
  /** No progress is drawn. */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Used only while there is no progress; the two colours below apply only to the ring.
   */
  startFillColor?: string;
  progressTrackColor?: string;
  progressFillColor?: string;
  textColor?: string;
};

/**
 * The place defaults to 0, so a tile outside a row fills with the first delay. The disabled flag
 * reaches the ring alone: the tile still takes presses and keeps its label.
 */
export function Challenge({
  data,
  onPress,
  index = 0,
  disabled,
  containerStyle,
  startFillColor = colors.lightBlueGrey,
  progressTrackColor,
  progressFillColor,
  textColor = colors.black,
}: Props) {
  // The empty object lets an award without a challenge or without progress pass through as two
  // undefined values.
  const { current, total } = data.challenge?.progress ?? {};
  // A total of 0 or none means no progress at all, so no ring is drawn for it. A missing current
  // counts as 0: with a total of 5 the label reads "0 / 5".
  const progress = total ? { current: current ?? 0, total } : undefined;
  const difficultyLevel = data.challenge?.difficultyLevel ?? '';
  // Undefined for a level that has no entry, and then the whole tag is left out.
  const difficulty = difficultyStrings[difficultyLevel];
  const icon = (
    <Bubble size={40} color={colors.lavender}>
      <SVGComponent name={badgeIcons[data.badgeId] ?? SVGName.CHALLENGE} width={25} height={25} />
    </Bubble>
  );
  return (
    <Touchable accessibilityRole="button" onPress={() => onPress(data)} style={[styles.tile, containerStyle]}>
      <VerticalGradient gradient={GRADIENT.WHITE_TO_GREEN} style={StyleSheet.absoluteFill} />
      {difficulty && (
        <View style={[styles.difficulty, { backgroundColor: difficultyColors[difficultyLevel] }]}>
          <Text size={TextSize.FOOTNOTE} color={colors.darkGrey}>
            {difficulty}
          </Text>
        </View>
      )}
      {progress ? (
        <ProgressCircle
          hideLabel
          size={60}
          {...progress}
          delay={FIRST_RING + RING_STEP * index}
          disabled={disabled}
          trackColor={progressTrackColor}
          fillColor={progressFillColor}
        >
          {icon}
        </ProgressCircle>
      ) : (
        <Bubble size={60} color={startFillColor}>
          {icon}
        </Bubble>
      )}
      <View style={styles.name}>
        <Text centered size={TextSize.BODY} lineHeight={20} color={textColor}>
          {data.name}
        </Text>
      </View>
      <View style={styles.label}>
        <Text centered weight={TextWeight.BOLD} color={colors.blue}>
          {progress ? challengeCopy.PROGRESS(progress.current, progress.total) : challengeCopy.START}
        </Text>
      </View>
    </Touchable>
  );
}

/** Fills a row that is too short. */
export const ChallengeBlank = ({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.tile, styles.blank, containerStyle]}>
    <VerticalGradient gradient={GRADIENT.WHITE_TO_GREEN} style={StyleSheet.absoluteFill} />
  </View>
);

/**
 * Hidden overflow clips the gradient and the tag in the corner to the rounded edge.
 */
const styles = StyleSheet.create({
  tile: {
    width: 160,
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Spacing.XXS,
    paddingHorizontal: Spacing.XXS,
    // Below the difficulty.
    paddingTop: Spacing.M,
    paddingBottom: Spacing.XS,
    borderRadius: Radii.XL,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  blank: { opacity: 0.5 },
  difficulty: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingVertical: 3,
    paddingHorizontal: Spacing.XXS,
    borderBottomLeftRadius: Radii.M,
  },
  name: { minHeight: 40 },
  label: {
    minWidth: 84,
    paddingVertical: 6,
    paddingHorizontal: Spacing.XS,
    borderRadius: Radii.M,
    backgroundColor: colors.white,
  },
});
