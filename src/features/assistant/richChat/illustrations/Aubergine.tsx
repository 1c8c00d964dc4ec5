/*
 * Loops a picture to the right and back while a flat, faint disc beneath it makes the same trip.
 * Both motions are built from one course, so the disc keeps under the picture, and the picture
 * alone also turns. The sizes follow the width of the window. The root is keyed by `animateIn`, so
 * a change of it mounts everything anew and the loop begins again.
 */
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { easeInOut } from '@/ui/animation/curves';
import { timeline } from '@/ui/animation/timeline';
import { RadialGradient } from '@/ui/decoration/RadialGradient';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { IllustrationProps } from './illustration';

const { second } = AnimationDurations;
const DISTANCE = 25;

/** An aubergine that sways in a soft light. */
export function Aubergine({ animateIn, delay = 0 }: IllustrationProps) {
  const { width } = useWindowDimensions();
  // The wait is a step of the course itself, so the loop repeats it. At progress 1 the picture is
  // 25 points to the right and turned by 6 degrees.
  const [sway, slide] = useMemo((): Motion[] => {
    // It waits before each time.
    const course: Parameters<typeof timeline>[1] = [
      0,
      { to: 0, over: delay },
      { to: 1, over: second },
      { to: 0, over: second },
    ];
    const options = { isLoop: true, easing: easeInOut };
    return [
      timeline(
        progress => ({
          transform: [{ translateX: DISTANCE * progress }, { rotate: `${6 * progress}deg` }],
        }),
        course,
        options,
      ),
      timeline(progress => ({ transform: [{ translateX: DISTANCE * progress }] }), course, options),
    ];
  }, [delay]);
  // `scaleY` changes what is drawn, not the room that the disc takes. In a window 390 wide the
  // disc takes 260 by 260, is drawn 26 high, and the margin of -130 puts its middle on the
  // picture's lower edge.
  const shadow = width / 1.5;
  return (
    <View key={String(animateIn)} aria-hidden>
      <RadialGradient
        centerColor={rebrandColors.litLavendar}
        stopOpacity={0}
        style={StyleSheet.absoluteFill}
      />
      <View style={{ height: width / 2, marginLeft: width / 4, marginBottom: 12 }}>
        <Clip motion={sway} style={styles.front}>
          <Image name={ImageName.AUBERGINE} width={width} height={width / 2} />
        </Clip>
        <Clip motion={slide} style={[styles.shadow, { marginTop: -shadow / 2 }]}>
          <View style={[styles.disc, { width: shadow, height: shadow, borderRadius: shadow / 2 }]} />
        </Clip>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  front: { zIndex: 1 },
  shadow: { alignSelf: 'flex-start' },
  disc: { backgroundColor: 'rgba(0, 0, 0, 0.1)', transform: [{ scaleY: 0.1 }] },
});
