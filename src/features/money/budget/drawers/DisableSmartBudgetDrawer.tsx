/*
 * Asks the user to confirm the removal of a smart budget, under a waving hand. The button sends
 * the request to delete it, logs the upgrade and opens the budget breakdown. The loading state in
 * the button comes from the smart budget slice, while closing the drawer goes through the wrapper.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { Button } from '@/ui/buttons/Button';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { budgetCopy } from '../budgetCopy';
import { deleteSmartBudget, selectIsLoading } from '../smartBudgetSlice';

const turned = (degrees: number) => ({ transform: [{ rotate: `${degrees}deg` }] });
/**
 * It starts and ends upright, so the loop repeats without a jump. Each quarter covers 15 degrees:
 * up to 15, back through 0 to -15 over the middle half, then to 0 again. It is built once outside
 * the component, so renders pass the same object.
 */
const swing: Motion = {
  keyframes: { '0%': turned(0), '25%': turned(15), '75%': turned(-15), '100%': turned(0) },
  duration: 1000,
  easing: 'ease-out',
  isLoop: true,
};

/** Gives up a budget of the older kind for the one of the Budget tab. */
export default function DisableSmartBudgetDrawer() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const finish = useFinishDrawer();
  const { bottom } = useSafeArea();
  // The button is disabled while the slice is loading, which keeps a second press from sending
  // another request.
  const isLoading = useAppSelector(selectIsLoading);
  const upgrade = () => {
    // Only sends the request: the lines below run at once and don't wait for the outcome, so the
    // breakdown may open before the old budget is gone.
    dispatch(deleteSmartBudget.request());
    logEventDeprecated(AnalyticEvents.BUDGET_UPGRADE);
    // Leaves by navigating; finish is only called when the wrapper closes.
    navigation.navigate(Routes.BudgetBreakdownScreen);
  };
  return (
    <DrawerWrapper
      maxHeight={400}
      onClose={finish}
      contentStyle={[styles.content, { paddingBottom: bottom }]}
    >
      <View style={styles.words}>
        <Header centered uppercase size={TextSize.LARGE_TITLE} weight={HeaderWeight.BOLD}>
          {budgetCopy.REMOVE_DRAWER_HEADER}
        </Header>
        <Text centered size={TextSize.BODY}>
          {budgetCopy.REMOVE_DRAWER_TEXT}
        </Text>
        <Clip aria-hidden motion={swing}>
          <Image name={ImageName.HAND_WAVE} width={103} height={110} />
        </Clip>
      </View>
      <Button
        label={budgetCopy.REMOVE_DRAWER_CTA}
        onPress={upgrade}
        isLoading={isLoading}
        disabled={isLoading}
      />
    </DrawerWrapper>
  );
}

/**
 * The button is pushed to the bottom edge, and the words stay at the top.
 */
const styles = StyleSheet.create({
  content: { minHeight: '100%', justifyContent: 'space-between' },
  words: { alignItems: 'center', gap: Spacing.S },
});
