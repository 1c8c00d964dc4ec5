/*
 * Turns the raw messages of the chat API into the records that the chat works with. Control runs
 * from transformApiMessages over the list, through split, which may make two raw messages of one,
 * to transformApiMessage, which builds each record with the help of the smaller readers. A field
 * that can't be used gets a fallback or stays undefined. No state is kept, but the results depend
 * on the clock and, for a message without an id, on chance.
 */
import { dateOf, idOf, listOf, recordOf, recordsOf, textOf } from '@/api/fields';
import { type Raw, toRecord } from '@/api/records';
import { randomness } from '@/platform/randomness';
import {
  type ChatButtonActionPath,
  type ChatButtonRecord,
  type ChatCarouselItem,
  ChatMessageKeyboardType,
  ChatMessageNavigationType,
  type ChatMessageRecord,
  ChatMessageType,
  type ChatQuickReply,
  CUSTOM_INPUT_MESSAGE_TYPES,
  type IChatButtonActionType,
  IChatButtonType,
  type IChatMessageUser,
} from '../chatMessage';
import { SUPPORTED_INTERACTIVE_MESSAGE_CLASSES } from '../messageClasses';
import type { ReadPayload } from './messagePayload';

const isInteractive = (payload?: Raw) =>
  SUPPORTED_INTERACTIVE_MESSAGE_CLASSES.includes(payload?.class as string);

/**
 * The first match wins, so the order of the checks is the rule: a text with a carousel is TEXT,
 * and a carousel without a text is CAROUSEL. An empty photo_url or text counts as none.
 */
function getRawMessageType(message: Raw): ChatMessageType {
  const text = textOf(message.text);
  if (isInteractive(recordOf(message.json_payload))) return ChatMessageType.INTERACTIVE;
  if (textOf(message.photo_url)) return text ? ChatMessageType.IMAGE_AND_TEXT : ChatMessageType.IMAGE;
  if (textOf(message.video_url)) return ChatMessageType.VIDEO;
  if (text) return ChatMessageType.TEXT;
  // An empty list counts: it is drawn as one.
  if (Array.isArray(message.carousel)) return ChatMessageType.CAROUSEL;
  if (Array.isArray(message.list)) return ChatMessageType.LIST;
  return ChatMessageType.UNKNOWN;
}

/**
 * Compared with the whole action of a raw button, not with the path inside an action. An action of
 * { path: 'HIDE_IN_APP' } therefore hides nothing.
 */
const HIDE_IN_APP = 'HIDE_IN_APP';

/**
 * A missing text becomes '', which withText drops later. The button type is compared in upper
 * case, and stays undefined where the enum has no such value.
 */
function toButton(button: Raw): ChatButtonRecord {
  const action = recordOf(button.action);
  const routeParams = recordOf(button.route_params);
  return {
    text: textOf(button.text) ?? '',
    type: textOf<IChatButtonActionType>(button.type),
    buttonType: Object.values(IChatButtonType).find(
      type => type === String(button.button_type).toUpperCase(),
    ),
    postback: textOf(button.postback),
    appRoute: textOf(button.app_route),
    routeParams: routeParams && toRecord(routeParams),
    url: textOf(button.url),
    action: action && { path: action.path as ChatButtonActionPath, params: recordOf(action.params) },
    referralTextWithLink: textOf(button.referral_text_with_link),
    clipboardText: textOf(button.clipboard_text),
    shareText: textOf(button.share_text),
    shareUrl: textOf(button.share_url),
    intercomMessage: textOf(button.intercom_message),
  };
}

/** Nobody can press what says nothing. */
const withText = <Item extends { text: string }>(items?: Item[]) => items?.filter(({ text }) => text);

/**
 * Hidden buttons must go before toButton, which reads the action as a record and no longer shows
 * the plain string. Of three buttons, one hidden and one without a text, one is left.
 */
