/*
 * Holds the short prompts that tell a user the next step towards saving. Before the wallet is
 * open, the text is looked up by verification status, in a record whose type demands an entry for
 * each status. Once it is open, `getWalletStatusText` picks the first step still to be done.
 */
import { DwollaVerificationStatus } from './walletEnums';

export type WalletStatusText = { title: string; subtitle: string };

export const createGoalStatusText: WalletStatusText = {
  title: 'Get a goalll',
  subtitle: 'Tell Fenu what you wanna save for →',
};
export const autosaveStatusText: WalletStatusText = {
  title: 'Put your savings in automatic',
  subtitle: 'Turn on stashtips →',
};
export const inaugurationStatusText: WalletStatusText = {
  title: 'SHOW YOUR GOAL SOME LOVE',
  subtitle: 'Make your first deposit →',
};

/** What is next for somebody whose wallet isn't open yet. */
export const dwollaVerificationStatusText = (
  isInSavingsInterestTest: boolean,
): Record<DwollaVerificationStatus, WalletStatusText> => ({
  [DwollaVerificationStatus.NONE]: {
    title: isInSavingsInterestTest ? 'Earn 4% interest on your savings' : 'Let Fenu start saving for you',
    subtitle: 'Set up autosave in 2 mins →',
  },
  [DwollaVerificationStatus.RETRY]: {
    title: 'Add your info to sort out your savings',
    subtitle: 'Check my details →',
  },
  [DwollaVerificationStatus.DOCUMENT]: {
    title: 'One last thing so you’re set up to save',
    subtitle: 'Upload your ID →',
  },
  [DwollaVerificationStatus.SUSPENDED]: {
    title: 'We need some extra info to save for you',
    subtitle: 'Chat with our help team →',
  },
  [DwollaVerificationStatus.SUBMITTED]: {
    title: 'Checking your details, we’ll be back',
    subtitle: 'The boring bit',
  },
  [DwollaVerificationStatus.VERIFIED]: { title: 'Almost there...', subtitle: 'Finish setup →' },
});

/** What is next for somebody with an open wallet. Nothing, once money is being saved for a goal. */
export function getWalletStatusText(
  hasGoal: boolean,
  hasStashtip: boolean,
  hasTransaction: boolean,
): WalletStatusText | undefined {
  // The order decides which prompt wins. With neither goal nor stashtip the user is asked for the
  // goal first; with a goal and a transaction but no stashtip, it is still the autosave prompt.
  if (!hasGoal) return createGoalStatusText;
  if (!hasStashtip) return autosaveStatusText;
  // Undefined means that there is nothing left to prompt for, so callers must allow for no text.
  return hasTransaction ? undefined : inaugurationStatusText;
}
