/*
 * Shows a closing page with chat messages and a single button, reached from the test side of the
 * budget upsell. The worker that leads here does not refresh the budgets, so the button does it on
 * the way out.
 */
import { StyleSheet } from 'react-native';
import { getBudgets } from '@/features/money/budget/budgetActions';
import { doneInterstitialPositions } from '@/features/money/budget/budgetVisualConstants';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { useAppDispatch } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { InterstitialIntroScreenTemplate } from '@/ui/templates/InterstitialIntroScreenTemplate';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { incomeCopy } from '../incomeCopy';
import { IncomeStage } from '../incomeEnums';

const copy = incomeCopy[IncomeStage.INCOME_DONE];

/** Pay that the budget's drawer had found is confirmed. */
export default function IncomeDoneScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const finish = useFinishDrawer();
  // The work is handed to finish as a callback rather than done directly in the press. Inside it
  // the budgets are requested before the stack is popped to its first page, which puts the fetch
  // under way as the user returns.
  const leave = () =>
    finish(() => {
      dispatch(getBudgets.request());
      navigation.popToTop();
    });
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      style={styles.page}
      FixedFooter={<Button label={copy.BUTTON} onPress={leave} />}
    >
      <InterstitialIntroScreenTemplate
        header={copy.HEADER}
        headerStyle={styles.header}
        chatMessages={[...copy.CHAT_BUBBLES]}
        positions={doneInterstitialPositions}
      />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.greenTint3 },
  header: { color: rebrandColors.black },
});
