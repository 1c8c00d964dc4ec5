/*
 * Turns down questions that linked bank accounts can't answer, such as taxes, exchange rates or
 * somebody else's money. Most topics here spread the result of `beyond` into themselves: it
 * supplies an answer that opens by admitting ignorance and adds the reason, and it offers a
 * related question to ask instead. The examples and patterns beside it decide which messages land
 * there. Only the topic for account numbers writes its own answer, because that one depends on the
 * user's card.
 */
import { goTo, type Next, type Talk } from '../replies';
import type { Topic } from './topic';

/** What no bank account tells, and what it tells instead. */
const beyond = (why: string, instead: Next): Pick<Topic, 'answer' | 'next'> => ({
  // The reason follows straight after either opening, so `why` has to be made of full sentences
  // that suit both. Spread last into a topic, the result would overwrite an `answer` or `next`
  // written above it.
  answer: ({ pick }: Talk) => `${pick(['I don’t know that one.', 'That one’s beyond me.'])} ${why}`,
  next: [instead, 'help'],
});

/**
 * The outer brackets keep the alternatives together inside a larger pattern; without them, the
 * "my" in front would belong to "wife" alone.
 */
const OTHERS =
  '(?:wife|husband|partner|girlfriend|boyfriend|fiance|roommate|flatmate|brother|sister|mum|mom|mother|dad|father|parents?|son|daughter|kids?|friends?|neighbou?rs?|boss|landlord|ex)';

/**
 * Several patterns are narrowed by what they refuse. In the first, a single word may stand between
 * the person and the verb, which lets in "did my wife ever spend" but not "did my wife and i
 * spend". A tax question with "council" in it is turned down by the pattern for taxes. Questions
 * about earning interest, or about its rate, don't match if they mention a card, though "apr" and
 * "apy" match regardless.
 */
export const unknowable: Record<string, Topic> = {
  /** "What did my wife spend?", unlike "did my wife and I spend more" and "did my mum send me money" */
  othersMoney: {
    examples: `
      add my husband / add my wife / can i share my account with my wife / can my partner use my account
      can i have a joint account / set up a joint account with my husband
    `,
    asked: [
      new RegExp(
        `\\b(?:do|does|did|has|have|will|can) (?:my|our) ${OTHERS} (?:\\w+ )?(?:afford|buy|bought|earn\\w*|have|make|made|owe|save|saved|spend|spent)\\b(?!.*\\b(?:me|us|from my|on my|with my)\\b)`,
      ),
      new RegExp(`\\b(?:my|our) ${OTHERS} (?:account|balance|_?bills?|income|savings|spending|wages)\\b`),
    ],
    ...beyond('I see the accounts that you’ve linked, and not who paid or anybody else’s money.', 'spending'),
  },
  whereabouts: {
    examples: `
      whats the _bill number of my _bill / whats the address of my _bill / how do i reach my _bill company
    `,
    asked: [/_(?:bill|thing|payer) (?:_bill number|address|email|website)\b/],
    ...beyond(
      'I know whom you pay, not how to reach them. It’s on their bills, or on their website.',
      'bills',
    ),
  },
  taxes: {
    asked: [
      /^(?!.*\bcouncil\b).*\b(?:how much|what|did i|do i|have i|am i|when|will i)\b.*\b(?:tax(?:es)?|hmrc|irs|vat|national insurance)\b/,
    ],
    examples: `
      how much tax do i have to pay / how much tax did i pay _past / how much tax do i owe / whats my hourly wage
      how much do i earn an hour / what do i earn before tax
    `,
    ...beyond(
      'I only see money once it’s in your account, so taxes and hours pass me by. Your payslip knows.',
      'income',
    ),
  },
  currencies: {
    asked: [
      /(?:_sum|\$[\d.]+) (?:in|to|into) (?:american |us |british |canadian |australian )?(?:money|euros?|yen|francs?|pesos?|rupees?|dollars?|pounds?)\b/,
    ],
    examples: `
      whats _sum in euros / how much is the dollar in pounds / whats the pound to dollar rate / whats the euro worth
      whats a pound worth in euros / whats the exchange rate for dollars / how much is _sum in pounds
      whats the exchange rate
    `,
    ...beyond(
      'I only know the money in your accounts, not what it’s worth elsewhere. Rates change by the minute.',
      'balance',
    ),
  },
  interest: {
    asked: [
      /^(?!.*\bcard\b).*\binterest\b.*\b(?:earn|get|got|make)\b|^(?!.*\bcard\b).*\binterest (?:rate|do|am|are|will|does)\b|\binterest (?:on|for) my (?:savings|account|overdraft)\b|\b(?:apr|apy)\b/,
    ],
    examples:
      'how much interest am i paying / what interest do i get / how much interest does my account pay',
    ...beyond(
      'Your bank doesn’t show me its interest rates. They’re on your statement, or in its app.',
      'savings',
    ),
  },
  bankNumbers: {
    examples: `
      whats my account number / whats my sort code / whats my routing number / wheres the routing number / where do i find my account number / whats the _bill account number / what is my iban
    `,
    next: ['balance', 'help'],
    // Without a Fenu card the second item is an empty array, as in `carryOut` for transfers, and
    // the first sentence stands alone.
    answer: ({ money }) => [
      'Your bank doesn’t show me its numbers and codes, and that’s for the best. They’re in its app, or on your card.',
      money.builderCard
        ? {
            text: 'Your Fenu account has numbers of its own, for whoever pays you.',
            buttons: [goTo('Show them', 'DirectDepositCopyPasteManualFallbackScreen')],
          }
        : [],
    ],
  },
  limits: {
    examples: 'whats my credit limit / whats my overdraft limit / how much overdraft do i have left',
    ...beyond('Your bank doesn’t show me your limit. It’s on your statement, or in its app.', 'owed'),
  },
  guesses: {
    examples: `
      which _thing is the cheapest to go to / whats the cheapest _thing store i go to
      which is the cheapest shop i go to
    `,
    asked: [
      /\bwhich (?:card|bank|account) should i\b/,
      /\b(?:is|are) (?:my|our) (?!account|money|savings)\w+ worth\b/,
      /\binflation\b|\bif i (?:get|got|had) a (?:\w+ )?(?:raise|rise|promotion)\b/,
    ],
    ...beyond(
      'I know what goes in and out of your accounts, and I’d rather say nothing than guess.',
      'latest',
    ),
  },
};
