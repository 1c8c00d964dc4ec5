/*
 * Celebrates the finished badges and leads on to the advance. The store supplies the amount, the
 * awards and the number of paid loans, and that number decides where the footer button goes: to
 * the onboarding checklist for a loan zero user, to the eligibility check for others. The badges
 * are a mere picture here, since they get no press handler.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FlipInEasyY } from 'react-native-reanimated';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import {
  selectSalaryAdvanceBadges,
  selectSalaryAdvanceChallenges,
} from '@/features/advances/awards/awardSelectors';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Bubble } from '@/ui/pictures/Bubble';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { PlusOnboardingChecklistEntryEvents } from '../eligibilityEntryEventEnums';
import { setSelectedAmount } from '../salaryAdvanceActions';
import { isLoanZeroUser } from '../salaryAdvanceHelpers';
import { selectBadgeUnlockableAmount, selectPaidLoanNumber } from '../salaryAdvanceSelectors';
import { AdvanceBadge } from './AdvanceBadge';
import { advanceBadgesCopy as copy } from './advanceBadgesCopy';

/**
 * How far each badge slides under its neighbour: of a bubble of size 64, 22 stay visible.
 */
const OVERLAP = 42;

/** Every badge is earned: the advance that they unlock is there. */
export default function BadgesCompleteModal() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const amount = useAppSelector(selectBadgeUnlockableAmount);
  const badges = useAppSelector(selectSalaryAdvanceBadges);
  const challenges = useAppSelector(selectSalaryAdvanceChallenges);
  const symbol = useAppSelector(selectUserCurrencySymbol);
  const isFirstLoan = isLoanZeroUser(useAppSelector(selectPaidLoanNumber));

  // Gets the amount as an argument because the button exists only when there is one, so no second
  // check for a missing amount is needed here.
  const goOn = (chosen: number) => {
    logEventDeprecated('badges_complete_modal', {
      action: 'to_advance',
      badges: badges.length,
      challenges: challenges.length,
    });
    // Leaves before an amount is selected or eligibility is checked; the entry point tells the
    // checklist which screen and which button led there.
    if (isFirstLoan) {
      navigation.navigate(Routes.PlusOnboardingChecklistScreen, {
        ...sideways,
        entryPoint: {
          from: Routes.BadgesCompleteModal,
          event: PlusOnboardingChecklistEntryEvents.TO_MY_DOLLARS_BUTTON_PRESS,
        },
      });
      return;
    }
    // Dispatched before the navigation, so that the choice is made by the time the check opens.
    // The route parameters name the amount screen as the goal on success and ask for the route to
    // be popped on failure.
    dispatch(setSelectedAmount(chosen));
    navigation.navigate(Routes.CheckingEligibilityScreen, {
      ...sideways,
      onSuccessGoToRoute: Routes.SalaryAdvanceAmountScreen,
      onFailurePopRoute: true,
    });
  };

  // The badges run from right to left, so the first one is rightmost and gets the highest zIndex.
  // With three badges the zIndex values are 3, 2 and 1, and the right margins 0, -42 and -42: each
  // later badge is pulled to the right, under the one before it. Changing the direction means
  // changing the margin and the stacking too.
  return (
    <ScreenTemplate
      hasCloseButton
      style={styles.page}
      contentContainerStyle={styles.content}
      FixedFooter={
        amount ? <Button label={copy.TO_MY(symbol, amount)} onPress={() => goOn(amount)} /> : undefined
      }
      footerStyle={styles.footer}
    >
      <Animated.View
        entering={FlipInEasyY.delay(AnimationDurations.standard).duration(AnimationDurations.standard)}
      >
        <Bubble size={200} color={colors.lavender}>
          <SVGComponent name={SVGName.HIGH_FIVE} width={140} height={140} />
        </Bubble>
      </Animated.View>
      <Text centered weight={TextWeight.BOLD} size={26} style={styles.heading}>
        {copy.NAILED}
      </Text>
      <Text centered size={TextSize.BODY} lineHeight={24}>
        {copy.ANGEL(challenges.length > 0)}
      </Text>
      <View style={styles.badges}>
        {badges.map((badge, index) => (
          <AdvanceBadge
            key={badge.badgeId}
            hideTick
            data={badge}
            containerStyle={{ zIndex: badges.length - index, marginRight: index > 0 ? -OVERLAP : 0 }}
          />
        ))}
      </View>
    </ScreenTemplate>
  );
}

/**
 * The reversed row is what the overlap in the badge list is worked out for.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.white },
  content: { alignItems: 'center', padding: Spacing.M },
  heading: { marginTop: Spacing.M, marginBottom: Spacing.XXS },
  badges: { flexDirection: 'row-reverse', marginTop: Spacing.M },
  footer: { padding: Spacing.S },
});
