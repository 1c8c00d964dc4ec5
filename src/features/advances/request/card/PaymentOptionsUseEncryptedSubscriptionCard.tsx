/*
 * Lets the encrypted card of the subscription be used for the advance. Review takes one of two
 * paths: normally the card is linked by its encrypted id with the agreement attached, but once a
 * card has been changed in the drawer, only the agreement is posted. Both paths build the
 * agreement through the same hook and block the button after success, until the screen gains focus
 * again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { linkCard } from '@/features/advances/payments/paymentActions';
import {
  selectActiveSubscriptionCardDetails,
  selectSubscriptionPaymentMethodCompatibleSalaryAdvanceError,
} from '@/features/advances/payments/paymentsSlice';
import { postLoanAgreements } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useOnOpen } from '@/utils/hooks';
import { testIds } from '../options/questionStyles';
import { ExistingCardDetails } from './ExistingCardDetails';
import { linkForAgreement } from './linkRequest';
import { type PaymentMethodProps, useAgreementRequest, useEligibilityInfo } from './useAgreementRequest';
import { useChangeCardInDrawer } from './useChangeCardInDrawer';

/** The card that pays for the subscription can serve advances, too, without being typed again. */
export function PaymentOptionsUseEncryptedSubscriptionCard({
  selectedPayoutType,
  repaymentDate,
  onSubmitData,
  onUpdateCard,
}: PaymentMethodProps) {
  const dispatch = useAppDispatch();
  const card = useAppSelector(selectActiveSubscriptionCardDetails);
  const paymentMethodError = useAppSelector(selectSubscriptionPaymentMethodCompatibleSalaryAdvanceError);
  const [isOptedIn, setIsOptedIn] = useState(false);
  // Remembers that the drawer has replaced the card, which decides the path that review takes.
  const [hasNewCard, setHasNewCard] = useState(false);
  // Blocks the button after a success. The focus effect below clears it, and its callback is
  // memoized with no dependencies so that it runs on focus and not after each render, which would
  // undo the block at once.
  const [isDone, setIsDone] = useState(false);
  // Whoever comes back from the confirmation may want to go there again.
  useFocusEffect(useCallback(() => setIsDone(false), []));
  const eligibilityInfo = useEligibilityInfo();
  useOnOpen(() =>
    logEventDeprecated(AnalyticEvents.SA_PAYMENT_OPTIONS_ENCRYPTED_CARD_COMPONENT_VARIANT_LOAD, {
      eligibilityInfo,
      paymentMethodError,
    }),
  );
  const toAgreement = useAgreementRequest(
    { selectedPayoutType, repaymentDate },
    {
      press: AnalyticEvents.SA_PAYMENT_OPTIONS_ENCRYPTED_CARD_SUBMIT_PRESS,
      request: AnalyticEvents.SA_PAYMENT_OPTIONS_ENCRYPTED_CARD_SUBMIT_REQUEST,
    },
  );
  // The drawer hook does the changing; this form only notes that it happened.
  const changeCard = useChangeCardInDrawer({
    event: AnalyticEvents.SA_PAYMENT_OPTIONS_ENCRYPTED_CARD_ADD_NEW_CARD_SUBMIT_PRESS,
    onUpdateCard,
    onChanged: () => setHasNewCard(true),
  });

  const review = () => {
    const agreement = toAgreement(isOptedIn, { synapseLinkableCard: card });
    // Without an agreement nothing is dispatched, and the parent hasn't yet been told of a
    // submission, so there is nothing to take back.
    if (!agreement) return;
    // The card has already been dealt with in the drawer, so linking the subscription card now
    // would be the wrong request. The agreement goes out alone, and the route to open on success
    // travels with it.
    if (hasNewCard) {
      dispatch(
        postLoanAgreements.request({
          ...agreement,
          getPaymentMethods: true,
          onSuccessGoToRoute: Routes.SalaryAdvanceConfirmRepaymentScreen,
          onSuccessCallback: () => setIsDone(true),
        }),
      );
      return;
    }
    // Only the link path reports to the parent: true before the request, then false from either
    // callback.
    onSubmitData(true);
    dispatch(
      linkCard.request({
        ...linkForAgreement(agreement),
        encryptedCardId: card?.encryptedCardId,
        // The block is set before the parent is released. On failure it isn't set at all, so the
        // press can be repeated.
        onSuccessCallback: () => {
          setIsDone(true);
          onSubmitData(false);
        },
        onFailureCallback: () => onSubmitData(false),
      }),
    );
  };
  return (
    <ExistingCardDetails
      testId={testIds.USE_ENCRYPTED_SUBSCRIPTION_CARD}
      activeCard={card}
      selectedPayoutType={selectedPayoutType}
      paymentMethodError={paymentMethodError}
      isPrimaryCtaDisabled={isDone}
      isOptedInToPartialRepay={isOptedIn}
      setIsOptedInToPartialRepay={setIsOptedIn}
      onChangeCardPress={changeCard}
      onReviewDetailsPress={review}
    />
  );
}
