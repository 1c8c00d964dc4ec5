/*
 * Draws one insight as a pressable tile. InsightTile picks a design by the insight's tileTypeKey,
 * and BaseTile puts the frame around it. Both sit inside the error boundary, so an insight that
 * throws while rendering leaves an empty place instead of taking its neighbours down.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { isValidSVGComponentName } from '@/ui/icons/SVGComponent';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ErrorBoundary, ErrorBoundaryComponentKey } from '@/ui/templates/ErrorBoundary';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { type Insight, TileType } from './insight';
import { BaseTile, type TileProps } from './tiles/BaseTile';
import { TileLines } from './tiles/TileLines';
import { TilePicture } from './tiles/TilePicture';
import { TitleGroupTile } from './tiles/TitleGroupTile';
import { UpcomingBillsTile } from './tiles/UpcomingBillsTile';

/** One finding, to press. Where it can't be drawn, the others and the conversation stay. */
export const InsightTileWrapper = (props: TileProps) => (
  <ErrorBoundary componentKey={ErrorBoundaryComponentKey.MESSAGE} Fallback={() => null}>
    <BaseTile {...props}>
      <InsightTile insight={props.insight} />
    </BaseTile>
  </ErrorBoundary>
);

type DesignProps = { insight: Insight };

/**
 * An empty titleGroup still counts as one, since an empty array is truthy; only null or undefined
 * leads to the picture and the plain title.
 */
const GenericTile = ({ insight }: DesignProps) =>
  insight.titleGroup ? (
    <TitleGroupTile insight={insight} />
  ) : (
    <>
      <TilePicture name={insight.image} width={60} height={50} />
      <TileLines title={insight.title} sizes={[32, 28, 32]} />
    </>
  );

const RoastTile = ({ insight }: DesignProps) => (
  <>
    <Image name={ImageName.FLOATING_FIRE} width={80} height={125} style={styles.fire} />
    <TileLines title={insight.title} sizes={[36, 32, 36]} />
  </>
);

/**
 * An image that names an icon is not drawn as a picture here. Boolean() keeps an empty subtitle
 * from ending up as a bare string outside a Text, which React Native doesn't accept.
 */
const CaremongeringTile = ({ insight: { image, title, subtitleText } }: DesignProps) => (
  <>
    {!isValidSVGComponentName(image) && <TilePicture name={image} width={68} height={68} />}
    <Header
      uppercase
      centered
      size={28}
      lineHeight={28}
      weight={HeaderWeight.BOLD}
      color={rebrandColors.white}
    >
      {title}
    </Header>
    {Boolean(subtitleText) && (
      <Text centered size={14} lineHeight={14} color={rebrandColors.blueTint3}>
        {subtitleText}
      </Text>
    )}
  </>
);

/**
 * The Record type demands an entry for every TileType, so a new type doesn't compile until it has
 * a design here.
 */
const designs: Record<TileType, ComponentType<DesignProps>> = {
  [TileType.UPCOMING_BILLS]: UpcomingBillsTile,
  [TileType.UNDERBUDGET]: GenericTile,
  [TileType.LOW_BUDGET]: GenericTile,
  [TileType.OVERBUDGET]: GenericTile,
  [TileType.ROAST]: RoastTile,
  [TileType.CAREMONGERING]: CaremongeringTile,
  [TileType.GENERIC]: GenericTile,
};

function InsightTile({ insight }: DesignProps) {
  const tileTypeKey = insight.tileTypeKey ?? '';
  // The key comes from the backend, so only the table's own entries count: a plain lookup of
  // "constructor" would find an inherited function and try to draw it.
  const Design = Object.hasOwn(designs, tileTypeKey) ? designs[tileTypeKey as TileType] : GenericTile;
  return <Design insight={insight} />;
}

/**
 * Taken out of the layout, so the title is placed as if the picture weren't there.
 */
const styles = StyleSheet.create({ fire: { position: 'absolute', top: 30 } });
