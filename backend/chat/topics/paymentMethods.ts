/*
 * Answers questions about cards and payment methods with one fixed reply, whatever the user's
 * data, offering a card drawer inside the app and a page on the web. The page's button is exported
 * on its own, so other topics can offer the same link.
 */
import { ask, type Button, goTo, HOST } from '../replies';
import type { Topic } from './topic';

/** The web app's page, where a payment that has bounced can be made good, too. */
export const paymentMethodsPage: Button = {
  text: 'Payment methods',
  type: 'url',
  url: `http://${HOST}/profile/payment-methods`,
};

export const paymentMethods: Record<string, Topic> = {
  paymentMethods: {
    examples: `
      payment methods / my payment methods / show me my payment methods / change my payment method
      update my payment details / change the card you charge / use another card for my fenu plan
      link a debit card / i want to link my debit card / which card do you charge / which card is on file
      replace the card on file / the card on file has expired / i have a new debit card
      pay you with another card / how do i link a debit card / where do i update my payment card
    `,
    // Takes no talk, since nothing here depends on the user. The drawer is opened for both
    // purposes at once, plan and advances, matching what the text promises.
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
