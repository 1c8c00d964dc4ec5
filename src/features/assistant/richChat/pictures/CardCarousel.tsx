/*
 * Lays the cards side by side in a scroller that stops at whole pages, with a row of dots over
 * their lower part. The outer view measures its width, and that one number sizes the scroller and
 * its pages and goes to useSettledPage. When a page has settled, the hook's callback moves the
 * active dot and logs the page. Before the first layout the width is 0, so the pages have no width
 * yet.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { ImageRemote } from '@/ui/pictures/ImageLocal';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { getFontFamily, TextWeight } from '@/ui/text/Text';
import { castShadow } from '@/ui/tokens/castShadow';
import { rebrandColors } from '@/ui/tokens/colors';
import type { FlowCard, FlowFields } from '../flow/richChatFlow';
import { useSettledPage } from './useSettledPage';

/**
 * Used for the scroller's content and for each page, which have to agree. The dots are placed from
 * the bottom of the same height.
 */
const HEIGHT = 484;

/** Large cards, page by page. */
export function CardCarousel(props: FlowFields['card_carousel']) {
  // Missing cards count as an empty list, which gives no pages and no dots.
  const cards = props.cards ?? [];
  // Measured, not taken from the screen, so a page fits the room that the carousel gets. At a
  // width of 350 three cards make a content of 1050.
  const [width, setWidth] = useState(0);
  const [active, setActive] = useState(0);
  // The index counts from 0 and serves directly as the active dot. The hook's result is spread
  // first on the ScrollView, so the props written after it win.
  const settled = useSettledPage(width, index => {
    setActive(index);
    logEventDeprecated(AnalyticEvents.INSIGHTS_RICH_CHAT_COMPONENT_INTERACTED, {
      component: 'CardCarousel',
      index,
      cards,
    });
  });
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        {...settled}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={[styles.scroller, { width }]}
        contentContainerStyle={{ width: width * cards.length, height: HEIGHT }}
      >
        {cards.map((card, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two cards may be the same
          <Card key={index} card={card} width={width} />
        ))}
      </ScrollView>
      <CardCarouselScrollDots numberOfDots={cards.length} activeDotIndex={active} />
    </View>
  );
}

/**
 * The gap between cards belongs to the page: it is a full width wide, and the face leaves 16 free
 * on the right, above and below. A margin between pages would put the cards out of step with the
 * paging. The title and the middle are placed absolutely, so a longer title does not push the
 * picture down.
 */
const Card = ({ card, width }: { card: FlowCard; width: number }) => (
  <View style={[styles.page, { width }]}>
    <View style={[styles.face, { backgroundColor: card.backgroundColor ?? undefined }]}>
      <Header
        hasRichText
        uppercase
        centered
        size={52}
        lineHeight={50}
        weight={HeaderWeight.BOLD}
        color={rebrandColors.bullishBlue}
        style={styles.title}
      >
        {card.title}
      </Header>
      <View style={styles.middle}>
        {card.imageUrl && <ImageRemote src={card.imageUrl} resizeMode="contain" style={styles.picture} />}
        <Header
          hasRichText
          centered
          size={24}
          lineHeight={32}
          color={rebrandColors.bullishBlue}
          style={styles.subtitle}
        >
          {card.subtitle}
        </Header>
      </View>
    </View>
  </View>
);

/**
 * The active index counts from 0; one outside the range lights no dot.
 */
type DotsProps = { numberOfDots: number; activeDotIndex: number };

const CardCarouselScrollDots = ({ numberOfDots, activeDotIndex }: DotsProps) => (
  <View style={styles.dots}>
    {Array.from({ length: numberOfDots }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the dots differ by nothing else
      <View key={index} style={[styles.dot, index === activeDotIndex && styles.activeDot]} />
    ))}
  </View>
);

/**
 * The visible overflow lets neighbouring cards and shadows show beyond the scroller's edge. The
 * dots lie outside the flow, 32 above the bottom, and so add nothing to the height.
 */
const styles = StyleSheet.create({
  scroller: { overflow: 'visible' },
  page: { height: HEIGHT, paddingVertical: 16, paddingRight: 16 },
  face: {
    flex: 1,
    borderRadius: 20,
    borderBottomLeftRadius: 0,
    ...castShadow({ color: rebrandColors.black, x: 4, y: 4, blur: 5, opacity: 0.1 }, { elevation: 4 }),
  },
  title: { position: 'absolute', top: 24, left: 16, right: 16 },
  middle: { position: 'absolute', top: 120, left: 24, right: 24, alignItems: 'center' },
  picture: { width: 176, height: 176 },
  subtitle: { fontFamily: getFontFamily(TextWeight.MEDIUM) },
  dots: { position: 'absolute', bottom: 32, width: '100%', flexDirection: 'row', justifyContent: 'center' },
  dot: {
    width: 8,
    height: 8,
    marginHorizontal: 2,
    borderRadius: 4,
    backgroundColor: rebrandColors.blueTint2,
  },
  activeDot: { backgroundColor: rebrandColors.blueTint1 },
});
