import { dateOf, flagOf, listOf, numberOf, textOf } from '@/api/fields';
import { type Document, deserializeJsonList, type Raw, readEach, toRecord } from '@/api/records';

export const AccountConnectionStatus = { UNKNOWN: 0, CONNECTED: 1, IMPORTING: 2, DISCONNECTED: 3 } as const;
export type AccountConnectionStatus = (typeof AccountConnectionStatus)[keyof typeof AccountConnectionStatus];

const statuses: Record<string, AccountConnectionStatus> = {
  active: AccountConnectionStatus.CONNECTED,
  importing: AccountConnectionStatus.IMPORTING,
  needs_reconnect: AccountConnectionStatus.DISCONNECTED,
};
const toConnectionStatus = (displayStatus: unknown) =>
  typeof displayStatus === 'string' && Object.hasOwn(statuses, displayStatus)
    ? statuses[displayStatus]!
    : AccountConnectionStatus.UNKNOWN;

/** The kinds of rows in lists of accounts; the first two are the backend's names of its records. */
export const ListTypes = {
  BANK: 'plaid-login',
  ACCOUNT: 'account',
  TITLE: 'title',
  BANK_CONNECTING: 'bank_connecting',
} as const;

/** One account, with what is to be known of its bank. Both have their names in camel case. */
export const transformRawAccount = (account: Raw, login: Raw = {}) => ({
  id: textOf(account.id) ?? '',
  name: textOf(account.accountName) ?? '',
  balance: numberOf(account.balance),
  balanceFormatted: textOf(account.formattedBalance) ?? '',
  currencyCode: textOf(account.currencyCode),
  /** The user has taken it out of lists and totals. */
  hidden: flagOf(account.disconnected) ?? false,
  type: textOf(account.type) ?? '',
  transactionCount: numberOf(account.transactionCount),
  nature: textOf(account.nature) ?? '',
  isWalletLinkable: flagOf(account.walletLinkable) ?? false,
  main: flagOf(account.main) ?? false,
  bankIcon: textOf(login.providerLogoUrl) ?? '',
  bankPrimaryColor: textOf(login.providerPrimaryColor) ?? '',
  bankName: textOf(login.providerName) ?? '',
  bankId: textOf(login.id) ?? '',
  updatedAt: dateOf(login.updatedAt) ?? '',
  consentExpiresAt: dateOf(login.consentExpiresAt),
  loginDisplayStatus: toConnectionStatus(login.displayStatus),
  lastSuccessAt: dateOf(login.lastSuccessAt),
  last30DayIncome: textOf(login.last30DaysIncomeFormatted),
});
export type BankAccount = ReturnType<typeof transformRawAccount>;

/** One bank connection, with its accounts: none, where the bank has told of none yet. */
export function transformRawLogin(raw: unknown) {
  const login = toRecord(raw);
  return {
    id: textOf(login.id) ?? '',
    active: flagOf(login.active),
    refreshing: flagOf(login.refreshing),
    name: textOf(login.providerName) ?? '',
    code: textOf(login.providerCode) ?? '',
    icon: textOf(login.providerLogoUrl) ?? '',
    transactionCount: numberOf(login.transactionCount),
    type: textOf(login.type) ?? '',
    reconnectUrl: textOf(login.reconnectUrl),
    updatedAt: dateOf(login.updatedAt) ?? '',
    displayStatus: toConnectionStatus(login.displayStatus),
    accounts: listOf(login.accounts, account => transformRawAccount(account, login)) ?? [],
    reconnectAsNewLogin: flagOf(login.reconnectAsNewLogin),
    consentExpiresAt: dateOf(login.consentExpiresAt),
    lastSuccessAt: dateOf(login.lastSuccessAt),
    lastFailAt: dateOf(login.lastFailAt),
    last30DayIncome: textOf(login.last30DaysIncomeFormatted),
  };
}
export type BankLogin = ReturnType<typeof transformRawLogin> & {
  /** The user has just repaired it; the next list from the backend tells whether it works. */
  isReconnecting?: boolean;
};

/** What one look at all the user's banks gives. */
export function transformRawSummary(document: Document) {
  const logins = deserializeJsonList(document);
  const meta = toRecord(document.meta);
  const banks = readEach(logins, transformRawLogin);
  const isRead = ({ accounts }: BankLogin, index: number) =>
    accounts.length > 0 && accounts.length === (logins[index]!.accounts as unknown[]).length;
  return {
    banks,
    /** Nothing was left out: what is missing is gone. A bank without accounts tells nothing of them. */
    isWhole: banks.length === [document.data].flat().length && banks.every(isRead),
    totalBalance: numberOf(meta.accountBalance),
    totalBalanceFormatted: textOf(meta.formattedAccountBalance),
    totalTransactions: numberOf(meta.transactionCount),
    bankAccountsBalance: numberOf(meta.bankAccountsBalance),
  };
}
export type AccountsSummary = Omit<ReturnType<typeof transformRawSummary>, 'banks'> & { banks: BankLogin[] };

/** The totals that an accounts message of the chat carries. */
export function transformRawMeta(raw: unknown) {
  const meta = toRecord(raw);
  return {
    totalBalance: numberOf(meta.accountBalance),
    totalBalanceFormatted: textOf(meta.formattedAccountBalance),
    transactionCount: numberOf(meta.transactionCount),
    walletBalance: numberOf(meta.walletBalance),
    walletBalanceFormatted: textOf(meta.formattedWalletBalance),
  };
}
