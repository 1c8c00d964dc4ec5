/*
 * Lets users check their personal details and accept the terms before direct deposit setup starts.
 * On opening it requests the details, and the store then supplies both the details and the state
 * of that request. `DetailsTable` turns them into rows, with a placeholder for whatever is
 * missing. The button needs loaded details and consent, and pressing it only dispatches the setup
 * request; its spinner follows the loading flag in the store.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { RequestState } from '@/config/enumerations';
import { formatAddressAndSeparateEachLine } from '@/features/directDeposits/state/depositAddress';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import {
  selectDirectDepositsUserDetails,
  selectDirectDepositsUserDetailsRequest,
  selectIsDirectDepositSetupLoading,
} from '@/features/directDeposits/state/directDepositSelectors';
import { getUserDetails, setupDirectDeposit } from '@/features/directDeposits/state/directDepositsActions';
import type { DirectDepositUserDetails } from '@/features/directDeposits/state/directDepositsRecords';
import { usePageExits } from '@/features/directDeposits/state/usePageExits';
import { Routes } from '@/navigation/routes';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { SimpleDetailsTableList, TableText } from '@/ui/lists/SimpleDetailsTableList';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, US_DOB_DATE_FORMAT } from '@/utils/dates';
import { useOnOpen } from '@/utils/hooks';
import { maskUSPhoneNumber } from '@/utils/text';
import { PageHeading } from '../PageHeading';
import { ConsentRow } from './ConsentRow';

export const TEST_IDS = {
  closeButton: 'direct-deposit-review-your-details-screen-close-button',
  backButton: 'direct-deposit-review-your-details-screen-back-button',
  primaryCTA: 'direct-deposit-review-your-details-screen-primary-cta',
} as const;

const copy = directDepositScreensCopy.DirectDepositReviewYourDetailsScreen;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.DirectDepositReviewYourDetailsScreen);
/**
 * Both states count as loading below: one before the request has been made, the other while it
 * runs.
 */
const { NONE, PROCESSING } = RequestState;

/** As whom the bank will open the account. Confirmed, it leads to the employer's payroll. */
export default function DirectDepositReviewYourDetailsScreen() {
  const dispatch = useAppDispatch();
  const exits = usePageExits(logTap);
  const userDetails = useAppSelector(selectDirectDepositsUserDetails);
  const request = useAppSelector(selectDirectDepositsUserDetailsRequest);
  const isSettingUp = useAppSelector(selectIsDirectDepositSetupLoading);
  // Consent lives in this component alone, so it starts unticked each time the page is mounted and
  // isn't part of the setup action.
  const [isAccepted, setIsAccepted] = useState(false);
  // `NONE` has to count as loading, because the page can render before its own request is under
  // way. Without it, a first visit would briefly show a table full of placeholders.
  const isLoading = request === NONE || request === PROCESSING;
  // `void` drops what `dispatch` returns, so the callback hands nothing back to the hook.
  useOnOpen(() => void dispatch(getUserDetails.request()));

  // The spinner appears only when there is nothing to show yet. If details from an earlier visit
  // are in the store, they stay visible during the new request, but the button is disabled until
  // it ends. If the request ends without details, the table shows placeholders and the button
  // stays disabled, whatever the consent.
  return (
    <ScreenTemplate
      {...exits}
      backButtonTestID={TEST_IDS.backButton}
      closeButtonTestID={TEST_IDS.closeButton}
      contentContainerStyle={styles.content}
    >
      <PageHeading uppercase title={copy.HEADER} text={copy.SUBHEADER} />
      {isLoading && !userDetails ? (
        <LoadingSpinner isAlternate style={styles.spinner} />
      ) : (
        <sessionRecorder.SensitiveView>
          <DetailsTable details={userDetails} />
        </sessionRecorder.SensitiveView>
      )}
      <Text size={TextSize.FOOTNOTE} lineHeight={16} color={rebrandColors.grey}>
        {copy.FOOTNOTE}
      </Text>
      <ConsentRow isAccepted={isAccepted} onChange={() => setIsAccepted(accepted => !accepted)} />
      <Button
        testID={TEST_IDS.primaryCTA}
        label={copy.CTA}
        disabled={isLoading || !userDetails || !isAccepted}
        isLoading={isSettingUp}
        onPress={() => {
          // Nothing here navigates. The press logs the tap and dispatches the request, and what
          // follows is driven by the store.
          logTap('primary_btn');
          dispatch(setupDirectDeposit.request());
        }}
      />
    </ScreenTemplate>
  );
}

const { TABLE_ITEMS } = copy;

/**
 * Accepts null, as the page also renders it when a request has ended without details. Every row is
 * then still there, each with the placeholder.
 */
function DetailsTable({ details }: { details: DirectDepositUserDetails | null }) {
  // Falling back to an empty object makes each field undefined, so the rows below need no separate
  // branch for null.
  const { name, dateOfBirth, email, phone, hasSsn, address } = details ?? {};
  // `||` instead of `??` lets an empty string end in the placeholder as well, so no row has a
  // blank value. `spoken` replaces what a screen reader says; left out, no label is set and the
  // text itself is read.
  const row = (label: string, text?: string | null, spoken?: string) => ({
    label,
    Details: (
      <TableText aria-label={spoken} textStyles={styles.value}>
        {text || TABLE_ITEMS.PLACEHOLDER}
      </TableText>
    ),
  });
  // Each `value && format(value)` keeps null, undefined and empty values away from the formatters
  // and passes them on to `row`, which shows `-`. The social security number itself never gets
  // here, only the flag `hasSsn`: when true, the row shows asterisks and speaks a sentence instead
  // of them.
  return (
    <SimpleDetailsTableList
      listItems={[
        row(TABLE_ITEMS.NAME, name),
        row(TABLE_ITEMS.DOB, dateOfBirth && formatDate(dateOfBirth, US_DOB_DATE_FORMAT)),
        row(TABLE_ITEMS.EMAIL, email),
        row(TABLE_ITEMS.PHONE, phone && maskUSPhoneNumber(phone)),
        row(TABLE_ITEMS.ADDRESS, address && formatAddressAndSeparateEachLine(address)),
        hasSsn
          ? row(TABLE_ITEMS.SSN, TABLE_ITEMS.SSN_HIDDEN, copy.ACCESSIBLE_SSN)
          : row(TABLE_ITEMS.SSN, TABLE_ITEMS.PLACEHOLDER, TABLE_ITEMS.PLACEHOLDER),
      ]}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.S, paddingHorizontal: Spacing.S, paddingBottom: Spacing.L },
  spinner: { width: 54, height: 54, alignSelf: 'center' },
  value: { textAlign: 'right' },
});
