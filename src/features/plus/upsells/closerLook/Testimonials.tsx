/*
 * Shows testimonials as a row of cards that snaps from one to the next, with a dot below for each.
 * A card is three quarters of the window wide, so the next one peeks in. When the scrolling
 * settles on another card, its index is stored, which moves the bright dot and logs the swipe.
 */
import { useState } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { useSettledPage } from '@/features/assistant/richChat/pictures/useSettledPage';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { testimonials } from '../planData';
import { planUpsellCopy } from '../planUpsellCopy';
import { SectionTitle } from '../SectionTitle';
import { unbroken } from '../unbroken';

const { purpleTint1, purpleTint3, greenTint1, greenTint3, blueTint1, blueTint3, redTint1, redTint3 } =
  rebrandColors;
/**
 * The ground of a card and the color of its quotation marks, in pairs.
 */
const looks = [
  { ground: purpleTint3, marks: purpleTint1 },
  { ground: greenTint3, marks: greenTint1 },
  { ground: blueTint3, marks: blueTint1 },
  { ground: redTint3, marks: redTint1 },
];

/** What others say of their plan, card by card. */
export function Testimonials({ headerStyle }: { headerStyle?: StyleProp<ViewStyle> }) {
  // Follows the window, so turning the device or resizing a browser changes the step and the cards
  // with it.
  const { width } = useWindowDimensions();
  // The card width, the snap interval and the page size all have to be this one number, or the
  // cards drift away from the snap points. At a width of 390 it is 292.5, rounded to 293.
  const step = Math.round(width * 0.75);
  const [active, setActive] = useState(0);
  // Settling on the card that is already active, as after a short drag that springs back, is
  // ignored and not logged.
  const settled = useSettledPage(step, index => {
    if (index === active) return;
    logEventDeprecated(AnalyticEvents.BORROW_TAB_TESTIMONIAL_CAROUSEL_SWIPED);
    setActive(index);
  });

  // The padding at the end is what the step leaves of the window: 390 - 293 = 97. With three cards
  // the content is 3 * 293 + 97 = 976 wide, so it scrolls as far as 976 - 390 = 586, exactly where
  // the third card starts. The texts are used as keys and must differ.
  return (
    <View style={styles.section}>
      <View style={headerStyle}>
        <SectionTitle color={rebrandColors.white}>{planUpsellCopy.WHAT_OUR_USERS_SAY}</SectionTitle>
      </View>
      <ScrollView
        {...settled}
        horizontal
        tabIndex={0} // the arrow keys scroll it
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
        decelerationRate="fast"
        style={styles.snapping}
        // The last card, too, comes to the start.
        contentContainerStyle={{ paddingRight: width - step }}
      >
        {testimonials.map((content, index) => (
          <TestimonialItem key={content} content={content} index={index} style={{ width: step }} />
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {testimonials.map((content, index) => (
          <View key={content} style={[styles.dot, index === active && styles.activeDot]} />
        ))}
      </View>
    </View>
  );
}

type ItemProps = { content: string; index: number; style?: StyleProp<ViewStyle> };

function TestimonialItem({ content, index, style }: ItemProps) {
  // The colors start over after the last pair: with four looks, the card with index 4 gets the
  // first one again. The remainder stays within the list, which is why the `!` holds.
  const { ground, marks } = looks[index % looks.length]!;
  // One description for both marks; the closing one is the same picture turned by half a circle.
  const mark = { name: SVGName.QUOTATION_MARK, width: 46, height: 46, fillColor: marks, strokeColor: marks };
  // The heart sits inside the Text, so it follows the last word wherever the line breaks.
  return (
    <View style={[styles.item, style]}>
      <View style={[styles.card, { backgroundColor: ground }]}>
        <Text centered lineHeight={20}>
          <Text hasRichText>{unbroken(content)}</Text>{' '}
          <View style={styles.heartPlace}>
            <Image name={ImageName.RED_HEART} width={26} height={28} style={styles.heart} />
          </View>
        </Text>
        <SVGComponent {...mark} style={styles.opening} />
        <SVGComponent {...mark} rotate="180deg" style={styles.closing} />
      </View>
    </View>
  );
}

/**
 * The marks are 46 high and reach 20 points out of the card, which the item's vertical padding of
 * 20 makes room for. The scroll-snap properties are unknown to React Native's style types, hence
 * the casts to `object`.
 */
const styles = StyleSheet.create({
  section: { paddingTop: 66, paddingBottom: 100, backgroundColor: rebrandColors.naughtyNavy },
  // The snapping that `snapToInterval` gives phones, for browsers
  snapping: { scrollSnapType: 'x mandatory' } as object,
  item: { paddingLeft: Spacing.S, paddingVertical: 20, scrollSnapAlign: 'start' } as object,
  card: {
    flexGrow: 1,
    minHeight: 126,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacing.M,
    borderRadius: Radii.XL,
  },
  // As high as the line: the heart hangs below it.
  heartPlace: { width: 26, height: 16 },
  heart: { position: 'absolute' },
  opening: { position: 'absolute', top: -20, left: 16 },
  closing: { position: 'absolute', bottom: -20, right: 16 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: rebrandColors.trustyBlue },
  activeDot: { backgroundColor: rebrandColors.brightYellow },
});
