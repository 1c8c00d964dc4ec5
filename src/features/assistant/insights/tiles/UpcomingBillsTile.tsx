/*
 * Draws the content of a tile from one insight: up to three overlapping round bill pictures in a
 * row, then the total in large capitals on one line, then the subtitle. A missing bill list counts
 * as empty, so the texts still appear without any circles.
 */
import { StyleSheet, View } from 'react-native';
import { pictureNamed } from '@/ui/pictures/Image';
import { ImageLocal } from '@/ui/pictures/ImageLocal';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import type { Insight } from '../insight';

/** Who will take money soon, and how much in all. */
export const UpcomingBillsTile = ({ insight }: { insight: Insight }) => (
  <>
    <View style={styles.pictures}>
      {(insight.upcomingBills ?? []).slice(0, 3).map(({ id, icon }, index) => (
        <View key={id} style={[styles.circle, index > 0 && styles.next]}>
          {/* The samples have pictures of our own. */}
          <ImageLocal src={pictureNamed(icon) ?? { uri: icon }} style={styles.picture} />
        </View>
      ))}
    </View>
    <Header uppercase centered numberOfLines={1} size={38} lineHeight={40} weight={HeaderWeight.BOLD}>
      {insight.totalUpcomingBillAmount}
    </Header>
    <Text centered size={14} lineHeight={20}>
      {insight.subtitleText}
    </Text>
  </>
);

/**
 * Half of this as the radius makes circle and picture round. With the margin of -12, each later
 * picture starts 20 points after the one before, so three take 72.
 */
const SIZE = 32;

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', marginBottom: 8 },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: rebrandColors.white,
    ...sharedStyles.shadow.cardShadow,
  },
  next: { marginLeft: -12 },
  picture: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});
