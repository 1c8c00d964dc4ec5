import { type ApiResponse, endpoint } from '@/api/endpoint';
import { listOf, needed, recordOf, textOf, textsOf } from '@/api/fields';
import { http } from '@/api/http';
import type { Raw } from '@/api/records';
import { endpointWithJob, type JobDocument } from '@/api/serverJobs';
import { inTurn } from '@/features/wayIn/authentication/authApi';
import { pawGateApi } from '../pawGateApi';
import type {
  AdminDevice,
  CustomPersonaFormValues,
  Persona,
  PersonaAbTest,
  TestingNotification,
  TestingUsersResult,
} from '../pawGateRecords';

/** Milliseconds. A person with a year of money takes a while. */
const LONGEST_CREATION = 5 * 60_000;

const listed = <Item>(value: unknown, toItem: (raw: Raw) => Item) =>
  needed(listOf(value, toItem), 'list of what was asked for');
const textIn = (raw: Raw, name: string) => needed(textOf(raw[name]), name);

const toPersonas = (personas: unknown): Persona[] =>
  listed(personas, raw => ({ ...raw, slug: textIn(raw, 'slug'), name: textIn(raw, 'name') }));

const transformRawAbTests = (tests: unknown): PersonaAbTest[] =>
  listed(tests, raw => ({
    id: textIn(raw, 'id'),
    type: textIn(raw, 'type'),
    name: textIn(raw, 'name'),
    category: textIn(raw, 'category'),
    validSides: textsOf(raw.valid_sides) ?? [],
  }));

const transformRawTestingUsersResponse = ({ data, meta }: Raw): TestingUsersResult => ({
  testingUsers: listed(data, raw => {
    const attributes = recordOf(raw.attributes) ?? {};
    return { id: textIn(raw, 'id'), name: textIn(attributes, 'name'), email: textIn(attributes, 'email') };
  }),
  jobRole: textOf(recordOf(meta)?.['job-role']),
});

const transformRawNotificationsForTestingResponse = ({ data }: Raw): TestingNotification[] =>
  listed(data, raw => {
    const attributes = recordOf(raw.attributes) ?? {};
    return {
      fcmTokenString: textOf(attributes['fcm-token-string']),
      text: textOf(attributes.text),
      title: textOf(attributes.title),
      sound: textOf(attributes.sound),
      key: textIn(attributes, 'key'),
      payload: textOf(attributes.payload),
      fcmMessageType: textOf(attributes['fcm-message-type']),
      createdAt: textIn(attributes, 'created-at'),
      id: textIn(raw, 'id'),
    };
  });

const toOptions = (values: CustomPersonaFormValues) => ({
  first_name: values.firstName,
  email: values.email,
  signup_country_alpha_2: values.country,
  transactions: values.isAccountConnected,
  bills_setup: values.hasSetupBills,
  income_setup: values.hasSetupIncome,
  budget_setup: values.hasSetupBudget,
  plus_user: values.isPlusUser,
  eligible: values.isEligible,
  create_dwolla_wallet: values.hasDwollaWallet,
  create_third_party_accounts: values.createThirdPartyAccounts,
  exclude_personal_info: values.excludePersonalInfo,
  chat_flow_id: values.chatFlowId,
  ab_tests: values.abTests.map(({ category, selectedBucket, type }) => ({
    category,
    bucket: selectedBucket,
    type,
  })),
  attribution_data: {
    campaign_name: values.attributionData.campaignName,
    channel: values.attributionData.channel,
    media_source: values.attributionData.mediaSource,
    adset_id: values.attributionData.adSetId,
  },
  manual_onboarding: values.nativeOptions.setIsOnboarding,
});

/** The answer's cookie is the new person's session. It waits for the log-out that makes room for it. */
const create = (slug: string, body: object) =>
  endpointWithJob(
    () => inTurn(() => http.post<JobDocument>(`api/v1/personas/${encodeURIComponent(slug)}/users`, body)),
    LONGEST_CREATION,
  );

const dataOr = async <Data>(answer: Promise<ApiResponse<Data>>, fallback: Data) =>
  (await answer).data ?? fallback;

/** What only staff ask of the backend. What lists something gives an empty list where that fails. */
export const menuApi = {
  ...pawGateApi,
  getPersonas: () => endpoint(http.get<unknown>('/api/v1/personas'), toPersonas),
  createPersona: ({ slug }: Persona, adminEmail: string) => create(slug, { admin_email: adminEmail }),
  createCustomPersona: (values: CustomPersonaFormValues, adminEmail: string) =>
    create('fresh-user', { admin_email: adminEmail, options: toOptions(values) }),
  registerAdminDevice: ({ adminEmail, name, deviceToken }: AdminDevice) =>
    endpoint(
      http.post('api/v1/personas/admin_devices', {
        admin_email: adminEmail,
        name,
        device_token: deviceToken,
      }),
    ),
  getAbTests: () => dataOr(endpoint(http.get<unknown>('api/v1/personas/ab_tests'), transformRawAbTests), []),
  getTestingUsers: (email = '') =>
    dataOr<TestingUsersResult>(
      endpoint(
        http.get<Raw>('admin/api/v1/testing/users', { params: { email } }),
        transformRawTestingUsersResponse,
      ),
      { testingUsers: [] },
    ),
  /** Those of so many past seconds; without a number, those that the backend still knows. */
  getNotificationsForTesting: async (seconds?: number) => ({
    notificationsForTesting: await dataOr(
      endpoint(
        http.get<Raw>('api/v1/personas/fcm_messages', {
          params: { time_ago_in_seconds: seconds },
        }),
        transformRawNotificationsForTestingResponse,
      ),
      [],
    ),
  }),
};
