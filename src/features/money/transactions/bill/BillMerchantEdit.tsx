/*
 * Lets the user mark a merchant as a recurring bill and edit the bill's schedule, next date and
 * expected amount. Whether it is a bill is read from the store, and the switch only records a
 * wish, which an effect turns into a create or a delete request once nothing else is loading. With
 * a bill present, its details appear together with the amount modal. Those two share no props for
 * opening: a row sets the modal's state in the store, and the modal reads it there.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MODALS } from '@/config/enumerations';
import { billDrilldownCopy as copy, humanizeSchedule } from '@/features/money/bills/billDrilldownCopy';
import type { Bill } from '@/features/money/bills/billRecord';
import { billFrequencies } from '@/features/money/bills/billSchedules';
import {
  createBill,
  deleteBill,
  selectFirstBillWithMerchant,
  selectIsLoading,
  updateBill,
} from '@/features/money/bills/billsSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setModalState } from '@/state/shared/actions';
import { selectModalState } from '@/state/shared/selectors';
import { Moving } from '@/ui/animation/Moving';
import { Touchable } from '@/ui/buttons/Touchable';
import { FenuSwitch } from '@/ui/choices/FenuSwitch';
import { ChoiceList } from '@/ui/fields/ChoiceList';
import { DatePicker } from '@/ui/fields/DatePicker';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { getCurrentDate } from '@/utils/clock';
import { formatDate, readDate } from '@/utils/dates';
import { transactionsDrilldownCopy } from '../copy/transactionsCopy';
import { selectFilteredTransactions } from '../state/selectors';
import { buildTransactionFilter, getTransactionsFilterObject } from '../transactionLists';
import { ExpectedAmountModal } from './ExpectedAmountModal';

/** Says whether a merchant is paid again and again, and what to expect of it. */
export function BillMerchantEdit({ merchantId }: { merchantId: string }) {
  const dispatch = useAppDispatch();
  // The default transaction filter narrowed to this merchant. What it selects is used twice: to
  // create the bill, and as the past payments in the amount modal.
  const filter = { ...getTransactionsFilterObject(buildTransactionFilter()), merchantId };
  const transactions = useAppSelector(state => selectFilteredTransactions(state, filter));
  // Undefined when the merchant has no bill, and this alone decides whether the switch rests on or
  // off.
  const bill = useAppSelector(state => selectFirstBillWithMerchant(state, merchantId));
  const isLoading = useAppSelector(selectIsLoading);
  // The switch moves at once, and back when the backend refuses.
  const [wanted, setWanted] = useState<{ isBill: boolean; isSent?: true }>();
  const isBill = Boolean(bill);
  // Follows a wish through its life. Switched on without a bill, `wanted` is `{ isBill: true }`, a
  // create request goes out and `isSent` is set. While `isLoading` holds, the effect waits.
  // Afterwards the wish is cleared and the switch shows the store again: on if the bill now
  // exists, off if it does not. This relies on `isLoading` being true by the render that follows
  // the dispatch, or the wish would be cleared too early.
  useEffect(() => {
    // What is wanted while something else is on its way comes next.
    if (!wanted || isLoading) return;
    // Either the request has had its answer, or the store already agrees and nothing needs
    // sending. A second flick during loading replaces the wish without `isSent`, so it is judged
    // anew: off during a create ends in a delete once the bill is there.
    if (wanted.isSent || wanted.isBill === isBill) {
      setWanted(undefined);
      return;
    }
    // At this point the wish differs from the store, so the presence of a bill is enough to tell
    // which request is meant.
    dispatch(bill ? deleteBill.request(bill.id) : createBill.request(transactions));
    // Marks the wish as sent instead of clearing it, so the switch keeps its new position while
    // the request runs. Without the mark, a refused request would be sent again and again.
    setWanted({ ...wanted, isSent: true });
  }, [wanted, isLoading, isBill, bill, transactions, dispatch]);

  // The switch takes the wish first, and `??` lets a wished `false` count. The bill's id as key
  // gives the amount modal fresh state when another bill takes the place of this one.
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text size={TextSize.BODY} weight={TextWeight.BOLD}>
            {copy.DRILLDOWN_HEADER}
          </Text>
          <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
            {copy.DRILLDOWN_SUBHEADER}
          </Text>
        </View>
        <FenuSwitch
          accessibilityLabel={copy.DRILLDOWN_HEADER}
          value={wanted?.isBill ?? isBill}
          onValueChange={value => setWanted({ isBill: value })}
        />
      </View>
      {bill && (
        <Moving motion="fadeIn" duration={AnimationDurations.long}>
          <BillInformation bill={bill} />
          <ExpectedAmountModal key={bill.id} bill={bill} transactions={transactions} />
        </Moving>
      )}
    </View>
  );
}

