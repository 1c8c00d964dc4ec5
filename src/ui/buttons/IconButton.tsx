/*
 * Draws a pressable tile with an icon and, when there is one, a label after it. Touchable supplies
 * the press and its feedback, so what is decided here is only layout, corners and which parts
 * appear. The caller's styles are laid last, so they can override the tile and the icon's box.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/ui/text/Text';
import { castShadow } from '@/ui/tokens/castShadow';
import { rebrandColors } from '@/ui/tokens/colors';
import { Touchable } from './Touchable';

type Props = {
  icon: ReactNode;
  /**
   * An empty string counts as no label: no text is drawn, and a rounded icon box keeps all four
   * corners.
   */
  label?: string;
  /**
   * Spread after the default role of the text, so a role given here replaces it.
   */
  labelStyle?: Omit<ComponentProps<typeof Text>, 'children'>;
  isRounded?: boolean;
  onPress?: () => void;
  /** Says what a tile without a label does. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  iconWrapperStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A white tile that holds a picture, and a label beside it. */
export function IconButton({
  icon,
  label,
  labelStyle,
  isRounded,
  onPress,
  accessibilityLabel,
  style,
  iconWrapperStyle,
  testID,
}: Props) {
  return (
    <Touchable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={[styles.tile, isRounded && styles.rounded, style]}
    >
      <View
        style={[
          styles.icon,
          isRounded && styles.rounded,
          isRounded && Boolean(label) && styles.squareTowardsLabel,
          iconWrapperStyle,
        ]}
      >
        {icon}
      </View>
      {Boolean(label) && (
        <Text accessibilityRole="text" {...labelStyle}>
          {label}
        </Text>
      )}
    </Touchable>
  );
}

/**
 * The tile and the icon's box both have a least width of 44, so a tile with only a small icon
 * still gives a finger enough room.
 */
const styles = StyleSheet.create({
  tile: {
    width: 'auto',
    minWidth: 44,
    minHeight: 44,
    backgroundColor: rebrandColors.white,
    flexDirection: 'row',
    justifyContent: 'flex-start',
    alignItems: 'center',
    ...castShadow({ color: rebrandColors.black, x: 0, y: 4, opacity: 0.15, blur: 12 }, { elevation: 5 }),
  },
  rounded: { borderRadius: 12 },
  icon: { padding: 5, minWidth: 44, alignItems: 'center' },
  squareTowardsLabel: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
});
