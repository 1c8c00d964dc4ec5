/*
 * Puts together the configuration that the app reads: flags, access to features, experiments,
 * public keys and referral texts. What depends on a person is worked out per request from their
 * country, plan, card, loans and wallet, and values set by hand are laid over it. Callers who
 * aren't signed in get an answer too, with the personal parts left out or empty. A listener on the
 * logs remembers who has seen the card prompt, which later configurations then no longer ask for.
 * Entering experiments and the calendar of bank holidays are served alongside.
 */
import { addDays, format } from 'date-fns';
import { keysOf } from '../advances/cards';
import { openLoanOf } from '../advances/loans';
import { type Backend, type BackendModule, open } from '../backend';
import { openBookOf } from '../card/book';
import { isOnWaitlist } from '../card/waitlist';
import { pastNameOf, people } from '../people';
import { hasCardPlan, standingOf } from '../plus/subscription';
import { usesTwoFactor } from '../profile/proofs';
import { isOpen } from '../saving/book';
import {
  hasUnpaidInvitation,
  INVITATION_REWARD,
  invitationLink,
  invitationText,
} from '../saving/earning/invitations';
import { eventTopics } from './eventStream';
import { onLog } from './logs';

/**
 * From the name of an experiment to a side of it, such as `a_side`.
 */
type Buckets = Record<string, string>;

/** Sides of experiments that were set by hand, for everyone. */
export const experimentSides = (backend: Backend) => backend.keep('experiments', () => ({}) as Buckets);
/** By person: sides that are theirs alone. */
export const ownSides = (backend: Backend) => backend.keep('ownSides', () => ({}) as Record<string, Buckets>);
/** On which side somebody is of each experiment. */
export const sidesOf = (backend: Backend, userId = ''): Buckets => ({
  ...experimentSides(backend),
  ...ownSides(backend)[userId],
});
/** Fields of the configuration that were set by hand, over what a user would get. */
export const configurationChanges = (backend: Backend) =>
  backend.keep('configuration', () => ({}) as Record<string, any>);

/**
 * The app's flow log has to carry exactly this name, as the listener below compares it to the
 * letter.
 */
const CARD_PROMPT = 'vorda_spend_tab_awareness_prompt';
/** Whoever enters it here gets the card's tips. */
const TIPS = 'credit_builder_tips';
/** Those on which there is something to see. */
const usualSides = { grocery_spend_challenge: 'b_side' };
/** On this one, the Borrow tab says how a plan stands that isn't simply running. */
const sideOfUnsettledPlans = { better_borrow_tab_states: 'b_side' };

/**
 * Only what somebody may use and doesn't use yet is promoted: `access(true)` promotes,
 * `access(true, true)` doesn't. Use is passed on as given, even where there is no access.
 */
const access = (hasAccess: boolean, isUsing = false) => ({
  can_be_seen: hasAccess,
  can_be_used: hasAccess,
  being_used: isUsing,
  should_promote: hasAccess && !isUsing,
});

