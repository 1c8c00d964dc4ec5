import type { PostedTransaction } from '../transactionRecords';

const texts = new WeakMap<PostedTransaction, string>();

/** A transaction hardly ever changes: each is written out once, however often the list is stored. */
function write(transaction: PostedTransaction) {
  const text = texts.get(transaction) ?? JSON.stringify(transaction);
  texts.set(transaction, text);
  return text;
}

const isTransaction = (value: unknown): value is PostedTransaction =>
  typeof value === 'object' && value !== null && 'formattedAmount' in value;

/** The fields are written out first, each by itself, and then the entry that holds their texts. */
const isEntry = (value: object): value is Record<string, string> => '_persist' in value;

/**
 * How the transactions lie on the device: the long list stands as it is, behind the line with everything else. With
 * thousands of them, writing all anew for every change would make the screen falter.
 */
export const storedTransactions = {
  whitelist: ['data', 'pendingData', 'categories', 'merchants', 'lastUpdatedAt', 'knownFrom', 'accountIds'],

  serialize(value: unknown) {
    if (Array.isArray(value) && isTransaction(value[0])) return `[${value.map(write).join(',')}]`;
    if (typeof value !== 'object' || !value || !isEntry(value)) return JSON.stringify(value);
    const { data = '[]', ...others } = value;
    return `${JSON.stringify(others)}\n${data}`;
  },

  deserialize(text: string) {
    const end = text.indexOf('\n');
    return end < 0 ? JSON.parse(text) : { ...JSON.parse(text.slice(0, end)), data: text.slice(end + 1) };
  },
} as const;
