/*
 * Draws short texts as small tags. Both exported labels hand their props to `Tag` and differ only
 * in the pair of colours they add, one the reverse of the other.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text, TextSize, TextWeight } from './Text';

type Props = {
  value: string;
  isPill?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** A small tag. */
export const Label = (props: Props) => <Tag {...props} background={colors.blue} color={colors.white} />;
export const SecondaryLabel = (props: Props) => (
  <Tag {...props} background={colors.white} color={colors.blue} />
);

/**
 * `isPill` overrules the pair of colours: the background then comes from `styles.pill`, the text
 * gets no colour from here and its weight is regular. So both labels look the same as pills.
 * `style` comes last and can change either shape.
 */
function Tag({ value, isPill, style, textStyle, testID, background, color }: Props & Colours) {
  return (
    <View testID={testID} style={[styles.tag, isPill ? styles.pill : { backgroundColor: background }, style]}>
      <Text
        size={TextSize.FOOTNOTE}
        weight={isPill ? TextWeight.REGULAR : TextWeight.BOLD}
        color={isPill ? undefined : color}
        style={textStyle}
      >
        {value}
      </Text>
    </View>
  );
}

type Colours = { background: string; color: string };

const styles = StyleSheet.create({
  tag: { alignSelf: 'flex-start', borderRadius: 4, paddingVertical: 2, paddingHorizontal: 5 },
  pill: { borderRadius: 16, paddingVertical: 4, paddingHorizontal: 10, backgroundColor: colors.blue },
});
