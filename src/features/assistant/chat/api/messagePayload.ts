import { fieldsOf, flagOf, idOf, listOf, needed, numberOf, recordOf, textOf } from '@/api/fields';
import { type Raw, toRecord } from '@/api/records';
import type { PayloadReaders } from '@/navigation/feature';
import { platformUtils } from '@/state/deviceInformation';
import { reportFault } from '@/state/faults';
import { INTERACTIVE_MESSAGE_TYPES } from '../messageClasses';

const T = INTERACTIVE_MESSAGE_TYPES;
const nothing = () => ({});
const word = (value: unknown) => textOf(value) ?? '';

export type RatingOption = { key: string; text: string };
function toFollowUp(value: unknown) {
  const raw = recordOf(value);
  const options = listOf(
    raw?.options,
    ({ key, text }): RatingOption => ({ key: word(key), text: word(text) }),
  );
  return { text: word(raw?.question), options: needed(options, 'reasons to choose from') };
}

/** A payment, or a bill. */
const readZorbinItem = fieldsOf({
  id: textOf,
  icon: textOf,
  description: textOf,
  formattedAmount: textOf,
  displayAmount: textOf,
});

const readShare = fieldsOf({
  sessionId: (value: unknown) => needed(idOf(value), 'session'),
  title: word,
  subTitle: word,
  buttonCta: word,
  exampleMessage: word,
  exampleMessageMasked: word,
  hideNumbersToggleTitle: word,
  hideNumbersToggleHelper: word,
  shareMessage: word,
  shareUrl: word,
});
/** A part without which the message can't be drawn. */
const part =
  <Part>(read: (raw: Raw) => Part) =>
  (value: unknown) =>
    read(needed(recordOf(value), 'part of the message'));
const readNativeShare = fieldsOf({
  sessionId: (value: unknown) => needed(idOf(value), 'session'),
  attributionLink: word,
  colors: part(
    fieldsOf({
      backgroundPrimary: word,
      backgroundSecondary: word,
      title: word,
      loadingText: word,
      buttonText: word,
      buttonLoadingBackground: word,
      buttonBackground: word,
      bodySpinnerBase: word,
      bodySpinnerTop: word,
      buttonSpinnerBase: word,
      buttonSpinnerTop: word,
    }),
  ),
  text: part(fieldsOf({ title: word, subtitle: word, cta: word, loadingText: word })),
  graphic: part(fieldsOf({ stickerUrl: word, backgroundColor: word, borderColor: word, logoColor: word })),
  settingsData: part(
    fieldsOf({
      hideSpending: part(
        fieldsOf({
          render: flagOf,
          title: word,
          description: word,
          mask: flagOf,
          emojiMask1: word,
          emojiMask2: word,
        }),
      ),
    }),
  ),
});

/**
 * What a payload of each class holds; features hand in those of their own messages. A payload that misses what its
 * class needs makes the function throw, and its message is then drawn as one without a class.
 */
