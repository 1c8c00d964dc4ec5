import { call } from 'typed-redux-saga';
import { selectMessages } from '@/features/assistant/chat/state/selectors';
import { selectInitialTab } from '@/features/shell/tabs/initialTab';
import { tabOptions } from '@/features/shell/tabs/tabOptions';
import { prepareMessages } from '@/navigation/HandedMessage';
import { prepareScreen } from '@/navigation/joinedFeatures';
import { isRouteKey, type RouteName, Routes } from '@/navigation/routes';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { select } from '@/state/workers';
import { untilRestored } from '../persistence';

/** More of them than fit on any phone. */
const MESSAGES_ON_SCREEN = 15;

/** The splash stays until the screen that follows it can be drawn whole. */
export function* prepareToDraw(routeName: RouteName, above?: RouteName) {
  const screens = [routeName, above].flatMap(name => (isRouteKey(name) ? [name] : []));
  if (routeName === Routes.ScreenTabNavigator) screens.push(yield* select(selectInitialTab));
  const messages = screens.includes(Routes.ChatScreen) ? yield* select(selectMessages) : [];
  // A card that came after the others would push them away.
  const cards = messages.slice(0, MESSAGES_ON_SCREEN).map(({ jsonPayload }) => jsonPayload.class);
  yield* call(() => Promise.allSettled([...screens.map(prepareScreen), prepareMessages(cards)]));
}

export const prepareTabs = () => Promise.allSettled(tabOptions.map(({ route }) => prepareScreen(route)));

/**
 * What is most likely to follow the splash comes while that is being drawn. The last configuration knows the first tab.
 */
export function* prepareAhead() {
  yield* untilRestored();
  const isSignedIn = yield* select(isAuthenticatedUser);
  yield* prepareToDraw(isSignedIn ? Routes.ScreenTabNavigator : Routes.IntroductionScreen);
}
