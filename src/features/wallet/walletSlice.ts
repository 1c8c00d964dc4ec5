/*
 * Keeps the wallet records and routes a user to wallet setup. The onboarding action starts a
 * worker that reads whether the user is a US one, logs the press, then opens either the in-app
 * setup screen or the wallet page in the web view. A selector answers from the same records
 * whether the user has a wallet that counts.
 */
import { put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { externalLinks } from '@/features/notifications/externalLinks';
import { openWebviewURL } from '@/features/notifications/webview';
import { selectIsUSUser } from '@/features/user/userSlice';
import type { SliceModule } from '@/navigation/feature';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { action } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { select, takeEvery } from '@/state/workers';

type WalletRecord = { id: string; type: string; active: boolean };

declare module '@/state/rootState' {
  interface RootState {
    wallet: { wallets: WalletRecord[] };
  }
}

/** Leads the user to where their wallet is set up. */
export const openWalletOnboarding = action()('OPEN_WALLET_ONBOARDING');

const initialState = { wallets: [] as WalletRecord[] };

const usableTypes = ['Wallets::Dwolla', 'Wallets::Mangopay'];
/**
 * One record must pass both tests: an inactive Dwolla wallet beside an active one of another type
 * gives false, as does an empty list.
 */
export const selectUserHasActiveWallet = (state: RootState) =>
  state.wallet.wallets.some(({ active, type }) => active && usableTypes.includes(type));

function* onOpenWalletOnboarding() {
  // Read once, so that the logged event and the branch below agree.
  const isUSUser = yield* select(selectIsUSUser);
  logEventDeprecated(AnalyticEvents.WALLET_ONBOARDING_PRESS, { isUSUser });
  if (isUSUser) navigatorNavigate(Routes.WalletSetupStartScreen);
  else yield* put(openWebviewURL({ url: externalLinks('/wallet') }));
}

export const walletSlice = {
  reducer: createReducer(initialState, () => {}),
  *sagas() {
    yield* takeEvery(openWalletOnboarding, onOpenWalletOnboarding);
  },
  initialState,
} satisfies SliceModule;
