export type SupportChat = {
  present(): Promise<void>;
  compose(firstMessage: string): Promise<void>;
  loginUnidentified(): Promise<void>;
  /** Whether the service has let them in. */
  loginIdentified(userId: string): Promise<boolean>;
  /** Proves to the service that the user is who the app says. */
  setUserHash(hash: string): Promise<void>;
  logout(): Promise<void>;
};

export declare const supportChat: SupportChat;
