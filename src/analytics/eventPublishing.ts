import { EventableTypeNames } from '@/config/eventableTypes';

// Who did what, to what, in what: the words of the event stream.

export const SubjectType = { USER: 'user', FENU: 'fenu' } as const;
const SubjectSource = { USERS: 'users' } as const;
export const EventVerb = {
  PRESSED: 'pressed',
  CANCELLED: 'cancelled',
  DISPUTED: 'disputed',
  FAILED: 'failed',
  INITIATED: 'initiated',
  PASSED: 'passed',
  REFUNDED: 'refunded',
  SUCCEEDED: 'succeeded',
  NAVIGATED: 'navigated',
} as const;
const ComplementTypes = { RICH_CHAT_FLOW: 'rich_chat_flow' } as const;
const ComplementSources = { RICH_CHAT_FLOWS: 'rich_chat_flows' } as const;
const RichChatObjectTypes = { QUICK_REPLY: 'quick_reply' } as const;

type OneOf<Table> = Table[keyof Table];

export type FixedEventAttributes = {
  /** The kind of event; it decides where it is published, and in what form. */
  topic: EventableTypeNames;
  subject_type?: OneOf<typeof SubjectType>;
  subject_source?: OneOf<typeof SubjectSource>;
  verb?: OneOf<typeof EventVerb>;
  object_id?: string;
  object_type?: string;
  object_source?: string;
  complement_id?: string;
  complement_type?: OneOf<typeof ComplementTypes>;
  complement_source?: OneOf<typeof ComplementSources>;
  complement_state?: string;
  flow_entry_point?: string;
};

export type EventStreamRequest = {
  fixedEventAttributes: FixedEventAttributes;
  /** They go before what the app itself says of an event. */
  customEventAttributes?: Record<string, unknown>;
};

/** What is the same in every event about an object of this kind. */
export const getFixedEventObject = {
  quick_reply: (overrides: Partial<FixedEventAttributes> = {}): FixedEventAttributes => ({
    topic: EventableTypeNames.SMART_INSIGHTS,
    subject_type: SubjectType.USER,
    subject_source: SubjectSource.USERS,
    verb: EventVerb.PRESSED,
    object_type: RichChatObjectTypes.QUICK_REPLY,
    complement_type: ComplementTypes.RICH_CHAT_FLOW,
    complement_source: ComplementSources.RICH_CHAT_FLOWS,
    ...overrides,
  }),
} satisfies Record<OneOf<typeof RichChatObjectTypes>, unknown>;
