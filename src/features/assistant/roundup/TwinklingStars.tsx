/*
 * Scatters a fixed set of stars over whatever contains them and lets each fade out and in without
 * end. The table gives picture, place and size; chance gives each star its rhythm when it mounts.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { randomness } from '@/platform/randomness';
import { Clip } from '@/ui/animation/Clip';
import { timeline } from '@/ui/animation/timeline';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';

/**
 * Left and top joined make a star's key, so no two stars may share both.
 */
type Percent = `${number}%`;

/** Sizes in points. */
const stars: [name: ImageName, left: Percent, top: Percent, size: number][] = [
  ['red_star', '40%', '5%', 22],
  ['goldStar', '5%', '8%', 18],
  ['blueStar', '20%', '11%', 18],
  ['blueStar', '70%', '4%', 14],
  ['red_star', '90%', '2%', 12],
  ['red_star', '-3%', '40%', 25],
  ['goldStar', '3%', '80%', 25],
  ['goldStar', '50%', '80%', 22],
  ['red_star', '95%', '40%', 25],
  ['blueStar', '75%', '50%', 25],
  ['goldStar', '70%', '60%', 18],
  ['goldStar', '90%', '80%', 22],
];

/** Each at a pace of its own. */
export const TwinklingStars = () =>
  stars.map(([name, left, top, size]) => (
    <Star key={left + top} name={name} size={size} place={{ left, top }} />
  ));

const { short, second } = AnimationDurations;

function twinkle() {
  const pause = short * (1 + randomness.number());
  // With a pause `p`, one round lasts two fades plus 7p: bright for p, dark for p, then bright for
  // 5p. It ends as it began, at full opacity, so the loop doesn't jump. The random delay keeps the
  // stars from starting together.
  return timeline(
    opacity => ({ opacity }),
    [
      1,
      { to: 1, over: pause },
      { to: 0, over: second },
      { to: 0, over: pause },
      { to: 1, over: second },
      { to: 1, over: 5 * pause },
    ],
    { isLoop: true, delay: second * randomness.number() },
  );
}

type StarProps = { name: ImageName; size: number; place: { left: Percent; top: Percent } };

function Star({ name, size, place }: StarProps) {
  // The function itself is passed, not its result: React calls it once per mounted star, so a new
  // render doesn't draw another rhythm.
  const [motion] = useState(twinkle);
  return (
    <Clip motion={motion} style={[styles.star, place]}>
      <Image name={name} width={size} height={size} />
    </Clip>
  );
}

/**
 * There is no wrapper around the stars, so their percentages refer to the container that the
 * caller provides.
 */
const styles = StyleSheet.create({ star: { position: 'absolute' } });
