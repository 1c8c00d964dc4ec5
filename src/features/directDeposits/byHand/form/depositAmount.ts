import { DirectDepositsDistributionType } from '@/features/directDeposits/state/directDepositsEnums';
import type { AtomicUserInput } from '@/features/directDeposits/state/directDepositsState';

const { FIXED, PERCENT, TOTAL } = DirectDepositsDistributionType;
const ALL = 100;

/** Which part of each paycheck is to come: in the user's currency, or per cent. */
export type DepositAmount = {
  /** None as long as nobody has chosen. */
  type?: DirectDepositsDistributionType;
  amount: number;
};

const toNumber = (value: unknown) => {
  const number = Number(value);
  return Number.isFinite(number) ? number : 0;
};

const isPart = (value: unknown): value is DirectDepositsDistributionType =>
  Object.values<unknown>(DirectDepositsDistributionType).includes(value);

/** What was chosen in the payroll kit, which tells it piece by piece: the amount may belong to another type. */
export function firstAmount({ depositOption, distributionAmount }: AtomicUserInput): DepositAmount {
  const type = isPart(depositOption) ? depositOption : depositOption ? undefined : FIXED;
  if (type === TOTAL) return { type, amount: ALL };
  const amount = Math.max(0, toNumber(distributionAmount));
  return { type, amount: type === PERCENT && amount > ALL ? 0 : amount };
}

export function withType({ amount }: DepositAmount, type: DirectDepositsDistributionType): DepositAmount {
  if (type === TOTAL) return { type, amount: ALL };
  return { type, amount: type === PERCENT && amount > ALL ? 0 : amount };
}

/** Undefined for more than everything. All of it is a type of its own. */
export function withTyped(now: DepositAmount, text: string): DepositAmount | undefined {
  const amount = toNumber(text);
  if (amount > ALL && (now.type === PERCENT || now.type === TOTAL)) return undefined;
  if (amount < 0) return now;
  return { type: now.type === PERCENT && amount === ALL ? TOTAL : now.type, amount };
}
