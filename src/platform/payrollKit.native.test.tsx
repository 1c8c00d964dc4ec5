/*
 * Tests the payroll window on a phone with a mocked `WebView`. No page runs: `report` plays the
 * kit by calling the `onMessage` that the window passed last. The tests check which callback of
 * the session is reached, and that an ended session gets no more reports.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { WebView } from 'react-native-webview';
import { buildConfig } from '@/config/buildConfig';
import { PayrollWindow, payrollKit } from './payrollKit.native';

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

/**
 * The token holds "</script>" to check that a value of the config can't end the page's script
 * early.
 */
const config = {
  publicToken: 'token</script>',
  tasks: [{ product: 'deposit' as const }],
  deeplink: { step: 'search-company' },
  theme: { brandColor: '#341CFF' },
  handoff: ['authentication-success'],
};
const newSession = () => ({ config, onInteraction: jest.fn(), onFinish: jest.fn(), onClose: jest.fn() });
const report = (kind: string, event: object) => {
  // After the window has closed, this is still the handler of its last render, which lets a test
  // send a late report.
  const { onMessage } = jest.mocked(WebView).mock.lastCall![0] as { onMessage: (event: object) => void };
  act(() => onMessage({ nativeEvent: { data: JSON.stringify({ kind, event }) } }));
};

beforeEach(() => {
  // Set anew before each test, because the last one empties it.
  buildConfig.PAYROLL_KIT_URL = 'https://payroll.test/kit.js';
});

it('opens over the page that waits, passes on what the kit reports, and ends with the first finish', () => {
  render(<PayrollWindow />);
  const session = newSession();
  // `act` lets the window redraw, so that the `WebView` has its props when the next line reads
  // them.
  act(() => payrollKit.transact(session));
  const { source } = jest.mocked(WebView).mock.lastCall![0] as { source: { html: string } };
  expect(source.html).toContain('https://payroll.test/kit.js');
  expect(source.html).not.toContain('token</script>');

  report('onInteraction', { name: 'Viewed Welcome Page' });
  expect(session.onInteraction).toHaveBeenCalledWith({ name: 'Viewed Welcome Page' });
  report('onFinish', { handoff: 'authentication-success' });
  expect(session.onFinish).toHaveBeenCalledWith({ handoff: 'authentication-success' });
  // The finish has ended the session, so this close must reach nobody.
  report('onClose', { reason: 'unknown' });
  expect(session.onClose).not.toHaveBeenCalled();
  expect(screen.UNSAFE_queryByType(Modal)).toBeNull();
});

it('takes the phone’s back for a close', () => {
  render(<PayrollWindow />);
  const session = newSession();
  act(() => payrollKit.transact(session));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(session.onClose).toHaveBeenCalledWith({});
});

it('offers the ways by hand where there is no kit, and reports a close where no page waits', () => {
  const session = newSession();
  // No `PayrollWindow` is mounted here, as the testing library unmounts those of earlier tests.
  // The session closes without a reason.
  payrollKit.transact(session);
  expect(session.onClose).toHaveBeenLastCalledWith({});
  buildConfig.PAYROLL_KIT_URL = '';
  payrollKit.transact(session);
  expect(session.onClose).toHaveBeenLastCalledWith({ reason: 'manual-fallback' });
});
