import { StyleSheet, View } from 'react-native';
import type { InteractiveMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import type { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import { messageStyles } from '@/features/assistant/richChat/messages/messageStyles';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import { useAppSelector } from '@/state/hooks';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { budgetCopy } from '../budgetCopy';

const copy = budgetCopy.WEEKEND_SPENDING.SUMMARY_MESSAGE;

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.WEEKEND_SPENDING_SUMMARY>;

/** By how much the weekend stayed under its budget, or went over. */
export default function WeekendSpendingSummaryInteractiveMessage({ jsonPayload }: Props) {
  const { status, amount } = jsonPayload;
  const symbol = useAppSelector(selectUserCurrencySymbol);
  return (
    <View style={messageStyles.row}>
      <View style={[messageStyles.card, styles.card]}>
        <Header
          centered
          size={44}
          weight={HeaderWeight.BLACK}
          color={status === 'overbudget' ? rebrandColors.redTint1 : rebrandColors.dirtyDollar}
        >
          {copy.TOTAL(amount, symbol)}
        </Header>
        <Text centered>{copy.TOTAL_SUBTITLE(status)}</Text>
        <Image name="coin_stack_bottom" width={425} height={90} style={styles.coins} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: 120,
    paddingTop: 8,
    borderTopLeftRadius: 0,
    borderBottomLeftRadius: 0,
    overflow: 'hidden',
  },
  coins: { position: 'absolute', left: -35, bottom: -40 },
});
