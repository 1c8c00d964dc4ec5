/*
 * Shows the playful and the showy replies: a toast, a celebration, a choice of goals, the builder
 * card, the score simulator and a menu of tricks. Some are drawn cards with a text and, at times,
 * figures; others are plain replies with buttons. Two take a second step: the toast button and the
 * checklist of goals come back as postbacks, and the answer follows there. Figures are worked out
 * from the ledger when the question is asked, and nothing is stored here.
 */
import { groupBy, sum } from '../../../money/ledger/amounts';
import { spent } from '../figures/moved';
import { lastDays, whole } from '../reading/periods';
import { ask, drawn, goTo, next, open, plural, type Reply, type Tale, type Talk } from '../replies';
import { getCard } from './getCard';
import type { Topic } from './topic';
import { justSaved } from './transfers';

/** The card, for those who can have one. */
const advert = (talk: Talk): Reply =>
  talk.money.builderCard || talk.money.person.country !== 'US'
    ? getCard(talk)
    : drawn(
        'Shared::CreditBuilderCardUpsellImage',
        'The credit builder card: build credit, do almost nothing.',
        { monthly_subscription_plan: talk.subscription.cardPlan },
      );

/**
 * Without a card the answer turns into the advert. With one, the drawn balance comes with the last
 * seven days of spending, and a line on the debt follows if there is one.
 */
function cardBalance(talk: Talk): Tale {
  const { money, cash, now } = talk;
  const card = money.builderCard;
  if (!card) return ['You have no card that builds credit yet. Funny you should mention it…', advert(talk)];
  // The list covers all accounts, so it has to be narrowed to the card's own for the figure of the
  // week.
  const week = spent(talk, lastDays(7, now)).filter(({ accountId }) => accountId === card.accountId);
  // When nothing is owed, an empty list takes the place of the second message, so no debt of zero
  // is mentioned.
  return [
    drawn('CreditBuilderCard::ShowBalance', `Credit Zaduzaz Card: ${cash(card.cents)}`, {
      payload: { balance: cash(card.cents), outgoing_this_week: cash(-sum(week)) },
    }),
    card.owedCents > 0 ? `That’s what you can spend now. You owe ${cash(card.owedCents)} on it.` : [],
  ];
}

/** The latest money that was put aside. */
function saved({ money, cash }: Talk): Tale {
  // Money in a savings account counts as put aside when its cents are above zero; withdrawals are
  // passed over.
  const pots = money.accounts.filter(({ nature }) => nature === 'savings').map(({ id }) => id);
  // Takes the first match, so it relies on the transactions being listed with the newest first. If
  // there is none, the card gets no amount.
  const latest = money.transactions.find(({ accountId, cents }) => cents > 0 && pots.includes(accountId));
  return [
    justSaved('You just saved!', latest && cash(latest.cents)),
    { text: 'Somebody frame this.', quick_replies: next('savings', 'balance') },
  ];
}

/** Glasses up: to the year that is over or, for those who came later, to this one. */
function raiseGlass(talk: Talk): Tale {
  const { now, cash } = talk;
  // The order matters: last year is tried first, and this year only if last year holds no
  // spending. The label is the number of the year, so the toast can name it.
  const years = [-1, 0].map(offset => whole('year', offset, now, String(now.getFullYear() + offset)));
  const year = years.find(each => spent(talk, each).length > 0);
  if (!year) return 'To your bank account: may I meet it soon 🥂';
  const list = spent(talk, year);
  // The favourite is the one paid most often, not the one that got most money. The chosen year has
  // at least one payment, so there is always a first group.
  const [favourite] = groupBy(list, ({ description }) => description).sort((a, b) => b.length - a.length);
  return [
    `To ${year.name}! ${cash(-sum(list))} in ${plural(list.length, 'payment')} 🥂`,
    {
      text: `And to ${favourite![0]!.description}, who saw you ${plural(favourite!.length, 'time')}. They’re naming a chair after you.`,
      quick_replies: next('biggest', 'roastMe'),
    },
  ];
}

/** What newcomers can wish for, with what comes of it. */
const goals: Record<string, Reply & { wish: string }> = {
  control_spending: {
    wish: 'Control my spending',
    text: 'Spending first. I’ll be watching those “little treats”.',
    quick_replies: [...next('spending'), ask('Weekend budget')],
  },
  cash_advance: {
    wish: 'Get a cash advance',
    text: 'Money before payday it is.',
    buttons: [open('See my options', 'goto_salary_advance_tab')],
  },
  credit_score: {
    wish: 'Build my credit score',
    text: 'Ooh, a long game. I like it.',
    buttons: [open('My credit score', 'goto_credit_score_tab')],
  },
  money_habits: {
    wish: 'Learn better money habits',
    text: 'Good habits start with looking at the bad ones.',
    quick_replies: next('swipeSpends', 'roastMe'),
  },
  dont_know: {
    wish: 'No idea yet',
    text: 'Honest! Let’s just have a look around, then.',
    quick_replies: next('balance', 'help'),
  },
};

