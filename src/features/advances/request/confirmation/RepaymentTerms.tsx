/*
 * Shows the sentence by which the user authorises the repayment, with the consent boxes under it.
 * The sentence is built from the shared repayment facts and the active card, and the link in the
 * first box opens the loan agreement in a webview. No tick is kept here: the checked values and
 * their handlers come from the parent and pass through unchanged, so the parent decides what the
 * ticks allow.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectActiveSalaryAdvanceCardDetails } from '@/features/advances/payments/paymentsSlice';
import { PayoutType } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { selectLoanAgreementUrl } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { CheckBox } from '@/ui/choices/CheckBox';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Divider } from '@/ui/tokens/Divider';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, MONTH_DAY_YEAR_FORMAT } from '@/utils/dates';
import { requestCopy } from '../requestCopy';
import { useRepaymentFacts } from './useRepaymentFacts';

const copy = requestCopy.SalaryAdvanceConfirmRepaymentScreen;
const { TERMS } = copy;

/**
 * Values and handlers come in pairs. The terms and SMS pairs are required; the ACH pair is
 * optional, and its box is drawn only when both halves are given.
 */
type Consents = {
  isTermsChecked: boolean;
  onTermsCheckboxPress: () => void;
  /** Left out where the bank account isn't to be charged. */
  isACHPermissionChecked?: boolean;
  onACHPermissionPress?: () => void;
  isSMSChecked: boolean;
  onSMSCheckboxPress: () => void;
};

/** What the user authorises, and the boxes by which they do. */
export function RepaymentTerms(consents: Consents) {
  const dispatch = useAppDispatch();
  const { total, repaymentDate, isByDirectDeposit } = useRepaymentFacts();
  const card = useAppSelector(selectActiveSalaryAdvanceCardDetails);
  const agreementUrl = useAppSelector(selectLoanAgreementUrl);
  // Without an agreement URL a press does nothing and isn't logged, so an opened event stands for
  // a webview that was really asked for.
  const readAgreement = () => {
    if (!agreementUrl) return;
    logEventDeprecated(AnalyticEvents.SA_REVIEW_VIEW_TERMS_WEBVIEW_OPENED);
    dispatch(
      openWebviewURL({
        url: agreementUrl,
        onClose: () => logEventDeprecated(AnalyticEvents.SA_REVIEW_VIEW_TERMS_WEBVIEW_CLOSED),
      }),
    );
  };
  // The parts are joined without a separator, so each has to bring its own spaces. Total and date
  // are both required, since a sentence lacking either wouldn't say what is authorised. The card
  // isn't: without an active one PART_5 gets undefined for the digits and has to cope with it.
  return (
    <View>
      {total && repaymentDate && (
        <Text hasRichText lineHeight={20} color={rebrandColors.grey}>
          {[
            TERMS.PART_1,
            TERMS.PART_2(total),
            TERMS.PART_3,
            formatDate(repaymentDate, MONTH_DAY_YEAR_FORMAT),
            TERMS.PART_4(isByDirectDeposit),
            TERMS.PART_5(undefined, card?.last4Digits),
            TERMS.PART_6(isByDirectDeposit),
          ].join('')}
        </Text>
      )}
      <Divider style={styles.divider} />
      <TakeLoanTermsAndConditionsBox {...consents} onTermsCtaPress={readAgreement} />
    </View>
  );
}

/**
 * Takes the link's handler as a prop and knows nothing of the agreement URL, so it can be used
 * wherever the agreement is opened in another way.
 */
export function TakeLoanTermsAndConditionsBox({
  isTermsChecked,
  onTermsCheckboxPress,
  onTermsCtaPress,
  isACHPermissionChecked,
  onACHPermissionPress,
  isSMSChecked,
  onSMSCheckboxPress,
}: Consents & { onTermsCtaPress: () => void }) {
  // Needed for the wording of the ACH box alone: express passes true, and any other type, or none,
  // passes false.
  const { payoutType } = useRepaymentFacts();
  // The ACH box is tested against undefined and not for truth, because an unticked box has the
  // value false and must still be drawn. A plain truth test would hide it until it was ticked,
  // which could then no longer be done.
  return (
    <View style={styles.boxes}>
      <CheckBox isChecked={isTermsChecked} onPress={onTermsCheckboxPress}>
        <Text lineHeight={20} style={styles.label}>
          {copy.AGREEMENT_TERMS}
          <Text accessibilityRole="link" color={rebrandColors.blue} onPress={onTermsCtaPress}>
            {copy.AGREEMENT_TERMS_CTA}
          </Text>
        </Text>
      </CheckBox>
      {isACHPermissionChecked !== undefined && onACHPermissionPress && (
        <CheckBox isChecked={isACHPermissionChecked} onPress={onACHPermissionPress}>
          <Text lineHeight={20} style={styles.label}>
            {copy.AGREEMENT_ACH(payoutType === PayoutType.EXPRESS)}
          </Text>
        </CheckBox>
      )}
      <CheckBox isChecked={isSMSChecked} onPress={onSMSCheckboxPress}>
        <Text lineHeight={20} style={styles.label}>
          {copy.AGREEMENT_SMS}
        </Text>
      </CheckBox>
    </View>
  );
}

/**
 * With flex 1 a long consent text wraps in the space beside its box.
 */
const styles = StyleSheet.create({
  divider: { marginVertical: Spacing.S },
  boxes: { gap: Spacing.S },
  label: { flex: 1, marginLeft: Spacing.XS },
});
