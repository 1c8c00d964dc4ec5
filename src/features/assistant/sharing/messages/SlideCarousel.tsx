/*
 * Shows the parts of a conversation as a row of graphics to swipe through, with a hint above and
 * dots below. The chosen slide is not kept here: a settled scroll is reported through onChange,
 * and the parent answers with a new active index. That index decides which graphic is drawn as
 * active and which dot is at full strength.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ChatMessageRecord } from '@/features/assistant/chat/chatMessage';
import { chatCopy } from '@/features/assistant/chat/copy/chatCopy';
import { useSettledPage } from '@/features/assistant/richChat/pictures/useSettledPage';
import { Text } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { type GraphicProps, TovShareMessageGraphic } from './TovShareMessageGraphic';

type Props = {
  slides: readonly (readonly ChatMessageRecord[])[];
  /**
   * The look is the same for all slides; messages and isActive are left out because they are set
   * for each slide.
   */
  look: Omit<GraphicProps, 'messages' | 'isActive'>;
  active: number;
  onChange: (slide: number) => void;
  /** Of the text and the dots. */
  color: string;
};

/** The parts of a conversation, to pick one from. */
export function SlideCarousel({ slides, look, active, onChange, color }: Props) {
  const { width } = useWindowDimensions();
  // Serves as slide width, snap interval and page size at once, so these must stay equal for an
  // offset to match an index. On a width of 390 it is 312, which leaves 78 for the neighbours to
  // show; rounding keeps the offsets whole.
  const step = Math.round(width * 0.8);
  const settled = useSettledPage(step, onChange);
  return (
    <>
      <Text centered color={color}>
        {chatCopy.TONE_OF_VOICE_SHARING.CAROUSEL.SWIPE}
      </Text>
      <ScrollView
        {...settled}
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
        decelerationRate="fast"
        style={styles.snapping}
        contentContainerStyle={styles.content}
      >
        {slides.map((messages, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a part may have lost all of its messages
          <View key={index} style={[styles.slide, { width: step }]}>
            <TovShareMessageGraphic {...look} messages={messages} isActive={index === active} />
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {slides.map((_, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            key={index}
            style={[styles.dot, { backgroundColor: color }, index !== active && styles.inactive]}
          />
        ))}
      </View>
    </>
  );
}

/**
 * The slides hold their gaps as padding inside their width, since a margin or gap between them
 * would make the distance from slide to slide differ from the step.
 */
const styles = StyleSheet.create({
  // The snapping that `snapToInterval` gives phones, for browsers
  snapping: { marginVertical: Spacing.XS, scrollSnapType: 'x mandatory' } as object,
  content: { paddingHorizontal: Spacing.XXS },
  slide: { paddingHorizontal: Spacing.XXS, scrollSnapAlign: 'center' } as object,
  dots: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.XXS },
  dot: { width: 8, height: 8, borderRadius: 4 },
  inactive: { opacity: 0.24 },
});
