/*
 * Declares the actions through which the app asks for card data, changes the card and reports how
 * requests stand. An asyncAction comes as three action types, for request, success and failure,
 * and its type arguments are their payloads in that order; a plain action is a single one. The
 * empty call in between lets TypeScript infer the strings while the payloads are written out.
 * Nothing is done here: amounts, passcodes and routes are only carried to whoever handles the
 * action.
 */
import type { RequestState } from '@/config/enumerations';
import type { UserData } from '@/features/profile/user/userData';
import type { RouteName } from '@/navigation/routes';
import { action, asyncAction } from '@/state/actions';
import type { ChecklistItemStatus } from '@/ui/cards/checklist';
import type {
  CreditBuilderCardCancellationState,
  CreditBuilderCardCardState,
  CreditBuilderCardOffboardingItem,
  CreditBuilderCardTopupSource,
  TopUpFrequency,
} from './cardEnums';
import type {
  CreditBuilderCardDetails,
  CreditBuilderCardShippingDetails,
  CreditBuilderCardStatement,
  CreditBuilderCardTopupLimits,
  CreditBuilderCardTopupSources,
  RecurringTopupSchedule,
} from './cardRecords';
import type { Affordability, CreditBuilderCardRequest, CreditBuilderTip, RequestError } from './cardState';

/** Which request failed. The words are for developers. */
type Failure = { request: CreditBuilderCardRequest; error?: string };
/**
 * For requests whose trouble can be several things at once. Unlike the error of Failure, the list
 * is required, so a failure without details still has to bring an empty one.
 */
type FormFailure = { request: CreditBuilderCardRequest; errors: RequestError[] };
/**
 * Mixed into request payloads only; the outcomes declared below don't carry the passcode back.
 */
type Gated = { passcode: string };
/**
 * Stands in both the request and the success of setAffordability and setPasscode. Whoever handles
 * the success can thus read the next page from it, without having kept the request. Without a
 * route, the success names no page to go to.
 */
type Next = { onSuccessGoToRoute?: RouteName };

// The card's records

export const getCreditBuilderCardDetails = asyncAction<
  undefined,
  CreditBuilderCardDetails,
  Failure & { isNone?: boolean }
>()(
  'GET_CREDIT_BUILDER_CARD_DETAILS_REQUEST',
  'GET_CREDIT_BUILDER_CARD_DETAILS_SUCCESS',
  'GET_CREDIT_BUILDER_CARD_DETAILS_FAILURE',
);
/**
 * Its failure has no isNone, unlike that of the details above, so there is no field here to tell a
 * missing card from other trouble.
 */
export const getCreditBuilderCardShippingDetails = asyncAction<
  undefined,
  CreditBuilderCardShippingDetails,
  Failure
>()(
  'GET_CREDIT_BUILDER_CARD_SHIPPING_DETAILS_REQUEST',
  'GET_CREDIT_BUILDER_CARD_SHIPPING_DETAILS_SUCCESS',
  'GET_CREDIT_BUILDER_CARD_SHIPPING_DETAILS_FAILURE',
);
export const getCreditBuilderCardTopupSources = asyncAction<
  undefined,
  CreditBuilderCardTopupSources,
  Failure
>()(
  'GET_CREDIT_BUILDER_CARD_TOPUP_SOURCES_REQUEST',
  'GET_CREDIT_BUILDER_CARD_TOPUP_SOURCES_SUCCESS',
  'GET_CREDIT_BUILDER_CARD_TOPUP_SOURCES_FAILURE',
);
/**
 * The failure is a bare string and not a Failure, so a handler can't read from it which request it
 * was. The same holds for paying the statement and for the autopayment setting.
 */
export const getCreditBuilderCardCurrentStatement = asyncAction<
  undefined,
  { statement: CreditBuilderCardStatement },
  string
>()(
  'GET_CREDIT_BUILDER_CARD_CURRENT_STATEMENT_REQUEST',
  'GET_CREDIT_BUILDER_CARD_CURRENT_STATEMENT_SUCCESS',
  'GET_CREDIT_BUILDER_CARD_CURRENT_STATEMENT_FAILURE',
);

