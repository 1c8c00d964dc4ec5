import { type ComponentType, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';

const slide = (from: `${number}%`, to: `${number}%`) =>
  css.keyframes({ from: { transform: [{ translateX: from }] }, to: { transform: [{ translateX: to }] } });

const slides = {
  forward: { in: slide('100%', '0%'), out: slide('0%', '-100%') },
  back: { in: slide('-100%', '0%'), out: slide('0%', '100%') },
};

type Props = {
  stages: readonly { stageKey: string; Component: ComponentType }[];
  activeStageKey: string;
  /** Of every stage. */
  stageStyle?: StyleProp<ViewStyle>;
};

/** A change of stage. The first stage is simply there. */
type Turn = { key: string; index: number; previousIndex?: number; isOver: boolean };

/** Shows one stage and slides to the next. The others wait out of sight and keep what was done in them. */
export function StageSwitcher({ stages, activeStageKey, stageStyle }: Props) {
  const activeIndex = stages.findIndex(({ stageKey }) => stageKey === activeStageKey);
  const [turn, setTurn] = useState<Turn>({ key: activeStageKey, index: activeIndex, isOver: true });

  if (turn.key !== activeStageKey) {
    setTurn({ key: activeStageKey, index: activeIndex, previousIndex: turn.index, isOver: false });
  }

  // What has slid away leaves the page, so that neither the keyboard nor a screen reader finds it.
  useEffect(() => {
    if (turn.isOver) return;
    const end = setTimeout(() => setTurn({ ...turn, isOver: true }), AnimationDurations.standard);
    return () => clearTimeout(end);
  }, [turn]);

  const hasMotion = !useReducedMotion();
  const { previousIndex, isOver } = turn;
  const { in: entering, out: leaving } =
    !previousIndex || turn.index > previousIndex ? slides.forward : slides.back;

  const frames = stages.map(({ stageKey, Component }, index) => {
    const isActive = stageKey === activeStageKey;
    const isLeaving = !isOver && !isActive && index === previousIndex;
    return (
      <Animated.View
        key={`stage_${stageKey}`}
        aria-hidden={!isActive}
        pointerEvents={isActive ? 'auto' : 'none'}
        style={[
          styles.stage,
          isActive ? styles.active : styles.inactive,
          isLeaving && styles.leaving,
          previousIndex !== undefined && {
            animationName: isActive ? entering : leaving,
            animationDuration: hasMotion ? AnimationDurations.standard : 1,
            animationTimingFunction: 'ease-out',
            animationFillMode: 'both',
          },
          stageStyle,
        ]}
      >
        <Component />
      </Animated.View>
    );
  });
  return <View style={styles.switcher}>{frames}</View>;
}

const styles = StyleSheet.create({
  // As high as its parent, also where that one grows with its content.
  switcher: { width: '100%', height: '100%', flexGrow: 1 },
  stage: { width: '100%', height: '100%', flexGrow: 1, backgroundColor: colors.white },
  active: { position: 'relative', zIndex: 1 },
  inactive: { position: 'absolute', top: 0, left: 0, display: 'none' },
  leaving: { display: 'flex', zIndex: 1 },
});
