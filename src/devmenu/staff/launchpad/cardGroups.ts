import { FlowIntent, I2CPushCardOtpChannel } from '@/config/enumerations';
import { RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import { Routes } from '@/navigation/routes';
import { formatDate, US_DOB_DATE_FORMAT } from '@/utils/dates';
import { type LaunchpadGroup, leadsTo, opens } from './launcher';
import { launchpadCopy as copy } from './launchpadCopy';

/** The credit-builder card, from its sign-up to its end. */
export const cardGroups: LaunchpadGroup[] = [
  [
    copy.CBC,
    [copy.CBC_SIGN_UP, opens(Routes.CreditBuilderCardOnboardingChecklistScreen, {})],
    [copy.CBC_SIGN_UP_AFFORDABILITY_SCREEN, opens(Routes.CreditBuilderCardOnboardingAffordabilityScreen)],
    [copy.CBC_SIGN_UP_ADD_DETAILS, opens(Routes.CreditBuilderCardOnboardingPersonalDetailsScreen)],
    [
      copy.CBC_SIGN_UP_KYC,
      opens(Routes.KYCVerificationChecklistScreen, {
        flow: FlowIntent.CREDIT_BUILDER_CARD,
        stage: RegistrationFlowStageName.KYC_CHECK,
      }),
    ],
    [
      copy.CBC_SIGN_UP_KYC_EMAIL,
      opens(Routes.VerifyEmailAddressScreen, { onSuccessGoToRoute: Routes.KYCVerificationChecklistScreen }),
    ],
    [
      copy.CBC_SIGN_UP_KYC_PHONE,
      opens(Routes.VerifyPhoneNumberScreen, { onSuccessGoToRoute: Routes.KYCVerificationChecklistScreen }),
    ],
    [
      copy.CBC_SIGN_UP_KYC_SSN,
      opens(Routes.VerifySSNScreen, { onSuccessGoToRoute: Routes.PawGateLaunchpad }),
    ],
    [
      copy.CBC_SIGN_UP_RECURRING_TOPUP_AMOUNT_SCREEN,
      opens(Routes.CreditBuilderCardOnboardingRecurringTopupAmountScreen),
    ],
    [copy.CBC_SIGN_UP_PAYMENT, opens(Routes.CreditBuilderCardOnboardingAddSubscriptionCardScreen, {})],
    [copy.CBC_SIGN_UP_PASSCODE, opens(Routes.CreditBuilderCardOnboardingPasscodeScreen)],
    [copy.CBC_SIGN_UP_SUBSCRIBE, opens(Routes.CreditBuilderCardOnboardingSubscribeScreen)],
    [copy.CBC_SIGN_UP_SETUP_CARD, opens(Routes.CreditBuilderCardOnboardingSetupCardIntroScreen, {})],
    [copy.CBC_SIGN_UP_SETUP_CARD_SUCCESS, opens(Routes.CreditBuilderCardOnboardingSetupCardSuccessScreen)],
    [
      copy.CBC_SIGN_UP_SETUP_CARD_SUCCESS_V2,
      opens(Routes.CreditBuilderCardOnboardingSetupCardSuccessScreenV2, {
        incentiveValue: 20,
        hasNativeWallet: false,
      }),
    ],
    [copy.CBC_ACTIVATE_SUCCESS, opens(Routes.CreditBuilderCardActivateCardSuccessScreen)],
    [copy.CBC_SOME_QUESTIONS, opens(Routes.CreditBuilderSomeQuestionsModal)],
    [copy.CBC_TUTORIAL_MODAL, leadsTo(Routes.SpendScreen, { openCreditBuilderTutorialModal: true })],
    [copy.CBC_INTERSTITIAL_MODAL, opens(Routes.CreditBuilderAdvertModal)],
    [copy.CBC_MANAGE, opens(Routes.CreditBuilderCardManageScreen)],
    [copy.CBC_MANAGE_REPLACE_CARD, opens(Routes.CreditBuilderCardReasonForReplacementCardScreen)],
    [
      copy.GROCERY_SPEND_CHALLENGE_EXPLAINER,
      opens(Routes.GrocerySpendChallengeExplainerScreen, {
        endDate: formatDate('2023-02-27', US_DOB_DATE_FORMAT),
        transitionDirection: 'vertical',
      }),
    ],
  ],
  [
    copy.CBC_OFFBOARDING,
    [copy.CBC_OFFBOARDING_ARE_YOU_SURE, opens(Routes.CreditBuilderCardOffboardingAreYouSureScreen)],
    [copy.CBC_OFFBOARDING_CHECKLIST_SCREEN, opens(Routes.CreditBuilderCardOffboardingChecklistScreen)],
    [copy.CBC_OFFBOARDING_CHOOSE_ACCOUNT, opens(Routes.CreditBuilderCardOffboardingChooseAccountScreen)],
    [copy.CBC_OFFBOARDING_INFO_DRAWER, opens(Routes.CreditBuilderCardOffboardingInfoDrawer)],
    [copy.CBC_OFFBOARDING_SUCCESS, opens(Routes.CreditBuilderCardOffboardingClosureSuccessScreen)],
    [copy.CBC_OFFBOARDING_REVIEW, opens(Routes.CreditBuilderCardOffboardingReviewScreen)],
  ],
  [
    copy.CBC_ADD_TO_WALLET,
    [copy.CBC_ADD_TO_WALLET, opens(Routes.CreditBuilderCardAddCardToWalletScreen)],
    [
      copy.CBC_ADD_TO_WALLET_CHOOSE_VERIFICATION,
      opens(Routes.CreditBuilderCardChooseOtpMethodScreen, { authToken: '123', cardRefNumber: '123' }),
    ],
    [copy.CBC_ADD_TO_WALLET_GENERIC_ERROR, opens(Routes.CreditBuilderCardAddCardToWalletErrorScreen)],
    [copy.CBC_ADD_TO_WALLET_SUCCESS, opens(Routes.CreditBuilderCardAddCardToWalletSuccessScreen)],
    [
      copy.CBC_ADD_TO_WALLET_REQUIRES_ACTIVATION,
      opens(Routes.CreditBuilderCardAddCardToWalletRequiresActivationScreen),
    ],
    [
      copy.CBC_ADD_TO_WALLET_ENTER_VERIFICATION,
      opens(Routes.CreditBuilderCardVerifyOtpCodeScreen, {
        maskedOtpChannel: 'robin@example.com',
        otpMethod: I2CPushCardOtpChannel.EMAIL,
      }),
    ],
  ],
];
