/*
 * Checks the chat's small helpers with tables of input and result, then one rendered bubble, then
 * the emoji strip under fake timers. The strip tests render a component that draws nothing and
 * only copies what the hook returns into shared records, where the expectations read it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { device } from '@/platform/testing/device';
import { colors } from '@/ui/tokens/colors';
import { generateMessage } from '../chatMessage';
import { calculateInsetOffset } from '../screens/calculateInsetOffset';
import { getMessageTextMapping } from './answers/messageTextMapping';
import { useEmojiStrip } from './avatar/useEmojiStrip';
import { DefaultChatMessageBubble } from './message/DefaultChatMessage';
import { getItemPosition } from './message/getItemPosition';
import { splitAtLinks } from './message/links';

it.each([
  ['Look: https://fenu.test/a?b=1&c=(d).', ['https://fenu.test/a?b=1&c=(d)']],
  ['(see www.fenu.test), or http://a.test/x!', ['https://www.fenu.test', 'http://a.test/x']],
  ['“https://fenu.test” and **https://b.test**', ['https://fenu.test', 'https://b.test']],
  ['No address: fenu.test, 3.50, httpsomething', []],
])('finds the addresses in %j', (text, urls) => {
  const pieces = splitAtLinks(text);
  expect(pieces.flatMap(({ url }) => url ?? [])).toEqual(urls);
  // The pieces joined must give the input back, so no character is lost or added around a link.
  expect(pieces.map(piece => piece.text).join('')).toBe(text);
});

// Without an emoji at the end a default one is used. A single word is taken as the emoji whatever
// it is, which leaves the text empty.
it.each([
  ['Do you tip? 💸', '💸', 'Do you tip?'],
  ['Do you tip? ', '🤷‍♀️', 'Do you tip?'],
  ['Tip?', 'Tip?', ''],
  [undefined, '🤷‍♀️', ''],
])('takes the last word of %j for the emoji', (question, emoji, text) => {
  expect(getMessageTextMapping(question)).toEqual({ emoji, text });
});

// The count matters as well as the index: item 2 has a vertical of 0 among four, but 1 among
// three.
it.each([
  [0, 4, -1, -1],
  [1, 4, 1, -1],
  [2, 4, -1, 0],
  [2, 3, -1, 1],
])('brings in item %i of %i from its side', (index, count, horizontal, vertical) => {
  expect(getItemPosition(index, count)).toEqual({ horizontal, vertical });
});

it.each([
  ['ios', false, 206],
  ['android', false, 266],
  // Nothing lies below the conversation then.
  ['ios', true, 300],
])('lifts the input above the keyboard on %s, with the tabs hidden: %s', (os, isBarHidden, points) => {
  device.become({ os: os as 'ios' });
  // The result is a share of the keyboard's height, here 300. On Android it falls short by the
  // inset, 300 - 34 = 266, and on iOS by 60 more.
  expect(300 * calculateInsetOffset(34, isBarHidden)).toBeCloseTo(points);
});

it.each([undefined, '#ff0000'])('greys out what did not arrive, with %s for the gradient', colour => {
  const theme = { userMessageBackgroundGradientColour: colour } as never;
  render(<DefaultChatMessageBubble {...generateMessage({ error: true })} chatTheme={theme} />);
  expect(screen.root).toHaveStyle({ backgroundColor: colors.lightGrey });
});

/**
 * Both records outlive a single test, so every avatar has a name of its own.
 */
const shown: Record<string, string> = {};
const places: Record<string, { y: number }> = {};
function Avatar({ name, emojis }: { name: string; emojis?: { emoji: string }[] }) {
  const strip = useEmojiStrip(emojis);
  shown[name] = strip.emojis.map(({ emoji }) => emoji).join('');
  places[name] = strip.place;
  return null;
}

describe('avatars that roll', () => {
  const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
  beforeEach(() => void jest.useFakeTimers());

  it('go back to the logo, and wait for one another', () => {
    const one = [{ emoji: '🌚' }];
    render(
      <>
        <Avatar name="first" emojis={one} />
        <Avatar name="second" emojis={one} />
      </>,
    );
    // Each wait has to outlast one whole roll. The first avatar is done by now, and its end has
    // started the second, which still holds its emoji.
    wait(850);
    expect(shown).toEqual({ first: '', second: '🌚' });
    wait(850);
    expect(shown.second).toBe('');
    wait(850);
    expect([places.first!.y, places.second!.y]).toEqual([0, 0]);
  });

  it('let the others roll when they are taken away meanwhile', () => {
    const one = [{ emoji: '🌚' }];
    render(<Avatar name="gone" emojis={one} />);
    wait(100);
    // Unmounting in the middle of a roll must free the turn that all avatars share. Otherwise the
    // next one would keep its emoji for good.
    screen.unmount();
    render(<Avatar name="next" emojis={one} />);
    wait(850);
    expect(shown.next).toBe('');
  });
});
