/*
 * Lets the user choose the payout speed and shows what the choice costs. Options, cards, account
 * and holiday are read from the store and turned into radio items by getPayoutOptionRadioItems,
 * while Fetched is given the request for the options. The selection itself lives in the parent: a
 * press is logged, passed up and comes back as selectedPayoutType. Below the choices stands either
 * a hint about varying fees or a plain disclaimer.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { addMetadata, SessionRecordingEventName } from '@/analytics/sessionRecording';
import {
  selectActiveSalaryAdvanceCardDetails,
  selectActiveSubscriptionCardDetails,
  selectIsActiveSalaryAdvanceCardUsable,
} from '@/features/advances/payments/paymentsSlice';
import { getPayoutOptions } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { PayoutType } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import {
  selectIsSalaryAdvanceDirectDepositEnabled,
  selectPayoutOptions,
  selectSalaryAdvanceDirectDepositData,
  selectSelectedAmount,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { selectMainAccount } from '@/features/money/accounts/accountSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { selectUSHolidayInNextSevenDays } from '@/state/shared/selectors';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { Fetched } from '@/ui/notices/Fetched';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { requestCopy } from '../requestCopy';
import { Hint } from './Hint';
import { getPayoutOptionRadioItems } from './payoutItems';
import { Question } from './Question';

const copy = requestCopy.SalaryAdvancePaymentOptionsScreen;

type Props = { selectedPayoutType?: PayoutType; onPayoutTypeSelection: (type: PayoutType) => void };

/** How fast the money comes, and what that costs. */
export function PayoutTypeSelection({ selectedPayoutType, onPayoutTypeSelection }: Props) {
  const navigation = useStackNavigation();
  // Undefined until the payout options are in the store, which is why the radio group below is
  // rendered behind a check.
  const options = useAppSelector(selectPayoutOptions)?.loanRepaymentOptions;
  const isByDirectDeposit = useAppSelector(selectIsSalaryAdvanceDirectDepositEnabled);
  const directDeposit = useAppSelector(selectSalaryAdvanceDirectDepositData);
  // A holiday raises the alert on the standard payout without disabling it; a disabled standard
  // payout raises the same alert.
  const hasHoliday = Boolean(useAppSelector(selectUSHolidayInNextSevenDays));
  const mainAccount = useAppSelector(selectMainAccount);
  // The money goes to the card for advances, where there is one.
  const advanceCard = useAppSelector(selectActiveSalaryAdvanceCardDetails);
  // Having an advance card is not enough. Its last digits are shown when it is usable, otherwise
  // those of the subscription card, and with no card to read from the digits are undefined.
  const isAdvanceCardUsable = useAppSelector(selectIsActiveSalaryAdvanceCardUsable);
  const subscriptionCard = useAppSelector(selectActiveSubscriptionCardDetails);
  const selectedAmount = useAppSelector(selectSelectedAmount);

  const steps = options?.[PayoutType.EXPRESS]?.thresholdAmounts ?? {};
  // More than one threshold means that the fee depends on the amount. With thresholds at 50 and
  // 100 the count is 2 and the hint with the link to the fee drawer appears; with one threshold,
  // or with no options yet, it is 0 or 1 and the disclaimer stands there instead.
  const hasVariableExpressFees = Object.keys(steps).length > 1;
  // Matters with direct deposit alone. There the standard payout has to be allowed by an explicit
  // true, so missing data disables it just as false does. Without direct deposit the result is
  // false whatever the data says.
  const isStandardPayoutOptionDisabled =
    Boolean(isByDirectDeposit) && directDeposit?.payoutOptions?.standard !== true;

  // The type is recorded for the session and for analytics before the parent hears of it. Nothing
  // is compared with the current selection, so each call from the radio group is logged.
  const select = (payoutType: PayoutType) => {
    addMetadata(SessionRecordingEventName.SA_PAYOUT_TYPE_SELECTION, { payoutType });
    logEventDeprecated(AnalyticEvents.PAYOUT_TYPE_SELECTED, { payoutType });
    onPayoutTypeSelection(payoutType);
  };
  return (
    <View>
      <Question text={copy.QUESTION_1} subtitle={copy.QUESTION_1_SUBTITLE} />
      <Fetched requests={[getPayoutOptions.request()]}>
        {options && (
          <>
            <RadioGroup
              useCheckBox
              selectedRadioItemValue={selectedPayoutType}
              onPress={select}
              items={getPayoutOptionRadioItems({
                payoutOptions: options,
                mainAccountName: mainAccount?.name,
                hasStandardPayoutAlert: hasHoliday || isStandardPayoutOptionDisabled,
                isStandardPayoutOptionDisabled,
                hasVariableExpressFees,
                last4Digits: (isAdvanceCardUsable ? advanceCard : subscriptionCard)?.last4Digits,
                selectedAmount,
              })}
            />
            {hasVariableExpressFees ? (
              <Hint
                text={copy.EXPRESS_PAYOUT.REPAYMENT_HINT}
                link={copy.EXPRESS_PAYOUT.WHY_THIS_FEE_CTA}
                onPress={() => navigation.navigate(Routes.SalaryAdvanceWhyThisExpressFeeDrawer)}
              />
            ) : (
              <Text
                size={TextSize.FOOTNOTE}
                color={selectedPayoutType === PayoutType.STANDARD ? rebrandColors.blackTint2 : undefined}
                style={styles.disclaimer}
              >
                {copy.EXPRESS_DISCLAIMER}
              </Text>
            )}
          </>
        )}
      </Fetched>
    </View>
  );
}

/**
 * The disclaimer is aligned to the right, below the radio group.
 */
const styles = StyleSheet.create({
  disclaimer: { marginTop: Spacing.XXS, textAlign: 'right' },
});
