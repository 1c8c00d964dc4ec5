/*
 * Shows the day on which an advance is repaid and, where that is allowed, a way to open the
 * calendar of the parent. The test side, the detected income and the number of offered days decide
 * whether the plain field can be pressed, while direct deposit switches to a variant with its own
 * hint. The calendar and the chosen day stay with the parent: the date comes in as a string and a
 * press goes out through a callback. The flags behind the decision are gathered in one object,
 * which is logged on rendering and again when the calendar is opened.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { AnalyticEvents, logActionEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { IncomeDetectionConfidenceLevels } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import {
  selectIncomeDetectionConfidence,
  selectIsSalaryAdvanceDirectDepositEnabled,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { formatDate, MONTH_DAY_YEAR_FORMAT } from '@/utils/dates';
import { requestCopy } from '../requestCopy';
import { Hint } from './Hint';
import { Question } from './Question';
import { testIds } from './questionStyles';
import { useRepaymentDateTests } from './useRepaymentDates';

export const REPAYMENT_DATE_PICKER_TEST_ID = 'repayment_date_picker';

const route = Routes.SalaryAdvancePaymentOptionsScreen;
const copy = requestCopy[route];
/**
 * Bound once to the tap action and this route, so the calls below add just the name of the element
 * and its details.
 */
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, route);

type Props = {
  onSelectPaymentDatePress: () => void;
  availableRepaymentDates: readonly string[];
  repaymentDate?: string;
  isEstimatedDirectDepositPayDate: boolean;
};

/** The day on which the advance is paid back, and whether it can be another one. */
export function RepaymentDateSelection({
  onSelectPaymentDatePress,
  availableRepaymentDates,
  repaymentDate,
  isEstimatedDirectDepositPayDate,
}: Props) {
  const isByDirectDeposit = useAppSelector(selectIsSalaryAdvanceDirectDepositEnabled);
  const confidence = useAppSelector(selectIncomeDetectionConfidence);
  const { isInBSide, isInCSide, isInMixedBSide, isInAny } = useRepaymentDateTests();
  // Exactly one day counts. An empty list gives false, so it doesn't lock the field through this
  // flag.
  const hasOneDate = availableRepaymentDates.length === 1;
  // The B side locks the field whatever is offered, the C side just when there is a single day and
  // so nothing to choose from.
  const isInOriginalTestSideOrHasOneRepaymentDate = isInBSide || (isInCSide && hasOneDate);
  // The mixed B side needs both a detected confidence and more than one day to stay open. With a
  // confidence and three days the bracket is false and the field can be pressed; without a
  // confidence the same three days leave it locked.
  const isDatePickerDisabled =
    isInOriginalTestSideOrHasOneRepaymentDate || (isInMixedBSide && (!confidence || hasOneDate));
  const decision = {
    isSalaryAdvanceDirectDepositEnabled: isByDirectDeposit,
    repaymentDate,
    isInRepaymentDateRestrictionBSide: isInBSide,
    isInRepaymentDateRestrictionCSide: isInCSide,
    isInOriginalTestSideOrHasOneRepaymentDate,
    isInMixedRepaymentDateRestrictionBSide: isInMixedBSide,
    isDatePickerDisabled,
    availableRepaymentDates,
  };
  // Stands above the early return because React needs the same hooks in the same order on each
  // render. The hook is therefore also called while there is no date yet, with repaymentDate
  // undefined.
  useLogRendered({ route, component: 'RepaymentDateSelection', extra: decision });
  if (!repaymentDate) return null;

  // Both branches below open the calendar through this function, so the two events are logged
  // before the parent is told, whichever variant is shown. They carry the raw date, not the
  // formatted one.
  const openCalendar = () => {
    logEventDeprecated(AnalyticEvents.SA_PAYMENT_OPTIONS_SELECT_REPAYMENT_DATE_PRESSED, {
      repaymentDate,
      availableDates: availableRepaymentDates,
    });
    logTapped('RepaymentDateSelection_open_calendar', decision);
    onSelectPaymentDatePress();
  };
  const date = formatDate(repaymentDate, MONTH_DAY_YEAR_FORMAT);
  // The lock worked out above plays no part in this branch: here a change is offered only if the
  // pay day is an estimate.
  if (isByDirectDeposit) {
    return (
      <DirectDepositRepaymentDate
        repaymentDate={date}
        isEstimatedPayDate={isEstimatedDirectDepositPayDate}
        onSelectPaymentDatePress={openCalendar}
      />
    );
  }
  return (
    <View>
      <Question
        text={copy.QUESTION_2}
        subtitle={
          isInAny ? copy.QUESTION_2_SUBTITLE(confidence === IncomeDetectionConfidenceLevels.HIGH) : undefined
        }
      />
      <Touchable
        testID={REPAYMENT_DATE_PICKER_TEST_ID}
        accessibilityRole="button"
        disabled={isDatePickerDisabled}
        onPress={openCalendar}
        style={styles.field}
      >
        <SVGComponent name={SVGName.CALENDAR} width={22} height={22} />
        <View style={styles.date}>
          {!isDatePickerDisabled && (
            <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
              {copy.DATE_INPUT}
            </Text>
          )}
          <Text size={TextSize.BODY} color={isDatePickerDisabled ? rebrandColors.grey : undefined}>
            {date}
          </Text>
        </View>
        {!isDatePickerDisabled && (
          <SVGComponent name={SVGName.CHEVRON} width={12} height={18} strokeWidth={1} />
        )}
      </Touchable>
      {isInAny && <PaydayHint decision={decision} />}
    </View>
  );
}

