import { TestIds } from '@/utils/testIds';
import type { CustomPersonaFormValues } from '../../pawGateRecords';
import { pawGateCopy as copy } from '../pawGateCopy';

export const untouched: CustomPersonaFormValues = {
  country: 'US',
  isAdmin: false,
  isAccountConnected: false,
  isPlusUser: false,
  hasSetupBills: false,
  hasSetupIncome: false,
  hasSetupBudget: false,
  isEligible: true,
  hasDwollaWallet: false,
  createThirdPartyAccounts: false,
  excludePersonalInfo: false,
  abTests: [],
  attributionData: {},
  nativeOptions: {},
};

type Switch = {
  [Name in keyof CustomPersonaFormValues]: CustomPersonaFormValues[Name] extends boolean ? Name : never;
}[keyof CustomPersonaFormValues];

export const features: [field: NonNullable<Switch>, label: string, testID: string][] = [
  ['isAccountConnected', copy.FEATURES_CONNECTED_ACCOUNT, TestIds.CUSTOM_IS_ACCOUNT_CONNECTED_TOGGLE],
  ['isPlusUser', copy.FEATURES_PLUS_USER, TestIds.CUSTOM_IS_PLUS_USER_TOGGLE],
  ['hasSetupBills', copy.FEATURES_BILLS, TestIds.CUSTOM_IS_BILLS_SET_UP_TOGGLE],
  ['hasSetupIncome', copy.FEATURES_INCOME, TestIds.CUSTOM_IS_INCOME_SET_UP_TOGGLE],
  ['hasSetupBudget', copy.FEATURES_BUDGET, TestIds.CUSTOM_IS_BUDGET_SET_UP_TOGGLE],
  ['isEligible', copy.FEATURES_ELIGIBLE, TestIds.CUSTOM_IS_ELIGIBLE_TOGGLE],
  ['hasDwollaWallet', copy.FEATURES_DWOLLA_WALLET, TestIds.CUSTOM_HAS_DWOLLA_WALLET_TOGGLE],
  [
    'createThirdPartyAccounts',
    copy.FEATURES_CREATE_THIRD_PARTY_ACCOUNTS,
    TestIds.CUSTOM_CREATE_THIRD_PARTY_ACCOUNTS_TOGGLE,
  ],
  ['excludePersonalInfo', copy.FEATURES_EXCLUDE_PERSONAL_INFO, TestIds.CUSTOM_EXCLUDE_PERSONAL_INFO_TOGGLE],
];

export const attributions: [
  field: keyof CustomPersonaFormValues['attributionData'],
  label: string,
  testID: string,
][] = [
  ['campaignName', copy.CAMPAIGN_NAME_LABEL, TestIds.CUSTOM_CAMPAIGN_NAME_INPUT],
  ['mediaSource', copy.MEDIA_SOURCE_LABEL, TestIds.CUSTOM_MEDIA_SOURCE_INPUT],
  ['channel', copy.CHANNEL_LABEL, TestIds.CUSTOM_CHANNEL_INPUT],
  ['adSetId', copy.AD_SET_ID_LABEL, TestIds.CUSTOM_AD_SET_ID_INPUT],
];
