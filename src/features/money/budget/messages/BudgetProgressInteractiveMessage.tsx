/*
 * Draws a chat message with three rings for the running budget: money left after bills, money left
 * per day, and days left. The figures come from the message's payload, while the currency symbol
 * comes from the user's profile in the store. Two rings show a share of a total; the middle one is
 * disabled and just frames its number. Each number is a CountingNumber inside its ring, with the
 * label below.
 */
import { differenceInCalendarDays } from 'date-fns';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefaultChatMessage } from '@/features/assistant/chat/components/message/DefaultChatMessage';
import type { InteractiveMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import type { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import { getMessageSideStyles } from '@/features/assistant/chat/messageHelpers';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import { useAppSelector } from '@/state/hooks';
import { ProgressCircle } from '@/ui/progress/ProgressCircle';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { readDate } from '@/utils/dates';
import { budgetCopy } from '../budgetCopy';
import { CountingNumber } from './CountingNumber';

const copy = budgetCopy.BUDGET_PROGRESS_WIDGET;

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.BUDGET_PROGRESS>;

/** What is left of the budget, in all, for each day, and of its days. */
export default function BudgetProgressInteractiveMessage(props: Props) {
  const { budget } = props.jsonPayload;
  const symbol = useAppSelector(selectUserCurrencySymbol);
  // The header's colour depends on which side of the chat the message stands and on the theme.
  const { color } = getMessageSideStyles(props.user, props.chatTheme);
  // An overspent budget shows 0 and not a negative amount: -35 left after bills becomes 0, and the
  // ring gets 0 too. The same holds for the amount per day.
  const left = Math.max(budget.leftAfterBills, 0);
  const perDay = Math.max(budget.leftPerDay, 0);
  // Both end days count, hence the 1. From 1 to 30 June the difference is 29 calendar days, which
  // makes 30, so 12 days left fill 12/30 of the ring. Calendar days ignore the time of day.
  const days = 1 + differenceInCalendarDays(readDate(budget.endDate), readDate(budget.startDate));
  return (
    <DefaultChatMessage {...props}>
      <View style={styles.content}>
        <Header uppercase centered size={TextSize.HEADLINE} weight={HeaderWeight.BOLD} color={color}>
          {copy.HEADER}
        </Header>
        <View style={styles.rings}>
          <Ring
            current={left}
            total={budget.targetAmount ?? 0}
            trackColor={rebrandColors.greenTint3}
            fillColor={rebrandColors.greenTint1}
            label={copy.LEFT_AFTER_BILLS_LABEL}
          >
            <CountingNumber value={left} format={amount => copy.LEFT_AFTER_BILLS(amount, symbol)} />
          </Ring>
          <Ring disabled current={0} total={1} label={copy.LEFT_PER_DAY_LABEL}>
            <CountingNumber value={perDay} format={amount => copy.LEFT_PER_DAY(amount, symbol)} />
          </Ring>
          <Ring
            current={budget.daysLeft}
            total={days}
            trackColor={rebrandColors.purpleTint3}
            fillColor={rebrandColors.purpleTint1}
            label={copy.DAYS_LEFT_LABEL}
          >
            <CountingNumber isWhole value={budget.daysLeft} format={copy.DAYS_LEFT} />
          </Ring>
        </View>
      </View>
    </DefaultChatMessage>
  );
}

/**
 * A ring needs a total above 0 to have a share to show. A budget without a target amount gets 0
 * here and so a disabled ring, with its number and label still in it. The middle ring passes a
 * total of 1 and is disabled by its own prop.
 */
const Ring = ({
  label,
  children,
  ...ring
}: { label: string } & Omit<ComponentProps<typeof ProgressCircle>, 'size'>) => (
  <ProgressCircle {...ring} hideLabel size={70} disabled={ring.disabled || !(ring.total > 0)}>
    {children}
    <Text size={10}>{label}</Text>
  </ProgressCircle>
);

/**
 * Three rings of 70 with two gaps of 8 take 226 across, before the padding of 12 on either side.
 */
const styles = StyleSheet.create({
  content: { padding: 12, gap: 12 },
  rings: { flexDirection: 'row', gap: 8 },
});
