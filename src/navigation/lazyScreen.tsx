import { type ComponentType, useEffect, useReducer, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { selectNetworkConnected } from '@/state/shared/selectors';
import { ErrorBoundary, ErrorBoundaryComponentKey } from '@/ui/templates/ErrorBoundary';
import { ErrorFallbackComponent } from '@/ui/templates/ErrorFallbackComponent';
import { BackNavButton } from '@/ui/templates/NavButtons';
import { colorRoles } from '@/ui/tokens/colors';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import type { ScreenLoader } from './feature';

const screens = new Map<ScreenLoader, ComponentType<any>>();
const loaded = new Map<ScreenLoader, ComponentType<any>>();

/** A screen whose code, texts and pictures load when it is first opened. */
export function lazyScreen(load: ScreenLoader): ComponentType<any> {
  const known = screens.get(load);
  if (known) return known;
  const screen = (props: object) => <OnceLoaded load={load} props={props} />;
  screens.set(load, screen);
  return screen;
}

/** Fetches a screen's code ahead of time. */
export async function prepare(load: ScreenLoader) {
  if (!loaded.has(load)) loaded.set(load, (await load()).default);
}

/** What has been fetched. */
export const getPrepared = (load: ScreenLoader) => loaded.get(load);

const UNTIL_NEXT_TRY = 5000;

// React's own `lazy` would hold a screen back for a third of a second after it has arrived.
function OnceLoaded({ load, props }: { load: ScreenLoader; props: object }) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [attempt, tryAgain] = useReducer((count: number) => count + 1, 0);
  const [failedAttempt, setFailedAttempt] = useState<number>();
  const Loaded = loaded.get(load);

  useEffect(() => {
    // A browser loads screens over the network, which may fail.
    if (!loaded.has(load)) prepare(load).then(redraw, () => setFailedAttempt(attempt));
  }, [load, attempt]);

  // A busy server drops some calls, and answers the next.
  useEffect(() => {
    if (failedAttempt !== attempt) return undefined;
    const next = setTimeout(tryAgain, UNTIL_NEXT_TRY);
    return () => clearTimeout(next);
  }, [failedAttempt, attempt]);

  if (Loaded) {
    return (
      <ErrorBoundary componentKey={ErrorBoundaryComponentKey.SCREEN} Fallback={BrokenScreen}>
        <Loaded {...props} />
      </ErrorBoundary>
    );
  }
  return failedAttempt === undefined ? null : <MissingScreen tryAgain={tryAgain} />;
}

/** A screen that could not be fetched comes by itself when the connection returns. */
function MissingScreen({ tryAgain }: { tryAgain: () => void }) {
  const isOnline = useAppSelector(selectNetworkConnected);
  const wasOnline = useRef(isOnline);
  useEffect(() => {
    if (isOnline && !wasOnline.current) tryAgain();
    wasOnline.current = isOnline;
  }, [isOnline, tryAgain]);
  return <BrokenScreen onResetError={tryAgain} />;
}

/** A screen that fails takes nothing else along, and can be left. */
const BrokenScreen = ({ onResetError }: { onResetError: () => void }) => (
  <View style={styles.page}>
    <SafeArea edges={['top']} style={styles.header}>
      <BackNavButton isVisible />
    </SafeArea>
    <ErrorFallbackComponent onResetError={onResetError} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorRoles.background.base },
  header: { paddingHorizontal: Spacing.S },
});
