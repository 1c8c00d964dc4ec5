/*
 * Ties each route name of card management to a function that imports its screen, so a screen's
 * module is asked for when that function is called and not when this table is read. A loader must
 * resolve to a module whose `default` is the component; where one file holds several screens under
 * their own names, the loader wraps the wanted one as `default`. Only the manage screen passes
 * through `withSections`, which gets the names of two banners beside the loader. The keys match
 * the names used with `Routes` and in `RouteParams`, so a renamed key has to be renamed there too.
 */
import type { Feature } from '@/navigation/feature';
import { withSections } from '@/navigation/joinedFeatures';

/** What a holder does with the card, all but putting money on it. */
export const cardManage: Feature = {
  screens: {
    CreditBuilderCardManageScreen: withSections(
      () => import('./ManageScreen'),
      ['DirectDepositKycBanner', 'DirectDepositPendingBanner'],
    ),

    // What takes the passcode, and how it ends
    CreditBuilderCardActionWithPasscodeScreen: () => import('./passcode/ActionWithPasscodeScreen'),
    // `PasscodeRedirects` has no default export, so the named component is handed over as one. It
    // draws nothing and puts the passcode screen above in its own place, with `CARD_DETAILS` as
    // the action.
    CreditBuilderCardCardNumberScreen: () =>
      import('./passcode/PasscodeRedirects').then(({ CardNumberScreen }) => ({ default: CardNumberScreen })),
    // The same file and the same redirect, this time with `ACTIVATE_CARD`.
    CreditBuilderCardActivateCardScreen: () =>
      import('./passcode/PasscodeRedirects').then(({ ActivateCardScreen }) => ({
        default: ActivateCardScreen,
      })),
    CreditBuilderCardSetPinScreen: () =>
      import('./passcode/PasscodeRedirects').then(({ SetPinScreen }) => ({ default: SetPinScreen })),
    CreditBuilderCardChangePinScreen: () =>
      import('./passcode/PasscodeRedirects').then(({ ChangePinScreen }) => ({ default: ChangePinScreen })),
    CreditBuilderCardActivateCardSuccessScreen: () => import('./activation/ActivationSuccessScreen'),
    CreditBuilderCardActivateCardFailureScreen: () => import('./activation/ActivationFailureScreen'),
    // This loader and the next import the same module, which is evaluated once however often it is
    // imported; they differ only in the component they pick.
    CreditBuilderCardSetPinSuccessScreen: () =>
      import('./activation/PinResults').then(({ SetPinSuccessScreen }) => ({ default: SetPinSuccessScreen })),
    CreditBuilderCardChangePinSuccessScreen: () =>
      import('./activation/PinResults').then(({ ChangePinSuccessScreen }) => ({
        default: ChangePinSuccessScreen,
      })),
    CreditBuilderCardUnfreezeScreen: () => import('./passcode/UnfreezeScreen'),

    // Another passcode
    CreditBuilderCardPasscodeResetScreen: () => import('./passcode/PasscodeResetScreen'),
    CreditBuilderCardPasscodeResetSentScreen: () => import('./passcode/PasscodeResetSentScreen'),
    CreditBuilderCardPasscodeChangeScreen: () => import('./passcode/PasscodeChangeScreen'),
    // Success leads on to the spend screen, failure back to the reset screen above, where another
    // link can be asked for.
    CreditBuilderCardPasscodeChangeSuccessScreen: () =>
      import('./passcode/PasscodeChangeResults').then(({ PasscodeChangeSuccessScreen }) => ({
        default: PasscodeChangeSuccessScreen,
      })),
    CreditBuilderCardPasscodeChangeFailureScreen: () =>
      import('./passcode/PasscodeChangeResults').then(({ PasscodeChangeFailureScreen }) => ({
        default: PasscodeChangeFailureScreen,
      })),

    // Another card
    CreditBuilderCardReasonForReplacementCardScreen: () =>
      import('./replacement/ReasonForReplacementCardScreen'),
    // Some keys end in `Screen` and some do not. A route is known by its key and not by the name
    // of the file behind it, so the spelling has to stay as it is.
    CreditBuilderCardBlockCard: () => import('./replacement/BlockYourCardScreen'),
    CreditBuilderCardConfirmAndPayScreen: () => import('./replacement/ConfirmAndPayScreen'),
    CreditBuilderCardConfirmShippingAddress: () => import('./replacement/ConfirmShippingAddressScreen'),
    CreditBuilderCardBlocked: () => import('./replacement/CardBlocked'),
    CreditBuilderCardNewCard: () => import('./replacement/NewCardScreen'),
    CreditBuilderCardOrderNewCardSuccess: () => import('./replacement/OrderNewCardSuccessScreen'),

    // The phone's wallet
    CreditBuilderCardWalletInstructions: () => import('./phoneWallet/WalletInstructionsScreen'),
    CreditBuilderCardAddCardToWalletScreen: () => import('./phoneWallet/AddCardToWalletScreen'),
    CreditBuilderCardAddCardToWalletRequiresActivationScreen: () =>
      import('./phoneWallet/AddCardToWalletRequiresActivationScreen'),
    CreditBuilderCardAddCardToWalletAlreadyAddedScreen: () =>
      import('./phoneWallet/AddCardToWalletAlreadyAddedScreen'),
    CreditBuilderCardAddCardToWalletSuccessScreen: () => import('./phoneWallet/AddCardToWalletSuccessScreen'),
    // The file's name has `Generic` in it and the key has not; the key is the one to navigate by.
    CreditBuilderCardAddCardToWalletErrorScreen: () =>
      import('./phoneWallet/AddCardToWalletGenericErrorScreen'),
    CreditBuilderCardChooseOtpMethodScreen: () => import('./phoneWallet/ChooseOtpMethodScreen'),
    CreditBuilderCardVerifyOtpCodeScreen: () => import('./phoneWallet/VerifyOtpCodeScreen'),

    // Statements
    CreditBuilderCardAutopaymentsScreen: () => import('./statements/AutopaymentsScreen'),
    CreditBuilderCardAutopaymentsSurveyScreen: () => import('./statements/AutopaymentsSurveyScreen'),
    CreditBuilderCardCurrentStatementScreen: () => import('./statements/CurrentStatementScreen'),
    CreditBuilderCardStatementPaidScreen: () => import('./statements/StatementPaidScreen'),
  },
};
