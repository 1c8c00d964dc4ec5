/*
 * Draws the dashboard card with the total cashback a subscriber has earned. The total comes from
 * the wallet's state and visibility from the subscription flag, and a press logs the interaction
 * before it opens the page of offers. The card fetches nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { FeatureFlag } from '@/config/features';
import { selectTotalCashbackEarned } from '@/features/saving/wallet/walletSelectors';
import { dashboardCopy } from '@/navigation/dashboardCopy';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { DashboardModule } from '@/ui/cards/Card';
import { CardHeader } from '@/ui/cards/CardHeader';
import { Currency } from '@/ui/text/Currency';
import { explicitPrefix } from '@/ui/text/currencyText';
import { getHeadingFontFamily, HeaderWeight } from '@/ui/text/Header';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

const { HEADER, EARNED } = dashboardCopy.CASHBACK_MODULE;

/** What has come back of the user's purchases. */
export default function CashbackModule() {
  const navigation = useStackNavigation();
  // Visibility is handed to the module in place of an early return, so all hooks run on each
  // render. CashbackUpsell tests the same flag the other way round, so the two cards don't show
  // together.
  const isVisible = useIsInFeatureFlag(FeatureFlag.SUBSCRIBED_TO_FENU_PLUS);
  const earned = useAppSelector(selectTotalCashbackEarned);
  const press = () => {
    logEventDeprecated(AnalyticEvents.DASHBOARD_INTERACTION, { action: 'opened_cashback' });
    // With both parameters false the page opens on its overview, and "Done" after a change of
    // shops leads back to that overview instead of closing the page.
    navigation.navigate(Routes.OffersScreen, { editing: false, closeOnSave: false });
  };
  return (
    <DashboardModule isVisible={isVisible} onPress={press}>
      <CardHeader header={HEADER} />
      <View style={styles.panel}>
        <Currency
          amount={earned}
          prefix={explicitPrefix}
          showZeros
          size={56}
          currencyStyles={styles.amount}
        />
        <Text weight={TextWeight.SEMIBOLD} color={rebrandColors.white}>
          {EARNED}
        </Text>
      </View>
    </DashboardModule>
  );
}

/**
 * `marginTop` wins over `margin` in React Native, so the panel sits right under the header and
 * keeps its distance on the other three sides.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    margin: Spacing.S,
    marginTop: 0,
    padding: Spacing.M,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.reallyRed,
  },
  amount: { fontFamily: getHeadingFontFamily(HeaderWeight.BOLD), color: rebrandColors.white },
});
