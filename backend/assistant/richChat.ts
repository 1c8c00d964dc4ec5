/*
 * Answers two addresses, v1 with `:key` and v2 with `:id`, through one teller: it looks the id up
 * in a table, runs the storyteller found there on the caller's money and wraps the script as a
 * `rich_chat_flow`.
 */
import { type BackendModule, type Call, refuse } from '../backend';
import { type Money, moneyOf } from '../money/ledger/money';
import type { Script } from './flows/script';
import { showcase } from './flows/showcase';
import { budgetNews, spendiestDays, topMerchants } from './flows/stories';

type Storyteller = (call: Call, money: Money) => Script;

/** By their ids, and by the tiles that lead to them. */
const flows: Record<string, Storyteller> = {
  spendiest_days: spendiestDays,
  top_merchants: topMerchants,
  everything: showcase,
  underbudget: budgetNews,
  low_budget: budgetNews,
  overbudget: budgetNews,
};

/** Scripted conversations that the app plays by itself. */
export const richChat: BackendModule = backend => {
  const tell = (call: Call, name = '') => {
    // `Object.hasOwn` keeps inherited names such as `constructor` from passing as flows. Those,
    // unknown ids and the empty default end in a 404.
    if (!Object.hasOwn(flows, name)) throw refuse(404, { error: 'not_found' });
    const attributes = flows[name]!(call, moneyOf(backend, call.userId));
    return { data: { type: 'rich_chat_flow', id: name, attributes: { id: name, ...attributes } } };
  };
  return {
    'GET api/v1/rich_chat/flows/:key': call => tell(call, call.params.key),
    'GET api/v2/rich_chat/flows/:id': call => tell(call, call.params.id),
  };
};
