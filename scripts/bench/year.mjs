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
  change(state, records =>
    records.map(record =>
      record.key === 'chat' ? { ...record, value: withLongConversation(record.value) } : record,
    ),
  );

export const withYearOfTransactions = state =>
  change(state, records =>
    records.map(record =>
      record.key === 'transactions' ? { ...record, value: withManyTransactions(record.value) } : record,
    ),
  );

// As the app writes such lists.
const write = value =>
  JSON.stringify(value).replace(
    /[\u0100-\uFFFF]/g,
    letter => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

const toDay = time => new Date(time).toISOString().slice(0, 10);

// Their list lies behind the line with the slice's other fields (src/features/transactions/state/storedTransactions.ts).
function withManyTransactions(text) {
  const [others, list] = text.split('\n');
  const held = JSON.parse(list);
  const newest = Date.parse(
    held
      .map(({ date }) => date)
      .sort()
      .at(-1),
  );
  for (let i = 0; held.length < TRANSACTIONS; i++) {
    const date = toDay(newest - (i % (7 * WEEKS)) * DAY);
    held.push({ ...held[i], id: `older-${i}`, date });
  }
  const knownFrom = JSON.stringify(toDay(newest - 7 * WEEKS * DAY));
  return `${write({ ...JSON.parse(others), knownFrom })}\n${write(held)}`;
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

// The conversation lies behind the line with the chat's other fields (src/state/storedList.ts).
function withLongConversation(text) {
  const [others, messages] = text.split('\n');
  const held = JSON.parse(messages);
  const oldest = Date.parse(held.at(-1).createdAt);
  for (let i = 0; held.length < MESSAGES; i++) {
    const createdAt = new Date(oldest - (i + 1) * MINUTES_APART * 60_000).toISOString();
    held.push({ ...held[i], uuid: `older-${i}`, createdAt });
  }
  return `${others}\n${write(held)}`;
}
