/*
 * Tells which bills cost more at their last payment than at the one before. The bills come from
 * the question's subject, or from all known bills if it matches none, and each one is judged by
 * its two latest payments alone. Bills that went up are listed one per line; otherwise the reply
 * says that nothing rose.
 */
import { billsOf, knownBills } from '../outlook';
import type { Subject } from '../reading/subjects';
import { ask, type Reply, type Talk } from '../replies';
import type { Topic } from './topic';

/** Bills whose last payment was higher than the one before. */
function raised(talk: Talk, subject?: Subject): Reply[] {
  const { cash, day, money } = talk;
  const asked = billsOf(money, subject);
  // Keeps a question without a recognised bill, such as "have my bills gone up", from ending in an
  // empty answer.
  const list = asked.length > 0 ? asked : knownBills(money);
  // Payments are negative cents, so a lower number is a higher price: -1299 after -1099 counts as
  // raised and is shown as 1299 and 1099. A bill with fewer than two payments can't be compared,
  // and its empty array leaves no line.
  const lines = list.flatMap(({ name, payments: [latest, before] }) =>
    latest && before && latest.cents < before.cents
      ? [`${name}: ${cash(-latest.cents)} on ${day(latest.day)}, ${cash(-before.cents)} the time before`]
      : [],
  );
  const quick_replies = [ask('Upcoming bills', 'bills'), ask('What’s left?', 'left until payday')];
  if (lines.length > 0) return [{ text: lines.join('\n'), quick_replies }];
  const [only] = list;
  // A single bill gets its last amount and day. It lands here if its price stayed the same or
  // fell, and also if it has been paid just once.
  const text =
    list.length === 1 && only?.payments[0]
      ? `${only.name} hasn’t gone up: ${cash(-only.payments[0].cents)} the last time, on ${day(only.payments[0].day)}.`
      : 'None of them took more than the time before.';
  return [{ text, quick_replies }];
}

export const raises: Record<string, Topic> = {
  raised: {
    about: 'things',
    asked: [
      /^(?:did|has|have) (?:my |the )?_bill chang/,
      /^(?!.*\bif\b).*\b(?:any|which|what|the|my|our|all) bills?\b(?: \w+){0,3} (?:(?:went|gone|go|going) up|increased?|risen)\b/,
      /^(?!.*\bif\b).*_bill\b(?: \w+){0,3} (?:(?:went|gone|go|going) up|increased?|risen)\b/,
      /_bill\b.*\b(?:more|less|higher|lower) than (?:usual|normal|last time|before)\b/,
      /_bill\b.*\b(?:compared (?:to|with)|versus) (?:the )?(?:last|previous|usual|before|normal)\b/,
    ],
    examples: `
      is my _bill more expensive than before / did they put up my _bill / has my _bill got more expensive
      did the price of my _bill change / why is my _bill so high / why did i pay more for _bill
      was my _bill higher than usual / is my _bill higher than last time / when did my _bill last change
      did any bill go up / did any of my bills go up / have my bills gone up / has my _bill gone up
      which bills went up / has any price gone up
    `,
    answer: (talk, { subject }) => raised(talk, subject),
  },
};