/**
 * The ids of the boxes are the keys of goals, and the GOALS postback below looks the ticked ones
 * up by those keys. A new goal added to that table therefore shows up here and is answered without
 * further changes.
 */
const question: Reply = {
  text: 'That’s me',
  json_payload: {
    class: 'FenuBot::Messages::Onboarding::MultipleChoiceGoals',
    text: 'That’s me',
    postback: 'GOALS',
    checkbox: { items: Object.entries(goals).map(([id, { wish }]) => ({ id, text: wish })) },
  },
};

export const showingOff: Record<string, Topic> = {
  toast: {
    asked: [
      /^(?:lets |let us |please |can you )?(?:(?:make|give|propose|drink|raise) (?:me )?(?:a )?)?toast\b/,
    ],
    // This only draws the button. The toast itself comes when TOAST is sent back.
    answer: () => drawn('ToastModeStartWithButton', 'Toast mode', { text: 'Toast me!', postback: 'TOAST' }),
    postbacks: { TOAST: raiseGlass },
  },
  wishes: {
    asked: [/\bmy goals\b|\bhelp me with$|\bwhat (?:do i want|should you help)\b/],
    answer: () => ['What do you want from me? Pick as many as you like.', question],
    postbacks: {
      GOALS: (_, chosen) => {
        // Several boxes may be ticked, but one goal gets its answer: the first in the order of the
        // table, not in the order of ticking. With cash_advance and credit_score both 'true', it
        // is cash_advance. With none ticked it is dont_know.
        const first = Object.keys(goals).find(id => chosen[id] === 'true') ?? 'dont_know';
        // The wish is the label of the box, so it is taken out and the rest is sent as the reply.
        const { wish, ...answer } = goals[first]!;
        return ['Noted, all of it.', answer];
      },
    },
  },
  cardBalance: {
    about: 'money',
    asked: [
      // The only card that they have here
      (talk, { gist }) =>
        talk.money.builderCard &&
        !talk.money.accounts.some(({ nature }) => nature === 'credit card') &&
        /\b(?:left|available|balance|much is|can i (?:still )?spend) (?:on|of|with) (?:my|the) card\b|\bcard balance\b|^available credit$/.test(
          gist,
        )
          ? cardBalance(talk)
          : undefined,
      /^(?!.*\b(?:cost|deposit|ow(?:e|ing)|price|put)\b).*\b(?:available|balance|left|much)\b.*\b(?:fenu|builder) card\b|\b(?:fenu|builder) card balance\b/,
    ],
    answer: cardBalance,
  },
  card: { asked: [/\b(?:credit )?builder card\b/], answer: advert },
  saved: { about: 'money', asked: [/^i (?:just |have |have just )?saved\b|\bcelebrate\b/], answer: saved },
  billsInCheck: {
    asked: [/\bbills? (?:are )?in check\b|\bproud of my _?bills?\b/],
    answer: () => [
      drawn('Shared::HypeBillsCampaignImage', 'Bills: in check.'),
      { text: 'Tell everybody. Or just me.', quick_replies: next('bills') },
    ],
  },
  simulator: {
    asked: [/\bsimulat\w+\b|\b(?:better|higher) (?:credit )?score (?:bring|get|mean|do)\b/],
    answer: () =>
      drawn('CreditScore::Simulator', 'What if you paid off a card? Your credit score page can tell.'),
  },
  pitch: {
    asked: [/^(?!how much|what did).*\bside (?:gig|hustle)\b|\bpitch\b/],
    answer: () => ({
      text: 'An idea for a side gig? Look into the camera and sell it to me.',
      buttons: [goTo('Pitch it', 'PitchMeScreen')],
    }),
  },
  tricks: {
    examples: `
      tricks / show me your tricks / do a trick / what tricks do you know / any other tricks / all your tricks
      show off / show me everything you can do
    `,
    answer: () => ({
      text: 'Pick a trick. I’ve been practising.',
      quick_replies: [
        ask('What have you noticed?'),
        ask('Budget progress'),
        ask('Weekend budget'),
        ask('How was my weekend?', 'weekend budget result'),
        ask('Budget rewind'),
        ask('Make a toast'),
        ask('My goals'),
        ask('I just saved money'),
        ask('My bills are in check'),
        ask('The card that builds credit', 'builder card'),
        ask('Its balance', 'builder card balance'),
        ask('Pitch an idea'),
        ...next('swipeSpends', 'swipeBills'),
      ],
    }),
  },
};
