import { CardLinkingIntent, CardLinkPurpose } from '@/features/advances/payments/paymentEnums';
import { postLoanAgreements } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { Routes } from '@/navigation/routes';

type Agreement = Parameters<typeof postLoanAgreements.request>[0];

/** Links a card for advances, and asks for the agreement before the card counts as linked. */
export const linkForAgreement = (agreement: Agreement) => ({
  cardLinkPurpose: [CardLinkPurpose.SALARY_ADVANCE],
  cardLinkIntent: CardLinkingIntent.ADD_NEW,
  onCardLinkSuccessCallback: {
    request: postLoanAgreements.request(agreement),
    success: postLoanAgreements.success.type,
    failure: postLoanAgreements.failure.type,
  },
  onSuccessSnackbarLabel: 'Card added',
  showSuccessSnackbar: false,
  onSuccessGoToRoute: Routes.SalaryAdvanceConfirmRepaymentScreen,
});
