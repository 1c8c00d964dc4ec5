import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { sharedStrings } from '@/utils/copy';
import { ConfirmDrawerContent } from './ConfirmDrawerContent';
import { DrawerWrapper } from './DrawerWrapper';
import { useFinishDrawer } from './useFinishDrawer';

type ConfirmDrawerParams = {
  onConfirm: () => void;
  confirmText?: string;
  cancelText?: string;
  subtitle?: string;
};

/** Asks before something that can't be undone. The first answer counts, and nothing else is done twice. */
export function ConfirmDrawer({ route }: { route: { params: ConfirmDrawerParams } }) {
  const { onConfirm, confirmText, cancelText, subtitle } = route.params;
  const finish = useFinishDrawer();
  const { bottom } = useSafeArea();

  const log = (event: string) => logEventDeprecated(event, { cancelText, confirmText, subtitle });
  const cancel = () => finish(() => log(AnalyticEvents.CONFIRM_DRAWER_CANCEL));
  const confirm = () =>
    finish(() => {
      onConfirm();
      log(AnalyticEvents.CONFIRM_DRAWER_CONFIRM);
    });

  return (
    <DrawerWrapper
      maxHeight={300}
      onClose={cancel}
      contentStyle={[styles.content, { paddingBottom: bottom }]}
    >
      <ConfirmDrawerContent
        title={sharedStrings.ARE_YOU_SURE}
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
