/*
 * Turns a step reported by the payroll kit into the name it is logged under. A step must first be
 * in the list of known ones; then a name set by hand wins, and otherwise the name is built from
 * the step's own words. A step in `renamed` must also be in the list, or its entry is never looked
 * up. For an unknown step nothing is returned, and the payroll connection then logs its event for
 * unknown ones instead.
 */
import { DirectDepositsEvents } from './directDepositsEvents';

/** The steps that the payroll kit tells of, by its own names. */
const interactions = [
  'Viewed Welcome Page',
  'Viewed Under Maintenance Page',
  'Viewed Terms And Conditions Page',
  'Viewed Terms And Conditions Are Required Page',
  'Viewed Task Unauthorized Page',
  'Viewed Task Failed Page',
  'Viewed Task Completed Page',
  'Viewed Select From Multiple Payroll Providers Page',
  'Viewed Select From Multiple Accounts Page',
  'Viewed Select From Deposit Options Page',
  'Viewed Search By Payroll Page',
  'Viewed Search By Configurable Connector Page',
  'Viewed Search By Company Page',
  'Viewed Percentage Deposit Amount Page',
  'Viewed MFA Page',
  'Viewed Manual Deposit Instructions Page',
  'Viewed Login Recovery Page',
  'Viewed Login Page',
  'Viewed Login Help Page',
  'Viewed Learn How You Are Protected Page',
  'Viewed High Latency Page',
  'Viewed Fractional Deposit Error Page',
  'Viewed Fixed Deposit Amount Page',
  'Viewed Expired Token Page',
  'Viewed Exit Confirmation Page',
  'Viewed Distribution Confirmation Page',
  'Viewed Authentication Success Page',
  'Viewed Authentication Paused Page',
  'Viewed Authentication Failed Page',
  'Viewed Access Unauthorized Page',
  'Swiped On Carousel',
  'Selected Payroll Provider From Search By Payroll Page',
  'Selected Item From Unemployment Carousel',
  'Selected Item From Payroll Carousel',
  'Selected Company From Search By Company Page',
  'Search By Payroll',
  'Search By Company',
  'Initialized Transact',
  'Initialized Deeplink Search Company',
  'Clicked Terms Of Use Link From Powered By Atomic Footer',
  'Clicked Show Account Numbers From Manual Deposit Instructions Page',
  'Clicked Search More Payroll Providers From Select From Multiple Payroll Providers Page',
  'Clicked Phone Number From Manual Deposit Instructions Page',
  'Clicked Not Finding Yours From Search By Payroll Page',
  'Clicked Not Finding Yours From Search By Company Page',
  'Clicked No, Continue From Exit Confirmation Page',
  'Clicked Never Mind From Select From Deposit Options Page',
  'Clicked Manual Fallback CTA From Task Completed Page',
  'Clicked External Login Recovery Link From Login Help Page',
  'Clicked Continue From Select From Deposit Options Page',
  'Clicked Continue From Percentage Deposit Amount Page',
  'Clicked Continue From Form On undefined',
  'Clicked Continue From Form On Login Page',
  'Clicked Continue From Fixed Deposit Amount Page',
  'Clicked Close',
  'Clicked Change From Distribution Confirmation Page',
  'Clicked Button To Start Authentication',
  'Clicked Back',
];

/**
 * Only the events that `renamed` points to are taken out here. The other names are built as text
 * further down, so a search for their constants won't lead to this code.
 */
