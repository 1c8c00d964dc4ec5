/*
 * Recognises requests for an advance and questions about paying one back, and answers each with a
 * button to the advances tab where there is something to do. The repayment answer depends on the
 * person's advance state, while the offer is the same for everyone.
 */
import { ask, type Reply, type Talk } from '../replies';
import type { Topic } from './topic';

const goToAdvances = (text: string) =>
  ({ text, type: 'misc', action: { path: 'goto_salary_advance_tab' } }) as const;

export function repayment({ money }: Talk): Reply[] {
  // Shared by both answers below, so either one leaves a way on.
  const quick_replies = [ask('What’s left until payday?', 'left until payday'), ask('Talk to a human')];
  if (money.person.advance !== 'repaymentFailed') {
    return [{ text: 'You owe me nothing. We’re good. 🤝', quick_replies }];
  }
  return [
    {
      text: 'Your advance repayment didn’t go through: the bank said no. It happens, and it’s quickly fixed.',
      buttons: [goToAdvances('My advance')],
      quick_replies,
    },
  ];
}

/**
 * Kept as a string because the expression below uses it twice. It allows any run of the listed
 * words, so "quick payday loan" fits as well as "loans".
 */
const LOAN = '(?:small |quick |payday |personal |emergency |short term )*loans?';

/**
 * "repay my advance" fits the patterns of both entries, so repayment has to stay in front wherever
 * the first match wins.
 */
export const advances: Record<string, Topic> = {
  repayment: {
    asked: [
      /\brepa(?:y|id)\w*|\b(?:pay|give) (?:you|fenu)\b.*\bback\b|\bpay ?back\b|\bowe (?:you|fenu)\b|\b(?:settle|pay off|pay back|clear) (?:my |the )?advance\b/,
    ],
    answer: repayment,
  },
  advance: {
    asked: [
      /\badvances?\b|\bborrow\w*|\blend\b|\bloan me\b|\b(?:spot|sub|front) me\b|\btide me over\b|\b(?:paid|wages|pay) early\b|\b(?:some|my) (?:of my )?wages (?:early|now)\b/,
      new RegExp(
        `\\b(?:get|have|want|need|take|out|offer|give|do|qualify for|eligible for|apply for) (?:me |an? |some |another |you |out )*${LOAN}\\b|^${LOAN}$|\\b(?:payday|quick|emergency) loan\\b`,
      ),
      /^(?!have i).*\b(?:need|give me|get|short) (?:some |more |a bit of |quick |_sum |_number )*(?:money|_sum|_number)(?: (?:of|from you|now|today|fast|asap|please|urgently|quickly|right now|_\w+|can you help|help))*$/,
    ],
    answer: () => ({
      text: 'Running low? An advance may see you through to payday. No judgement, I don’t even have pockets.',
      buttons: [goToAdvances('Cash advance')],
      quick_replies: [ask('What’s left until payday?', 'left until payday')],
    }),
  },
};
