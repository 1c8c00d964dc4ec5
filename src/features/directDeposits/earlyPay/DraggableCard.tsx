/*
 * Shows an amount in cents as a button with a picture of money. It holds no state and knows
 * nothing of the drag: GetPaidEarlyDragAndDrop wraps it, moves the wrapper and passes in the tap.
 * The amount is formatted once and then used for the label, for measuring and for the text.
 */
import { StyleSheet, View } from 'react-native';
import { directDepositsCopy } from '@/features/directDeposits/state/directDepositsCopy';
import { GestureTouchable } from '@/ui/buttons/GestureTouchable';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { fittingSize } from '@/ui/text/fittingSize';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { rebrandColors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { trimmedCentsToDollarsString } from '@/utils/money';
import { CARD, headingSize, SHRINK } from './earlyPayLayout';

type Props = {
  /** In cents. */
  value: number;
  /**
   * Set while a payout is under way, so that a press can't ask for another.
   */
  isDisabled: boolean;
  onPress: () => void;
};

/** The pay that waits. It can be tapped, too. */
export function DraggableCard({ value, isDisabled, onPress }: Props) {
  // Comes without a symbol, which is put in front below: 5000 cents reads "$50" where the symbol
  // is "$".
  const amount = trimmedCentsToDollarsString(value);
  const symbol = useUserCurrencySymbol();
  // Symbol and amount are measured together, because they share one line and have only the card's
  // width less the space at both sides.
  const size = fittingSize(symbol + amount, headingSize * SHRINK, CARD.width - 2 * Spacing.XS);
  return (
    <GestureTouchable
      accessible
      accessibilityRole="button"
      accessibilityLabel={`${symbol}${amount}, ${directDepositsCopy.DRAG_AND_DROP_CARD.ACCESSIBILITY_LABEL}`}
      testID="get-paid-early-card"
      disabled={isDisabled}
      onPress={onPress}
      style={styles.fill}
    >
      <View style={styles.card}>
        <Header
          numberOfLines={1}
          size={size}
          lineHeight={size * 1.1}
          weight={HeaderWeight.BOLD}
          color={rebrandColors.white}
        >
          {symbol + amount}
        </Header>
        <Image name={ImageName.FALLING_DOLLARS} width={60 * SHRINK} height={70 * SHRINK} />
      </View>
    </GestureTouchable>
  );
}

/**
 * There is no size of its own here: both styles fill the parent, which has to set one.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.litLavendar,
    ...sharedStyles.shadow.cardShadow,
  },
});