// Money

export const topupCreditBuilderCard = asyncAction<{
  /** In dollars. */
  amount: number;
  source: CreditBuilderCardTopupSource;
  /**
   * Required, where the route in Next may be missing: a top-up has to say beforehand which page
   * follows.
   */
  successRoute: RouteName;
  /** The higher advance that this brings. */
  willUnlockMultiplierAmount?: number | false;
}>()(
  'TOPUP_CREDIT_BUILDER_CARD_REQUEST',
  'TOPUP_CREDIT_BUILDER_CARD_SUCCESS',
  'TOPUP_CREDIT_BUILDER_CARD_FAILURE',
);
export const payCreditBuilderCardStatement = asyncAction<
  { statementId: string; useCard?: boolean },
  undefined,
  string
>()(
  'PAY_CREDIT_BUILDER_CARD_STATEMENT_REQUEST',
  'PAY_CREDIT_BUILDER_CARD_STATEMENT_SUCCESS',
  'PAY_CREDIT_BUILDER_CARD_STATEMENT_FAILURE',
);
/**
 * One action for both directions: enabled says which way, and reason may be left out either way.
 * The success brings a bare boolean, not the object of the request.
 */
export const requestCreditBuilderCardAutopaymentSettingChange = asyncAction<
  { enabled: boolean; reason?: string },
  boolean,
  string
>()(
  'REQUEST_CREDIT_BUILDER_CARD_AUTOPAYMENT_SETTING_CHANGE_REQUEST',
  'REQUEST_CREDIT_BUILDER_CARD_AUTOPAYMENT_SETTING_CHANGE_SUCCESS',
  'REQUEST_CREDIT_BUILDER_CARD_AUTOPAYMENT_SETTING_CHANGE_FAILURE',
);
/**
 * Setting up and fetching succeed with the same payload, so one handler can keep the schedule from
 * either.
 */
type HeldSchedule = { recurringPaymentSchedule: RecurringTopupSchedule };
/**
 * The success and failure strings of the three schedule actions keep REQUEST in the middle, which
 * the others in here don't. A type can't be worked out by swapping the ending, so use the
 * creators.
 */
export const setupRecurringPaymentSchedule = asyncAction<
  {
    /** Of a schedule that is changed. */
    id?: string;
    /**
     * Has to be in dollars if it is handed to cardApi as it is, for that makes the cents: 25 is
     * sent as 2500.
     */
    amount: number;
    frequency: TopUpFrequency;
    nextTopupDate: string;
    topupSource: CreditBuilderCardTopupSource;
  },
  HeldSchedule
>()(
  'SETUP_RECURRING_PAYMENT_REQUEST',
  'SETUP_RECURRING_PAYMENT_REQUEST_SUCCESS',
  'SETUP_RECURRING_PAYMENT_REQUEST_FAILURE',
);
export const deleteRecurringPaymentSchedule = asyncAction()(
  'DELETE_RECURRING_PAYMENT_REQUEST',
  'DELETE_RECURRING_PAYMENT_REQUEST_SUCCESS',
  'DELETE_RECURRING_PAYMENT_REQUEST_FAILURE',
);
export const fetchRecurringPaymentSchedule = asyncAction<undefined, HeldSchedule>()(
  'FETCH_RECURRING_PAYMENT_REQUEST',
  'FETCH_RECURRING_PAYMENT_REQUEST_SUCCESS',
  'FETCH_RECURRING_PAYMENT_REQUEST_FAILURE',
);

// What takes the passcode. Its outcome is a request state.

export const getCreditBuilderCardNumber = asyncAction<Gated>()(
  'GET_CREDIT_BUILDER_CARD_NUMBER_REQUEST',
  'GET_CREDIT_BUILDER_CARD_NUMBER_SUCCESS',
  'GET_CREDIT_BUILDER_CARD_NUMBER_FAILURE',
);
/**
 * From the number above down to creditBuilderCardReplace, no payload is named for an outcome. A
 * handler has only the action's type to go by.
 */
