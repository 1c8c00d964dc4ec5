/*
 * Prepares the flows that the chat plays message by message, and the sections of the budget
 * roundup. For a single flow the names are put into camel case first, then each node's messages
 * get their default pauses, and raw transactions in a list become records. Roundup sections take a
 * separate path that leaves their messages without these defaults.
 */
import { hyphenatedObjectPropsToCamelCase, readEach } from '@/api/records';
import { type RawTransaction, transformRawTransaction } from '@/features/transactions/transactionRecords';
import { AnimationDurations } from '@/ui/tokens/durations';
import {
  type FlowNodes,
  MessageTypes,
  type RichChatFlow,
  type RichChatFlowMessage,
  type RichChatFlowPayload,
} from './richChatFlow';

type Raw = Record<string, any>;
const camel = hyphenatedObjectPropsToCamelCase;

/**
 * The pauses below are built from these. They are spread before the message itself, so a heading
 * without a renderDelayNextMessage gets 1.5 * second, while one that brings 500 keeps 500.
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

const toMessage = (raw: Raw): RichChatFlowMessage =>
  ({
    ...(Object.hasOwn(defaultDelayValues, raw.type) && defaultDelayValues[raw.type]),
    ...raw,
    ...(raw.type === MessageTypes.TRANSACTION_LIST && {
      transactions: readEach(raw.transactions as RawTransaction[], transformRawTransaction),
    }),
  }) as RichChatFlowMessage;

/** Takes nodes whose names are in camel case already. */
export const transformRichChatFlowItems = (nodes: Record<string, Raw[]>): FlowNodes =>
  Object.fromEntries(Object.entries(nodes).map(([id, messages]) => [id, messages.map(toMessage)]));

export function transformRichChatFlow(attributes: Raw): RichChatFlowPayload {
  // Must come before transformRichChatFlowItems, which expects camel case. The flow has to bring
  // its nodes, since Object.entries throws on undefined.
  const { chatFlow, presentation } = camel(attributes);
  return {
    id: attributes.id,
    chatFlow: { ...chatFlow, nodes: transformRichChatFlowItems(chatFlow.nodes) },
    presentation,
  };
}

/** One section of the story that looks back on a budget period. */
export type BudgetRoundupSection = {
  id: string;
  name: string;
  data: Record<string, any> & { chatFlow?: RichChatFlow | null };
  presentation?: {
    transition?: string | null;
    backgroundColor?: string | null;
    transitionParams?: Record<string, any> | null;
  } | null;
};

/** What all sections share goes before what each has of its own. Their flows have the player's own pauses. */
export function transformRawBudgetRoundup(data: Raw[], meta?: Raw): BudgetRoundupSection[] {
  // Converted once, then spread into every section. It comes after the section's own data and so
  // wins: with { total: 1 } in the section and { total: 2 } here, the section ends up with 2. The
  // chatFlow is set last and overrides both.
  const shared = camel(meta);
  return readEach(data, section => {
    const { id, attributes } = camel(section);
    return {
      id,
      name: attributes.name,
      data: { ...attributes.data, ...shared, chatFlow: attributes.chatFlow },
      presentation: attributes.presentation,
    };
  });
}
