import type { RouteName } from '@/navigation/routes';

/** Somebody made up, whom the backend can bring to life. What else it says of them is kept as it came. */
export type Persona = { slug: string; name: string; [detail: string]: unknown };

/** An experiment that a test person can be put into. */
export type PersonaAbTest = {
  id: string;
  type: string;
  name: string;
  category: string;
  /** "a_side", "b_side" and so on. */
  validSides: string[];
};

/** Once its row shows, it holds the whole experiment and the side that was picked. */
export type ChosenAbTest = Pick<PersonaAbTest, 'id'> & Partial<PersonaAbTest> & { selectedBucket?: string };

/** Somebody whom the admin has made before. */
export type TestingUser = { id: string; name: string; email: string };
export type TestingUsersResult = { testingUsers: TestingUser[]; jobRole?: string };

/** One push that went to this device. */
export type TestingNotification = {
  id: string;
  fcmTokenString?: string;
  text?: string;
  title?: string;
  sound?: string;
  /** Names what has changed, as in the push itself. */
  key: string;
  /** JSON text. */
  payload?: string;
  fcmMessageType?: string;
  createdAt: string;
};

/** A way in for testers, who have no mailbox for the addresses that they make up. */
export type StagingAuthentication = { token: string; authDeeplink: string };

export type CustomPersonaFormValues = {
  /** A text that nobody has touched is absent; one that was cleared is empty. */
  firstName?: string;
  email?: string;
  country: 'GB' | 'US';
  isAdmin: boolean;
  isAccountConnected: boolean;
  isPlusUser: boolean;
  hasSetupBills: boolean;
  hasSetupIncome: boolean;
  hasSetupBudget: boolean;
  isEligible: boolean;
  hasDwollaWallet: boolean;
  createThirdPartyAccounts: boolean;
  excludePersonalInfo: boolean;
  abTests: ChosenAbTest[];
  chatFlowId?: string;
  attributionData: { campaignName?: string; mediaSource?: string; channel?: string; adSetId?: string };
  nativeOptions: { setIsOnboarding?: boolean };
};

export type AppConfiguration = { baseURL: string; apiAuthToken: string; localServerSubdomain: string };

export type AdminDevice = { adminEmail?: string; name: string; deviceToken: string };

export type AdminDeviceRegistration = AdminDevice & { redirectTo: RouteName };
