/*
 * Lets the user choose how an advance is paid out, when it is repaid and by which card. On opening
 * it requests the payment methods and, if none are stored, the payout options, and shows a spinner
 * until the loading flags have settled. The chosen payout and day live in useRepaymentDates,
 * called here and not in the form, so they outlast the moments when the spinner replaces the form.
 * The payout type picks the offered days, these feed the date field and the calendar, and the
 * resulting date goes on to the payment part.
 */
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { FlowLogName } from '@/analytics/analyticsEventNames';
import { AnalyticEvents, logEventDeprecated, recordFlowLog } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { MultivariateTests } from '@/config/experiments';
import { getPaymentMethods } from '@/features/advances/payments/paymentActions';
import { selectPaymentMethodsLoading } from '@/features/advances/payments/paymentsSlice';
import { getPayoutOptions } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import {
  selectIncomeDetectionConfidence,
  selectPayoutOptions,
  selectSelectedAmount,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { CalendarWithIncomeMarkedDates } from '@/features/plus/billing/billingDate/CalendarWithIncomeMarkedDates';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { enterMultivariateTest } from '@/state/shared/actions';
import { selectIsSharedLoading } from '@/state/shared/selectors';
import { LoadingCoinAnimationTemplate } from '@/ui/spinners/LoadingCoinAnimationTemplate';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { KeyboardAwareScrollView } from '@/ui/templates/KeyboardViews';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { PaymentMethod } from '../card/PaymentMethod';
import { requestCopy } from '../requestCopy';
import { AmountCardHeader } from './AmountCardHeader';
import { CalendarDrawer } from './CalendarDrawer';
import { PayoutTypeSelection } from './PayoutTypeSelection';
import { RepaymentDateSelection } from './RepaymentDateSelection';
import { calendarFormattedDates, useRepaymentDates, useRepaymentDateTests } from './useRepaymentDates';

/**
 * Merges this screen's parameters into the shared route table. They may be left out altogether,
 * which is why they are read with an optional chain below.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    SalaryAdvancePaymentOptionsScreen: { hasCloseButton?: boolean } | undefined;
  }
}

const route = Routes.SalaryAdvancePaymentOptionsScreen;
const copy = requestCopy[route];
const CALENDAR_HEIGHT = 505;

/** How the money comes, when it goes back, and by which card. */
export default function SalaryAdvancePaymentOptionsScreen({
  navigation,
  route: { params },
}: ScreenProps<'SalaryAdvancePaymentOptionsScreen'>) {
  const dispatch = useAppDispatch();
  // Held so that the page can be scrolled from code once a day has been confirmed.
  const page = useRef<ScrollView>(null);
  const selectedAmount = useAppSelector(selectSelectedAmount);
  // Only the presence of the options matters here: it decides whether they have to be requested on
  // opening.
  const hasPayoutOptions = useAppSelector(state => Boolean(selectPayoutOptions(state)));
  const confidence = useAppSelector(selectIncomeDetectionConfidence);
  const areMethodsLoading = useAppSelector(selectPaymentMethodsLoading);
  const isSharedLoading = useAppSelector(selectIsSharedLoading);
  const { isInBSide, isInCSide, isInAny } = useRepaymentDateTests();
  const dates = useRepaymentDates();
  const { repaymentDate, selectedPayoutType, availableRepaymentDates } = dates;
  const isEstimate = dates.nextDirectDepositPayDateIsEstimated;

  // Starts as true so that the first render shows the spinner. The requests go out only in the
  // opening callback, and until then the loading flags from the store can't yet tell that anything
  // is on its way.
  const [isFirstDisplay, setIsFirstDisplay] = useState(true);
  // Raised and lowered by the payment part through onSubmitData, as isUpdatingCard is through
  // onUpdateCard. Both keep that part mounted while the store is loading.
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [isUpdatingCard, setIsUpdatingCard] = useState(false);
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);

  useOnOpen(() => {
    // Links lead here, and so does a tile that couldn't be had when it was pressed: the amount comes first.
    if (!selectedAmount) navigation.replace(Routes.SalaryAdvanceAmountScreen);
    dispatch(enterMultivariateTest.request(MultivariateTests.SYNAPSE_CARD_AND_ACH_ERROR_HANDLING));
    dispatch(getPaymentMethods.request());
    // Options that are already in the store are used again, whereas the payment methods above are
    // requested on each opening.
    if (!hasPayoutOptions) dispatch(getPayoutOptions.request());
    // Comes after the requests, so that from here on the spinner depends on the loading flags
    // alone.
    setIsFirstDisplay(false);
    recordFlowLog({ name: FlowLogName.CASH_ADVANCE_PAYMENT_OPTIONS_SCREEN_SEEN });
  });
  useLogRendered({
    component: route,
    extra: {
      availableRepaymentDates,
      repaymentDate,
      selectedPayoutType,
      isInRepaymentDateRestrictionBSide: isInBSide,
      isInRepaymentDateRestrictionCSide: isInCSide,
      incomeDetectionConfidence: confidence,
      hasDetectedIncome: Boolean(confidence),
    },
  });

  // Both calendars end here. With an estimated pay day, the first setter makes useRepaymentDates
  // stop passing that pay day on, so the chosen day no longer has to compete with it; without an
  // estimate that step is skipped and the day is simply stored.
  const confirmDay = (selectedDay: string) => {
    setIsCalendarOpen(false);
    if (isEstimate) dates.setIsDefaultDirectDepositRepaymentDateChanged(true);
    dates.setSelectedRepaymentDate(selectedDay);
    logEventDeprecated(AnalyticEvents.SA_PAYMENT_OPTIONS_REPAYMENT_DATE_SELECTED, {
      selectedDay,
      availableDates: [],
    });
    page.current?.scrollToEnd();
  };

  // While a submission or a card update runs, the shared flag may be up, but the form must stay:
  // swapping it for the spinner would unmount PaymentMethod and lose its local state. For example,
  // isSharedLoading true with isSubmitting true gives false, and the coin animation is shown
  // beside the form instead.
  const isLoading =
    !isSubmitting && !isUpdatingCard && (isFirstDisplay || areMethodsLoading || isSharedLoading);
  // Users in one of the date tests and those with an estimated pay day get the calendar that can
  // mark income days; the others get the plain drawer. The first is mounted only while open,
  // whereas the drawer stays mounted and is told through isVisible. For an estimate the days are
  // enabled by default and no income is announced; otherwise a day must be listed to be
  // selectable.
  const isPaydayCalendar = isInAny || isEstimate;
  return (
    <ScreenTemplate
      noScrollView
      hasBackButton
      hasCloseButton={params?.hasCloseButton}
      performanceMeasure={{ screenName: route, interactive: !isLoading }}
    >
      <KeyboardAwareScrollView ref={page} contentContainerStyle={styles.content}>
        {isLoading ? (
          <View style={styles.loading}>
            <LoadingSpinner isAlternate style={styles.spinner} />
            <Text centered>{copy.LOADING}</Text>
          </View>
        ) : (
          <>
            {Boolean(selectedAmount) && <AmountCardHeader selectedAmount={selectedAmount!} />}
            <PayoutTypeSelection
              selectedPayoutType={selectedPayoutType}
              onPayoutTypeSelection={dates.setSelectedPayoutType}
            />
            <RepaymentDateSelection
              availableRepaymentDates={availableRepaymentDates}
              repaymentDate={repaymentDate}
              isEstimatedDirectDepositPayDate={isEstimate}
              onSelectPaymentDatePress={() => setIsCalendarOpen(true)}
            />
            <PaymentMethod
              selectedPayoutType={selectedPayoutType}
              repaymentDate={repaymentDate}
              onSubmitData={setIsSubmitting}
              onUpdateCard={setIsUpdatingCard}
            />
          </>
        )}
      </KeyboardAwareScrollView>
      {isPaydayCalendar ? (
        isCalendarOpen && (
          <CalendarWithIncomeMarkedDates
            title={copy.CALENDAR_TITLE(isEstimate)}
            hasPredictedBillingOrIncomeDates={!isEstimate && Boolean(confidence)}
            calendarProps={dates.calendarProps}
            disabledByDefault={!isEstimate}
            noCustomDayComponent={isEstimate}
            buttonLabel={copy.CALENDAR_DRAWER_BUTTON}
            onClosePress={() => setIsCalendarOpen(false)}
            onConfirmPress={confirmDay}
          />
        )
      ) : (
        <CalendarDrawer
          isVisible={isCalendarOpen}
          height={CALENDAR_HEIGHT}
          defaultDate={repaymentDate}
          dates={calendarFormattedDates(availableRepaymentDates, { disabled: false })}
          disabledByDefault
          disableAllTouchEventsForDisabledDays
          buttonLabel={copy.CALENDAR_DRAWER_BUTTON}
          onConfirmPress={confirmDay}
        />
      )}
      {isSubmitting && <LoadingCoinAnimationTemplate />}
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: Spacing.S, paddingBottom: Spacing.XL },
  loading: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.S },
  spinner: { width: 100, height: 100 },
});
