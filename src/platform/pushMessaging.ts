export type PushMessage = { messageId?: string; data?: Record<string, unknown> };

export type PushMessaging = {
  token(): Promise<string>;
  /** How the device stands with the push service, to explain why there is no token. */
  registration(): Promise<Record<string, unknown>>;
  hasPermission(): Promise<boolean>;
  requestPermission(): Promise<boolean>;
  /** True when the system started the app in the background for a message (iOS). */
  isHeadlessLaunch(): Promise<boolean>;
  /** The message that launched the app, if one did. */
  launchMessage(): Promise<PushMessage | null>;
  onMessage(handle: (message: PushMessage) => void): () => void;
  onOpened(handle: (message: PushMessage) => void): () => void;
  onTokenRefresh(handle: (token: string) => void): () => void;
};

export declare const pushMessaging: PushMessaging;
