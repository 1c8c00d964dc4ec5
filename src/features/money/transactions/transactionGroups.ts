/*
 * Turns transactions that are already grouped into rows for a breakdown, and prepares merchants
 * and other named items for lists. The group mappers share toListItem and take the name and icon
 * from the first transaction, so a group must hold transactions of one merchant or one category.
 */
import { groupItems } from '@/utils/lists';
import { transactionsDrilldownCopy } from './copy/transactionsCopy';
import { sumList } from './transactionLists';
import {
  createGeneralMerchant,
  type Merchant,
  type PostedTransaction,
  type Transaction,
} from './transactionRecords';

/** A merchant or a category with what was paid there. */
export type BreakdownListItem = {
  id: string;
  drilldownId: string;
  icon: string;
  title: string;
  subtitle: string;
  amount: number;
  emoji?: string;
  emojiBackgroundColor?: string;
  type?: string;
};

/**
 * The tuple demands at least one transaction, which is why group[0] is read below without a check.
 */
type Group = readonly [PostedTransaction, ...PostedTransaction[]];

const toListItem = ({ id, icon, name }: Merchant, group: Group): BreakdownListItem => ({
  id,
  drilldownId: id,
  icon,
  title: name,
  subtitle: transactionsDrilldownCopy.templates.TRANSACTION_COUNT(group.length),
  amount: sumList(group),
});

export const mapGroupToMerchantListItem = (group: Group) =>
  toListItem(group[0].merchant ?? createGeneralMerchant(group[0]), group);

export function mapGroupToCategoryListItem(group: Group): BreakdownListItem {
  const { category } = group[0];
  const { emoji, color, type } = category;
  return { ...toListItem(category, group), emoji, emojiBackgroundColor: color, type };
}

/** Those that the backend knows, by name. */
export function getUniqueMerchants(transactions: readonly Transaction[]): Merchant[] {
  const merchants = new Map<string, Merchant>();
  for (const { merchant } of transactions) {
    // The first record of an id wins. Made-up merchants are skipped.
    if (merchant && !merchant.isArtificial && !merchants.has(merchant.id)) {
      merchants.set(merchant.id, { ...merchant });
    }
  }
  // Lower case on both sides puts "apple" before "Zoo clinic".
  return [...merchants.values()].sort((a, b) => a.name.toLowerCase().localeCompare(b.name.toLowerCase()));
}

const groupItemsMethod = ({ name }: { name: string }) => name.charAt(0).toUpperCase();

/**
 * Object.entries yields digit keys first, in ascending order; letters follow in the order in which
 * groupItems holds them.
 */
export const groupByFirstCharacter = <T extends { name: string }>(items: readonly T[]) =>
  Object.entries(groupItems(items, groupItemsMethod)).map(([letter, data], sectionIdx) => ({
    id: letter,
    sectionIdx,
    description: letter,
    title: letter,
    data,
  }));
