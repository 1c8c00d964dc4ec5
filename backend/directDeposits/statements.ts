/*
 * Turns the wages that have come into monthly statements, as a list and as a PDF for one month.
 * Both take their months from `monthsOf`, so a month can be printed exactly when it is listed.
 * Nothing is stored: each request groups the payments afresh.
 */
import { format, parseISO } from 'date-fns';
import { type Backend, refuse, reply } from '../backend';
import { document, resource } from '../jsonApi';
import { formatMoney, groupBy, sum } from '../money/ledger/amounts';
import { toDay } from '../money/ledger/schedule';
import { pdf } from '../pages';
import { depositOf } from './deposits';

/**
 * Gives `2027-02` for `2027-02-26`. With the year first, months compare correctly as plain text,
 * which the `<` in `monthsOf` relies on.
 */
const monthOf = (day: string) => day.slice(0, 7);

/** What has come in each month that is over, the latest first. */
function monthsOf(backend: Backend, userId: string) {
  const now = monthOf(toDay(backend.now()));
  const came = depositOf(backend, userId).payments.filter(({ at }) => at);
  const wages = came.map(each => ({ ...each, month: monthOf(toDay(parseISO(each.at!))) }));
  return groupBy(
    wages.filter(({ month }) => month < now),
    ({ month }) => month,
  ).reverse();
}

export const listStatements = (backend: Backend, userId: string) =>
  document(
    monthsOf(backend, userId).map(([first]) =>
      resource('direct-deposit-statement', first!.month, { period: `${first!.month}-01` }),
    ),
  );

export function printStatement(backend: Backend, userId: string, month: string) {
  // The running month, a month without wages and a misspelt one all find no group here, and so end
  // in the same 404.
  const wages = monthsOf(backend, userId).find(([first]) => first!.month === month);
  if (!wages) throw refuse(404, { error: 'not_found' });
  const dollars = (cents: number) => formatMoney(cents, 'USD');
  const lines = wages.map(({ at, cents, repaidCents }) => {
    const rest = repaidCents ? `, of which ${dollars(repaidCents)} repaid an advance` : '';
    return `${format(parseISO(at!), 'MMMM d')}: ${dollars(cents)}${rest}`;
  });
  const title = `Direct deposits, ${format(parseISO(`${month}-01`), 'MMMM yyyy')}`;
  const body = pdf(title, [...lines, `In all: ${dollars(sum(wages))}`]);
  return reply(body, { headers: { 'content-type': 'application/pdf' } });
}
