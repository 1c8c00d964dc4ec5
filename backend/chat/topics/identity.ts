/*
 * Answers requests to verify an identity with a button that opens the verification checklist and
 * another for the person's details.
 */
import { ask, goTo } from '../replies';
import type { Topic } from './topic';

export const identity: Record<string, Topic> = {
  identity: {
    examples: `
      verify me / verify my identity / i want to verify my identity / confirm my identity / prove who i am
      verify my email / confirm my email address / verify my phone number / verify my ssn
      what do you need to verify me / am i verified / upload my id / how do i verify my account
    `,
    // The answer takes nothing from the talk, so everybody gets the same single message, returned
    // as an object instead of a list.
    answer: () => ({
      text: 'Let’s make sure that you’re you. It takes a minute, and your social security number.',
      buttons: [
        goTo('Confirm it’s me', 'KYCVerificationChecklistScreen', {
          flow: 'credit_builder_card',
          stage: 'kyc_check',
        }),
        goTo('My details', 'EditUserScreen'),
      ],
      quick_replies: [ask('Is my data safe?', 'is my data safe')],
    }),
  },
};
