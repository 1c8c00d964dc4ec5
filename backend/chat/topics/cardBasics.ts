/*
 * Explains the card to people who may not have it yet: how it builds credit, what it pays back and
 * how the first money gets onto it. The texts are fixed, and what varies is the way onwards, which
 * depends on whether `money.builderCard` is there.
 */
import { ask, goTo, type Talk } from '../replies';
import type { Topic } from './topic';

/**
 * The second text is one of the examples of `getCard` in builderCard.ts, which is how a tap finds
 * its answer. Reword both together.
 */
const getCard = ask('Get your card', 'get the card');

/** What the credit-builder card is, before somebody has it. */
export const cardBasics: Record<string, Topic> = {
  howCardWorks: {
    examples: `
      how does your card work / how does the card build credit / how does the card help my score
      explain the card to me / what is a secured card / why do i have to move money to the card
      does the money i move get locked away / is the security deposit locked / what is the security deposit
    `,
    // The same for everybody, card or not, so it takes nothing from the talk.
    answer: () => ({
      text: 'You put some money aside, spend as much with the card, and the bureaus hear that you always pay. Four slides, then you’re an expert.',
      buttons: [
        goTo('About your future card', 'CardEducationDrawer', { educationTitle: 'setup_card_more_info' }),
      ],
      quick_replies: [getCard],
    }),
  },
  cardCashback: {
    examples: `
      do i get cashback on the card / how much cashback does the card give / does your card have cashback
      how does the cards cashback work / how much cashback have i earned with the card
    `,
    // The rate is the same for both; only the drawer differs, since somebody without a card has no
    // cashback of their own to look at.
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
    // The first payment happens once. Cardholders are therefore sent to the ordinary way of adding
    // cash, and the others choose a card for a top-up of 30. That amount is in whole dollars and
    // must match the "Thirty dollars" in the text.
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
            quick_replies: [getCard],
          },
  },
};
