/** The id under which the photos are kept, or why there are none. */
export type CaptureOutcome = { docUUID: string } | { statusCode: number };

/** Proves, outside the app's own sight, that a document is the user's, and knows devices that have cheated. */
export type IdentityKit = {
  /** Opens over the app, and answers when the user has come back from it. */
  captureDocuments(key: string): Promise<CaptureOutcome>;
  /** Nothing where the kit isn't built in. */
  fingerprint(key: string, context: string): Promise<string | undefined>;
};

export declare const identityKit: IdentityKit;
