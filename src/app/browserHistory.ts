import { navigationRef } from '@/navigation/navigationRefs';
import { navigatorGoBack } from '@/navigation/navigationService';

/** How many entries of the browser's history stand for screens that one can go back from, up to where it stands. */
const entries = () => window.history.state?.entries ?? 0;
/** The same when the history last came to rest. */
let entriesAtRest = 0;
/** The history moves because the app has moved, and not the other way round. */
let isFollowing = false;

function keepUp() {
  // A browser moves back later than it is told to. An entry that is added in between would be left again, and the next
  // way back would lead out of the app.
  if (isFollowing) return;
  const { length = 1 } = navigationRef.getRootState()?.routes ?? {};
  // On the first screen there may still be a way back, from one tab to another.
  const wanted = Math.max(length - 1, navigationRef.canGoBack() ? 1 : 0);
  while (entries() < wanted) window.history.pushState({ entries: entries() + 1 }, '');
  entriesAtRest = wanted;
  if (entries() === wanted) return;
  isFollowing = true;
  window.history.go(wanted - entries());
}

/** What lies over the app, such as the card's numbers, goes first, and alone. */
function goBack() {
  const panel = [...document.querySelectorAll<HTMLDialogElement>('dialog.panel')].at(-1);
  if (panel) panel.close();
  else navigatorGoBack();
}

/** Makes the browser's way back that of the app, as a phone's back button is. */
export function followBrowserHistory() {
  entriesAtRest = entries();
  navigationRef.addListener('state', keepUp);
  window.addEventListener('popstate', () => {
    const isBack = !isFollowing && entries() < entriesAtRest;
    isFollowing = false;
    entriesAtRest = entries();
    if (isBack) goBack();
    // The app may have moved on meanwhile. Some screens can't be left, and there is no way forward again.
    keepUp();
  });
}
