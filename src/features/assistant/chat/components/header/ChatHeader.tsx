/*
 * Decides which buttons the chat's header shows, from experiments, feature access and the store.
 * The middle is either the themed avatar or the logo, and only the logo handles its presses here.
 * The profile button is the one part without a condition. The result is a bare fragment, so
 * arranging the parts is left to the parent.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { AVATAR_MODES } from '@/config/enumerations';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureAccess } from '@/config/features';
import { selectHasAvailableStories, selectHasUnseenStories } from '@/features/assistant/stories/storiesSlice';
import {
  hasUnseenNotificationCenterItems,
  selectShowNotificationCenter,
} from '@/features/shell/notifications/center/notificationsCenterSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useCanSeeFeature, useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { selectAvatarMode, selectUsedRouteDropdown } from '@/state/shared/selectors';
import { FenuLogo } from '@/ui/pictures/FenuLogo';
import { ConnectedChatAvatar } from '../avatar/ConnectedChatAvatar';
import { OpenNotificationCenterButton, OpenProfile, OpenReferralsButton } from './HeaderButtons';

/** Floats over the conversation: the assistant's face, and the ways to other pages. */
export function ChatHeader() {
  // The referral button needs both this bucket and the right to invite. Both hooks are called up
  // front, because hooks must run in the same order on every render.
  const isInReferralTest = useIsInMultivariateTest(
    MultivariateTests.REFERRAL_PAGE,
    MultivariateTestBucket.B_SIDE,
  );
  const canInvite = useCanSeeFeature(FeatureAccess.SEND_INVITE);
  const hasNotificationCenter = useAppSelector(selectShowNotificationCenter);
  const hasNotification = useAppSelector(hasUnseenNotificationCenterItems);
  // Any mode other than THEME gives the logo.
  const isThemed = useAppSelector(selectAvatarMode) === AVATAR_MODES.THEME;
  return (
    <>
      {isInReferralTest && canInvite && <OpenReferralsButton />}
      {isThemed ? <ConnectedChatAvatar animateOnMount /> : <Logo />}
      {hasNotificationCenter && <OpenNotificationCenterButton hasNotification={hasNotification} />}
      <OpenProfile />
    </>
  );
}

/**
 * Kept apart from the header, so that the stories are followed only while the logo is shown.
 */
function Logo() {
  const navigation = useStackNavigation();
  const hasUnseenStories = useAppSelector(selectHasUnseenStories);
  const hasAvailableStories = useAppSelector(selectHasAvailableStories);
  const usesRouteSelector = useAppSelector(selectUsedRouteDropdown);
  const onLogoPress = () => {
    // Logged for every press, even one that leads nowhere.
    logEventDeprecated(AnalyticEvents.FENU_LOGO_PRESSED, { hasAvailableStories });
    if (hasAvailableStories) navigation.navigate(Routes.FenuStoriesModal, {});
    // This does not exclude the line above: with stories available and the route selector in use,
    // both navigations are requested, the stories first.
    if (usesRouteSelector) navigation.navigate(Routes.PawGateLaunchpad);
  };
  return <FenuLogo badgeVisible={hasUnseenStories} onPress={onLogoPress} />;
}
