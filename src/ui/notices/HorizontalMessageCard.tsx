/*
 * Draws a pressable card in a row: an optional icon, a title with an optional message below it,
 * and a chevron. The variant picks the card's frame from a table and, by a separate test for the
 * dark one, the colours of the texts and the chevron. Nothing is kept between renders.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { LineIcon, LineIconMargin, LineIconRotateDirection } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { isSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';

/**
 * The values, not the capitalised keys, are what callers pass and what the frames table is keyed
 * by.
 */
export const HorizontalMessageCardVariant = {
  LIGHT: 'light',
  DARK: 'dark',
  OUTLINED: 'outlined',
  SUCCESS: 'success',
  ERROR: 'error',
  INFO: 'info',
} as const;
/**
 * Union of the values above, under the same name, so that one import serves as both constant and
 * type.
 */
export type HorizontalMessageCardVariant =
  (typeof HorizontalMessageCardVariant)[keyof typeof HorizontalMessageCardVariant];

type Props = {
  variant?: HorizontalMessageCardVariant;
  title?: string;
  /**
   * An empty message is left out together with its top padding.
   */
  message?: string;
  /** Left out on small phones. */
  Icon?: ReactNode;
  onPress?: () => void;
  testId?: string;
  /**
   * Applies to the title and the message alike.
   */
  hasRichText?: boolean;
};

export function HorizontalMessageCard({
  variant = HorizontalMessageCardVariant.LIGHT,
  title,
  message,
  Icon,
  onPress,
  testId = TestIds.HORIZONTAL_MESSAGE_CARD,
  hasRichText,
}: Props) {
  // Dark is the one variant with white text; a further variant on a strong background has to be
  // added to this test as well as to the frames.
  const isDark = variant === HorizontalMessageCardVariant.DARK;
  // Also colours the chevron, so that it stays readable on the same background as the title.
  const titleColour = isDark ? rebrandColors.white : rebrandColors.black;
  const messageColour = isDark ? rebrandColors.white : rebrandColors.textDisabled;

  return (
    <Touchable accessibilityRole="button" onPress={onPress} testID={testId} style={styles.pressable}>
      <View style={[styles.card, frames[variant]]}>
        {Icon && !isSmallDevice && <View style={styles.icon}>{Icon}</View>}
        <View style={styles.texts}>
          <Text
            size={TextSize.BODY}
            lineHeight={20}
            weight={TextWeight.MEDIUM}
            color={titleColour}
            hasRichText={hasRichText}
          >
            {title}
          </Text>
          {Boolean(message) && (
            <Text
              size={TextSize.CALLOUT}
              color={messageColour}
              hasRichText={hasRichText}
              style={styles.message}
            >
              {message}
            </Text>
          )}
        </View>
        <LineIcon
          name={LineIconName.CHEVRON}
          color={titleColour}
          margin={LineIconMargin.NONE}
          rotate={LineIconRotateDirection.LEFT}
        />
      </View>
    </Touchable>
  );
}

/**
 * The Record type makes a variant without a frame a type error, so the lookup by variant finds a
 * style for each of them.
 */
const frames: Record<HorizontalMessageCardVariant, ViewStyle> = {
  light: { backgroundColor: rebrandColors.surfaceHighlight },
  dark: { backgroundColor: rebrandColors.blue },
  outlined: {
    backgroundColor: rebrandColors.white,
    borderWidth: 1,
    borderColor: rebrandColors.surfaceHighlight,
  },
  success: { backgroundColor: rebrandColors.greenTint3 },
  error: { backgroundColor: rebrandColors.borderCriticalSubdued },
  info: { backgroundColor: rebrandColors.softCream },
};

/**
 * The shadow is spread last, so a key it shares with the card's own style would win.
 */
const styles = StyleSheet.create({
  pressable: { borderRadius: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 12,
    paddingHorizontal: Spacing.S,
    paddingVertical: Spacing.XS,
    ...sharedStyles.shadow.cardShadow,
  },
  icon: { justifyContent: 'center', marginRight: Spacing.XS },
  texts: { flex: 1, marginRight: Spacing.XS },
  message: { paddingTop: 2 },
});
