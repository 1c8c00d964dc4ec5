/*
 * Draws one payment card as a radio row that can be pressed as a whole: the provider's logo, the
 * label and a circle. It keeps no choice of its own: isChosen sets the checked state for screen
 * readers, the colours and the circle, and onPress leaves the change to the parent.
 */
import { StyleSheet } from 'react-native';
import { ProviderLogo } from '@/features/cardMoney/ProviderLogo';
import { Touchable } from '@/ui/buttons/Touchable';
import { Circle } from '@/ui/choices/marks';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

type Props = { provider?: string; label: string; isChosen: boolean; onPress: () => void };

/** A card that a statement can be paid with. */
export const PaymentSource = ({ provider, label, isChosen, onPress }: Props) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.row, isChosen && styles.chosen]}
  >
    <ProviderLogo provider={provider} width={50} height={32} />
    <Text size={TextSize.BODY} style={styles.label}>
      {label}
    </Text>
    <Circle isChecked={isChosen} dotSize={16} />
  </Touchable>
);

/**
 * Being chosen changes only colours, so a row keeps its size when picked. The label takes the
 * spare width and pushes the circle to the far edge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.S,
    borderWidth: 1,
    borderRadius: Radii.L,
    borderColor: rebrandColors.blackTint3,
  },
  chosen: { borderColor: rebrandColors.green, backgroundColor: rebrandColors.greenTint3 },
  label: { flex: 1 },
});
