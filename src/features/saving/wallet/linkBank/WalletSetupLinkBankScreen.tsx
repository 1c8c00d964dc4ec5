/*
 * Lets the user choose an account and links it, for one of several journeys told apart by the
 * route parameters. The screen starts from the likeliest account, keeps the choice in local state
 * and passes it to AccountSelector, which reports changes back. Submitting sends the link request
 * together with the route to open on success, then makes the same account the main one. The
 * journey also decides the texts, the terms and the buttons in the header.
 */
import { useState } from 'react';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { cardLinkBankCopy } from '@/features/card/state/linkBankCopy';
import { selectWalletSupportedAccounts } from '@/features/money/accounts/accountSelectors';
import { updateMainAccount } from '@/features/money/accounts/accountsSlice';
import { AccountConnectionStatus } from '@/features/money/accounts/bankRecords';
import { linkBankTestIds } from '@/features/money/accounts/selector/selectorCopy';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { Button } from '@/ui/buttons/Button';
import { FormPage } from '../setUp/FormPage';
import { useWalletLog } from '../setUp/useWalletLog';
import { walletCopy } from '../walletCopy';
import { WalletLogAction, WalletSetupStage } from '../walletEnums';
import { selectDwollaLinkedAccount, selectIsDwollaLinkedAccountDisconnected } from '../walletSelectors';
import { linkBankToDwolla, selectIsWalletLoading } from '../walletSlice';
import { AccountSelector } from './AccountSelector';
import { LinkBankTerms } from './LinkBankTerms';

/**
 * Adds this screen's parameters to the shared RouteParams interface by declaration merging, which
 * is what lets ScreenProps know them by the screen's name.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    WalletSetupLinkBankScreen: {
      /** Where an account is wanted for. Without it, the wallet is being set up. */
      route?: RouteName;
      /**
       * Takes precedence over route when choosing where to go after linking.
       */
      isSalaryAdvanceJourney?: boolean;
    };
  }
}

const copy = walletCopy[WalletSetupStage.LINK_BANK];
/**
 * The element type includes undefined so that includes accepts a missing route, which then counts
 * as not for the card.
 */
const cardRoutes: (RouteName | undefined)[] = [
  Routes.CreditBuilderCardACHSetupSuccess,
  Routes.CreditBuilderCardRecurringPaymentSetupScreen,
];

/** The account that is linked already, or else the first that could be. */
function selectLikeliestAccountId(state: RootState) {
  const linked = selectDwollaLinkedAccount(state);
  // A linked account whose bank is disconnected is passed over in favour of one that works.
  if (linked && !selectIsDwollaLinkedAccountDisconnected(state)) return linked.id;
  // Takes the first in the selector's order that is both linkable and connected. If there is none,
  // the result is undefined and the screen starts without a selection.
  return selectWalletSupportedAccounts(state).find(
    ({ isWalletLinkable, loginDisplayStatus }) =>
      isWalletLinkable && loginDisplayStatus === AccountConnectionStatus.CONNECTED,
  )?.id;
}

/** Chooses the bank account that money comes from: into the wallet, onto the card, or for an advance. */
export default function WalletSetupLinkBankScreen({
  navigation,
  route: { params },
}: ScreenProps<'WalletSetupLinkBankScreen'>) {
  // The screen can be opened with no parameters at all, hence the empty object.
  const { route, isSalaryAdvanceJourney = false } = params ?? {};
  const dispatch = useAppDispatch();
  const { log } = useWalletLog(WalletSetupStage.LINK_BANK);
  const isLoading = useAppSelector(selectIsWalletLoading);
  const likeliestId = useAppSelector(selectLikeliestAccountId);
  // useState reads likeliestId on the first render only. Later changes in the store don't move the
  // selection, so they can't override what the user picked.
  const [accountId, setAccountId] = useState(likeliestId);

  // Without any parameters only isForWallet is true. Coming from WalletSettingsScreen,
  // isForSettings and isForWallet both are, as settings still concern the wallet. A card route
  // turns isForWallet off.
  const isForCard = cardRoutes.includes(route);
  const isForSettings = route === Routes.WalletSettingsScreen;
  const isForWallet = !isForCard && !isSalaryAdvanceJourney;

  const goBack = () => {
    // Records whether a request was still running when the user left.
    logEventDeprecated(AnalyticEvents.CONNECT_BANK_SCREEN_PRESS_BACK, { isLoading });
    navigation.goBack();
  };
  const submit = () => {
    // Logged before the check below, so an attempt without an account is recorded too.
    log(WalletLogAction.SUBMIT, { selectedAccountId: accountId });
    // The button is already disabled without an account; this also narrows the type to a string
    // for the requests.
    if (!accountId) return;
    // With isSalaryAdvanceJourney the next screen is CheckingEligibilityScreen whatever the route
    // says. Otherwise it is the given route, or WalletSetupFinishScreen when there is none. Only
    // the card routes set noWalletRequirement.
    dispatch(
      linkBankToDwolla.request({
        accountId,
        onSuccessGoToRoute: isSalaryAdvanceJourney
          ? Routes.CheckingEligibilityScreen
          : (route ?? Routes.WalletSetupFinishScreen),
        noWalletRequirement: isForCard,
        isSalaryAdvanceJourney,
      }),
    );
    // Sent right after the link request without waiting for its outcome.
    dispatch(updateMainAccount.request({ id: accountId }));
  };

  // From settings there is a back button and no close button. For CreditBuilderCardACHSetupSuccess
  // there are both, and for other routes only the close button. The low-balance notice is asked
  // for only where the money goes into the wallet.
  return (
    <FormPage
      hasCloseButton={!isForSettings}
      hasBackButton={isForSettings || route === Routes.CreditBuilderCardACHSetupSuccess}
      onBack={goBack}
      heading={copy.HEADER(isSalaryAdvanceJourney)}
      subheading={
        isForCard ? cardLinkBankCopy.SUBTITLE : copy.SUBHEADER_MULTIPLE_ACCOUNTS(isSalaryAdvanceJourney)
      }
      subheadingTestID={linkBankTestIds.subtitle}
      FixedFooter={
        <Button
          label={copy.BUTTON}
          disabled={isLoading || !accountId}
          isLoading={isLoading}
          onPress={submit}
        />
      }
    >
      <AccountSelector
        selectedAccountId={accountId}
        onSelect={setAccountId}
        showLowBalanceMessage={isForWallet}
        hideConnectBank={isSalaryAdvanceJourney}
        strings={{ NO_ACCOUNTS: copy.NO_ACCOUNTS }}
      />
      <LinkBankTerms isForCard={isForCard} />
    </FormPage>
  );
}
