/*
 * Lets people correct the category of a purchase. `check` picks one recent purchase and asks about
 * it; a "no" carries its id to the category drawer, and the choice made there comes back as a
 * postback that records the change. The transaction id is what ties these steps together.
 */
import { lastDays } from '../reading/periods';
import { ask, type Reply, say, type Talk } from '../replies';
import { spent } from './spending';
import type { Topic } from './topic';

/** Nobody disputes these. */
const clear = ['3', '9', '15'];

/** Asks whether a recent purchase is in the right category; the answer "no" opens the category drawer. */
function check(talk: Talk): Reply[] {
  // Purchases in a `clear` category are left out, and just the first of the rest is asked about,
  // so one question brings up one purchase.
  const doubtful = spent(talk, lastDays(30, talk.now)).filter(({ category }) => !clear.includes(category.id));
  const [purchase] = doubtful;
  if (!purchase)
    return [{ text: 'Everything looks tidy to me.', quick_replies: [ask('Latest transactions')] }];
  // Spending is held as negative cents, so the sign is turned for display: -450 is shown as 4.50.
  const { id, description, cents, day, category } = purchase;
  return [
    {
      text: `${description}, ${talk.cash(-cents)}, ${talk.day(day)}. I filed it under ${category.name.toLowerCase()}. Right?`,
      quick_replies: [
        ask('Spot on', 'thanks'),
        say('It’s something else', `USER_CATEGORY_RECATEGORISATION_DRAWER#transaction_uuid=${id}`),
      ],
    },
  ];
}

export const categories: Topic = {
  about: 'money',
  asked: [
    /^(?!.*\b(?:top|biggest)\b).*(?:\b(?:wrong|fix|change|check|move|tidy|clean|sort|edit|update)\b.*\b(?:categor\w+|label\w*)\b|\bcategor\w+\b.*\bwrong\b|\brecategor\w+)/,
    /\b(?:label\w*|filed|categori[sz]ed|tagged|put)\b.*\b(?:wrong\w*|under|as)\b|\bshould(?:nt)? (?:be|go) (?:in|under|into)\b|\bbelongs? (?:in|under)\b/,
    /(?:\bthats|\bthis is|\bthat was|_thing is) not _thing\b|_thing isnt _thing\b|\b(?:that|it) wasnt _thing\b|\b(?:sort|tidy|clean) (?:up )?my payment\b|^why is _thing in _thing$/,
  ],
  answer: check,
  postbacks: {
    // Only arrives when the app doesn't hold the transaction.
    USER_CATEGORY_RECATEGORISATION_DRAWER: () => [
      { text: 'Find it among your transactions and tap its category. I’ll remember what you choose.' },
    ],
    // Both ids come from outside, so they are looked up first. If either is unknown, nothing is
    // recorded and there is no reply.
    USER_CATEGORY_ANNOTATION_DRAWER_ANNOTATION: ({ money, pick }, parameters) => {
      const category = money.categories.find(({ id }) => id === parameters.new_category_id);
      const transaction = money.transactions.find(({ id }) => id === parameters.transaction_uuid);
      if (!category || !transaction) return undefined;
      // Kept by transaction id: choosing again for the same purchase replaces the earlier choice.
      money.changes.categoryOfTransaction[transaction.id] = { categoryId: category.id, on: money.today };
      return [
        { text: `${category.name} it is. ${pick(['I stand corrected.', 'I’ll pretend I knew that.'])}` },
      ];
    },
  },
};
