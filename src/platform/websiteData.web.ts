import type { WebsiteData } from './websiteData';

/** A browser keeps what pages store to itself. */
export const websiteData: WebsiteData = { clear: async () => {}, clearCookies: async () => {} };
