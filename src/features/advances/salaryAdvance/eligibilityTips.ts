/** How somebody comes to be offered more, wherever they ask. */
export const HOW_TO_GET_MORE = [
  'There’s no magic formula, but these tips will make it more likely:',
  '📆 Pay your Fenu subscription and your advances on time',
  '🏦 Connect every bank account that you regularly spend from or get paid into',
  '📊 Set a budget, and stick to it',
  '💬 Talk to Fenu more, and stay on top of your balance',
].join('\n\n');
