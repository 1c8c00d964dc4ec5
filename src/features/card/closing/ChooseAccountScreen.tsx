/*
 * Lets the holder pick the bank account that receives the remaining money. The pick stays in local
 * state until the footer button writes it to the store and marks the transfer step complete; back
 * and the cross drop it. Button, back and cross all land on the checklist, which reads the new
 * status from the store. Connecting a bank can be started here too, but doesn't count as a choice.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { setOffboardingChecklistItem, setOffboardingPlaidAccountId } from '@/features/card/state/cardActions';
import { CreditBuilderCardOffboardingItem } from '@/features/card/state/cardEnums';
import AccountSelectorV2 from '@/features/money/accounts/selector/AccountSelectorV2';
import { connectBank } from '@/features/money/bankConnect/bankConnectSlice';
import { PlaidIntent } from '@/features/money/bankConnect/plaidApi';
import { useBackAs, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { ChecklistItemStatus } from '@/ui/cards/checklist';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { creditBuilderCardOffboardingCopy } from './creditBuilderCardOffboardingCopy';

const route = Routes.CreditBuilderCardOffboardingChooseAccountScreen;
const copy = creditBuilderCardOffboardingCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** Where what is left on the card goes. Only the button keeps the choice. */
export default function ChooseAccountScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Starts out undefined on each mount, even if an account was stored earlier: the stored id isn't
  // read here, so the button waits for a fresh pick.
  const [selectedAccountId, select] = useState<string>();

  // Takes the name to log and returns the handler, so that back and the cross share one path and
  // differ only in the log. Once the screen has lost focus, further taps do nothing.
  const leave = (component: string) => () => {
    if (!navigation.isFocused()) return;
    logTap(component);
    navigation.navigate(Routes.CreditBuilderCardOffboardingChecklistScreen);
  };
  useBackAs(leave('back_btn'));
  const choose = () => {
    // The button is disabled without a pick, but the check also narrows the id to a string for the
    // dispatch below.
    if (!selectedAccountId || !navigation.isFocused()) return;
    logTap('primary_cta');
    // The id goes in before the step is marked, so the store doesn't show this transfer as
    // complete while its account is still missing.
    dispatch(setOffboardingPlaidAccountId(selectedAccountId));
    dispatch(
      setOffboardingChecklistItem({
        key: CreditBuilderCardOffboardingItem.TRANSFER_BALANCE,
        value: ChecklistItemStatus.COMPLETE,
      }),
    );
    navigation.navigate(Routes.CreditBuilderCardOffboardingChecklistScreen);
  };
  const connect = () => {
    // Boolean keeps the account id out of the log: only whether something had been picked is sent.
    logTap('connect_bank_link', { hasSelectedAnAccount: Boolean(selectedAccountId) });
    dispatch(connectBank({ plaidIntent: PlaidIntent.DWOLLA_WALLET }));
  };

  return (
    <ScreenTemplate
      hasBackButton
      onBack={leave('back_btn')}
      hasCloseButton
      onClose={leave('close_btn')}
      contentContainerStyle={styles.content}
      fixedFooterShadow
      footerStyle={styles.footer}
      FixedFooter={
        <>
          <Header uppercase size={TextSize.SMALL_TITLE} weight={HeaderWeight.BOLD}>
            {copy.READ_FINE_PRINT}
          </Header>
          <Text size={TextSize.FOOTNOTE} lineHeight={16}>
            {copy.FINE_PRINT}
          </Text>
          <Button label={copy.CTA} disabled={!selectedAccountId} onPress={choose} />
        </>
      }
    >
      <Header centered uppercase size={TextSize.LARGE_TITLE} lineHeight={52} weight={HeaderWeight.BOLD}>
        {copy.HEADER}
      </Header>
      <Text centered>{copy.SUBTITLE}</Text>
      <AccountSelectorV2
        isCbcOffboarding
        showAccountDetails
        noAccountsText={copy.NO_ACCOUNTS}
        selectedAccountId={selectedAccountId}
        onSelect={select}
        onConnectBankPress={connect}
        style={styles.accounts}
      />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { padding: Spacing.S },
  accounts: { marginTop: Spacing.M },
  footer: { gap: Spacing.XXS },
});
