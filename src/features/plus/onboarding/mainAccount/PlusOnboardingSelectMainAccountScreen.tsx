/*
 * Shows the user's accounts and leads from one of them to the eligibility check. It has three
 * modes: picking an account by hand, leaving the search to the backend, and only connecting
 * another bank. The route parameter and the experiment decide which footer button appears and
 * whether accounts can be selected. The chosen account and the visibility of the waiting card are
 * the only state held here, and the buttons report back through callbacks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { selectMainAccountId } from '@/features/money/accounts/accountSelectors';
import AccountSelectorV2 from '@/features/money/accounts/selector/AccountSelectorV2';
import { connectBank } from '@/features/money/bankConnect/bankConnectSlice';
import { PlaidIntent } from '@/features/money/bankConnect/plaidApi';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { plusOnboardingCopy } from '../plusOnboardingCopy';
import { useExitPlusFlow } from '../useExitPlusFlow';
import { AutomaticButton } from './AutomaticButton';
import { FindingYourIncomeModal } from './FindingYourIncomeModal';
import { SelectionButton } from './SelectionButton';
import { TipBubble } from './TipBubble';

declare module '@/navigation/routes' {
  interface RouteParams {
    PlusOnboardingSelectMainAccountScreen: {
      /** Another bank is to be connected, and nothing chosen. */
      isLinkNewAccountPurpose?: boolean;
    };
  }
}

/**
 * Serves as the key to the copy and as the screen name for the performance measure.
 */
const source = Routes.PlusOnboardingSelectMainAccountScreen;
const copy = plusOnboardingCopy[source];

/** Finds out which account the user's pay comes to. */
export default function PlusOnboardingSelectMainAccountScreen({
  navigation,
  route,
}: ScreenProps<'PlusOnboardingSelectMainAccountScreen'>) {
  // Opening the page without parameters counts as the ordinary purpose, choosing an account.
  const isLinkNewAccountPurpose = route.params?.isLinkNewAccountPurpose ?? false;
  const dispatch = useAppDispatch();
  const exit = useExitPlusFlow();
  // Being in the test switches selection off in the list and brings the automatic button, unless
  // the page was opened only to link another bank.
  const isInAutomaticTest = useIsInMultivariateTest(
    MultivariateTests.AUTO_DEFINE_MAIN_ACCOUNT,
    MultivariateTestBucket.B_SIDE,
  );
  const mainAccountId = useAppSelector(selectMainAccountId);
  const [chosenId, setChosenId] = useState<string>();
  // The user's own choice wins over the stored main account. With nothing chosen and main account
  // 'a', 'a' is selected; after a press on 'b' it stays 'b', even if the stored one changes.
  const selectedAccountId = chosenId ?? mainAccountId;
  // Set by the automatic button when a bank is still connecting, and cleared by the card.
  const [isAskingToWait, setIsAskingToWait] = useState(false);

  // Shared by the footer button and the account list, so both log the same event and start the
  // same connection.
  const connect = () => {
    logEventDeprecated(AnalyticEvents.SA_ACCOUNT_SELECTOR_CONNECT_BANK_PRESSED, {
      hasSelectedAnAccount: Boolean(selectedAccountId),
      isLinkNewAccountPurpose,
    });
    // A route to go to on success is given only when linking another bank was the whole purpose.
    // In the ordinary case it is undefined, as the user still has an account to confirm.
    dispatch(
      connectBank({
        plaidIntent: PlaidIntent.DWOLLA_WALLET,
        onSuccessGoToRoute: isLinkNewAccountPurpose ? Routes.CheckingEligibilityScreen : undefined,
      }),
    );
  };
  const submit = () => {
    // True can be written out here because SelectionButton calls this only when an account id is
    // there.
    logEventDeprecated(AnalyticEvents.SA_SELECT_MAIN_ACCOUNT_SUBMIT, { hasSelectedAnAccount: true });
    // Nothing is saved yet. The drawer gets the id and stores it once the user has confirmed the
    // statements.
    navigation.navigate(Routes.PlusOnboardingSelectMainAccountConfirmationDrawer, { selectedAccountId });
  };
  // Only the close button comes through here. Whoever came to link another bank is taken to the
  // payment options, and everyone else leaves the Plus flow.
  const close = () => {
    if (isLinkNewAccountPurpose) navigation.navigate(Routes.SalaryAdvancePaymentOptionsScreen, {});
    else exit();
  };

  // The card comes after the template so that it is drawn over the whole page, footer included.
  return (
    <>
      <ScreenTemplate
        hasBackButton
        hasCloseButton
        onClose={close}
        performanceMeasure={{ screenName: source, interactive: true }}
        contentContainerStyle={styles.content}
        footerStyle={styles.footer}
        FixedFooter={
          <>
            <TipBubble text={copy.INFO_MESSAGE} />
            {isInAutomaticTest && !isLinkNewAccountPurpose ? (
              <AutomaticButton onStillReading={() => setIsAskingToWait(true)} />
            ) : (
              <SelectionButton
                selectedAccountId={selectedAccountId}
                isLinkNewAccountPurpose={isLinkNewAccountPurpose}
                onConnect={connect}
                onSubmit={submit}
              />
            )}
          </>
        }
      >
        <View style={styles.heading}>
          <Header centered uppercase weight={HeaderWeight.BOLD} size={TextSize.MEDIUM_TITLE}>
            {copy.HEADER}
          </Header>
          <Text centered lineHeight={20} color={rebrandColors.grey}>
            {copy.SUBTITLE}
          </Text>
        </View>
        <AccountSelectorV2
          showAccountDetails
          selectedAccountId={selectedAccountId}
          onSelect={setChosenId}
          onConnectBankPress={connect}
          nonSelectableAccounts={isLinkNewAccountPurpose || isInAutomaticTest}
        />
      </ScreenTemplate>
      <FindingYourIncomeModal isVisible={isAskingToWait} onClose={() => setIsAskingToWait(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  // The last account scrolls clear of the footer.
  content: { gap: Spacing.M, padding: Spacing.S, paddingBottom: 250 },
  heading: { gap: Spacing.XXS },
  footer: {
    position: 'absolute',
    bottom: 0,
    gap: Spacing.XS,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
});
