import type { ComponentType } from 'react';
import type { INTERACTIVE_MESSAGE_TYPES } from '@/features/richChat/messageClasses';
import type { ChatMessageProps } from './message/messageProps';

/**
 * The components of messages that are more than a text, by the class of their payload. Features add theirs here; a
 * message whose class has none yet is a plain bubble.
 */
export const interactiveComponents: Partial<
  Record<INTERACTIVE_MESSAGE_TYPES, ComponentType<ChatMessageProps>>
> = {};
