/** What pages from the web keep on the phone. The app's own requests neither send nor keep any of it. */
export type WebsiteData = {
  /** Cookies, storage and cache. */
  clear(): Promise<void>;
  clearCookies(): Promise<void>;
};

export declare const websiteData: WebsiteData;
