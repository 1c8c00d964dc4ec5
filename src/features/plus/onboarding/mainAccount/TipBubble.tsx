/*
 * Shows a round picture with a text bubble beside it, and a press on the picture hides or shows
 * the bubble. The two come in one after the other the first time, and the state holds both the
 * visibility and the delay of the next entrance. The text is visible from the start, so a user who
 * never presses still gets to read it.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Moving } from '@/ui/animation/Moving';
import { Touchable } from '@/ui/buttons/Touchable';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';

const { immediate, zip, tiny, long, second } = AnimationDurations;
/**
 * Shared by picture and bubble, so that a one-line text is no lower than this. Longer texts can
 * grow beyond it.
 */
const LEAST_HEIGHT = 54;

type Props = { text: string; imageName?: ImageName; style?: StyleProp<ViewStyle> };

/** A hint beside a picture that shows and hides it. */
export function TipBubble({ text, imageName = ImageName.QUICK_TIP, style }: Props) {
  const [isShown, setIsShown] = useState(true);
  // The picture starts after `second` and takes `long`, so the bubble follows it by `zip`.
  const [delay, setDelay] = useState<number>(second + long + zip);
  // Drops the opening delay for good: a bubble brought back is mounted anew and fades in without
  // waiting for the picture again.
  const toggle = () => {
    setIsShown(!isShown);
    setDelay(immediate);
  };
  return (
    <View style={[styles.row, style]}>
      <Moving motion="fadeInUp" delay={second} duration={long}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel="Tip"
          aria-expanded={isShown}
          onPress={toggle}
          style={[styles.part, styles.icon]}
        >
          <Image name={imageName} width={40} height={40} />
        </Touchable>
      </Moving>
      {isShown && (
        <Moving motion="fadeIn" delay={delay} duration={tiny} style={[styles.part, styles.bubble]}>
          <Text weight={TextWeight.MEDIUM} lineHeight={18}>
            {text}
          </Text>
        </Moving>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
  part: {
    minHeight: LEAST_HEIGHT,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: rebrandColors.border,
    backgroundColor: rebrandColors.trustyBlue,
  },
  icon: { padding: Spacing.XS, borderRadius: 33 },
  bubble: { flex: 1, paddingVertical: Spacing.XXS, paddingHorizontal: Spacing.S, borderRadius: 20 },
});
