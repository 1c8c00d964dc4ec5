/*
 * Holds the building blocks that the chat flows share: the shape of a script, helpers that make
 * its messages, and the figures they show. A flow usually takes recentSpends, groups them with
 * ranked, and hands the groups or single transactions to merchantItems or wholeTransaction to get
 * what the app reads. Amounts stay in cents until they are written out.
 */
import { format, parseISO, subDays } from 'date-fns';
import type { Call } from '../../backend';
import { formatMoney, groupBy, sum } from '../../money/ledger/amounts';
import type { Money } from '../../money/ledger/money';
import { isSpent } from '../../money/ledger/pastBudget';
import type { Transaction } from '../../money/ledger/records';
import { toDay } from '../../money/ledger/schedule';
import { transactionResource } from '../../money/transactions';
import { pictureUrl } from '../../pictures';

/** One message of a flow, as it travels. */
export type Line = { type: string } & Record<string, unknown>;
/**
 * The entry_node and the targets of replies and quizzes are keys of nodes. They are plain strings,
 * so the compiler doesn't notice a target that has no node.
 */
export type Script = {
  chat_flow: { entry_node: string; nodes: Record<string, Line[]> };
  presentation: {
    background_color: string;
    background_image_url?: string;
    quick_reply_color?: string;
    quick_reply_background_color?: string;
  };
};

/**
 * The extra fields come last and so can replace the ones above as well as add to them.
 */
export const say = (text: string, more: object = {}): Line => ({
  type: 'chat_bubble',
  user: 'FENU',
  text,
  ...more,
});
/**
 * A reply with a node leads there, one without ends the chat: offer(['Show me', 'list'], ['Ouch'])
 * gives one of each.
 */
export const offer = (...replies: [text: string, toNode?: string][]) => ({
  quick_replies: replies.map(([text, to_node]) => (to_node ? { text, to_node } : { text, finish: true })),
});

export const cash = ({ person }: Money, cents: number) => formatMoney(cents, person.currency);
/** "December 23", or "23 December", on one line. */
export const dateIn = ({ person }: Money, day: string) =>
  format(parseISO(day), person.country === 'US' ? 'MMMM\u00a0d' : 'd\u00a0MMMM');

/** What was bought lately, newest first. Bills go out anyway. */
export function recentSpends(money: Money, days = 30): Transaction[] {
  // The first day itself is left out. On 2027-03-10 the limit is 2027-02-08, so 9 February to 10
  // March count, which is 30 days with today. Days are compared as text, which works because the
  // year comes first.
  const since = toDay(subDays(parseISO(money.today), days));
  return money.transactions.filter(each => isSpent(each) && each.day > since && !each.billId);
}

/**
 * The cents are the negated sum of the list, so spending is positive here although the
 * transactions in it are negative.
 */
export type Group = { key: string; cents: number; list: Transaction[] };

/** The largest first. */
export const ranked = (list: Transaction[], keyOf: (each: Transaction) => string): Group[] =>
  groupBy(list, keyOf)
    .map(group => ({ key: keyOf(group[0]!), cents: -sum(group), list: group }))
    .sort((a, b) => b.cents - a.cents);

/** The record as the app reads it, with its relations in their places. */
export function wholeTransaction(call: Call, money: Money, transaction: Transaction) {
  const { id, attributes, relations = {} } = transactionResource(call, money, transaction);
  // A relation that carries attributes is flattened into one object with its id; others stay as
  // they are. They are spread last below, so a relation wins over an attribute of the same name.
  const related = Object.entries(relations).map(([name, relation]) => [
    name,
    relation && 'attributes' in relation ? { id: relation.id, ...(relation.attributes as object) } : relation,
  ]);
  return { id, ...attributes, ...Object.fromEntries(related) };
}

/**
 * The amount is text with two decimals, 1250 cents being "12.50". The picture comes from the
 * group's first transaction, and is left undefined if that has no merchant.
 */
export const merchantItems = (call: Call, groups: Group[]) =>
  groups.map(({ key, cents, list }) => ({
    amount: (cents / 100).toFixed(2),
    name: key,
    full_size_image_url: list[0]?.merchant
      ? pictureUrl(call, `pictures/place-${list[0].merchant.key}.svg`)
      : undefined,
  }));
