/*
 * Shows the goal's cover with its progress, and below it the controls and recent transactions on a
 * white panel. The cover lies in a backdrop that stays still, and the panel scrolls up over it.
 * Two constants tie the layers together: the height left free above the panel, and the corner
 * radius by which the cover reaches under it. Each part reads the goal from the store for itself,
 * so a change made in the form shows here without being passed back.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { RecentSavingsTransactions } from '@/features/saving/wallet/history/RecentSavingsTransactions';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { LineIconMargin, LineIconSize } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';
import { savingsCopy } from '../savingsCopy';
import {
  selectAnyAutoSavesRulesPaused,
  selectSavingsGoal,
  selectSavingsLoading,
  toggleAutoSave,
} from '../savingsSlice';
import { GoalSummaryContent } from './GoalSummaryContent';

/**
 * How much of the header is seen before scrolling. It also sets where the panel starts, so both
 * move together.
 */
const GOAL_HEADER_HEIGHT = 265;
/**
 * Used both to round the panel and to lengthen the header beneath it; the two must match for the
 * cover to fill the corners.
 */
const GOAL_HEADER_BORDER_RADIUS = 30;

/** The goal, and how it is going. */
export default function ViewGoalModal() {
  const goal = useAppSelector(selectSavingsGoal);
  // The backdrop comes before the scroll view, so the panel is painted over it. A title is given
  // only when there is no goal, because the header otherwise shows the goal's name in that place.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      closeButtonSvgStyle={{ backgroundColor: rebrandColors.white }}
      title={goal ? undefined : savingsCopy.MY_SAVINGS}
      headerTitleStyle={{ color: rebrandColors.white }}
      testID={TestIds.VIEW_GOAL_SCREEN}
    >
      <View style={styles.backdrop}>
        <GoalSummaryHeader />
      </View>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={styles.panel}>
          <GoalControls />
          <RecentSavingsTransactions />
        </View>
      </ScrollView>
    </ScreenTemplate>
  );
}

const GoalSummaryHeader = () => (
  <View style={styles.header}>
    <GoalSummaryContent isHeader />
  </View>
);

/**
 * Pausing and resuming send the same request with no payload. `isPaused` picks only the label and
 * the icon, so the new state has to come back through the store before the button changes.
 */
function GoalControls() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const goal = useAppSelector(selectSavingsGoal);
  const isPaused = useAppSelector(selectAnyAutoSavesRulesPaused);
  const isLoading = useAppSelector(selectSavingsLoading);
  // Does nothing without a goal, in step with the disabled button. The goal makes the form update
  // instead of create, and its template goes along for the description.
  const edit = () =>
    goal && navigation.navigate(Routes.EditGoalModal, { goal, goalTemplate: goal.goalTemplate });
  return (
    <View style={styles.controls}>
      <ActionButton
        label={isPaused ? savingsCopy.RESUME : savingsCopy.PAUSE}
        icon={{
          name: isPaused ? LineIconName.PLAY : LineIconName.PAUSE,
          color: colorRoles.content.inversePrimary,
        }}
        iconWrapperStyle={styles.circle}
        isLoading={isLoading}
        onPress={() => dispatch(toggleAutoSave.request())}
      />
      <ActionButton
        label={savingsCopy.EDIT_GOAL}
        icon={{
          name: LineIconName.SETTINGS,
          size: LineIconSize.LARGE,
          margin: LineIconMargin.NONE,
          color: colorRoles.content.accent,
        }}
        iconWrapperStyle={styles.plain}
        isDisabled={!goal}
        onPress={edit}
      />
    </View>
  );
}

/**
 * Half of it is the radius, which makes the pause button round. The edit icon has no circle but
 * takes the same height, so the two labels stay level.
 */
const CIRCLE = 40;

/**
 * The header is 265 + 30 = 295 high while the panel starts at 265, so the cover shows behind the
 * panel's rounded corners. Its bottom padding includes those same 30, which keeps the words above
 * the panel's edge. The backdrop is 530 high and white below the header. `flexGrow` on both
 * content and panel stretches the white to the bottom when there are few transactions.
 */
const styles = StyleSheet.create({
  backdrop: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 2 * GOAL_HEADER_HEIGHT,
    backgroundColor: rebrandColors.white,
  },
  header: {
    height: GOAL_HEADER_HEIGHT + GOAL_HEADER_BORDER_RADIUS,
    justifyContent: 'flex-end',
    paddingHorizontal: Spacing.S,
    paddingBottom: Spacing.L + GOAL_HEADER_BORDER_RADIUS,
    // Seen where there is no goal, and until its picture has come.
    backgroundColor: rebrandColors.bullishBlue,
  },
  content: { flexGrow: 1, paddingTop: GOAL_HEADER_HEIGHT },
  panel: {
    flexGrow: 1,
    paddingHorizontal: Spacing.S,
    borderTopLeftRadius: GOAL_HEADER_BORDER_RADIUS,
    borderTopRightRadius: GOAL_HEADER_BORDER_RADIUS,
    backgroundColor: rebrandColors.white,
  },
  controls: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.XL, paddingVertical: Spacing.M },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: colorRoles.background.inversePrimary,
  },
  plain: { height: CIRCLE, justifyContent: 'center' },
});
