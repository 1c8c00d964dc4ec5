import { goTo, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/** For whoever’s next pay can be had already. */
export const earlyPay = ({ money }: Talk) =>
  money.canGetPaidEarly ? [goTo('Get paid early', 'DirectDepositGetPaidEarlyScreen')] : [];

/** Until the first one has come, only whoever pays can still stop it. */
function standing(talk: Talk, isToStop: boolean): Tale {
  const { person, directDeposit } = talk.money;
  if (person.country !== 'US' || person.plan !== 'subscribed') {
    return 'Direct deposits come with a plan of mine, and only in the US for now.';
  }
  if (directDeposit === 'active') {
    return {
      text: 'A part of each paycheck goes straight to your Fenu card. What would you like to see?',
      buttons: [
        ...earlyPay(talk),
        goTo('Statements', 'DirectDepositStatementsScreen'),
        goTo('Edit or cancel it', 'DirectDepositEditScreen'),
      ],
    };
  }
  if (directDeposit === 'onboarding' || directDeposit === 'cancelled') {
    return {
      text: 'Have your pay land on your Fenu card: you’d get it earlier, and bigger advances with it.',
      buttons: [goTo('Set it up', 'DirectDepositPerksScreen')],
    };
  }
  return {
    text: isToStop
      ? 'No harm done, nothing has come yet. Tell whoever pays you to go on paying into your bank account, and that’s that.'
      : 'Your direct deposit is set up. Now it’s up to whoever pays you: the first one takes a payday or two.',
    buttons: [goTo('When will it come?', 'DirectDepositsInfoDrawer')],
  };
}

export const directDeposits: Record<string, Topic> = {
  stopDirectDeposit: {
    examples: 'cancel my direct deposit / stop my direct deposit',
    next: ['payday', 'human'],
    answer: talk => standing(talk, true),
  },
  directDeposit: {
    examples: `
      can my wages be paid onto the fenu card / pay my salary onto my card / direct deposit / direct deposits
      how do direct deposits work / can my wages go straight to my card / send my paycheck to my card
      can my employer pay me into fenu / switch my paycheck to fenu / how do i change what part of my wages is deposited
      how much of my paycheck goes to my card / direct deposit statements / wheres my direct deposit
      whats the routing number for direct deposit / account number for my direct deposit
    `,
    next: ['payday', 'human'],
    asked: [/^(?:can i )?get paid (?:\w+ )*earl/],
    answer: talk => standing(talk, false),
  },
};
