import { hyphenatedObjectPropsToCamelCase } from '@/api/records';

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

type Raw = Record<string, any>;

/** One account, with what is to be known of its bank. */
export const transformRawAccount = (account: Raw, login?: Raw) => ({
  id: account.id as string,
  name: account.accountName as string,
  balance: Number.parseFloat(account.balance),
  balanceFormatted: account.formattedBalance as string,
  currencyCode: account.currencyCode as string,
  /** The user has taken it out of lists and totals. */
  hidden: account.disconnected as boolean,
  type: account.type as string,
  transactionCount: account.transactionCount as number,
  nature: (account.nature || '') as string,
  isWalletLinkable: Boolean(account.walletLinkable),
  main: account.main as boolean,
  bankIcon: (login?.providerLogoUrl ?? '') as string,
  bankPrimaryColor: (login?.providerPrimaryColor ?? '') as string,
  bankName: (login?.providerName ?? '') as string,
  bankId: (login?.id ?? '') as string,
  updatedAt: (login?.updatedAt ?? '') as string,
  consentExpiresAt: login?.consentExpiresAt as string | undefined,
  loginDisplayStatus: toConnectionStatus(login?.displayStatus),
  lastSuccessAt: login?.lastSuccessAt as string | undefined,
  last30DayIncome: login?.last30DaysIncomeFormatted as string | undefined,
});
export type BankAccount = ReturnType<typeof transformRawAccount>;

/** One bank connection, with its accounts. */
function transformRawLogin(raw: Raw) {
  const login: Raw = hyphenatedObjectPropsToCamelCase(raw);
  return {
    id: login.id as string,
    active: login.active as boolean,
    refreshing: login.refreshing as boolean | null,
    name: login.providerName as string,
    code: login.providerCode as string,
    icon: login.providerLogoUrl as string,
    transactionCount: login.transactionCount as number,
    type: login.type as string,
    reconnectUrl: login.reconnectUrl as string | undefined,
    updatedAt: login.updatedAt as string,
    displayStatus: toConnectionStatus(login.displayStatus),
    accounts: (login.accounts as Raw[]).map(account => transformRawAccount(account, login)),
    reconnectAsNewLogin: login.reconnectAsNewLogin as boolean | undefined,
    consentExpiresAt: login.consentExpiresAt as string | undefined,
    lastSuccessAt: login.lastSuccessAt as string | undefined,
    lastFailAt: login.lastFailAt as string | undefined,
    last30DayIncome: login.last30DaysIncomeFormatted as string | undefined,
  };
}
export type BankLogin = ReturnType<typeof transformRawLogin> & {
  /** The user has just repaired it; the next list from the backend tells whether it works. */
  isReconnecting?: boolean;
};

export const transformRawLogins = (logins: Raw[]) => logins.map(transformRawLogin);

/** What one look at all the user's banks gives. */
export function transformRawSummary(logins: Raw[], rawMeta: Raw) {
  const meta: Raw = hyphenatedObjectPropsToCamelCase(rawMeta);
  return {
    banks: transformRawLogins(logins),
    totalBalance: meta.accountBalance as number,
    totalBalanceFormatted: meta.formattedAccountBalance as string,
    totalTransactions: meta.transactionCount as number,
    bankAccountsBalance: meta.bankAccountsBalance as number,
  };
}
export type AccountsSummary = Omit<ReturnType<typeof transformRawSummary>, 'banks'> & { banks: BankLogin[] };

/** The totals that an accounts message of the chat carries. */
export function transformRawMeta(raw?: Raw) {
  const meta: Raw = hyphenatedObjectPropsToCamelCase(raw ?? {});
  return {
    totalBalance: meta.accountBalance as number,
    totalBalanceFormatted: meta.formattedAccountBalance as string,
    transactionCount: meta.transactionCount as number,
    walletBalance: (meta.walletBalance ? Number.parseFloat(meta.walletBalance) : meta.walletBalance) as
      | number
      | undefined,
    walletBalanceFormatted: meta.formattedWalletBalance as string | undefined,
  };
}
