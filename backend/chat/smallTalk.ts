/*
 * Answers chat that is not about figures: greetings, thanks, jokes, complaints and pointers to
 * other screens. A table pairs each pattern with a function that builds the answer from talk,
 * which supplies the person's name and a way to pick among wordings. smallTalk walks the table
 * from the top and stops at the first pattern that fits, so the order of the rows is part of the
 * behaviour. When no row fits it returns undefined, and lost holds the answer for a text that
 * nothing understood. Many answers go through menu, so that the person has something to tap next.
 */
import { rateMe } from './games';
import { ask, goTo, type Reply, say, type Talk } from './replies';

/**
 * The as const keeps type as the literal 'misc' instead of widening it to string. Without it the
 * result would no longer fit a union of button types that is told apart by that field.
 */
const tab = (text: string, path: string) => ({ text, type: 'misc', action: { path } }) as const;

/**
 * Puts the same six suggestions under whatever text it is given. The short second texts, such as
 * 'left until payday', 'spending this month' and 'bills', are wordings that the patterns in
 * topics.ts recognise as the topics left, spending and bills. Change one of them and the matching
 * pattern has to be checked too.
 */
export const menu = (text: string): Reply => ({
  text,
  quick_replies: [
    ask('My balance'),
    ask('What’s left until payday?', 'left until payday'),
    ask('This month’s spending', 'spending this month'),
    ask('Upcoming bills', 'bills'),
    say('Swipe my spends', 'PLAY_SPENDS'),
    say('Roast me 🔥', 'ROAST'),
  ],
});

/** Whoever feels like this gets no figures first. */
export const upset =
  /\b(stress(ed|ing)?|worr(ied|ying)|anxious|scared|panicking|depressed|struggling|sad|crying|in debt)\b/;

