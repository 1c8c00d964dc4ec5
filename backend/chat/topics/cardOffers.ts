/*
 * Tells people about the waitlist and the prize draw that go with the card. Asking about the list
 * only describes it and offers a button; somebody is put on it when the postback arrives and
 * `join` runs. Both steps read `money.cardWaitlist`, so the wording follows what has been done
 * already.
 */
import { ask, goTo, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

const plans = ask('Which plans are there?', 'what plans do you have');

/** The list is for those who can’t have the card yet. */
function offerWaitlist({ money }: Talk): Tale {
  // Cardholders are ruled out first, then people in the US, who can have the card at once. Only
  // those left have a reason to hear of the list.
  if (money.builderCard) return 'You’ve got the card. The line is behind you.';
  if (money.person.country === 'US') {
    return {
      text: 'No need to wait: where you live, you can have it now.',
      buttons: [goTo('Show me', 'CardUpsellModal')],
    };
  }
  return {
    text: money.cardWaitlist.isOn
      ? 'You’re on it already. I’ll shout as soon as there’s news.'
      : 'It only builds credit in the US for now, but there’s a list for people with taste.',
    buttons: [
      { text: 'About the card', type: 'app_navigation', action: { path: 'goto_card_waitlist_modal' } },
    ],
  };
}

/**
 * Leaves before `add()` when the person is on the list, so a second tap on the same button changes
 * nothing.
 */
function join({ money }: Talk): Tale {
  const { isOn, join: add } = money.cardWaitlist;
  if (isOn) return 'You’re on the list already. Joining twice doesn’t make it shorter, I’ve checked.';
  add();
  return [
    'You’re on the list! 🎉',
    { text: 'I’ll tell you as soon as the card can come to you.', quick_replies: [plans] },
  ];
}

/** What gets people interested in the card. */
export const cardOffers: Record<string, Topic> = {
  cardWaitlist: {
    asked: [/\bwait(?:ing )?list\b/],
    examples: `
      card waitlist / is there a waitlist for the card / put me on the waitlist / join the waitlist for the card
      add me to the waiting list / i want to wait for the card / tell me when the card comes to my country
    `,
    answer: offerWaitlist,
    postbacks: { ADD_TO_VORDA_WAITLIST: join },
  },
  prizeDraw: {
    examples: `
      prize draw / tell me about the prize draw
      what is the weekly prize draw / who won the prize draw
    `,

    answer: () => ({
      text: 'Five people win $100 each week, for doing what they do anyway: spending.',
      buttons: [goTo('How do I win?', 'CreditBuilderCardSpendPrizeDrawModal')],
    }),
  },
};
