import {
  type Document,
  deserializeJsonList,
  hyphenatedObjectPropsToCamelCase,
  readEach,
} from '@/api/records';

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

/** An account as the backend sends it, its names in camel case. */
type RawAccount = {
  id: string;
  accountName: string;
  balance: string;
  formattedBalance: string;
  currencyCode: string;
  /** The user has taken it out of lists and totals. */
  disconnected: boolean;
  type: string;
  transactionCount: number;
  nature?: string | null;
  walletLinkable?: boolean;
  main: boolean;
};

type RawLogin = {
  id: string;
  type: string;
  active: boolean;
  refreshing: boolean | null;
  providerName: string;
  providerCode: string;
  providerLogoUrl: string;
  providerPrimaryColor?: string;
  transactionCount: number;
  reconnectUrl?: string;
  updatedAt: string;
  displayStatus: string;
  accounts?: RawAccount[];
  reconnectAsNewLogin?: boolean;
  consentExpiresAt?: string;
  lastSuccessAt?: string;
  lastFailAt?: string;
  last30DaysIncomeFormatted?: string;
};

/** One account, with what is to be known of its bank. */
export const transformRawAccount = (account: RawAccount, login?: RawLogin) => ({
  id: account.id,
  name: account.accountName,
  balance: Number.parseFloat(account.balance),
  balanceFormatted: account.formattedBalance,
  currencyCode: account.currencyCode,
  hidden: account.disconnected,
  type: account.type,
  transactionCount: account.transactionCount,
  nature: account.nature || '',
  isWalletLinkable: Boolean(account.walletLinkable),
  main: account.main,
  bankIcon: login?.providerLogoUrl ?? '',
  bankPrimaryColor: login?.providerPrimaryColor ?? '',
  bankName: login?.providerName ?? '',
  bankId: login?.id ?? '',
  updatedAt: login?.updatedAt ?? '',
  consentExpiresAt: login?.consentExpiresAt,
  loginDisplayStatus: toConnectionStatus(login?.displayStatus),
  lastSuccessAt: login?.lastSuccessAt,
  last30DayIncome: login?.last30DaysIncomeFormatted,
});
export type BankAccount = ReturnType<typeof transformRawAccount>;

/** One bank connection, with its accounts: none, where the bank has told of none yet. */
function transformRawLogin(raw: object) {
  const login: RawLogin = hyphenatedObjectPropsToCamelCase(raw);
  return {
    id: login.id,
    active: login.active,
    refreshing: login.refreshing,
    name: login.providerName,
    code: login.providerCode,
    icon: login.providerLogoUrl,
    transactionCount: login.transactionCount,
    type: login.type,
    reconnectUrl: login.reconnectUrl,
    updatedAt: login.updatedAt,
    displayStatus: toConnectionStatus(login.displayStatus),
    accounts: readEach(login.accounts ?? [], account => transformRawAccount(account, login)),
    reconnectAsNewLogin: login.reconnectAsNewLogin,
    consentExpiresAt: login.consentExpiresAt,
    lastSuccessAt: login.lastSuccessAt,
    lastFailAt: login.lastFailAt,
    last30DayIncome: login.last30DaysIncomeFormatted,
  };
}
export type BankLogin = ReturnType<typeof transformRawLogin> & {
  /** The user has just repaired it; the next list from the backend tells whether it works. */
  isReconnecting?: boolean;
};

export const transformRawLogins = (logins: readonly object[]) => readEach(logins, transformRawLogin);

/** What the backend adds to a list of banks. */
type RawMeta = {
  accountBalance: number;
  formattedAccountBalance: string;
  transactionCount: number;
  bankAccountsBalance: number;
  walletBalance?: string;
  formattedWalletBalance?: string;
};

/** What one look at all the user's banks gives. */
export function transformRawSummary(document: Document) {
  const logins = deserializeJsonList<Pick<RawLogin, 'accounts'>>(document);
  const meta: RawMeta = hyphenatedObjectPropsToCamelCase(document.meta);
  const banks = transformRawLogins(logins);
  const isRead = ({ accounts }: BankLogin, index: number) =>
    accounts.length > 0 && accounts.length === logins[index]!.accounts?.length;
  return {
    banks,
    /** Nothing was left out: what is missing is gone. A bank without accounts tells nothing of them. */
    isWhole: banks.length === [document.data].flat().length && banks.every(isRead),
    totalBalance: meta.accountBalance,
    totalBalanceFormatted: meta.formattedAccountBalance,
    totalTransactions: meta.transactionCount,
    bankAccountsBalance: meta.bankAccountsBalance,
  };
}
export type AccountsSummary = Omit<ReturnType<typeof transformRawSummary>, 'banks'> & { banks: BankLogin[] };

/** The totals that an accounts message of the chat carries. */
export function transformRawMeta(raw: object = {}) {
  const meta: Partial<RawMeta> = hyphenatedObjectPropsToCamelCase(raw);
  return {
    totalBalance: meta.accountBalance,
    totalBalanceFormatted: meta.formattedAccountBalance,
    transactionCount: meta.transactionCount,
    walletBalance: meta.walletBalance ? Number.parseFloat(meta.walletBalance) : undefined,
    walletBalanceFormatted: meta.formattedWalletBalance,
  };
}
