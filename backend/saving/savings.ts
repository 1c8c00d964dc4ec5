/*
 * Serves the stashtips and goals of a user, and carries out the weekly collections that stashtips
 * ask for. Both kinds of record live in the user's book, which the routes read through `bookOf`
 * and change in place, calling `tell` after each change to a stashtip or goal. Collections run
 * from a job: when it ends, the sums due are worked out by `dueBy`, added to the book, and the
 * next job is planned. The forecast of pending saves uses the same `dueBy`, so it follows the same
 * rules as the real collection. Photos for goals are searched here too.
 */
import { subDays } from 'date-fns';
import { type Backend, type BackendModule, type Call, open, refuse } from '../backend';
import { whenJobEnds } from '../jobs';
import { document, type Resource, resource } from '../jsonApi';
import { decimal, formatMoney } from '../money/ledger/amounts';
import { type MerchantKey, merchants } from '../money/ledger/merchants';
import { isExcluded, moneyOf } from '../money/ledger/money';
import type { Transaction } from '../money/ledger/records';
import { toDay } from '../money/ledger/schedule';
import { transactionResource } from '../money/transactions';
import { appButton, escaped, page } from '../pages';
import { people } from '../people';
import { iconOf, photos, pictureUrl } from '../pictures';
import { addCollections, bookOf, COLLECTION, planCollection, tell } from './book';
import type { Goal } from './records';
import {
  COLLECTED_ON,
  collectionsOf,
  nextCollection,
  type Stashtip,
  type StashtipKind,
  stashtipNames,
} from './stashtips';

/**
 * `amount` is in whole units of the currency, not in cents, and null where no sum is suggested.
 */
type Template = {
  name: string;
  group: string;
  description: string;
  amount: number | null;
  picture: keyof typeof photos;
};

/**
 * The keys serve as ids of the templates, and goals store them, so renaming one would cut existing
 * goals off from their template. `own` has to stay, as it stands in for ids that are not found.
 */
const templates: Record<string, Template> = {
  'rainy-day': {
    name: 'Rainy day fund',
    group: 'Just in case',
    description: 'For broken boilers, flat tires and other surprises.',
    amount: 500,
    picture: 'umbrella',
  },
  'fuck-up': {
    name: 'Three months off',
    group: 'Just in case',
    description: 'What you need to live on when the pay stops. Sleep better.',
    amount: 3_000,
    picture: 'sofa',
  },
  holiday: {
    name: 'A proper vacation',
    group: 'Treat yourself',
    description: 'Sun, sea, and nobody’s emails.',
    amount: 1_200,
    picture: 'beach',
  },
  concert: {
    name: 'Concert tickets',
    group: 'Treat yourself',
    description: 'Front row. Earplugs included.',
    amount: 180,
    picture: 'concert',
  },
  presents: { name: 'Presents', group: 'Treat yourself', description: '', amount: 250, picture: 'present' },
  home: {
    name: 'A place of my own',
    group: 'Big plans',
    description: 'It starts with a deposit. Yours starts today.',
    amount: 10_000,
    picture: 'house',
  },
  car: {
    name: 'Wheels',
    group: 'Big plans',
    description: 'Two of them, or four.',
    amount: 4_000,
    picture: 'car',
  },
  own: {
    name: 'Something else',
    group: 'Big plans',
    description: 'Your goal, your name for it.',
    amount: null,
    picture: 'stars',
  },
};

const photoPath = (name: string) => `pictures/photo-${name}.svg`;

