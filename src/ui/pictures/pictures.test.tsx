/*
 * Checks what the picture components hand to expo-image, and which raw sources validateImageSource
 * lets through. The rendered cases read the props of the single CachedImage on the screen.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image as CachedImage } from 'expo-image';
import { ImageName, Images } from './generated/pictureTable';
import { Image, pictureNamed } from './Image';
import { validateImageSource } from './ImageLocal';
import TransactionIcon from './TransactionIcon';

/**
 * Looked up anew at each call, so that props read after an act or a rerender are the current ones.
 */
const picture = () => screen.UNSAFE_getByType(CachedImage).props;

it('has a picture of its own for each of the 222 names', () => {
  const names = Object.values(ImageName);
  // As text, because a Set tells objects apart by identity and would count two equal sources as
  // two.
  const files = names.map(name => JSON.stringify(Images[name]));
  expect(names).toHaveLength(222);
  expect(new Set(files).size).toBe(222);
});

// 'constructor' is here because plain objects inherit a property of that name, which a bare lookup
// would find.
it.each(['drivers_license', 'constructor', '', undefined, null, 7])(
  'keeps an empty box for %p, a name that it does not know',
  name => {
    render(<Image name={name as ImageName} width={60} height={40} style={{ width: 80 }} />);
    expect(pictureNamed(name)).toBeUndefined();
    expect(picture().source).toBeUndefined();
    expect(picture().style).toEqual([{ width: 60, height: 40 }, { width: 80 }]);
  },
);

it.each([
  ['', null],
  [undefined, null],
  ['logo.png', null],
  ['http', null],
  ['httphttp://bank.example', null],
  ['https://bank.example/logo.png', 'https://bank.example/logo.png'],
  [12, 12],
])('takes %p as the source %p', (source, expected) => {
  expect(validateImageSource(source)).toBe(expected);
});

it('shows a bank in place of a picture that fails, until it gets another one', () => {
  render(<TransactionIcon primarySrc="https://shop.example/a.png" />);
  act(() => picture().onError?.({ error: 'not found' }));
  expect(picture().source).toBe(Images.bank);

  // The failure belongs to a.png alone, so b.png gets its own try.
  screen.rerender(<TransactionIcon primarySrc="https://shop.example/b.png" />);
  expect(picture().source).toEqual({ uri: 'https://shop.example/b.png' });
});
