/*
 * Renders the native page with a stubbed web view, plays a load and then a message, and checks
 * which address the app is told.
 */
import { render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { WebPage } from './webPage.native';

/**
 * The name has to begin with `mock`: jest lifts the factory below above the imports and refuses
 * other variables from outside it.
 */
let mockView: Record<string, (event: { nativeEvent: object }) => void>;
jest.mock('react-native-webview', () => ({
  WebView(props: typeof mockView) {
    mockView = props;
    return null;
  },
}));
jest.mock('./websiteData.native', () => ({}));

const bill = 'https://fenu.test/profile/salary-advance?id=7';

it.each([
  ['android', 'the page', 'https://fenu.test', bill],
  ['android', 'a frame of another site', 'https://evil.test', undefined],
  ['android', 'a frame without a site', 'null', undefined],
  ['ios', 'the page', bill, bill],
] as const)('knows on %s that a message comes from %s', (os, _, sender, url) => {
  jest.replaceProperty(Platform, 'OS', os);
  const onMessage = jest.fn();
  render(<WebPage url={bill} script="" onMessage={onMessage} onProgress={() => {}} onLoadEnd={() => {}} />);
  // Android's answer is built from the address noted here. Without a load first, the page's own
  // message would come without an address, too.
  mockView.onLoadStart!({ nativeEvent: { url: bill } });
  mockView.onMessage!({ nativeEvent: { data: 'title', url: sender } });
  expect(onMessage).toHaveBeenCalledWith({ data: 'title', url });
});
