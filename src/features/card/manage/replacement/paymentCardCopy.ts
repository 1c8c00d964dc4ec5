/**
 * Fixed texts for the payment card block; ASTERISK ends in a space, so '4242' follows as '****
 * 4242'.
 */
export const paymentCardCopy = {
  PAYMENT_METHOD_TITLE: 'Payment method',
  ASTERISK: '**** ',
  UPDATE_CARD: 'Update',
  ALTERNATE_CARD: 'Add subscription card',
} as const;
