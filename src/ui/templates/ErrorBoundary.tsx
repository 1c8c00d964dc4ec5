/*
 * Catches errors thrown while its children are drawn, reports them and shows a fallback that
 * offers a retry. A class does the catching, as React gives this ability to class components only;
 * the function around it adds the current route and the section's key to the report. After an
 * error, the state switches to the fallback first, then the report goes out, and the caller's own
 * handler comes last.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { Component, type ComponentType, type ErrorInfo, type ReactNode, useContext } from 'react';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { ErrorFallbackComponent } from './ErrorFallbackComponent';

/** Names the failed section in crash reports. */
export const ErrorBoundaryComponentKey = {
  SCREEN: 'SCREEN',
  SCREEN_TEMPLATE_HEADER: 'SCREEN_TEMPLATE_HEADER',
  SCREEN_TEMPLATE_BODY: 'SCREEN_TEMPLATE_BODY',
  MESSAGE: 'MESSAGE',
} as const;
export type ErrorBoundaryComponentKey =
  (typeof ErrorBoundaryComponentKey)[keyof typeof ErrorBoundaryComponentKey];

type BaseProps = {
  children?: ReactNode;
  onError?: (error: Error, info: ErrorInfo) => void;
  /** Called after "Retry". */
  onReset?: () => void;
  /** Drawn in the place of what failed. */
  Fallback?: ComponentType<{ onResetError: () => void }>;
};

/** Shows an apology and a way to try again in the place of what can't be drawn. */
class BaseErrorBoundary extends Component<BaseProps, { error?: Error }> {
  override state: { error?: Error } = {};

  /**
   * React may call this more than once while drawing, so it only returns state; side effects wait
   * for `componentDidCatch`.
   */
  static getDerivedStateFromError = (error: Error) => ({ error });

  override componentDidCatch(error: Error, info: ErrorInfo) {
    this.props.onError?.(error, info);
  }

  /**
   * An arrow function, so that `this` holds when the fallback calls it on its own. The children
   * mount afresh, and if they throw again, the fallback comes back.
   */
  reset = () => {
    this.setState({ error: undefined });
    this.props.onReset?.();
  };

  override render() {
    const { Fallback = ErrorFallbackComponent, children } = this.props;
    return this.state.error ? <Fallback onResetError={this.reset} /> : children;
  }
}

/** The same, and reports what went wrong. */
export function ErrorBoundary({
  componentKey,
  onError,
  ...props
}: BaseProps & { componentKey: ErrorBoundaryComponentKey }) {
  // Read from the context because `useRoute` throws outside a screen. Here the route is just
  // undefined, and the report goes out without its name and key.
  const route = useContext(NavigationRouteContext);

  const report = (error: Error, info: ErrorInfo) => {
    const { message, name } = error;
    logEventDeprecated(AnalyticEvents.ERROR_BOUNDARY, {
      error: message,
      name,
      componentStack: info.componentStack,
    });
    logError(ErrorCodes.ERROR_BOUNDARY, ErrorMessage.ERROR_BOUNDARY_ERROR, error, {
      ...info,
      routeName: route?.name,
      routeKey: route?.key,
      componentKey,
    });
    onError?.(error, info);
  };

  return <BaseErrorBoundary {...props} onError={report} />;
}
