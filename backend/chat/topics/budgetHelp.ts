/*
 * Answers complaints about the budget, and wishes for another one, with a line of text and a
 * button that leads into the app. Neither answer changes anything. The second looks at the
 * person's money just to learn whether a smart budget is still in use.
 */
import { hasSmartBudget } from '../../smartBudget';
import { goTo } from '../replies';
import type { Topic } from './topic';

/** Ways into the budget for those who don't look for them on its tab. */
export const budgetHelp: Record<string, Topic> = {
  budgetTrouble: {
    asked: [
      /\b(?:wrong|trouble|problem|issue)s? with (?:my|the) budget\b|\b(?:my|the) budget (?:is|looks|seems) (?:wrong|off|broken|incorrect)\b|\b(?:my|the) budget (?:doesnt|isnt|does not|is not) (?:look |seem )?(?:right|work|working|correct)\b|\bfix my budget\b/,
    ],
    answer: () => ({
      text: 'Budgets have moods, too. Tell me what’s wrong with yours.',
      buttons: [goTo('Pick the problem', 'BudgetSomethingWrongDrawer')],
    }),
  },
  budgetUpgrade: {
    asked: [/\b(?:old|smart) budget\b|\b(?:upgrade|replace) my budget\b/],
    // Whoever has the old kind is sent to the drawer for leaving it. For the others there is
    // nothing to replace, so the button opens the breakdown.
    answer: ({ money }) =>
      hasSmartBudget(money)
        ? {
            text: 'You still have one of my early works. The new ones follow your pay.',
            buttons: [goTo('What’s new?', 'DisableSmartBudgetDrawer')],
          }
        : {
            text: 'Yours is the latest model already.',
            buttons: [goTo('My budget', 'BudgetBreakdownScreen')],
          },
  },
};
