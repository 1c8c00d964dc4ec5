/*
 * Offers a list of budget questions through the assistant, with a button to the feedback drawer
 * for whoever finds none that fits. The drawer holds no state of its own beyond a shared value for
 * the illustration; its copy and its questions come from the budget's constants.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { AskFenu } from '@/features/assistant/chat/components/AskFenu';
import { DeadPig } from '@/features/assistant/richChat/illustrations/DeadPig';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { AccessoryButton } from '@/ui/buttons/Button';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage } from '../budgetEnums';
import { budgetQuestions } from '../budgetVisualConstants';
import { DrawerHeader } from './DrawerHeader';

const copy = budgetCopy[BudgetStage.WRONG];

/** What may be wrong with a budget: the assistant takes it from there. */
export default function BudgetSomethingWrongDrawer() {
  const navigation = useStackNavigation();
  const finish = useFinishDrawer();
  // The hook follows the window, so the highest the drawer may get changes with a rotation: 150
  // less than the height, or 650 for a window of 800.
  const { height } = useWindowDimensions();
  // Added as padding inside the scrolled content, so that the last button can be scrolled clear of
  // the bottom inset.
  const { bottom } = useSafeArea();
  // The illustration takes a shared value rather than a number; it begins at 0.
  const scale = useSharedValue(0);
  return (
    <DrawerWrapper maxHeight={height - 150} onClose={finish} contentStyle={styles.drawer}>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
        <DeadPig width={100} initialScaleValue={scale} shadowAsset={ImageName.PIG_SHADOW} />
        <DrawerHeader title={copy.TITLE} subtitle={copy.SUBTITLE} lineHeight={40} />
        <AskFenu items={budgetQuestions} hasOutline hideLabel containerStyle={styles.questions} />
        <Text centered color={rebrandColors.grey}>
          {copy.NONE}
        </Text>
        <AccessoryButton label={copy.CTA} onPress={() => navigation.navigate(Routes.UserFeedbackDrawer)} />
      </ScrollView>
    </DrawerWrapper>
  );
}

/**
 * The horizontal padding moves from the drawer to the content, which lets the scroll view reach
 * both edges. The questions stretch because the centred content would otherwise shrink them to
 * their own width.
 */
const styles = StyleSheet.create({
  drawer: { height: '100%', paddingHorizontal: 0 },
  content: { minHeight: 250, alignItems: 'center', gap: Spacing.S, paddingHorizontal: Spacing.S },
  questions: { alignSelf: 'stretch' },
});
