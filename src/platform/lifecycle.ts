export type Lifecycle = {
  /** "active", "inactive", "background", or null while the system has not said. */
  currentState(): string | null;
  subscribe(onChange: (state: string) => void): () => void;
  /** Milliseconds since the process started. */
  sinceStart(): number;
  restart(): Promise<void>;
  /** Leaves the app, where the platform lets it. */
  exit(): void;
};

export declare const lifecycle: Lifecycle;
