/*
 * Shows the receipt for money paid out on one loan. The loan id from the route picks the receipt
 * from the store, and ReceiptPage gets the action that fetches it when it isn't there. The rows
 * wait for the receipt, whereas the closing notes stand from the start; the note on the provider
 * joins them once the receipt names one that can be written to. Both mail addresses go through the
 * same link, which logs the tap before it opens the mail app.
 */
import { Linking } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { buildConfig } from '@/config/buildConfig';
import { SUPPORT_EMAIL } from '@/features/wayIn/registration/copy/registrationCopy';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Currency } from '@/ui/text/Currency';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AMERICAN_DATE_FORMAT, formatDate } from '@/utils/dates';
import { ReceiptNote, ReceiptPage, ReceiptRow } from './ReceiptPage';
import { type DisbursementReceipt, getProviderFriendlyName, ReceiptPaymentProvider } from './receiptRecords';
import { receiptsCopy } from './receiptsCopy';
import { getDisbursementReceipt, selectDisbursementsReceiptsData } from './receiptsSlice';

const copy = receiptsCopy[Routes.ReceiptDisbursementScreen];
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, Routes.ReceiptDisbursementScreen);

/** What was paid out. */
export default function ReceiptDisbursementScreen({ route }: ScreenProps<'ReceiptDisbursementScreen'>) {
  // The parameters may be missing altogether, so the id can be undefined; ReceiptPage then sends
  // no request.
  const loanId = route.params?.loanId;
  const receipt = useAppSelector(state => selectDisbursementsReceiptsData(state, loanId));
  return (
    <ReceiptPage
      header={copy.HEADER}
      subHeader={copy.SUB_HEADER}
      loanId={loanId}
      isHeld={Boolean(receipt)}
      request={id => getDisbursementReceipt.request({ loanId: id })}
      Closing={
        <>
          <ReceiptNote title={copy.QUESTIONS}>
            {copy.QUESTIONS_DESCRIPTION}
            <MailLink address={SUPPORT_EMAIL} component="fenu_support_email_link" />
          </ReceiptNote>
          <ProviderNote provider={receipt?.provider} />
        </>
      }
    >
      {receipt && <Rows receipt={receipt} />}
    </ReceiptPage>
  );
}

/**
 * Called only with a receipt in hand, so the amount is there, while the fee, the date and the
 * transaction id each drop their row when absent.
 */
function Rows({ receipt }: { receipt: DisbursementReceipt }) {
  // The amounts are decimal strings and are turned into numbers for display. A fee of '3.99' gets
  // a row, '0.00' doesn't, and a missing one becomes NaN, which isn't above 0 either.
  const { amount, additionalFee, paymentSourceType, transactionTimestamp, transactionId } = receipt;
  const { CASH_ADVANCE, EXPRESS_FEE, TRANSACTION_DATE, TRANSACTION_ID } = copy.RECEIPT_INFO;
  return (
    <>
      <ReceiptRow title={CASH_ADVANCE} description={copy.DESCRIPTION(paymentSourceType)}>
        <Currency amount={Number(amount)} decimalDigits={2} />
      </ReceiptRow>
      {Number(additionalFee) > 0 && (
        <ReceiptRow title={EXPRESS_FEE}>
          <Currency amount={Number(additionalFee)} decimalDigits={2} />
        </ReceiptRow>
      )}
      {transactionTimestamp && (
        <ReceiptRow title={TRANSACTION_DATE}>
          {formatDate(transactionTimestamp, AMERICAN_DATE_FORMAT)}
        </ReceiptRow>
      )}
      {transactionId && <ReceiptRow title={TRANSACTION_ID}>{transactionId}</ReceiptRow>}
    </>
  );
}

/** Whoever wants to complain of the provider. One without a name or an address is not spoken of. */
function ProviderNote({ provider }: { provider?: string }) {
  // Undefined for a missing or unknown provider, which covers the time before the receipt has
  // arrived.
  const name = getProviderFriendlyName(provider);
  // Just one provider has its address looked up, and it comes from the build configuration. A
  // further provider needs a case here besides its friendly name, or its note stays away.
  const address = provider === ReceiptPaymentProvider.SYNAPSE_FI ? buildConfig.SYNAPSE_COMPLAINTS_EMAIL : '';
  if (!name || !address) return null;
  return (
    <ReceiptNote title={copy.PROVIDER}>
      {copy.PROVIDER_DESCRIPTION(name)}
      <MailLink address={address} component="third_party_support_email_link" />
    </ReceiptNote>
  );
}

/**
 * A text rather than a button, since it stands inside the text of a ReceiptNote and has to flow on
 * from the sentence before it. The component argument serves the log alone.
 */
function MailLink({ address, component }: { address: string; component: string }) {
  const write = () => {
    logTapped(component);
    // A device without a mail app can't open it, and the address can be read anyway.
    Linking.openURL(`mailto:${address}`).catch(() => undefined);
  };
  return (
    <Text accessibilityRole="link" color={rebrandColors.blue} onPress={write}>
      {address}
    </Text>
  );
}
