/*
 * Draws a label as a speech bubble, either as a plain view for use inside another row or wrapped
 * in a button of its own.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';

type Props = { label: string; style?: StyleProp<ViewStyle>; testID?: string };

/** Words that can be said to the assistant, in a speech bubble. */
export const QuickCommandStyledView = ({ label, style, testID }: Props) => (
  <View testID={testID} style={[styles.chip, style]}>
    <Text hasRichText centered color={colors.blue}>
      {label}
    </Text>
  </View>
);

/**
 * `testID` is taken out before the rest goes to the bubble, so the id sits on the touchable alone
 * and a query finds one element.
 */
export const QuickCommandButton = ({ onPress, testID, ...chip }: Props & { onPress: () => void }) => (
  <Touchable testID={testID} accessibilityRole="button" onPress={onPress} reach={2} style={styles.button}>
    <QuickCommandStyledView {...chip} />
  </Touchable>
);

/**
 * The least height is twice the radius, 40, so a bubble with one line has fully round ends. The
 * bottom left corner is set to 0 after the common radius and forms the bubble's tail.
 */
const RADIUS = 20;

const styles = StyleSheet.create({
  button: { borderRadius: RADIUS },
  chip: {
    flexShrink: 1,
    justifyContent: 'center',
    minHeight: 2 * RADIUS,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.borderDark,
    borderRadius: RADIUS,
    borderBottomLeftRadius: 0,
    backgroundColor: colors.white,
  },
});
