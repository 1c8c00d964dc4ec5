/*
 * Decides which referral page the user sees and supplies it with rewards and actions. Rewards and
 * wallet state come from the store, and opening the screen requests the rewards afresh. An invited
 * user with a reward waiting and no wallet gets the invitation page; others get the steps. Sharing
 * lives in `useShare`, which holds a press back until the share link has been fetched.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsEventAction, RenderEvents } from '@/analytics/analyticsEnums';
import { FlowLogName } from '@/analytics/analyticsEventNames';
import { logActionEvent, logEvent, recordFlowLog } from '@/analytics/analyticsLogging';
import { FeatureAccess } from '@/config/features';
import { DwollaVerificationStatus } from '@/features/saving/wallet/walletEnums';
import {
  openWalletOnboarding,
  selectDwollaVerificationStatus,
  selectUserHasActiveWallet,
} from '@/features/saving/wallet/walletSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { externalURL } from '@/notices/externalLinks';
import { send } from '@/notices/toasts';
import { openWebviewURL } from '@/notices/webview';
import { useIsUsingFeature } from '@/state/featureHooks';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { openShareSheet } from '@/state/shared/actions';
import { sharedStrings } from '@/utils/copy';
import { useOnOpen } from '@/utils/hooks';
import { ReferralsInvitedNoWalletScreen } from './ReferralsInvitedNoWalletScreen';
import { ReferralsStepsScreen } from './ReferralsStepsScreen';
import { ReferralsParty, RewardTemplateCategory } from './referralRecords';
import {
  getExistingRewards,
  getRewardsAllocation,
  selectInviteeRewards,
  selectOwnRewards,
  selectPendingRewards,
  selectShareLink,
  selectShareText,
} from './referralSlice';

/**
 * Names the screen in the tap events, in the loading event and as the source of the share sheet.
 */
const route = Routes.ReferralsScreen;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);
const isPaidOut = ({ category }: { category: string }) => category === RewardTemplateCategory.WALLET_PAYOUT;

/** What the user gets for bringing friends, and how. */
export default function ReferralsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Takes the first reward that is paid into a wallet. Without one the amount is undefined, and
  // the steps page then leaves out its heading and steps.
  const ownReward = useAppSelector(selectOwnRewards).find(isPaidOut)?.amount;
  const inviteeReward = useAppSelector(selectInviteeRewards).find(isPaidOut)?.amount;
  // The party matters: a pending reward for having referred somebody else must not bring up the
  // invitation page.
  const pendingReward = useAppSelector(selectPendingRewards).find(
    reward => isPaidOut(reward) && reward.party === ReferralsParty.INVITED_USER,
  );
  // The configuration may be older than a wallet that has just been opened.
  const hasActiveWallet = useAppSelector(selectUserHasActiveWallet);
  const hasWallet = useIsUsingFeature(FeatureAccess.WALLET) || hasActiveWallet;
  // An unknown status counts as not begun, so `setUpWallet` then leads to the start screen.
  const walletStatus = useAppSelector(selectDwollaVerificationStatus) ?? DwollaVerificationStatus.NONE;
  const hasBegunWallet = walletStatus !== DwollaVerificationStatus.NONE;
  const hasUnpaidInvite = useIsUsingFeature(FeatureAccess.RECEIVED_INVITE);
  const { share, isSharing } = useShare({ ownReward, inviteeReward });

  // Runs both requests although rewards may already be in the store, so an earlier visit's amounts
  // get replaced.
  useOnOpen(() => {
    dispatch(getRewardsAllocation.request());
    dispatch(getExistingRewards.request());
    logEvent({
      renderEvent: RenderEvents.LOADING_STATE_END,
      route,
      component: route,
      extra: { hasWallet, hasUnpaidInvite, ownReward, inviteeReward },
    });
  });

  const setUpWallet = () => {
    logTap('SetupWallet');
    // Whoever has begun goes on where they were: nobody gives their details twice.
    if (hasBegunWallet) dispatch(openWalletOnboarding());
    else navigation.navigate(Routes.WalletSetupStartScreen, sideways);
  };
  const seeTerms = () => {
    logTap('TNCs');
    dispatch(openWebviewURL({ url: externalURL.REFERRAL_TNC }));
  };

  // All three conditions must hold. As soon as the user has a wallet, the same screen switches to
  // the steps, where the button shares the link.
  return hasUnpaidInvite && pendingReward && !hasWallet ? (
    <ReferralsInvitedNoWalletScreen onSetupWalletPress={setUpWallet} referralReward={pendingReward.amount} />
  ) : (
    <ReferralsStepsScreen
      {...{ hasWallet, ownReward, inviteeReward, isSharing }}
      onTNCPress={seeTerms}
      onShareLinkPress={share}
      onSetupWalletPress={setUpWallet}
    />
  );
}

/** Only the backend's link carries the user's code: friends who come by another one bring nobody anything. */
function useShare(rewards: { ownReward?: number; inviteeReward?: number }) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const message = useAppSelector(selectShareText);
  const url = useAppSelector(selectShareLink);
  const { state } = useFetch([getRewardsAllocation.request()]);
  // True from a press that found no link yet until the fetch has ended; it also drives the
  // button's loading state.
  const [isWaiting, setIsWaiting] = useState(false);

  // Expects the text and the link to be there, so callers check for `fetched` first.
  const share = () => {
    void recordFlowLog({ name: FlowLogName.REFERRAL_SHARE_SHEET_OPENED });
    logTap('ShareYourLink', { referralLink: url, referralText: message, ...rewards });
    dispatch(openShareSheet({ message, url, source: route }));
  };
  // An effect event sees the latest state, text and link without being a dependency of the effect.
  // A plain closure from the time of the press would still hold the old link.
  const finish = useEffectEvent(() => {
    setIsWaiting(false);
    // Whoever has left the screen meanwhile gets neither a share sheet nor an error over another
    // page. The waiting has been ended before this, so the button isn't left loading.
    if (!navigation.isFocused()) return;
    if (state === 'fetched') share();
    else dispatch(send({ text: sharedStrings.GENERIC_ERROR }));
  });
  // Waits until loading is over, whether it went well or not; `finish` tells the two apart.
  useEffect(() => {
    if (isWaiting && state !== 'loading') finish();
  }, [isWaiting, state]);

  return {
    isSharing: isWaiting,
    // Calls the `share` declared above, not itself. With the link at hand the sheet opens at once;
    // otherwise the press is remembered and the link requested again, which also serves as the
    // retry after a failure.
    share: () => {
      if (state === 'fetched') return share();
      setIsWaiting(true);
      dispatch(getRewardsAllocation.request());
    },
  };
}
