import { DirectDepositsDistributionType } from '@/features/directDeposits/state/directDepositsEnums';
import type { AtomicUserInput } from '@/features/directDeposits/state/directDepositsState';
import { readAmount, writeAmount } from '@/utils/money';

const { FIXED, PERCENT, TOTAL } = DirectDepositsDistributionType;
const ALL = 100;
/** In the user's currency: more is a slip. */
const MOST = 9_999.99;

/** Which part of each paycheck is to come. */
export type DepositAmount = {
  /** None as long as nobody has chosen. */
  type?: DirectDepositsDistributionType;
  /** In the user's currency, or per cent, as typed. */
  text: string;
};

const isPart = (value: unknown): value is DirectDepositsDistributionType =>
  Object.values<unknown>(DirectDepositsDistributionType).includes(value);

const mostOf = (type: DepositAmount['type']) => (type === PERCENT ? ALL : MOST);

/** Nothing for what is no amount, or too much. */
export const readDeposit = ({ type, text }: DepositAmount) => readAmount(text, mostOf(type));

export const isTooMuch = ({ type, text }: DepositAmount) => (readAmount(text) ?? 0) > mostOf(type);

export function withType({ text }: DepositAmount, type?: DirectDepositsDistributionType): DepositAmount {
  if (type === TOTAL) return { type, text: String(ALL) };
  return { type, text: isTooMuch({ type, text }) ? '' : text };
}

/** What was chosen in the payroll kit, which tells it piece by piece: the amount may belong to another type. */
export function firstAmount({ depositOption, distributionAmount }: AtomicUserInput): DepositAmount {
  const type = isPart(depositOption) ? depositOption : depositOption ? undefined : FIXED;
  const amount = readAmount(String(distributionAmount ?? ''));
  return withType({ text: amount ? writeAmount(amount) : '' }, type);
}

/** All of it is a type of its own. */
export const withTyped = ({ type }: DepositAmount, text: string): DepositAmount =>
  type === PERCENT && readAmount(text) === ALL ? withType({ text }, TOTAL) : { type, text };
