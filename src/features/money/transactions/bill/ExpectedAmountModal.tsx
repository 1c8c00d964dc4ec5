/*
 * A modal for changing a bill's expected amount, with up to five past payments beneath the field
 * for comparison. Its visibility is kept in the store, while the typed text and the error are
 * local and last until it closes. `update` reads the text, then either shows an error and stays
 * open, or sends a changed amount and closes.
 */
import { useState } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet, View } from 'react-native';
import { MODALS } from '@/config/enumerations';
import { billDrilldownCopy as copy } from '@/features/money/bills/billDrilldownCopy';
import type { Bill } from '@/features/money/bills/billRecord';
import { updateBill } from '@/features/money/bills/billsSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setModalState } from '@/state/shared/actions';
import { selectModalState } from '@/state/shared/selectors';
import { Button } from '@/ui/buttons/Button';
import { TapAway } from '@/ui/drawers/TapAway';
import { InputField } from '@/ui/fields/InputField';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { readAmount } from '@/utils/money';
import { newestFirst } from '../transactionLists';
import type { Transaction } from '../transactionRecords';

/**
 * The transactions are only for comparison. The amount being edited comes from the bill.
 */
type Props = { bill: Bill; transactions: Transaction[] };

/** Asks what the next payment will be, beside what the last ones were. */
export function ExpectedAmountModal({ bill, transactions }: Props) {
  const dispatch = useAppDispatch();
  const symbol = useUserCurrencySymbol();
  // Read from the store because the row that opens the modal is in another component. No entry yet
  // means hidden.
  const isVisible = useAppSelector(
    state => selectModalState(state, MODALS.BillExpectedAmount)?.isVisible ?? false,
  );
  // Undefined until something is typed. The field shows the bill's amount as its default, so this
  // does not hold what is seen at first.
  const [text, setText] = useState<string>();
  const [isWrong, setIsWrong] = useState(false);
  // The one way out, used by the back button, a tap outside and a finished update. The component
  // stays mounted while hidden, so old text left here could be sent at the next opening.
  const close = () => {
    setText(undefined);
    setIsWrong(false);
    dispatch(setModalState({ name: MODALS.BillExpectedAmount, state: { isVisible: false } }));
  };
  const update = () => {
    // Untouched or emptied text counts as 0, which is no error: the modal just closes and the bill
    // keeps its amount.
    const amount = text ? readAmount(text) : 0;
    // Undefined means that the text could not be read as an amount. Returning here keeps the modal
    // open with the text in place, so that it can be corrected.
    if (amount === undefined) {
      setIsWrong(true);
      return;
    }
    // Sends neither zero nor an unchanged amount. The comparison is between numbers, so a bill of
    // "12.50" equals a typed amount read as 12.5.
    if (amount && amount !== Number(bill.amount)) dispatch(updateBill.request({ billId: bill.id, amount }));
    close();
  };

  // The default is written with two decimals, so 9.5 appears as 9.50. The past payments are sorted
  // newest first before the cut to five, as cutting first could leave out the latest.
  return (
    <Modal visible={isVisible} transparent animationType="fade" onRequestClose={close}>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <TapAway onPress={close} />
        <View style={styles.editor} aria-modal>
          <InputField
            label={copy.DRILLDOWN_EXPECTED_AMOUNT}
            prefix={symbol}
            defaultValue={Number(bill.amount).toFixed(2)}
            keyboardType="decimal-pad"
            returnKeyType="done"
            maxLength={12}
            errorMessage={isWrong ? copy.NO_AMOUNT : undefined}
            onChangeText={changed => {
              setText(changed);
              // The message goes away with the next keystroke and returns only if another attempt
              // fails.
              setIsWrong(false);
            }}
            onSubmit={update}
          />
          <Text color={rebrandColors.grey}>{copy.DRILLDOWN_PAST_TRANSACTIONS}</Text>
          {newestFirst(transactions)
            .slice(0, 5)
            .map(({ id, description, date, formattedAmount }) => (
              <View key={id} style={styles.past}>
                <View style={styles.texts}>
                  <Text numberOfLines={1} size={TextSize.FOOTNOTE} weight={TextWeight.BOLD}>
                    {description}
                  </Text>
                  <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
                    {date}
                  </Text>
                </View>
                <Text size={TextSize.FOOTNOTE}>{formattedAmount}</Text>
              </View>
            ))}
          <Button label={copy.UPDATE_EXPECTED_AMOUNT} onPress={update} />
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.blackOut },
  editor: {
    width: '80%',
    padding: Spacing.S,
    gap: Spacing.XS,
    borderRadius: Radii.XL,
    backgroundColor: colors.white,
  },
  past: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  texts: { flex: 1 },
});
