/*
 * Sets out an advance like a bill: the total, then the express fee and the part payments already
 * made, and below a divider what is left. All of it comes from the loan passed as props, and the
 * amounts are shown as they arrive, with no sums done here. While nothing has been paid, the first
 * row stands alone and carries the outstanding amount itself.
 */
import { StyleSheet, View } from 'react-native';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Divider } from '@/ui/tokens/Divider';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, US_DOB_DATE_FORMAT } from '@/utils/dates';
import type { AdvanceRepaymentParams } from '../advanceRepaymentParams';
import { paymentMethodsCopy } from '../paymentMethodsCopy';

const copy = paymentMethodsCopy.PaymentMethodsAdvanceRepaymentScreen;
const { primary, secondary, negative } = colorRoles.content;

/**
 * Dates are optional in the loan, and a missing one goes to formatDate as an empty text.
 */
const onDay = (date?: string) => formatDate(date ?? '', US_DOB_DATE_FORMAT);

type RowProps = {
  title: string;
  caption?: string;
  amount?: string;
  isSecondary?: boolean;
  /**
   * Colours the caption alone; the title and the amount follow isSecondary.
   */
  isOverdue?: boolean;
};

function RepaymentRow({ title, caption, amount, isSecondary, isOverdue }: RowProps) {
  const color = isSecondary ? secondary : primary;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text size={TextSize.BODY} color={color}>
          {title}
        </Text>
        {caption && (
          <Text size={TextSize.FOOTNOTE} color={isOverdue ? negative : secondary}>
            {caption}
          </Text>
        )}
      </View>
      <Text size={TextSize.BODY} weight={TextWeight.MEDIUM} color={color}>
        {amount}
      </Text>
    </View>
  );
}

/** What the advance came to, what has been paid of it, and what is left. */
export function RepaymentBreakdown(loan: AdvanceRepaymentParams) {
  // Missing part payments count as none, and missing days as not overdue, so the caption then
  // names the due date.
  const { expressFeeTransaction: fee, partialRepaymentDetails: parts = [], daysOverdue = 0 } = loan;
  // Decides between one row and the whole bill. With 75 disbursed and 25 repaid, the 75 turns
  // secondary, a row for the 25 follows, and 50 stands below the divider. An express fee alone is
  // enough to bring up the bill, too.
  const hasPaid = Boolean(fee) || parts.length > 0;
  const isOverdue = daysOverdue > 0;
  return (
    <View>
      <RepaymentRow
        title={loan.express ? copy.TOTAL_EXPRESS : copy.TOTAL}
        caption={isOverdue ? copy.OVERDUE(daysOverdue) : copy.DUE_ON(onDay(loan.repaymentDate))}
        isOverdue={isOverdue}
        amount={hasPaid ? loan.totalDisbursedWithFeesFormatted : loan.totalOutstandingFormatted}
        isSecondary={hasPaid}
      />
      {fee && (
        <RepaymentRow
          isSecondary
          title={copy.EXPRESS_FEE}
          caption={copy.PAID_ON(onDay(fee.createdAt))}
          amount={fee.amountFormatted}
        />
      )}
      {parts.map(({ createdAt, amount, amountFormatted }, index) => (
        <RepaymentRow
          // biome-ignore lint/suspicious/noArrayIndexKey: two may be paid at once
          key={`${createdAt} ${index}`}
          isSecondary
          title={copy.PARTIAL_REPAYMENT}
          caption={copy.PAID_ON(onDay(createdAt))}
          amount={amount ?? amountFormatted}
        />
      ))}
      {hasPaid && (
        <>
          <Divider />
          <RepaymentRow title={copy.LEFT_TO_PAY} amount={loan.totalOutstandingFormatted} />
        </>
      )}
    </View>
  );
}

/**
 * The texts may shrink, so a long title or caption wraps instead of pushing the amount out of the
 * row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Spacing.S,
    paddingVertical: Spacing.XS,
  },
  texts: { flexShrink: 1 },
});
