import { hyphenatedObjectPropsToCamelCase } from '@/api/records';

export const AccountConnectionStatus = { UNKNOWN: 0, CONNECTED: 1, IMPORTING: 2, DISCONNECTED: 3 } as const;
export type AccountConnectionStatus = (typeof AccountConnectionStatus)[keyof typeof AccountConnectionStatus];

const toStatus = (displayStatus: unknown): AccountConnectionStatus => {
  if (displayStatus === 'active') return AccountConnectionStatus.CONNECTED;
  if (displayStatus === 'importing') return AccountConnectionStatus.IMPORTING;
  if (displayStatus === 'needs_reconnect') return AccountConnectionStatus.DISCONNECTED;
  return AccountConnectionStatus.UNKNOWN;
};

type Raw = Record<string, any>;

const toAccount = (account: Raw) => ({
  ...account,
  id: account.id as string,
  name: account.name as string,
  balance: Number(account.balance ?? 0),
  currencyCode: account.currencyCode as string,
  hidden: Boolean(account.disconnected ?? account.hidden),
});
export type BankAccount = ReturnType<typeof toAccount>;

const toLogin = (login: Raw) => ({
  id: login.id as string,
  active: login.active as boolean | undefined,
  refreshing: login.refreshing as boolean | undefined,
  name: (login.name ?? login.providerName) as string,
  code: (login.code ?? login.providerCode) as string | undefined,
  icon: (login.icon ?? login.providerIcon) as string | undefined,
  transactionCount: login.transactionCount as number | undefined,
  type: login.type as string | undefined,
  reconnectUrl: login.reconnectUrl as string | undefined,
  updatedAt: login.updatedAt as string | undefined,
  displayStatus: toStatus(login.displayStatus),
  accounts: ((login.accounts ?? []) as Raw[]).map(toAccount),
  reconnectAsNewLogin: login.reconnectAsNewLogin as boolean | undefined,
  consentExpiresAt: login.consentExpiresAt as string | undefined,
  lastSuccessAt: login.lastSuccessAt as string | undefined,
  lastFailAt: login.lastFailAt as string | undefined,
  last30DayIncome: login.last30DayIncome as number | undefined,
});
/** A bank's login with its accounts, as one moment had them. */
export type BankLogin = ReturnType<typeof toLogin>;

export const transformRawLogins = (logins: Raw[]): BankLogin[] =>
  logins.map(login => toLogin(hyphenatedObjectPropsToCamelCase(login)));

export function transformRawMeta(raw: Raw | undefined) {
  const meta: Raw = hyphenatedObjectPropsToCamelCase(raw ?? {});
  return {
    totalBalance: meta.totalBalance as number | undefined,
    totalBalanceFormatted: meta.totalBalanceFormatted as string | undefined,
    transactionCount: meta.transactionCount as number | undefined,
    walletBalance: meta.walletBalance == null ? undefined : Number(meta.walletBalance),
    walletBalanceFormatted: meta.walletBalanceFormatted as string | undefined,
  };
}
