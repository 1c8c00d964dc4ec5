import { StyleSheet } from 'react-native';
import { creditBuilderCardCopy } from '@/features/card/state/creditBuilderCardCopy';
import { TOPUP_PER_TRANSACTION_FEE } from '@/features/card/state/creditBuilderCardMath';
import { Text } from '@/ui/text/Text';
import { number } from '@/utils/money';

/** What it costs to have the money at once, in dollars. Without a fee the line keeps its place. */
export const FeeLine = ({ fee }: { fee: number }) => {
  const isShown = fee > TOPUP_PER_TRANSACTION_FEE;
  return (
    <Text hasRichText centered size={15} aria-hidden={!isShown} style={!isShown && styles.hidden}>
      {`**<user_currency>${number(fee)}**${creditBuilderCardCopy.EXPRESS_FEE}`}
    </Text>
  );
};

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
