import { type ReactNode, useEffect, useReducer, useState } from 'react';
import { ErrorBoundary, ErrorBoundaryComponentKey } from '@/ui/templates/ErrorBoundary';
import type { ScreenLoader } from './feature';
import { findMessageLoader } from './joinedFeatures';
import { getPrepared, prepare } from './lazyScreen';

type Props = {
  /** What the message's component is given. */
  message: object;
  /** For a message that nobody draws, or that can't be drawn. */
  fallback?: ReactNode;
};

/** A message that a feature draws, by the name that the backend gives it. */
export const HandedMessage = ({ name = '', ...props }: Props & { name?: string }) => (
  <LateMessage load={findMessageLoader(name)} {...props} />
);

/** Its code loads when the first of its kind is shown, or is on its way. */
export function LateMessage({ load, message, fallback = null }: Props & { load?: ScreenLoader }) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [hasFailed, setHasFailed] = useState(false);
  const Component = load && getPrepared(load);
  useEffect(() => {
    if (load && !getPrepared(load)) prepare(load).then(redraw, () => setHasFailed(true));
  }, [load]);

  if (!load || hasFailed) return fallback;
  if (!Component) return null;
  return (
    <ErrorBoundary componentKey={ErrorBoundaryComponentKey.MESSAGE} Fallback={() => fallback}>
      <Component {...message} />
    </ErrorBoundary>
  );
}

/**
 * Fetches the code of messages that are about to be shown. What doesn't arrive now is asked for again when it is drawn.
 */
export const prepareMessages = (names: readonly (string | undefined)[]) =>
  Promise.allSettled(
    [...new Set(names)].map(async name => {
      const load = name && findMessageLoader(name);
      if (load) await prepare(load);
    }),
  );
