/*
 * Uses the card already on file for advances, so review needs no linking step and posts the
 * agreement directly. Changing the card is left to the drawer hook, and the shared card layout
 * does the drawing. Unlike its sibling forms, this one doesn't report submission to the parent;
 * the button's busy state comes from the store.
 */
import { useState } from 'react';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import {
  selectActiveSalaryAdvanceCardDetails,
  selectSalaryAdvancePaymentMethodError,
} from '@/features/advances/payments/paymentsSlice';
import { postLoanAgreements } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useOnOpen } from '@/utils/hooks';
import { testIds } from '../options/questionStyles';
import { ExistingCardDetails } from './ExistingCardDetails';
import { type PaymentMethodProps, useAgreementRequest, useEligibilityInfo } from './useAgreementRequest';
import { useChangeCardInDrawer } from './useChangeCardInDrawer';

/** The card to which earlier advances have come. */
export function PaymentOptionsUseSalaryAdvanceCard({
  selectedPayoutType,
  repaymentDate,
  onUpdateCard,
}: PaymentMethodProps) {
  const dispatch = useAppDispatch();
  const card = useAppSelector(selectActiveSalaryAdvanceCardDetails);
  const paymentMethodError = useAppSelector(selectSalaryAdvancePaymentMethodError);
  // Starts unchecked on each mount and isn't kept anywhere else; it reaches the request only
  // through the agreement built on review.
  const [isOptedIn, setIsOptedIn] = useState(false);
  const eligibilityInfo = useEligibilityInfo();
  useOnOpen(() =>
    logEventDeprecated(AnalyticEvents.SA_PAYMENT_OPTIONS_SALARY_ADVANCE_CARD_COMPONENT_VARIANT_LOAD, {
      eligibilityInfo,
      paymentMethodError,
    }),
  );
  // Payout type and date are given at render, the opt-in and card at the press, so the agreement
  // uses the values on screen when the user goes on.
  const toAgreement = useAgreementRequest(
    { selectedPayoutType, repaymentDate },
    {
      press: AnalyticEvents.SA_PAYMENT_OPTIONS_SALARY_ADVANCE_CARD_SUBMIT_PRESS,
      request: AnalyticEvents.SA_PAYMENT_OPTIONS_SALARY_ADVANCE_CARD_SUBMIT_REQUEST,
    },
  );
  // No change callback is needed here, because review takes the same path whether or not the card
  // was replaced.
  const changeCard = useChangeCardInDrawer({
    event: AnalyticEvents.SA_PAYMENT_OPTIONS_SALARY_ADVANCE_CARD_ADD_NEW_CARD_SUBMIT_PRESS,
    onUpdateCard,
  });
  const review = () => {
    const agreement = toAgreement(isOptedIn, { activeSalaryAdvanceCard: card });
    // An empty agreement ends the press quietly, with no request and no navigation.
    if (!agreement) return;
    const onSuccessGoToRoute = Routes.SalaryAdvanceConfirmRepaymentScreen;
    // Navigation is not done here: the confirmation route is part of the request, so it is opened
    // on success rather than at the press.
    dispatch(postLoanAgreements.request({ ...agreement, onSuccessGoToRoute }));
  };
  return (
    <ExistingCardDetails
      testId={testIds.USE_SALARY_ADVANCE_CARD}
      activeCard={card}
      selectedPayoutType={selectedPayoutType}
      paymentMethodError={paymentMethodError}
      isOptedInToPartialRepay={isOptedIn}
      setIsOptedInToPartialRepay={setIsOptedIn}
      onChangeCardPress={changeCard}
      onReviewDetailsPress={review}
    />
  );
}
