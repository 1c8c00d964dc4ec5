import type { MessagingEvents } from './messagingEvents';

/** Campaigns reach phones only. */
export const messagingEvents: MessagingEvents = { start: () => {}, identify: () => {}, track: () => {} };
