// What lies on the device of somebody who has used the app for a year, made from what lies there after a minute.
const MESSAGES = 5000;
const MINUTES_APART = 105;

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

// The conversation lies behind the line with the chat's other fields (src/state/storedList.ts).
function withLongConversation(text) {
  const [others, messages] = text.split('\n');
  const held = JSON.parse(messages);
  const oldest = Date.parse(held.at(-1).createdAt);
  for (let i = 0; held.length < MESSAGES; i++) {
    const createdAt = new Date(oldest - (i + 1) * MINUTES_APART * 60_000).toISOString();
    held.push({ ...held[i], uuid: `older-${i}`, createdAt });
  }
  return `${others}\n${JSON.stringify(held)}`;
}
