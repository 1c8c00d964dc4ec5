/*
 * Draws the form for another card and reads back what was typed into it, keeping the last four
 * digits, the expiry and the brand, but not the number.
 */
import { escaped } from '../pages';
import { brandOf, type CardFacts } from './cards';

/** What was typed into the form, if it is a card. */
export function readCard({ number = '', expiry = '' }: Record<string, string>): CardFacts | undefined {
  const digits = number.replace(/\s/g, '');
  // "3/27" and "03 / 2027" both give 27 as the year, to which 2000 is added below. Text of another
  // shape leaves the month undefined, and then the whole card is turned down.
  const [, month, year] = /^(\d\d?)\s*\/\s*(?:20)?(\d\d)$/.exec(expiry.trim()) ?? [];
  if (!/^\d{12,19}$/.test(digits) || !month || Number(month) > 12) return undefined;
  return { last4: digits.slice(-4), month: Number(month), year: 2000 + Number(year), brand: brandOf(digits) };
}

type Form = { title: string; path: string; fault?: string };

/** Takes another card, on a page of the web app. */
export const cardForm = ({ title, path, fault }: Form) => `<h2>${title}</h2>
${fault ? `<p role="alert">${escaped(fault)}</p>` : ''}
<form method="post" action="${path}" enctype="multipart/form-data">
<p><label>Card number<br><input name="number" inputmode="numeric" autocomplete="cc-number" required class="field"></label></p>
<p><label>Expires (MM/YY)<br><input name="expiry" inputmode="numeric" autocomplete="cc-exp" required class="field"></label></p>
<button>Add it</button></form>`;
