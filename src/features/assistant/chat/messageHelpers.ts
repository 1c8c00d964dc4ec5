import { differenceInMinutes, isSameDay, isSameWeek, isToday, isYesterday } from 'date-fns';
import { prepareMessages } from '@/navigation/HandedMessage';
import { isRouteKey } from '@/navigation/routes';
import type { ChatThemeRecord } from '@/state/shared/sharedState';
import { formatDate } from '@/utils/dates';
import {
  ChatMessagePosition,
  type ChatMessageRecord,
  ChatMessageType,
  IChatMessageUser,
} from './chatMessage';
import { getChatStyles } from './chatStyles';

/** Who wrote a message, and when. Empty where there is no message. */
export type MessageTime = { user?: IChatMessageUser; date?: Date };
/** In a list with the newest first, `previous` is the newer neighbour. */
type NeighbourTimes = { previous: MessageTime; current: MessageTime; next: MessageTime };

export const isNotTypingMessage = ({ type }: ChatMessageRecord) => type !== ChatMessageType.TYPING;
export const isAuthoredBy = (author: IChatMessageUser) => (message: ChatMessageRecord) =>
  message.user === author;

// Times and clusters: messages of one author, each less than a minute from the one before it

const getMessageTime = (message?: ChatMessageRecord): MessageTime =>
  message ? { user: message.user, date: new Date(message.createdAt) } : {};

export const getPreviousNextMessageTime = (
  messages: readonly (ChatMessageRecord | undefined)[],
  position: number,
): NeighbourTimes => ({
  previous: getMessageTime(messages[position - 1]),
  current: getMessageTime(messages[position]),
  next: getMessageTime(messages[position + 1]),
});

export const isNewDay = (a?: Date, b?: Date) => !a || !b || !isSameDay(a, b);
const isAtLeastOneMinuteGap = (a?: Date, b?: Date) => !a || !b || differenceInMinutes(a, b) !== 0;

/** Whether two messages belong to one cluster. */
const calculatePosition = (a: MessageTime = {}, b: MessageTime = {}) =>
  !isAtLeastOneMinuteGap(a.date, b.date) && a.user === b.user;

export function calculatePositionInCluster({ previous, current, next }: NeighbourTimes) {
  const isWithNewer = calculatePosition(current, previous);
  const isWithOlder = calculatePosition(current, next);
  if (isWithNewer) return isWithOlder ? ChatMessagePosition.MIDDLE : ChatMessagePosition.TOP;
  return isWithOlder ? ChatMessagePosition.BOTTOM : ChatMessagePosition.SINGLE;
}

/** Takes the oldest message first. */
export function groupMessagesByCluster(messages: readonly ChatMessageRecord[]): ChatMessageRecord[][] {
  const clusters: ChatMessageRecord[][] = [];
  for (const message of messages) {
    const cluster = clusters.at(-1);
    if (cluster && calculatePosition(getMessageTime(cluster.at(-1)), getMessageTime(message))) {
      cluster.push(message);
    } else clusters.push([message]);
  }
  return clusters;
}

// Looks and labels

const getMessageSide = (author: IChatMessageUser) =>
  author === IChatMessageUser.USER ? ChatMessagePosition.RIGHT : ChatMessagePosition.LEFT;

export const getMessageSideStyles = (author: IChatMessageUser, theme?: ChatThemeRecord) =>
  getChatStyles(theme)[getMessageSide(author) === ChatMessagePosition.LEFT ? 'fenu' : 'user'];

/** "Today - 09:15", "Monday - 09:15"; what is not of this week, in the given format. */
export function getDate(time: Date | string, fallbackFormat?: string) {
  const date = new Date(time);
  if (isToday(date)) return `Today - ${formatDate(date, 'HH:mm')}`;
  if (isYesterday(date)) return `Yesterday - ${formatDate(date, 'HH:mm')}`;
  return formatDate(date, isSameWeek(date, new Date()) ? 'dddd - HH:mm' : fallbackFormat);
}

