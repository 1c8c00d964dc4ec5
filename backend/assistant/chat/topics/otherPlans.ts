/*
 * Tells a subscription that is paid to another company from the app's own plan, and answers that
 * it has to be cancelled with that company.
 */
import type { Question } from '../reading/question';
import { ask, next, type Tale, type Talk } from '../replies';

const otherName = /\b(?:my|our|the) (?!fenu|plus|app|current|monthly|paid|premium|whole)\w+ subscription\b/;

/** "My gym membership" and "my phone plan" are paid to somebody else. */
export const namesOthers = ({ words, subject, unknown }: Question) => {
  if (otherName.test(words)) return true;
  // A bare word such as “plan” or “trial” names nobody, and “plus” or “fenu” among the words rules
  // out another company here.
  const name = unknown ?? subject?.name;
  return (
    !!name &&
    !/^(?:subscriptions?|plan|plus|app|service|trial)$/.test(name) &&
    !/\b(?:plus|fenu)\b/.test(words)
  );
};

export const elsewhere = ({ subscription: { isRunning, isLeaving } }: Talk): Tale => ({
  text: 'I only see what you pay to others, so that one’s between you and them: cancel with the company first, then stop the payment in your bank’s app.',
  quick_replies: [
    ...next('subscriptions', 'swipeBills'),
    ...(isRunning && !isLeaving ? [ask('Cancel my Fenu plan')] : []),
  ],
});