/**
 * Shows the bill's details as rows, each opening its own editor. Changes go out as `updateBill`
 * requests with only the changed field, and the rows go on showing the bill they are given.
 */
function BillInformation({ bill }: { bill: Bill }) {
  const dispatch = useAppDispatch();
  // A modal that has no state in the store yet counts as hidden.
  const isChoosing = useAppSelector(
    state => selectModalState(state, MODALS.BillFrequency)?.isVisible ?? false,
  );
  // Kept locally, since the picker is opened and closed within this component alone.
  const [isPickingDate, setIsPickingDate] = useState(false);
  const show = (name: MODALS, isVisible: boolean) => dispatch(setModalState({ name, state: { isVisible } }));
  // The count in the last row is of the bill's own transactions, not of those the parent selected
  // by merchant. A bill without a list counts as 0.
  const { id: billId, schedule, nextPaymentExpected, displayAmount, transactions = [] } = bill;

  return (
    <>
      <LinkRow
        title={copy.DRILLDOWN_SCHEDULE}
        value={humanizeSchedule(schedule)}
        onPress={() => show(MODALS.BillFrequency, true)}
      />
      <ChoiceList
        isVisible={isChoosing}
        title={copy.UPDATE_FREQUENCY_TITLE}
        choices={billFrequencies.map(value => ({ label: humanizeSchedule(value), value: value as string }))}
        selected={schedule}
        doneText={copy.UPDATE_FREQUENCY_CANCEL}
        onChoose={chosen => {
          // Choosing the current schedule again sends nothing, but the list closes in both cases.
          if (chosen !== schedule) dispatch(updateBill.request({ billId, schedule: chosen }));
          show(MODALS.BillFrequency, false);
        }}
        onDone={() => show(MODALS.BillFrequency, false)}
        onClose={() => show(MODALS.BillFrequency, false)}
      />
      <LinkRow
        title={copy.DRILLDOWN_NEXT_EXPECTED_DATE}
        value={nextPaymentExpected ? formatDate(nextPaymentExpected, 'Do MMMM') : ''}
        onPress={() => setIsPickingDate(true)}
      />
      <DatePicker
        isVisible={isPickingDate}
        title={copy.DRILLDOWN_NEXT_EXPECTED_DATE}
        date={nextPaymentExpected ? readDate(nextPaymentExpected) : undefined}
        minimumDate={getCurrentDate()}
        onConfirm={date => {
          // Closes at once without waiting for the answer. The row shows the new date when the
          // bill in the store has it.
          setIsPickingDate(false);
          dispatch(updateBill.request({ billId, nextPaymentExpected: date }));
        }}
        onCancel={() => setIsPickingDate(false)}
      />
      <LinkRow
        title={copy.DRILLDOWN_NEXT_EXPECTED_AMOUNT}
        value={displayAmount ?? ''}
        onPress={() => show(MODALS.BillExpectedAmount, true)}
      />
      <View style={styles.row}>
        <View>
          <Text size={TextSize.BODY} weight={TextWeight.BOLD}>
            {copy.DRILLDOWN_TRANSACTIONS}
          </Text>
          <Text size={TextSize.FOOTNOTE} color={rebrandColors.blue}>
            {transactionsDrilldownCopy.templates.TRANSACTION_COUNT(transactions.length)}
          </Text>
        </View>
      </View>
    </>
  );
}

/**
 * An unknown value arrives as empty text, and the row can still be pressed to set one.
 */
const LinkRow = ({ title, value, onPress }: { title: string; value: string; onPress: () => void }) => (
  <Touchable accessibilityRole="button" onPress={onPress} style={styles.row}>
    <Text size={TextSize.BODY} weight={TextWeight.BOLD}>
      {title}
    </Text>
    <Text size={TextSize.BODY} color={rebrandColors.blue}>
      {value}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  texts: { flex: 1 },
});
