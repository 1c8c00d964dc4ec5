import { ask, goTo, open, type Reply, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

const plans = ask('Which plans are there?', 'what plans do you have');
const toCard = ask('Get your card', 'get the card');
const mine = goTo('My card', 'SpendScreen');

export function getCard({ money }: Talk): Reply {
  if (money.person.country !== 'US') {
    return {
      text: 'My card builds credit in the US, and only there. You and I will have to manage without.',
      quick_replies: [ask('Can I wait for it?', 'card waitlist'), plans],
    };
  }
  if (money.builderCard) return { text: 'You have one already. Greedy. I like it.', buttons: [mine] };
  return {
    text: 'A card that builds your credit score while you buy milk. A few questions, no credit check, and it’s in the post.',
    buttons: [goTo('Get the card', 'CardUpsellModal')],
    quick_replies: [plans],
  };
}

function whereIsCard({ money, day }: Talk): Reply {
  const lost = ask('I lost my card', 'i lost my card');
  const shipping = money.builderCard?.shipping;
  if (!shipping) {
    return {
      text: 'I haven’t sent you one. If it’s the bank’s card that’s gone, say so, and we’ll hurry.',
      quick_replies: [lost, toCard],
    };
  }
  if (shipping.state === 'activated') {
    return {
      text: 'It’s with you: you’ve activated it. Try the other jacket.',
      buttons: [mine],
      quick_replies: [lost],
    };
  }
  if (shipping.hasArrived) {
    return {
      text: `It should have been in your mailbox by ${day(shipping.latest)}. Bright blue envelope, hard to miss.`,
      buttons: [goTo('And now?', 'CreditBuilderCardOnboardingCardDeliveredScreen')],
    };
  }
  return shipping.postedOn
    ? {
        text: `On its way! It should be with you between ${day(shipping.earliest)} and ${day(shipping.latest)}.`,
        buttons: [goTo('Where to?', 'CreditBuilderCardOnboardingCardShippedScreen')],
      }
    : { text: `It’s being made. It goes into the post on ${day(shipping.dueOutOn)}.`, buttons: [mine] };
}

/** The list is for those who can’t have the card yet. */
function offerWaitlist(talk: Talk): Tale {
  const { person, cardWaitlist } = talk.money;
  if (person.country === 'US') return getCard(talk);
  return {
    text: cardWaitlist.isOn
      ? 'You’re on it already. I’ll shout as soon as there’s news.'
      : 'It only builds credit in the US for now, but there’s a list for people with taste.',
    buttons: [open('About the card', 'goto_card_waitlist_modal')],
  };
}

function join({ money }: Talk): Tale {
  const { isOn, join: add } = money.cardWaitlist;
  if (isOn) return 'You’re on the list already. Joining twice doesn’t make it shorter, I’ve checked.';
  add();
  return [
    'You’re on the list! 🎉',
    { text: 'I’ll tell you as soon as the card can come to you.', quick_replies: [plans] },
  ];
}

/** The card that builds credit, for those who may want it. */
export const gettingCard: Record<string, Topic> = {
  getCard: {
    examples: 'is there a credit check / finish setting up my card / finish setup',
    answer: getCard,
  },
  whereIsCard: {
    called: 'my card',
    examples: `
      when will my card arrive / has my card been shipped / is my card in the post / track my card
      when do i get my card / my card hasnt arrived yet / how long does the card take / is my card on its way
      where is the card i ordered / i am still waiting for my card / where is my new card
      where is the card you sent me
    `,
    asked: [/\bcard\b.*\b(?:arriv\w+|going to come|in the post|on its way|shipped)\b/],
    answer: whereIsCard,
  },
  howCardWorks: {
    examples: `
      how does your card work / how does the credit builder work / how does the card build credit
      how does the card help my score / explain the card to me / what is a secured card
      why do i have to move money to the card / does the money i move get locked away / is the security deposit locked
    `,
    answer: () => ({
      text: 'You put some money aside, spend as much with the card, and the bureaus hear that you always pay. Four slides, then you’re an expert.',
      buttons: [
        goTo('About your future card', 'CardEducationDrawer', { educationTitle: 'setup_card_more_info' }),
      ],
      quick_replies: [toCard],
    }),
  },
  cardCashback: {
    examples: `
      do i get cashback on the card / how much cashback does the card give / does your card have cashback
      how does the cards cashback work / how much cashback have i earned with the card
    `,
    asked: [/\bcashback\b.*\bcard\b|\bcard\w*\b.*\bcashback\b/],
    answer: ({ money }: Talk) => ({
      text: 'A dollar for every hundred you spend in a month. It’s not yacht money. It’s milk money, from milk.',
      buttons: [
        money.builderCard
          ? goTo('My cashback', 'CreditBuilderCardCashbackDrawerActive')
          : goTo('Shift bills, save cash', 'CreditBuilderCardCashbackDrawerOnboarding'),
      ],
    }),
  },
  firstMoney: {
    examples: `
      which card pays for the first money on the card / choose how to pay for my new card
      choose the payment method for my new card / pay for the security deposit with another card
    `,
    answer: ({ money }: Talk) =>
      money.builderCard
        ? {
            text: 'That’s done. From now on you choose each time you add cash.',
            buttons: [goTo('Add cash', 'CreditBuilderCardAddMoneyOptionsScreen')],
          }
        : {
            text: 'Thirty dollars is a good start. Which card shall suffer?',
            buttons: [
              goTo('Choose a card', 'CreditBuilderCardChoosePaymentMethodDrawer', {
                topupAmount: 30,
                isMainCardSelectedByDefault: true,
                skipSuccessScreen: true,
              }),
            ],
            quick_replies: [toCard],
          },
  },
  cardWaitlist: {
    asked: [/\bwait(?:ing )?list\b/],
    examples: 'i want to wait for the card / tell me when the card comes to my country',
    answer: offerWaitlist,
    postbacks: { ADD_TO_VORDA_WAITLIST: join },
  },
  prizeDraw: {
    examples: `
      prize draw / tell me about the prize draw / what is the weekly prize draw / who won the prize draw
    `,
    answer: () => ({
      text: 'Five people win $100 each week, for doing what they do anyway: spending.',
      buttons: [goTo('How do I win?', 'CreditBuilderCardSpendPrizeDrawModal')],
    }),
  },
};
