/*
 * Draws a row of numbered slides that scrolls sideways, with a dot below for each slide. The
 * slides come from `cardExplanations`, which joins the wording with colours and pictures; the same
 * array feeds the dots, so the two can't differ in number. `useSettledPage` reports the slide on
 * which scrolling came to rest, and that index moves the blue dot and is logged. One width,
 * `step`, sets the slides' width, the snapping and the hook's paging, and has to stay the same for
 * all three.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useSettledPage } from '@/features/assistant/richChat/pictures/useSettledPage';
import { CardEvents } from '@/features/card/state/cardEvents';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { cardEducationCopy } from './cardEducationCopy';

const { WHAT, WHY, WILL, HOW } = cardEducationCopy.SETUP_CARD_MORE_INFO.INFO_CAROUSEL_CONTENT;
const { softCream, jollyOrange, brightYellow, dirtyDollar } = rebrandColors;

/**
 * The order here is the order on the screen and gives the badges their numbers. Each `HEADER` also
 * serves as the React key of its slide and its dot, so no two may be alike.
 */
const cardExplanations = [
  { ...WHAT, color: softCream, picture: { name: ImageName.CAKE_CARD, width: 133, height: 128 } },
  { ...WHY, color: jollyOrange, picture: { name: ImageName.HEAVEN_MONEY, width: 124, height: 123 } },
  { ...WILL, color: brightYellow, picture: { name: ImageName.PIGGY_BANK, width: 93, height: 120 } },
  {
    ...HOW,
    color: dirtyDollar,
    picture: { name: ImageName.TROWEL, width: 120, height: 89 },
    logos: { name: ImageName.CREDIT_BUREAU_THREE_LOGOS, width: 226, height: 24 },
  },
];
/**
 * Spells out `logos` as optional, so that `MoreInfoCard` can test for it on whichever slide it
 * gets. Just the last entry has them.
 */
type Explanation = (typeof cardExplanations)[number] & {
  logos?: { name: ImageName; width: number; height: number };
};

/** What the card is, slide by slide. */
export function CardEducationSetupCardMoreInfo() {
  const { width } = useWindowDimensions();
  // A slide is a little narrower than the window, so the edge of the next one shows. With a width
  // of 390 the step is 378, and the 12 left over become padding on the right. Without that padding
  // the last slide couldn't reach the left edge: four slides and the padding make 1524, which lets
  // the row scroll by 1134, exactly three steps. Rounding keeps the step a whole number.
  const step = Math.round(width * 0.97);
  const [active, setActive] = useState(0);
  // Receives the index of the slide at rest, counted from 0; the badges count from 1.
  const settled = useSettledPage(step, index => {
    // Coming to rest on the same slide again, as after a short drag that springs back, is neither
    // logged nor stored. The first slide is active from the start, so it is logged only on a
    // return to it.
    if (index === active) return;
    logEventDeprecated(CardEvents.CBC_SET_UP_CARD_MORE_INFO_CAROUSEL_SWIPED, { index });
    setActive(index);
  });
  return (
    <>
      <ScrollView
        {...settled}
        horizontal
        // The arrow keys turn the slides, too.
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
        decelerationRate="fast"
        // Reaches over the page's margins.
        style={[styles.slides, { width }]}
        contentContainerStyle={{ paddingRight: width - step }}
      >
        {cardExplanations.map((content, index) => (
          <MoreInfoCard key={content.HEADER} content={content} number={index + 1} width={step} />
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {cardExplanations.map(({ HEADER }, index) => (
          <View key={HEADER} style={[styles.dot, index === active && styles.activeDot]} />
        ))}
      </View>
    </>
  );
}

/**
 * `number` is what the badge shows, starting at 1, and `width` is the carousel's step, not the
 * window's width.
 */
type SlideProps = { content: Explanation; number: number; width: number };

/**
 * The picture comes last and is placed absolutely, so it lies over the card's top right corner
 * without taking room from the text. The slide's top padding of 28 lets it stand out above the
 * coloured card. Pictures and logos are hidden from screen readers, which get the number and the
 * words.
 */
const MoreInfoCard = ({ content, number, width }: SlideProps) => (
  <View style={[styles.slide, { width }]}>
    <View style={[styles.card, { backgroundColor: content.color }]}>
      <View style={styles.badge}>
        <SVGComponent
          name={SVGName.BADGE_STAMP}
          width={55}
          height={55}
          fillColor={rebrandColors.black}
          style={StyleSheet.absoluteFill}
        />
        <Header
          size={TextSize.PAGE_TITLE}
          lineHeight={TextSize.PAGE_TITLE}
          weight={HeaderWeight.BOLD}
          color={rebrandColors.white}
        >
          {number}
        </Header>
      </View>
      <View style={styles.words}>
        <Text size={TextSize.LARGE_TITLE} lineHeight={36} weight={TextWeight.MEDIUM}>
          {content.HEADER}
        </Text>
        <Text lineHeight={20}>{content.TEXT}</Text>
        {content.logos && (
          <View aria-hidden>
            <Image {...content.logos} />
          </View>
        )}
      </View>
    </View>
    <View aria-hidden style={styles.picture}>
      <Image {...content.picture} />
    </View>
  </View>
);

/**
 * The casts to `object` let the browser's scroll-snap properties past React Native's style types.
 * Each slide snaps by its start, which matches the multiples of `step` used on phones. A dot takes
 * 16 in all, 8 for itself and 4 on either side.
 */
const styles = StyleSheet.create({
  // The snapping that `snapToInterval` gives phones, for browsers
  slides: { alignSelf: 'center', flexGrow: 0, scrollSnapType: 'x mandatory' } as object,
  slide: { paddingLeft: Spacing.XS, paddingTop: 28, scrollSnapAlign: 'start' } as object,
  // As high as the highest of them, where narrow phones break the text into more lines.
  card: { flexGrow: 1, minHeight: 340, paddingTop: Spacing.M, borderRadius: Radii.XL },
  badge: { width: 55, height: 55, marginLeft: Spacing.XS, alignItems: 'center', justifyContent: 'center' },
  words: { gap: Spacing.XS, paddingTop: Spacing.M, paddingHorizontal: Spacing.S, paddingBottom: Spacing.XL },
  picture: { position: 'absolute', top: 0, right: Spacing.XS },
  dots: { flexDirection: 'row', justifyContent: 'center', marginVertical: Spacing.S },
  dot: {
    width: 8,
    height: 8,
    marginHorizontal: 4,
    borderRadius: 4,
    backgroundColor: rebrandColors.blackTint3,
  },
  activeDot: { backgroundColor: rebrandColors.blue },
});
