/*
 * Reuses the income header for bills, in capitals and with a subtitle size of 15.
 */
import { IncomeHeader } from '@/features/income/IncomeHeader';

export const BillsHeader = (props: { title: string; subtitle: string }) => (
  <IncomeHeader {...props} uppercase subtitleSize={15} />
);