export const activateCreditBuilderCard = asyncAction<Gated>()(
  'ACTIVATE_CREDIT_BUILDER_CARD_REQUEST',
  'ACTIVATE_CREDIT_BUILDER_CARD_SUCCESS',
  'ACTIVATE_CREDIT_BUILDER_CARD_FAILURE',
);
export const creditBuilderCardSetPin = asyncAction<Gated>()(
  'CREDIT_BUILDER_CARD_SET_PIN_REQUEST',
  'CREDIT_BUILDER_CARD_SET_PIN_SUCCESS',
  'CREDIT_BUILDER_CARD_SET_PIN_FAILURE',
);
export const creditBuilderCardChangePin = asyncAction<Gated>()(
  'CREDIT_BUILDER_CARD_CHANGE_PIN_REQUEST',
  'CREDIT_BUILDER_CARD_CHANGE_PIN_SUCCESS',
  'CREDIT_BUILDER_CARD_CHANGE_PIN_FAILURE',
);
export const creditBuilderCardSetStatus = asyncAction<Gated & { status: CreditBuilderCardCardState }>()(
  'CREDIT_BUILDER_CARD_SET_STATUS_REQUEST',
  'CREDIT_BUILDER_CARD_SET_STATUS_SUCCESS',
  'CREDIT_BUILDER_CARD_SET_STATUS_FAILURE',
);
/**
 * The reason has the same type as the status in creditBuilderCardSetStatus. Both it and the
 * address may be missing, but the passcode may not.
 */
export const creditBuilderCardReplace = asyncAction<
  Gated & { reason?: CreditBuilderCardCardState; shippingAddressId?: string }
>()(
  'CREDIT_BUILDER_CARD_REPLACE_REQUEST',
  'CREDIT_BUILDER_CARD_REPLACE_SUCCESS',
  'CREDIT_BUILDER_CARD_REPLACE_FAILURE',
);
/**
 * Freezing takes no passcode, defrosting does. Both succeed with the name of their request, which
 * is also the kind of key that setCreditBuilderCardRequestState takes.
 */
export const freezeCreditBuilderCard = asyncAction<undefined, CreditBuilderCardRequest, Failure>()(
  'FREEZE_CREDIT_BUILDER_CARD_REQUEST',
  'FREEZE_CREDIT_BUILDER_CARD_SUCCESS',
  'FREEZE_CREDIT_BUILDER_CARD_FAILURE',
);
export const defrostCreditBuilderCard = asyncAction<Gated, CreditBuilderCardRequest, Failure>()(
  'DEFROST_CREDIT_BUILDER_CARD_STATEMENT_REQUEST',
  'DEFROST_CREDIT_BUILDER_CARD_STATEMENT_SUCCESS',
  'DEFROST_CREDIT_BUILDER_CARD_STATEMENT_FAILURE',
);

// The passcode itself

export const requestCreditBuilderCardPasscodeReset = asyncAction()(
  'REQUEST_CREDIT_BUILDER_CARD_PASSCODE_RESET_REQUEST',
  'REQUEST_CREDIT_BUILDER_CARD_PASSCODE_RESET_SUCCESS',
  'REQUEST_CREDIT_BUILDER_CARD_PASSCODE_RESET_FAILURE',
);
export const requestCreditBuilderCardPasscodeChange = asyncAction<{
  passcode: string;
  passcodeConfirm: string;
  /** From the e-mailed link. */
  token?: string;
}>()(
  'REQUEST_CREDIT_BUILDER_CARD_PASSCODE_CHANGE_REQUEST',
  'REQUEST_CREDIT_BUILDER_CARD_PASSCODE_CHANGE_SUCCESS',
  'REQUEST_CREDIT_BUILDER_CARD_PASSCODE_CHANGE_FAILURE',
);
/**
 * The token is required here but optional in the change itself: this action makes no sense without
 * a link's token, while a change can be asked for without one.
 */
