/*
 * Asks whether the user's pay goes to an account that is not connected yet. Saying yes starts the
 * bank connection, and saying no leads to the screen for users without another account. The
 * connected accounts are listed in between for reference, and the list's own connect press shares
 * the main button's handler. Closing leaves the whole Plus flow through the store.
 */
import { StyleSheet } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import AccountSelectorV2 from '@/features/money/accounts/selector/AccountSelectorV2';
import { connectBank } from '@/features/money/bankConnect/bankConnectSlice';
import { exitPlusFlow } from '@/features/plus/subscription/subscriptionActions';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { eligibilityCopy } from '../eligibilityCopy';

const copy = eligibilityCopy.ShowYourIncomeScreen;

/** No pay was found on the connected accounts: is there another one? */
export default function ShowYourIncomeScreen({ navigation }: ScreenProps<'ShowYourIncomeScreen'>) {
  const dispatch = useAppDispatch();
  const connect = () => {
    logEventDeprecated(AnalyticEvents.SHOW_YOUR_INCOME_SCREEN_CONNECT_BANK_PRESS);
    // This screen does not navigate by itself here. It hands the next route to the bank
    // connection, which is to be used on success, so a failed connection does not lead there.
    dispatch(connectBank({ onSuccessGoToRoute: Routes.WalletSetupLinkBankScreen }));
  };
  // Uses navigate and not replace, so this screen stays in the stack and the user can come back to
  // it from the next one.
  const giveUp = () => {
    logEventDeprecated(AnalyticEvents.SHOW_YOUR_INCOME_SCREEN_I_HAVE_NO_OTHER_ACCOUNT_PRESS);
    navigation.navigate(Routes.IDontHaveAnotherAccountFailure);
  };
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      onClose={() => dispatch(exitPlusFlow())}
      contentContainerStyle={styles.content}
      footerStyle={styles.footer}
      FixedFooter={
        <>
          <Button trackEvent label={copy.PRIMARY_BUTTON} onPress={connect} />
          <SecondaryButton trackEvent label={copy.SECONDARY_BUTTON} onPress={giveUp} />
        </>
      }
    >
      <Header centered weight={HeaderWeight.BOLD} size={52} lineHeight={52}>
        {copy.HEADER}
      </Header>
      <Text centered lineHeight={20} color={rebrandColors.grey}>
        {copy.SUBTITLE}
      </Text>
      <AccountSelectorV2
        showAccountDetails
        nonSelectableAccounts
        isAddAccountButtonHidden
        onConnectBankPress={connect}
      />
      <ErrorBlock hideRightChevron msg={copy.ERROR_MESSAGE} />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.S, padding: Spacing.S },
  footer: { gap: Spacing.XS, padding: Spacing.S, backgroundColor: 'rgba(255, 255, 255, 0.9)' },
});
