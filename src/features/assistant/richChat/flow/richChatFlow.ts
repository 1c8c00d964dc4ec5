import type { IChatMessageUser } from '@/features/assistant/chat/chatMessage';
import type { Bill } from '@/features/money/bills/billRecord';
import type { Transaction } from '@/features/money/transactions/transactionRecords';
import type { ChatBubblePosition } from '@/ui/bubbles/ChatBubble';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { toCamelCase } from '@/utils/text';

/** The kinds of messages, as the backend names them. One that isn't here is drawn as what the assistant says. */
export const MessageTypes = {
  CHAT_BUBBLE: 'chat_bubble',
  SPENDING_LIMIT: 'spending_limit',
  DRAGGABLE: 'draggable',
  HEADING: 'heading',
  TITLE_GROUP: 'title_group',
  ANIMATION_ASSET: 'animation_asset',
  ROUNDUP_INTRO: 'roundup_intro',
  SCROLLING_TITLE: 'scrolling_title',
  IMAGE: 'image',
  BILL_ZWIDDLE: 'bill_zwiddle',
  BILL_ZWIDDLE_SUMMARY: 'bill_zwiddle_summary',
  BILLS_CAROUSEL: 'bills_carousel',
  BAR_CHART: 'bar_chart',
  CARD_CAROUSEL: 'card_carousel',
  CONVEYOR_BELT: 'conveyor_belt',
  TRANSACTION_LIST: 'transaction_list',
  QUICK_REPLIES_GROUP: 'quick_replies_group',
  STACKED_BAR_CHART: 'stacked_bar_chart',
  MULTI_SELECT_QUIZ: 'multi_select_quiz',
  TILE_PREVIEW_CAROUSEL: 'tile_preview_carousel',
  LOCAL_VIDEO: 'local_video',
} as const;
export type MessageTypes = (typeof MessageTypes)[keyof typeof MessageTypes];

export const AnimationAssets = {
  AUBERGINE: 'aubergine',
  BANANA_SKIN: 'banana_skin',
  EYE: 'eye',
  GAVEL: 'gavel',
  MOSH_HAND: 'mosh_hand',
  PARTY_POPPER: 'party_popper',
  TENTACLE_CUP: 'tentacle_cup',
  TENTACLE_NECKLACE: 'tentacle_necklace',
  THUMBS_UP_SHAPES: 'thumbs_up_shapes',
} as const;
export type AnimationAssets = (typeof AnimationAssets)[keyof typeof AnimationAssets];

/** The side from which a title slides in. Pictures have a direction of their own: that in which they move. */
export const AnimationDirection = { LEFT: 'left', RIGHT: 'right' } as const;
export type AnimationDirection = (typeof AnimationDirection)[keyof typeof AnimationDirection];

/** Where a flow was played, for the backend's logs. */
export const RichChatSource = { ROUNDUP: 'roundup', INSIGHTS: 'insights' } as const;
export type RichChatSource = (typeof RichChatSource)[keyof typeof RichChatSource];

export const ImageTransitions = { TILE: 'tile' } as const;
export type ImageTransitions = (typeof ImageTransitions)[keyof typeof ImageTransitions];

export const ItemAlign = { LEFT: 'left', CENTER: 'center', RIGHT: 'right' } as const;
export type ItemAlign = (typeof ItemAlign)[keyof typeof ItemAlign];

/** What stands before the bars of a stacked chart. */
export const IconTypes = { MERCHANT_SPEND: 'merchant_spend', SPENDING_BY_DATE: 'spending_by_date' } as const;
export type IconTypes = (typeof IconTypes)[keyof typeof IconTypes];

export type RichChatQuickReply = {
  text: string;
  toNode?: string | null;
  /** The flow is over. */
  finish?: boolean | null;
  /** When it was pressed, as an ISO text. */
  triggeredOn?: string;
};

/** In a bubble: opens a web page or else a screen, after which the flow can go on. */
export type RichChatButton = {
  text: string;
  webviewUrl?: string | null;
  appRoute?: string | null;
  onCompleteToNode?: string | null;
};

export type FlowTitle = {
  text: string;
  color?: string | null;
  direction?: AnimationDirection | null;
  isScrolling?: boolean | null;
  align?: ItemAlign | null;
};

export type FlowCard = {
  backgroundColor?: string | null;
  title?: string | null;
  subtitle?: string | null;
  imageUrl?: string | null;
};

/** An amount may be a text that begins with a number. */
export type Amount = number | string;

export type FlowBar = { xAxisLabel: string; yAxisLabel?: string | null; yAxisValue: Amount };

export type SpendItem = {
  amount: Amount;
  name?: string | null;
  fullSizeImageUrl?: string | null;
  iconValue?: string | null;
};

export type QuizOption = { date: string; correct?: boolean | null };

/** A card that is dragged to where it belongs. */
export type DraggableOption = {
  value: string;
  label?: string | null;
  backgroundColor?: string | null;
  asset?: ImageName | null;
  correct?: boolean | null;
  data?: Record<string, unknown> | null;
};