const {
  DIRECT_DEPOSITS_ATOMIC_INITIALIZED_ON_SEARCH_COMPANY_SCREEN,
  DIRECT_DEPOSITS_ATOMIC_VIEWED_DEPOSIT_DISTRIBUTION_CONFIRMATION_PAGE,
  DIRECT_DEPOSITS_ATOMIC_VIEWED_SELECT_TYPE_OF_DEPOSIT_DISTRIBUTION_OPTIONS_PAGE,
  DIRECT_DEPOSITS_ATOMIC_CLICKED_NEVER_MIND_FROM_SELECT_TYPE_OF_DEPOSIT_DISTRIBUTION_OPTIONS_PAGE,
  DIRECT_DEPOSITS_ATOMIC_CLICKED_CHANGE_FROM_DEPOSIT_DISTRIBUTION_CONFIRMATION_PAGE,
  DIRECT_DEPOSITS_ATOMIC_CLICKED_CONTINUE_FROM_SELECT_TYPE_OF_DEPOSIT_DISTRIBUTION_OPTIONS_PAGE,
  DIRECT_DEPOSITS_ATOMIC_VIEWED_FAILURE_AFTER_AUTHENTICATION_PAGE,
  DIRECT_DEPOSITS_ATOMIC_CLICKED_CONTINUE_FROM_FORM_ON_UNKNOWN_SCREEN,
  DIRECT_DEPOSITS_ATOMIC_SEARCHED_BY_PAYROLL,
  DIRECT_DEPOSITS_ATOMIC_SEARCHED_BY_COMPANY,
} = DirectDepositsEvents;

/** Reports know these steps by names of their own. */
const renamed: Record<string, DirectDepositsEvents> = {
  'Initialized Deeplink Search Company': DIRECT_DEPOSITS_ATOMIC_INITIALIZED_ON_SEARCH_COMPANY_SCREEN,
  'Viewed Distribution Confirmation Page':
    DIRECT_DEPOSITS_ATOMIC_VIEWED_DEPOSIT_DISTRIBUTION_CONFIRMATION_PAGE,
  'Viewed Select From Deposit Options Page':
    DIRECT_DEPOSITS_ATOMIC_VIEWED_SELECT_TYPE_OF_DEPOSIT_DISTRIBUTION_OPTIONS_PAGE,
  'Clicked Never Mind From Select From Deposit Options Page':
    DIRECT_DEPOSITS_ATOMIC_CLICKED_NEVER_MIND_FROM_SELECT_TYPE_OF_DEPOSIT_DISTRIBUTION_OPTIONS_PAGE,
  'Clicked Change From Distribution Confirmation Page':
    DIRECT_DEPOSITS_ATOMIC_CLICKED_CHANGE_FROM_DEPOSIT_DISTRIBUTION_CONFIRMATION_PAGE,
  'Clicked Continue From Select From Deposit Options Page':
    DIRECT_DEPOSITS_ATOMIC_CLICKED_CONTINUE_FROM_SELECT_TYPE_OF_DEPOSIT_DISTRIBUTION_OPTIONS_PAGE,
  'Viewed Task Failed Page': DIRECT_DEPOSITS_ATOMIC_VIEWED_FAILURE_AFTER_AUTHENTICATION_PAGE,
  'Clicked Continue From Form On undefined':
    DIRECT_DEPOSITS_ATOMIC_CLICKED_CONTINUE_FROM_FORM_ON_UNKNOWN_SCREEN,
  'Search By Payroll': DIRECT_DEPOSITS_ATOMIC_SEARCHED_BY_PAYROLL,
  'Search By Company': DIRECT_DEPOSITS_ATOMIC_SEARCHED_BY_COMPANY,
};

/** "Viewed Welcome Page" is logged as "direct_deposits_atomic_viewed_welcome_page". Unknown steps have no name. */
export function translateAtomicInteractionEventToFenuEvent(name = ''): DirectDepositsEvents | undefined {
  // The match is exact, capitals included: 'viewed welcome page' is unknown. It also comes before
  // `renamed` is read, so a name such as 'constructor', which a plain object inherits, can't bring
  // back something that is no event.
  if (!interactions.includes(name)) return undefined;
  // Takes out the first comma only, which is enough as no listed step has more than one. 'Clicked
  // No, Continue From Exit Confirmation Page' becomes
  // 'clicked_no_continue_from_exit_confirmation_page'.
  const words = name.toLowerCase().replace(',', '').replaceAll(' ', '_');
  // The cast isn't checked against `DirectDepositsEvents`: a step added to the list is logged
  // under its built name whether or not such an event exists there. 'Viewed Task Failed Page' is
  // in `renamed`, so its built name, 'direct_deposits_atomic_viewed_task_failed_page', is not
  // used.
  return renamed[name] ?? (`direct_deposits_atomic_${words}` as DirectDepositsEvents);
}
