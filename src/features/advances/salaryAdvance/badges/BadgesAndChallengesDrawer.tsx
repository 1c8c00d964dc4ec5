/*
 * Shows the badges and challenges tied to an unlockable amount, with a count of the finished ones
 * above each row. Everything shown is read from the store, and both rows share one press handler,
 * which logs the award and then dispatches the interaction. That interaction carries a callback
 * for the closing of the webview, which requests the awards again. Without an amount nothing is
 * drawn.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { type AwardBadgeRecord, AwardsIntent } from '@/features/advances/awards/awardRecords';
import {
  filterByAchieved,
  selectSalaryAdvanceBadges,
  selectSalaryAdvanceChallenges,
  sortByNotAchieved,
} from '@/features/advances/awards/awardSelectors';
import { getAwards, handleBadgeInteraction } from '@/features/advances/awards/awardsSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { selectBadgeUnlockableAmount } from '../salaryAdvanceSelectors';
import { AdvanceBadge } from './AdvanceBadge';
import { advanceBadgesCopy as copy } from './advanceBadgesCopy';
import { ChallengeRow } from './ChallengeRow';

/**
 * The upper limit of the drawer when the challenge row is drawn as well; the badges alone get by
 * with the smaller one.
 */
const HEIGHT_WITH_CHALLENGES = 560;
const HEIGHT = 320;

/** What is still to be earned for an advance. */
export default function BadgesAndChallengesDrawer() {
  const dispatch = useAppDispatch();
  const finish = useFinishDrawer();
  const amount = useAppSelector(selectBadgeUnlockableAmount);
  const badges = useAppSelector(selectSalaryAdvanceBadges);
  const challenges = useAppSelector(selectSalaryAdvanceChallenges);
  useLeaveUnless(amount);
  // Stays below the hooks, since React needs the same hooks in the same order on every render.
  // Zero counts as no amount, and past this line the copy can rely on a number.
  if (!amount) return null;

  const hasChallenges = challenges.length > 0;
  // Counts for the headings: two earned badges out of five read "Badges 2/5".
  const doneOf = (awards: AwardBadgeRecord[]) => awards.filter(filterByAchieved).length;
  const onPress = (badge: AwardBadgeRecord) => {
    const { badgeId: id, type, achieved } = badge;
    logEventDeprecated('badges_challenges_drawer', { id, type, achieved });
    // Only handed over here, not run: the press itself requests no awards.
    const onWebviewClose = () => dispatch(getAwards.request({ intent: AwardsIntent.BADGE_INTERACTION }));
    dispatch(handleBadgeInteraction({ badge, onWebviewClose }));
  };

  // Both lists are copied before sorting, because sort works in place and would otherwise reorder
  // the arrays that the selectors returned.
  return (
    <DrawerWrapper maxHeight={hasChallenges ? HEIGHT_WITH_CHALLENGES : HEIGHT} onClose={finish}>
      <Text hasRichText centered weight={TextWeight.MEDIUM} size={TextSize.HEADLINE}>
        {copy.UNLOCK(amount)}
      </Text>
      <Text centered lineHeight={20} style={styles.explanation}>
        {copy.HERE_ARE(hasChallenges)}
      </Text>
      <Text weight={TextWeight.BOLD}>{copy.BADGES_COUNT(doneOf(badges), badges.length)}</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.wide}
        contentContainerStyle={styles.badges}
      >
        {[...badges].sort(sortByNotAchieved).map(badge => (
          <AdvanceBadge key={badge.badgeId} data={badge} onPress={onPress} />
        ))}
      </ScrollView>
      {hasChallenges && (
        <>
          <Text weight={TextWeight.BOLD}>{copy.CHALLENGE_COUNT(doneOf(challenges), challenges.length)}</Text>
          <View style={styles.wide}>
            <ChallengeRow challenges={[...challenges].sort(sortByNotAchieved)} onPress={onPress} />
          </View>
        </>
      )}
    </DrawerWrapper>
  );
}

/**
 * The negative margin widens the rows on both sides and the padding of their content gives the
 * same amount back, so tiles start in line with the rest but can scroll out to the edge.
 */
const styles = StyleSheet.create({
  explanation: { marginTop: Spacing.XXS, marginBottom: Spacing.S },
  wide: { marginHorizontal: -Spacing.S },
  badges: { gap: Spacing.XS, paddingHorizontal: Spacing.S, paddingTop: Spacing.XS, paddingBottom: Spacing.M },
});
