/*
 * Draws a bordered box with an optional icon beside an optional bold title and a message. It has
 * no timer, animation or press handling: it shows for as long as its parent renders it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import type { SVGName } from '@/ui/icons/SVGName';
import { Text, TextWeight } from '@/ui/text/Text';
import { castShadow } from '@/ui/tokens/castShadow';
import { rebrandColors } from '@/ui/tokens/colors';
import { hexToRgba } from '@/ui/tokens/colorUtils';

type Props = {
  /**
   * Always drawn as rich text, unlike the title.
   */
  message: string;
  title?: string;
  icon?: SVGName;
  /**
   * Applied after the box's own style, so a caller can replace the bottom margin of 14, for
   * example.
   */
  style?: StyleProp<ViewStyle>;
  testId?: string;
};

/** A notice that stays where it is placed. */
export function SnackBar({ message, title, icon, style, testId }: Props) {
  // The texts sit in a flexible column that takes the width left by the icon, so long messages
  // wrap instead of pushing past the edge.
  return (
    <View testID={testId} style={[styles.box, style]}>
      {icon && (
        <SVGComponent
          name={icon}
          width={32}
          height={32}
          fillColor={rebrandColors.blueTint1}
          style={styles.icon}
        />
      )}
      <View style={styles.texts}>
        {Boolean(title) && (
          <Text weight={TextWeight.BOLD} lineHeight={20}>
            {title}
          </Text>
        )}
        <Text hasRichText lineHeight={20}>
          {message}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 14,
    marginBottom: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: hexToRgba(rebrandColors.naughtyNavy, 0.1),
    backgroundColor: rebrandColors.trustyBlue,
    // The colour's own opacity of 0.6 and the shadow's of 0.25, in one.
    ...castShadow({ color: rebrandColors.naughtyNavy, x: 0, y: 3, blur: 6, opacity: 0.15 }, { elevation: 4 }),
  },
  icon: { marginRight: 16 },
  texts: { flex: 1 },
});
