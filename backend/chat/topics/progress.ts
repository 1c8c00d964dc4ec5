/*
 * Tells how the current budget stands, as a line of text followed by a widget with the breakdown.
 * currentBudget decides the path: without a budget the answer is a single invitation to add an
 * income, otherwise its figures feed both the text and budgetAttributes.
 */
import { budgetAttributes } from '../../budget';
import { currentBudget } from '../../money/budget';
import { ask, goTo, HERE, plural, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/** How far the budget has come, in rings. Without a limit, all that comes in may go out. */
function progress({ money, cash }: Talk): Tale {
  const budget = currentBudget(money);
  if (!budget) {
    return {
      text: 'A budget needs an income to start from. Shall we add yours?',
      buttons: [goTo('Let’s do it', 'BudgetNoIncomeScreen')],
    };
  }
  // leftCents goes below zero once more is spent than the budget allows.
  const { leftCents, daysLeft } = budget;
  // Kept whole and spread into the widget below, where two fields are then settled: the id joins
  // person and budget start, so each new budget period gets its own, and a target of zero or none
  // gives way to all the money that came in.
  const attributes = budgetAttributes(HERE, money, budget);
  // The sign is turned for the overspent case, so -2500 reads as 2500 cents over and not as a
  // negative sum.
  return [
    leftCents < 0
      ? `You’re ${cash(-leftCents)} over. The rings and I are not angry, just disappointed.`
      : `${cash(leftCents)} left, and ${plural(daysLeft, 'day')} to go. Look, rings!`,
    {
      text: 'Budget breakdown',
      json_payload: {
        class: 'FenuBot::Messages::ChatMessages::Budget::BudgetProgressWidget',
        budget: {
          ...attributes,
          id: `${money.person.id}-${budget.start}`,
          targetAmount: attributes.targetAmount || attributes.moneyInTotal,
        },
      },
      buttons: [goTo('My budget', 'BudgetBreakdownScreen')],
      quick_replies: [ask('Where did it all go?'), ask('Upcoming bills', 'bills')],
    },
  ];
}

export const budgeting: Record<string, Topic> = {
  progress: {
    about: 'money',
    asked: [
      /\bbudget (?:progress|breakdown|rings?|status)\b|\bhow(?:s| is| are)? (?:\w+ )?(?:my|the) budget\b|\b(?:progress|breakdown) of my budget\b/,
    ],
    examples: `
      did i stick to my budget / did i stay within my budget _past / am i on budget / am i still on budget
      am i under budget / did i go over budget / did i blow my budget / have i gone over my budget
      have i kept to my budget / is my budget ok / how much is left in my budget / whats left in my budget
      how much budget is left / how much of my budget is left / how much of my budget have i used
      how much of my limit have i used / check my budget / show my budget / have i got any budget left
      do i have any budget left / how much have i got left in my budget / how far am i into my budget
      how close am i to my budget / have i got any budget left _time
    `,
    answer: progress,
  },
};
