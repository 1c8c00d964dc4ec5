export type StoreReview = {
  /** Shows the in-app review sheet; false when the system would not. */
  requestInApp(): Promise<boolean>;
  openStorePage(ids: { appleAppId: string; googlePackageName: string }): Promise<boolean>;
};

export declare const storeReview: StoreReview;
