/*
 * Fetches the environment configuration and turns the raw answer into one in which the fields have
 * the shape the app expects. toConfiguration passes nearly every field through take, which
 * transforms the value and falls back on the matching entry of fallbacks when that fails or gives
 * another kind of value. A garbled field thus costs only itself, whereas an answer with neither
 * flags nor access data is refused as a whole.
 */
import { endpoint } from '@/api/endpoint';
import { recordOf } from '@/api/fields';
import { http } from '@/api/http';
import {
  convertStringToBoolean,
  type Raw,
  safelyTransformAttribute,
  toRecord,
  UnfitAnswer,
} from '@/api/records';
import { buildConfig } from '@/config/buildConfig';
import { EventableTypeNames } from '@/config/eventableTypes';
import { FeatureAccessValue } from '@/config/features';
import {
  type EnvironmentConfiguration,
  type FeatureAccessEntry,
  FetchStatus,
  initialEnvironment,
} from '@/state/shared/environment';
import { isSameKind } from '@/utils/isSameKind';

/**
 * noHeaderUrls only travels along: the worker takes it out of the answer and puts it in an action
 * of its own, apart from the stored configuration.
 */
type Configuration = EnvironmentConfiguration & { noHeaderUrls: string[] };

/** What holds for every field that the backend leaves out or garbles. */
const fallbacks = {
  ...initialEnvironment,
  noHeaderUrls: [] as string[],
  ukOffboardingBanner: {
    blogUrl: buildConfig.UK_OFFBOARDING_URL,
    copy: "Fenu's leaving the UK. Tap here to read more.",
  },
  selfReportedAttribution: {
    appOrPlayStore: 'App Store / Play Store',
    facebook: 'Facebook',
    familyOrFriend: 'Friend / Family',
    google: 'Google',
    influencer: 'Influencer / Creator',
    instagram: 'Instagram',
    noneOfAbove: 'Other',
    otherSearchEngine: 'Other Search Engine',
    press: 'Press Article',
    referral: 'Referral',
    snapchat: 'Snapchat',
    tikTok: 'TikTok',
    tikTokInfluencer: 'TikTok Influencer',
    twitter: 'Twitter',
    unanswered: '',
    youtube: 'Youtube',
  },
  appStoreUrl: buildConfig.APP_STORE_URL,
  playStoreUrl: buildConfig.PLAY_STORE_URL,
  eventPublishing: {
    endpoint: buildConfig.EVENT_STREAM_URL,
    namespace: 'fenu.events',
    eventable_type_attributes: null,
  },
} satisfies Configuration;

/**
 * Null is kept apart from a plain no. A value that is missing is undefined and not null, so it
 * ends as no access, just like false.
 */
const toAccessValue = (value: unknown): FeatureAccessValue => {
  if (value === null) return FeatureAccessValue.UNSPECIFIED;
  return value ? FeatureAccessValue.HAS_ACCESS : FeatureAccessValue.DOES_NOT_HAVE_ACCESS;
};

type RawAccess = Record<'can_be_seen' | 'can_be_used' | 'being_used' | 'should_promote', unknown>;

/**
 * Feature names stay as the backend writes them. An entry that is null makes this throw;
 * safelyTransformAttribute then gives the fallback for the whole map, so one bad entry opens no
 * feature at all.
 */
const transformRawFeatureAccessData = (map: Record<string, RawAccess>): Record<string, FeatureAccessEntry> =>
  Object.fromEntries(
    Object.entries(map).map(([feature, access]) => [
      feature,
      {
        canBeSeen: toAccessValue(access.can_be_seen),
        canBeUsed: toAccessValue(access.can_be_used),
        beingUsed: toAccessValue(access.being_used),
        shouldPromote: toAccessValue(access.should_promote),
      },
    ]),
  );

/** The places of the promotions keep their names; what stands in them is camel-cased. */
const transformRawFeaturePromoData = (
  map: Record<string, unknown>,
): EnvironmentConfiguration['featurePromoData'] =>
  Object.fromEntries(Object.entries(map).map(([location, promo]) => [location, toRecord(promo)]));

