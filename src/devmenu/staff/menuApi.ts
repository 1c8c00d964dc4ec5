import { type ApiResponse, endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { readEach } from '@/api/records';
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

type RawAbTest = { id: string; type: string; name: string; category: string; valid_sides?: string[] };
type RawTestingUsers = {
  data: { id: string; attributes: { name: string; email: string } }[];
  meta?: { 'job-role'?: string };
};
type RawNotifications = { data: { id: string; attributes: Record<string, any> }[] };

const transformRawAbTests = (tests: RawAbTest[]): PersonaAbTest[] =>
  readEach(tests, ({ id, type, name, category, valid_sides }) => ({
    id,
    type,
    name,
    category,
    validSides: valid_sides ?? [],
  }));

const transformRawTestingUsersResponse = ({ data, meta }: RawTestingUsers): TestingUsersResult => ({
  testingUsers: readEach(data, ({ id, attributes: { name, email } }) => ({ id, name, email })),
  jobRole: meta?.['job-role'],
});

const transformRawNotificationsForTestingResponse = ({ data }: RawNotifications): TestingNotification[] =>
  readEach(data, ({ id, attributes }) => ({
    fcmTokenString: attributes['fcm-token-string'],
    text: attributes.text,
    title: attributes.title,
    sound: attributes.sound,
    key: attributes.key,
    payload: attributes.payload ?? undefined,
    fcmMessageType: attributes['fcm-message-type'],
    createdAt: attributes['created-at'],
    id,
  }));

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
  getPersonas: () => endpoint(http.get<Persona[]>('/api/v1/personas')),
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
  getAbTests: () =>
    dataOr(endpoint(http.get<RawAbTest[]>('api/v1/personas/ab_tests'), transformRawAbTests), []),
  getTestingUsers: (email = '') =>
    dataOr<TestingUsersResult>(
      endpoint(
        http.get<RawTestingUsers>('admin/api/v1/testing/users', { params: { email } }),
        transformRawTestingUsersResponse,
      ),
      { testingUsers: [] },
    ),
  /** Those of so many past seconds; without a number, those that the backend still knows. */
  getNotificationsForTesting: async (seconds?: number) => ({
    notificationsForTesting: await dataOr(
      endpoint(
        http.get<RawNotifications>('api/v1/personas/fcm_messages', {
          params: { time_ago_in_seconds: seconds },
        }),
        transformRawNotificationsForTestingResponse,
      ),
      [],
    ),
  }),
};
