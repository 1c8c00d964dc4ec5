/**
 * Wording for the accounts pay was found on; a missing or empty amount reads 'No income detected'.
 */
export const accountSelectorStrings = { TITLE: 'Found from your checking accounts' };

export const accountSelectorRowStrings = {
  CONNECTING_ACCOUNT: 'Connecting your account',
  DISCONNECTED: 'Disconnected',
  INCOMPATIBLE: 'Incompatible account',
  LAST_INCOME: (income?: string) => (income ? `${income} income in the last 30 days` : 'No income detected'),
};
