/*
 * Checks that names lead to drawings and that size, colour, line width and rotation reach them.
 * Cases about looks go through draw, which returns the props given to Svg and Path, so they
 * compare props, not pixels. The last case drives a failed load and its retry with fake timers.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { getGeneratedComponent as getLineDrawing, LineIcon } from './LineIcon';
import { LineIconName } from './LineIconName';
import { later } from './later';
import { getGeneratedComponent, isValidSVGComponentName, SVGComponent } from './SVGComponent';
import { SVGName } from './SVGName';

const draw = (icon: React.ReactElement) => {
  const { UNSAFE_getByType, UNSAFE_getAllByType } = render(icon);
  // A style may be a nested array, so it is taken out and flattened before comparing; root keeps
  // the remaining Svg props.
  const { style, ...root } = UNSAFE_getByType(Svg).props;
  return { root, style: StyleSheet.flatten(style), paths: UNSAFE_getAllByType(Path).map(path => path.props) };
};

it('has a drawing of its own for every name', () => {
  for (const [names, find] of [
    [SVGName, getGeneratedComponent],
    [LineIconName, getLineDrawing],
  ] as const) {
    const drawings = Object.values(names).map(name => find(name));
    expect(drawings).not.toContain(undefined);
    // A Set drops duplicates, so two names sharing one component would make it smaller than the
    // list.
    expect(new Set(drawings).size).toBe(drawings.length);
  }
});

// 'toString' is here because a plain object lookup would find the inherited method and take it for
// an icon.
it.each([
  ['chat', true],
  ['padlockSmall', true],
  ['ChatBubbleTypingOutline', true],
  ['CHAT', false],
  [' chat', false],
  ['dashedLine', false],
  ['toString', false],
  ['', false],
  [undefined, false],
])('knows whether the backend sent the name of an icon: %p', (name, isValid) => {
  expect(isValidSVGComponentName(name)).toBe(isValid);
  expect(Boolean(getGeneratedComponent(name as string))).toBe(isValid);
});

it('keeps the place of an icon that it does not know', () => {
  const { toJSON } = render(<SVGComponent name={'jetpack' as SVGName} width={40} height="20" />);
  expect(toJSON()).toMatchObject({ type: 'View', props: { style: [{ width: 40, height: 20 }, undefined] } });
});

it('paints each part in the colour of its role, else in its own', () => {
  const colours = (props: object) =>
    draw(<SVGComponent name={SVGName.QUESTION_MARK} {...props} />).paths.map(({ fill }) => fill);
  expect(colours({})).toEqual(['#FF7A84', '#FFFFFF']);
  expect(colours({ fillColor: '' })).toEqual(['#FF7A84', '#FFFFFF']);
  // Neither part has the strokeColor role, so red appears nowhere.
  expect(colours({ fillColor: '#341CFF', strokeColor: 'red' })).toEqual(['#341CFF', '#FFFFFF']);
});

it('draws lines in the width of the caller only where the art leaves it open', () => {
  const widths = (name: SVGName) => {
    const { root, paths } = draw(<SVGComponent name={name} strokeWidth={0} />);
    return [root.strokeWidth, ...paths.map(({ strokeWidth }) => strokeWidth)];
  };
  // Zero is a real width and must not be treated as absent. The badge's path leaves its width
  // undefined and inherits the root's 0, while the dashed line keeps its own 2.
  expect(widths(SVGName.STAR_BADGE)).toEqual([0, undefined]);
  expect(widths(SVGName.DASHED_LINE)).toEqual([0, 2]);
});

// A missing side follows the ratio: height 32 gives 32 * 10 / 16 = 20, and width '20' gives 32. A
// percentage is used for both sides instead.
it.each([
  [{}, '100%', '100%'],
  [{ width: 40, height: 24 }, 40, 24],
  [{ height: 32 }, 20, 32],
  [{ width: '20' }, '20', 32],
  [{ height: '100%' }, '100%', '100%'],
] as const)('sizes the drawing, which is 10 by 16, from %p', (size, width, height) => {
  expect(draw(<SVGComponent name={SVGName.CHEVRON} {...size} />).root).toMatchObject({ width, height });
});

it('turns the drawing, unless the style has a transform of its own', () => {
  const turn = [{ rotate: '180deg' }];
  const own = [{ scale: 2 }];
  expect(draw(<SVGComponent name={SVGName.TICK} rotate="180deg" style={{ margin: 1 }} />).style).toEqual({
    margin: 1,
    transform: turn,
  });
  // The caller's transform replaces the turn; the two are not combined.
  expect(
    draw(<SVGComponent name={SVGName.TICK} rotate="180deg" style={[{ transform: own }]} />).style.transform,
  ).toEqual(own);
});

it('draws a line icon at 24 points with a margin of 8, and points the chevron right when turned left', () => {
  const { root, style } = draw(<LineIcon name={LineIconName.CHEVRON} rotate="left" />);
  expect(root).toMatchObject({ width: 24, height: 24 });
  expect(style).toEqual({ margin: 8, transform: [{ rotate: '-90deg' }] });
});

const Star = () => <Path d="M0 0" />;
it('asks again for drawings that could not be fetched', async () => {
  jest.useFakeTimers();
  // Just the first call fails; the later ones resolve to a module whose Star export is picked by
  // name.
  const load = jest.fn().mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue({ Star });
  const Later = later([24, 24], load, 'Star')();
  render(<Later />);
  // The async form also lets the rejected promise settle inside act, so the state after the
  // failure is what gets checked.
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(screen.UNSAFE_queryByType(Path)).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.UNSAFE_queryByType(Path)).not.toBeNull();
});
