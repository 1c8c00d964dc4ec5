/*
 * Renders a short text and a link side by side on a tinted box, with just the link reacting to a
 * press.
 */
import { StyleSheet, View } from 'react-native';
import { Text, type TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

/**
 * weight applies to the text and not to the link; testID marks the whole box.
 */
type Props = { text: string; weight?: TextWeight; link: string; onPress: () => void; testID?: string };

/** A word on a choice, with the way to more. */
export const Hint = ({ text, weight, link, onPress, testID }: Props) => (
  <View testID={testID} style={styles.hint}>
    <Text weight={weight}>{text}</Text>
    <Text accessibilityRole="link" color={rebrandColors.blue} onPress={onPress}>
      {link}
    </Text>
  </View>
);

/**
 * With flexWrap the link moves to a line of its own when both do not fit in one.
 */
const styles = StyleSheet.create({
  hint: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: Spacing.XXS,
    marginTop: Spacing.XS,
    padding: Spacing.XS,
    borderRadius: Radii.M,
    backgroundColor: rebrandColors.trustyBlue,
  },
});
