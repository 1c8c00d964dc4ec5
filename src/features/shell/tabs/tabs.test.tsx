/*
 * Checks the bar on two levels. The colour functions are called directly with small themes, while
 * the other tests open the whole app as a signed-in user and look at the current route and the
 * accessible tabs.
 */
import { conversation } from '@backend/assistant/chat/conversation';
import { people } from '@backend/people';
import { act, screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { animateQueuedMessages, getChatHistory } from '@/features/assistant/chat/state/actions';
import { navigatorReset } from '@/navigation/navigationService';
import { setMultivariateTest, setTabBadge } from '@/state/shared/actions';
import { dispatch } from '@/state/store';

import { bottomTabBarOptions, calculateIconColor } from './tabColours';

/**
 * Has no gradient colour, so the background falls back to userMessageBackgroundColour.
 */
const night = { id: 'night', userMessageTextColour: '#ffffff', userMessageBackgroundColour: '#101030' };
/**
 * What the bar wears without a theme; the 'half' case changes only its background.
 */
const plain = { activeTint: '#000000', inactiveTint: '#A8A8B5', background: '#ffffff' };

// In the first row the text colour #ffffff becomes the inactive tint, and its contrast #000000 the
// active one. 'salmon' is a colour name but no hex colour, so it counts as missing and the plain
// colours stay.
it.each([
  [night, true, { activeTint: '#000000', inactiveTint: '#ffffff', background: '#101030' }],
  [night, false, plain],
  [{ id: 'half', userMessageBackgroundGradientColour: '#FFE36D' }, true, { ...plain, background: '#FFE36D' }],
  [{ id: 'odd', userMessageTextColour: 'salmon' }, true, plain],
  [undefined, true, plain],
])('colours the bar by the theme %j while the chat shows: %s', (theme, chatActive, colours) => {
  expect(bottomTabBarOptions(theme, chatActive)).toEqual(colours);
});

it('gives an icon a colour of its own only where no theme does', () => {
  // The chat isn't showing here, so the theme is ignored and red stays.
  expect(calculateIconColor(false, true, 'red', night)).toBe('red');
  // The theme has a text colour, so red gives way to the inactive tint.
  expect(calculateIconColor(true, false, 'red', night)).toBe('#ffffff');
  expect(calculateIconColor(true, false, 'red', undefined)).toBe('red');
});

it('opens on the chat, or on the money for those who test that, and stays where it is', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  expect(app.route()?.name).toBe('ChatScreen');
  // The test bucket changes while the tabs are already open, and that must not move the user to
  // another tab.
  act(() => void dispatch(setMultivariateTest({ spend_screen_initial_app_route: 'b_side' })));
  expect(app.route()?.name).toBe('ChatScreen');
  await app.open('WebViewModal');
  // The reset brings in a fresh tab navigator, which opens on the tab that the new bucket selects.
  act(() => navigatorReset({ index: 0, routes: [{ name: 'ScreenTabNavigator' }] }));
  await app.wait(500);
  expect(app.route()?.name).toBe('SpendScreen');
});

it('counts on a tab what is new there', async () => {
  await openApp({ signedInAs: 'saver' });
  // A count of 0 must leave no badge, so the tab's accessible name stays plain 'Save'.
  act(() => void dispatch(setTabBadge({ BudgetBreakdownScreen: 1, SaveScreen: 0 })));
  expect(screen.getByRole('tab', { name: 'Budget, 1 new' })).toHaveTextContent('Budget1');
  expect(screen.getByRole('tab', { name: 'Save' })).toBeOnTheScreen();
});

it('makes room for a conversation that asks for it, and is back on every other tab', async () => {
  const focus = { text: 'Eyes on me', json_payload: { navigation_type: 'hidden' } };
  const app = await openApp({
    signedInAs: 'saver',
    given: backend => conversation(backend, people(backend).find('saver')!.id).tell(() => [focus]),
  });
  app.dispatch(getChatHistory.request({ direction: 'future' }));
  app.dispatch(animateQueuedMessages.request());
  // Gives the message time to be fetched and played before the bar is looked for.
  await app.wait(8000);
  // queryByRole returns null for a missing tab, where getByRole would throw.
  expect(screen.queryByRole('tab', { name: 'Save' })).toBeNull();
  await app.open('SaveScreen');
  expect(screen.getByRole('tab', { name: 'Save', selected: true })).toBeOnTheScreen();
});
