import { navigationRef } from '@/navigation/navigationRefs';
import { navigatorGoBack } from '@/navigation/navigationService';

/** How many entries of the browser's history stand for screens that one can go back from. */
let entries = 0;
/** How often the history moves because the app has moved, and not the other way round. */
let ownMoves = 0;

function keepUp() {
  const { length = 1 } = navigationRef.getRootState()?.routes ?? {};
  // On the first screen there may still be a way back, from one tab to another.
  const wanted = Math.max(length - 1, navigationRef.canGoBack() ? 1 : 0);
  while (entries < wanted) window.history.pushState({ entries: ++entries }, '');
  if (entries === wanted) return;
  ownMoves++;
  window.history.go(wanted - entries);
  entries = wanted;
}

/** Makes the browser's way back that of the app, as a phone's back button is. */
export function followBrowserHistory() {
  entries = window.history.state?.entries ?? 0;
  navigationRef.addListener('state', keepUp);
  window.addEventListener('popstate', ({ state }) => {
    if (ownMoves) {
      ownMoves--;
      return;
    }
    const isBack = (state?.entries ?? 0) < entries;
    entries = state?.entries ?? 0;
    if (isBack) navigatorGoBack();
    // Some screens can't be left, and there is no way forward again.
    keepUp();
  });
}
