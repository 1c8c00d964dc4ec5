/*
 * Builds the HTML pages for agreeing to an advance, repaying it and choosing its account. The
 * agreement shows the terms it is handed, while the other two look up the person's open loan or
 * accounts in the backend. Their forms have no action, so a press posts back to the address that
 * the page was loaded from.
 */
import { format, parseISO } from 'date-fns';
import type { Backend } from '../backend';
import { formatMoney } from '../money/ledger/amounts';
import { moneyOf } from '../money/ledger/money';
import { appButton, escaped, page, rows } from '../pages';
import type { Person } from '../people';
import { openLoanOf, owedOn, type Payout } from './loans';

/** Where an advance goes, and how soon. */
const ways: Record<Payout, string> = {
  standard: 'To your bank account, in 3 - 4 working days',
  express: 'To your debit card, within 24 hours',
  credit_builder_card_express: 'To your card’s security deposit, within 24 hours',
};

/**
 * Amounts are in cents, and dueOn has to be an ISO date, since format throws on one that parseISO
 * can't read. With an advance of 7,500 and a fee of 499, the agreement asks for 7,999 back.
 */
type Terms = { cents: number; feeCents: number; dueOn: string; payout: Payout };

/** What somebody agrees to before they borrow. */
export const agreementPage = (
  { firstName, lastName, currency }: Person,
  { cents, feeCents, dueOn, payout }: Terms,
) =>
  page({
    title: 'Cash advance agreement',
    emoji: '🤝',
    content: `<p>Between ${escaped(`${firstName} ${lastName}`)} and Fenu.</p>
<div class="card">You pay back<b>${formatMoney(cents + feeCents, currency)}</b></div>
${rows([
  ['Advance', formatMoney(cents, currency)],
  ['Express fee', formatMoney(feeCents, currency)],
  ['Interest', '0%'],
  ['Paid out', ways[payout]],
  ['Due on', format(parseISO(dueOn), 'MMMM d, yyyy')],
])}
<h2>Paying it back</h2><p>On that day we take it from your debit card. You can pay it back sooner, and it costs nothing to do so.</p>
<h2>If the card fails</h2><p>We may use the other accounts that you have linked, if you allowed it. We never charge you for being late.</p>${appButton('Got it')}`,
  });

/** Shows what is open, and repays it. */
export function managementPage(backend: Backend, person: Person) {
  const loan = openLoanOf(backend, person.id);
  // Leaves before the amount and the due day are worked out, as both need a loan.
  if (!loan) {
    return page({
      title: 'Manage advance',
      emoji: '😌',
      heading: 'You owe us nothing',
      content: `<p>No advance, no repayment, no awkward silence.</p>${appButton('See what I could get', { appRoute: 'BorrowScreen', popRoute: true })}`,
    });
  }
  // Formatted once, so that the card and the button name the same amount.
  const owed = formatMoney(owedOn(loan), person.currency);
  const day = format(parseISO(loan.dueOn), 'MMMM d');
  return page({
    title: 'Manage advance',
    emoji: loan.missedOn ? '🫣' : '💸',
    heading: loan.missedOn ? 'Your repayment bounced' : 'Your advance',
    content: `<p>${
      loan.missedOn
        ? 'We tried your bank and there wasn’t enough in it. It happens.'
        : `We’ll take it from your card on ${day}. Or you get it over with now.`
    }</p>
<div class="card">Left to repay<b>${owed}</b></div>
<form method="post"><button>Pay ${owed} now</button></form>${appButton('Not now', {}, 'quiet')}`,
  });
}

/** Asks which account advances go to and come back from. */
export function bankPage(backend: Backend, { id: userId, currency }: Person) {
  // One form per account: the button that is pressed decides which hidden id is sent. Name and id
  // are escaped because they land in markup, the id inside a quoted attribute.
  const choices = moneyOf(backend, userId).accounts.map(
    ({ id, name, cents }) =>
      `<form method="post" enctype="multipart/form-data"><input type="hidden" name="account" value="${escaped(id)}">
<button class="quiet">${escaped(name)} · ${formatMoney(cents, currency)}</button></form>`,
  );
  return page({
    title: 'Your bank',
    emoji: '🏦',
    heading: 'Which account?',
    content: choices.length
      ? `<p>Your advances go there, and come back from there.</p>${choices.join('')}`
      : `<p>There is none yet. Connect your bank in the app first.</p>${appButton('Close')}`,
  });
}
