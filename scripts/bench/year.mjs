// What lies on the device of somebody who has used the app for a year, made from what lies there after a minute.
const MESSAGES = 5000;
const MINUTES_APART = 105;
const TRANSACTIONS = 10_000;
const WEEKS = 52;
const DAY = 86_400_000;

/** The texts of the app's own database, by key; what is returned takes their place. */
function change(state, toChanged) {
  const copy = structuredClone(state);
  for (const { indexedDB } of copy.origins) {
    const { stores } = indexedDB.find(({ name }) => name === 'fenu');
    stores[0].records = toChanged(stores[0].records);
  }
  return copy;
}

/** Signed in, with nothing but the session and the settings. */
export const withoutData = state =>
  change(state, records => records.filter(({ key }) => ['shared', 'registration', 'user'].includes(key)));

export const withYearOfData = state =>
  change(state, records => withList(records, 'chat', toLongConversation));

export const withYearOfTransactions = state =>
  change(state, records => {
    const held = listOf(records, 'transactions');
    const newest = Date.parse(
      held
        .map(({ date }) => date)
        .sort()
        .at(-1),
    );
    const knownFrom = JSON.stringify(toDay(newest - 7 * WEEKS * DAY));
    return withList(records, 'transactions', () => toManyTransactions(held, newest)).map(record =>
      record.key === 'transactions'
        ? { ...record, value: write({ ...JSON.parse(record.value), knownFrom }) }
        : record,
    );
  });

// Long lists lie by the month, each in an entry of its own (src/state/storedList.ts).
const monthsOf = key => Array.from({ length: 12 }, (_, month) => `${key}/${month}`);
const listOf = (records, key) =>
  monthsOf(key).flatMap(month => JSON.parse(records.find(record => record.key === month)?.value ?? '[]'));

function withList(records, key, toLong) {
  const keys = monthsOf(key);
  const months = keys.map(() => []);
  for (const item of toLong(listOf(records, key))) {
    months[Number((item.date ?? item.createdAt).slice(5, 7)) % 12].push(item);
  }
  return [
    ...records.filter(record => !keys.includes(record.key)),
    ...keys.map((month, i) => ({ key: month, value: write(months[i]) })),
  ];
}

// As the app writes such lists.
const write = value =>
  JSON.stringify(value).replace(
    /[\u0100-\uFFFF]/g,
    letter => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

const toDay = time => new Date(time).toISOString().slice(0, 10);

function toManyTransactions(held, newest) {
  const all = [...held];
  for (let i = 0; all.length < TRANSACTIONS; i++) {
    const date = toDay(newest - (i % (7 * WEEKS)) * DAY);
    all.push({ ...all[i], id: `older-${i}`, date });
  }
  return all;
}

function toLongConversation(held) {
  const all = held.toSorted((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt));
  const oldest = Date.parse(all.at(-1).createdAt);
  for (let i = 0; all.length < MESSAGES; i++) {
    const createdAt = new Date(oldest - (i + 1) * MINUTES_APART * 60_000).toISOString();
    all.push({ ...all[i], uuid: `older-${i}`, createdAt });
  }
  return all;
}

/** The backend's answer about the budget, as weeks: the current one near the end of the year. */
export function toWeeklyBudgets(answer) {
  const current = answer.data.find(({ attributes }) => attributes.kind === 'current');
  const start = Date.parse(current.attributes.startDate ?? current.attributes['start-date']);
  const data = Array.from({ length: WEEKS }, (_, week) => {
    const weeksAgo = WEEKS - 2 - week;
    const first = start - 7 * weeksAgo * DAY;
    const kind = weeksAgo > 0 ? 'previous' : weeksAgo < 0 ? 'future' : 'current';
    const days = { startDate: toDay(first), endDate: toDay(first + 6 * DAY) };
    return { ...current, id: `week-${week}`, attributes: { ...current.attributes, ...days, kind } };
  });
  return { ...answer, data };
}