export function getDateWithoutTime(time: Date | string, fallbackFormat?: string) {
  const date = new Date(time);
  if (isToday(date)) return 'Today';
  return isYesterday(date) ? 'Yesterday' : formatDate(date, fallbackFormat);
}

// Choosing among messages

/** Where older history is hidden, only today's messages show, as long as there are any or some are about to come. */
export function calculateMessagesToShow(
  visible: ChatMessageRecord[],
  queued: readonly ChatMessageRecord[],
  isEarlierShown: boolean,
) {
  if (isEarlierShown) return visible;
  const todays = visible.filter(({ createdAt }) => isToday(new Date(createdAt)));
  if (todays.length) return todays.length === visible.length ? visible : todays;
  return queued.length ? [] : visible;
}

export function filterExistingMessages(
  incoming: readonly ChatMessageRecord[],
  held: readonly ChatMessageRecord[],
) {
  const uuids = new Set(held.map(({ uuid }) => uuid));
  return incoming.filter(({ uuid }) => !uuids.has(uuid));
}

export const getLastMessageIndex = (messages: readonly ChatMessageRecord[], uuid: string) =>
  messages.findIndex(message => message.uuid === uuid);

/** One list for each of the backend's conversations, oldest first. The first one is usually what led to the others. */
export function splitConversationByFlowRootId(
  messages: readonly ChatMessageRecord[],
  isFirstDropped = true,
): ChatMessageRecord[][] {
  const flows = new Map<string | number, ChatMessageRecord[]>();
  const oldestFirst = [...messages].sort((a, b) => Date.parse(a.createdAt) - Date.parse(b.createdAt));
  for (const message of oldestFirst) {
    if (!message.flowRootId) continue;
    const flow = flows.get(message.flowRootId);
    if (flow) flow.push(message);
    else flows.set(message.flowRootId, [message]);
  }
  return [...flows.values()].slice(isFirstDropped ? 1 : 0);
}

/**
 * Hides the amounts of a text that is to be shared: "$123 and $45" becomes "$🍑🍆🍑 and $🍆🍑". A currency without a
 * symbol leaves no way to tell amounts, so every number is hidden then.
 */
export function replaceDigitsWithEmojis(
  message: ChatMessageRecord,
  currencySymbol: string,
  [first, second]: readonly [string, string],
): ChatMessageRecord {
  const symbol = currencySymbol.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  const amounts = new RegExp(symbol ? `${symbol}[\\d,.]*` : '\\d[\\d,.]*', 'g');
  let count = 0;
  const text = message.text?.replace(amounts, amount => {
    count += 1;
    const [one, other] = count % 2 ? [first, second] : [second, first];
    const number = amount.slice(currencySymbol.length);
    if (number.startsWith('0')) return currencySymbol + one;
    const digits = number.replace(/\D/g, '').length;
    return currencySymbol + (one + other).repeat(digits / 2) + (digits % 2 ? one : '');
  });
  return { ...message, text };
}

/** For logs: people also tell the assistant the numbers of their cards. Amounts and dates are shorter. */
export const withoutLongNumbers = (text: string) => text.replace(/\d(?:[ -]?\d){8,}/g, '…');

/** Whether a text from outside names a screen of the app. */
export const matchesRoute = isRouteKey;

/** Lets pictures, and the code of messages that features draw, arrive while the assistant is still typing. */
export function preloadImageMessages(messages: readonly ChatMessageRecord[]) {
  prepareMessages(messages.map(({ jsonPayload }) => jsonPayload.class));
  const pictures = messages.flatMap(({ type, photoUrl }) =>
    type === ChatMessageType.IMAGE && photoUrl ? [photoUrl] : [],
  );
  if (!pictures.length) return;
  // Loaded here, so that the start of the app doesn't wait for it.
  import('expo-image').then(({ Image }) => Image.prefetch(pictures)).catch(() => {});
}
