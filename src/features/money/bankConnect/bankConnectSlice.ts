/*
 * Keeps where a bank connection stands and defines the actions that move it along. connectBank
 * raises isWaitingForToken, and only the success or failure of getAuthorisedPlaidToken lowers it,
 * so one of the two has to follow. Actions for completions, exits and reconnections have no case
 * in this reducer; they carry what their handlers need.
 */
import type { SliceModule } from '@/navigation/feature';
import type { RouteName } from '@/navigation/routes';
import type { Institution, LinkExit, LinkExitMetadata, LinkSuccess } from '@/platform/bankLink';
import { action, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import type { BankLogin } from '../accounts/bankRecords';
import type { PlaidIntent } from './plaidApi';

export const BankConnectStage = {
  SECURITY: 'security',
  PRIVACY: 'privacy',
  ERROR: 'error',
  FINISH: 'finish',
  CONNECTING: 'connecting',
} as const;
export type BankConnectStage = (typeof BankConnectStage)[keyof typeof BankConnectStage];

/** Until the page goes, a finished connection looks like one that is on its way. */
export const shownStage = (stage: BankConnectStage) =>
  stage === BankConnectStage.FINISH ? BankConnectStage.CONNECTING : stage;

/** Where the flow stands; on an error, with how the user left the bank's pages. */
type StageRecord = { stage: BankConnectStage; metadata?: LinkExitMetadata };

type BankConnectState = {
  /** The last one fetched, to connect or to reconnect. */
  plaidToken: string | null;
  /**
   * setBankConnectStage carries a complete record of this kind, metadata included, not just the
   * name of a stage.
   */
  bankConnectStage: StageRecord;
  /** From the wish to connect until there is a token, or none is to be had. */
  isWaitingForToken: boolean;
};

/**
 * Adds this slice's part to the shared RootState type, which the selectors below rely on.
 */
declare module '@/state/rootState' {
  interface RootState {
    bankConnect: BankConnectState;
  }
}

type WhatFollows = {
  /** The success screen takes the place of the one that is open. */
  openModal?: boolean;
  /** Opens once the login exists. */
  onSuccessGoToRoute?: RouteName;
};
export type Opening = WhatFollows & {
  token: string;
  /** Both only for a reconnection. */
  loginIdForReconnect?: string;
  bank?: BankLogin;
};
type Completion = WhatFollows & {
  institution?: Institution;
  metadataJson?: string;
  linkToken: string;
};
/**
 * Names a login that already exists; a Completion has no such id, because its login is still to be
 * made.
 */
type Reconnection = { loginUuid: string; linkToken: string; onSuccessGoToRoute?: RouteName };
type Exit = LinkExit & { linkToken: string };

export const getAuthorisedPlaidToken = asyncAction<undefined, string>()(
  'GET_PLAID_TOKEN_REQUEST',
  'GET_PLAID_TOKEN_SUCCESS',
  'GET_PLAID_TOKEN_FAILURE',
);
/**
 * Success repeats the Completion, so its handler still knows openModal and onSuccessGoToRoute.
 */
export const connectedBankCompleted = asyncAction<Completion, Completion, unknown>()(
  'CONNECTED_BANK_COMPLETED_REQUEST',
  'CONNECTED_BANK_COMPLETED_SUCCESS',
  'CONNECTED_BANK_COMPLETED_FAILURE',
);
export const connectedBankExited = asyncAction<Exit, undefined, unknown>()(
  'CONNECTED_BANK_EXITED_REQUEST',
  'CONNECTED_BANK_EXITED_SUCCESS',
  'CONNECTED_BANK_EXITED_FAILURE',
);
export const reconnectedBankCompleted = asyncAction<Reconnection, undefined, unknown>()(
  'RECONNECTED_BANK_COMPLETED_REQUEST',
  'RECONNECTED_BANK_COMPLETED_SUCCESS',
  'RECONNECTED_BANK_COMPLETED_FAILURE',
);
export const setBankConnectStage = action<StageRecord>()('SET_BANK_CONNECT_STAGE');
export const reconnectBank = action<BankLogin>()('RECONNECT_BANK');
/**
 * For callers that have only the id; for one that is not known, the tests expect no session.
 */
export const reconnectBankById = action<string>()('RECONNECT_BANK_ID');
/**
 * The token of the Opening travels as linkToken, which keeps it apart from the publicToken that
 * the bank's pages return.
 */
export const onPlaidLinkSuccess = action<LinkSuccess & Omit<Opening, 'token'> & { linkToken: string }>()(
  'OPEN_PLAID_LINK_SUCCESS',
);
export const onPlaidLinkExit = action<Exit>()('OPEN_PLAID_LINK_EXIT');
export const connectBank = action<(WhatFollows & { plaidIntent?: PlaidIntent }) | undefined>()(
  'CONNECT_BANK',
);

const initialState: BankConnectState = {
  plaidToken: null,
  bankConnectStage: { stage: BankConnectStage.SECURITY },
  isWaitingForToken: false,
};

const reducer = createReducer(initialState, on => {
  // reconnectBank has no such case, so repairing a bank does not by itself start the wait that
  // PlaidWidget shows.
  on.addCase(connectBank, state => ({ ...state, isWaitingForToken: true }));
  on.addCase(getAuthorisedPlaidToken.success, (state, { payload }) => ({
    ...state,
    plaidToken: payload,
    isWaitingForToken: false,
  }));
  // Leaves plaidToken alone, so after a failure it may still hold the token of an earlier attempt.
  on.addCase(getAuthorisedPlaidToken.failure, state => ({ ...state, isWaitingForToken: false }));
  on.set(setBankConnectStage, 'bankConnectStage');
});

export const selectPlaidToken = (state: RootState) => state.bankConnect.plaidToken;
export const selectBankConnectStage = (state: RootState) => state.bankConnect.bankConnectStage;
export const selectIsWaitingForToken = (state: RootState) => state.bankConnect.isWaitingForToken;

export const bankConnectSlice = {
  reducer,
  initialState,
} satisfies SliceModule<BankConnectState>;
