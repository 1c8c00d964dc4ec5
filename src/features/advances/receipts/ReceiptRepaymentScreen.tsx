/*
 * Shows the receipt for money taken to repay a loan. As on the disbursement screen, the route's
 * loan id selects the receipt and ReceiptPage fetches it when it isn't held. The rows then name
 * the amount and the source it was paid from, and a note below them repeats the amount and date in
 * a sentence.
 */
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Currency } from '@/ui/text/Currency';
import { formatCurrency } from '@/ui/text/currencyText';
import { AMERICAN_DATE_FORMAT, formatDate } from '@/utils/dates';
import { ReceiptNote, ReceiptPage, ReceiptRow } from './ReceiptPage';
import { ReceiptPaymentSourceType, type RepaymentReceipt } from './receiptRecords';
import { receiptsCopy } from './receiptsCopy';
import { getRepaymentReceipt, selectRepaymentReceiptsData } from './receiptsSlice';

/**
 * Declaration merging adds the parameters of both receipt screens to the app's route types, so the
 * disbursement screen depends on this block too. The id is optional, which makes both screens
 * handle its absence.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    ReceiptRepaymentScreen: { loanId?: string };
    ReceiptDisbursementScreen: { loanId?: string };
  }
}

const copy = receiptsCopy[Routes.ReceiptRepaymentScreen];

/**
 * Raises the first character of each word and leaves the rest alone: 'first bank' becomes 'First
 * Bank'.
 */
const capitalised = (text: string) => text.replace(/(^|\s)\S/g, first => first.toUpperCase());

/**
 * Direct deposit has fixed wording and is returned first. A card gives network and digits, so
 * 'visa' and '1234' become 'Visa 1234'; any other type falls back on the account name. Missing
 * parts are filtered out before joining, so digits without a network carry no leading space.
 */
function describeSource({ paymentSourceType, cardNetwork, cardLast4Digits, accountName }: RepaymentReceipt) {
  if (paymentSourceType === ReceiptPaymentSourceType.DIRECT_DEPOSIT) return copy.PAID_WITH_DIRECT_DEPOSIT;
  const isCard = paymentSourceType === ReceiptPaymentSourceType.CARD;
  return capitalised((isCard ? [cardNetwork, cardLast4Digits] : [accountName]).filter(Boolean).join(' '));
}

/** What was taken to repay an advance. */
export default function ReceiptRepaymentScreen({ route }: ScreenProps<'ReceiptRepaymentScreen'>) {
  const loanId = route.params?.loanId;
  const receipt = useAppSelector(state => selectRepaymentReceiptsData(state, loanId));
  return (
    <ReceiptPage
      header={copy.HEADER}
      subHeader={copy.SUB_HEADER}
      loanId={loanId}
      isHeld={Boolean(receipt)}
      request={id => getRepaymentReceipt.request({ loanId: id })}
      Closing={<ReceiptNote title={copy.RETURNS}>{copy.RETURNS_INFO}</ReceiptNote>}
    >
      {receipt && <Rows receipt={receipt} />}
    </ReceiptPage>
  );
}

function Rows({ receipt }: { receipt: RepaymentReceipt }) {
  const { amount, paymentSourceType, approvalCode, transactionTimestamp } = receipt;
  const { TOTAL_REPAID, PAID_WITH, AUTH_CODE, TRANSACTION_DATE } = copy.RECEIPT_INFO;
  // Worked out once for two uses: undefined leaves out the date row, and is also passed on to the
  // wording of the details.
  const date = transactionTimestamp ? formatDate(transactionTimestamp, AMERICAN_DATE_FORMAT) : undefined;
  return (
    <>
      <ReceiptRow title={TOTAL_REPAID} description={copy.DESCRIPTION(paymentSourceType)}>
        <Currency amount={Number(amount)} decimalDigits={2} />
      </ReceiptRow>
      <ReceiptRow title={PAID_WITH}>{describeSource(receipt)}</ReceiptRow>
      {approvalCode && <ReceiptRow title={AUTH_CODE}>{approvalCode}</ReceiptRow>}
      {date && <ReceiptRow title={TRANSACTION_DATE}>{date}</ReceiptRow>}
      <ReceiptNote title={copy.DETAILS}>
        {copy.DETAILS_INFO(formatCurrency(Number(amount), { symbol: '', decimalDigits: 2 }), date)}
      </ReceiptNote>
    </>
  );
}
