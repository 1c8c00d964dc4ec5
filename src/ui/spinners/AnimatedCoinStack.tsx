import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { CSSStyle } from 'react-native-reanimated';
import { randomness } from '@/platform/randomness';
import { Animated, cubicBezier, useReducedMotion } from '@/ui/animation/css';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';

/** What each coin adds to the pile. */
const COIN_HEIGHT = 20;
/** Coins come into view from above this much empty room. */
const EMPTY_SLOTS = 2;
const LARGEST_SHIFT = 9;

const fall: CSSStyle<ViewStyle> = {
  animationName: { from: { transform: [{ translateY: -350 }] }, to: { transform: [{ translateY: 0 }] } },
  // Faster and faster, with the square of the time.
  animationTimingFunction: cubicBezier(1 / 3, 0, 2 / 3, 1 / 3),
  animationFillMode: 'backwards',
};

/** Coins that drop onto a pile, one after another, until it is as high as the room for it. */
export function AnimatedCoinStack({ height }: { height: number }) {
  const [shifts] = useState(() =>
    Array.from({ length: Math.max(Math.floor(height / COIN_HEIGHT - EMPTY_SLOTS), 0) }, () =>
      Math.floor(randomness.number() * (LARGEST_SHIFT + 1)),
    ),
  );

  // Without motion the coins still come one by one: they say that something goes on.
  const duration = useReducedMotion() ? AnimationDurations.immediate : AnimationDurations.normal;

  return (
    <View style={[styles.pile, { height }]}>
      {shifts.map((shift, slot) => {
        const order = shifts.length - slot;
        return (
          <View key={order} style={[styles.slot, { zIndex: order, left: shift }]}>
            <Animated.View
              style={[
                styles.coin,
                fall,
                { animationDuration: duration, animationDelay: AnimationDurations.delayed * order },
              ]}
            >
              <Image
                name={order % 2 ? ImageName.COIN_GOLD : ImageName.COIN_GOLD_ALTERNATIVE}
                width={96}
                height={40}
                resizeMode="contain"
              />
            </Animated.View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  pile: { width: '100%', justifyContent: 'flex-end', overflow: 'hidden' },
  slot: { height: COIN_HEIGHT, alignItems: 'center' },
  coin: { position: 'absolute', bottom: -3 },
});
