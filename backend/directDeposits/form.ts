/*
 * Sends an employer's authorization form as a link and prints it as a PDF when the link is opened.
 * A random token, stored with the user's id, ties the two together and stands in for signing in.
 * The form is put together at each opening, so it shows the distribution of that moment, which may
 * differ from the one in the e-mail.
 */
import { type Backend, refuse, reply } from '../backend';
import { formatMoney } from '../money/ledger/amounts';
import { pdf } from '../pages';
import { type Person, people } from '../people';
import { randomDigits } from '../wayIn/sessions';
import { type Distribution, depositOf } from './deposits';

/** Whose form it is, by what stands in its address: the employer opens it without signing in. */
const forms = (backend: Backend) => backend.keep('depositForms', () => ({}) as Record<string, string>);

/**
 * A fixed amount is in cents and goes through formatMoney; a percentage is used as it stands, so
 * 50 gives "50% of each paycheck".
 */
const inWords = ({ type, amount = 0 }: Distribution) => {
  if (type === 'total') return 'All of each paycheck';
  return `${type === 'fixed' ? formatMoney(amount, 'USD') : `${amount}%`} of each paycheck`;
};

/** E-mails the form with which an employer is asked to pay into the card’s account. */
export function sendForm(backend: Backend, { id, email }: Person, host = 'localhost:8080') {
  // The deposit must have an account by now, since the text reads its numbers without a check.
  const { account, distribution } = depositOf(backend, id);
  const token = randomDigits(backend, 16);
  forms(backend)[token] = id;
  backend.send({
    to: email,
    kind: 'email',
    text: `Your direct deposit form: give it to whoever pays you. ${inWords(distribution)} goes to account ${account!.number}, routing number ${account!.routing}.`,
    link: `http://${host}/direct_deposit_forms/${token}`,
  });
}

/**
 * A token that leads to no person ends in a 404.
 */
export function printForm(backend: Backend, token: string) {
  const person = people(backend).find(forms(backend)[token] ?? '');
  if (!person) throw refuse(404, { error: 'not_found' });
  const { account, distribution } = depositOf(backend, person.id);
  const body = pdf('Direct deposit authorization', [
    `Employee: ${person.firstName} ${person.lastName}`,
    `To deposit: ${inWords(distribution)}`,
    `Routing number: ${account!.routing}`,
    `Account number: ${account!.number}`,
    'Account type: checking',
    '',
    'I authorize my employer to deposit my pay as stated above, until I cancel this in writing.',
    '',
    'Signature: ______________________    Date: ______________',
  ]);
  return reply(body, { headers: { 'content-type': 'application/pdf' } });
}
