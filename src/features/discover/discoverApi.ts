/*
 * Fetches the discovery items and reshapes the answer for the page: items grouped into titled
 * categories, and the progress figures from the document's meta. `transformDiscoverItems` runs
 * both halves on the same document, with `checkItem` applied to the items before they are grouped.
 */
import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { type Document, deserializeJsonList, readEach, UnfitAnswer } from '@/api/records';
import type { DiscoverCategory, DiscoverItem, DiscoverMeta, DiscoverPageData } from './discoverRecords';
import { discoverStrings } from './discoverStrings';

type RawItem = Omit<DiscoverItem, 'categoryId' | 'isNew'> & {
  category: string;
  humanCategory?: string | null;
  recent?: boolean | null;
};

function checkItem(raw: RawItem) {
  // An item needs a category to be grouped under and a text for its button; an empty string fails
  // like a missing one.
  if (typeof raw.category !== 'string' || !raw.category || !raw.ctaText)
    throw new UnfitAnswer(`The discovery item ${raw.id} has no place or label`);
  return raw;
}

function titleOf({ category, humanCategory }: RawItem): string {
  // The names are compared in capitals, so a category "abc" finds an entry "ABC". The server's own
  // title wins over it, and the bare category is the last resort.
  const known = Object.entries(discoverStrings).find(([name]) => name === category.toUpperCase())?.[1];
  return humanCategory || (typeof known === 'string' ? known : category);
}

/** The server's items of one category. */
export const buildCategoryListItems = (items: readonly RawItem[], categoryId: string): DiscoverItem[] =>
  items
    .filter(({ category }) => category === categoryId)
    .map(({ id, title, description, ctaText, command, postback, template, imageUrl, recent }) => ({
      id,
      categoryId,
      title,
      description,
      ctaText,
      command,
      postback,
      template,
      imageUrl,
      isNew: recent,
    }));

/** In the order of their first items. The title is that of the last one. */
function toCategories(items: readonly RawItem[]): DiscoverCategory[] {
  // A Map keeps a key at its first position while a later value replaces the earlier. Items of
  // categories a, b, a give a, then b, with a's title taken from the third item.
  const titles = new Map(items.map(item => [item.category, titleOf(item)]));
  return [...titles].map(([id, title]) => ({ id, title, list: buildCategoryListItems(items, id) }));
}

function toMeta(meta: Document['meta']): DiscoverMeta {
  if (!meta) throw new UnfitAnswer('The discovery items come without their meta');
  // Missing features leave the flags below undefined, whereas a missing meta throws.
  const features = meta['setup-features'] ?? {};
  // Text such as "0.5" becomes 0.5; a missing or unreadable value gives NaN, which turns into 0.
  return {
    profileCompletion: Number.parseFloat(meta['profile-completion']) || 0,
    setupFeatures: {
      wallet: features.wallet,
      budget: features.budget,
      bills: features.bills,
      fenuPlus: features['fenu-plus'],
    },
    setupPlusFeatures: {
      creditScore: features['credit-score'],
      goals: features.goals,
      autosave: features['auto-save-settings'],
      dailyCash: features['daily-cash'],
    },
  };
}

export const transformDiscoverItems = (document: Document): DiscoverPageData => ({
  categories: toCategories(readEach(deserializeJsonList<RawItem>(document, true), checkItem)),
  meta: toMeta(document.meta),
});

export const discoverApi = {
  getDiscoverItems: () => endpoint(http.get<Document>('api/v1/discovery_items'), transformDiscoverItems),
};
