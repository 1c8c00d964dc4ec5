/*
 * Answers two requests about the card that builds credit: how to get it, and where it has got to.
 * Both go by `money.builderCard`: the first takes its presence as ownership, the second reads its
 * shipping record and checks the stages from the last back to the first. Nothing is ordered here;
 * the buttons lead to the screens for that.
 */
import { ask, goTo, type Reply, type Talk } from '../replies';
import type { Topic } from './topic';

const plans = ask('Which plans are there?', 'what plans do you have');
const mine = goTo('My card', 'SpendScreen');

function getCard({ money }: Talk): Reply {
  // The country comes before ownership, so outside the US the upsell is never offered, just a
  // question that leads to the waitlist.
  if (money.person.country !== 'US') {
    return {
      text: 'My card builds credit in the US, and only there. You and I will have to manage without.',
      quick_replies: [ask('Can I wait for it?', 'card waitlist'), plans],
    };
  }
  if (money.builderCard) return { text: 'You have one already. Greedy. I like it.', buttons: [mine] };
  return {
    text: 'A card that builds your credit score while you buy milk. A few questions, and it’s in the post.',
    buttons: [goTo('Get the card', 'CardUpsellModal')],
    quick_replies: [plans],
  };
}

function whereIsCard({ money, day }: Talk): Reply {
  const lost = ask('I lost my card', 'i lost my card');
  const shipping = money.builderCard?.shipping;
  // Having no card and having a card without a shipping record look the same here, because the
  // optional chaining gives undefined for both.
  if (!shipping) {
    return {
      text: 'I haven’t sent you one. If it’s the bank’s card that’s gone, say so, and we’ll hurry.',
      quick_replies: [lost, ask('Get your card', 'get the card')],
    };
  }
  // Checked before `hasArrived`: an activated card is in its owner's hands, and asking them to
  // look in the mailbox would make no sense.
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
  // With a posting date there is a range of days to promise; without one there is just the day it
  // is due out.
  return shipping.postedOn
    ? {
        text: `On its way! It should be with you between ${day(shipping.earliest)} and ${day(shipping.latest)}.`,
        buttons: [goTo('Where to?', 'CreditBuilderCardOnboardingCardShippedScreen')],
      }
    : { text: `It’s being made. It goes into the post on ${day(shipping.dueOutOn)}.`, buttons: [mine] };
}

export const builderCard: Record<string, Topic> = {
  getCard: {
    examples: `
      get the card / can i get the card / how do i get the card / i want your card / i want the fenu card
      sign up for the card / order the card / how do i order the card / finish setting up my card
      finish setup / apply for the card / i would like to have the card that builds credit
    `,
    answer: getCard,
  },
  whereIsCard: {
    examples: `
      where is my card / when will my card arrive / has my card been shipped / has my card been sent
      is my card in the post / track my card / when do i get my card / my card hasnt arrived yet
      how long does the card take / when is my card coming / is my card on its way / where is the card i ordered
      i am still waiting for my card
    `,

    answer: whereIsCard,
  },
};
