/*
 * Asks whether a recent purchase is filed under the right category, and records another category
 * when one is chosen. The question goes out through check with two quick replies, one to agree and
 * one that carries the transaction's id to the category drawer. The choice comes back as a
 * postback with the ids of transaction and category, and is noted among the changes in money.
 */
import { spent } from '../figures/moved';
import { lastDays } from '../reading/periods';
import type { Subject } from '../reading/subjects';
import { ask, next, say, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/** Nobody disputes these. */
const clear = ['3', '9', '15'];

/** Asks whether a recent purchase is in the right category; the answer "no" opens the category drawer. */
function check(talk: Talk, subject?: Subject): Tale {
  const recent = spent(talk, lastDays(30, talk.now));
  // A purchase that fits the subject wins even if its category is in clear. Without a subject, or
  // without a match, it's the first one outside clear: categories "3", "9", "12" lead to the one
  // in "12". find calls subject.includes detached from its object, so that function can't rely on
  // this.
  const purchase =
    (subject && recent.find(subject.includes)) ?? recent.find(({ category }) => !clear.includes(category.id));
  // Reached with no purchases in thirty days, or with nothing but clear ones.
  if (!purchase) return { text: 'Everything looks tidy to me.', quick_replies: next('latest') };
  const { id, description, cents, day, category } = purchase;
  // The name before the # is also a key in postbacks below, so rename both or neither.
  return {
    text: `${description}, ${talk.cash(-cents)}, ${talk.day(day)}. I filed it under ${category.name.toLowerCase()}. Right?`,
    quick_replies: [
      ask('Spot on', 'thanks'),
      say('It’s something else', `USER_CATEGORY_RECATEGORISATION_DRAWER#transaction_uuid=${id}`),
    ],
  };
}

export const categories: Record<string, Topic> = {
  tidy: {
    about: 'money',
    isLenient: true,
    examples: `
      wrong category / check my categories / change category / move a transaction to another category
      tidy up my transactions / recategorize / _thing isnt _thing / that wasnt _thing / you filed that wrong
      my categories are wrong / why is _thing in _thing / clean up my categories / sort my transactions
      this should be _thing / that belongs in _thing / thats a work expense / you called it _thing but its _thing
      wrong label / relabel a payment / rename a category / add a category / manage categories / put this in _thing
      mark this as _thing / recategorise _thing / change this to _thing / exclude a payment / hide a transaction
      youve got my _bill under _thing / you have this payment wrong / this one is filed wrong
      that purchase is labelled wrong / its not _thing its _thing / count this as _thing / why did you call this _thing
      file _thing under _thing / my categories are a mess
    `,
    asked: [/\b(?:isnt|not|wasnt) _thing (?:its|it was)\b|\b(?:down|filed) as _thing\b/],
    // Only the subject matters here; a period in the question is ignored, and check looks at its
    // own thirty days.
    answer: (talk, { subject }) => check(talk, subject),
    postbacks: {
      // Only arrives when the app doesn't hold the transaction.
      USER_CATEGORY_RECATEGORISATION_DRAWER: () =>
        'Find it among your transactions and tap its category. I’ll remember what you choose.',
      USER_CATEGORY_ANNOTATION_DRAWER_ANNOTATION: ({ money, pick }, parameters) => {
        const category = money.categories.find(({ id }) => id === parameters.new_category_id);
        const transaction = money.transactions.find(({ id }) => id === parameters.transaction_uuid);
        // Both ids come from outside, so nothing is written unless each belongs to something this
        // person has.
        if (!category || !transaction) return undefined;
        // Keyed by transaction, so choosing again replaces the earlier choice. The transaction
        // itself isn't touched here.
        money.changes.categoryOfTransaction[transaction.id] = { categoryId: category.id, on: money.today };
        return `${category.name} it is. ${pick(['I stand corrected.', 'I’ll pretend I knew that.'])}`;
      },
    },
  },
};
