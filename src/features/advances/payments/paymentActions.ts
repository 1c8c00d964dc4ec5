import { action, asyncAction } from '@/state/actions';
import type { LinkCardRequest } from './linking/linkCardRequest';
import type { CardTypeWarningUserResolution } from './paymentEnums';
import type { EncryptedSynapseCardData, PaymentMethodsData, StripeLinkedCard } from './paymentRecords';

export const getPaymentMethods = asyncAction<undefined, PaymentMethodsData, unknown>()(
  'GET_PAYMENT_METHODS_REQUEST',
  'GET_PAYMENT_METHODS_SUCCESS',
  'GET_PAYMENT_METHODS_FAILURE',
);
/** Its card data stands in no state: it goes with the request. */
export const linkCard = asyncAction<LinkCardRequest>()(
  'LINK_CARD_REQUEST',
  'LINK_CARD_SUCCESS',
  'LINK_CARD_FAILURE',
);
/** After a success, once its page leaves. Also where it has ended neither way: the user is to enter another card. */
export const cardLinkEnded = action()('CARD_LINK_ENDED');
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
/** Whether a link waits for the user's answer to the warning that the card is a prepaid one. */
export const awaitCardTypeWarning = action<boolean>()('AWAIT_CARD_TYPE_WARNING');
export const confirmCardTypeWarning = action<CardTypeWarningUserResolution>()('CONFIRM_CARD_TYPE_WARNING');
