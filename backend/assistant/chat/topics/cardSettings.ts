/*
 * Answers requests about the credit builder card, mostly with a short text and a button to the
 * screen where the thing is done. Most answers go through withCard, which hands over the card if
 * there is one and otherwise explains that only this card can be managed here, followed by the
 * answer of getCard. leadTo builds on it for replies whose text and buttons never change, while
 * limit, closing and ordering work with the card's own figures. Ordering the plastic card is the
 * one answer here that calls for a change; the rest read and point the way.
 */
import { type Button, goTo, human, onlyLooking, paymentMethodsPage, type Tale, type Talk } from '../replies';
import { getCard } from './getCard';
import { statement } from './payments';
import type { Topic } from './topic';

const manage = goTo('Manage my card', 'CreditBuilderCardManageScreen');
/**
 * Used both under the explanation of the limit and by the topic of the same name, so the two lead
 * to one screen.
 */
const addCash = goTo('Add cash', 'CreditBuilderCardAddMoneyOptionsScreen');

/** For another bank's card, and for those who could have ours. */
const noCard = (talk: Talk): Tale => [
  {
    text: 'I can only do that with a card of mine, and you don’t have one. Your bank’s card is up to your bank, and the one that pays me is here.',
    buttons: [paymentMethodsPage],
  },
  getCard(talk),
];

/** Only who has the card can do anything with it. */
const withCard =
  (tell: (card: NonNullable<Talk['money']['builderCard']>, talk: Talk) => Tale) =>
  (talk: Talk): Tale =>
    talk.money.builderCard ? tell(talk.money.builderCard, talk) : noCard(talk);

/**
 * Returns an answer function, not a reply: the text and buttons are fixed when leadTo is called,
 * and whether there is a card is checked for each question. One buttons array serves all replies
 * of such an answer, so nobody should change it afterwards. The table below calls leadTo while the
 * module loads, so it and withCard have to be defined above it.
 */
const leadTo = (text: string, ...buttons: Button[]) => withCard(() => ({ text, buttons }));

/** How much can be spent, in their own figures. */
export const explainLimit = withCard((card, { cash }) => [
  `Your limit is what you’ve put aside for the card: ${cash(card.depositCents)} in your security deposit.`,
  card.owedCents > 0
    ? `You’ve spent ${cash(card.owedCents)} of it, so ${cash(card.cents)} is left until the statement is paid.`
    : `You owe nothing, so all ${cash(card.cents)} of it can be spent.`,
  { text: 'Want a higher one? Add cash. That’s the whole trick.', buttons: [addCash] },
]);

/** What closing the account means, before anybody does it. */
export const explainClosing = withCard((card, { cash }) => [
  'Sad, but fine. Closing it means: your statement gets paid, the card stops working, and what’s left goes back to your bank.',
  {
    text: `Right now that would be ${cash(Math.max(0, card.cents))}. The months in which you’ve paid on time stay in your credit history.`,
    buttons: [card.canBeClosedInApp ? manage : human],
  },
]);

/** The plastic card, once: the number works from the first day. */
const orderPlastic = withCard((card, { day }) => {
  const buttons = [goTo('My card', 'SpendScreen')];
  // A shipping record means the card has been ordered. This has to come before order(), or asking
  // twice would order twice.
  if (card.shipping) return { text: 'It’s ordered already. One card, one pocket.', buttons };
  card.order();
  // The arrival date is read after order() has run, so whatever ordering changes on the card is
  // already in the date told.
  return {
    text: `Done! Your plastic is being made. It’ll be with you by ${day(card.latestArrival)}.`,
    buttons,
  };
});

/**
 * Answers can be named directly here because withCard turns them into functions of the Talk alone.
 * The function under cardLimit's asked may decline by returning undefined: it speaks up only for
 * somebody with a card whose question starts with "how" or "whats" and mentions "my limit". So
 * "whats my limit" gets explainLimit from it, while "is my limit low" doesn't. In newCard the bare
 * word "chip" is enough to match.
 */
