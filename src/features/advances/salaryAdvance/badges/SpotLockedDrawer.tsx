/*
 * Tells the user that the amount they picked is locked and offers two ways on. The amount on offer
 * is worked out once from the eligibility state and then feeds the button label, the webview query
 * and both events, so they agree. The main button closes the drawer and opens the advance in a
 * webview; the second one goes to the budget screen.
 */
import { StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { WebReferral } from '@/config/enumerations';
import { selectHasSmartBudget } from '@/features/money/budget/smartBudgetSlice';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { referralParam } from '@/utils/referral';
import { EligibleReason } from '../salaryAdvanceEnums';
import { isLoanZeroUser } from '../salaryAdvanceHelpers';
import {
  selectEligibleAmounts,
  selectEligibleReason,
  selectPaidLoanNumber,
  selectUnlockableAmount,
} from '../salaryAdvanceSelectors';
import { StateIcon } from '../tab/StateIcon';
import { advanceBadgesCopy as copy } from './advanceBadgesCopy';

/**
 * Merges this drawer's parameters into the shared route types, which lets ScreenProps type the
 * route by its name.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    SpotLockedDrawer: { selectedAmount?: number };
  }
}

/** Somebody wants more than they can have: what they can have now, and how to come to more. */
export default function SpotLockedDrawer({ navigation, route }: ScreenProps<'SpotLockedDrawer'>) {
  const dispatch = useAppDispatch();
  const finish = useFinishDrawer();
  // Optional at both levels; without an amount the sentence about it is left out and the rest
  // stays.
  const selectedAmount = route.params?.selectedAmount;
  const eligibleAmounts = useAppSelector(selectEligibleAmounts);
  const unlockableAmount = useAppSelector(selectUnlockableAmount);
  const eligibleReason = useAppSelector(selectEligibleReason);
  const loanZeroUser = isLoanZeroUser(useAppSelector(selectPaidLoanNumber));
  const hasBudget = useAppSelector(selectHasSmartBudget);
  const symbol = useAppSelector(selectUserCurrencySymbol);
  // For the level-up reason this is the unlockable amount, otherwise the last eligible one: 25,
  // 50, 75 gives 75. The event reports it as the highest, so this counts on the list being in
  // ascending order. A missing value or an empty list gives 0, which hides the main button.
  const offered =
    (eligibleReason === EligibleReason.LEVEL_UP_CHALLENGE ? unlockableAmount : eligibleAmounts?.at(-1)) ?? 0;

  // Opening the webview is handed to finish as a callback rather than dispatched directly, which
  // leaves its timing to the closing of the drawer. The event is logged outside that callback and
  // doesn't depend on it.
  const getAdvance = () => {
    const query = { amount: offered, ...referralParam(WebReferral.ADVANCE_SPOT_LOCKED_DRAWER) };
    finish(() => dispatch(openWebviewURL({ url: externalLinks(externalURL.SALARY_ADVANCE, false, query) })));
    logEventDeprecated('spot_locked_drawer', {
      action: 'get_advance_now',
      loanZeroUser,
      highestEligibleAmount: offered,
    });
  };
  // Navigates without calling finish, unlike the main button.
  const reviewBudget = () => {
    navigation.navigate(Routes.BudgetBreakdownScreen);
    logEventDeprecated('spot_locked_drawer', { action: 'beta_budget', highestEligibleAmount: offered });
  };

  // Boolean around the selected amount matters: a bare 0 would be rendered as text outside a Text,
  // which React Native rejects. The buttons need a list of eligible amounts, though an empty one
  // is enough for the budget button. The main button also needs an offer above 0.
  return (
    <DrawerWrapper maxHeight={450} onClose={finish}>
      <StateIcon name={SVGName.PADLOCK} iconSize={80} style={styles.icon} />
      <Text centered weight={TextWeight.BOLD} size={TextSize.HEADLINE}>
        {copy.NEED_MORE}
      </Text>
      {Boolean(selectedAmount) && (
        <Text hasRichText centered lineHeight={20} style={styles.explanation}>
          {copy.AMOUNT_LOCKED(selectedAmount!)}
        </Text>
      )}
      {eligibleAmounts && (
        <View style={styles.buttons}>
          {offered > 0 && (
            <Button
              testID="salary_advance_spot_lock_drawer_primary_button"
              label={copy.GET_ADVANCE_NOW(symbol, offered)}
              onPress={getAdvance}
            />
          )}
          <SecondaryButton
            testID="salary_advance_spot_lock_drawer_secondary_button"
            label={hasBudget ? copy.REVIEW_BUDGET : copy.CREATE_BUDGET}
            onPress={reviewBudget}
          />
        </View>
      )}
    </DrawerWrapper>
  );
}

const styles = StyleSheet.create({
  icon: { width: 100, height: 100, borderRadius: 50, marginBottom: Spacing.S },
  explanation: { marginTop: Spacing.XS },
  buttons: { gap: Spacing.XS, marginTop: Spacing.M },
});
