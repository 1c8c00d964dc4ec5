import type { SliceModule } from '@/navigation/feature';
import type { RouteName } from '@/navigation/routes';
import type { Photo } from '@/platform/camera';
import { action, asyncAction } from '@/state/actions';
import { type Loading, withLoading } from '@/state/loading';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { selectIsPaying } from '@/state/shared/selectors';
import {
  type DwollaKycDocumentType,
  type DwollaVerificationStatus,
  WalletSetupStage,
  WalletType,
} from './walletEnums';
import type { WalletRecord, WalletTransactionRecord } from './walletRecords';

type WalletState = {
  /** First deposits of this run that came to nothing. */
  failedDeposits: number;
  wallets: WalletRecord[];
  /** The backend has said which there are, today or before: only then does an empty list mean none. */
  areWalletsKnown: boolean;
  /** As they came, the newest first. */
  transactions: WalletTransactionRecord[];
  /** What the user has sent off. */
  loading: Loading;
  dwollaVerificationStatus?: DwollaVerificationStatus;
  setupStage: WalletSetupStage;
  /** As typed. It is kept nowhere else. */
  ssn: string;
  selectedDwollaKycDocumentType?: DwollaKycDocumentType;
};

declare module '@/state/rootState' {
  interface RootState {
    wallet: WalletState;
  }
}

type WalletsRequest = { fetchGoals?: boolean; onSuccessGoToRoute?: RouteName } | undefined;
type BankLink = {
  accountId: string;
  onSuccessGoToRoute: RouteName;
  noWalletRequirement: boolean;
  isSalaryAdvanceJourney?: boolean;
};

export const getWalletTransactions = asyncAction<undefined, WalletTransactionRecord[]>()(
  'GET_WALLET_TRANSACTIONS_REQUEST',
  'GET_WALLET_TRANSACTIONS_SUCCESS',
  'GET_WALLET_TRANSACTIONS_FAILURE',
);
export const getWallets = asyncAction<WalletsRequest, WalletRecord[]>()(
  'GET_WALLETS_REQUEST',
  'GET_WALLETS_SUCCESS',
  'GET_WALLETS_FAILURE',
);
export const getDwollaVerificationStatus = asyncAction()(
  'GET_DWOLLA_VERIFICATION_STATUS_REQUEST',
  'GET_DWOLLA_VERIFICATION_STATUS_SUCCESS',
  'GET_DWOLLA_VERIFICATION_STATUS_FAILURE',
);
export const setDwollaVerificationStatus = action<DwollaVerificationStatus>()(
  'SET_DWOLLA_VERIFICATION_STATUS',
);
/** Takes the first deposit out of the linked bank account, in units of the user's currency. */
export const createDeposit = asyncAction<number>()(
  'CREATE_DEPOSIT_REQUEST',
  'CREATE_DEPOSIT_SUCCESS',
  'CREATE_DEPOSIT_FAILURE',
);
/** Takes the address that a transaction carries for it. */
export const cancelWalletTransaction = action<string>()('CANCEL_WALLET_TRANSACTION_REQUEST');
/** Leads the user to where their wallet is set up, or to the page that they asked for if they have one already. */
export const openWalletOnboarding = action<RouteName | undefined>()('OPEN_WALLET_ONBOARDING');
export const setWalletSetupStage = action<WalletSetupStage>()('SET_WALLET_SETUP_STAGE');
export const setSSN = action<string>()('SET_SSN');
export const setSelectedDwollaKycDocumentType = action<DwollaKycDocumentType>()(
  'SET_SELECTED_DWOLLA_KYC_DOCUMENT_TYPE',
);
/** Of the user's identity document. */
export const sendDocumentPhoto = action<Photo>()('SEND_WALLET_DOCUMENT_PHOTO_REQUEST');
export const submitCreateDwollaUser = asyncAction()(
  'SUBMIT_CREATE_DWOLLA_USER_REQUEST',
  'SUBMIT_CREATE_DWOLLA_USER_SUCCESS',
  'SUBMIT_CREATE_DWOLLA_USER_FAILURE',
);
export const linkBankToDwolla = asyncAction<BankLink>()(
  'LINK_BANK_TO_DWOLLA_REQUEST',
  'LINK_BANK_TO_DWOLLA_SUCCESS',
  'LINK_BANK_TO_DWOLLA_FAILURE',
);

const initialState: WalletState = {
  wallets: [],
  areWalletsKnown: false,
  transactions: [],
  loading: [],
  setupStage: WalletSetupStage.START,
  ssn: '',
  failedDeposits: 0,
};

const reducer = createReducer(initialState, on => {
  on.set(getWalletTransactions.success, 'transactions');
  on.addCase(getWallets.success, (state, { payload }) => ({
    ...state,
    wallets: payload,
    areWalletsKnown: true,
  }));
  on.set(setDwollaVerificationStatus, 'dwollaVerificationStatus');
  on.set(setWalletSetupStage, 'setupStage');
  on.set(setSSN, 'ssn');
  on.addCase(createDeposit.failure, state => ({ ...state, failedDeposits: state.failedDeposits + 1 }));
  on.set(setSelectedDwollaKycDocumentType, 'selectedDwollaKycDocumentType');
});

const slice = (state: RootState) => state.wallet;
export const selectWallets = (state: RootState) => slice(state).wallets;
export const selectWalletTransactions = (state: RootState) => slice(state).transactions;
export const selectDwollaVerificationStatus = (state: RootState) => slice(state).dwollaVerificationStatus;
export const selectWalletSetupStage = (state: RootState) => slice(state).setupStage;
export const selectSSN = (state: RootState) => slice(state).ssn;
export const selectSelectedDwollaKycDocumentType = (state: RootState) =>
  slice(state).selectedDwollaKycDocumentType;
/** Something that the user has sent off is on its way. A refresh is none of it. */
export const selectIsWalletLoading = (state: RootState) => slice(state).loading.length > 0;
export const selectIsDepositing = (state: RootState) =>
  slice(state).loading.includes(createDeposit.request.type) || selectIsPaying(state, 'deposit');
export const selectFailedDeposits = (state: RootState) => slice(state).failedDeposits;
/** Whether there is a wallet at all. */
export const selectAreWalletsKnown = (state: RootState) => slice(state).areWalletsKnown;
/** Whether there is a wallet, and how it stands with its owner: before that, nothing may be said of either. */
export const selectIsWalletKnown = (state: RootState) =>
  selectAreWalletsKnown(state) && slice(state).dwollaVerificationStatus !== undefined;
export const selectHasWalletTransactions = (state: RootState) => selectWalletTransactions(state).length > 0;

const usableTypes: WalletType[] = [WalletType.DWOLLA, WalletType.MANGOPAY];
const selectActiveWallet = (state: RootState) =>
  selectWallets(state).find(({ active, type }) => active && usableTypes.includes(type));

export const selectUserHasActiveWallet = (state: RootState) => Boolean(selectActiveWallet(state));
export const selectWalletBalance = (state: RootState) => selectActiveWallet(state)?.balance ?? 0;

export const walletSlice = {
  reducer: withLoading(reducer, [createDeposit, submitCreateDwollaUser, linkBankToDwolla]),
  initialState,
  persist: {
    whitelist: ['dwollaVerificationStatus', 'setupStage', 'wallets', 'areWalletsKnown', 'transactions'],
  },
} satisfies SliceModule<WalletState>;
