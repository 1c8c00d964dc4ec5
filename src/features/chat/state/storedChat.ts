import type { ChatMessageRecord } from '../chatMessage';

const texts = new WeakMap<ChatMessageRecord, string>();

/** Messages hardly ever change: each is written out once, however often the conversation is stored. */
function write(message: ChatMessageRecord) {
  const text = texts.get(message) ?? JSON.stringify(message);
  texts.set(message, text);
  return text;
}

type Entry = Record<string, string>;
/** The fields are written out first, each by itself, and then the entry that holds their texts. */
const isEntry = (value: object): value is Entry => '_persist' in value;

/**
 * How the conversation lies on the device: the messages stand as they are, behind the line with everything else. With
 * thousands of them, writing all anew for every reply would make the screen falter.
 */
export const storedChat = {
  whitelist: ['messages', 'messageReactions', 'hasAnsweredOnboardingGoals', 'onboardingGoalsAnswer'],

  serialize(value: unknown) {
    if (Array.isArray(value)) return `[${value.map(write).join(',')}]`;
    if (typeof value !== 'object' || !value || !isEntry(value)) return JSON.stringify(value);
    const { messages = '[]', ...others } = value;
    return `${JSON.stringify(others)}\n${messages}`;
  },

  deserialize(text: string) {
    const end = text.indexOf('\n');
    return end < 0 ? JSON.parse(text) : { ...JSON.parse(text.slice(0, end)), messages: text.slice(end + 1) };
  },
} as const;
