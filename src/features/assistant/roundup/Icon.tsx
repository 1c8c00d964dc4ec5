/*
 * Draws a round picture from a url, or a coloured face with a category icon and a name when there
 * is no usable url. The position in the row picks the colour and the icon, so neighbours differ
 * without any data of their own.
 */
import { StyleSheet, View } from 'react-native';
import { customCategories } from '@/features/money/transactions/categoryTables';
import { CategoryIcon } from '@/features/money/transactions/components/CategoryIcon';
import { ImageRemote } from '@/ui/pictures/ImageLocal';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';

/**
 * Also used by the Abacus to work out how far its icons overlap.
 */
export const ICON_SIZE = 112;

type Props = {
  /**
   * An address containing category_icons counts as no picture and gets the face.
   */
  url?: string | null;
  fallbackText?: string | null;
  /** Its place in the row, which gives a fallback its look. */
  index: number;
};

/** Whom a story talks about: the picture, or a face of our own with the name on it. */
export const Icon = ({ url, fallbackText, index }: Props) => (
  <View style={styles.circle}>
    {url && !url.includes('category_icons') ? (
      <ImageRemote src={url} style={styles.picture} />
    ) : (
      <NoIcon fallbackText={fallbackText} index={index} />
    )}
  </View>
);

/**
 * The remainder keeps the colour index inside the table: with ten entries, index 12 takes the one
 * at 2. The category id is not wrapped.
 */
const NoIcon = ({ fallbackText, index }: Omit<Props, 'url'>) => (
  <View style={[styles.face, { backgroundColor: customCategories[index % customCategories.length]!.color }]}>
    <CategoryIcon disableBubble categoryId={String(index)} size={50} style={styles.category} />
    <Header uppercase centered numberOfLines={1} size={16} weight={HeaderWeight.BLACK} style={styles.name}>
      {fallbackText}
    </Header>
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: ICON_SIZE,
    height: ICON_SIZE,
    borderRadius: ICON_SIZE / 2,
    overflow: 'hidden',
    backgroundColor: rebrandColors.white,
  },
  picture: { width: ICON_SIZE, height: ICON_SIZE },
  face: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 16 },
  category: { marginBottom: 4 },
  name: { width: 80 },
});