export const getRawButtonsData = (buttons: unknown): ChatButtonRecord[] =>
  withText(
    recordsOf(buttons)
      ?.filter(({ action }) => action !== HIDE_IN_APP)
      .map(toButton),
  ) ?? [];

/**
 * Serves both carousel and list, and gives an empty array where there is none. The type of a
 * message must therefore be told from the raw message, not from the finished record.
 */
const getRawCarouselData = (items: unknown): ChatCarouselItem[] =>
  listOf(items, ({ buttons, photo_url, title, subtitle }) => ({
    buttons: getRawButtonsData(buttons),
    photoUrl: textOf(photo_url) || undefined,
    title: textOf(title),
    subtitle: textOf(subtitle),
  })) ?? [];

/**
 * The raw fields are spread first, so that the two read ones replace them. The other fields pass
 * through as they came.
 */
const toQuickReply = (raw: Raw): ChatQuickReply => ({
  ...raw,
  text: textOf(raw.text) ?? '',
  postback: textOf(raw.postback),
});

const oneOf = <Value extends string>(values: Record<string, Value>, value: unknown, fallback: Value) =>
  Object.values(values).find(each => each === value) ?? fallback;

export function transformApiMessage(
  message: Raw,
  user: IChatMessageUser,
  readPayload: ReadPayload,
): ChatMessageRecord {
  const payload = recordOf(message.json_payload);
  const jsonPayload = readPayload(payload);
  const receivedAt = new Date().toISOString();
  // The key alone counts here, whatever its value, and only in an interactive message.
  const repliesAreOff = isInteractive(payload) && 'disableQuickReplies' in jsonPayload;
  return {
    uuid: textOf(message.uuid) ?? randomness.uuid(),
    user,
    type: getRawMessageType(message),
    text: textOf(message.text),
    // The conversation is ordered by this time: one that can't be read is taken for the moment of receipt.
    createdAt: dateOf(message.created_at) ?? receivedAt,
    receivedAt,
    jsonPayload,
    buttons: getRawButtonsData(message.buttons),
    quickReplies: repliesAreOff ? undefined : withText(listOf(message.quick_replies, toQuickReply)),
    carousel: getRawCarouselData(message.carousel),
    list: getRawCarouselData(message.list),
    chatThemeId: textOf(payload?.chat_theme_id),
    keyboardType: oneOf(ChatMessageKeyboardType, payload?.keyboard_type, ChatMessageKeyboardType.DEFAULT),
    navigationType: oneOf(
      ChatMessageNavigationType,
      payload?.navigation_type,
      ChatMessageNavigationType.VISIBLE,
    ),
    photoUrl: textOf(message.photo_url),
    videoUrl: textOf(message.video_url),
    descriptiveText: textOf(message.descriptive_text),
    hidden: jsonPayload.class === CUSTOM_INPUT_MESSAGE_TYPES.ONBOARDING_SWIPABLE,
    hideFenuTyping: false,
    isUnread: false,
    flowRootId: idOf(message.flow_root_id),
  };
}

/** A picture with a text becomes two messages, the picture first. */
function split(message: Raw): Raw[] {
  if (getRawMessageType(message) !== ChatMessageType.IMAGE_AND_TEXT) return [message];
  const { text, ...picture } = message;
  const { photo_url, ...words } = message;
  // The suffix keeps the two ids apart and the same at each fetch: "a" gives "a" and "a-2".
  // Without its photo this half is typed as TEXT, and the other, without its text, as IMAGE.
  return [picture, { ...words, uuid: `${textOf(message.uuid) ?? randomness.uuid()}-2` }];
}

/** A message that can't be read costs only itself, not the page that it came with. */
export const transformApiMessages = (
  messages: unknown,
  user: IChatMessageUser,
  readPayload: ReadPayload,
): ChatMessageRecord[] =>
  listOf(messages, raw =>
    split(raw).map(message => transformApiMessage(message, user, readPayload)),
  )?.flat() ?? [];