const ownReaders = {
  [T.BALANCE]: nothing,
  [T.ZORBIN]: (raw: Raw) => ({
    transactions: listOf(toRecord(raw).unratedTransactions, readZorbinItem) ?? [],
    zorbinSessionId: idOf(raw.zorbin_session_id) ?? '',
    disableQuickReplies: true,
    /** How many cards have been rated. */
    currentIndex: 0,
  }),
  [T.CREDIT_BUILDER_CARD_BALANCE]: ({ payload }: Raw) => {
    const { balance, outgoing_this_week: outgoing } = needed(recordOf(payload), 'balance');
    return { balance: word(balance), outgoingThisWeek: word(outgoing) };
  },
  [T.WALLET_DEPOSIT_SUCCESS_IMAGE]: (raw: Raw) => ({ transactionAmount: textOf(raw.transaction_amount) }),
  [T.WEEKEND_SPENDING_SUMMARY]: ({ status, amount }: Raw) => ({
    status: word(status),
    amount: numberOf(amount) ?? 0,
  }),
  [T.CHAT_MESSAGE_RATING]: (raw: Raw) => ({
    requestText: word(raw.request_text),
    question: word(raw.question),
    useful: toFollowUp(raw.useful),
    notUseful: toFollowUp(raw.not_useful),
    freeTypedReplyQuestion: word(raw.free_typed_reply_question),
  }),
  [T.HYPE_BILLS_CAMPAIGN_IMAGE]: nothing,
  [T.BUDGET_ROUNDUP]: nothing,
  [T.TOAST_MODE]: ({ postback, text }: Raw) => ({ postback: word(postback), text: word(text) }),
  [T.CREDIT_SCORE_SIMULATOR]: nothing,
  [T.MULTIPLE_CHOICE_GOALS]: ({ text, postback, checkbox }: Raw) => ({
    text: word(text),
    postback: word(postback),
    checkbox: {
      items:
        listOf(recordOf(checkbox)?.items, item => ({
          id: needed(idOf(item.id), 'id'),
          text: word(item.text),
        })) ?? [],
    },
  }),
  [T.TOV_SHARE]: (raw: Raw) => readShare(toRecord(raw)),
  [T.TOV_SHARE_NATIVE]: (raw: Raw) => readNativeShare(toRecord(raw)),
  strengthometer: (raw: Raw) => ({
    finStrengthMode: word(raw.strengthometer_mode),
    revealOutroFeature: word(raw.reveal_outro_feature),
    revealOutroMessageKey: word(raw.reveal_outro_message_key),
    actualFinStrengthValue: numberOf(raw.actual_fin_strength_value) ?? 0,
    guessedFinStrengthValue: numberOf(raw.guessed_fin_strength_value),
  }),
  stacked: nothing,
  emoji_slider: nothing,
  swipeable: nothing,
} as const;

/** What payload readers give, by class. */
export type FieldsOf<Readers extends Record<string, (raw: any) => object>> = {
  [Class in keyof Readers]: ReturnType<Readers[Class]>;
};
/** What payloads hold beside the common fields. Whoever hands in a reader says here what it gives. */
export interface PayloadFields extends FieldsOf<typeof ownReaders> {}
type PayloadClass = keyof PayloadFields;

type CommonPayload = {
  /** The typing pause before the message, in milliseconds. */
  delayMs?: number;
  /** Skips the rest of the running flow. */
  skipChatFlowPostback?: string;
  /** Asks before the flow is skipped. */
  skipChatFlowConfirmationModal?: string;
  /** What the avatar shows when the message appears. */
  avatarEmoji?: string;
  verticalPositionOverride?: string;
};

export type PayloadOf<Class extends PayloadClass> = CommonPayload & { class: Class } & PayloadFields[Class];

/** A message's free part. Its class tells which fields it has. */
export type ChatJsonPayload =
  (CommonPayload & { class?: undefined }) | { [Class in PayloadClass]: PayloadOf<Class> }[PayloadClass];

// Android has no answer widgets for these: there they are ordinary messages.
const notOnAndroid = ['emoji_slider', 'swipeable'];

/** Knows the classes of all features. */
export const buildPayloadReader = (handedIn: PayloadReaders) => {
  const readers: PayloadReaders = { ...ownReaders, ...handedIn };
  const hasReader = (name: unknown): name is PayloadClass =>
    typeof name === 'string' &&
    Object.hasOwn(readers, name) &&
    !(platformUtils.isAndroid() && notOnAndroid.includes(name));

  return (payload: unknown): ChatJsonPayload => {
    const raw = recordOf(payload);
    if (!raw) return {};
    const common: CommonPayload = {
      delayMs: numberOf(raw.delay_ms),
      skipChatFlowPostback: textOf(raw.skip_postback),
      skipChatFlowConfirmationModal: textOf(raw.skip_confirmation_modal),
      avatarEmoji: textOf(raw.avatar_emoji),
      verticalPositionOverride: textOf(raw.chat_position),
    };
    if (!hasReader(raw.class)) return common;
    try {
      return { ...common, class: raw.class, ...readers[raw.class]!(raw) } as ChatJsonPayload;
    } catch (error) {
      reportFault(error);
      return common;
    }
  };
};
export type ReadPayload = ReturnType<typeof buildPayloadReader>;
