/*
 * Lets the user pick a month and request that month's statement as a PDF. Opening the screen
 * requests the list, whose progress and result come back through the store; the chosen id is local
 * state. The button sends that id in a second request with its own status, and leaving the screen
 * cancels it. Both statuses decide what the body shows: a spinner while either is under way,
 * otherwise the picker.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { RequestState } from '@/config/enumerations';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import {
  selectDirectDepositsStatementPdfRequestStatus,
  selectDirectDepositsStatements,
  selectDirectDepositsStatementsRequestStatus,
} from '@/features/directDeposits/state/directDepositSelectors';
import { getStatementPdf, getStatements } from '@/features/directDeposits/state/directDepositsActions';
import { usePageExits } from '@/features/directDeposits/state/usePageExits';
import { useOnLeave } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { PickerField } from '@/ui/fields/PickerField';
import { SnackBar } from '@/ui/notices/SnackBar';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, MONTH_YEAR_FORMAT } from '@/utils/dates';
import { useOnOpen } from '@/utils/hooks';
import { PageHeading } from '../PageHeading';

export const testIds = {
  closeButton: 'direct-deposits-statements-screen-close-button',
  backButton: 'direct-deposits-statements-screen-back-button',
  mainCTA: 'direct-deposits-statements-screen-main-button',
} as const;

const copy = directDepositScreensCopy.DirectDepositStatementsScreen;
/**
 * Serves as both the field's label and its empty choice.
 */
const CHOOSE_A_MONTH = 'Choose a month';
const FAILURE = "Dang, that didn't work. Try again?";
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.DirectDepositStatementsScreen);
/**
 * NONE is the state before a request has been made, PROCESSING the state while one runs.
 */
const { NONE, PROCESSING } = RequestState;

/** Each month's deposits, as a document. */
export default function DirectDepositStatementsScreen() {
  const dispatch = useAppDispatch();
  const exits = usePageExits(logTap);
  const statements = useAppSelector(selectDirectDepositsStatements);
  const listState = useAppSelector(selectDirectDepositsStatementsRequestStatus);
  const pdfState = useAppSelector(selectDirectDepositsStatementPdfRequestStatus);
  // The empty string means that no month is chosen. It equals the placeholder's value, so the
  // picker starts on the placeholder, and it keeps the button disabled.
  const [chosenId, setChosenId] = useState('');
  // While this is true the button is disabled, so a second tap cannot start another request, and
  // the spinner takes the picker's place. The choice survives that swap because it is held here
  // and not in the field.
  const isFetchingPdf = pdfState === PROCESSING;
  // The void makes the callback return undefined instead of whatever dispatch returns.
  useOnOpen(() => void dispatch(getStatements.request()));
  // Neither a notice nor a spinner waits for the next visit.
  useOnLeave(() => dispatch(getStatementPdf.cancel()));

  // Going back to the placeholder calls this with an empty id. No statement is then expected to
  // match, and the optional chaining logs an undefined period instead of throwing.
  const choose = (id: string) => {
    setChosenId(id);
    logTap('select_statement_month', { statement: statements.find(each => each.id === id)?.period });
  };
  // NONE counts as loading because the first render can come before the list has been requested;
  // without it an empty picker would flash up. A failed list request shows the picker with
  // whatever statements the store holds, while a failed PDF request shows the notice above the
  // button and leaves the picker usable for another try.
  return (
    <ScreenTemplate
      {...exits}
      backButtonTestID={testIds.backButton}
      closeButtonTestID={testIds.closeButton}
      contentContainerStyle={styles.content}
      FixedFooter={
        <>
          {pdfState === RequestState.FAILURE && <SnackBar message={FAILURE} />}
          <Button
            testID={testIds.mainCTA}
            label={copy.CTA}
            disabled={!chosenId || isFetchingPdf}
            onPress={() => {
              logTap('view_direct_deposit_statement');
              // chosenId is not empty here, since the button is disabled until a month is chosen.
              dispatch(getStatementPdf.request(chosenId));
            }}
          />
        </>
      }
    >
      <PageHeading title={copy.HEADER} text={copy.SUBHEADER} />
      {isFetchingPdf || listState === NONE || listState === PROCESSING ? (
        <View style={styles.loading}>
          <LoadingSpinner isAlternate style={styles.spinner} />
        </View>
      ) : (
        <PickerField
          label={CHOOSE_A_MONTH}
          placeholder={{ label: CHOOSE_A_MONTH, value: '' }}
          items={statements.map(({ id, period }) => ({
            label: formatDate(period, MONTH_YEAR_FORMAT),
            value: id,
          }))}
          value={chosenId}
          onValueChange={choose}
        />
      )}
    </ScreenTemplate>
  );
}

/**
 * The content has to grow to the full height, or the loading view's flex: 1 would have no spare
 * room in which to centre the spinner.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: Spacing.S, paddingHorizontal: Spacing.S },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 54, height: 54 },
});
