/*
 * Shows the hub of card tips as tiles that flip in one after another. The tiles come from the keys
 * of builderTips, and each key is a route name as well, so a tap navigates straight to it. Adding
 * or reordering records there changes this screen without an edit here.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FlipInXUp } from 'react-native-reanimated';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { builderTips, type TipRoute, tipsCopy } from './tipsCopy';

/**
 * In milliseconds, multiplied by the tile's index: the five tiles start at 0, 250, 500, 750 and
 * 1000.
 */
const BETWEEN_TILES = 250;

/** All that there is to know about the card, on five tiles. */
export default function TipsScreen() {
  const navigation = useStackNavigation();
  // Object.keys returns names like these in the order they were written, so the record's order is
  // the order on screen. The cast is needed because its result is typed as plain strings.
  return (
    <ScreenTemplate hasBackButton hasCloseButton contentContainerStyle={styles.content}>
      <Header centered uppercase size={TextSize.PAGE_TITLE} lineHeight={42} weight={HeaderWeight.BOLD}>
        {tipsCopy.HOT_TAKES}
      </Header>
      <Text centered size={15} lineHeight={20}>
        {tipsCopy.BEEF_UP}
      </Text>
      <View style={styles.tiles}>
        {(Object.keys(builderTips) as TipRoute[]).map((route, index) => (
          <Animated.View key={route} entering={FlipInXUp.delay(index * BETWEEN_TILES)} style={styles.half}>
            <Tile route={route} onPress={() => navigation.navigate(route)} />
          </Animated.View>
        ))}
      </View>
    </ScreenTemplate>
  );
}

/**
 * Later siblings are drawn above earlier ones, so the picture covers the coloured box and the
 * words cover both.
 */
function Tile({ route, onPress }: { route: TipRoute; onPress: () => void }) {
  const { color, tile } = builderTips[route];
  return (
    <Touchable accessibilityRole="button" onPress={onPress} style={styles.tile}>
      <View style={[styles.box, { backgroundColor: color }]} />
      <View aria-hidden style={styles.place}>
        <Image
          source={tile.picture}
          width={tile.width}
          height={tile.height}
          resizeMode="contain"
          style={styles.picture}
        />
      </View>
      <View style={styles.words}>
        <Text centered>{tile.subtitle}</Text>
        <Header centered uppercase size={TextSize.LARGE_TITLE} lineHeight={34} weight={HeaderWeight.BOLD}>
          {tile.title}
        </Header>
      </View>
    </Touchable>
  );
}

/**
 * Two tiles of 48% fill a row and leave 4% between them; the fifth stands alone at the left. The
 * box takes the lower 178 of a tile's 224, so a picture, which starts at the top, rises 46 above
 * it. A picture 136 high thus overlaps the box by 90.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.S, padding: Spacing.S },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: Spacing.S },
  half: { width: '48%' },
  tile: { height: 224, alignItems: 'center' },
  box: { position: 'absolute', bottom: 0, width: '100%', height: 178, borderRadius: Radii.XL },
  place: { width: '100%', alignItems: 'center' },
  picture: { maxWidth: '100%' },
  words: { position: 'absolute', bottom: Spacing.XS },
});
