/*
 * Turns the raw json_payload of a chat message into a typed payload that is told apart by its
 * class. buildPayloadReader merges the readers below with those that features hand in, and returns
 * the function that does the reading: it takes the common fields first, then adds what the reader
 * of the class gives. A class without a reader, or a reader that throws, leaves just the common
 * fields. The types are derived from what the readers return, so changing a reader changes
 * ChatJsonPayload too.
 */
import { hyphenatedObjectPropsToCamelCase } from '@/api/records';
import type { PayloadReaders } from '@/navigation/feature';
import { platformUtils } from '@/state/deviceInformation';
import { reportFault } from '@/state/faults';
import { INTERACTIVE_MESSAGE_TYPES } from '../messageClasses';

export type Raw = Record<string, any>;

const T = INTERACTIVE_MESSAGE_TYPES;
const camel = hyphenatedObjectPropsToCamelCase;
/**
 * For classes without fields of their own. They still need an entry, since a class that has no
 * reader is dropped from the payload.
 */
const nothing = () => ({});

export type RatingOption = { key: string; text: string };
/**
 * Throws when the follow-up is missing or its options can't be iterated, and the whole rating
 * payload then falls back to the common fields.
 */
const toFollowUp = ({ question, options }: Raw) => ({
  text: question as string,
  options: [...options] as RatingOption[],
});

/**
 * What a payload of each class holds; features hand in those of their own messages. A payload that misses what its
 * class needs makes the function throw, and its message is then drawn as one without a class.
 */
const ownReaders = {
  [T.BALANCE]: nothing,
  // For an interactive class, the mere presence of disableQuickReplies makes transformApiMessage
  // leave out the quick replies; its value is not looked at there.
  [T.ZORBIN]: (raw: Raw) => ({
    transactions: camel(raw.unrated_transactions) as Raw[],
    zorbinSessionId: raw.zorbin_session_id as string | number,
    disableQuickReplies: true,
    /** How many cards have been rated. */
    currentIndex: 0,
  }),
  // The fields lie one level deeper, under payload; without that object this throws.
  [T.CREDIT_BUILDER_CARD_BALANCE]: ({ payload }: Raw) => ({
    balance: payload.balance as string,
    outgoingThisWeek: payload.outgoing_this_week as string,
  }),
  // A null amount becomes undefined, while 0 stays 0.
  [T.WALLET_DEPOSIT_SUCCESS_IMAGE]: (raw: Raw) => ({
    transactionAmount: (raw.transaction_amount ?? undefined) as string | number | undefined,
  }),
  // An amount of "12.50" becomes 12.5. A missing or unreadable one parses to NaN, which the
  // fallback turns into 0.
  [T.WEEKEND_SPENDING_SUMMARY]: ({ status, amount }: Raw) => ({
    status: status as string,
    amount: Number.parseFloat(amount) || 0,
  }),
  [T.CHAT_MESSAGE_RATING]: (raw: Raw) => ({
    requestText: raw.request_text as string,
    question: raw.question as string,
    useful: toFollowUp(raw.useful),
    notUseful: toFollowUp(raw.not_useful),
    freeTypedReplyQuestion: raw.free_typed_reply_question as string,
  }),
  [T.HYPE_BILLS_CAMPAIGN_IMAGE]: nothing,
  [T.BUDGET_ROUNDUP]: nothing,
  [T.TOAST_MODE]: ({ postback, text }: Raw) => ({ postback: postback as string, text: text as string }),
  [T.CREDIT_SCORE_SIMULATOR]: nothing,
  // A missing checkbox or list of items gives an empty list instead of throwing, so the text and
  // postback still come through.
  [T.MULTIPLE_CHOICE_GOALS]: ({ text, postback, checkbox }: Raw) => ({
    text: text as string,
    postback: postback as string,
    checkbox: {
      items: ((checkbox?.items ?? []) as Raw[]).map(item => ({
        id: item.id as string | number,
        text: item.text as string,
      })),
    },
  }),
  // An absent field comes through as undefined: the casts check nothing at run time, and nothing
  // nested is read that could throw.
  [T.TOV_SHARE]: (raw: Raw) => ({
    sessionId: raw.session_id as string | number,
    title: raw.title as string,
    subTitle: raw.sub_title as string,
    buttonCta: raw.button_cta as string,
    exampleMessage: raw.example_message as string,
    exampleMessageMasked: raw.example_message_masked as string,
    hideNumbersToggleTitle: raw.hide_numbers_toggle_title as string,
    hideNumbersToggleHelper: raw.hide_numbers_toggle_helper as string,
    shareMessage: raw.share_message as string,
    shareUrl: raw.share_url as string,
  }),
  // Needs colors, text, graphic and settings_data.hide_spending: reading a field of a missing one
  // throws, and the message loses its class. A field that is absent inside them is merely
  // undefined.
  [T.TOV_SHARE_NATIVE]: ({ session_id, attribution_link, colors, text, graphic, settings_data }: Raw) => {
    const { hide_spending: hideSpending } = settings_data;
    return {
      sessionId: session_id as string | number,
      attributionLink: attribution_link as string,
      colors: {
        backgroundPrimary: colors.background_primary as string,
        backgroundSecondary: colors.background_secondary as string,
        title: colors.title as string,
        loadingText: colors.loading_text as string,
        buttonText: colors.button_text as string,
        buttonLoadingBackground: colors.button_loading_background as string,
        buttonBackground: colors.button_background as string,
        bodySpinnerBase: colors.body_spinner_base as string,
        bodySpinnerTop: colors.body_spinner_top as string,
        buttonSpinnerBase: colors.button_spinner_base as string,
        buttonSpinnerTop: colors.button_spinner_top as string,
      },
      text: {
        title: text.title as string,
        subtitle: text.subtitle as string,
        cta: text.cta as string,
        loadingText: text.loading_text as string,
      },
      graphic: {
        stickerUrl: graphic.sticker_url as string,
        backgroundColor: graphic.background_color as string,
        borderColor: graphic.border_color as string,
        logoColor: graphic.logo_color as string,
      },
      settingsData: {
        hideSpending: {
          render: hideSpending.render as boolean,
          title: hideSpending.title as string,
          description: hideSpending.description as string,
          mask: hideSpending.mask as boolean,
          emojiMask1: hideSpending.emoji_mask_1 as string,
          emojiMask2: hideSpending.emoji_mask_2 as string,
        },
      },
    };
  },
  strengthometer: (raw: Raw) => ({
    finStrengthMode: raw.strengthometer_mode as string,
    revealOutroFeature: raw.reveal_outro_feature as string,
    revealOutroMessageKey: raw.reveal_outro_message_key as string,
    actualFinStrengthValue: raw.actual_fin_strength_value as number,
    guessedFinStrengthValue: raw.guessed_fin_strength_value as number,
  }),
  stacked: nothing,
  emoji_slider: nothing,
  swipeable: nothing,
} as const;

