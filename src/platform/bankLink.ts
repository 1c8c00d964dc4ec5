export type Institution = { id: string; name: string };

export type LinkSuccess = {
  publicToken: string;
  metadata: {
    institution?: Institution;
    accounts?: object[];
    linkSessionId?: string;
    /** All that the service says about the link, as it says it: JSON. */
    metadataJson?: string;
  };
};

export type LinkExitMetadata = {
  /** How far the user had come; absent when there is nothing to tell. */
  status?: string;
  institution?: Institution;
  linkSessionId?: string;
  requestId?: string;
  metadataJson?: string;
};

export type LinkExit = {
  /** Only when it ended with one. */
  error?: { errorCode: string; errorType: string; errorMessage: string; displayMessage?: string };
  metadata: LinkExitMetadata;
};

/** A step that the user takes on the way. */
export type LinkEvent = { eventName: string; metadata: Record<string, unknown> };

type Session = {
  /** What the backend allows this session to do. */
  token: string;
  onSuccess(success: LinkSuccess): void;
  onExit(exit: LinkExit): void;
};

/** Lets a user choose a bank and log in there, outside the app's own sight. */
export type BankLink = {
  /** Opens over the app and returns at once. */
  open(session: Session): void;
  /** Hears of the steps in every session, whichever screen has opened it. */
  onEvent(handle: (event: LinkEvent) => void): () => void;
};

export declare const bankLink: BankLink;
