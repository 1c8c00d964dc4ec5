/*
 * Draws a message's cards in a row that scrolls sideways and stops at card boundaries, with an
 * insights card in front when `useInsightsCard` says so. Each card gets the uuid of the whole
 * message, which its buttons send along when pressed. The measures below depend on each other:
 * step, gap, inset and shadow have to be changed together.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { InsightsCarouselCard } from '@/features/assistant/insights/InsightsCarouselCard';
import { selectFeedbackSurvey } from '@/features/assistant/insights/insightSelectors';
import { useAppSelector } from '@/state/hooks';
import { Animated } from '@/ui/animation/css';
import { ImageRemote } from '@/ui/pictures/ImageLocal';
import { TextWeight } from '@/ui/text/typefaces';
import { colors } from '@/ui/tokens/colors';
import { sharedStyles, styleConstants } from '@/ui/tokens/sharedStyles';
import { chatConfig } from '../../chatConfig';
import { ChatButtonSource, type ChatCarouselItem } from '../../chatMessage';
import { ButtonFooter } from './ButtonFooter';
import { ChatText } from './ChatText';
import type { ChatMessageProps } from './messageProps';
import { useInsightsCard } from './useInsightsCard';

/** Cards side by side, each with buttons of its own. */
export function CarouselMessage({ uuid, carousel }: ChatMessageProps) {
  // `sliding` is put on the view around both the findings and the cards, so they move as one.
  const { insights, isShown, sliding } = useInsightsCard(uuid, carousel.length > 1);
  const feedbackSurvey = useAppSelector(selectFeedbackSurvey);
  // With `keyboardShouldPersistTaps`, a tap on a card's button reaches it even while the keyboard
  // is open, rather than just closing that.
  return (
    <ScrollView
      horizontal
      scrollEnabled={carousel.length !== 1}
      snapToInterval={CARD_STEP}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      style={[styles.scroller, styles.snapping]}
      contentContainerStyle={styles.content}
    >
      <Animated.View style={[styles.cards, sliding]}>
        {isShown && (
          <View style={styles.findings}>
            <InsightsCarouselCard insights={insights} feedbackSurvey={feedbackSurvey} />
          </View>
        )}
        <View style={styles.items}>
          {carousel.map((item, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a card's place is all that tells it from the others
              key={`${uuid}_${index}`}
              style={[styles.step, index < carousel.length - 1 && styles.apart]}
            >
              <CarouselItem {...item} msgUuid={uuid} />
            </View>
          ))}
        </View>
      </Animated.View>
    </ScrollView>
  );
}

/**
 * `Boolean` keeps an empty subtitle from being rendered as a bare string, which React Native
 * doesn't allow outside a text. The picture area is there with or without a photo.
 */
export const CarouselItem = ({
  title,
  subtitle,
  photoUrl,
  buttons,
  msgUuid,
}: ChatCarouselItem & { msgUuid: string }) => (
  <View style={styles.card}>
    <View style={styles.pictureArea}>
      {photoUrl && <ImageRemote src={photoUrl} style={styles.picture} />}
    </View>
    <View style={styles.texts}>
      <ChatText text={title} weight={TextWeight.SEMIBOLD} size={15} style={styles.title} />
      {Boolean(subtitle) && <ChatText text={subtitle} color={colors.grey} />}
    </View>
    <ButtonFooter buttons={buttons} source={ChatButtonSource.CAROUSEL} msgUuid={msgUuid} />
  </View>
);

/**
 * From the start of one card to the start of the next, gap included: cards begin at 0, 230 and
 * 460. It is both the width of a step and the snapping interval, which have to agree or the stops
 * would drift away from the cards.
 */
const CARD_STEP = 230;
/**
 * Taken out of the step as padding, not added to it: a card is 230 - 10 = 220 wide. The last card
 * has no gap and fills all 230.
 */
const GAP = 10;
/** Room for the cards' shadows, which the scroller would cut off. */
const SHADOW = 12;
/**
 * Used for the content's padding and for the snapping's, so a card that has snapped in a browser
 * stands as far from the edge as the first one does at rest.
 */
const INSET = chatConfig.chatScreenHorizontalPadding;
const RADIUS = styleConstants.bubbleRadius;

/**
 * The scroller's negative margin takes back the content's padding of 12 above and below, so the
 * shadows get room without moving the neighbours. `flexGrow` on the card and its texts stretches
 * short cards to the height of the row and pushes their buttons to the bottom. The `as object`
 * casts let browser-only properties past the style types.
 */
const styles = StyleSheet.create({
  scroller: { flexGrow: 0, marginVertical: -SHADOW },
  content: { paddingHorizontal: INSET, paddingVertical: SHADOW },
  // The findings may be much higher than the cards, which are all as high as the highest of them.
  cards: { flexDirection: 'row', alignItems: 'flex-start' },
  findings: { scrollSnapAlign: 'start' } as object,
  items: { flexDirection: 'row' },
  // The snapping that `snapToInterval` gives phones, for browsers
  snapping: { scrollSnapType: 'x mandatory', scrollPaddingLeft: INSET } as object,
  step: { width: CARD_STEP, scrollSnapAlign: 'start' } as object,
  apart: { paddingRight: GAP },
  card: {
    flexGrow: 1,
    marginBottom: 2,
    borderRadius: RADIUS,
    borderBottomLeftRadius: 0,
    backgroundColor: colors.white,
    ...sharedStyles.bubbles.shadow,
  },
  pictureArea: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, overflow: 'hidden' },
  picture: { width: '100%', height: 120 },
  texts: { flexGrow: 1, paddingVertical: 8, paddingHorizontal: 10 },
  title: { marginBottom: 4 },
});
