/*
 * Draws one row in a list of ways to pay: picture, title, optional subtitle and a round mark. It
 * keeps no state, so the parent decides which row is chosen and has to change that in onPress.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { Circle } from '@/ui/choices/marks';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

/**
 * The parent sets isChosen on one row at a time; nothing here unchecks the others.
 */
type Props = {
  /**
   * Hidden from screen readers, so the title has to say which card or bank it is.
   */
  picture: ReactNode;
  title: string;
  subtitle?: string;
  isChosen: boolean;
  onPress: () => void;
};

/** One of several ways to pay. */
export const PaymentOption = ({ picture, title, subtitle, isChosen, onPress }: Props) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.row, isChosen && styles.chosen]}
  >
    <View aria-hidden style={styles.picture}>
      {picture}
    </View>
    <View style={styles.words}>
      <Text size={TextSize.BODY}>{title}</Text>
      {subtitle && (
        <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
          {subtitle}
        </Text>
      )}
    </View>
    <Circle isChecked={isChosen} dotSize={16} />
  </Touchable>
);

/**
 * The border is 1 wide whether chosen or not, so choosing a row moves nothing. The chosen style
 * comes later in the array and wins over the row's colours. The words take the free width and push
 * the mark to the end.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXS,
    borderWidth: 1,
    borderRadius: Radii.L,
    borderColor: rebrandColors.blackTint3,
    backgroundColor: rebrandColors.white,
  },
  chosen: { borderColor: rebrandColors.green, backgroundColor: rebrandColors.faintGreen },
  picture: { width: 50, alignItems: 'center' },
  words: { flex: 1 },
});
