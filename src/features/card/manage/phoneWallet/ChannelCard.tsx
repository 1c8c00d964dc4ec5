/*
 * Draws one choice of a radio group: an icon, a label and a circle, with the whole card as the
 * touch target. It holds no state; the parent says whether the card is selected and reacts to the
 * press. An error reddens the border of a selected card alone, so a parent can hand the same flag
 * to several cards.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { Circle } from '@/ui/choices/marks';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

type Props = {
  testID: string;
  label: string;
  icon: ReactNode;
  isSelected: boolean;
  /** The code could not be sent this way. */
  hasError: boolean;
  onPress: () => void;
};

/** A way in which a code can come. */
export const ChannelCard = ({ testID, label, icon, isSelected, hasError, onPress }: Props) => (
  <Touchable
    testID={testID}
    accessibilityRole="radio"
    aria-checked={isSelected}
    accessibilityLabel={label}
    onPress={onPress}
    style={[styles.card, isSelected && (hasError ? styles.wrong : styles.selected)]}
  >
    <View aria-hidden>{icon}</View>
    <Header size={22} weight={HeaderWeight.BOLD}>
      {label}
    </Header>
    <Circle isChecked={isSelected} dotSize={16} />
  </Touchable>
);

/**
 * The two variants change the colour only and keep the border width of 2, so selecting a card
 * doesn't shift the layout.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    gap: Spacing.XS,
    padding: Spacing.M,
    borderWidth: 2,
    borderRadius: Radii.L,
    borderColor: rebrandColors.blackTint3,
  },
  selected: { borderColor: rebrandColors.green },
  wrong: { borderColor: rebrandColors.red },
});
