export type Sound = {
  /** Plays a sound among the app's assets, once. Settles at its end, or when it can't be played. */
  play(asset: number): Promise<void>;
};

export declare const sound: Sound;
