import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { heightOf } from '@/utils/heightOf';

type Props = {
  isOpen?: boolean;
  /** Milliseconds. */
  duration: number;
  children?: ReactNode;
};

/**
 * As high as its content, and gently so when that changes. Closed, it takes no room, and its content is gone once
 * it has folded away: nothing out of sight can be reached with the keyboard.
 */
export function Fold({ isOpen = true, duration, children }: Props) {
  const [height, setHeight] = useState<number>();
  const [unmeasuredHeight] = useState(isOpen ? undefined : 0);
  const [isFilled, setIsFilled] = useState(isOpen);
  if (isOpen && !isFilled) setIsFilled(true);

  useEffect(() => {
    if (isOpen) return;
    const end = setTimeout(() => setIsFilled(false), duration);
    return () => clearTimeout(end);
  }, [isOpen, duration]);

  return (
    <Animated.View
      style={[
        styles.frame,
        {
          height: isOpen ? (height ?? unmeasuredHeight) : 0,
          transitionProperty: 'height',
          transitionDuration: duration,
          transitionTimingFunction: 'ease-out',
        },
      ]}
    >
      {isFilled && <View onLayout={heightOf(setHeight)}>{children}</View>}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
