export type Haptics = {
  /** "selection", "impact", "impactLight", "impactMedium", "notification", "notificationSuccess", "notificationError" */
  generate(type: string): void;
  /** Warms the generator up, so that the next feedback comes without delay. */
  prepare(): void;
};

export declare const haptics: Haptics;
