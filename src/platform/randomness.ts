export type Randomness = {
  /** A random UUID (version 4), from the system's secure source. */
  uuid(): string;
  /** From 0 up to 1. */
  number(): number;
};

export declare const randomness: Randomness;
