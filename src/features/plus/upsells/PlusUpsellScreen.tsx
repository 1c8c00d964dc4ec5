/*
 * Shows a page of cards, one for each upsell item, and leads from there to the onboarding
 * checklist or to the badges drawer. The largest amount for the user's locale comes from the store
 * and goes into both the card texts and the logged events. Every press is logged before it
 * navigates. The salary advance card also holds a block on badges and challenges, which reads its
 * own data from the store and hides itself when it has nothing to offer.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { WebReferral } from '@/config/enumerations';
import {
  filterByNotAchieved,
  selectSalaryAdvanceBadges,
  selectSalaryAdvanceChallenges,
} from '@/features/advances/awards/awardSelectors';
import { PlusPageContainer } from '@/features/advances/borrow/PlusPageContainer';
import { PlusOnboardingChecklistEntryEvents } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import {
  selectBadgeUnlockableAmount,
  selectEligible,
  selectLocaleMax,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { AskFenu } from '@/features/assistant/chat/components/AskFenu';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import { Button, PrimaryOutlinedButton } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { LineIcon, LineIconMargin, LineIconSize } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { ProgressCircle } from '@/ui/progress/ProgressCircle';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { upsellItems } from './upsellItems';
import { askFenuItems, upsellPagesCopy as copy } from './upsellPagesCopy';

/** The Borrow tab of those who try out the premium plan, or still owe an advance, and have no plan. */
export default function UpsellScreen() {
  const navigation = useStackNavigation();
  const maxPossibleAmount = useAppSelector(selectLocaleMax);

  // Takes the amount from the current render, so an event carries the same figure that the cards
  // show at that moment.
  const log = (action: string) =>
    logEventDeprecated(AnalyticEvents.PLUS_UPSELL_SCREEN, { action, maxPossibleAmount });
  // Shared by the cards and the sign-up button. A card passes its feature as the action, the
  // button passes 'subscribe_button'; the event travels on to the checklist as part of its entry
  // point.
  const openChecklist = (action: string, event: PlusOnboardingChecklistEntryEvents) => {
    log(action);
    const ref = WebReferral.PLUS_UPSELL_MODAL;
    // A second event beside the one from log: the first tells what was pressed on this page, this
    // one that the onboarding was opened and from which referral.
    logEventDeprecated(AnalyticEvents.OPEN_SALARY_ADVANCE_ONBOARDING, { ref, maxPossibleAmount });
    navigation.navigate(Routes.PlusOnboardingChecklistScreen, {
      entryPoint: { from: Routes.BorrowScreen, event },
    });
  };
  // Doesn't go through openChecklist, since no onboarding begins here: a single event is logged.
  const onBadgesAndChallengesPress = () => {
    log('badges_challenges');
    navigation.navigate(Routes.BadgesAndChallengesDrawer);
  };

  return (
    <PlusPageContainer noPadding rounded screen={Routes.PlusUpsellScreen}>
      <View style={styles.column}>
        {upsellItems.map(({ feature, title, description, lottie, event }) => (
          <Card key={feature} onPress={() => openChecklist(feature, event)} style={styles.card}>
            <LottiePlayer autoPlay loop source={lottie} style={styles.animation} />
            <Text centered size={TextSize.HEADLINE} weight={TextWeight.BOLD} lineHeight={26}>
              {title}
            </Text>
            <Text hasRichText centered lineHeight={20} color={colors.darkGrey}>
              {description(maxPossibleAmount)}
            </Text>
            {feature === 'salary-advance' && <Badges onPress={onBadgesAndChallengesPress} />}
          </Card>
        ))}
        <Button
          label={copy.SIGN_UP}
          onPress={() =>
            openChecklist('subscribe_button', PlusOnboardingChecklistEntryEvents.SIGNUP_BUTTON_PRESS)
          }
        />
        <AskFenu hideLabel items={askFenuItems} />
      </View>
      <View style={styles.end} />
    </PlusPageContainer>
  );
}

/** Who can't have the full advance yet may earn a smaller one. */
function Badges({ onPress }: { onPress: () => void }) {
  const isEligible = useAppSelector(selectEligible);
  const amount = useAppSelector(selectBadgeUnlockableAmount);
  const badges = useAppSelector(selectSalaryAdvanceBadges);
  const challenges = useAppSelector(selectSalaryAdvanceChallenges);
  // Badges and challenges count alike towards the ring. With 3 badges and 2 challenges of which 4
  // are still open, it shows 5 - 4 = 1 out of 5.
  const all = [...badges, ...challenges];
  const open = all.filter(filterByNotAchieved);
  // Must stay below the selectors, because hooks have to run in the same order on every render.
  // Two empty lists also end here, so the ring's total is at least 1.
  if (isEligible || open.length === 0) return null;

  const { BADGES, IF_YOU } = copy.templates;
  // Without an amount, or with 0, the sentence is left out while the ring and the button stay.
  // Boolean() matters there: a bare 0 would be rendered as text outside a Text, which React Native
  // rejects. The sentence is given the full counts of badges and challenges, achieved ones
  // included.
  return (
    <View style={styles.badges}>
      <ProgressCircle
        hideLabel
        size={40}
        strokeWidth={3}
        current={all.length - open.length}
        total={all.length}
      >
        <LineIcon
          name={LineIconName.PADLOCK_LOCKED}
          size={LineIconSize.SMALL}
          margin={LineIconMargin.NONE}
          color={rebrandColors.blue}
        />
      </ProgressCircle>
      {Boolean(amount) && (
        <Text hasRichText centered lineHeight={20}>
          {`${copy.QUALIFY}**${BADGES(amount!)}**${IF_YOU(badges.length, challenges.length)}`}
        </Text>
      )}
      <PrimaryOutlinedButton label={copy.BADGES_CTA} onPress={onPress} style={styles.badgesButton} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.S, paddingHorizontal: Spacing.S },
  card: { alignItems: 'center', gap: Spacing.XXS, padding: Spacing.M },
  animation: { width: 200, height: 140 },
  badges: { alignSelf: 'stretch', alignItems: 'center', gap: Spacing.XS, marginTop: Spacing.XS },
  badgesButton: { paddingVertical: Spacing.S },
  // Clears the bar that may lie over the page's end
  end: { height: 240 },
});
