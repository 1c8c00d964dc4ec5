import { differenceInCalendarDays, parseISO } from 'date-fns';
import { groupBy } from '../../money/amounts';
import { isExcluded, type Transaction } from '../../money/money';
import { rows } from '../cards';
import { mainAccount } from '../outlook';
import type { Question } from '../reading/question';
import { ask, human, type Reply, type Talk } from '../replies';
import type { Topic } from './topic';

const CALL = 'call your bank on the number that’s on your card';

const latestPayments = ({ money }: Talk, { subject }: Question) => {
  const all = [...money.pending, ...money.transactions].filter(each => each.cents < 0 && !isExcluded(each));
  const asked = subject ? all.filter(subject.includes) : [];
  return (asked.length > 0 ? asked : all).slice(0, 6);
};

function unknownPayment(talk: Talk, question: Question): Reply[] {
  const list = latestPayments(talk, question);
  const advice = `If one of them isn’t yours, ${CALL}, now rather than later. They can stop the card and claim the money back.`;
  if (list.length === 0)
    return [
      { text: `Let’s take that seriously. ${capital(CALL)}, now rather than later.`, buttons: [human] },
    ];
  return [
    { text: 'Let’s take that seriously. These are the latest payments I can see:' },
    { list: rows(talk, list) },
    { text: advice, buttons: [human] },
  ];
}

const capital = (text: string) => text.replace(/^./, first => first.toUpperCase());

/** Equal payments to the same place, at most three days apart. */
function findTwins({ money, now }: Talk, { subject }: Question): Transaction[][] {
  const recent = [...money.pending, ...money.transactions].filter(
    each =>
      each.cents < 0 &&
      !isExcluded(each) &&
      differenceInCalendarDays(now, parseISO(each.day)) <= 60 &&
      (subject?.includes(each) ?? true),
  );
  return (
    groupBy(recent, ({ description, cents }) => `${description} ${cents}`)
      .map(group =>
        group.filter(({ day, id }) =>
          group.some(
            other =>
              other.id !== id && Math.abs(differenceInCalendarDays(parseISO(other.day), parseISO(day))) <= 3,
          ),
        ),
      )
      // A fare costs the same every day.
      .filter(group => group.length === 2)
  );
}

function chargedTwice(talk: Talk, question: Question): Reply[] {
  const twins = findTwins(talk, question).slice(0, 3);
  const on = question.subject ? ` on ${question.subject.name}` : '';
  if (twins.length === 0) {
    return [
      { text: `I’ve checked the last 60 days: no two payments${on} look like the same one.` },
      {
        text: `If you can see one that I can’t, ${CALL}, or ask the shop.`,
        buttons: [human],
        quick_replies: [ask('Latest transactions')],
      },
    ];
  }
  return [
    { text: 'These look alike enough to ask about:' },
    { list: rows(talk, twins.flat()) },
    {
      text: 'If you only paid once, ask the shop first: it’s the fastest way to get it back. Your bank can help if they won’t.',
      buttons: [human],
    },
  ];
}

const CARD = '(?:\\w+ )?(?:card|cards|wallet|purse|handbag|bag)';

