/*
 * Draws a card's heading with an optional line below it and optional content at its right. The
 * content is put together first and then placed in either a Touchable or a plain view, depending
 * on `onPress`. Both frames share the same padding, so a header keeps its spacing when it becomes
 * a button.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { Touchable } from '@/ui/buttons/Touchable';
import { LineIcon, LineIconMargin, LineIconRotateDirection } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { fill, type Slot } from '@/ui/lists/slot';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';

type Props = {
  header: string;
  /**
   * An empty string draws nothing and takes no margin. This line stays outside the sensitive view,
   * which wraps the heading alone.
   */
  subHeader?: string;
  /** Makes the whole header a button, with an arrow. */
  onPress?: () => void;
  /**
   * Comes after the arrow when the header has both.
   */
  Right?: Slot;
  textStyles?: StyleProp<TextStyle>;
  wrapperStyles?: StyleProp<ViewStyle>;
  /** Hides the heading from session recordings. */
  headerContainsSensitiveInformation?: boolean;
};

export function CardHeader({
  header,
  subHeader,
  onPress,
  Right,
  textStyles,
  wrapperStyles,
  headerContainsSensitiveInformation = false,
}: Props) {
  // Made once, so that it is the same text whether or not the sensitive view goes around it.
  const heading = (
    <Header size={TextSize.HEADLINE} weight={HeaderWeight.BOLD} style={textStyles}>
      {header}
    </Header>
  );
  // The heading may shrink, so a long one wraps within its share of the row and leaves room for
  // the arrow and `Right`.
  const content = (
    <>
      <View style={styles.row}>
        <View style={styles.heading}>
          {headerContainsSensitiveInformation ? (
            <sessionRecorder.SensitiveView>{heading}</sessionRecorder.SensitiveView>
          ) : (
            heading
          )}
        </View>
        {onPress && (
          <LineIcon
            name={LineIconName.ARROW}
            rotate={LineIconRotateDirection.LEFT}
            margin={LineIconMargin.NONE}
          />
        )}
        {Right && fill(Right)}
      </View>
      {Boolean(subHeader) && (
        <Text color={rebrandColors.blackTint1} lineHeight={14} style={styles.subHeader}>
          {subHeader}
        </Text>
      )}
    </>
  );

  // `wrapperStyles` come last in both branches, so they can replace the padding and, on a button,
  // the corners and the outline's offset.
  return onPress ? (
    <Touchable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.frame, styles.pressable, wrapperStyles]}
    >
      {content}
    </Touchable>
  ) : (
    <View style={[styles.frame, wrapperStyles]}>{content}</View>
  );
}

const styles = StyleSheet.create({
  frame: { paddingVertical: 24, paddingHorizontal: 16 },
  // Cards cut off what sticks out, also the ring around what has the keyboard's focus.
  pressable: { borderRadius: 24, outlineOffset: -4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  heading: { flexShrink: 1 },
  subHeader: { marginTop: 6 },
});
