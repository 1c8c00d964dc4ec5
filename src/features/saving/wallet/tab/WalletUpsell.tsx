/*
 * Shows a card with the next thing to do before saving works, and leads there on a press. Until
 * there is an active and verified wallet, the verification status picks the text; after that the
 * goal, the stashtip and the transactions do, once they are fetched. Without a text, or during the
 * UK offboarding, the card is hidden. The press handler decides from the same values as the text,
 * so a change to one of them usually needs the same change in the other.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureAccess, FeatureFlag } from '@/config/features';
import {
  getAutoSaveRules,
  getSavingsGoals,
  selectEnabledAutoSaveRulesCount,
  selectSavingsGoal,
} from '@/features/saving/savings/savingsSlice';
import { dashboardCopy } from '@/navigation/dashboardCopy';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInFeatureFlag, useIsInMultivariateTest } from '@/state/featureHooks';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { openIntercom } from '@/state/shared/actions';
import { selectCanUseFeature } from '@/state/shared/selectors';
import { DashboardModule } from '@/ui/cards/Card';
import { CardHeader } from '@/ui/cards/CardHeader';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';
import { DwollaVerificationStatus } from '../walletEnums';
import {
  getWalletTransactions,
  openWalletOnboarding,
  selectDwollaVerificationStatus,
  selectHasWalletTransactions,
  selectUserHasActiveWallet,
} from '../walletSlice';
import { dwollaVerificationStatusText, getWalletStatusText } from '../walletStatusText';

/** The one next step towards saving. */
export function WalletUpsell() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const isUkOffboarding = useIsInFeatureFlag(FeatureFlag.UK_OFFBOARDING);
  const isInInterestTest = useIsInMultivariateTest(
    MultivariateTests.SAVINGS_INTEREST,
    MultivariateTestBucket.B_SIDE,
  );
  const status = useAppSelector(selectDwollaVerificationStatus);
  const hasWallet = useAppSelector(selectUserHasActiveWallet);
  // Whoever can't have goals saves without one.
  const canHaveGoal = useAppSelector(state => selectCanUseFeature(state, FeatureAccess.GOALS));
  // Without access to goals this is true, which skips the goal step: the press then goes on to the
  // stashtip or the deposit instead of to the goal modal.
  const hasGoal = useAppSelector(state => !canHaveGoal || Boolean(selectSavingsGoal(state)));
  const hasStashtip = useAppSelector(state => selectEnabledAutoSaveRulesCount(state) > 0);
  const hasTransaction = useAppSelector(selectHasWalletTransactions);
  // What has not been fetched may be there all the same: nobody is asked to do it again.
  const { state } = useFetch([
    ...(canHaveGoal ? [getSavingsGoals.request()] : []),
    getAutoSaveRules.request(),
    getWalletTransactions.request(),
  ]);

  // Both halves are needed. Somebody who is VERIFIED but has no active wallet is not ready: they
  // get the text of their status, and a press opens the onboarding.
  const isReady = hasWallet && status === DwollaVerificationStatus.VERIFIED;
  // While the fetch is loading or has failed this is undefined, which hides the card from whoever
  // has a ready wallet. Otherwise an empty store would look like a missing goal or stashtip.
  const next = state === 'fetched' ? getWalletStatusText(hasGoal, hasStashtip, hasTransaction) : undefined;
  // A status that is not known yet gives no text, and so no card.
  const statusText = isReady ? next : status && dwollaVerificationStatusText(isInInterestTest)[status];

  const press = () => {
    // Logged before the branches, so a press that leads nowhere, as with SUBMITTED, is counted
    // too.
    logEvent({
      route: Routes.SaveScreen,
      component: 'WalletUpsellCard',
      extra: {
        isInSavingsInterestTestBSide: isInInterestTest,
        hasWallet,
        dwollaVerificationStatus: status,
        statusText,
      },
    });
    // The first missing step wins: with a goal but no stashtip the press opens the rules, and with
    // both it opens the deposit. `hasTransaction` is not asked here; it only has a say in the
    // text. Without a ready wallet, SUSPENDED opens the support chat, SUBMITTED does nothing and
    // the other statuses open the onboarding.
    if (isReady) {
      if (!hasGoal) navigation.navigate(Routes.SelectGoalModal);
      else if (!hasStashtip) navigation.navigate(Routes.EditAutoSaveRulesModal);
      else navigation.navigate(Routes.WalletInaugurationDepositScreen);
    } else if (status === DwollaVerificationStatus.SUSPENDED) {
      logEventDeprecated(AnalyticEvents.DASHBOARD_INTERACTION, { action: 'opened_intercom' });
      dispatch(openIntercom());
    } else if (status !== DwollaVerificationStatus.SUBMITTED) dispatch(openWalletOnboarding());
  };

  // Hidden by a prop and not by an early return: the hooks above, with their fetch, run for a
  // hidden card as well.
  return (
    <DashboardModule
      isVisible={Boolean(statusText) && !isUkOffboarding}
      testID={TestIds.WALLET_UPSELL}
      onPress={press}
    >
      <CardHeader header={dashboardCopy.WALLET_UPSELL.HEADER} />
      <View style={styles.panel}>
        <Header
          uppercase
          centered
          size={44}
          lineHeight={42}
          weight={HeaderWeight.BOLD}
          color={rebrandColors.white}
          style={styles.title}
        >
          {statusText?.title}
        </Header>
        <View style={styles.strip}>
          <Text centered lineHeight={16} weight={TextWeight.SEMIBOLD} color={rebrandColors.white}>
            {statusText?.subtitle}
          </Text>
        </View>
      </View>
    </DashboardModule>
  );
}

/**
 * `overflow: 'hidden'` clips the square corners of the strip to the rounded ones of the panel.
 */
const styles = StyleSheet.create({
  panel: {
    margin: Spacing.S,
    marginTop: 0,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.blue,
    overflow: 'hidden',
  },
  title: { paddingHorizontal: Spacing.S, paddingVertical: Spacing.L },
  strip: { padding: Spacing.S, backgroundColor: rebrandColors.blueTint1 },
});
