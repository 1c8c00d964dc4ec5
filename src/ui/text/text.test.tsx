/*
 * Tests how texts and amounts are written: first the markup parser and scaling, then the currency
 * functions and the `Currency` component. Pure functions are called directly, while components are
 * drawn by `draw` inside a store whose environment a test can change. Parsed runs are written as
 * short strings, so that whole results can be compared at a glance.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { FeatureFlag } from '@/config/features';
import { setIsCurrencyMasked } from '@/state/shared/actions';
import { sharedReducer } from '@/state/shared/reducer';
import { Currency } from './Currency';
import { explicitPrefix, formatCurrency, splitCurrency } from './currencyText';
import { parseText } from './richTextParser';
import { Text } from './Text';
import { bindUserCurrency } from './userCurrency';

// Bound once for the whole file, before anything is drawn. `runs` and `formatCurrency` don't use
// it: they are handed their symbol.
bindUserCurrency(() => '£');

const draw = (element: React.ReactElement, environment = {}) => {
  // An undefined state makes the reducer answer with its initial one, on which a test's
  // environment is then laid.
  const shared = sharedReducer(undefined, { type: '' });
  const store = createStore(combineReducers({ shared: sharedReducer }), {
    shared: { ...shared, environment: { ...shared.environment, ...environment } },
  });
  render(<Provider store={store}>{element}</Provider>);
  return store;
};

/** Writes the runs of a text as `b(bold)` and `e(emoji)`. */
const runs = (text: string, symbol = '£') =>
  parseText(text, symbol).map((run: any) =>
    typeof run === 'string' ? run : `${run.props.testID.includes('bold') ? 'b' : 'e'}(${run.props.children})`,
  );

// Splitting at "**" leaves an empty piece wherever a marker stands at an end. Bold goes by a
// piece's wording: "now**now**" matches "now" once, so both pieces turn bold. A match can't cross
// a line break, so "a\nb" stays plain. A lone decimal gets its second digit, 12.5 to 12.50, but
// not before a letter, as in 1.5k.
it.each([
  ['a **b** c', ['a ', 'b(b)', ' c']],
  ['**b**', ['', 'b(b)', '']],
  ['a ** c', ['a ', ' c']],
  ['**a** b ** c', ['', 'b(a)', ' b ', ' c']],
  ['**a **b** c**', ['', 'b(a )', 'b', 'b( c)', '']],
  ['**a\nb**', ['', 'a\nb', '']],
  ['now**now**', ['b(now)', 'b(now)', '']],
  ['**<User_Currency>5** or <USER_CURRENCY>6', ['', 'b(£5)', ' or £6']],
  ['<user_currency>-5.20, <user_currency>-ish', ['-£5.20, £-ish']],
  ['<user_currency>12.5. <user_currency>-1,250.5 or <user_currency>1.5k', ['£12.50. -£1,250.50 or £1.5k']],
  ['Well done 🎉 **you 🎉**', ['e(Well done 🎉 )', 'b(you 🎉)', '']],
])('reads the markup of "%s"', (text, expected) => expect(runs(text)).toEqual(expected));

// In a replacement string "$&" would stand for the matched text. `withCurrency` replaces by a
// function, whose result goes in literally.
it('puts a currency symbol in as it is', () => expect(runs('<user_currency>5', '$&')).toEqual(['$&5']));

it.each([true, false])(
  'grows with the system where that is on (%s), but for what is part of a picture',
  isOn => {
    const appFeatureFlags = { [FeatureFlag.MAKE_FONT_SIZE_RESPOND_TO_ACCESSIBILITY_SETTINGS]: isOn };
    draw(
      <>
        <Text>words</Text>
        <Text allowFontScaling={false}>label</Text>
      </>,
      { appFeatureFlags },
    );
    const scales = (text: string) => screen.getByText(text).props.allowFontScaling;
    expect([scales('words'), scales('label')]).toEqual([isOn, false]);
  },
);

// JSX hands over three children here, and the bold markers open in the first and close in the
// last. Parsed one by one, they would never meet.
it('draws a text around a value as one text', () => {
  const days = 3;
  draw(<Text hasRichText>You have **{days} days** left</Text>);
  expect(screen.getByText('You have 3 days left')).toBeOnTheScreen();
});

const symbol = '£';
// A negative amount loses its sign unless `showNegative` is set. NaN is falsy but not 0, so
// `showZeros` doesn't turn it into "£0".
it.each([
  [1234.5, {}, '£1,234.50'],
  [1234.5, { decimalDigits: 0 }, '£1,235'],
  [-1234.5, {}, '£1,234.50'],
  [-1234.5, { showNegative: true }, '-£1,234.50'],
  [0, {}, '-'],
  [0, { showZeros: true }, '£0'],
  [undefined, { showZeros: true }, '-'],
  [Number.NaN, { showZeros: true }, '-'],
])('writes %s with %o as %s', (amount, options, text) =>
  expect(formatCurrency(amount, { symbol, ...options })).toBe(text),
);

// 5.999 rounds to 6.00, so the rounding has to carry over into the unit.
it.each([
  [1234.5, { unit: '£1,234.', subUnit: '50' }],
  [5.999, { unit: '£6.', subUnit: '00' }],
  [0, { unit: '-' }],
])('splits %s', (amount, parts) => expect(splitCurrency(amount, { symbol })).toEqual(parts));

// `explicitPrefix(0)` gives "-" too. Put before the "-" of an empty amount it would read "--", so
// the third text shows that it is left out.
it('signs amounts as asked, and none where there is nothing', () => {
  draw(
    <>
      <Currency amount={20} prefix={explicitPrefix} />
      <Currency amount={-20} prefix={explicitPrefix} />
      <Currency amount={0} prefix={explicitPrefix} />
      <Currency amount={-7} prefix />
    </>,
  );
  expect(screen.getAllByTestId('unit').map(text => text.props.children)).toEqual([
    '+£20.00',
    '-£20.00',
    '-',
    '-£7.00',
  ]);
});

it('leaves no trace of a hidden amount', () => {
  const store = draw(<Currency amount={1234.5} isSplitStyle />);
  // Proves that the amount was there before it is hidden; otherwise the last check could pass on
  // an empty screen.
  expect(screen.getByLabelText('£1,234.50')).toBeOnTheScreen();
  act(() => void store.dispatch(setIsCurrencyMasked(true)));
  // Searches the whole tree, labels and props included. The "50" catches cents drawn on their own,
  // but a style value containing 50 would fail it too.
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/1,234|50/);
});