/**
 * Sends the user to link another account. The decision is typed loosely as an object and cast for
 * the logger, so a field added to it above reaches this tap log without a change here.
 */
function PaydayHint({ decision }: { decision: object }) {
  const navigation = useStackNavigation();
  const addAccount = () => {
    logTapped('RepaymentDateSelection_add_new_account', decision as Record<string, unknown>);
    navigation.navigate(Routes.PlusOnboardingSelectMainAccountScreen, {
      isLinkNewAccountPurpose: true,
    });
  };
  return <Hint text={copy.PAYDAY_HINT} link={copy.PAYDAY_HINT_LINK} onPress={addAccount} />;
}

type DirectDepositProps = {
  /** As it is shown. */
  repaymentDate: string;
  isEstimatedPayDate: boolean;
  onSelectPaymentDatePress: () => void;
};

export function DirectDepositRepaymentDate({
  repaymentDate,
  isEstimatedPayDate,
  onSelectPaymentDatePress,
}: DirectDepositProps) {
  // Logs under its own name with the date as displayed, then calls the handler from above, which
  // logs the raw date before the calendar opens. One press thus leaves several log entries.
  const change = () => {
    logTapped('DirectDepositRepaymentDate_seelect_another_date', { repaymentDate, isEstimatedPayDate });
    onSelectPaymentDatePress();
  };
  return (
    <View>
      <Question text={copy.QUESTION_2_DD_ENABLED} subtitle={copy.QUESTION_2_DD_ENABLED_SUBTITLE} />
      <View style={styles.field}>
        <SVGComponent name={SVGName.CALENDAR} width={22} height={22} />
        <Text testID={testIds.AUTOMATIC_DD_PAY_DATE} color={rebrandColors.grey}>
          {`${repaymentDate} ${isEstimatedPayDate ? copy.ESTIMATED_PAYDAY : ''}`}
        </Text>
      </View>
      {isEstimatedPayDate && (
        <Hint
          testID={testIds.SELECT_ANOTHER_PAY_DATE_DD}
          text={copy.PICK_ANOTHER_DATE_HINT}
          weight={TextWeight.MEDIUM}
          link={copy.PICK_ANOTHER_DATE_HINT_LINK}
          onPress={change}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.S,
    borderWidth: 1,
    borderRadius: Radii.M,
    borderColor: rebrandColors.border,
    backgroundColor: rebrandColors.white,
  },
  date: { flex: 1 },
});
