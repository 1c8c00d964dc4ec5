/*
 * Shows a payroll session in a `WebView` over the app. `transact` puts the session into module
 * state, the mounted `PayrollWindow` redraws with a page that loads the maker's script, and that
 * page posts its events back as JSON. The first finish or close clears the session and then
 * reaches its callback, while `closeWindow` clears it without one. A `PayrollWindow` has to be
 * mounted before `transact`, or the session closes at once.
 */
import { useSyncExternalStore } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { WebView } from 'react-native-webview';
import { buildConfig } from '@/config/buildConfig';
import type { PayrollConfig, PayrollKit, PayrollSession } from './payrollKit';

/**
 * Undefined while nothing is open. It changes only through `show`, as a window learns of a new
 * value by its `redraw`.
 */
let session: PayrollSession | undefined;
const windows = new Set<() => void>();

function show(next?: PayrollSession) {
  session = next;
  for (const redraw of windows) redraw();
}

/**
 * Kept outside the component so that it stays the same function: React would subscribe anew at
 * each render otherwise.
 */
const subscribe = (redraw: () => void) => {
  windows.add(redraw);
  return () => void windows.delete(redraw);
};

export const payrollKit: PayrollKit = {
  transact(next) {
    // Without the maker's script there is nothing to open: what is left is to set it up by hand.
    if (!buildConfig.PAYROLL_KIT_URL) next.onClose({ reason: 'manual-fallback' });
    else if (!windows.size) next.onClose({});
    else show(next);
  },
  closeWindow: () => show(),
};

/** Within a script, "<" could end it. */
const toScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** The maker has a kit for web pages: this one loads it, and passes on what it reports. */
const pageFor = (config: PayrollConfig) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<body>
<script src="${encodeURI(buildConfig.PAYROLL_KIT_URL)}"></script>
<script>
  const report = kind => event => window.ReactNativeWebView.postMessage(JSON.stringify({ kind, event }));
  try {
    Atomic.transact({
      config: ${toScript(config)},
      onInteraction: report('onInteraction'),
      onFinish: report('onFinish'),
      onClose: report('onClose'),
    });
  } catch {
    report('onClose')({ reason: 'unknown' });
  }
</script>`;

/**
 * Broken JSON and a bare `null` both give an empty object, which has no `kind` and so is passed
 * over by `onReport`.
 */
function read(message: string): { kind?: string; event?: object } {
  try {
    return JSON.parse(message) ?? {};
  } catch {
    return {};
  }
}

export function PayrollWindow() {
  // The handlers below keep the `open` of their render, while `session` may move on. Comparing the
  // two tells a late report from a current one.
  const open = useSyncExternalStore(subscribe, () => session);
  if (!open) return null;

  const end = (kind: 'onFinish' | 'onClose', event: object = {}) => {
    // What comes after the end has no window to come from.
    if (session !== open) return;
    // Cleared before the callback runs: a callback that calls `transact` would otherwise have its
    // new session cleared right after.
    show();
    open[kind](event);
  };
  const onReport = (message: string) => {
    const { kind, event } = read(message);
    if (kind === 'onInteraction' && session === open) open.onInteraction(event ?? {});
    else if (kind === 'onFinish' || kind === 'onClose') end(kind, event);
  };
  // The page takes the origin of the script's address as its own, without the path. The phone's
  // back button and a page that fails to load both end the session as a close with an empty event.
  return (
    <Modal animationType="slide" onRequestClose={() => end('onClose')}>
      <SafeAreaProvider>
        <SafeAreaView style={styles.window}>
          <WebView
            source={{ html: pageFor(open.config), baseUrl: new URL(buildConfig.PAYROLL_KIT_URL).origin }}
            onMessage={({ nativeEvent }) => onReport(nativeEvent.data)}
            onError={() => end('onClose')}
            originWhitelist={['https://*', 'about:*']}
            incognito
            style={styles.window}
          />
        </SafeAreaView>
      </SafeAreaProvider>
    </Modal>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
