import { budgetAttributes } from '../../budget';
import { currentBudget } from '../../money/budget';
import { ask, goTo, HERE, plural, type Reply, type Talk } from '../replies';
import type { Topic } from './topic';

/** How far the budget has come, in rings. Without a limit, all that comes in may go out. */
function progress({ money, cash }: Talk): Reply[] {
  const budget = currentBudget(money);
  if (!budget) {
    return [
      {
        text: 'A budget needs an income to start from. Shall we add yours?',
        buttons: [goTo('Let’s do it', 'BudgetNoIncomeScreen')],
      },
    ];
  }
  const { leftCents, daysLeft } = budget;
  const attributes = budgetAttributes(HERE, money, budget);
  return [
    {
      text:
        leftCents < 0
          ? `You’re ${cash(-leftCents)} over. The rings and I are not angry, just disappointed.`
          : `${cash(leftCents)} left, and ${plural(daysLeft, 'day')} to go. Look, rings!`,
    },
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
    answer: progress,
  },
};
