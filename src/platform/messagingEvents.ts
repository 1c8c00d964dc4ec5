/** The service that sends campaigns by push and e-mail. */
export type MessagingEvents = {
  start(settings: { siteId: string; apiKey: string; organizationId?: string }): void;
  identify(userId: string, attributes: Record<string, unknown>): void;
  track(name: string, details: Record<string, unknown>): void;
};

export declare const messagingEvents: MessagingEvents;
