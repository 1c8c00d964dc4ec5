/*
 * Draws the inside of a tile from up to three title lines and an optional picture. The picture's
 * place is settled first, as behind, below or above the text, and that decides which picture
 * element is drawn and whether the content starts at the top or is centred. Each line then picks
 * its own text style, with a colour that contrasts with the background unless it brings one.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { isValidSVGComponentName } from '@/ui/icons/SVGComponent';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import type { Insight, TeaserLine } from '../insight';
import { getLineSizeHeight, TILE_HEIGHT, TILES_WIDTH } from '../tilesWidth';
import { contrastTo } from './contrastTo';
import { TilePicture } from './TilePicture';

/**
 * The 10 is the padding `BaseTile` keeps free on the right of its frame, so this is the width of
 * the visible tile.
 */
const WIDTH = TILES_WIDTH / 2 - 10;
/**
 * Further lines are left out without a sign.
 */
const MOST_LINES = 3;
/** On the narrowest phones headings are a little smaller, or "Yesterday" would be cut off. */
const SCALE = Math.min(1, TILES_WIDTH / 325);

/** A title set line by line, with a picture above, below or behind it. */
export function TitleGroupTile({ insight }: { insight: Insight }) {
  const { titleGroup, image, imageAsBackground, alignImage, backgroundColor } = insight;
  // Being behind wins over the other places: with `imageAsBackground` set, an alignment of
  // 'flex-end' no longer puts the picture below, though the text still starts at the top.
  const isBehind = imageAsBackground || alignImage === 'center';
  const isBelow = !isBehind && alignImage === 'flex-end';
  // Text alone, or text with its picture at the end, starts at the top; otherwise the content is
  // centred in the height.
  const isFromTop = !image || alignImage === 'flex-end';
  return (
    <View style={[styles.tile, isFromTop && styles.fromTop]}>
      {isBehind && <TilePicture name={image} width={WIDTH} height={TILE_HEIGHT} style={styles.background} />}
      {image && !isBehind && !isBelow && <TilePicture name={image} width={WIDTH} height={50} />}
      {titleGroup?.slice(0, MOST_LINES).map((line, index) => (
        <TileTeaserLine
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines stay in their order
          key={index}
          line={line}
          index={index}
          color={line.color ?? contrastTo(backgroundColor)}
        />
      ))}
      {isBelow && <EndPicture name={image} />}
    </View>
  );
}

/** Larger than the room for it, so that it reaches the edges. */
const EndPicture = ({ name }: { name?: string | null }) =>
  isValidSVGComponentName(name) ? (
    <TilePicture name={name} width={WIDTH} height={100} />
  ) : (
    <View style={styles.end}>
      <TilePicture name={name} width={1.5 * WIDTH} height={TILE_HEIGHT} style={styles.endPicture} />
    </View>
  );

type LineProps = { line: TeaserLine; index: number; color: string };

/**
 * A lowercase line is set as body text, any other as a bold heading. Only the heading's size is
 * scaled, not its line height: at a tiles width of 300 the letters shrink to about 92 percent
 * while the lines keep their distance.
 */
function TileTeaserLine({ line, index, color }: LineProps) {
  const { text, isSmall, isLowercase, align, isMultipleLine } = line;
  const shared = {
    testID: `teaser_line_${index}`,
    numberOfLines: isMultipleLine ? 3 : 1,
    color,
  };
  const place: StyleProp<TextStyle> = [
    styles.line,
    index > 0 && styles.next,
    { textAlign: align ?? 'center' },
  ];
  return isLowercase ? (
    <Text {...shared} size={TextSize.BODY} lineHeight={TextSize.HEADLINE} style={[place, styles.lowercase]}>
      {text}
    </Text>
  ) : (
    <Header
      {...shared}
      uppercase
      weight={HeaderWeight.BOLD}
      size={getLineSizeHeight(isSmall) * SCALE}
      lineHeight={isSmall ? TextSize.SMALL_TITLE : TextSize.MEDIUM_TITLE}
      style={place}
    >
      {text}
    </Header>
  );
}

/**
 * `end` keeps 100 points in the layout, while `endPicture` is taken out of it and may be larger:
 * it begins 20 points higher and, at a `WIDTH` of 150, is 225 wide.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  fromTop: { justifyContent: 'flex-start', paddingTop: 8 },
  background: { position: 'absolute', zIndex: -1 },
  line: { width: '100%', paddingHorizontal: 8 },
  next: { marginTop: -5 },
  lowercase: { paddingVertical: 8, opacity: 0.8 },
  end: { height: 100, width: '100%', alignItems: 'center', zIndex: 1 },
  endPicture: { position: 'absolute', top: -20 },
});
