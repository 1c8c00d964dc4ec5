/** Of the page on which a bank account is linked, where it is to fill the card. */
export const cardLinkBankCopy = {
  SUBTITLE: 'Your money has to come from somewhere',
  TERMS: {
    CONTENT:
      'We partner with providers Dwolla and Plaid to offer you the ability to add funds (via ACH) to your security deposit account. When you link a bank account an authorization request is sent to our data provider Plaid, and then this account information is shared with our payments provider, Dwolla who connects to your security deposit.',
    READ_MORE: 'Read more in your ',
    CARDHOLDER_AGREEMENT: 'Cardholder Agreement',
    OUR: ', our ',
    TERMS_CONDITIONS: 'Terms & Conditions',
    AND_OUR: ' & our ',
    PRIVACY: 'Privacy Policy',
  },
};
