/*
 * Draws a dashed box at the bottom middle of its parent, with an eye or a pig in it, and an arrow
 * above. The parent owns the size and says when a card is over it, which turns the border green.
 * The eye's angle is state in here: the parent sends points through the `Watcher` handle, and the
 * hook turns them into the angle that `EyeBall` gets.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { calculateEyeBallDimensions, EyeBall, useEyeBallPositions } from '@/ui/decoration/EyeBall';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';
import type { Point } from '@/utils/geometry';

export type Watcher = { lookAt: (point: Point) => void };

type Props = {
  width: number;
  height: number;
  /** A card is above it. */
  isActive: boolean;
  /** An eye follows the cards; without it, a pig waits for them. */
  hasEye: boolean;
  ref: Ref<Watcher>;
};

const EYE_WIDTH = 100;
const PIG = '🐷';

/** Where a card is to be dropped. */
export function DropZone({ width, height, isActive, hasEye, ref }: Props) {
  // Centres the eye: a width of 206 and a height of 240 give left 100 - 50 = 50 and top 120 - 50 =
  // 70. The hook and `EyeBall` get the same object, so the angle is worked out for the place where
  // the eye is drawn.
  const eye = {
    ...calculateEyeBallDimensions(EYE_WIDTH),
    left: (width - 6) / 2 - EYE_WIDTH / 2,
    top: height / 2 - EYE_WIDTH / 2,
  };
  const [[angle = 0], lookAt] = useEyeBallPositions([eye]);
  // Without a list of dependencies the handle is made again after each render, so the parent calls
  // the current `lookAt`.
  useImperativeHandle(ref, () => ({ lookAt }));
  return (
    <View aria-hidden style={[styles.zone, { width, height }]}>
      <SVGComponent name={SVGName.ARROW_SKETCH} width={14} height={10} rotate="90deg" style={styles.arrow} />
      <View
        style={[styles.outline, { borderColor: isActive ? rebrandColors.green : rebrandColors.blueTint2 }]}
      >
        {hasEye ? <EyeBall {...eye} rotateAngle={angle} /> : <Text style={styles.pig}>{PIG}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  zone: { position: 'absolute', bottom: 0, alignSelf: 'center', padding: 6 },
  arrow: { position: 'absolute', top: -25, alignSelf: 'center' },
  outline: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderStyle: 'dashed',
    borderRadius: 12,
  },
  pig: { fontSize: 64 },
});
