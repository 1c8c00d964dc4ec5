/*
 * Shows the card of settings, whose rows lead either to screens of the app or to web pages. Which
 * rows appear depends on the credit builder card and on the subscription. The row for the
 * subscription is always there, but its press differs: subscribers get the page of their
 * subscription, others go through useSubscribeRedirect, which picks one of three ways to sign up.
 */
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { WebReferral } from '@/config/enumerations';
import { FeatureFlag } from '@/config/features';
import { PlusOnboardingChecklistEntryEvents } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import { selectSalaryAdvanceHistory } from '@/features/advances/salaryAdvance/salaryAdvanceSlice';
import { selectHasCreditBuilderCard } from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { useOnWebviewLinkPress } from '@/notices/useOnWebviewLinkPress';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { LineIconName } from '@/ui/icons/LineIconName';
import { referralParam } from '@/utils/referral';
import { selectIsUKUser } from '../userSlice';
import { ProfileLink } from './ProfileLink';
import { profileCopy } from './profileCopy';
import { SettingsCard } from './SettingsCard';
import { askToSignUp } from './UpgradeBanner';

export function ManageSettings() {
  const { navigate } = useStackNavigation();
  const openPage = useOnWebviewLinkPress();
  const hasCard = useAppSelector(selectHasCreditBuilderCard);
  const isSubscribed = useIsInFeatureFlag(FeatureFlag.SUBSCRIBED_TO_FENU_PLUS);
  // Called for subscribers too, though they never use the result, because hooks must run on every
  // render.
  const subscribe = useSubscribeRedirect();
  // Gives back a handler instead of navigating at once; called directly in the markup, navigate
  // would run during the render.
  const open = (route: RouteName) => () => navigate(route);
  // The referral tells the page that the visit came from the profile. The page for new subscribers
  // carries a different one, so the two can be told apart.
  const methodsPage = externalLinks(
    externalURL.PAYMENT_METHODS,
    false,
    referralParam(WebReferral.PROFILE_SCREEN),
  );
  return (
    <SettingsCard header={profileCopy.MANAGE_SETTINGS}>
      <ProfileLink
        label={profileCopy.PROFILE_LABEL}
        iconName={LineIconName.USER_PROFILE}
        onPress={open(Routes.EditUserScreen)}
      />
      {hasCard && (
        <ProfileLink
          label={profileCopy.MANAGE_CARD}
          iconName={LineIconName.CARD}
          onPress={open(Routes.CreditBuilderCardManageScreen)}
        />
      )}
      <ProfileLink
        label={profileCopy.SECURITY_LABEL}
        iconName={LineIconName.PADLOCK_LOCKED}
        onPress={open(Routes.SecurityScreen)}
      />
      <ProfileLink
        label={profileCopy.ACCOUNTS_LABEL}
        iconName={LineIconName.BANK}
        onPress={open(Routes.AccountsScreen)}
      />
      <ProfileLink
        label={profileCopy.NOTIFICATIONS_LABEL}
        iconName={LineIconName.CHAT_BUBBLE_WARNING}
        onPress={openPage(externalLinks(externalURL.NOTIFICATIONS), profileCopy.NOTIFICATIONS_LABEL)}
      />
      {isSubscribed && (
        <ProfileLink
          label={profileCopy.PAYMENT_METHODS}
          iconName={LineIconName.DOLLAR}
          onPress={openPage(methodsPage)}
        />
      )}
      <ProfileLink
        label={profileCopy.SUBSCRIPTION}
        iconName={LineIconName.STAR}
        onPress={isSubscribed ? openPage(externalLinks(externalURL.SUBSCRIPTION)) : subscribe}
      />
    </SettingsCard>
  );
}

/** Whoever has never had an advance is led through the app's own sign-up for the paid plan, where there is one. */
function useSubscribeRedirect() {
  const dispatch = useAppDispatch();
  const { navigate } = useStackNavigation();
  const isUKUser = useAppSelector(selectIsUKUser);
  const openPage = useOnWebviewLinkPress();
  // Goes by the length of the history alone, so a list that is empty for whatever reason counts as
  // no advance.
  const hasNoPreviousLoans = useAppSelector(selectSalaryAdvanceHistory).length === 0;
  const referral = referralParam(WebReferral.PLUS_UPSELL_PROFILE_MENU);
  // Only a handler is made here; the page opens when the function returned below calls it.
  const openSubscribePage = openPage(
    externalLinks(externalURL.SUBSCRIBE, false, referral),
    profileCopy.SUBSCRIPTION,
  );
  return () => {
    // Must come first: UK users get the request to sign up that the upgrade banner uses, and
    // neither the event below nor the checklist applies to them.
    if (isUKUser) return dispatch(askToSignUp);
    // Logged before the ways part, so it counts both outcomes, and hasNoPreviousLoans tells which
    // one followed: true for the checklist, false for the web page.
    logEventDeprecated('open_salary_advance_onboarding', {
      hasNoPreviousLoans,
      ref: 'profile_settings_subscribe',
    });
    if (!hasNoPreviousLoans) return openSubscribePage();
    const event = PlusOnboardingChecklistEntryEvents.PROFILE_FENU_PLUS_PROFILE_PRESS;
    // The entry point hands the checklist the screen and the press it was reached from.
    navigate(Routes.PlusOnboardingChecklistScreen, {
      entryPoint: { from: Routes.ProfileSettingsModal, event },
    });
  };
}
