/*
 * Builds one long scrolling page around a single piece of state, the chosen plan. The greeting,
 * the two cards and the bar of the closer look can each change it; the cards, the comparison, the
 * questions and the page's colours follow it. A choice made in the greeting also scrolls to the
 * cards and sets the chosen one swinging, while the other two leave the page where it is.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { useOnFocus } from '@/navigation/navigationHooks';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { CardFAQs } from '../closerLook/CardFAQs';
import { PlansCloserLook } from '../closerLook/PlansCloserLook';
import { Testimonials } from '../closerLook/Testimonials';
import { SubscriptionTitle } from '../planEnums';
import { planUpsellCopy } from '../planUpsellCopy';
import { SectionTitle } from '../SectionTitle';
import { unbroken } from '../unbroken';
import { useOfferedPlan } from '../useOfferedPlan';
import { ChooseFighter } from './ChooseFighter';
import type { PaidPlan } from './fighterLook';
import { PiggyHeader } from './PiggyHeader';
import { useSwing } from './useSwing';

const { HEADER, SUBHEADER } = planUpsellCopy.BORROW_TAB_REDESIGN.PLANS_CLOSER_LOOK;

/** So much of the greeting stays in sight over the plan cards: nobody wonders where it has gone. */
const GREETING_REST = 26;

/**
 * The extra fields are spread last, so one named planTitle would replace the plan given here.
 * Spreading undefined adds nothing.
 */
const logPlan = (event: string, planTitle: SubscriptionTitle, extra?: object) =>
  logEventDeprecated(event, { planTitle, ...extra });

/** The Borrow tab of those who have no plan: who Fenu is, which plans there are, and what is in them. */
export default function BorrowTabUnsubscribed() {
  const [chosenPlan, setSelectedPlan] = useState<SubscriptionTitle>(SubscriptionTitle.BUILDER);
  // Everything below goes by this value and not by chosenPlan, so all parts agree when the hook
  // answers with another plan than the one chosen.
  const selectedPlan = useOfferedPlan(chosenPlan);
  const scroller = useRef<ScrollView>(null);
  // A ref, because a new layout needs no render. The position counts from the top of the scrolled
  // content as long as the measured View stays a direct child of the ScrollView.
  const cardsTop = useRef(0);
  const { swings, swing } = useSwing();

  useOnFocus(() => logEventDeprecated(AnalyticEvents.BORROW_TAB_FOCUSED));

  // The comparison is with the plan selected before this press. If it is the same one, the cards
  // needn't change places and the swing gets the other timing.
  const scrollToCard = (plan: PaidPlan) => {
    // The cards change places first.
    swing(plan, plan === selectedPlan ? AnimationDurations.second : 1500);
    setSelectedPlan(plan);
    // With the cards measured at 640 the page scrolls to 614, which leaves the last 26 of the
    // greeting visible.
    scroller.current?.scrollTo({ y: cardsTop.current - GREETING_REST, animated: true });
  };

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      lowerBackgroundColor={
        selectedPlan === SubscriptionTitle.BUILDER ? rebrandColors.naughtyNavy : rebrandColors.white
      }
      style={styles.page}
    >
      <ScrollView ref={scroller} showsVerticalScrollIndicator={false}>
        <PiggyHeader
          onPress={(plan, selectedBoth) => {
            logPlan(AnalyticEvents.BORROW_TAB_PIGGY_HEADER_PLAN_PRESSED, plan, { selectedBoth });
            scrollToCard(plan);
          }}
        />
        <View onLayout={({ nativeEvent }) => (cardsTop.current = nativeEvent.layout.y)}>
          <ChooseFighter
            selectedPlanTitle={selectedPlan}
            swings={swings}
            onCardPress={setSelectedPlan}
            style={styles.inset}
          />
        </View>
        <PlansCloserLook
          Header={
            <SectionTitle centered color={rebrandColors.white}>
              {HEADER}
            </SectionTitle>
          }
          Subheader={
            <Text centered lineHeight={20} color={rebrandColors.white}>
              {unbroken(SUBHEADER)}
            </Text>
          }
          planTitle={selectedPlan}
          onPress={plan => {
            // Neither scrolls nor swings: this bar lies below the cards, and the reader stays at
            // the comparison.
            logPlan(AnalyticEvents.BORROW_TAB_CLOSER_LOOK_NAVBAR_PRESSED, plan);
            setSelectedPlan(plan);
          }}
          style={styles.inset}
        />
        <CardFAQs selectedPlan={selectedPlan} style={[styles.inset, styles.questions]} />
        {selectedPlan === SubscriptionTitle.BUILDER && <Testimonials headerStyle={styles.inset} />}
      </ScrollView>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.naughtyNavy },
  inset: { paddingHorizontal: Spacing.S },
  questions: { paddingBottom: 52 },
});