export const cardSettings: Record<string, Topic> = {
  orderPlastic: {
    examples: `
      order my credit builder card / send me the plastic card / post me the plastic one / i only have the virtual card
    `,
    answer: orderPlastic,
  },
  cardNumber: {
    examples: 'whats my card number / whats the number on my fenu card / whats the cvv on my card',
    answer: leadTo(
      'Your passcode first. I look away, promise.',
      goTo('Show my card number', 'CreditBuilderCardCardNumberScreen'),
    ),
  },
  activateCard: {
    examples: 'my card has arrived what now / my new card is here / switch on my new card',
    // Without a card, or with one that has no shipping record, the optional chain gives undefined
    // and the second branch runs. leadTo then does its own check, so somebody without a card gets
    // noCard and not a button to activate one. The extra (talk) is needed because leadTo returns a
    // function.
    answer: talk =>
      talk.money.builderCard?.shipping?.state === 'activated'
        ? { text: 'It’s active already. Go and buy some milk.', buttons: [goTo('My card', 'SpendScreen')] }
        : leadTo(
            'It’s here! You’ll need your passcode, and what’s printed on the plastic.',
            goTo('Activate my card', 'CreditBuilderCardActivateCardScreen'),
          )(talk),
  },
  setPin: {
    examples: 'choose a pin / pick a pin for my card',
    answer: leadTo(
      'Four digits. Not 1234. We’ve talked about this.',
      goTo('Set my PIN', 'CreditBuilderCardSetPinScreen'),
    ),
  },
  changePin: {
    examples: 'i forgot my pin / whats my pin / i want another pin / my pin doesnt work',
    answer: leadTo('New number, same you.', goTo('Change my PIN', 'CreditBuilderCardChangePinScreen')),
  },
  unfreezeCard: {
    asked: [/^(?:why is )?my card (?:is )?frozen\b|\b(?:unfreeze|unblock|unlock|defrost|found)\b.*\bcard\b/],
    answer: leadTo('Found it? Good. One tap, and it’s warm again.', goTo('Unfreeze my card', 'SpendScreen')),
  },
  changePasscode: {
    examples: 'i forgot the passcode of my card / my card passcode doesnt work',
    answer: leadTo(
      'You’ll get a link by e-mail, and then you choose another one.',
      goTo('Choose another passcode', 'CreditBuilderCardPasscodeResetScreen'),
    ),
  },
  payStatement: {
    examples: '_past statement / autopay / is autopay on / my card statement',
    // Three ways out: with the card, autopay and the current statement; without it, a wish to pay
    // gets onlyLooking, and anything else goes to statement. The pattern wants "pay" as a word of
    // its own, so "pay my card statement" matches but "is autopay on" doesn't, as there is no word
    // boundary inside "autopay".
    answer: (talk, { words }) =>
      talk.money.builderCard
        ? {
            text: 'Autopay pays your statement by itself, on time. You can pay by hand there, too.',
            buttons: [
              goTo('Autopay', 'CreditBuilderCardAutopaymentsScreen'),
              goTo('My statement', 'CreditBuilderCardCurrentStatementScreen'),
            ],
          }
        : // It's the statement of somebody else's card.
          /\bpay\b/.test(words)
          ? onlyLooking
          : statement(talk),
  },
  linkBankToCard: {
    examples: 'link a bank to my card / fill my card from my bank account',
    answer: leadTo(
      'Then money gets onto your card for free. It takes some days, like everything that’s free.',
      goTo('Link a bank', 'CreditBuilderCardACHSetupScreen'),
    ),
  },
  addCash: {
    examples: 'how do i get money onto my card / my card is empty / auto top up',
    answer: leadTo('From your bank it’s free, from a debit card it’s there at once.', addCash),
  },
  cardFees: {
    asked: [
      /\b(?:fenu|my|the|this|your) card\b.*\b(?:costing|fees?|interest)\b|\bpay for having\b|\bbuilder\b.*\bfees?\b|\b(?:cost|price) of (?:the |my )?(?:card|credit builder)\b|\b(?:fees?|interest)\b.*\b(?:fenu|my|the|this|your) card\b|\binterest on what i owe\b|^(?:does|do|is|will) .*\b(?:atm|cash out|topping up|top ?up)\b.*\b(?:charged?|cost|extra|fee)\b|\b(?:charge|cost|fee|free)\b.*\b(?:add cash|atms?|top ?up)\b|\b(?:it cost|pay (?:anything|extra)) (?:for|to) .*\bcard\b|\b(?:does|is) (?:fenu|my|the|this|your) (?:fenu )?card (?:cost|free)\b/,
    ],
    // Doesn't go through withCard, so those still deciding on a card hear the price, too. A
    // subscription held by the card has its price in cents, while the plan's prices are in whole
    // units and may be text: "5.00" becomes 100 * 5 = 500 for cash. The amount is used only if
    // previous_price is null or undefined, so a previous price of 0 would count. The fixed charges
    // are in cents as well, 250 and 30.
    answer: ({ cash, subscription: { isHeldByCard, title, cents, duration, cardPlan } }) => [
      isHeldByCard
        ? `Your card comes with ${title}, for ${cash(cents)} a ${duration}.`
        : `My card comes with ${cardPlan.user_friendly_name}, for ${cash(100 * Number(cardPlan.previous_price ?? cardPlan.amount))} a month.`,
      `There’s no annual fee on top, no late fee and no interest. Cash from a machine costs ${cash(250)}, and money that is to be on it at once 1 % and ${cash(30)}.`,
      'What another bank’s card costs, only that bank can tell.',
    ],
  },
  cardLimit: {
    examples: 'why is my card limit so low / how much deposit do i have',
    asked: [
      (talk, { words }) =>
        talk.money.builderCard && /^(?:how|whats)\b.*\bmy limit\b/.test(words)
          ? explainLimit(talk)
          : undefined,
    ],
    answer: explainLimit,
  },
  closeCard: { examples: 'close my card', answer: explainClosing },
  newCard: {
    examples:
      'my card is broken / my card is cracked / my card snapped / my card is bent / my card is worn out / my card expired / my card got damaged / the chip of my card is damaged',
    asked: [/\b(?:my|the) card\b.*\b(?:bent|broken|crack\w*|damaged|expir\w+|snapped|worn out)\b|\bchip\b/],
    answer: leadTo(
      'Worn out by all that milk? Tell me what’s wrong with it, and another one is on its way.',
      goTo('Replace my card', 'CreditBuilderCardReasonForReplacementCardScreen'),
    ),
  },
  manageCard: {
    examples: 'put my card in apple pay / add my card to google pay / my card settings',
    answer: leadTo('All that your card can do is on one page.', manage),
  },
};
