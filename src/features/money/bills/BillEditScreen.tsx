import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { sendMessageAndSwitchTab } from '@/features/assistant/discover/discoverSlice';
import { CategoryName } from '@/features/money/transactions/transactionRecords';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, PrimaryOutlinedButton, SecondaryDangerButton } from '@/ui/buttons/Button';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import type { BillRow } from './billRecord';
import { BillStage, billsCopy } from './billsCopy';
import { deleteBill, selectIsLoading, updateBill } from './billsSlice';
import { Warning } from './cards/Warning';
import { BillForm } from './forms/BillForm';
import { TransactionScreenWrapper } from './forms/TransactionScreenWrapper';
import { toAmountText, usePaymentForm } from './forms/usePaymentForm';

const copy = billsCopy[BillStage.EDIT_BILL_CANDIDATE];

declare module '@/navigation/routes' {
  interface RouteParams {
    BillEditScreen: { bill: BillRow };
  }
}

/** A confirmed bill, and what to expect of it. */
export default function BillEditScreen({ route }: ScreenProps<'BillEditScreen'>) {
  const bill = route.params?.bill;
  useLeaveUnless(bill);
  return bill ? <Editor bill={bill} /> : null;
}

function Editor({ bill }: { bill: BillRow }) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoading);
  const { id: billId, isEditingDisabled, unmatchedPostback } = bill;
  const form = usePaymentForm({
    amount: toAmountText(bill.amount),
    schedule: bill.schedule ?? '',
    date: bill.nextPaymentExpected ?? '',
  });
  const {
    amount = bill.amount,
    schedule = bill.schedule,
    date: nextPaymentExpected = bill.nextPaymentExpected,
  } = form.changes;
  const save = () =>
    dispatch(updateBill.request({ billId, amount: Number(amount), schedule, nextPaymentExpected }));

  return (
    <TransactionScreenWrapper
      icon={bill.icon}
      categoryId={CategoryName.BILLS}
      pageTitle={bill.description}
      title={copy.HEADER}
      FixedFooter={
        <>
          {unmatchedPostback && <OverdueButton billId={billId} question={unmatchedPostback} />}
          {!isEditingDisabled && (
            <>
              <Button
                label={copy.CONFIRM_BUTTON}
                disabled={form.isWrong}
                isLoading={isLoading}
                onPress={() => form.submit(save)}
              />
              <SecondaryDangerButton
                label={copy.DELETE_BUTTON}
                isLoading={isLoading}
                onPress={() => dispatch(deleteBill.request(billId))}
              />
            </>
          )}
        </>
      }
    >
      <BillForm form={form} isEditingDisabled={isEditingDisabled} />
    </TransactionScreenWrapper>
  );
}

type OverdueProps = { billId: string; question: NonNullable<BillRow['unmatchedPostback']> };

/** The payment didn't come as expected: the assistant sorts it out. */
function OverdueButton({ billId, question }: OverdueProps) {
  const dispatch = useAppDispatch();
  const finish = useFinishDrawer();
  const isLoading = useAppSelector(selectIsLoading);
  const text = question.text || copy.ALREADY_PAID_BUTTON;
  const ask = () =>
    finish(() => {
      logEventDeprecated(AnalyticEvents.BUDGET_HANDLE_OVERDUE_BILL, { billId });
      dispatch(sendMessageAndSwitchTab({ ...question, text }));
    });
  return (
    <PrimaryOutlinedButton
      accessibilityLabel={text}
      isLoading={isLoading}
      onPress={ask}
      style={styles.overdue}
    >
      <Warning />
      <Text color={rebrandColors.blue}>{text}</Text>
    </PrimaryOutlinedButton>
  );
}

const styles = StyleSheet.create({
  overdue: { gap: Spacing.XXS, marginBottom: Spacing.XXS, backgroundColor: rebrandColors.white },
});