/** Everything that needs no figures: the first pattern that fits answers. Texts arrive in plain lower case. */
const lines: [RegExp, (talk: Talk) => Reply | Reply[]][] = [
  [
    /^(hi+|hey+|hello|hola|hiya|yo|sup|howdy|morning|good (morning|evening|afternoon))\b( fenu| there)?$/,
    ({ name, pick }) =>
      menu(
        pick([
          `Hey ${name}! What are we finding out today?`,
          `${name}! Just who I wanted to see. What’ll it be?`,
        ]),
      ),
  ],
  [
    /^how are you|hows it going|whats up\b/,
    () => menu('Living my best digital life. More to the point, how’s your wallet?'),
  ],
  [
    /\b(thanks?|thank you|cheers|thx|ta)\b/,
    ({ pick }) => [
      { text: pick(['Any time. I don’t sleep.', 'You’re welcome! Tell your friends. Or don’t.']) },
      rateMe,
    ],
  ],
  [
    /^(bye|goodbye|good night|night|see you|cya)\b/,
    () => ({ text: 'Bye! Don’t buy anything I wouldn’t. 👋' }),
  ],
  [/\bmy name\b/, ({ name }) => menu(`You’re ${name}. We’ve met.`)],
  [
    /\b(who|what) are you\b|are you (a )?(real|human|bot|robot)/,
    () => menu('I’m Fenu. Part calculator, part nosy friend. I read your transactions so you don’t have to.'),
  ],
  [
    /what can you do|what can i ask|^help( me)?$|^(menu|home|start)$/,
    () => [
      { text: 'I know your balances, your bills, your payday, and every coffee you’ve ever bought.' },
      menu('Ask me like you’d ask a friend: “how much did I spend on groceries last month?”'),
    ],
  ],
  [
    /\b(safe|secure|security|privacy)\b/,
    () => ({
      text: 'I can look but not touch: I read your transactions and can’t move a penny. You can disconnect your bank whenever you like.',
      buttons: [goTo('Connect my bank', 'BankConnect')],
      quick_replies: [ask('What can you do?')],
    }),
  ],
  [
    /\b(delete|close|cancel)\b/,
    () => ({
      text: 'Leaving? Was it something I said? Your profile has the buttons, and a human can help.',
      buttons: [goTo('My profile', 'ProfileSettingsModal')],
      quick_replies: [ask('Talk to a human'), ask('I’m staying', 'menu')],
    }),
  ],
  [
    /\b(human|person|agent|support|customer service|complain|complaint)\b/,
    () => ({
      text: 'Some things need a person with a pulse. I’ll fetch one.',
      buttons: [{ text: 'Talk to a human', type: 'intercom', intercom_message: 'Hi, I need some help' }],
    }),
  ],
  [
    upset,
    ({ name }) => [
      {
        text: `That sounds heavy, ${name}. Money worries are horrible, and very common. You’re not bad at this.`,
      },
      {
        text: 'One small step: let’s see what has to be paid before payday. The rest can wait.',
        quick_replies: [
          ask('Show me', 'left until payday'),
          ask('Upcoming bills', 'bills'),
          ask('Talk to a human'),
        ],
      },
    ],
  ],
  [
    /\bjoke\b|make me laugh|\bfunny\b/,
    ({ pick }) => ({
      text: pick([
        'I’d tell you a joke about your savings, but it needs a bit more build-up.',
        'Why did the wallet go to therapy? It felt empty inside.',
        'I asked your budget how it was doing. It said “define budget”.',
      ]),
      quick_replies: [ask('Another', 'tell me a joke'), say('Roast me 🔥', 'ROAST')],
    }),
  ],
  [
    /\b(love you|marry me|good bot|youre (great|the best|funny|awesome|amazing))\b/,
    () => menu('Stop it, my circuits are blushing. 🫠'),
  ],
  [
    /\b(stupid|useless|rude|idiot|shut up|hate you|f ?uck|dumb|bad bot)\b/,
    () => menu('Fair. I’ll try harder. Shall we start over with something I’m good at?'),
  ],
  [
    /\b(advance|borrow|lend me|loan me|need (some )?(money|cash))\b/,
    () => ({
      text: 'Running low? An advance may see you through to payday. No judgement, I don’t even have pockets.',
      buttons: [tab('Cash advance', 'goto_salary_advance_tab')],
      quick_replies: [ask('What’s left until payday?', 'left until payday')],
    }),
  ],
  [
    /\bcredit (score|report|rating)\b/,
    () => ({
      text: 'Your credit score has its own room. Knock before entering.',
      buttons: [tab('My credit score', 'goto_credit_score_tab')],
    }),
  ],
  [
    /\bbudget\b/,
    () => ({
      text: 'The B word! Your budget lives one tab over. Meanwhile, I can tell you where you stand.',
      buttons: [goTo('My budget', 'BudgetBreakdownScreen')],
      quick_replies: [
        ask('This month’s spending', 'spending this month'),
        ask('What’s left?', 'left until payday'),
      ],
    }),
  ],
  [
    /\b(connect|link|add).*\b(bank|account)\b/,
    () => ({ text: 'Two minutes and I’m all yours.', buttons: [goTo('Connect my bank', 'BankConnect')] }),
  ],
  [
    /\b(refer|invite|share)\b/,
    () => ({
      text: 'You’d introduce me to your friends? I’ll wear the good font.',
      buttons: [
        {
          text: 'Tell a friend',
          type: 'native_share',
          share_text: 'My money app talks back: it’s called Fenu',
        },
      ],
    }),
  ],
  [
    /^(ok(ay)?|cool|nice|great|lol|haha+|sure|fine|wow)$/,
    ({ pick }) => menu(pick(['Right? What next?', '😌 Anything else?'])),
  ],
  [/^(no|nope|nah)( thanks?)?$/, () => menu('Fair enough. I’ll be here, counting your money.')],
  [/^(yes|yep|yeah|yup)$/, () => menu('I like the energy. To which of these?')],
];

/**
 * Gives the replies of the first row that fits, or undefined when none does, so a caller can tell
 * "not small talk" from an answer. The patterns expect lower case without apostrophes: "hows it
 * going" fits, "how's it going" does not. Greetings are anchored at both ends, so "hi there" is
 * answered here while "hi how much did i spend" falls through.
 */
export function smallTalk(text: string, talk: Talk): Reply[] | undefined {
  // Several rows can fit one text, and find settles it by position. "are you a human" fits both
  // the row about who Fenu is and the one that fetches a person, and the earlier row wins. The
  // patterns are shared between calls, so they must stay without the g flag, which would make test
  // start from where the last match ended.
  const found = lines.find(([pattern]) => pattern.test(text));
  // A row may return one reply or an array of them. Wrapping the result and flattening it one
  // level gives an array either way: a single reply becomes a list of one, and [a, b] stays [a,
  // b].
  return found && [found[1](talk)].flat();
}

/**
 * One reply in an array, the same shape that smallTalk returns. The wordings lead into the
 * suggestions, so they only make sense together with the menu.
 */
export const lost = ({ pick }: Talk): Reply[] => [
  menu(
    pick([
      'That one went straight over my head, and I don’t have one. I’m good at these, though:',
      'Hm, I speak mostly Money. Try one of these, or “coffee this week”:',
      'I’ve thought about it for a full millisecond and I’m stumped. Something from the menu?',
    ]),
  ),
];