export const openCreditBuilderCardPasscodeChange = action<{ token: string }>()(
  'OPEN_CREDIT_BUILDER_CARD_PASSCODE_CHANGE',
);

// The phone's wallet

export const getDeviceHasNativeWallet = asyncAction()(
  'GET_DEVICE_HAS_NATIVE_WALLET_REQUEST',
  'GET_DEVICE_HAS_NATIVE_WALLET_SUCCESS',
  'GET_DEVICE_HAS_NATIVE_WALLET_FAILURE',
);
export const creditBuilderCardGetNativeWalletStatus = asyncAction()(
  'CREDIT_BUILDER_CARD_GET_NATIVE_WALLET_STATUS_REQUEST',
  'CREDIT_BUILDER_CARD_GET_NATIVE_WALLET_STATUS_SUCCESS',
  'CREDIT_BUILDER_CARD_GET_NATIVE_WALLET_STATUS_FAILURE',
);
export const creditBuilderCardPushToNativeWallet = asyncAction()(
  'CREDIT_BUILDER_CARD_PUSH_TO_NATIVE_WALLET_REQUEST',
  'CREDIT_BUILDER_CARD_PUSH_TO_NATIVE_WALLET_SUCCESS',
  'CREDIT_BUILDER_CARD_PUSH_TO_NATIVE_WALLET_FAILURE',
);
/**
 * Not the success of the push above but a single action without payload, which can be dispatched
 * with no request before it.
 */
export const creditBuilderCardAddedToNativeWallet = action()('CREDIT_BUILDER_CARD_ADDED_TO_NATIVE_WALLET');

// The sign-up

/** What the card's issuer has to know of whoever wants one. */
export type PersonalDetails = Pick<
  UserData,
  'firstName' | 'lastName' | 'phoneNumber' | 'email' | 'dateOfBirth' | 'address'
> & { ssn?: string };

/**
 * Takes the same answers as the request below, but no success or failure belongs to it, and it
 * names no next page.
 */
export const keepAffordability = action<Affordability>()('KEEP_AFFORDABILITY');
export const setAffordability = asyncAction<Affordability & Next, Next, Failure>()(
  'SET_AFFORDABILITY_REQUEST',
  'SET_AFFORDABILITY_SUCCESS',
  'SET_AFFORDABILITY_FAILURE',
);
/**
 * The fields are called code and confirmCode, not passcode and passcodeConfirm as in
 * requestCreditBuilderCardPasscodeChange, so the payload of one doesn't fit the other.
 */
export const setPasscode = asyncAction<{ code: string; confirmCode: string } & Next, Next>()(
  'SET_PASSCODE_REQUEST',
  'SET_PASSCODE_SUCCESS',
  'SET_PASSCODE_FAILURE',
);
export const updatePersonalDetails = asyncAction<PersonalDetails, undefined, FormFailure>()(
  'UPDATE_PERSONAL_DETAILS_REQUEST',
  'UPDATE_PERSONAL_DETAILS_SUCCESS',
  'UPDATE_PERSONAL_DETAILS_FAILURE',
);
/**
 * Takes and fails with the same types as updatePersonalDetails. Only the success differs: it
 * brings the name of the request, where the other brings nothing.
 */
export const updatePersonalDetailsKYC = asyncAction<PersonalDetails, CreditBuilderCardRequest, FormFailure>()(
  'UPDATE_PERSONAL_DETAILS_KYC_REQUEST',
  'UPDATE_PERSONAL_DETAILS_KYC_SUCCESS',
  'UPDATE_PERSONAL_DETAILS_KYC_FAILURE',
);
export const subscribe = asyncAction<
  { acceptedTerms: boolean; subscriptionOption: string },
  undefined,
  FormFailure
>()('SUBSCRIBE_REQUEST', 'SUBSCRIBE_SUCCESS', 'SUBSCRIBE_FAILURE');
/**
 * Goes out with the request and comes back with the success, so the bonus can still be told once
 * the account is there. Both fields may be missing, and then there is no bonus to speak of.
 */
