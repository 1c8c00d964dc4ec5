/*
 * Collects a new debit card and links it together with the advance agreement. The card field
 * reports into local state; on submit, the agreement is built from the payout type, repayment
 * date, opt-in and card, and goes out inside a single link request. The parent is told when that
 * request starts and when it ends, whichever way it ends. Analytics events along the way carry the
 * completeness of both the card and the payout choice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { PaymentCardType } from '@/config/enumerations';
import { NewAccountCardInputV2 } from '@/features/advances/payments/cardInput/NewAccountCardInputV2';
import { linkCard } from '@/features/advances/payments/paymentActions';
import type { CardData } from '@/features/advances/payments/paymentRecords';
import { buildStagingCardData } from '@/features/advances/salaryAdvance/stagingTestCards';
import { selectMainAccount } from '@/features/money/accounts/accountSelectors';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { testIds } from '../options/questionStyles';
import { requestCopy } from '../requestCopy';
import { linkForAgreement } from './linkRequest';
import { PartialRepayOptIn } from './PartialRepayOptIn';
import { ReviewDetailsButton } from './ReviewDetailsButton';
import { SecurityAndPrivacyLink } from './SecurityAndPrivacyLink';
import { type PaymentMethodProps, useAgreementRequest, useEligibilityInfo } from './useAgreementRequest';

const { TITLE, SUB_TITLE, FOR_SECURITY } = requestCopy.SalaryAdvancePaymentOptionsScreen.CARD_ENTRY;

export function PaymentMethodAddNewCard({
  selectedPayoutType,
  repaymentDate,
  onSubmitData,
}: PaymentMethodProps) {
  const dispatch = useAppDispatch();
  const mainAccount = useAppSelector(selectMainAccount);
  const eligibilityInfo = useEligibilityInfo();
  const [card, setCard] = useState<CardData>();
  // Turns true once the link has succeeded, and from then on blocks the button so that the same
  // card isn't submitted again.
  const [isLinked, setIsLinked] = useState(false);
  const [isOptedIn, setIsOptedIn] = useState(false);
  // The complete field carries the finished card data rather than a plain flag, as its use in the
  // agreement below shows; here only its presence matters.
  const inputComplete = Boolean(card?.complete);
  // The hook returns a function, so the agreement is built at the moment of the press. The two
  // event names let the shared hook report under this form's own names.
  const toAgreement = useAgreementRequest(
    { selectedPayoutType, repaymentDate },
    {
      press: AnalyticEvents.SA_PAYMENT_OPTIONS_ADD_NEW_CARD_SUBMIT_PRESS,
      request: AnalyticEvents.SA_PAYMENT_OPTIONS_ADD_NEW_CARD_SUBMIT_ENCRYPT,
    },
  );
  useOnOpen(() =>
    logEventDeprecated(AnalyticEvents.SA_PAYMENT_OPTIONS_ADD_NEW_CARD_COMPONENT_VARIANT_LOAD, {
      eligibilityInfo,
    }),
  );

  // Completeness is a parameter because a change event has to describe the new report, while state
  // still holds the last one.
  const log = (event: string, isComplete: boolean) =>
    logEventDeprecated(event, {
      inputComplete: isComplete,
      selectedPayoutTypeComplete: Boolean(selectedPayoutType),
      selectedPayoutType,
      repaymentDate,
    });

  // Starts one submission: build the agreement, tell the parent, then dispatch. The agreement can
  // come back empty, so its result is checked before anything is sent.
  const submit = () => {
    const agreement = toAgreement(isOptedIn, {
      paymentCardData: card?.complete,
      cardNumber: card?.number,
    });
    // Reporting false here makes sure the parent isn't left in a submitting state when no request
    // goes out. The check on the card also narrows its type for the code below.
    if (!agreement || !card) {
      onSubmitData(false);
      return;
    }
    // From here on each outcome has to report false again, which is why both callbacks of the
    // request do so.
    onSubmitData(true);
    dispatch(
      linkCard.request({
        ...linkForAgreement({ ...agreement, getPaymentMethods: true }),
        cardData: buildStagingCardData(card),
        // Blocks the button before the parent hears that the submission is over, so ending the
        // busy state doesn't open the way for a second link.
        onSuccessCallback: () => {
          setIsLinked(true);
          onSubmitData(false);
        },
        // A failure leaves the linked flag alone, so the same card can be submitted again.
        onFailureCallback: () => onSubmitData(false),
      }),
    );
  };

  return (
    <View testID={testIds.ADD_NEW_CARD} style={styles.section}>
      {mainAccount?.name && (
        <Text centered weight={TextWeight.BOLD} size={TextSize.BODY}>
          {TITLE(mainAccount.name)}
        </Text>
      )}
      <Text centered>{SUB_TITLE}</Text>
      <Text centered size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
        {FOR_SECURITY}
      </Text>
      <NewAccountCardInputV2
        dangerouslyGetFullCardDetails
        paymentCardType={PaymentCardType.DEBIT}
        mainAccount={mainAccount}
        onChange={report => {
          // Logged from the fresh report, not from the completeness computed above, which is one
          // report behind.
          log(AnalyticEvents.CARD_DETAILS_INPUT_CHANGE, Boolean(report.complete));
          setCard(report);
        }}
        onFocus={() => log(AnalyticEvents.CARD_DETAILS_FOCUS, inputComplete)}
      />
      <PartialRepayOptIn isOptedInToPartialRepay={isOptedIn} setIsOptedInToPartialRepay={setIsOptedIn} />
      <SecurityAndPrivacyLink />
      <ReviewDetailsButton
        testID="continue_button"
        isComplete={inputComplete}
        disabled={!selectedPayoutType || !inputComplete || isLinked}
        onPress={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Spacing.XXS, marginTop: Spacing.L } });
