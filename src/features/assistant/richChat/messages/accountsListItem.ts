/*
 * Turns bank logins into plain rows with a name, a status, an icon, buttons and a total. The rule
 * in connectedBanks decides here who gets a reconnect button and in InteractiveAccounts whose
 * accounts are summed, so a change to it moves both.
 */
import { currencySymbol } from '@/config/currencySymbol';
import { calculateTotalBalance } from '@/features/money/accounts/accountHelpers';
import { accountsCopy } from '@/features/money/accounts/accountsCopy';
import { AccountConnectionStatus, type BankLogin } from '@/features/money/accounts/bankRecords';
import { money } from '@/utils/money';

const { CONNECTED, IMPORTING, DISCONNECTED } = AccountConnectionStatus;

/**
 * Whatever is neither CONNECTED nor IMPORTING reads as disconnected, a status added later
 * included.
 */
export const accountConnectionText = (status: AccountConnectionStatus) => {
  if (status === CONNECTED) return accountsCopy.CONNECTED;
  return status === IMPORTING ? accountsCopy.IMPORTING : accountsCopy.DISCONNECTED;
};

export const connectedBanks = ({ displayStatus }: BankLogin) => displayStatus !== DISCONNECTED;

/**
 * The first account's currency stands for the whole login. A login without accounts has an
 * undefined total, not a zero. The id comes from the position, so it is unique within one list
 * only.
 */
export const accountsListItemTransformer = (login: BankLogin, reconnect: () => void, index: number) => {
  const [account] = login.accounts;
  return {
    id: `key-${index}`,
    name: login.name,
    status: login.displayStatus,
    imageSrc: login.icon,
    buttons: connectedBanks(login) ? [] : [{ text: 'Reconnect', onPress: reconnect }],
    total: account
      ? money(currencySymbol(account.currencyCode), calculateTotalBalance(login.accounts), 0)
      : undefined,
  };
};
export type AccountsListItem = ReturnType<typeof accountsListItemTransformer>;

export const accountListTransformer = (banks: readonly BankLogin[], reconnect: () => void) =>
  banks.map((login, index) => accountsListItemTransformer(login, reconnect, index));
