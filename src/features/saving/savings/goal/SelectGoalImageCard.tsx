/*
 * Shows the chosen cover at the top of the goal form, as one large button with a labelled band
 * along its lower edge. It holds no state: the form passes in the address and decides what a press
 * does.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { Gradient } from '@/ui/decoration/Gradient';
import { GRADIENT } from '@/ui/decoration/gradientPresets';
import { Image } from '@/ui/pictures/Image';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { savingsCopy } from '../savingsCopy';

/**
 * The address may be empty, as it is for a goal with no cover yet.
 */
type Props = { goalImageUrl: string; onPress: () => void };

/** The goal's cover. A press offers others. */
export function SelectGoalImageCard({ goalImageUrl, onPress }: Props) {
  const { top } = useSafeArea();
  // The card reaches up under the status bar, so the top inset is added to its height: with an
  // inset of 47 it is 297 high, and 250 stay clear below.
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={savingsCopy.SET_COVER}
      onPress={onPress}
      style={[styles.card, { height: 250 + top }]}
    >
      <Image source={{ uri: goalImageUrl }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <Gradient gradient={GRADIENT.GOAL_IMAGE} style={StyleSheet.absoluteFill} />
      <View style={styles.band}>
        <Text>📷</Text>
        <Text weight={TextWeight.BOLD} color={rebrandColors.white}>
          {savingsCopy.SET_COVER}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * `flex-end` holds the band at the bottom, and the blue shows wherever no picture covers it.
 */
const styles = StyleSheet.create({
  card: { justifyContent: 'flex-end', backgroundColor: rebrandColors.bullishBlue },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XXS,
    padding: Spacing.XS,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
