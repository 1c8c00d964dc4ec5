import { DirectDepositsDistributionType } from '@/features/directDeposits/state/directDepositsEnums';
import type { AtomicUserInput } from '@/features/directDeposits/state/directDepositsState';
import { readAmount } from '@/utils/money';

const { FIXED, PERCENT, TOTAL } = DirectDepositsDistributionType;
const ALL = '100';

/** Which part of each paycheck is to come. */
export type DepositAmount = {
  /** None as long as nobody has chosen. */
  type?: DirectDepositsDistributionType;
  /** In the user's currency, or per cent, as typed. */
  text: string;
};

const isPart = (value: unknown): value is DirectDepositsDistributionType =>
  Object.values<unknown>(DirectDepositsDistributionType).includes(value);

const isTooMuch = (type: DepositAmount['type'], text: string) =>
  type === PERCENT && (readAmount(text) ?? 0) > Number(ALL);

export function withType({ text }: DepositAmount, type?: DirectDepositsDistributionType): DepositAmount {
  if (type === TOTAL) return { type, text: ALL };
  return { type, text: isTooMuch(type, text) ? '' : text };
}

/** What was chosen in the payroll kit, which tells it piece by piece: the amount may belong to another type. */
export function firstAmount({ depositOption, distributionAmount }: AtomicUserInput): DepositAmount {
  const type = isPart(depositOption) ? depositOption : depositOption ? undefined : FIXED;
  const amount = readAmount(String(distributionAmount ?? ''));
  return withType({ text: amount ? String(amount) : '' }, type);
}

/** Undefined for more than everything. All of it is a type of its own. */
export function withTyped({ type }: DepositAmount, text: string): DepositAmount | undefined {
  if (isTooMuch(type, text)) return undefined;
  return withType({ text }, type === PERCENT && readAmount(text) === Number(ALL) ? TOTAL : type);
}
