/*
 * Draws a card for one stashtip category, with its picture and texts taken from the catalogue and
 * the rest steered by optional props.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import type { AutoSaveCategory } from '../savingsEnums';
import { stashtipCatalogue } from './stashtipCatalogue';

type Props = {
  category: AutoSaveCategory;
  testID?: string;
  onPress?: () => void;
  /** Stands at the end. */
  total?: string;
  isCompact?: boolean;
  showDescription?: boolean;
};

/** One kind of stashtip. */
export function StashtipRow({ category, testID, onPress, total, isCompact, showDescription }: Props) {
  // The entry is unpacked unchecked, so each category passed in must be in the catalogue. An
  // absent or empty total is made false further down, so that no bare string lands in a View
  // outside a Text.
  const { title, description, image } = stashtipCatalogue[category];
  // The image is 10 smaller than its box and centred: 40 in 50 when compact, 60 in 70 otherwise,
  // leaving 5 on each side.
  const side = isCompact ? 50 : 70;
  return (
    <Card testID={testID} onPress={onPress} style={styles.row}>
      <View style={[styles.picture, { width: side, height: side }]}>
        <Image name={image} width={side - 10} height={side - 10} />
      </View>
      <View style={styles.texts}>
        <Text size={15}>{title}</Text>
        {showDescription && (
          <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey} numberOfLines={1}>
            {description}
          </Text>
        )}
      </View>
      {Boolean(total) && <Text>{total}</Text>}
    </Card>
  );
}

/**
 * The picture repeats the row's radius on its left corners, so its background follows the edge of
 * the card.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingRight: Spacing.S,
    borderRadius: Radii.L,
    ...sharedStyles.shadow.badgeDropShadow,
  },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: Radii.L,
    borderBottomLeftRadius: Radii.L,
    backgroundColor: rebrandColors.blueTint3,
  },
  texts: { flex: 1, gap: 2 },
});
