import { buildConfig } from '@/config/buildConfig';
import { getBaseURL } from '@/state/baseUrl';

// The local backend has pages in place of these sites' own.
const helpCentre = process.env.EXPO_PUBLIC_HELP_CENTRE_URL || buildConfig.BASE_API_URL;
const publicSite = process.env.EXPO_PUBLIC_WEBSITE_URL || buildConfig.BASE_API_URL;
const survey = process.env.EXPO_PUBLIC_SURVEY_URL || `${buildConfig.BASE_API_URL}/survey/recurring-amount`;
const dwolla = process.env.EXPO_PUBLIC_DWOLLA_URL || buildConfig.BASE_API_URL;

/** Pages of the backend's web app, by path. Those with a host of their own are whole addresses. */
export const externalURL = {
  ACCOUNTS: '/accounts',
  SUBSCRIPTION: '/profile/subscription',
  SUBSCRIBE: '/onboarding?intent=plus',
  SALARY_ADVANCE: '/onboarding?intent=cover',
  SALARY_ADVANCE_BANK_LIST: '/profile/payment-methods/salary-advance/bank',
  TERMS: '/terms',
  PRIVACY: '/privacy',
  NOTIFICATIONS: '/profile/notifications',
  LOAN: '/profile/salary-advance',
  PAYMENT_METHODS: '/profile/payment-methods',
  PAYMENT_METHODS_SUB_CARD: '/profile/payment-methods/subscription/card/details',
  PAYMENT_METHODS_ADD_SUB_CARD: '/profile/payment-methods/subscription/card/add',
  SMART_BUDGET: '/smart-budget',
  CREATE_WALLET: '/wallet',
  DWOLLA_KYC: '/wallet/setup/verify',
  INCOMES: '/incomes',
  CREDIT_SCORE_SETUP: '/onboarding?intent=credit_score',
  DWOLLA_TERMS: `${dwolla}/legal/tos/`,
  DWOLLA_PRIVACY: `${dwolla}/legal/privacy/`,
  DELETE_ACCOUNT: '/users/current/delete',
  REQUEST_YOUR_DATA: '/users/current/gdpr_data_request',
  SELECT_PROVIDER: '/registrations/select_provider',
  RECONNECT_PROVIDER: '/registrations/reconnect_provider',
  CBC_FAQ: `${helpCentre}/en/collections/2763459-credit-builder-card-faq-s`,
  CBC_RECURRING_AMOUNT_SURVEY: survey,
  CBC_SPEND_PRIZE_DRAW_TNC: `${helpCentre}/en/articles/5603976-fenu-2021-credit-builder-card-prize-draw`,
  PLUS_CVC_REENTRY: '/profile/payment-methods/subscription/card/cvv',
  REFERRAL_TNC: `${helpCentre}/en/articles/5317270-fenu-referral-scheme`,
  ADVANCE_TERMS: `${publicSite}/page/term-conditions?app=true#overview-of-salary-advance`,
  DATA_EXPLAINED_LINK: `${publicSite}/page/privacy-policy#how-and-why-we-collect-data`,
} as const;

type Query = Record<string, string | number | boolean | undefined>;

/** The whole address of a page, with more in its query. */
export function externalLinks(path: string, isAbsolute = false, extraQuery: Query = {}): string {
  const [, page, ownQuery = '', fragment = ''] = /^([^?#]*)(?:\?([^#]*))?(#.*)?$/s.exec(path)!;
  const query = new URLSearchParams(ownQuery);
  for (const [name, value] of Object.entries(extraQuery)) {
    if (value !== undefined) query.set(name, String(value));
  }
  const written = query.toString();
  return `${isAbsolute ? '' : getBaseURL()}${page}${written && `?${written}`}${fragment}`;
}

/** The bank connection of the web app. The app has screens of its own for that. */
export const isReconnectUrl = (url?: string) =>
  Boolean(url?.includes(externalURL.SELECT_PROVIDER) || url?.includes(externalURL.RECONNECT_PROVIDER));

/** Whether a page comes from the backend, which alone may know the session and command the app. */
export function isBackendHostUrl(url?: string): boolean {
  if (!url || !URL.canParse(url) || !URL.canParse(getBaseURL())) return false;
  const page = new URL(url);
  const backend = new URL(getBaseURL());
  return page.protocol === backend.protocol && page.host === backend.host;
}