/** What the backend decides about the app: flags, access, experiments, keys of outside services. */
export const environment: BackendModule = backend => {
  // Somebody unknown counts as having no plan, so callers needn't look the person up first.
  const hasCardPlanOf = (userId: string) => {
    const person = people(backend).find(userId);
    return Boolean(person && hasCardPlan(backend, person));
  };
  // Overdue, about to leave or already gone: any of these turns on the Borrow tab's other side.
  // Without a user it is false, which adds nothing when spread.
  const isPlanUnsettled = (userId = '') => {
    const person = people(backend).find(userId);
    if (!person) return false;
    const { isOverdue, isLeaving, hasLeft } = standingOf(backend, person);
    return isOverdue || isLeaving || hasLeft;
  };
  // Real booleans, which the configuration turns into texts later. For an unknown id the country
  // and plan are undefined, so the flags that hang on them are false.
  const flagsFor = (userId: string) => {
    const person = people(backend).find(userId);
    const isAmerican = person?.country === 'US';
    const isSubscribed = person?.plan === 'subscribed';
    return {
      us_user: isAmerican,
      uk_offboarding: person?.country === 'GB',
      subscribed_to_fenu_premium: isSubscribed,
      has_plus_subscription: isSubscribed,
      in_app_review: true,
      mask_currency: true,
      chat_quick_reply_haptic_feedback: true,
      chat_button_haptic_feedback: true,
      kafka_events: true,
      has_vorda_subscription: hasCardPlanOf(userId),
      cbc_ach_topups: hasCardPlanOf(userId),
      credit_builder_card_physical_card: hasCardPlanOf(userId),
      cbc_spend_based_subscription_discount_as_cashback: hasCardPlanOf(userId),
      credit_builder_tips: hasCardPlanOf(userId),
      cbc_reissuance_flow_with_changeable_address_and_fee: hasCardPlanOf(userId),
      budget_repeat_visit_drawers: true,
      credit_score_timeline_cta: isSubscribed,
      native_receipts_repayment_access: isSubscribed,
      native_advance_repayments: isSubscribed,
      make_font_size_respond_to_accessibility_settings: true,
      // Some photograph their ID in the app; a web page takes everybody else's.
      wallet_onboarding_native_kyc: pastNameOf(person) === 'spender',
    };
  };

  // Access and use are judged apart. With a card plan but no open card book, `credit_builder_card`
  // is `access(true, false)`: to be seen, not in use, and promoted. Once the book is open it
  // counts as used and the promotion ends.
  const accessFor = (userId: string) => {
    const person = people(backend).find(userId);
    const isSubscribed = person?.plan === 'subscribed';
    const isAmerican = person?.country === 'US';
    const hasCard = Boolean(openBookOf(backend, userId));
    return {
      salary_advance: access(isAmerican, isSubscribed),
      credit_score: access(isAmerican && isSubscribed),
      goals: access(true),
      rewards: access(isSubscribed),
      wallet: access(isAmerican, isOpen(backend, userId)),
      send_invite: access(isAmerican),
      received_invite: access(isAmerican, hasUnpaidInvitation(backend, userId)),
      credit_builder_card: access(hasCard || hasCardPlanOf(userId), hasCard),
      native_card_wallet: access(hasCard, hasCard),
      credit_builder_card_spend_better_challenge: access(hasCard, hasCard),
      direct_deposits: access(isAmerican && isSubscribed),
      two_factor_authentication_sms_otp: access(isAmerican, usesTwoFactor(backend, userId)),
      quick_cover: access(isAmerican && isSubscribed),
      installment_loan: access(Boolean(openLoanOf(backend, userId)?.isInParts)),
    };
  };

  // The listener writes into this kept object and `isCardPromptDue` reads it, so both have to hold
  // the same one.
  const prompted = backend.keep('toldOfCard', () => ({}) as Record<string, boolean>);
  // Logs of people who aren't signed in are passed over, as there is nobody to remember them for.
  onLog(backend, ({ kind, userId, record }) => {
    if (kind === 'flow_log' && userId && record.name === CARD_PROMPT) prompted[userId] = true;
  });
  /** Some are told of the card, once. */
  const isCardPromptDue = (userId: string) =>
    pastNameOf(people(backend).find(userId)) === 'spender' && !hasCardPlanOf(userId) && !prompted[userId];

  return {
    'GET api/v1/environment_configuration': open(call => {
      // An open route is also reached without signing in, so the caller is identified here and
      // `userId` may be missing.
      const { userId } = backend.identify(call);
      const person = userId ? people(backend).find(userId) : undefined;
      // Flags leave as the texts `true` and `false`, those set by hand included.
      const texts = (flags: Record<string, unknown>) =>
        Object.fromEntries(Object.entries(flags).map(([name, on]) => [name, String(on)]));
      // These two fields are merged entry by entry, so changing one flag by hand leaves the rest
      // alone. Other changes are spread last and replace a whole field: a changed `google` takes
      // the place of the entire object.
      const {
        app_feature_flags: flags,
        feature_access_data: accesses,
        ...changes
      } = configurationChanges(backend);
      // Built from the host that the caller used, so a phone gets addresses under the name by
      // which it reached this machine.
      const origin = `http://${call.headers.host ?? 'localhost:8080'}`;
      // Later spreads win: for experiments, the usual sides give way to that of an unsettled plan,
      // then to those set for everyone, and at last to the person's own. Spreading an empty
      // `userId` or false adds nothing.
      return {
        ab_tests: {},
        multivariate_tests: {
          ...usualSides,
          ...(isPlanUnsettled(userId) && sideOfUnsettledPlans),
          ...sidesOf(backend, userId),
        },
        app_feature_flags: texts({ ...(userId && flagsFor(userId)), ...flags }),
        feature_access_data: { ...(userId && accessFor(userId)), ...accesses },
        feature_waitlist_entries:
          userId && isOnWaitlist(backend, userId) ? { vorda: { on_list: true, access: false } } : {},
        should_display_vorda_spend_tab_awareness_prompt: Boolean(userId) && isCardPromptDue(userId!),
        no_app_header_urls: [],
        plaid: { env: 'sandbox', public_key: 'local-plaid', webhooks_url: `${origin}/webhooks` },
        intercom: { app_id: 'local-support', user_hash: userId ? `hash-${userId}` : '' },
        google: { custom_search_api_key: '' },
        stripe: { public_key: 'local-stripe' },
        synapse_fi: { public_key: keysOf(backend).synapse.publicKey },
        referral_link: person ? invitationLink(call.headers.host, person) : '',
        referral_reward: INVITATION_REWARD,
        referral_text: person ? invitationText(person) : '',
        event_publishing_attributes: {
          endpoint: `${origin}/_events`,
          namespace: 'fenu.events',
          eventable_type_attributes: eventTopics,
        },
        ...changes,
      };
    }),

    'POST api/v1/ab_tests/enter/:test': open(call => {
      const { test = '' } = call.params;
      // Only the first to enter sets the side, and it holds for everyone; one that was set by hand
      // before stays.
      experimentSides(backend)[test] ??= test === TIPS ? 'b_side' : 'a_side';
      // The person's own side still wins over the one just set. It is sent as JSON, so the text
      // arrives in quotation marks.
      return JSON.stringify(sidesOf(backend, backend.identify(call).userId)[test]);
    }),
    'GET api/v1/ab_tests/:test': open(call =>
      JSON.stringify(sidesOf(backend, backend.identify(call).userId)[call.params.test!] ?? 'a_side'),
    ),

    'GET api/v1/upcoming_holidays': () => holidays(backend),
    /** Another calendar: `{"us": ["2030-07-04"]}`. */
    'POST _backend/holidays': open(({ body }) => Object.assign(holidays(backend), body)),
  };
};

/** Days on which no bank sends money. */
const holidays = (backend: Backend): Record<string, string[]> =>
  backend.keep('holidays', () => ({
    us: [9, 40].map(days => format(addDays(backend.now(), days), 'yyyy-MM-dd')),
    uk: [],
  }));