/** What each kind of message holds, beside what they have in common. */
export type FlowFields = {
  chat_bubble: {
    user?: IChatMessageUser | null;
    text?: string | null;
    isHeader?: boolean | null;
    textColor?: string | null;
    backgroundColor?: string | null;
    buttons?: RichChatButton[] | null;
  };
  spending_limit: { days?: number | null; onCompleteToNode?: string | null };
  draggable: {
    options?: DraggableOption[] | null;
    onCorrectToNode?: string | null;
    onIncorrectToNode?: string | null;
  };
  heading: {
    text?: string | null;
    color?: string | null;
    headerOptions?: { size?: number; lineHeight?: number; noMargin?: boolean } | null;
  };
  title_group: { titles?: FlowTitle[] | null };
  animation_asset: { name?: AnimationAssets | null; animationDelay?: number | null };
  roundup_intro: { introOptions?: IntroOptions | null };
  scrolling_title: {
    text?: string | null;
    image?: ImageName | null;
    backgroundColor?: string | null;
    strokeColor?: string | null;
    textColor?: string | null;
  };
  image: {
    url?: string | null;
    name?: ImageName | null;
    emoji?: string | null;
    align?: ItemAlign | null;
    fullWidth?: boolean | null;
    gridSize?: number | null;
    imageTransition?: ImageTransitions | null;
  };
  bill_zwiddle: { bills?: Bill[] | null; onCompleteToNode?: string | null };
  bill_zwiddle_summary: object;
  bills_carousel: { bills?: Bill[] | null };
  bar_chart: { averageLabel?: string | null; averageValue?: Amount | null; bars?: FlowBar[] | null };
  card_carousel: { cards?: FlowCard[] | null };
  conveyor_belt: { imageName?: ImageName | null; width?: number | null; height?: number | null };
  transaction_list: { transactions: Transaction[]; image: ImageName };
  quick_replies_group: object;
  stacked_bar_chart: {
    merchantSpend?: SpendItem[] | null;
    items?: SpendItem[] | null;
    iconType?: IconTypes | null;
    hideCurrency?: boolean | null;
    image?: ImageName | null;
  };
  multi_select_quiz: {
    options?: QuizOption[] | null;
    selectedColor?: string | null;
    unselectedColor?: string | null;
    correctColor?: string | null;
    incorrectColor?: string | null;
    onCorrectToNode?: string | null;
    onIncorrectToNode?: string | null;
  };
  tile_preview_carousel: { isSmall?: boolean | null; numberOfRows?: number | null };
  local_video: object;
};

/** How the words of the roundup's opening read. */
export type IntroOptions = { animatesOutTitle: string; title: string; loopingTitle: string; outcome: string };

type CommonFields = {
  /** From when it is due until it shows, in milliseconds. Absent, a second; null, none. */
  renderDelay?: number | null;
  /** A pause after it, before the next one is due. */
  renderDelayNextMessage?: number | null;
  /** The assistant doesn't think about it first. */
  skipThinking?: boolean | null;
  /** Once it shows, the flow goes on there, and the rest of its node is left out. */
  toNode?: string | null;
  /** On offer as long as it is the last one shown. */
  quickReplies?: RichChatQuickReply[] | null;
  /** How it comes in; false: it is just there. */
  animation?: string | false | null;
  /** Set by the player. */
  position?: ChatBubblePosition;
};

export type FlowMessage<Kind extends MessageTypes> = CommonFields & { type: Kind } & FlowFields[Kind];

export type RichChatFlowMessage = { [Kind in MessageTypes]: FlowMessage<Kind> }[MessageTypes];

export type FlowNodes = Record<string, RichChatFlowMessage[]>;

/** A scripted conversation that plays by itself: nodes of messages, and ways from one to the other. */
export type RichChatFlow = { entryNode: string; nodes: FlowNodes };

/** How a flow is dressed. */
export type RichChatPresentation = {
  backgroundColor?: string | null;
  backgroundImageUrl?: string | null;
  quickReplyColor?: string | null;
  quickReplyBackgroundColor?: string | null;
  [field: string]: unknown;
};

export type RichChatFlowPayload = {
  id?: string | null;
  chatFlow: RichChatFlow;
  presentation?: RichChatPresentation | null;
};

/** Milliseconds. */
export const DEFAULT_RENDER_DELAY = 1000;

/** Of a folded flow in the chat. */
export const INITIAL_CONTENT_HEIGHT = 100;

/** By the budget's outcome. */
export const headingColors: Record<string, string> = {
  overbudget: rebrandColors.redTint1,
  underbudget: rebrandColors.green,
};

export const alignmentOptions = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

export const ICON_DAY_FORMAT = 'DD';
export const ICON_MONTH_FORMAT = 'MMM';

/** The names of nodes have been through the same change of case as all keys of the flow; what leads to them hasn't. */
export function findNode({ nodes }: RichChatFlow, id?: string | null): RichChatFlowMessage[] | undefined {
  if (id === undefined || id === null) return undefined;
  const key = [String(id), toCamelCase(String(id))].find(each => Object.hasOwn(nodes, each));
  return key === undefined ? undefined : nodes[key];
}

/** A rich-chat message is made on the device, from an insight. */
declare module '@/features/assistant/chat/api/messagePayload' {
  interface PayloadFields {
    RichChat: { insightTypeData: RichChatFlowPayload; tileTypeKey?: string | null };
  }
}
