/*
 * Shows a user who can't take an advance now what blocks them and what could unlock one. The blue
 * panel holds a loader while eligibility is being checked, and afterwards a prompt if a badge
 * could unlock an amount. The carousel and the challenges follow below, once the check is over and
 * the possible amounts are known. Tapping the prompt leads either to the subscription's
 * conversation or to the eligibility check.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { AwardBadgeRecord } from '@/features/advances/awards/awardRecords';
import {
  selectSalaryAdvanceBadges,
  selectSalaryAdvanceChallenges,
} from '@/features/advances/awards/awardSelectors';
import { handleBadgeInteraction } from '@/features/advances/awards/awardsSlice';
import { selectSubscriptionState } from '@/features/plus/subscription/subscriptionSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { OnPressScale } from '@/ui/buttons/OnPressScale';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { ChallengeRow } from '../badges/ChallengeRow';
import { SpotAmountCarouselBorrowTab } from '../carousel/SpotAmountCarouselBorrowTab';
import { CheckingEligibilityScreenEntryEvents } from '../eligibilityEntryEventEnums';
import { setJourneyEntryPoint } from '../salaryAdvanceActions';
import { IneligibleReason } from '../salaryAdvanceEnums';
import {
  selectBadgeUnlockableAmount,
  selectEligible,
  selectIneligibleReason,
  selectPossibleAmounts,
} from '../salaryAdvanceSelectors';
import { buildIneligibleSpotAmounts } from '../spotAmounts';
import {
  useHandleSubscriptionWithPendingAction,
  useSubscriptionHasPendingAction,
} from '../subscriptionPendingActionHooks';
import { tabCopy } from '../tabCopy';
import { advanceCardCommonStyles } from './advanceCardCommonStyles';
import { StateIcon } from './StateIcon';
import { TypingLoader } from './TypingLoader';

/**
 * With alternateStyle the icon, the room kept for it and the side margins are dropped. An omitted
 * isChecking counts as a finished check.
 */
type Props = { isChecking?: boolean; alternateStyle?: boolean };

/** Nothing can be had right now: what stands in the way, and what would unlock an advance. */
export function CheckEligibility({ isChecking, alternateStyle = false }: Props) {
  const dispatch = useAppDispatch();
  const isEligible = useAppSelector(selectEligible);
  const ineligibleReason = useAppSelector(selectIneligibleReason);
  const possibleAmounts = useAppSelector(selectPossibleAmounts);
  const badgeAmount = useAppSelector(selectBadgeUnlockableAmount);
  const badges = useAppSelector(selectSalaryAdvanceBadges);
  const challenges = useAppSelector(selectSalaryAdvanceChallenges);
  // Among ineligible users, only those turned down for this reason still see the carousel; for
  // other reasons it is hidden while the challenges stay.
  const classifierIneligible =
    !isEligible && ineligibleReason === IneligibleReason.ELIGIBILITY_PROBABILITY_BELOW_THRESHOLD;

  const takeOn = (badge: AwardBadgeRecord) => {
    logEventDeprecated(AnalyticEvents.ADVANCE_CARD_INELIGIBLE, { action: 'challenge' });
    dispatch(handleBadgeInteraction({ badge }));
  };

  // Boolean() matters here: a badgeAmount of 0 would otherwise be the value of the && expression,
  // and React Native can't render a bare number outside Text. With 0 the blue panel stays, empty,
  // at its minimum height. Where alternateStyle turns a style into false, React Native ignores the
  // entry.
  return (
    <View style={!alternateStyle && styles.roomForIcon}>
      <View style={[advanceCardCommonStyles.container, alternateStyle && styles.flush]}>
        <View style={advanceCardCommonStyles.innerContainer}>
          <View style={[styles.panel, !alternateStyle && styles.belowIcon]}>
            {isChecking ? <TypingLoader /> : Boolean(badgeAmount) && <WhatStopsYou />}
          </View>
        </View>
        {!alternateStyle && !isChecking && (
          <StateIcon outerCircle name={SVGName.BOMB_LIT} style={styles.icon} />
        )}
      </View>
      {!isChecking && possibleAmounts && (
        <>
          {(isEligible || classifierIneligible) && (
            <SpotAmountCarouselBorrowTab
              style={styles.amounts}
              items={buildIneligibleSpotAmounts(possibleAmounts, badgeAmount, badges, challenges)}
            />
          )}
          {challenges.length > 0 && (
            <View style={styles.challenges}>
              <View style={advanceCardCommonStyles.contentContainer}>
                <Text weight={TextWeight.BOLD} size={TextSize.BODY}>
                  {tabCopy.UNLOCK_ADVANCE_CHALLENGE}
                </Text>
                <Text>{tabCopy.FINISH_CHALLENGE}</Text>
              </View>
              <ChallengeRow hasBlanks challenges={challenges} onPress={takeOn} />
            </View>
          )}
        </>
      )}
    </View>
  );
}

function WhatStopsYou() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const subscription = useAppSelector(selectSubscriptionState);
  const hasPendingAction = useSubscriptionHasPendingAction();
  const explainSubscription = useHandleSubscriptionWithPendingAction();

  // The entry point is set and the event logged before the branch, so both ways out are recorded
  // alike.
  const findOut = () => {
    dispatch(setJourneyEntryPoint(CheckingEligibilityScreenEntryEvents.BORROW_TAB_BOMB_TILE_PRESS));
    logEventDeprecated(AnalyticEvents.SALARY_ADVANCE_CARD_CHECK_ELIGIBILITY_PRESS, { subscription });
    // LAPSED isn't among the pending states, so a lapsed user takes the eligibility route below
    // instead of the chat.
    if (hasPendingAction) explainSubscription();
    else {
      // The spread comes first, so onSuccessGoToRoute would win over a key of the same name in
      // sideways.
      navigation.navigate(Routes.CheckingEligibilityScreen, {
        ...sideways,
        onSuccessGoToRoute: Routes.SalaryAdvanceAmountScreen,
      });
    }
  };
  return (
    <OnPressScale onPress={findOut}>
      <Text hasRichText centered size={TextSize.BODY} lineHeight={24} color={rebrandColors.white}>
        {tabCopy.STOPPING_ADVANCE}
      </Text>
    </OnPressScale>
  );
}

/**
 * The icon is placed 31 above the top of its container, and roomForIcon pads the outer view by the
 * same 31. Change the two together, or the icon runs into whatever stands above the card.
 */
const styles = StyleSheet.create({
  flush: { marginHorizontal: 0 },
  roomForIcon: { paddingTop: 31 },
  panel: {
    minHeight: 95,
    justifyContent: 'center',
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.blue,
  },
  belowIcon: { paddingTop: Spacing.M },
  icon: { position: 'absolute', top: -31 },
  amounts: { marginTop: Spacing.S },
  challenges: { marginTop: Spacing.M },
});
