/*
 * Answers one request with a fixed list of things to ask and a measure of how much of the app
 * somebody has set up. The list is built once, when the module loads, and is the same for
 * everybody. Only the features are worked out per request, from the person's money, savings and
 * rewards, and the completion is derived from them.
 */
import type { BackendModule } from '../backend';
import { hasCreditScore } from '../card/creditScore';
import { document, resource } from '../jsonApi';
import { checklistOf, currentBudget } from '../money/ledger/budget';
import { moneyOf } from '../money/ledger/money';
import { bookOf, isOpen } from '../saving/book';
import { rewardsOf } from '../saving/earning/payouts';

/**
 * The extra fields are spread last so that they can replace the defaults, as the bills item does
 * with recent.
 */
const item = (id: string, category: string, ctaText: string, command: string, fields: object = {}) =>
  resource('discovery-item', id, { category, ctaText, command, recent: false, ...fields });

const items = [
  item('balance', 'featured', '💰 How rich am I?', 'My balance', { humanCategory: 'Featured' }),
  item('roast', 'featured', '🔥 Roast me', 'Roast me', { postback: 'ROAST' }),
  item('afford', 'featured', '🍕 Can I afford pizza?', 'Can I afford 20 for pizza?', {
    template: { prefix: 'Can I afford', placeholder: '20 for pizza' },
  }),
  item('bills', 'featured', '🧾 What’s due next?', 'When is my next bill due?', { recent: true }),
  item('saved', 'savings', '🐷 How much have I saved?', 'How much have I saved?'),
];

/** What can be asked, and how far somebody has set up the app. */
export const discovery: BackendModule = backend => ({
  'GET api/v1/discovery_items': ({ userId }) => {
    const money = moneyOf(backend, userId);
    const { limit, bills } = checklistOf(money, currentBudget(money));
    const { goals, stashtips } = bookOf(backend, userId);
    // Some of these are plain values rather than booleans, such as the limit; the count below goes
    // by whether they are truthy.
    const features = {
      wallet: isOpen(backend, userId),
      budget: limit,
      bills,
      'fenu-plus': money.person.plan === 'subscribed',
      'credit-score': hasCreditScore(backend, money.person),
      goals: goals.length > 0,
      'auto-save-settings': stashtips.length > 0,
      'daily-cash': rewardsOf(backend, userId).claims.some(({ until }) => !until),
    };
    // With 2 of the 8 features set up, the completion travels as the text "0.25". A feature added
    // above changes the divisor by itself.
    const done = Object.values(features).filter(Boolean).length;
    return document(items, {
      profileCompletion: String(done / Object.keys(features).length),
      setupFeatures: features,
    });
  },
});
