/*
 * Answers what bank data can't tell, with a reason and a question that can be answered instead.
 * The patterns in `asked` only settle that something is unknowable; `dontKnow` then goes through
 * `limits` to choose the reason. Loans stand apart, because the payments made to them can be seen:
 * `loan` adds those up, and turns to `dontKnow` when there are none.
 */
import { sum } from '../../money/amounts';
import { categories } from '../../money/categories';
import { daysUntil } from '../outlook';
import { ask, type Reply, type Talk } from '../replies';
import type { Topic } from './topic';

/**
 * Goes into `ofOthers` as text, twice, so the group must stay a non-capturing one that stands on
 * its own, with the spaces around it left to the pattern.
 */
const OTHERS =
  '(?:wife|husband|partner|girlfriend|boyfriend|fiance|roommate|flatmate|brother|sister|mum|mom|mother|dad|father|parents?|son|daughter|kids?|friends?|neighbou?rs?|boss|landlord|ex)';
/** "What did my wife spend?", unlike "did my wife and I spend more" and "did my mum send me money" */
const ofOthers = new RegExp(
  `\\b(?:do|does|did|has|have|will|can) (?:my|our) ${OTHERS} (?:\\w+ )?(?:afford|buy|bought|earn\\w*|have|make|made|owe|save|saved|spend|spent)\\b(?!.*\\b(?:me|us|from my|on my|with my)\\b)|\\b(?:my|our) ${OTHERS} (?:account|balance|_?bills?|income|savings|spending|wages)\\b`,
);

/** What no bank account tells, and what it tells instead. */
const limits: [about: RegExp, why: string, instead: [text: string, question: string]][] = [
  [
    ofOthers,
    'I see the accounts that you’ve linked, and not who paid or anybody else’s money.',
    ['What I spent', 'spending this month'],
  ],
  [
    /\b(?:phone number|address|email|website)\b/,
    'I know whom you pay, not how to reach them. It’s on their bills, or on their website.',
    ['Upcoming bills', 'bills'],
  ],
  [
    /\b(?:hourly|an hour|tax(?:es)?|gross|hmrc|irs|vat|national insurance)\b/,
    'I only see money once it’s in your account, so taxes and hours pass me by. Your payslip knows.',
    ['What came in?', 'how much did i earn last month'],
  ],
  [
    /\b(?:exchange|convert|euros?|yen|francs?|pesos?|rupees?|currency|dollars?|pounds?)\b/,
    'I only know the money in your accounts, not what it’s worth elsewhere. Rates change by the minute.',
    ['My balance', 'my balance'],
  ],
  [
    /\b(?:interest|apr|apy)\b/,
    'Your bank doesn’t show me its interest rates. They’re on your statement, or in its app.',
    ['My savings', 'my savings'],
  ],
  [
    /\b(?:number|code|pin)\b/,
    'Your bank doesn’t show me its numbers and codes, and that’s for the best. They’re in its app, or on your card.',
    ['My balance', 'my balance'],
  ],
  [
    /\b(?:limit|overdraft)\b/,
    'Your bank doesn’t show me your limit. It’s on your statement, or in its app.',
    ['What do I owe?', 'what do i owe'],
  ],
];

function dontKnow({ pick }: Talk, words: string): Reply {
  // The first entry that matches wins, so the order of `limits` counts. "phone number" also fits
  // the later entry for numbers and codes, and "interest on my overdraft" the later one for
  // limits. What fits no entry, like "which card should i use", gets the general reason.
  const [, why, [text, question]] = limits.find(([about]) => about.test(words)) ?? [
    undefined,
    'I know what goes in and out of your accounts, and I’d rather say nothing than guess.',
    ['Latest transactions', 'latest transactions'],
  ];
  return {
    text: `${pick(['I don’t know that one.', 'That one’s beyond me.'])} ${why}`,
    quick_replies: [ask(text!, question), ask('What can you do?')],
  };
}

