import { goTo, human, type Reply, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

const manage = goTo('Manage my card', 'CreditBuilderCardManageScreen');
const noCard: Reply = {
  text: 'That takes a card of mine, and you don’t have one yet.',
  buttons: [goTo('Get the card', 'CreditBuilderCardOnboardingChecklistScreen')],
};

/** A page of the card, for those who have one. */
const leadTo = (text: string, button: string, route: string) => (talk: Talk) =>
  talk.money.builderCard ? { text, buttons: [goTo(button, route)] } : noCard;

/** How much can be spent, in their own figures. */
export function explainLimit({ money, cash }: Talk): Tale {
  const card = money.builderCard;
  if (!card) return [noCard];
  return [
    `Your limit is what you’ve put aside for the card: ${cash(card.depositCents)} in your security deposit.`,
    card.owedCents > 0
      ? `You’ve spent ${cash(card.owedCents)} of it, so ${cash(card.cents)} is left until the statement is paid.`
      : `You owe nothing, so all ${cash(card.cents)} of it can be spent.`,
    {
      text: 'Want a higher one? Add cash. That’s the whole trick.',
      buttons: [goTo('Add cash', 'CreditBuilderCardAddMoneyOptionsScreen')],
    },
  ];
}

/** What closing the account means, before anybody does it. */
export function explainClosing({ money, cash }: Talk): Tale {
  const card = money.builderCard;
  if (!card) return [noCard];
  return [
    'Sad, but fine. Closing it means: your statement gets paid, the card stops working, and what’s left goes back to your bank.',
    {
      text: `Right now that would be ${cash(Math.max(0, card.cents))}. The months in which you’ve paid on time stay in your credit history.`,
      buttons: [card.canBeClosedInApp ? manage : human],
    },
  ];
}

/** The plastic card, once: the number works from the first day. */
function orderPlastic({ money, day }: Talk): Tale {
  const card = money.builderCard;
  if (!card) return noCard;
  if (card.shipping) {
    return { text: 'It’s ordered already. One card, one pocket.', buttons: [goTo('My card', 'SpendScreen')] };
  }
  card.order();
  return {
    text: `Done! Your plastic is being made. It’ll be with you by ${day(card.latestArrival)}.`,
    buttons: [goTo('My card', 'SpendScreen')],
  };
}

export const cardSettings: Record<string, Topic> = {
  orderPlastic: {
    examples: `
      order my credit builder card / order my plastic card / send me the plastic card / i want the real card
      can i have a physical card / order a physical card / i only have the virtual card
      post me the plastic card / post me the plastic one / send the plastic one to my home
    `,

    answer: orderPlastic,
  },
  cardNumber: {
    examples: `
      show my card number / whats my card number / i need my card details / show me my card details
      what is the number of my fenu card / where do i find the cvv / show the cvv of my card
    `,
    answer: leadTo(
      'Your passcode first. I look away, promise.',
      'Show my card number',
      'CreditBuilderCardCardNumberScreen',
    ),
  },
  activateCard: {
    examples: `
      activate my card / how do i activate my card / my new card is here how do i activate it
      my card has arrived what now / i want to activate the card / switch on my new card
    `,
    answer: leadTo(
      'It’s here! You’ll need your passcode, and what’s printed on the plastic.',
      'Activate my card',
      'CreditBuilderCardActivateCardScreen',
    ),
  },
  setPin: {
    examples: `
      set my pin / set a pin for my card / choose a pin / i need a pin for my card / how do i set my pin
    `,

    asked: [/\b(?:set|choose|pick) (?:a|my|the) pin\b/],
    answer: leadTo(
      'Four digits. Not 1234. We’ve talked about this.',
      'Set my PIN',
      'CreditBuilderCardSetPinScreen',
    ),
  },
  changePin: {
    examples: `
      change my pin / change the pin of my card / i want another pin / i forgot my pin / i need a new pin
      how do i change my pin
    `,

    asked: [/\b(?:change|another|different|new|forgot) (?:(?:my|the|a) )?pin\b/],
    answer: leadTo('New number, same you.', 'Change my PIN', 'CreditBuilderCardChangePinScreen'),
  },
  unfreezeCard: {
    asked: [/\b(?:unfreeze|unblock|defrost)\b.*\bcard\b/],
    answer: ({ money }) =>
      money.builderCard
        ? {
            text: 'Found it? Good. One tap, and it’s warm again.',
            buttons: [goTo('Unfreeze my card', 'SpendScreen')],
          }
        : 'Your bank’s app can do that: it’s their card.',
  },
  changePasscode: {
    asked: [
      /\b(?:change|forgot(?:ten)?|reset|different|new) (?:(?:my|the|a) )?(?:fenu )?card(?:s| s)? (?:passcode|code)\b/,
      /\b(?:passcode|code) (?:of|for) (?:my|the) (?:fenu )?card\b/,
    ],
    answer: leadTo(
      'You’ll get a link by e-mail, and then you choose another one.',
      'Choose another passcode',
      'CreditBuilderCardPasscodeResetScreen',
    ),
  },
  payStatement: {
    // Without a card of ours it's a statement of somebody else's.
    asked: [
      ({ money }, { words }) =>
        money.builderCard && /\bpay\b.*\b(?:statement|(?:fenu|builder) card)\b/.test(words)
          ? {
              text: 'Autopay does that by itself, on time. You can pay by hand there, too.',
              buttons: [goTo('Pay my statement', 'CreditBuilderCardAutopaymentsScreen')],
            }
          : undefined,
    ],
  },
  linkBankToCard: {
    examples: `
      link a bank to my card / link my bank account to the card / add money to my card from my bank
      fill my card from my bank account / connect a bank account to the fenu card
    `,

    asked: [/\b(?:link|connect) (?:my|a) bank(?: account)? to (?:my|the) (?:fenu )?card\b/],
    answer: leadTo(
      'Then money gets onto your card for free. It takes some days, like everything that’s free.',
      'Link a bank',
      'CreditBuilderCardACHSetupScreen',
    ),
  },
};
