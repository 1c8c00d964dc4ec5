import { getChatHistory } from '@/features/assistant/chat/state/actions';
import type { StackNavigation } from '@/navigation/navigationHooks';
import { navigationRef } from '@/navigation/navigationRefs';
import { navigatorNavigate, navigatorRemoveWhere, navigatorReplace } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { toNestedRoute } from '@/navigation/tabPages';
import { isBackendHostUrl } from '@/notices/externalLinks';
import { followWebviewPage } from '@/notices/webview';
import { setMultivariateTest } from '@/state/shared/actions';
import { dispatch } from '@/state/store';
import { toRouteName } from './launchPayload';

type CloseMessage = {
  type: 'FENU_CLOSE_WEBVIEW';
  appRoute?: string;
  popRoute?: boolean;
  replaceRoute?: boolean;
  routeParams?: object;
  refreshChat?: boolean;
};

/** What pages post, as JSON. */
type WebViewMessage =
  | { type: 'title'; value: string }
  | CloseMessage
  | { type: 'FENU_SET_MULTIVARIATE_TEST'; abTests?: { category: string; bucket: any }[] };

/**
 * Runs in every page. Pages post to their own window, as they would in a browser; inside the app that reaches the app.
 */
export const pageScript = `(() => {
  const tell = data => window.ReactNativeWebView.postMessage(data);
  window.postMessage = tell;
  tell(JSON.stringify({ type: 'title', value: document.title }));
  document.body.classList.add('within-app-webview');
})();
true;`;

type Showing = {
  navigation: StackNavigation;
  setTitle: (title: string) => void;
  /** The page is there. */
  finish: () => void;
  close: () => void;
};

/** Does what a page asks for. Any page may name its title; only the backend's own command the app. */
export function handlePageMessage({ data, url }: { data: string; url?: string }, showing: Showing) {
  try {
    const message: WebViewMessage = JSON.parse(data);
    const isOurs = isBackendHostUrl(url);
    if (isOurs) dispatch(followWebviewPage(url!));
    if (!url) showing.finish();

    if (message.type === 'title') {
      showing.setTitle(message.value);
      showing.finish();
    }
    if (!isOurs) return;
    if (message.type === 'FENU_CLOSE_WEBVIEW') leave(message, showing);
    if (message.type === 'FENU_SET_MULTIVARIATE_TEST' && message.abTests) {
      const sides = message.abTests.map(({ category, bucket }) => [category, bucket]);
      dispatch(setMultivariateTest(Object.fromEntries(sides)));
    }
  } catch {
    // Pages may post anything. What is not for the app is none of its business.
  }
}

const isTabs = (name?: string) => name === Routes.ScreenTabNavigator;

function leave(message: CloseMessage, { navigation, close }: Showing) {
  const { appRoute, popRoute, replaceRoute, routeParams, refreshChat } = message;
  if (appRoute) {
    const route = toRouteName(appRoute);
    if (popRoute) navigation.pop();
    // The tabs stay, whatever a page wants replaced: they are gone back to, or the new page opens over them.
    const isAtTabs = isTabs(navigationRef.getRootState()?.routes.at(-1)?.name);
    if (replaceRoute && !isAtTabs && !isTabs(toNestedRoute(route).name)) navigatorReplace(route, routeParams);
    else navigatorNavigate(route, routeParams);
    if (replaceRoute) navigatorRemoveWhere(({ name }) => name === Routes.WebViewModal);
  } else {
    close();
  }
  if (refreshChat) dispatch(getChatHistory.request({ direction: 'future' }));
}