/** Stashtips, which put money aside by themselves, and the goals that it is for. */
export const savings: BackendModule = backend => {
  const { find } = people(backend);

  // Catches up on each collection time that has passed since the last one, not just the latest.
  // With `collectedAt` on Wednesday 10 March and the clock at 30 March, the loop runs for 11, 18
  // and 25 March. The book needs its `collectedAt` by the time the job ends.
  whenJobEnds(backend, COLLECTION, ({ userId }: { userId: string }) => {
    const { collectedAt } = bookOf(backend, userId);
    const now = backend.now();
    for (let at = nextCollection(new Date(collectedAt!)); at <= now; at = nextCollection(at)) {
      // What is due is worked out afresh for each date, so that every week is judged by its own
      // purchases and bank balance.
      addCollections(backend, userId, at, dueBy(backend, userId, at).collections);
    }
    // Planned after the loop, so one job follows, however many weeks were caught up on.
    planCollection(backend, userId);
  });

  const stashtipResource = (call: Call, { id, kind, factor, cents, merchantId, isPaused }: Stashtip) => {
    // Stashtips store the id "merchant-dripDrop", while `merchants` is keyed by "dripDrop". A
    // stashtip without a merchant, or with one that is not known, answers null when the merchant
    // is asked for.
    const key = merchantId?.replace('merchant-', '') as MerchantKey | undefined;
    const merchant = key && merchants[key];
    return resource(
      'auto-save-setting',
      id,
      {
        category: kind,
        dayOfWeek: COLLECTED_ON,
        adjustmentFactor: factor,
        state: isPaused ? 'paused' : 'active',
        amount: cents === undefined ? null : decimal(cents),
        amountFormatted: cents === undefined ? null : formatMoney(cents, find(call.userId)!.currency),
      },
      call.query.include === 'merchant'
        ? {
            merchant: merchant
              ? resource('merchant', merchantId!, {
                  name: merchant.name,
                  icon: iconOf(call, { merchant: { ...merchant, key: key! }, category: { id: '8' } }),
                })
              : null,
          }
        : undefined,
    );
  };

  const templateResource = (call: Call, id: string) => {
    // An id without a template gets the words and picture of `own`, but the answer still carries
    // the id that was asked for.
    const { name, group, description, amount, picture } = templates[id] ?? templates.own!;
    return resource('goal-template', id, {
      name,
      description,
      category: 'default',
      humanCategory: group,
      amount: amount && decimal(amount * 100),
      endAt: null,
      imageUrl: pictureUrl(call, photoPath(picture)),
    });
  };
  // A picture may be a full web address, which is sent as it is, or a path of this backend, which
  // `pictureUrl` has to complete for the caller.
  const goalResource = (call: Call, { id, name, amount, endAt, picture, template }: Goal) =>
    resource(
      'goal',
      id,
      {
        name,
        amount: amount ?? null,
        endAt: endAt ?? null,
        imageUrl: /^https?:/.test(picture) ? picture : pictureUrl(call, picture),
      },
      { goalTemplate: templateResource(call, template) },
    );

  // Checks what was sent and returns the fields, without touching the book. Both adding and
  // changing rely on this: it throws before anything has been stored.
  const changeStashtip = ({ body }: Call): Omit<Stashtip, 'id' | 'isPaused'> => {
    const sent = body.data?.attributes ?? {};
    // `Object.hasOwn` looks at the four kinds alone, so an inherited name such as "toString" is
    // refused as well.
    if (!Object.hasOwn(stashtipNames, String(sent.category)))
      throw refuse(422, { error: 'unknown_category' });
    const kind = sent.category as StashtipKind;
    const cents = Math.round(Number(sent.amount) * 100);
    // A missing amount turns into NaN, for which `cents > 0` is false. Writing `cents <= 0`
    // instead would let it through.
    if ((kind === 'merchant_save' || kind === 'fixed_amount') && !(cents > 0)) {
      throw refuse(422, { errors: [{ field: 'amount', code: 'invalid' }] });
    }
    // A factor that is missing, zero or not a number becomes 1. `cents` is left out altogether
    // unless it is positive, as a round up or smart save works without it.
    return {
      kind,
      factor: Number(sent.adjustment_factor) || 1,
      ...(cents > 0 && { cents }),
      ...(kind === 'merchant_save' && { merchantId: String(sent.merchant_id) }),
    };
  };
  // Unlike stashtips, goals keep their amount as text in whole units: 1200 is stored as "1200.00".
  // A missing or zero amount means a goal without a sum. The template is not among these fields,
  // so it cannot be changed later.
  const changeGoal = ({ body }: Call) => {
    const sent = body.data?.attributes ?? {};
    if (!String(sent.name ?? '').trim()) throw refuse(422, { errors: [{ field: 'name', code: 'blank' }] });
    return {
      name: String(sent.name),
      amount: sent.amount ? Number(sent.amount).toFixed(2) : undefined,
      endAt: sent.end_at ?? undefined,
      picture: String(sent.image_url || photoPath('stars')),
    };
  };
  // The list handed in is the caller's own, so the id of somebody else's record ends in the same
  // 404 as one that does not exist.
  const own = <Item extends { id: string }>(list: Item[], { params }: Call) => {
    const item = list.find(({ id }) => id === params.id);
    if (!item) throw refuse(404, { error: 'not_found' });
    return item;
  };
  // Goes by the highest number in use and not by the length, since records can be removed: with
  // tips 1 and 3 left, the next is 4. The 0 makes the first one 1. Reading the part after the last
  // hyphen lets user ids contain hyphens, but ids have to end in a number.
  const newId = (list: { id: string }[], userId: string, kind: string) =>
    `${userId}-${kind}-${Math.max(0, ...list.map(({ id }) => Number(id.split('-').at(-1)))) + 1}`;
  const pause =
    (isPaused: boolean) =>
    ({ userId }: Call): undefined => {
      // Sets all stashtips alike, so one that was paused before `pause_all` runs again after
      // `unpause_all`.
      for (const stashtip of bookOf(backend, userId).stashtips) stashtip.isPaused = isPaused;
      tell(backend, userId);
    };

  return {
    'GET api/v1/saving/auto_save_settings': call =>
      document(bookOf(backend, call.userId).stashtips.map(each => stashtipResource(call, each))),
    'POST api/v1/saving/auto_save_settings': call => {
      const { userId } = call;
      const { stashtips, collectedAt } = bookOf(backend, userId);
      const added = { id: newId(stashtips, userId, 'tip'), isPaused: false, ...changeStashtip(call) };
      stashtips.push(added);
      // Needed just for a book that has no `collectedAt`; from then on the job plans its own
      // successor. Planning at each new stashtip would be one plan too many.
      if (!collectedAt) planCollection(backend, userId);
      tell(backend, userId);
      return document(stashtipResource(call, added));
    },
    'PUT api/v1/saving/auto_save_settings/:id': call => {
      const stashtip = own(bookOf(backend, call.userId).stashtips, call);
      // The stashtip is changed in place and keeps its id, its pause and any field that was not
      // returned, such as `cents` when no amount was sent.
      Object.assign(stashtip, changeStashtip(call));
      tell(backend, call.userId);
      return document(stashtipResource(call, stashtip));
    },
    'DELETE api/v1/saving/auto_save_settings/:id': call => {
      const book = bookOf(backend, call.userId);
      const removed = own(book.stashtips, call);
      book.stashtips = book.stashtips.filter(each => each !== removed);
      tell(backend, call.userId);
    },
    'PATCH api/v1/saving/auto_save_settings/pause_all': pause(true),
    'PATCH api/v1/saving/auto_save_settings/unpause_all': pause(false),

    'GET api/v1/saving/pending_auto_saves': call => {
      // This time still lies ahead, so `dueBy` goes by the money as it stands now, and the total
      // may grow with further purchases until then.
      const at = nextCollection(backend.now());
      const { collections, money } = dueBy(backend, call.userId, at);
      // One entry for each kind is enough, because `collectionsOf` has already added up stashtips
      // of the same kind.
      return Object.fromEntries(
        collections.map(({ kind, cents, purchases }) => [
          kind,
          {
            total: decimal(cents),
            date: toDay(at),
            transactions: [...money.transactions, ...money.pending]
              .filter(({ id }) => purchases.includes(id))
              .map(each => ({ transaction: flat(transactionResource(call, money, each)) })),
          },
        ]),
      );
    },

    'GET api/v1/saving/goal_templates': call =>
      document(Object.keys(templates).map(id => templateResource(call, id))),
    'GET api/v1/saving/goals': call =>
      document(bookOf(backend, call.userId).goals.map(goal => goalResource(call, goal))),
    'POST api/v1/saving/goals': call => {
      const { goals } = bookOf(backend, call.userId);
      const template = String(call.body.data?.attributes?.saving_goal_template_id);
      const goal = { id: newId(goals, call.userId, 'goal'), template, ...changeGoal(call) };
      goals.push(goal);
      tell(backend, call.userId);
      return document(goalResource(call, goal));
    },
    'PUT api/v1/saving/goals/:id': call => {
      const book = bookOf(backend, call.userId);
      // The old goal comes first, so its id and template survive. The fields of `changeGoal` are
      // there even when undefined, so leaving out the amount or the end clears it.
      const changed = { ...own(book.goals, call), ...changeGoal(call) };
      // The changed goal is a new object, so it has to replace the old one in the list, and it
      // moves to the end.
      book.goals = [...book.goals.filter(({ id }) => id !== changed.id), changed];
      tell(backend, call.userId);
      return document(goalResource(call, changed));
    },
    'DELETE api/v1/saving/goals/:id': call => {
      const book = bookOf(backend, call.userId);
      const removed = own(book.goals, call);
      book.goals = book.goals.filter(each => each !== removed);
      tell(backend, call.userId);
    },

    'GET api/v1/saving/lock': ({ userId }) => ({ enabled: Boolean(bookOf(backend, userId).isLocked) }),
    'PATCH api/v1/saving/lock/enable': ({ userId }) => {
      bookOf(backend, userId).isLocked = true;
    },
    'PATCH api/v1/saving/lock/disable': ({ userId }) => {
      bookOf(backend, userId).isLocked = false;
    },

    'GET api/v1/unsplash/search': call => {
      const words = (call.query.keyword ?? '').toLowerCase().trim();
      // The keyword has to occur as a whole in the name and tags joined together, so two words
      // match only where they stand side by side. Without a usable `per_page`, at most 16 photos
      // are returned.
      return Object.entries(photos)
        .filter(([name, { words: tags }]) => `${name} ${tags}`.includes(words))
        .slice(0, Number(call.query.per_page) || 16)
        .map(([name, { by, look }]) => ({
          id: name,
          width: 400,
          height: 300,
          color: look[1],
          description: name,
          image_url: pictureUrl(call, photoPath(name)),
          thumbnail_url: pictureUrl(call, photoPath(name)),
          user_name: by,
          user_link: pictureUrl(call, `pages/photographers/${encodeURIComponent(by)}`),
        }));
    },
    'POST api/v1/unsplash/track_download': ({ body }) => {
      const counts = backend.keep('photoDownloads', () => ({}) as Record<string, number>);
      const id = String(body.image_id);
      counts[id] = (counts[id] ?? 0) + 1;
    },
    'GET pages/photographers/:name': open(({ params }) =>
      page({
        title: params.name!,
        emoji: '📷',
        content: `<p>${escaped(params.name!)} takes pictures, and lets you use them for your goals.</p>${appButton('Nice')}`,
      }),
    ),
  };
};

