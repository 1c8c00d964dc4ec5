import type { SliceModule } from '@/navigation/feature';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { action } from '@/state/actions';
import { getBaseURL } from '@/state/baseUrl';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { closeModal } from '@/state/shared/actions';
import { takeEvery } from '@/state/workers';

export type WebviewState = { url: string | null; noHeaderUrls: string[] };

declare module '@/state/rootState' {
  interface RootState {
    webview: WebviewState;
  }
}

/** Opens a page inside the app. What is not the address goes to the screen as its parameters. */
export const openWebviewURL = action<{
  url: string;
  title?: string;
  onClose?: () => void;
  transitionDirection?: 'horizontal' | 'vertical';
}>()('WEBVIEW_OPEN_URL');
export const setNoHeaderUrls = action<string[]>()('SET_NO_HEADER_URLS');

const initialState: WebviewState = { url: null, noHeaderUrls: [] };

const reducer = createReducer(initialState, on => {
  on.addCase(openWebviewURL, (state, { payload }) => ({ ...state, url: payload.url }));
  on.addCase(setNoHeaderUrls, (state, { payload }) => ({ ...state, noHeaderUrls: payload }));
  on.addCase(closeModal, state => ({ ...state, url: null }));
});

export const selectWebviewUrl = (state: RootState) => state.webview.url;
export const selectNoHeaderUrls = (state: RootState) => state.webview.noHeaderUrls;

/** Paths of the backend's own pages, and whole addresses of others. */
export const externalURL = {
  DATA_EXPLAINED_LINK: 'https://fenu.app/page/privacy-policy#how-and-why-we-collect-data',
  LOAN: '/profile/salary-advance',
  PAYMENT_METHODS: '/profile/payment-methods',
  SUBSCRIPTION: '/profile/subscription',
} as const;

/** The address of a page: the backend's own unless the path is a whole address, with the extra fields in its query. */
export const externalLinks = (path: string, isWholeAddress = false, extra: Record<string, string> = {}) => {
  const address = new URL(isWholeAddress ? path : getBaseURL() + path);
  for (const [name, value] of Object.entries(extra)) address.searchParams.set(name, value);
  return address.toString();
};

function onOpen({ payload: { url, ...params } }: ReturnType<typeof openWebviewURL>) {
  navigatorNavigate(Routes.WebViewModal, params);
}

export const webviewSlice = {
  actions: { openWebviewURL, setNoHeaderUrls },
  reducer,
  *sagas() {
    yield* takeEvery(openWebviewURL, onOpen);
  },
  initialState,
} satisfies SliceModule<WebviewState>;
