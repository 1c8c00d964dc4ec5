/*
 * Converts chat messages from the API's raw records into ChatMessageRecords. transformApiMessages
 * takes a batch: split first cuts a picture with a text in two, then transformApiMessage maps each
 * part and has its json_payload read by the readPayload that was handed in. The type is judged
 * from the raw record in both steps, by the same function, so they agree on what counts as a
 * picture with a text.
 */
import { hyphenatedObjectPropsToCamelCase } from '@/api/records';
import { randomness } from '@/platform/randomness';
import { reportFault } from '@/state/faults';
import {
  type ChatButtonRecord,
  type ChatCarouselItem,
  ChatMessageKeyboardType,
  ChatMessageNavigationType,
  type ChatMessageRecord,
  ChatMessageType,
  CUSTOM_INPUT_MESSAGE_TYPES,
  IChatButtonType,
  type IChatMessageUser,
} from '../chatMessage';
import { SUPPORTED_INTERACTIVE_MESSAGE_CLASSES } from '../messageClasses';
import type { Raw, ReadPayload } from './messagePayload';

const isInteractive = ({ json_payload }: Raw) =>
  SUPPORTED_INTERACTIVE_MESSAGE_CLASSES.includes(json_payload?.class);

/**
 * The order decides: an interactive class beats media, a photo beats a video, and a text alone
 * counts only without either. A record with a video and a text is a VIDEO; one with a photo and a
 * text is IMAGE_AND_TEXT.
 */
function getRawMessageType(message: Raw): ChatMessageType {
  if (isInteractive(message)) return ChatMessageType.INTERACTIVE;
  if (message.photo_url) return message.text ? ChatMessageType.IMAGE_AND_TEXT : ChatMessageType.IMAGE;
  if (message.video_url) return ChatMessageType.VIDEO;
  if (message.text) return ChatMessageType.TEXT;
  // An empty list counts: it is drawn as one.
  if (message.carousel) return ChatMessageType.CAROUSEL;
  if (message.list) return ChatMessageType.LIST;
  return ChatMessageType.UNKNOWN;
}

const HIDE_IN_APP = 'HIDE_IN_APP';

/**
 * Leaves out buttons marked HIDE_IN_APP and gives an empty list when there are none. The button
 * type is put in upper case before the comparison, so "url" is looked up as "URL"; without a match
 * buttonType is undefined.
 */
export const getRawButtonsData = (buttons?: Raw[] | null): ChatButtonRecord[] =>
  (buttons ?? [])
    .filter(({ action }) => action !== HIDE_IN_APP)
    .map(button => ({
      text: button.text,
      type: button.type,
      buttonType: Object.values(IChatButtonType).find(
        type => type === String(button.button_type).toUpperCase(),
      ),
      postback: button.postback,
      appRoute: button.app_route,
      routeParams: hyphenatedObjectPropsToCamelCase(button.route_params),
      url: button.url,
      action: button.action,
      referralTextWithLink: button.referral_text_with_link,
      clipboardText: button.clipboard_text,
      shareText: button.share_text,
      shareUrl: button.share_url,
      intercomMessage: button.intercom_message,
    }));

/**
 * An empty photo_url becomes undefined, just like a missing one.
 */
const getRawCarouselData = (items?: Raw[] | null): ChatCarouselItem[] =>
  (items ?? []).map(({ buttons, photo_url, title, subtitle }) => ({
    buttons: getRawButtonsData(buttons),
    photoUrl: photo_url || undefined,
    title,
    subtitle,
  }));

/**
 * Keeps unknown values out of the enum fields: a value has to match exactly, case included, or the
 * fallback is taken.
 */
const oneOf = <Value extends string>(values: Record<string, Value>, value: unknown, fallback: Value) =>
  Object.values(values).find(each => each === value) ?? fallback;

export function transformApiMessage(
  message: Raw,
  user: IChatMessageUser,
  readPayload: ReadPayload,
): ChatMessageRecord {
  const jsonPayload = readPayload(message.json_payload);
  const receivedAt = new Date().toISOString();
  // Both must hold: the raw class is among the supported interactive ones, and its reader gave the
  // field. After a reader has thrown the field is absent, and the quick replies stay.
  const repliesAreOff = isInteractive(message) && 'disableQuickReplies' in jsonPayload;
  return {
    uuid: message.uuid ?? randomness.uuid(),
    user,
    type: getRawMessageType(message),
    text: message.text,
    // The conversation is ordered by this time: one that can't be read is taken for the moment of receipt.
    createdAt: Number.isNaN(Date.parse(message.created_at)) ? receivedAt : message.created_at,
    receivedAt,
    jsonPayload,
    buttons: getRawButtonsData(message.buttons),
    quickReplies: repliesAreOff ? undefined : message.quick_replies,
    carousel: getRawCarouselData(message.carousel),
    list: getRawCarouselData(message.list),
    chatThemeId: message.json_payload?.chat_theme_id,
    keyboardType: oneOf(
      ChatMessageKeyboardType,
      message.json_payload?.keyboard_type,
      ChatMessageKeyboardType.DEFAULT,
    ),
    navigationType: oneOf(
      ChatMessageNavigationType,
      message.json_payload?.navigation_type,
      ChatMessageNavigationType.VISIBLE,
    ),
    photoUrl: message.photo_url,
    videoUrl: message.video_url,
    descriptiveText: message.descriptive_text,
    hidden: jsonPayload.class === CUSTOM_INPUT_MESSAGE_TYPES.ONBOARDING_SWIPABLE,
    hideFenuTyping: false,
    isUnread: false,
    flowRootId: message.flow_root_id,
  };
}

/** A picture with a text becomes two messages, the picture first. */
function split(message: Raw): Raw[] {
  // An interactive message with a photo and a text has the type INTERACTIVE and so stays whole.
  if (getRawMessageType(message) !== ChatMessageType.IMAGE_AND_TEXT) return [message];
  const { text, ...picture } = message;
  const { photo_url, ...words } = message;
  // The remaining fields are on both halves. From the uuid "abc" come "abc" and "abc-2", the same
  // on every fetch, so the halves stay distinct and can be recognised again.
  return [picture, { ...words, uuid: `${message.uuid ?? randomness.uuid()}-2` }];
}

/** A message that can't be read costs only itself, not the page that it came with. */
export const transformApiMessages = (
  messages: Raw[] | null | undefined,
  user: IChatMessageUser,
  readPayload: ReadPayload,
): ChatMessageRecord[] =>
  (messages ?? []).flatMap(raw => {
    // The try surrounds one raw message with both its halves: if either throws, neither is kept.
    try {
      return split(raw).map(message => transformApiMessage(message, user, readPayload));
    } catch (error) {
      reportFault(error);
      return [];
    }
  });
