import { render } from '@testing-library/react-native';
import { processColor } from 'react-native';
import { LottiePlayer } from './LottiePlayer';
import type { ColorFilter, LottieAnimation } from './player';

// As on phones: each filter's colour is read on the way to the player, which ends the app over one that is none.
const mockRead = (color: string) => {
  if (typeof processColor(color) !== 'number') throw new Error(`No colour: ${color}`);
};
let mockPainted: string[];
jest.mock('lottie-react-native', () => ({
  __esModule: true,
  default({ colorFilters = [] }: { colorFilters?: ColorFilter[] }) {
    for (const { color } of colorFilters) mockRead(color);
    mockPainted = colorFilters.map(({ keypath }) => keypath);
    return null;
  },
}));

it('leaves a layer as it was drawn for which the backend names no colour', () => {
  const colours = { paw: '#341cff', ear: '', tail: 'blurple', nose: null };
  const colorFilters = Object.entries(colours).map(([keypath, color]) => ({
    keypath,
    color: color as string,
  }));
  render(<LottiePlayer source={{} as LottieAnimation} colorFilters={colorFilters} />);
  expect(mockPainted).toEqual(['paw']);
});
