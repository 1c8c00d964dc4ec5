import type { SliceModule } from '@/navigation/feature';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { action } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { closeModal } from '@/state/shared/actions';
import { takeEvery } from '@/state/workers';

type WebviewState = {
  url: string;
  /** Parts of addresses whose pages fill the screen, and close themselves. */
  noHeaderUrls: string[];
};

declare module '@/state/rootState' {
  interface RootState {
    webview: WebviewState;
  }
}

export type WebViewOpenPayload = {
  url: string;
  /** Instead of the page's own. */
  title?: string;
  /** Runs when the screen closes, but not when the page leads on into the app. */
  onClose?: () => void;
  transitionDirection?: 'horizontal' | 'vertical';
};

/** Opens a page inside the app. What is not the address goes to the screen as its parameters. */
export const openWebviewURL = action<WebViewOpenPayload>()('WEBVIEW_OPEN_URL');
/** The page on show has moved on by itself. */
export const followWebviewPage = action<string>()('WEBVIEW_FOLLOW_PAGE');
export const setNoHeaderUrls = action<string[]>()('SET_NO_HEADER_URLS');

const initialState: WebviewState = { url: '', noHeaderUrls: [] };

const reducer = createReducer(initialState, on => {
  on.addCase(openWebviewURL, (state, { payload }) => ({ ...state, url: payload.url }));
  on.set(followWebviewPage, 'url');
  on.set(setNoHeaderUrls, 'noHeaderUrls');
  on.addCase(closeModal, state => ({ ...state, url: '' }));
});

export const selectURL = (state: RootState) => state.webview.url;
export const selectNoHeaderUrls = (state: RootState) => state.webview.noHeaderUrls;

export const isInHeaderWhitelist = (url = '', fragments: string[] = []) =>
  fragments.some(fragment => url.includes(fragment));

function openURL({ payload: { url, ...params } }: ReturnType<typeof openWebviewURL>) {
  navigatorNavigate(Routes.WebViewModal, params);
}

export const webviewSlice = {
  reducer,
  *sagas() {
    yield* takeEvery(openWebviewURL, openURL);
  },
  initialState,
} satisfies SliceModule<WebviewState>;
