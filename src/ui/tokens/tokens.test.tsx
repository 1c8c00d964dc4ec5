/*
 * Renders the two layout components and calls the colour and height helpers directly, with tables
 * whose rows often sit right beside the point where a result changes. The rendered views are found
 * by test ID and judged by their style, so shorthand and inset sums are checked as a view receives
 * them.
 */
import { render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { deviceInfo } from '@/platform/deviceInfo';
import { Box } from './Box';
import { calculateContrastingColor, hexToRgba, isHexColor, lightOrDark } from './colorUtils';
import { SafeArea } from './SafeArea';
import { scaleHeight } from './screenScaleUtils';

it.each([
  ['rgb(128, 128, 128)', 'light'],
  ['rgb(127, 127, 127)', 'dark'],
  ['#341CFF', 'dark'],
  ['#00FF7F', 'light'],
  ['#AAAAAA', 'light'],
  ['rgba(52, 52, 52, 0.8)', 'dark'],
])('takes %s for %s', (color, tone) => expect(lightOrDark(color)).toBe(tone));

// For greys the switch lies between 186 and 187, higher than the step from 127 to 128 in
// `lightOrDark`: #AAAAAA counts as light above and still gets white text here.
it.each([
  ['#BABABA', '#ffffff'],
  ['#BBBBBB', '#000000'],
  ['#AAAAAA', '#ffffff'],
  ['#FFE36D', '#000000'],
  ['#00FF7F', '#ffffff'],
])('writes on %s in %s', (color, text) => expect(calculateContrastingColor(color)).toBe(text));

it('adds an opacity to a colour, or keeps its own', () => {
  expect(hexToRgba('341cff', 0.5)).toBe('rgba(52,28,255,0.5)');
  expect(hexToRgba('#FFFFFF33')).toBe('rgba(255,255,255,0.2)');
  // An explicit 0 must win over the colour's own 33 (51 / 255 = 0.2), so the opacity can't be
  // tested for truthiness.
  expect(hexToRgba('#FFFFFF33', 0)).toBe('rgba(255,255,255,0)');
  expect(hexToRgba('#abc')).toBe('rgba(170,187,204,1)');
});

it('takes no hex colour from a server that views can’t draw', () =>
  expect(['#341CFF', '#abc', '341CFF', '#12345', '', null].filter(isHexColor)).toEqual(['#341CFF', '#abc']));

it.each(['#12345', '#GGGGGG', 'rgb( 1, 2, 3)', 'RGB(1, 2, 3)', ''])('refuses the colour "%s"', color =>
  expect(() => lightOrDark(color)).toThrow('Invalid colour'),
);

it('scales heights in three steps', () => {
  expect([667, 736, 812].map(height => scaleHeight(130, 120, height))).toEqual([130, 125, 120]);
});

it('writes a style from shorthand, and hands on the rest', () => {
  // 0 is no key of the spacing scale, and must leave the margin unset.
  render(<Box testID="box" mt="XL" px="S" ml={0 as never} borderRadius="M" accessible />);
  expect(screen.getByTestId('box')).toHaveStyle({ marginTop: 40, paddingHorizontal: 16, borderRadius: 8 });
  expect(screen.getByTestId('box').props).toMatchObject({ accessible: true });
  expect(screen.getByTestId('box').props.style.marginLeft).toBeUndefined();
});

// Android gets 16 points on top of the inset (24 + 16 = 40, 0 + 16 = 16), iOS the bare inset. An
// empty `edges` list stands for both edges.
it.each([
  ['android', { top: 24, bottom: 0 }, { paddingTop: 40, paddingBottom: 16 }],
  ['ios', { top: 47, bottom: 34 }, { paddingTop: 47, paddingBottom: 34 }],
])('keeps clear of the edges of an %s phone', (os, insets, padding) => {
  jest.replaceProperty(deviceInfo, 'os', os as typeof deviceInfo.os);
  render(
    <SafeAreaInsetsContext.Provider value={{ ...insets, left: 0, right: 0 }}>
      <SafeArea testID="both" edges={[]} />
      <SafeArea testID="bottom" edges={['bottom']} />
    </SafeAreaInsetsContext.Provider>,
  );
  expect(screen.getByTestId('both')).toHaveStyle(padding);
  expect(screen.getByTestId('bottom')).toHaveStyle({ ...padding, paddingTop: 0 });
});