/** The lender's books are closed to us: what has been paid is all there is to see. */
function loan(talk: Talk): Reply[] {
  const { money, cash, now } = talk;
  // Only what went out counts: money that came in under the same category, such as a loan being
  // paid out, would otherwise shrink the sum.
  const payments = money.transactions.filter(
    ({ category, cents }) => category.id === categories.loans.id && cents < 0,
  );
  // Relies on transactions being newest first: the first is the latest payment and gives the
  // lender's name, and the last is the oldest and gives the time span.
  const [latest] = payments;
  if (!latest) return [dontKnow(talk, '')];
  // `daysUntil` is negative for a day that's past, hence the minus. An oldest payment 100 days ago
  // makes 100 / 30, rounded to 3 months; one of 10 days ago would round to 0 and is held at 1.
  const months = Math.max(1, Math.round(-daysUntil(payments.at(-1)!.day, now) / 30));
  return [
    {
      text: `What’s left of it, only ${latest.description} can tell. What I see is what you pay: ${cash(-sum(payments))} in the last ${months} months.`,
      quick_replies: [ask('When’s the next one?', `when is my ${latest.description} payment due`)],
    },
  ];
}

/**
 * `unknowable` has no `about`, so `questionsIn` never gives such a clause an answer of its own,
 * while `loan` reads transactions and says so.
 */
export const unknowable: Record<string, Topic> = {
  loan: {
    examples: `
      how much of my loan have i paid off / when is my loan paid off / how much do i still owe on my mortgage
    `,
    about: 'money',
    asked: [/\b(?:left|balance|owe|outstanding|remaining|paid off|pay off|still)\b.*\b(?:loans?|mortgage)\b/],
    answer: loan,
  },
  unknowable: {
    asked: [
      ofOthers,
      /\bwhich (?:card|bank|account) should i\b/,
      /_(?:bill|thing|payer) (?:_bill number|address|email|website)\b/,
      /^(?!.*\bcouncil\b).*\b(?:how much|what|did i|do i|have i|am i|when|will i)\b.*\b(?:tax(?:es)?|hmrc|irs|vat|national insurance)\b/,
      /(?:_sum|\$[\d.]+) (?:in|to|into) (?:american |us |british |canadian |australian )?(?:money|euros?|yen|francs?|pesos?|rupees?|dollars?|pounds?)\b/,
      /\bhourly\b|\bearn\b.*\ban hour\b/,
      /\b(?:exchange rate|(?:dollar|pound|euro)s? (?:to|against|in|versus) (?:the )?(?:dollar|pound|euro|yen)s?)\b/,
      /\b(?:dollar|pound|euro|yen|peso)s? worth\b/,
      /\b(?:account|routing|iban|swift) (?:number|code)\b|\bsort code\b/,
      /\b(?:is|are) (?:my|our) (?!account|money|savings)\w+ worth\b/,
      /\binterest\b.*\b(?:earn|get|got|make)\b|\binterest (?:rate|do|am|are|will|does)\b|\binterest (?:on|for) my (?:savings|account|overdraft)\b|\b(?:apr|apy)\b/,
      /\b(?:credit|card|overdraft) limit\b|\b(?:left|remaining|remains) (?:of|in|on) my overdraft\b/,
      /\binflation\b|\bif i (?:get|got|had) a (?:\w+ )?(?:raise|rise|promotion)\b/,
    ],
    examples: `
      how much interest am i paying / how much tax do i have to pay / whats my account number / whats my sort code / whats _sum in euros / whats my hourly wage
      how much do i earn an hour / what do i earn before tax / how much overdraft do i have left
      how much is the dollar in pounds / how much tax did i pay _past / how much tax do i owe
      whats my credit limit / whats my overdraft limit / what interest do i get
      how much interest does my account pay
    `,
    // Takes the plain words and not the gist, because `limits` looks for words as people say them,
    // where the gist may have a mark like _bill instead. A pattern added to `asked` needs an entry
    // in `limits` too if it's to have its own reason.
    answer: (talk, { words }) => dontKnow(talk, words),
  },
};