/** What payload readers give, by class. */
export type FieldsOf<Readers extends Record<string, (raw: any) => object>> = {
  /**
   * The reader of CREDIT_BUILDER_CARD_BALANCE, for one, makes an entry with balance and
   * outgoingThisWeek, both strings.
   */
  [Class in keyof Readers]: ReturnType<Readers[Class]>;
};
/** What payloads hold beside the common fields. Whoever hands in a reader says here what it gives. */
export interface PayloadFields extends FieldsOf<typeof ownReaders> {}
/**
 * PayloadFields is an interface, so a feature can add its classes by declaration merging, and they
 * then count as a PayloadClass too.
 */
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

/**
 * The literal class is what lets a check of payload.class narrow the union below to the fields of
 * that class.
 */
export type PayloadOf<Class extends PayloadClass> = CommonPayload & { class: Class } & PayloadFields[Class];

/** A message's free part. Its class tells which fields it has. */
export type ChatJsonPayload =
  (CommonPayload & { class?: undefined }) | { [Class in PayloadClass]: PayloadOf<Class> }[PayloadClass];

// Android has no answer widgets for these: there they are ordinary messages.
const notOnAndroid = ['emoji_slider', 'swipeable'];

/** Knows the classes of all features. */
export const buildPayloadReader = (handedIn: PayloadReaders) => {
  // Readers that are handed in come last, so they replace one from here that has the same class.
  const readers: PayloadReaders = { ...ownReaders, ...handedIn };
  // Looks at own keys only, so that a class named "toString" doesn't find an inherited function.
  // On Android "swipeable" has an entry but is turned away, which leaves its payload with the
  // common fields.
  const hasReader = (name: unknown): name is PayloadClass =>
    typeof name === 'string' &&
    Object.hasOwn(readers, name) &&
    !(platformUtils.isAndroid() && notOnAndroid.includes(name));

  return (raw?: Raw | null): ChatJsonPayload => {
    if (!raw) return {};
    // Built before the class is looked at, so that the typing pause and the skip settings survive
    // both fallbacks below.
    const common: CommonPayload = {
      delayMs: raw.delay_ms,
      skipChatFlowPostback: raw.skip_postback,
      skipChatFlowConfirmationModal: raw.skip_confirmation_modal,
      avatarEmoji: raw.avatar_emoji,
      verticalPositionOverride: raw.chat_position,
    };
    if (!hasReader(raw.class)) return common;
    try {
      // The reader's fields are spread last, so they win over a common field of the same name.
      return { ...common, class: raw.class, ...readers[raw.class]!(raw) } as ChatJsonPayload;
    } catch (error) {
      reportFault(error);
      return common;
    }
  };
};
export type ReadPayload = ReturnType<typeof buildPayloadReader>;
