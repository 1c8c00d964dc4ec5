import type { StripeLinkedCard } from '@/features/subscription/subscriptionRecords';
import { action, asyncAction } from '@/state/actions';
import type { CardTypeWarningUserResolution } from './paymentEnums';
import type { EncryptedSynapseCardData, PaymentMethodsData } from './paymentRecords';

export const getPaymentMethods = asyncAction<undefined, PaymentMethodsData, unknown>()(
  'GET_PAYMENT_METHODS_REQUEST',
  'GET_PAYMENT_METHODS_SUCCESS',
  'GET_PAYMENT_METHODS_FAILURE',
);
/** Links the main bank account. `throwErrorOnFailure` is true where it is left out: a failure is then told. */
export const linkBank = asyncAction<{ throwErrorOnFailure?: boolean }>()(
  'LINK_BANK_REQUEST',
  'LINK_BANK_SUCCESS',
  'LINK_BANK_FAILURE',
);
export const repayAdvance = asyncAction<
  { source: string; onSuccessCallback?: () => void },
  undefined,
  unknown
>()('REPAY_ADVANCE_REQUEST', 'REPAY_ADVANCE_SUCCESS', 'REPAY_ADVANCE_FAILURE');

/** Stores a linked card's encrypted copies, one for each provider that was asked for. */
export const postEncryptedCards = action<{
  stripeLinkedCard: StripeLinkedCard;
  encryptedSynapseCardData?: EncryptedSynapseCardData;
  encryptedTabapayCardData?: string;
}>()('POST_ENCRYPTED_CARDS');
export const confirmCardTypeWarning = action<CardTypeWarningUserResolution>()('CONFIRM_CARD_TYPE_WARNING');