/** What a collection takes, going by the week before it as far as that has been lived. */
function dueBy(backend: Backend, userId: string, at: Date) {
  // Money cannot be known beyond the present, so a collection still to come is judged by now, and
  // a past one by its own time.
  const moment = at < backend.now() ? at : backend.now();
  const money = moneyOf(backend, userId, moment);
  // The first day counts and the last does not: a collection on 18 March looks at 11 to 17 March.
  // A purchase on the day itself falls to the following week, so none is counted twice or lost
  // between two collections.
  const [from, to] = [toDay(subDays(at, 7)), toDay(at)];
  const isMeant = (each: Transaction) =>
    each.cents < 0 && each.merchant && !isExcluded(each) && each.day >= from && each.day < to;
  // Pending purchases count too. Spending is negative, so money coming in is left out, as are
  // entries without a merchant and excluded ones.
  const purchases = [...money.transactions, ...money.pending]
    .filter(isMeant)
    .map(({ id, cents, merchant }) => ({ id, cents, merchantId: merchant?.id }));
  // Without a linked bank the balance counts as 0, which is below the least that has to be held,
  // so there is nothing to collect.
  return {
    money,
    collections: collectionsOf(bookOf(backend, userId).stashtips, purchases, money.wallet.source?.cents ?? 0),
  };
}

/** A record with its relations inside, for answers that are no documents. */
function flat({ id, type, attributes, relations = {} }: Resource): object {
  // Related records are flattened in the same way, however deep they go; a relation that is null
  // or has no `attributes` is passed on as it is.
  const related = Object.entries(relations).map(([name, each]) => [
    name,
    each && 'attributes' in each ? flat(each) : each,
  ]);
  // Relations are spread last, so one with the same name as an attribute takes its place.
  return { id, type, ...attributes, ...Object.fromEntries(related) };
}
