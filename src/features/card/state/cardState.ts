import { getCurrentEnvironment } from '@/config/buildConfig';
import { ENVIRONMENT, RequestState } from '@/config/enumerations';
import { type RouteName, Routes } from '@/navigation/routes';
import { ChecklistItemStatus } from '@/ui/cards/checklist';
import {
  type CreditBuilderCardCancellationState,
  CreditBuilderCardOffboardingItem,
  MilitaryFieldValues,
} from './cardEnums';
import type {
  CreditBuilderCardDetails,
  CreditBuilderCardShippingDetails,
  CreditBuilderCardStatement,
  CreditBuilderCardTopupLimits,
  RecurringTopupSchedule,
  SubscriptionBankTransfer,
  SubscriptionPaymentCard,
} from './cardRecords';

/** What can be under way, and how it stands. */
export const CreditBuilderCardRequest = {
  /** All that takes the passcode, but for the next. */
  PASSCODE_AUTH: 'passcodeAuth',
  FREEZE_DEFROST: 'freeze_defrost',
  PERSONAL_DETAILS: 'personal_details',
  SUBSCRIBE: 'subscribe',
  CREATE_ACCOUNT: 'create_account',
  CARD_DETAILS: 'card_details',
  CARD_SHIPPING_DETAILS: 'card_shipping_details',
  TOPUP_LIMITS: 'topup_limits',
  TOPUP_SOURCES: 'topup_sources',
  STATEMENT: 'statement',
  AFFORDABILITY: 'affordability',
  PASSCODE: 'passcode',
  PERSONAL_DETAILS_KYC: 'personal_details_kyc',
  I2C_GET_HAS_NATIVE_WALLET: 'i2c_get_has_native_wallet',
  I2C_GET_WALLET_STATUS: 'i2c_get_wallet_status',
  I2C_PUSH_CARD_TO_WALLET: 'i2c_push_card_to_wallet',
  AUTOPAYMENT_SETTING: 'autopayment_setting',
  RECURRING_PAYMENT: 'recurring_payment',
} as const;
export type CreditBuilderCardRequest =
  (typeof CreditBuilderCardRequest)[keyof typeof CreditBuilderCardRequest];

/** Of the whole request, or of one of its form's fields. */
export type RequestError =
  { type: 'normal'; reason: string } | { type: 'form-error'; field: string; message: string };

/** Advice on the Spend tab. */
export type CreditBuilderTip = {
  type: string;
  title?: string;
  body?: string;
  actionButton?: { type: string; text: string; appRoute?: RouteName };
};

/** What comes in and what goes out each month, as it is typed. */
export type Affordability = { income: string; debt: string; isMilitary: MilitaryFieldValues };

export type CreditBuilderCardSliceState = Partial<CreditBuilderCardDetails> & {
  topupCard?: SubscriptionPaymentCard;
  topupBank?: SubscriptionBankTransfer;
  allSubscriptionCards?: SubscriptionPaymentCard[];
  currentStatement?: CreditBuilderCardStatement;
  recurringPaymentSchedule?: RecurringTopupSchedule;
  onboardingTopupLimits?: CreditBuilderCardTopupLimits;
  cardShippingDetails?: CreditBuilderCardShippingDetails;
  /** The backend has said, in this run or an earlier one, that there is no card. */
  isKnownToHaveNone?: boolean;
  /** There was one, and its account is closed: the user can't have another. */
  isClosed?: boolean;
  requests: Record<CreditBuilderCardRequest, RequestState>;
  errors: Record<CreditBuilderCardRequest, RequestError[]>;
  /** For whoever leaves the form and comes back. The device never stores it. */
  affordability: Affordability;
  subscriptionFailedAttempts: number;
  isLoading: boolean;
  salaryAdvanceIncentiveAlreadySeen: boolean;
  hasDeviceNativeWallet?: boolean;
  hasCardInNativeWallet: boolean;
  offboarding: {
    checklist: Record<CreditBuilderCardOffboardingItem, ChecklistItemStatus>;
    /** Where the card's money is to go. */
    plaidAccountId?: string;
  };
  cancellation?: { state: CreditBuilderCardCancellationState };
  hasClosedGrocerySpendChallenge: boolean;
  creditBuilderTip?: CreditBuilderTip;
  seenCreditBuilderTips: string[];
};

/** All that belongs to the card itself, and not to whoever holds it. */
export const noCard = {
  accountId: undefined,
  accountName: undefined,
  balance: undefined,
  loginId: undefined,
  bankName: undefined,
  externalId: undefined,
  logoUrl: undefined,
  hasAutomaticStatementPayments: undefined,
  cardState: undefined,
  shippingState: undefined,
  estimatedArrivalDate: undefined,
  hasPinSet: undefined,
  isPhysical: undefined,
  replacementFees: undefined,
  topupLimits: undefined,
  topupSchedule: undefined,
  salaryAdvanceMultiplier: undefined,
  cashback: undefined,
  currentStatement: undefined,
  recurringPaymentSchedule: undefined,
  cardShippingDetails: undefined,
  cancellation: undefined,
  hasCardInNativeWallet: false,
} satisfies Record<keyof CreditBuilderCardDetails, undefined> & Partial<CreditBuilderCardSliceState>;

/** There are no tips yet but this one, for whoever works on them. */
export const getCreditBuilderTip = (): CreditBuilderTip | undefined =>
  getCurrentEnvironment() === ENVIRONMENT.PRODUCTION
    ? undefined
    : {
        type: 'add-cash',
        title: 'Add cash to start building',
        body: "Don't let your card go to waste - add cash to your security deposit and try spending on everyday essentials to get your credit on track.",
        actionButton: {
          type: 'app_route',
          text: 'Add cash',
          appRoute: Routes.CreditBuilderCardAddMoneyOptionsScreen,
        },
      };

const forAll = <Value>(initial: () => Value) =>
  Object.fromEntries(Object.values(CreditBuilderCardRequest).map(key => [key, initial()])) as Record<
    CreditBuilderCardRequest,
    Value
  >;

const { VERIFY_IDENTITY, TRANSFER_BALANCE, ACKNOWLEDGE_TERMS } = CreditBuilderCardOffboardingItem;
export const initialChecklist = {
  [VERIFY_IDENTITY]: ChecklistItemStatus.INCOMPLETE,
  [TRANSFER_BALANCE]: ChecklistItemStatus.INCOMPLETE,
  [ACKNOWLEDGE_TERMS]: ChecklistItemStatus.INCOMPLETE,
};

export const initialState: CreditBuilderCardSliceState = {
  requests: forAll<RequestState>(() => RequestState.NONE),
  errors: forAll<RequestError[]>(() => []),
  affordability: { income: '', debt: '', isMilitary: MilitaryFieldValues.NO },
  subscriptionFailedAttempts: 0,
  isLoading: false,
  salaryAdvanceIncentiveAlreadySeen: false,
  hasCardInNativeWallet: false,
  offboarding: { checklist: initialChecklist },
  hasClosedGrocerySpendChallenge: false,
  creditBuilderTip: getCreditBuilderTip(),
  seenCreditBuilderTips: [],
};