type Bonus = { isEligibleForBonus?: boolean; incentiveValue?: number };
export const createAccount = asyncAction<
  {
    acceptedTerms: boolean;
    /** In dollars. */
    topupAmount: number;
    scheduledDate?: string;
    enableAutoPayments: boolean;
    shippingAddressId?: string;
    topupFrequency?: TopUpFrequency;
  } & Bonus,
  Bonus,
  FormFailure
>()('CREATE_ACCOUNT_REQUEST', 'CREATE_ACCOUNT_SUCCESS', 'CREATE_ACCOUNT_FAILURE');
/**
 * These limits are in cents, although the amounts in the actions are dollars: isAboveLimit
 * compares 250 dollars as 25000. While there are no limits yet, it falls back on
 * TOPUP_MAXIMUM_VALUE.
 */
export const getTopupLimits = asyncAction<undefined, CreditBuilderCardTopupLimits, Failure>()(
  'GET_CREDIT_BUILDER_CARD_TOPUP_LIMITS_REQUEST',
  'GET_CREDIT_BUILDER_CARD_TOPUP_LIMITS_SUCCESS',
  'GET_CREDIT_BUILDER_CARD_TOPUP_LIMITS_FAILURE',
);
/**
 * Dispatched by useStepEvents, with one type for a page that has opened and another for what is
 * done on it. The event alone doesn't tell these apart.
 */
export const cbcFlowTrackingEvent = action<{ event: string; type: string; data?: object }>()(
  'CBC_FLOW_TRACKING_EVENT',
);
export const cbcIndicatedGetCardIntent = action()('CBC_INDICATED_GET_CARD_INTENT');

// Closing the account

export const setOffboardingChecklistItem = action<{
  key: CreditBuilderCardOffboardingItem;
  value: ChecklistItemStatus;
}>()('SET_OFFBOARDING_CHECKLIST_ITEM');
export const resetOffboardingChecklistItems = action()('RESET_OFFBOARDING_CHECKLIST_ITEMS');
/**
 * Takes a string and nothing else, so clearing the account needs the reset below.
 */
export const setOffboardingPlaidAccountId = action<string>()('SET_OFFBOARDING_PLAID_ACCOUNT_ID');
export const resetOffboardingPlaidAccountId = action()('RESET_OFFBOARDING_PLAID_ACCOUNT_ID');
export const setCreditBuilderCardCancellationState = action<CreditBuilderCardCancellationState>()(
  'SET_CREDIT_BUILDER_CARD_CANCELLATION_STATE',
);

// How requests stand, and what has been seen

/** A new state also takes the request's errors away. */
export const setCreditBuilderCardRequestState = action<{
  key: CreditBuilderCardRequest;
  value: RequestState;
}>()('SET_CREDIT_BUILDER_CARD_REQUEST_STATE');
/**
 * Names no new state, so it suits errors that are to go while the request stands as it did.
 */
export const resetCreditBuilderCardErrorsState = action<{ key: CreditBuilderCardRequest }>()(
  'RESET_CREDIT_BUILDER_CARD_ERRORS_STATE',
);
export const setCreditBuilderCardSalaryAdvanceIncentiveSeen = action()(
  'SET_CREDIT_BUILDER_CARD_SALARY_ADVANCE_INCENTIVE_SEEN',
);
export const setHasClosedGrocerySpendChallenge = action<boolean>()('SET_HAS_CLOSED_GROCERY_SPEND');
/**
 * The tip may be undefined, so a handler has to check before it reads from it.
 */
export const handleCreditBuilderTipActionButtonPress = action<CreditBuilderTip | undefined>()(
  'HANDLE_TIP_ACTION_BUTTON',
);
/**
 * Takes a string, not the whole tip as its neighbours do.
 */
export const addCreditBuilderTipTypeToSeenList = action<string>()('ADD_TIP_TYPE_TO_SEEN_LIST');
export const setCreditBuilderTip = action<CreditBuilderTip | undefined>()('SET_CREDIT_BUILDER_TIP');
