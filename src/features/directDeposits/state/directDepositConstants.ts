import { AGREEMENTS_PATH } from '@/features/card/state/agreements';

/** The highest advance that pay on the card brings, in the user's currency. */
export const DD_CASH_ADVANCE_TEMPTATION = '250';
export const depositAgreementUri = `${AGREEMENTS_PATH}dudira_consumer_deposit_agreement_03.11.22.pdf`;
