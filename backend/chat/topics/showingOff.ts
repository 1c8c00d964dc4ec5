/*
 * Builds the replies that put a picture on screen, plus a menu of tricks that leads to them. Each
 * entry in the table pairs the wordings it reacts to with an answer, and the answer is either
 * drawn from the user's own money (card balance, latest saving) or fixed. Card questions share one
 * fallback: without a card that builds credit, the balance answer turns into the advert. Amounts
 * are kept in cents, with money out as negative numbers, so signs are flipped before they are
 * shown.
 */
import { sum } from '../../money/amounts';
import { spent } from '../figures/moved';
import { lastDays } from '../reading/periods';
import { ask, drawn, goTo, next, say, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/** What the card costs at first depends on the week's offer. */
const offers = [
  { amount: '3.99', number_of_discount_charges: 3 },
  { amount: '1.99', number_of_discount_charges: 1 },
  { amount: '5.99', number_of_discount_charges: 0 },
  undefined,
];
/**
 * One of the offers is undefined, so the drawing must cope without a subscription plan.
 */
const advert = ({ pick }: Talk) =>
  drawn('Shared::CreditBuilderCardUpsellImage', 'The credit builder card: build credit, do almost nothing.', {
    monthly_subscription_plan: pick(offers),
  });

function cardBalance(talk: Talk): Tale {
  const { money, cash, now } = talk;
  const card = money.builderCard;
  if (!card) return ['You have no card that builds credit yet. Funny you should mention it…', advert(talk)];
  // The week's total covers this card's account alone, and spent has already dropped excluded
  // payments. Charges of -1250 and -750 cents sum to -2000, which is negated below and shown as
  // 2000 cents going out.
  const week = spent(talk, lastDays(7, now)).filter(({ accountId }) => accountId === card.accountId);
  return [
    drawn('CreditBuilderCard::ShowBalance', `Credit Zaduzaz Card: ${cash(card.cents)}`, {
      payload: { balance: cash(card.cents), outgoing_this_week: cash(-sum(week)) },
    }),
  ];
}

/** The latest money that was put aside. */
function saved({ money, cash }: Talk): Tale {
  const pots = money.accounts.filter(({ nature }) => nature === 'savings').map(({ id }) => id);
  // Taking the first match gives the latest deposit because transactions run newest first. With no
  // savings account or no deposit this is undefined, and the picture is drawn without an amount.
  const latest = money.transactions.find(({ accountId, cents }) => cents > 0 && pots.includes(accountId));
  return [
    drawn('Shared::WalletDepositSuccessImage', 'You just saved!', {
      // The app sets the currency before it.
      transaction_amount: latest && cash(latest.cents).replace(/^\D+/, ''),
    }),
    { text: 'Somebody frame this.', quick_replies: next('savings', 'balance') },
  ];
}

/**
 * An entry in asked can be a pattern or a function that returns the answer itself, or undefined to
 * pass. "Left on my card" is claimed here only if the user has the builder card and no credit card
 * account, since otherwise the question could mean another card.
 */
export const showingOff: Record<string, Topic> = {
  cardBalance: {
    about: 'money',
    asked: [
      // The only card that they have here
      (talk, { gist }) =>
        talk.money.builderCard &&
        !talk.money.accounts.some(({ nature }) => nature === 'credit card') &&
        /\b(?:left|available|balance) (?:on|of) (?:my|the) card\b/.test(gist)
          ? cardBalance(talk)
          : undefined,
      /^(?!.*\b(?:cost|price|deposit)\b).*\b(?:available|balance|left|much|owed?)\b.*\b(?:fenu|builder) card\b|\b(?:fenu|builder) card balance\b/,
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
    // Where a label wouldn't fit its topic's pattern, ask gets a second text that does: "Its
    // balance" carries "builder card balance". Change a pattern above and these texts must still
    // match it.
    answer: () => ({
      text: 'Pick a trick. I’ve been practising.',
      quick_replies: [
        ask('What have you noticed?', 'insights'),
        ask('Budget progress'),
        ask('Weekend budget'),
        ask('How was my weekend?', 'weekend budget result'),
        ask('Budget rewind'),
        ask('Make a toast'),
        ask('My goals'),
        ask('I just saved money'),
        ask('My bills are in check', 'bills in check'),
        ask('The card that builds credit', 'builder card'),
        ask('Its balance', 'builder card balance'),
        ask('Pitch an idea'),
        say('Swipe my spends', 'PLAY_SPENDS'),
        say('Swipe my bills', 'PLAY_BILLS'),
      ],
    }),
  },
};
