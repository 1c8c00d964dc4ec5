/*
 * Names the agreement documents and the folder they lie in, on the content host of the build's
 * configuration.
 */
import { buildConfig } from '@/config/buildConfig';

/** The folder of the agreements on the asset host. */
export const AGREEMENTS_PATH = `${buildConfig.CONTENT_URL}/agreements/`;
export const PRIVACY_AGREEMENT_PATH = `${AGREEMENTS_PATH}privacy_notice_apr2022.pdf`;
export const ESIGN_AGREEMENT_PATH = `${AGREEMENTS_PATH}e-sign_disclosure_and_agreement_apr2022.pdf`;

/**
 * Bare file names, where the two constants above are whole addresses.
 */
export const CBC_AGREEMENTS = {
  E_SIGN: 'e-sign_disclosure_and_agreement_29.04.21.pdf',
  CARD_HOLDER: 'cardholder_agreement_06.12.21.pdf',
  PRIVACY: 'privacy_policy_29.04.21.pdf',
  PRIVACY_NOTICE: 'privacy_notice_04.05.21.pdf',
  TERMS_CONDITIONS: 'terms_and_conditions_07.11.22.pdf',
} as const;
