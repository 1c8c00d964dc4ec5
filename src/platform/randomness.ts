export type Randomness = {
  /** A random UUID (version 4), from the system's secure source. */
  uuid(): string;
  /** So many random bytes, from there too: fit for what has to stay secret. */
  bytes(count: number): Uint8Array;
  /** From 0 up to 1. */
  number(): number;
};

export declare const randomness: Randomness;
