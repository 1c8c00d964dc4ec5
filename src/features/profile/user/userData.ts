import type { UserCurrencyCode } from '@/config/enumerations';

export type UserData = {
  id: string;
  intercomUserId: string | number | null;
  chosenName?: string;
  firstName: string;
  lastName: string;
  facebookPhotoUrl?: string;
  enabledFeatures: string[];
  email: string;
  timeZone: string;
  currencyCode: UserCurrencyCode;
  inviteCode: string;
  autoSaveEnabled: boolean | null;
  phoneNumber: string;
  bestPhoneNumber: string;
  /** Where `line2` isn't known, it is absent: empty, it takes away what the backend has. */
  address: { line1: string; line2?: string; city: string; state: string; zip: string };
  dateOfBirth: string;
  ssn: string;
  kycValidationMessages: Record<string, string>;
  trackingStatus: string | null;
  isLoading: boolean;
};
