/*
 * Lists the parts in which an advance is repaid, each with its amount, a date and a label for its
 * state. The parts come from the repayment status in the store, and `RepaymentItem` draws one of
 * them.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Currency } from '@/ui/text/Currency';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { InstallmentLoanRepaymentStatus } from '../salaryAdvanceEnums';
import type { Installment } from '../salaryAdvanceRecords';
import { selectRepaymentStatus } from '../salaryAdvanceSlice';
import { installmentLoanRepaymentLabels, tabCopy } from '../tabCopy';

/** In which parts an advance is repaid. */
export function InstallmentLoanRepayments({ onPress }: { onPress?: () => void }) {
  const { installments } = useAppSelector(selectRepaymentStatus);
  // Only a missing list hides the section. An empty one still shows the heading, with no rows
  // below.
  if (!installments) return null;
  // Rows are keyed by due date, so two installments due on the same date would clash. `onPress` is
  // the same for each row and isn't told which one was pressed.
  return (
    <View>
      <Text size={15} weight={TextWeight.MEDIUM} style={styles.heading}>
        {tabCopy.REPAYMENTS}
      </Text>
      <View style={styles.rows}>
        {installments.map((installment, index) => (
          <Touchable key={installment.dueOn} onPress={onPress}>
            <RepaymentItem data={installment} isLast={index === installments.length - 1} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const { PAID_ON, OVERDUE_BY, DUE_ON } = tabCopy.templates;

function RepaymentItem({ data, isLast }: { data: Installment; isLast: boolean }) {
  const { amount, state, dueOn, paidOn } = data;
  const isOverdue = state === InstallmentLoanRepaymentStatus.OVERDUE;
  const color = isOverdue ? rebrandColors.reallyRed : rebrandColors.grey;
  // Used only while there is no `paidOn`: a payment date takes the place of both texts. The colour
  // follows the state alone, so red depends on `OVERDUE` and not on which date is shown.
  const when = isOverdue ? OVERDUE_BY(dueOn) : DUE_ON(dueOn);
  return (
    <View style={[styles.row, !isLast && styles.border]}>
      <SVGComponent name={SVGName.FUCK_UP_FUND} width={40} height={40} />
      <View style={styles.texts}>
        <Currency amount={Number(amount)} />
        <Text size={TextSize.FOOTNOTE} color={color}>
          {paidOn ? PAID_ON(paidOn) : when}
        </Text>
      </View>
      <Text size={15} color={color}>
        {installmentLoanRepaymentLabels[state]}
      </Text>
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the white rows to the rounded corners of the group; without it their
 * square corners would show.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: Spacing.XS },
  rows: { borderRadius: Radii.L, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    padding: Spacing.S,
    backgroundColor: rebrandColors.white,
  },
  border: { borderBottomWidth: 1, borderColor: rebrandColors.border },
  texts: { flex: 1, gap: 2 },
});