/** A value of another kind than its example gives way to that, also within a record. */
function likeExample<Value>(value: unknown, example: Value): Value {
  // With an empty string as example, the number 7 gives way to the empty string.
  if (!isSameKind(value, example)) return example;
  // Only names that both sides have are compared further. A name the value lacks is not filled in
  // from the example.
  const parts = Object.entries(recordOf(example) ?? {}).filter(([name]) =>
    Object.hasOwn(value as object, name),
  );
  // Ends the recursion: there are no shared parts to check, so the value stands as it is.
  if (!parts.length) return value as Value;
  const record = value as Raw;
  // Names unknown to the example are kept, and shared ones are checked in turn. The example {
  // copy: 'a', blogUrl: 'b' } and the value { copy: 5, extra: 1 } give { copy: 'a', extra: 1 }.
  return {
    ...record,
    ...Object.fromEntries(parts.map(([name, part]) => [name, likeExample(record[name], part)])),
  } as Value;
}

const toConfiguration = (record: Record<string, any>): Configuration => {
  // In place of what the backend has said last, it would turn everything off: subscribers would lose what they pay for.
  if (!record.app_feature_flags && !record.feature_access_data) {
    // The worker then gets no data and puts the failure action, and the configuration stored
    // earlier stays in use.
    throw new UnfitAnswer('The answer is no configuration');
  }
  // The blocks of outside services are known by their names in camel case.
  const services = toRecord(record);
  // Ties each field to its own fallback, whose type the result must have. Fields without a
  // transform are only compared with it.
  const take = <Field extends keyof typeof fallbacks>(
    field: Field,
    value: unknown,
    transform?: (value: any) => Configuration[Field],
  ) => {
    const fallback: Configuration[Field] = fallbacks[field];
    const taken = safelyTransformAttribute<unknown, Configuration[Field]>(value, fallback, transform);
    // The comparison comes after the transform, since the fallbacks are written in the final form,
    // with names in camel case, and not in that of the backend.
    return likeExample(taken, fallback);
  };

  return {
    abTests: take('abTests', record.ab_tests),
    multivariateTests: take('multivariateTests', record.multivariate_tests),
    appFeatureFlags: take('appFeatureFlags', record.app_feature_flags, convertStringToBoolean),
    featureAccess: take('featureAccess', record.feature_access_data, transformRawFeatureAccessData),
    featureWaitlists: take(
      'featureWaitlists',
      record.feature_waitlist_entries,
      map => toRecord(map) as Configuration['featureWaitlists'],
    ),
    noHeaderUrls: take('noHeaderUrls', record.no_app_header_urls),
    initialModalToRender: record.initial_modal_to_render || undefined,
    shouldDisplayVordaSpendTabAwarenessPrompt: take(
      'shouldDisplayVordaSpendTabAwarenessPrompt',
      record.should_display_vorda_spend_tab_awareness_prompt,
    ),
    plaid: take('plaid', services.plaid),
    intercom: take('intercom', services.intercom),
    google: take('google', services.google),
    stripe: take('stripe', services.stripe),
    synapseFi: take('synapseFi', services.synapseFi),
    ukOffboardingBanner: take('ukOffboardingBanner', record.uk_offboarding_banner, toRecord as never),
    referralLink: take('referralLink', record.referral_link),
    referralReward: take('referralReward', record.referral_reward),
    referralText: take('referralText', record.referral_text),
    selfReportedAttribution: take('selfReportedAttribution', record.self_reported_attribution_attributes),
    appStoreUrl: take('appStoreUrl', record.app_store_url),
    playStoreUrl: take('playStoreUrl', record.play_store_url),
    eventPublishing: take('eventPublishing', record.event_publishing_attributes),
    featurePromoData: take('featurePromoData', record.user_prompts, transformRawFeaturePromoData),
    status: FetchStatus.SUCCESS,
  };
};

/**
 * Expects the names already joined by commas, as in 'A,B', and puts them into the query unencoded,
 * so they must not contain characters with a meaning in a URL.
 */
const getEnvironmentVariablesUrl = (names: string) =>
  `api/v1/environment_configuration?eventable_type_names=${names}`;

export const environmentApi = {
  get: () =>
    endpoint(
      http.get<any>(getEnvironmentVariablesUrl(Object.values(EventableTypeNames).join(',')), {}),
      toConfiguration,
    ),
};
