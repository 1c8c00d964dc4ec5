/*
 * Lists the questions and answers that belong to the selected plan, as bars that unfold when
 * tapped. The list is built from the plans in the store and picked by the selected plan, while the
 * open or closed state lives in the single items. Opening an item is reported to analytics,
 * closing it is not.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectSubscriptionPlans } from '@/features/plus/subscription/subscriptionSlice';
import { useAppSelector } from '@/state/hooks';
import { Animated } from '@/ui/animation/css';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Fold } from '@/ui/lists/Fold';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { planFAQs } from '../planData';
import type { SubscriptionTitle } from '../planEnums';
import { planUpsellCopy } from '../planUpsellCopy';
import { SectionTitle } from '../SectionTitle';
import { unbroken } from '../unbroken';

type Props = { selectedPlan: SubscriptionTitle; style?: StyleProp<ViewStyle> };

/** What people ask before they take a plan. */
export function CardFAQs({ selectedPlan, style }: Props) {
  // Built afresh on each render from the plans in the store, so a change there reaches the
  // answers.
  const faqs = planFAQs(useAppSelector(selectSubscriptionPlans))[selectedPlan];
  // With the index as key, an item keeps its state while its text changes: if the second one is
  // open and the plan changes, the second question of the new plan is open. If the new list is
  // shorter, the surplus items are unmounted and forget their state.
  return (
    <View style={[styles.section, style]}>
      <SectionTitle centered color={rebrandColors.naughtyNavy}>
        {planUpsellCopy.GOT_QUESTIONS_HEADER}
      </SectionTitle>
      <Text centered lineHeight={20} color={rebrandColors.grey} style={styles.subtitle}>
        {planUpsellCopy.GOT_QUESTIONS_SUBTITLE}
      </Text>
      {faqs.map((faq, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an open place stays open when the plan changes
        <CardFAQ key={index} faq={faq} />
      ))}
    </View>
  );
}

/**
 * Each item keeps its own state, so several can be open at once and opening one does not close
 * another.
 */
function CardFAQ({ faq: { question, answer } }: { faq: { question: string; answer: string } }) {
  const [isOpen, setIsOpen] = useState(false);
  // Here `isOpen` is still the value from before the tap, so the event goes out on the way to
  // open. Open, close and open again makes two events. The question is logged as it is in the
  // data, without the `unbroken` treatment it gets on screen.
  const toggle = () => {
    if (!isOpen) logEventDeprecated(AnalyticEvents.BORROW_TAB_FAQ_EXPANDED, { faq: question });
    setIsOpen(!isOpen);
  };
  // Both Pressables share `toggle`, yet a tap on the bar flips the item once: the innermost
  // Pressable takes the touch, and the outer one gets the taps that land elsewhere, such as on the
  // open answer.
  return (
    // The whole item takes taps; the keyboard and screen readers find the bar, and can read the answer by itself.
    <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={styles.item}>
      <Pressable accessibilityRole="button" aria-expanded={isOpen} onPress={toggle} style={styles.bar}>
        <Text
          weight={TextWeight.SEMIBOLD}
          lineHeight={18}
          color={rebrandColors.white}
          style={styles.question}
        >
          {unbroken(question)}
        </Text>
        <Animated.View style={[turning, { transform: [{ rotate: isOpen ? '45deg' : '0deg' }] }]}>
          <SVGComponent
            name={SVGName.PLUS_THICK}
            width={24}
            height={24}
            fillColor={rebrandColors.white}
            strokeColor={rebrandColors.white}
          />
        </Animated.View>
      </Pressable>
      <Fold isOpen={isOpen} duration={AnimationDurations.standard}>
        <View style={styles.answer}>
          <Text weight={TextWeight.SEMIBOLD} lineHeight={20} color={rebrandColors.blue}>
            {unbroken(question)}
          </Text>
          <Text hasRichText lineHeight={20}>
            {unbroken(answer)}
          </Text>
        </View>
      </Fold>
    </Pressable>
  );
}

/**
 * Names only the transform, so the icon turns smoothly when `isOpen` flips and nothing else about
 * it is animated. At 45 degrees the plus reads as a cross.
 */
const turning = {
  transitionProperty: 'transform' as const,
  transitionDuration: AnimationDurations.short,
};

/**
 * The bar and the answer have a least height rather than a fixed one, so a long question or large
 * system text makes them grow instead of being cut off.
 */
const styles = StyleSheet.create({
  section: { paddingTop: 44, backgroundColor: rebrandColors.white },
  subtitle: { marginTop: Spacing.XXXS, marginBottom: Spacing.M },
  item: { marginBottom: Spacing.XS },
  bar: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    paddingVertical: Spacing.XXS,
    paddingHorizontal: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.blue,
  },
  question: { flex: 1 },
  answer: {
    minHeight: 144,
    gap: Spacing.XXS,
    marginTop: Spacing.XXS,
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.trustyBlue,
  },
});
