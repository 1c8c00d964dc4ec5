import { useCallback, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { FinStrengthWrapper } from './FinStrengthWrapper';
import { HEIGHT } from './finStrengthConstants';
import { getStages } from './stages';

declare module '@/navigation/routes' {
  interface RouteParams {
    FinancialStrengthDrawer: {
      finStrengthMode: string;
      /** From 0 to 100, as is the next. */
      guessedFinStrengthValue?: number;
      actualFinStrengthValue: number;
      /** The conversation that follows the truth. */
      revealOutroFeature: string;
      revealOutroMessageKey: string;
    };
  }
}

/** A game over the conversation, that only its own buttons end. */
export default function FinancialStrengthDrawer({ route }: ScreenProps<'FinancialStrengthDrawer'>) {
  const { finStrengthMode, ...game } = route.params ?? {};
  const stages = getStages(finStrengthMode);
  useLeaveUnless(stages);
  const finish = useFinishDrawer();
  // Phones that need room at the bottom are high enough to do with less at the top.
  const hasRoomAbove = useSafeArea().bottom === Spacing.S;
  const drawer = useRef<DrawerWrapperRef>(null);
  const close = useCallback(() => drawer.current?.triggerAnimateClose(), []);
  if (!stages) return null;
  return (
    <DrawerWrapper
      ref={drawer}
      maxHeight={HEIGHT}
      disableHandle={!hasRoomAbove}
      onCloseCallback={() => finish()}
      containerStyle={styles.drawer}
      contentStyle={styles.content}
    >
      <FinStrengthWrapper {...game} stages={stages} onFinish={close} />
    </DrawerWrapper>
  );
}

const styles = StyleSheet.create({
  drawer: { backgroundColor: rebrandColors.background },
  // The pictures go from edge to edge.
  content: { flex: 1, paddingHorizontal: 0 },
});
