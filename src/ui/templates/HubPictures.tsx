/*
 * Places pictures around a heading in one of two ways. Given `iconArrangements`, it repeats the
 * primary picture at the caller's positions and leaves the secondary one out; otherwise it fills
 * four fixed corners with both.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { IconArrangement, type IconPosition } from '@/ui/pictures/IconArrangement';
import { Image } from '@/ui/pictures/Image';

export type HubPictureProps = {
  /** In the upper corners, or wherever `iconArrangements` puts it. */
  primaryImage?: ImageName;
  /** In the lower corners. */
  secondaryImage?: ImageName;
  iconArrangements?: {
    width?: number;
    height?: number;
    iconPositions: IconPosition[];
    iconRotations?: number[];
  };
};

const SIZE = 75;

/** The pictures around a hub's heading. */
export function HubPictures({ primaryImage, secondaryImage, iconArrangements }: HubPictureProps) {
  // Each measure falls back by itself: a width of 120 without a height gives 120 by 75.
  const { width = SIZE, height = SIZE } = iconArrangements ?? {};
  // Created ahead of the branch below, because hooks must run in the same order on every render,
  // even when the corners are drawn and this goes unused.
  const icon = useCallback(
    () => <Image name={primaryImage} width={width} height={height} resizeMode="contain" />,
    [primaryImage, width, height],
  );

  if (iconArrangements) {
    const { iconPositions, iconRotations } = iconArrangements;
    return <IconArrangement Icon={icon} iconPositions={iconPositions} iconRotations={iconRotations} />;
  }
  return corners.map(({ isPrimary, ...place }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
    <View key={index} style={[styles.corner, place]}>
      <Image
        name={isPrimary ? primaryImage : secondaryImage}
        width={SIZE}
        height={SIZE}
        resizeMode="contain"
      />
    </View>
  ));
}

/**
 * `isPrimary` picks the picture and is taken out before the rest becomes a style. The negative
 * `bottom` lets the last picture hang 25 below the parent's edge.
 */
const corners = [
  { isPrimary: true, top: 5, left: 40 },
  { isPrimary: true, top: 55, right: 0 },
  { isPrimary: false, bottom: 25, left: 0 },
  { isPrimary: false, bottom: -25, right: 0 },
];

const styles = StyleSheet.create({ corner: { position: 'absolute' } });
