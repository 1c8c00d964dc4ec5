/*
 * Answers questions about paying for the plan: when it is billed, how to return to it and which
 * card is charged. The flags of `talk.subscription` choose the reply, and they are tested in a
 * fixed order. Whoever has left is sent through `comeBack`, which adds the discount only while one
 * is offered, and whoever never had a plan is shown the comparison.
 */
import { ask, goTo, next, paymentMethodsPage, type Tale, type Talk } from '../replies';
import { compare, leaving, price } from './plan';
import type { Topic } from './topic';

/** For whoever has left the paid tier, with what they are offered to return. */
export const comeBack = ({ money, subscription }: Talk, text: string): Tale => ({
  text,
  buttons: [
    ...(subscription.isOffered ? [goTo('Three months for one', 'DiscountedPlusScreen')] : []),
    // Over the bank, where it isn't linked any more.
    goTo(
      'Come back',
      money.accounts.length > 0 ? 'PlusResubscribeUpsell' : 'DisconnectedPlusResubscribeUpsell',
    ),
  ],
  quick_replies: next('menu'),
});

export const billing: Record<string, Topic> = {
  billingDay: {
    examples: `
      when will you bill me next / when do you take money for plus / when is my next fenu payment
      when do i pay for plus next / when does my plan renew / my renewal date / can you charge me _time / bill me _time
      i want to pay for plus on another day / change the date of my fenu payment / which day do you bill me
      my billing cycle
    `,
    answer(talk) {
      const { isActive, isOverdue, isLeaving, hasLeft, nextBillingDay } = talk.subscription;
      // The billing day is named for active plans only. Overdue and leaving ones get `price`
      // instead, and that test stands before `hasLeft` so that a plan which is still ending isn't
      // spoken of as gone.
      if (isActive) {
        return {
          text: `I’ll bill you on ${talk.day(nextBillingDay)}. If payday suits you better, so be it.`,
          buttons: [goTo('Change my billing day', 'PlusEditBillingDateScreen')],
          quick_replies: next('payday'),
        };
      }
      if (isOverdue || isLeaving) return price(talk);
      if (hasLeft) return comeBack(talk, 'No more bills: you’ve left Plus. Not that I’m counting the days.');
      return { text: 'I have nothing to bill you for. Enjoy it while it lasts.', buttons: [compare] };
    },
  },
  comingBack: {
    examples: `
      resubscribe / i want to resubscribe / come back to plus / i want plus back / rejoin plus / reactivate my plan
      i want to return to plus / can i have plus again / how do i get plus back / do you have a discount
      is there a discount for plus / any offers for plus / special offer / is there a deal on plus
    `,
    answer(talk) {
      const { isLeaving, hasLeft, isOffered } = talk.subscription;
      // Somebody who is leaving still has the plan, so they hear about that before any invitation
      // to return.
      if (isLeaving) return leaving(talk);
      // An offer is enough by itself, so a user with a discount waiting sees it even if `hasLeft`
      // is false.
      if (hasLeft || isOffered)
        return comeBack(talk, 'You and me, like in the old days? I kept your seat warm.');
      return { text: 'No deals today. But I can tell you what the plans do.', buttons: [compare] };
    },
  },
  paymentMethods: {
    examples: `
      payment methods / show me my payment methods / which card do you charge / which card is on file
      the card on file has expired / i have a new debit card / add a card / where do i change my card
    `,
    // The answer doesn't depend on the subscription. Both purposes are passed along, so that one
    // linked card serves the plan and the advances as the text says.
    answer: () => ({
      text: 'One card can pay for your plan and catch your advances. Shall we?',
      buttons: [
        goTo('Link a debit card', 'CardLinkDrawer', {
          cardLinkPurpose: ['subscription', 'cash_advance'],
          cardLinkingIntent: 'add_new',
          onSuccessNavigation: { pop: true },
        }),
        paymentMethodsPage,
      ],
      quick_replies: [ask('Which plans are there?', 'what plans do you have')],
    }),
  },
};
