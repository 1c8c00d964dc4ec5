/*
 * Lists the ways to add money and sends the user to the page that handles the one they tap. Values
 * from the store decide which rows and banners show, how the recurring row is worded and where a
 * tap leads. The press handlers log first and then navigate; they write nothing to the store
 * themselves. A bank transfer without a usable linked account goes to the page for linking a bank
 * first, and takes along the route of the success page that comes after it.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { selectEligible } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { CreditBuilderCardTopupSource } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import {
  selectCreditBuilderCardBalance,
  selectRecurringPaymentSchedule,
} from '@/features/card/state/cardSelectors';
import { creditBuilderCardCopy } from '@/features/card/state/creditBuilderCardCopy';
import { DD_CASH_ADVANCE_TEMPTATION } from '@/features/directDeposits/state/directDepositConstants';
import { selectDirectDepositStatus } from '@/features/directDeposits/state/directDepositSelectors';
import { directDepositsCopy } from '@/features/directDeposits/state/directDepositsCopy';
import { DirectDepositsStatus } from '@/features/directDeposits/state/directDepositsEnums';
import {
  selectDwollaLinkedAccount,
  selectIsDwollaLinkedAccountDisconnected,
} from '@/features/saving/wallet/walletSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { ListItemSelectableOption } from '@/ui/lists/ListItemSelectableOption';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Currency } from '@/ui/text/Currency';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { CardPageDepositBanner } from '../CardPageDepositBanner';
import { PageHeading } from '../PageHeading';
import { useLeaveWithBlockedCard } from '../useLeaveWithBlockedCard';
import { AdvanceTopupIncentiveBanner } from './AdvanceTopupIncentiveBanner';
import { optionsCopy as copy } from './optionsCopy';

/**
 * Merges this screen's parameters into the shared interface, from which ScreenProps takes their
 * type by the route's name. It exists for the type checker alone.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardAddMoneyOptionsScreen: { previousRoute?: RouteName };
  }
}

/**
 * TITLE is a function that is filled in below, while DESCRIPTION goes to the banner as it is.
 */
const { TITLE, DESCRIPTION } = directDepositsCopy.BANNER_ADD_CASH;
const { CREDIT_BUILDER_CARD_TOP_UP_FOR_HIGHER_SALARY_ADVANCE } = MultivariateTests;

