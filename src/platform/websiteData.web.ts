import type { WebsiteData } from './websiteData';

/** A page inside the app borrows the session's cookie, which every script of the browser's could read. */
const forgetSession = async () => {
  // biome-ignore lint/suspicious/noDocumentCookie: Safari and Firefox have no other way yet.
  document.cookie = '_fenu_session=; path=/; max-age=0';
};

/** What else pages store, the browser keeps to itself. */
export const websiteData: WebsiteData = { clear: forgetSession, clearCookies: forgetSession };
