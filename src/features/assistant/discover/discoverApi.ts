/*
 * Fetches the discovery items and turns the server's document into categories and setup flags.
 * Each raw item is checked and converted on its own, then the items are grouped by category and
 * given a title. The meta part is read separately and is required, so a document without it fails
 * as a whole.
 */
import { endpoint } from '@/api/endpoint';
import { flagOf, numberOf, recordOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import { type Document, type Raw, type RawResource, readList, UnfitAnswer } from '@/api/records';
import type { MessageInputTemplate } from '@/features/assistant/chat/state/chatState';
import type { DiscoverCategory, DiscoverItem, DiscoverMeta, DiscoverPageData } from './discoverRecords';
import { discoverStrings } from './discoverStrings';

/**
 * The server's own name for the category is carried along only until the titles are made;
 * `buildCategoryListItems` removes it from what reaches the store.
 */
type Item = DiscoverItem & { humanCategory?: string };

const toTemplate = (raw: Raw): MessageInputTemplate => ({
  prefix: textOf(raw.prefix) ?? null,
  placeholder: textOf(raw.placeholder) ?? null,
  keyboardType: textOf<NonNullable<MessageInputTemplate['keyboardType']>>(raw.keyboardType),
  autoCapitalize: textOf<NonNullable<MessageInputTemplate['autoCapitalize']>>(raw.autoCapitalize),
  autoComplete: textOf(raw.autoComplete),
  textContentType: textOf(raw.textContentType),
});

function toItem(raw: RawResource): Item {
  const categoryId = textOf(raw.category);
  const ctaText = textOf(raw.ctaText);
  // Refuses this one item: without a category it has no place, and without a label there is
  // nothing to press. A missing command is tolerated and becomes an empty text.
  if (!categoryId || !ctaText) throw new UnfitAnswer(`The discovery item ${raw.id} has no place or label`);
  const template = recordOf(raw.template);
  return {
    id: raw.id,
    categoryId,
    title: textOf(raw.title),
    description: textOf(raw.description),
    ctaText,
    command: textOf(raw.command) ?? '',
    postback: textOf(raw.postback),
    template: template && toTemplate(template),
    imageUrl: textOf(raw.imageUrl),
    isNew: flagOf(raw.recent),
    humanCategory: textOf(raw.humanCategory),
  };
}

/**
 * The item's own category name comes first, then the app's text, then the bare id. For "logout"
 * without a name, the search for `LOGOUT` gives "Logout". The type check matters because one entry
 * of the texts is an object.
 */
function titleOf({ categoryId, humanCategory }: Item): string {
  const known = Object.entries(discoverStrings).find(([name]) => name === categoryId.toUpperCase())?.[1];
  return humanCategory || (typeof known === 'string' ? known : categoryId);
}

/** The server's items of one category. */
export const buildCategoryListItems = (items: readonly Item[], wantedId: string): DiscoverItem[] =>
  items.filter(({ categoryId }) => categoryId === wantedId).map(({ humanCategory, ...item }) => item);

/** In the order of their first items. The title is that of the last one. */
function toCategories(items: readonly Item[]): DiscoverCategory[] {
  // A map keeps a key at its first place even when its value is set again. Items of savings,
  // logout, savings thus give the order savings, logout, with the title of the third item for
  // savings.
  const titles = new Map(items.map(item => [item.categoryId, titleOf(item)]));
  return [...titles].map(([id, title]) => ({ id, title, list: buildCategoryListItems(items, id) }));
}

function toMeta(meta: Document['meta']): DiscoverMeta {
  // Throwing makes the fetch fail, so the flags already in the store stay. Going on with empty
  // flags would make every category look not set up.
  if (!meta) throw new UnfitAnswer('The discovery items come without their meta');
  // The names in the meta are read with their dashes, unlike those of the items, which `toItem`
  // reads in camel case. Without this block every flag is undefined.
  const features = recordOf(meta['setup-features']) ?? {};
  return {
    profileCompletion: numberOf(meta['profile-completion']) ?? 0,
    setupFeatures: {
      wallet: flagOf(features.wallet),
      budget: flagOf(features.budget),
      bills: flagOf(features.bills),
      fenuPlus: flagOf(features['fenu-plus']),
    },
    setupPlusFeatures: {
      creditScore: flagOf(features['credit-score']),
      goals: flagOf(features.goals),
      autosave: flagOf(features['auto-save-settings']),
      dailyCash: flagOf(features['daily-cash']),
    },
  };
}

export const transformDiscoverItems = (document: Document): DiscoverPageData => ({
  categories: toCategories(readList(document, toItem)),
  meta: toMeta(document.meta),
});

export const discoverApi = {
  getDiscoverItems: () => endpoint(http.get<Document>('api/v1/discovery_items'), transformDiscoverItems),
};
