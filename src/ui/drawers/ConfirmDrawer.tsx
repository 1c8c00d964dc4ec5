/*
 * Puts a question on a route of its own and turns the answer into a callback, a log entry and the
 * route's removal. Both answers go through one `finish`, which removes the route even if the
 * action throws. The cancel button answers at once, while the grip, backdrop and Escape reach the
 * same `cancel` through `DrawerWrapper`, after the drawer has slid away.
 */
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { ParamsOf } from '@/navigation/routes';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { sharedStrings } from '@/utils/copy';
import { ConfirmDrawerContent } from './ConfirmDrawerContent';
import { DrawerWrapper } from './DrawerWrapper';
import { useFinishDrawer } from './useFinishDrawer';
import { useLeaveUnless } from './useLeaveUnless';

declare module '@/navigation/routes' {
  interface RouteParams {
    ConfirmDrawer: {
      onConfirm: () => void;
      title?: string;
      confirmText?: string;
      cancelText?: string;
      subtitle?: string;
      /** What the logs say in its place, where it names somebody. */
      loggedSubtitle?: string;
    };
  }
}

type Props = { route: { params?: Partial<ParamsOf<'ConfirmDrawer'>> } };

/** Asks before something that can't be undone. The first answer counts, and nothing else is done twice. */
export function ConfirmDrawer({ route }: Props) {
  // Only an undefined `loggedSubtitle` falls back to `subtitle`; an empty one is logged as it is.
  const {
    onConfirm,
    title,
    confirmText,
    cancelText,
    subtitle,
    loggedSubtitle = subtitle,
  } = route.params ?? {};
  const finish = useFinishDrawer();
  useLeaveUnless(onConfirm);
  const { bottom } = useSafeArea();

  const log = (event: string) =>
    logEventDeprecated(event, { cancelText, confirmText, subtitle: loggedSubtitle });
  const cancel = () => finish(() => log(AnalyticEvents.CONFIRM_DRAWER_CANCEL));
  // The log comes after `onConfirm`, so an action that throws is not logged as confirmed.
  const confirm = () =>
    finish(() => {
      onConfirm?.();
      log(AnalyticEvents.CONFIRM_DRAWER_CONFIRM);
    });

  // Must stay below the hooks, which have to run in the same order on each render.
  // `useLeaveUnless` then removes the empty route.
  if (!onConfirm) return null;
  return (
    <DrawerWrapper
      maxHeight={300}
      onClose={cancel}
      contentStyle={[styles.content, { paddingBottom: bottom }]}
    >
      <ConfirmDrawerContent
        title={title ?? sharedStrings.ARE_YOU_SURE}
        subtitle={subtitle}
        confirmText={confirmText}
        cancelText={cancelText}
        onConfirm={confirm}
        onCancel={cancel}
      />
    </DrawerWrapper>
  );
}

const styles = StyleSheet.create({ content: { minHeight: '100%', paddingHorizontal: 0 } });
