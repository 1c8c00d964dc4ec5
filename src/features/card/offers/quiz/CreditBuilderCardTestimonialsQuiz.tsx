/*
 * Draws a quiz card on which the first tap settles the answer, whichever it is. The picked index
 * is the one piece of state, and the tick, the colours and the locking of the answers all follow
 * from it. A pick is logged and stored, then the parent is told through fireConfetti so that it
 * can celebrate and move on. Nothing in here clears the pick, so another round takes a fresh
 * mount.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CardEvents } from '@/features/card/state/cardEvents';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Shadows, shadows } from '@/ui/tokens/shadows';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { quizCopy as copy, quizTestimonials } from './quizCopy';

/** One question, one pick, and no wrong answer. */
export function CreditBuilderCardTestimonialsQuiz({ fireConfetti }: { fireConfetti: () => void }) {
  // Undefined means that nothing is picked yet. Index 0 is a real answer, which is why the checks
  // compare with undefined instead of testing for a falsy value.
  const [picked, setPicked] = useState<number>();
  const pick = (index: number) => {
    // Once a pick has been rendered, later calls end here, so neither the log nor the confetti is
    // repeated for them.
    if (picked !== undefined) return;
    // Sends the quote itself, line breaks and tags included, and not its index. Rewording a
    // testimonial therefore changes the value that is logged.
    logEventDeprecated(CardEvents.CBC_TESTIMONIALS_SELECTED_QUESTION, { question: quizTestimonials[index] });
    setPicked(index);
    fireConfetti();
  };
  return (
    <View style={styles.card}>
      <View style={styles.band}>
        <Header
          centered
          uppercase
          size={TITLE_SIZE}
          lineHeight={TITLE_SIZE + 2}
          weight={HeaderWeight.BOLD}
          color={rebrandColors.white}
        >
          {copy.QUIZ_HEADER}
        </Header>
      </View>
      <View accessibilityRole="radiogroup" style={styles.answers}>
        {quizTestimonials.map((text, index) => {
          // False for all answers until one is picked. With picked at 0 the first badge turns into
          // a tick while the others keep the letters b and c. Those letters come from ALPHABET by
          // index, so a fourth testimonial would need a fourth letter.
          const isPicked = index === picked;
          return (
            <Touchable
              key={text}
              accessibilityRole="radio"
              aria-checked={isPicked}
              disabled={picked !== undefined}
              onPress={() => pick(index)}
              style={[styles.answer, isPicked && styles.picked]}
            >
              <View style={[styles.badge, isPicked && styles.pickedBadge]}>
                {isPicked ? (
                  <SVGComponent
                    name={SVGName.TICK_LONG}
                    width={16}
                    height={12}
                    strokeColor={rebrandColors.black}
                  />
                ) : (
                  <Text weight={TextWeight.BOLD} style={styles.letter}>
                    {copy.ALPHABET[index]}
                  </Text>
                )}
              </View>
              <Text hasRichText size={TextSize.FOOTNOTE} lineHeight={16} style={styles.words}>
                {text}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The header's line height is this plus 2, so a size of 17 gets lines of 19.
 */
const TITLE_SIZE = scaleSmallDevice(17, TextSize.HEADLINE);
/**
 * Used as width, height and corner radius alike; any radius from 16 up makes a circle of a
 * 32-point square.
 */
const BADGE = 32;

/**
 * The card doesn't clip its children, so the band rounds its own top corners with the card's
 * radius; otherwise its blue corners would stick out. The minimum height of an answer lets it grow
 * with larger text, and flex on the words makes them wrap beside the badge.
 */
const styles = StyleSheet.create({
  card: { borderRadius: Radii.XL, backgroundColor: rebrandColors.white, ...shadows[Shadows.Depth03] },
  band: {
    padding: scaleSmallDevice(Spacing.XXS, Spacing.XS),
    borderTopLeftRadius: Radii.XL,
    borderTopRightRadius: Radii.XL,
    backgroundColor: rebrandColors.blueTint1,
  },
  answers: { gap: scaleSmallDevice(6, Spacing.XS), padding: scaleSmallDevice(Spacing.XXS, Spacing.S) },
  answer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XXS,
    minHeight: 44,
    padding: scaleSmallDevice(Spacing.XXXS, Spacing.XXS),
    borderWidth: 1,
    borderColor: rebrandColors.blueTint3,
    borderRadius: 50,
    backgroundColor: rebrandColors.white,
  },
  picked: { borderColor: rebrandColors.greenTint1, backgroundColor: rebrandColors.greenTint2 },
  badge: {
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE,
    backgroundColor: rebrandColors.blueTint3,
  },
  pickedBadge: { backgroundColor: rebrandColors.white },
  letter: { textTransform: 'uppercase' },
  words: { flex: 1 },
});
