/*
 * Runs tutorial actions through the bare reducer, without a store or a screen.
 */
import { logOut } from '@/state/shared/actions';
import { getTutorialElements, tutorialSlice } from './tutorialSlice';

it('keeps asking for an element until it has told its place, and holds its latest', () => {
  const element = (id: 'nav_chat_button' | 'cbc_add_cash_button', x: number) => ({
    id,
    x,
    y: 0,
    width: 9,
    height: 9,
  });
  // Folds the actions over the initial state, so each expectation replays the story from its
  // start.
  const after = (...actions: { type: string; payload?: any }[]) =>
    actions.reduce(tutorialSlice.reducer, tutorialSlice.initialState);
  const story = [
    getTutorialElements.request(['nav_chat_button', 'cbc_add_cash_button']),
    getTutorialElements.request(['nav_chat_button']),
    getTutorialElements.success(element('nav_chat_button', 1)),
    getTutorialElements.success(element('cbc_add_cash_button', 2)),
    getTutorialElements.success(element('nav_chat_button', 3)),
  ];
  // The chat button was asked for twice, yet its one answer clears both entries.
  expect(after(...story.slice(0, 3)).requestedTutorialElements).toEqual(['cbc_add_cash_button']);
  // The second answer for the chat button drops the one with x 1 and goes to the end.
  expect(after(...story).tutorialElements.map(({ x }) => x)).toEqual([2, 3]);
  expect(after(...story, logOut.request())).toEqual(tutorialSlice.initialState);
});
