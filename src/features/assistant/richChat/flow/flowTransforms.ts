/*
 * Turns what the backend sends into flows and roundup sections that the app can play. toRecord
 * brings keys into one spelling, readParts then converts the fields it lists, and toFlow assembles
 * the nodes and checks that the entry exists. Flows of the chat are read with toMessage, which
 * fills in pauses by kind; those of the roundup pass a reader of their own and go without.
 */
import { listOf, needed, numberOf, partsOf, recordOf, textOf } from '@/api/fields';
import { type Raw, toRecord } from '@/api/records';
import { transformRawBill } from '@/features/money/bills/billRecord';
import { transformRawTransaction } from '@/features/money/transactions/transactionRecords';
import { AnimationDurations } from '@/ui/tokens/durations';
import {
  type FlowNodes,
  findNode,
  MessageTypes,
  type RichChatFlow,
  type RichChatFlowMessage,
  type RichChatFlowPayload,
  type RichChatPresentation,
} from './richChatFlow';

/**
 * In milliseconds, second is 1000 and delayed 1200, so a heading holds back what follows it for
 * 1500.
 */
const { second, delayed } = AnimationDurations;

/** For what the backend sends without any, in milliseconds. */
const defaultDelayValues: Record<
  string,
  Pick<RichChatFlowMessage, 'renderDelay' | 'renderDelayNextMessage'>
> = {
  [MessageTypes.SCROLLING_TITLE]: { renderDelayNextMessage: 2 * second },
  [MessageTypes.HEADING]: { renderDelayNextMessage: 1.5 * second },
  [MessageTypes.TITLE_GROUP]: { renderDelayNextMessage: 2 * second },
  [MessageTypes.CHAT_BUBBLE]: { renderDelay: delayed },
  [MessageTypes.ANIMATION_ASSET]: { renderDelayNextMessage: second },
  [MessageTypes.ROUNDUP_INTRO]: { renderDelayNextMessage: second },
  [MessageTypes.BILL_ZWIDDLE_SUMMARY]: { renderDelay: delayed },
  [MessageTypes.CONVEYOR_BELT]: { renderDelayNextMessage: second },
};

/** Messages of flows, sections of stories, and how they are dressed. */
const readParts = partsOf(({ record, list }) => ({
  quickReplies: list,
  buttons: list,
  options: list,
  titles: list,
  bars: list,
  cards: list,
  items: list,
  merchantSpend: list,
  bills: value => listOf(value, transformRawBill),
  transactions: value => listOf(value, transformRawTransaction),
  headerOptions: record,
  introOptions: record,
  transitionParams: record,
  data: recordOf,
  text: textOf,
  title: textOf,
  renderDelay: numberOf,
  renderDelayNextMessage: numberOf,
  animationDelay: numberOf,
  days: numberOf,
  gridSize: numberOf,
  width: numberOf,
  height: numberOf,
}));

function toMessage(raw: Raw) {
  const type = textOf(raw.type) ?? '';
  // Looks at own keys only, as the type comes from outside: a plain lookup of "constructor" would
  // find what the object inherits.
  const delays = Object.hasOwn(defaultDelayValues, type) ? defaultDelayValues[type] : undefined;
  // The message's own fields come last and win, even as null. A bubble without renderDelay gets
  // 1200, one with null keeps it and shows at once.
  const message = { ...delays, ...readParts(raw) } as RichChatFlowMessage;
  // Other kinds may lack their data, but a list of payments has to bring its transactions.
  if (type === MessageTypes.TRANSACTION_LIST) needed(recordOf(message)?.transactions, 'payments');
  return message;
}

/** Takes nodes whose names are in camel case already. */
export const transformRichChatFlowItems = (nodes: Raw, read = toMessage): FlowNodes =>
  Object.fromEntries(Object.entries(nodes).map(([id, messages]) => [id, listOf(messages, read) ?? []]));

/** A flow that can't begin is none. */
function toFlow(value: unknown, read?: typeof toMessage): RichChatFlow | undefined {
  const raw = recordOf(value);
  const entryNode = textOf(raw?.entryNode);
  if (!entryNode) return undefined;
  const flow = { entryNode, nodes: transformRichChatFlowItems(recordOf(raw?.nodes) ?? {}, read) };
  // Uses the same lookup as the player, so an entry accepted here is one that playFlow can find.
  return findNode(flow, entryNode) && flow;
}

export function transformRichChatFlow(attributes: unknown): RichChatFlowPayload {
  const { id, chatFlow, presentation } = toRecord(attributes);
  return {
    id: textOf(id),
    chatFlow: needed(toFlow(chatFlow), 'beginning'),
    presentation: readParts(recordOf(presentation) ?? {}) as RichChatPresentation,
  };
}

/** One section of the story that looks back on a budget period. */
export type BudgetRoundupSection = {
  id: string;
  name: string;
  /**
   * Without a flow that can begin, chatFlow is undefined and the section is still kept, whereas
   * transformRichChatFlow insists on one.
   */
  data: Record<string, any> & { chatFlow?: RichChatFlow | null };
  presentation?: {
    transition?: string | null;
    backgroundColor?: string | null;
    transitionParams?: Record<string, any> | null;
  } | null;
};

/** What all sections share goes before what each has of its own. Their flows have the player's own pauses. */
export function transformRawBudgetRoundup(data: unknown, meta?: unknown): BudgetRoundupSection[] {
  // Read once for all sections, and spread after each section's own data below: a shared firstName
  // of Maya replaces Old.
  const shared = toRecord(meta);
  const sections = listOf(data, section => {
    const { id, attributes } = toRecord(section);
    // Takes the flow from beside data. It is set after the spread below, so a chatFlow within data
    // never gets through.
    const { name, data: own, chatFlow, presentation } = needed(recordOf(attributes), 'story');
    return {
      id: textOf(id) ?? '',
      name: textOf(name) ?? '',
      data: {
        ...readParts({ ...recordOf(own), ...shared }),
        chatFlow: toFlow(chatFlow, raw => readParts(raw) as RichChatFlowMessage),
      },
      presentation: readParts(recordOf(presentation) ?? {}),
    };
  });
  return needed(sections, 'sections');
}
