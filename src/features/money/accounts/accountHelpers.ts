import { differenceInDays } from 'date-fns';
import { AccountConnectionStatus, type BankAccount, ListTypes } from './bankRecords';

const orNone = (value: number | null | undefined, none: number) => (Number.isFinite(value) ? value! : none);

/** The accounts that are not hidden, and what comes on top of them. */
export const calculateTotalBalance = (accounts: Pick<BankAccount, 'balance' | 'hidden'>[], extra?: number) =>
  accounts.reduce(
    (total, { balance, hidden }) => (hidden ? total : total + orNone(balance, 0)),
    orNone(extra, 0),
  );

/** The most used first. An account whose count is unknown leads; of equal ones the later. */
export const sortByTransactionCount = <Account extends Pick<BankAccount, 'transactionCount'>>(
  accounts: readonly Account[],
): Account[] => {
  const count = (account: Account) => orNone(account.transactionCount, Number.POSITIVE_INFINITY);
  return [...accounts].sort((a, b) => count(a) - count(b) || 0).reverse();
};

/** Where the titles of a list stand. */
export const getHeaderIndexesForFlatList = (rows: readonly { type: string }[]) =>
  rows.flatMap(({ type }, index) => (type === ListTypes.TITLE ? [index] : []));

/** Those that can be linked to the wallet, the likeliest choice first, and the others. */
export function getAccountsByLinkability(
  accounts: readonly BankAccount[],
  preferredId?: string,
): [BankAccount[], BankAccount[]] {
  const now = new Date();
  const ranks = new Map(
    accounts.map(account => [
      account,
      [
        account.id === preferredId ? 1 : 0,
        account.lastSuccessAt ? differenceInDays(account.lastSuccessAt, now) : Number.POSITIVE_INFINITY,
        orNone(account.balance, Number.NEGATIVE_INFINITY),
        account.loginDisplayStatus === AccountConnectionStatus.CONNECTED ? 1 : 0,
      ],
    ]),
  );
  const compare = (a: BankAccount, b: BankAccount) => {
    const others = ranks.get(b)!;
    const differing = ranks.get(a)!.findIndex((rank, key) => rank !== others[key]);
    return differing < 0 ? 0 : others[differing]! - ranks.get(a)![differing]!;
  };
  return [
    accounts.filter(({ isWalletLinkable }) => isWalletLinkable).sort(compare),
    accounts.filter(({ isWalletLinkable }) => !isWalletLinkable),
  ];
}
