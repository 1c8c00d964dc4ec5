/*
 * Paints the column of level pictures behind the slider. The shared value is reduced to a level
 * index, and each row compares it with its own index to choose between its outline and its filled
 * picture. Both pictures stay mounted, so that one can fade out while the other fades in.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { Moving } from '@/ui/animation/Moving';
import { ImageLocal } from '@/ui/pictures/ImageLocal';
import { AnimationDurations } from '@/ui/tokens/durations';
import { backgroundImages, SLIDER_HEIGHT } from '../finStrengthConstants';
import { finStrengthCopy } from '../finStrengthCopy';
import { getLevel } from '../levels';
import { useReading } from '../useReading';

/**
 * The rows share the slider's height less 20 points: at 620 points, five pictures get 120 each.
 */
const ROW_HEIGHT = (SLIDER_HEIGHT - 20) / backgroundImages.length;

/** A picture for each level: drawn, and painted while the value is there. */
export function FinStrengthBackground({ value }: { value: SharedValue<number> }) {
  const level = useReading(value, getLevel);
  return (
    <View style={styles.column}>
      {backgroundImages.map((images, index) => (
        <LevelPicture key={finStrengthCopy.BUBBLE_STRINGS[index]} {...images} isActive={index === level} />
      ))}
    </View>
  );
}

type PictureProps = (typeof backgroundImages)[number] & { isActive: boolean };

/**
 * With memo, a change of level renders just the row that is left and the row that is entered.
 */
const LevelPicture = memo(function LevelPicture({ outline, fill, isActive }: PictureProps) {
  // At first each stands there as it is: what has never been painted doesn't fade.
  const [first] = useState(isActive);
  const [hasChanged, setHasChanged] = useState(false);
  // Set during render, so React renders the row again before showing it and the first change
  // already fades. The flag stays set, so the guard prevents a loop and returning to the first
  // state fades too.
  if (first !== isActive && !hasChanged) setHasChanged(true);
  const duration = hasChanged ? AnimationDurations.short : AnimationDurations.immediate;
  return (
    <View style={styles.row}>
      <Moving motion={isActive ? 'fadeOutRight' : 'fadeInLeft'} duration={duration} style={styles.layer}>
        <ImageLocal src={outline} resizeMode="contain" style={styles.picture} />
      </Moving>
      <Moving motion={isActive ? 'fadeInLeft' : 'fadeOutRight'} duration={duration} style={styles.layer}>
        <ImageLocal src={fill} resizeMode="contain" style={styles.picture} />
      </Moving>
    </View>
  );
});

/**
 * Twice the parent's width and shifted left by half of it: in a parent of 400 points it runs from
 * -200 to 600, which keeps it centred.
 */
const styles = StyleSheet.create({
  column: { position: 'absolute', top: 0, left: '-50%', width: '200%' },
  row: { height: ROW_HEIGHT },
  layer: StyleSheet.absoluteFill,
  picture: { width: '100%', height: '100%' },
});