export const theft: Record<string, Topic> = {
  twice: {
    asked: [
      /\b(?:charg\w*|bill(?:ed|ing)?|paid|pay|paying|took|taken|take|taking|debited|out|shows?|listed|here|there|appears?)\b.*\b(?:twice|double|2 times)\b/,
      /\b(?:double|duplicate)s? ?(?:charg\w*|payment|transaction|bill\w*|entry|entries|debit)?s?\b/,
      /\btwice (?:for|on|by|in) |\bovercharged\b|\b2 (?:identical |equal |of the same )?(?:payments|charges|transactions)\b|\bsame (?:payment|charge|amount|transaction)\b/,
    ],
    answer: chargedTwice,
  },
  scam: {
    asked: [
      /\b(?:scam\w*|conned|con(?:man| man| artist)|swindl\w*|tricked|duped|phish\w*|fraudsters?|defrauded|hoax|catfish\w*|fell for|ripped (?:me )?off|ripping me off)\b/,
      /\b(?:was|were|is|are|be|a|an?|turned out) fake\b|\bcheated (?:me )?out of\b|\bgift cards?\b.*\b(?:want\w*|ask\w*|buy|send)\b|\b(?:want\w*|ask\w*|buy|send)\b.*\bgift cards?\b/,
      /\b(?:gave|given|told|sent|shared|read|asked)\b.*\b(?:pin|password|passcode|code|details|card number|login)\b/,
      /\b(?:pretend\w*|claim\w*) to be\b|\bsaid (?:they|he|she) (?:were|was)\b.*\bbank\b|\bclicked\b.*\blink\b|\bnever (?:came|arrived|turned up|showed up|sent|delivered)\b|\b(?:person|guy|seller|man|woman|shop|site|company|they)\b.*\b(?:vanished|disappeared|blocked me|stopped (?:answering|replying)|ghosted)\b/,
      /\b(?:they|he|she|seller|guy|man|woman|someone|somebody)\b.*\b(?:took|taken|disappeared with|ran off with|vanished with) (?:all )?my money\b/,
      /\b(?:weird|strange|odd|suspicious|dodgy|funny) (?:text|email|call|message|link)\b|\bmoney to (?:the wrong|a stranger|someone i)\b/,
    ],
    answer: ({ name }) => [
      { text: `I’m sorry, ${name}. These people are professionals: it happens to careful people every day.` },
      { text: `Please ${CALL}, right now. The sooner they know, the better the odds of getting money back.` },
      {
        text: 'Then change any password you shared, and don’t answer them again, whoever they say they are.',
        buttons: [human],
        quick_replies: [ask('Latest transactions')],
      },
    ],
  },
  fraud: {
    asked: [
      /\b(?:fraud\w*|unauthori[sz]ed|hack(?:ed|ing|er)|compromised|cloned|identity|suspicious|dispute)\b/,
      /\b(?:dont|didnt|not|cant) recogni[sz]e\b|\b(?:wasnt|isnt|not|arent) (?:me|mine)\b/,
      /\b(?:payment|charge|transaction|purchase|debit|money|this|that|it|thing|these|those|\$\d+)s?\b.*\b(?:i|we) (?:didnt|never|havent) (?:ever )?(?:mak|made|buy|bought|authori|spen|order|approv|do|did|sign|agree)/,
      /\b(?:i|we) (?:didnt|never|havent) (?:ever )?(?:make|made|buy|bought|authori[sz]ed?|order(?:ed)?|approved?|signed? up for) (?:this|that|it|these|those|any of)\b/,
      /\b(?:someone|somebody|who)\b.*\b(?:us(?:es?|ed|ing)|got into|accessed|spending|tak(?:es?|ing|en)|took|charg(?:es?|ing|ed)|opened|logged into|stole|steal\w*)\b.*\b(?:my|me|from|every)\b(?!.*\b(?:wallet|purse|bag|phone)$)/,
      /\b(?:strange|weird|odd|unknown|unfamiliar|mystery|mysterious|funny|dodgy|fishy|random|unexplained|unexpected) (?:payments?|charges?|transactions?|purchases?|activity|debits?)\b/,
      /^(?!where|how).*\bmoney\b.*\b(?:missing|gone(?! on| to)|disappeared|vanished)\b/,
      /\bno (?:idea|clue) what\b|\bnever heard of\b|\bdont know (?:what )?(?:this|that)\b.*\b(?:payment|charge|transaction|is)\b|\bwhats (?:this|that) (?:\S+ )?(?:charge|payment|transaction|debit)\b(?! (?:at|on) )/,
      /\bcard details\b.*\bstolen\b|\bstole money\b|\b(?:has|have|got|knows) my (?:card|bank|account) (?:details|number|info\w*)\b|\b(?:details|data|info\w*)\b.*\b(?:leaked|exposed|breach\w*)\b/,
      /^(?!where|how).*\$\d.*\b(?:missing|gone|disappeared|vanished)\b|\bbought\b.*\bwith my (?:card|account|money)\b/,
    ],
    answer: unknownPayment,
  },
  stolen: {
    asked: [
      /\b(?:stole|stolen|steals?|stealing|nicked|pinched|robbed|mugged|pickpocket\w*|burgl\w*|snatched|swiped|thief|thieves|theft|nabbed)\b/,
      new RegExp(
        `\\b(?:lost|lose|misplaced|cant find|dropped|forgot|swallowed|ate|kept|took|missing) (?:my|the|a|our) ${CARD}\\b|\\bi (?:have )?left (?:my|the) ${CARD}\\b`,
      ),
      new RegExp(
        `\\b(?:someone|somebody|they|he|she|guy|man)\\b.*\\b(?:grabbed|took|taken|has|have|got|lifted|off with)\\b.*\\bmy ${CARD}$|\\b${CARD}(?: and \\w+)? (?:was|were|has been|have been|got) taken\\b|\\bgrabbed my\\b`,
      ),
      new RegExp(
        `\\b${CARD} (?:is |has |was |got |went |has been )?(?:been )?(?:gone|lost|missing|vanished|disappeared)\\b`,
      ),
      new RegExp(
        `\\b(?:freeze|block|lock|replace|cancel) (?:my|the|a) ${CARD}\\b|\\b(?:lost|replacement) (?:\\w+ )?card\\b`,
      ),
    ],
    answer: ({ name }) => [
      {
        text: `Oh no, ${name}. First things first: freeze the card in your bank’s app, or call your bank. I can’t do that from here, and every minute counts.`,
      },
      {
        text: 'Then let’s check that nobody has gone shopping with it.',
        buttons: [human],
        quick_replies: [ask('Latest transactions')],
      },
    ],
  },
  declined: {
    asked: [
      /^(?!.*\b(?:repayment|advance)\b).*\b(?:card|payment|transaction|debit|rent|purchase)\b.*\b(?:declin\w*|refused|rejected|bounc\w*|knocked back|(?:not|isnt|doesnt|didnt|wont|stopped) work\w*|fail(?:ed|s)?|didnt go through)\b/,
      /\b(?:declin\w*|reject\w*|refus\w*) (?:my|the) (?:\w+ )?(?:card|payment)\b/,
    ],
    answer: talk => {
      const main = mainAccount(talk.money);
      const state = main ? ` There’s ${talk.cash(main.cents)} in ${main.name} right now.` : '';
      return [
        { text: `Ugh, that’s never fun, and it happens to everyone.${state}` },
        {
          text: 'If that should have been enough, the bank may have blocked the card to be careful. A quick call to them sorts it out.',
          buttons: [human],
          quick_replies: [ask('What’s left?', 'left until payday'), ask('Latest transactions')],
        },
      ];
    },
  },
};
