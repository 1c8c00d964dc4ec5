import type { RootState } from '@/state/rootState';
import { formatISODate } from '@/utils/dates';

declare module '@/state/rootState' {
  interface RootState {
    /** The incomes that come back, each with the day of its next payment, "YYYY-MM-DD". */
    income: { income?: { nextPaymentExpected: string }[] };
  }
}

/** The next pay day, which may be today. None is known as long as the app fetches no incomes. */
export const selectNextScheduledIncome = ({ income }: Pick<RootState, 'income'>) => {
  const today = formatISODate(new Date());
  return income.income
    ?.map(({ nextPaymentExpected }) => nextPaymentExpected)
    .filter(day => day >= today)
    .sort()[0];
};
