/*
 * Puts the goal summary on a dashboard card that opens the goal's page when pressed. The card is
 * visible only with both a goal and an active wallet in the store, and the content reads the goal
 * for itself, so nothing is passed down but the pill switch.
 */
import { StyleSheet, View } from 'react-native';
import { selectUserHasActiveWallet } from '@/features/saving/wallet/walletSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { DashboardModule } from '@/ui/cards/Card';
import { CardHeader } from '@/ui/cards/CardHeader';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { savingsCopy } from '../savingsCopy';
import { selectSavingsGoal } from '../savingsSlice';
import { GoalSummaryContent } from './GoalSummaryContent';

/** What the user saves for, on the Save tab. */
export function GoalSummaryCard() {
  const navigation = useStackNavigation();
  // Turned into a boolean inside the selector, so edits to the goal leave the result as it was.
  const hasGoal = useAppSelector(state => Boolean(selectSavingsGoal(state)));
  const hasWallet = useAppSelector(selectUserHasActiveWallet);
  return (
    <DashboardModule
      isVisible={hasGoal && hasWallet}
      onPress={() => navigation.navigate(Routes.ViewGoalModal)}
    >
      <CardHeader header={savingsCopy.GOAL_SUMMARY_CARD.TITLE} />
      <View style={styles.panel}>
        <GoalSummaryContent showPill />
      </View>
    </DashboardModule>
  );
}

/**
 * Hidden overflow clips the cover, which fills the panel, to its rounded corners. The words sit at
 * the bottom through `flex-end`.
 */
const styles = StyleSheet.create({
  panel: {
    minHeight: 190,
    margin: Spacing.S,
    marginTop: 0,
    padding: Spacing.S,
    justifyContent: 'flex-end',
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.blue,
    overflow: 'hidden',
  },
});
