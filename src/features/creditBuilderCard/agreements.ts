/** The folder of the agreements on the asset host. */
export const AGREEMENTS_PATH = 'https://assets.fenu.app/agreements/';

export const CBC_AGREEMENTS = {
  CARD_HOLDER: 'cardholder_agreement_06.12.21.pdf',
  PRIVACY_NOTICE: 'privacy_notice_04.05.21.pdf',
  TERMS_CONDITIONS: 'terms_and_conditions_07.11.22.pdf',
} as const;