/** The ways in which money gets onto the card. */
export default function AddMoneyOptionsScreen({
  navigation,
  route: { params },
}: ScreenProps<'CreditBuilderCardAddMoneyOptionsScreen'>) {
  useLeaveWithBlockedCard();
  const account = useAppSelector(selectDwollaLinkedAccount);
  // An account can be there and yet be disconnected, so a bank transfer has to check both values.
  const isDisconnected = useAppSelector(selectIsDwollaLinkedAccountDisconnected);
  const schedule = useAppSelector(selectRecurringPaymentSchedule);
  const balance = useAppSelector(selectCreditBuilderCardBalance);
  // Any status other than ACTIVE hides the row for managing direct deposits.
  const hasDirectDeposit = useAppSelector(selectDirectDepositStatus) === DirectDepositsStatus.ACTIVE;
  const canBorrow = useAppSelector(selectEligible);
  const isInTest = useIsInMultivariateTest(
    CREDIT_BUILDER_CARD_TOP_UP_FOR_HIGHER_SALARY_ADVANCE,
    MultivariateTestBucket.B_SIDE,
  );
  // All three must hold. Someone who comes from the salary advance page does not get the banner
  // that speaks of advances, while a missing previousRoute is unequal to that route and so does
  // not hide it.
  const hasIncentive = isInTest && canBorrow && params?.previousRoute !== Routes.PlusSalaryAdvanceScreen;

  // No isBankTransfer is passed here, unlike from the transfer rows, so the choice between bank
  // and card is left open.
  const onIncentivePress = () => {
    logEventDeprecated(CardEvents.CBC_SA_INCENTIVE_BANNER, { action: 'tapped' });
    navigation.navigate(Routes.CreditBuilderCardAddMoneyScreen, sideways);
  };
  const onDirectDepositPress = () => {
    const { CreditBuilderCardAddMoneyOptionsScreen } = Routes;
    // The first call takes the action and the screen and returns a function, which the second call
    // gives the name of what was tapped.
    logActionEvent(
      AnalyticsEventAction.TAPPED,
      CreditBuilderCardAddMoneyOptionsScreen,
    )('manage_direct_deposits');
    navigation.navigate(Routes.DirectDepositEditScreen);
  };
  // With a schedule, the setup page opens at once with that schedule's source; without one, the
  // drawer comes first, where the payment option is picked.
  const onRecurringAmountPress = () => {
    const isEdit = Boolean(schedule);
    logEventDeprecated(CardEvents.RECURRING_AMOUNT_PRESSED, { origin: 'add-cash', isEdit });
    if (schedule) {
      // The setup page puts this parameter before the schedule's own source, so a schedule without
      // a source is shown there as ACH.
      const topupSource = schedule.topupSource || CreditBuilderCardTopupSource.ACH;
      navigation.navigate(Routes.CreditBuilderCardRecurringPaymentSetupScreen, { topupSource });
    } else navigation.navigate(Routes.CreditBuilderCardRecurringTopupPaymentOptionDrawer);
  };
  // Takes the kind and returns the handler: onTransferMoneyPress('bank') runs while rendering, and
  // the inner function runs on the tap.
  const onTransferMoneyPress = (kind: 'bank' | 'card') => () => {
    const isBankTransfer = kind === 'bank';
    // Logged before the branch, so a tap on the bank row counts even if it leads to linking a
    // bank. The account's id is undefined when there is none.
    logEventDeprecated(CardEvents.CBC_ADD_MONEY_OPTIONS, {
      isBankTransfer,
      dwollaLinkedAccount: account?.id,
      isDwollaLinkedAccountDisconnected: isDisconnected,
    });
    // The account matters for 'bank' alone. 'bank' with no account, or with a disconnected one,
    // goes to linking; 'bank' with a connected account opens the money page with isBankTransfer
    // true; 'card' opens it with false, whatever the account.
    if (isBankTransfer && (!account || isDisconnected)) {
      const route = Routes.CreditBuilderCardACHSetupSuccess;
      navigation.navigate(Routes.WalletSetupLinkBankScreen, { ...sideways, route });
    } else navigation.navigate(Routes.CreditBuilderCardAddMoneyScreen, { ...sideways, isBankTransfer });
  };

  // A balance that is not there yet is shown as 0, so the line keeps its place.
  return (
    <ScreenTemplate hasCloseButton contentContainerStyle={styles.content}>
      <PageHeading title={creditBuilderCardCopy.ADD_CASH} />
      <View style={styles.balance}>
        <Text size={15} color={rebrandColors.grey}>
          {copy.TOP_UP.YOUR_AVAILABLE_CREDIT}
        </Text>
        <Currency prefix showZeros amount={balance ?? 0} size={15} />
      </View>
      {hasIncentive && <AdvanceTopupIncentiveBanner onPress={onIncentivePress} />}
      <CardPageDepositBanner
        route={Routes.CreditBuilderCardAddMoneyOptionsScreen}
        title={TITLE(DD_CASH_ADVANCE_TEMPTATION)}
        description={DESCRIPTION}
      />
      {hasDirectDeposit && (
        <ListItemSelectableOption
          testID="active_direct_deposit_item"
          title={copy.MANAGE_DIRECT_DEPOSIT}
          description={copy.MANAGE_DIRECT_DEPOSIT_DESCRIPTION}
          onPress={onDirectDepositPress}
        />
      )}
      <ListItemSelectableOption
        title={copy.RECURRING_AMOUNT(Boolean(schedule))}
        description={copy.RECURRING_AMOUNT_DESCRIPTION}
        highlightLabel={copy.RECURRING_AMOUNT_LABEL}
        onPress={onRecurringAmountPress}
      />
      <ListItemSelectableOption
        title={copy.BANK_TRANSFER}
        description={creditBuilderCardCopy.BANK_TRANSFER_DESCRIPTION}
        onPress={onTransferMoneyPress('bank')}
      />
      <ListItemSelectableOption
        title={copy.CARD_TRANSFER}
        description={creditBuilderCardCopy.CARD_TRANSFER_DESCRIPTION}
        onPress={onTransferMoneyPress('card')}
      />
    </ScreenTemplate>
  );
}

/**
 * The negative margin takes back the gap of the same size: S - S = 0, which puts the balance right
 * under the heading.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.S, padding: Spacing.S },
  balance: { flexDirection: 'row', justifyContent: 'center', marginTop: -Spacing.S },
});
