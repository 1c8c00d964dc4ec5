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
  ['isAccountConnected', copy.FEATURES_CONNECTED_ACCOUNT, 'custom_is_account_connected_toggle'],
  ['isPlusUser', copy.FEATURES_PLUS_USER, 'custom_is_plus_user_toggle'],
  ['hasSetupBills', copy.FEATURES_BILLS, 'custom_is_bills_set_up_toggle'],
  ['hasSetupIncome', copy.FEATURES_INCOME, 'custom_is_income_set_up_toggle'],
  ['hasSetupBudget', copy.FEATURES_BUDGET, 'custom_is_budget_set_up_toggle'],
  ['isEligible', copy.FEATURES_ELIGIBLE, 'custom_is_eligible_toggle'],
  ['hasDwollaWallet', copy.FEATURES_DWOLLA_WALLET, 'custom_has_dwolla_wallet_toggle'],
  [
    'createThirdPartyAccounts',
    copy.FEATURES_CREATE_THIRD_PARTY_ACCOUNTS,
    'custom_create_third_party_accounts_toggle',
  ],
  ['excludePersonalInfo', copy.FEATURES_EXCLUDE_PERSONAL_INFO, 'custom_exclude_personal_info_toggle'],
];

export const attributions: [
  field: keyof CustomPersonaFormValues['attributionData'],
  label: string,
  testID: string,
][] = [
  ['campaignName', copy.CAMPAIGN_NAME_LABEL, 'custom_campaign_name_input'],
  ['mediaSource', copy.MEDIA_SOURCE_LABEL, 'custom_media_source_input'],
  ['channel', copy.CHANNEL_LABEL, 'custom_channel_input'],
  ['adSetId', copy.AD_SET_ID_LABEL, 'custom_ad_set_id_input'],
];
