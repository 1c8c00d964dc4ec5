/*
 * Draws a centred notice of three texts: the card is gone, how long closing takes, and the refund.
 * It holds no state; the amount comes from the caller, and zero is shown like any other.
 */
import { StyleSheet, View } from 'react-native';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { transactionsDrilldownCopy } from '../copy/transactionsCopy';

/**
 * The refund text carries a currency tag, so it is the one drawn with hasRichText.
 */
const copy = transactionsDrilldownCopy.UNAVAILABLE_CARD;

/** In place of the transactions of a card that is being closed: what becomes of its money. */
export const UnavailableCardState = ({ refundValue }: { refundValue: number }) => (
  <View testID="unavailableCard" style={styles.state}>
    <Header centered uppercase size={TextSize.SMALL_TITLE} weight={HeaderWeight.BOLD}>
      {copy.TITLE}
    </Header>
    <Text centered size={TextSize.BODY} color={rebrandColors.grey}>
      {copy.CLOSURE_TIME}
    </Text>
    <Text centered hasRichText size={TextSize.BODY} color={rebrandColors.grey}>
      {copy.REFUND_AMMOUNT(refundValue)}
    </Text>
  </View>
);

const styles = StyleSheet.create({ state: { gap: Spacing.XS, paddingVertical: Spacing.S } });
