import { CardStyleInterpolators, TransitionPresets } from '@react-navigation/stack';
import { optionsFromParameters, transitions } from './screenOptions';

const { forVerticalIOS, forHorizontalIOS } = CardStyleInterpolators;
const usual = TransitionPresets.SlideFromRightIOS;

it.each([
  [{ transition: 'fade', transitionDirection: 'vertical' }, transitions.fade],
  [{ transition: 'spin', transitionDirection: 'vertical' }, usual],
  [
    { transitionDirection: 'vertical' },
    { gestureDirection: 'vertical', cardStyleInterpolator: forVerticalIOS },
  ],
  [
    { transitionDirection: 'horizontal' },
    { gestureDirection: 'horizontal', cardStyleInterpolator: forHorizontalIOS },
  ],
  [{ id: 1 }, usual],
  [undefined, usual],
])('lets a route opened with %j come in as asked', (params, options) => {
  expect(optionsFromParameters({ params }, false)).toEqual(options);
});

it('opens a drawer at once: on a card that fades in, the page would shine through its sheet', () => {
  expect(optionsFromParameters({}, true).transitionSpec?.open).toMatchObject({ config: { duration: 0 } });
});
