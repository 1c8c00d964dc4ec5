/*
 * Confirms the advance on an interstitial that blocks going back, and uses the moment to offer
 * quick cover. Mounting raises the shared confetti flag and starts a timer that later plays this
 * screen's own Lottie animation through a ref. Name, amount and loan count come from the store;
 * the first two fill the texts, the third goes along with each logged tap. The primary button
 * opens the setup drawer, while the secondary one moves on to SalaryAdvanceSuccessV2, which leaves
 * out the news already told here.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import {
  selectPaidLoanNumber,
  selectSelectedAmount,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import { type ScreenProps, useBlockedBack } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setShouldFireConfetti } from '@/state/shared/actions';
import { LottiePlayer } from '@/ui/animation/LottiePlayer';
import type { LottiePlayerHandle } from '@/ui/animation/player';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import confetti from '../../../../../assets/animations/confetti.json';
import { requestCopy } from '../requestCopy';

/**
 * The same key picks the texts, labels the logged taps and names the screen in its metrics, so the
 * three can't drift apart.
 */
const route = Routes.SalaryAdvanceSuccessQuickCoverUpsellScreen;
const copy = requestCopy[route];
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, route);
/**
 * In milliseconds, counted from mount.
 */
const PAUSE_BEFORE_CONFETTI = 3000;

/** The money is on its way, and the next time it can come by itself. */
export default function SalaryAdvanceSuccessQuickCoverUpsellScreen({
  navigation,
}: ScreenProps<'SalaryAdvanceSuccessQuickCoverUpsellScreen'>) {
  const dispatch = useAppDispatch();
  const player = useRef<LottiePlayerHandle>(null);
  const amount = useAppSelector(selectSelectedAmount);
  const firstName = useAppSelector(selectUserFirstName);
  const userNumberOfLoans = useAppSelector(selectPaidLoanNumber);
  useBlockedBack(true);
  // `dispatch` keeps its identity between renders, so this runs on mount and not again when the
  // store changes.
  useEffect(() => {
    dispatch(setShouldFireConfetti(true));
    // The ref is read when the timer fires, by which time the player has mounted; with no player,
    // `?.` skips the call.
    const timer = setTimeout(() => player.current?.play(), PAUSE_BEFORE_CONFETTI);
    // Without this, leaving within the three seconds would let the timer run on after the screen
    // is gone.
    return () => clearTimeout(timer);
  }, [dispatch]);

  return (
    <InterstitialSupertype
      withPerformanceMetrics
      route={route}
      backgroundColor={rebrandColors.blue}
      image={{ name: ImageName.MOSH, width: 200, height: 215 }}
      headingLines={copy.HEADER(firstName)}
      headingStyle={styles.heading}
      headingFontSize={72}
      uniformHeadingScale
      chatFlow={copy.CHAT_BUBBLES(amount)}
      buttons={[
        {
          testID: 'primary_button',
          label: copy.PRIMARY_BUTTON,
          style: styles.primary,
          textStyle: styles.primaryText,
          onPress: () => {
            logTapped('primary_cta', { userNumberOfLoans });
            navigation.navigate(Routes.QuickCoverSetupDrawer);
          },
        },
        {
          testID: 'secondary_button',
          label: copy.SECONDARY_BUTTON,
          style: styles.secondary,
          textStyle: styles.secondaryText,
          onPress: () => {
            logTapped('secondary_cta', { userNumberOfLoans });
            navigation.navigate(Routes.SalaryAdvanceSuccessV2, sideways);
          },
        },
      ]}
    >
      <LottiePlayer ref={player} source={confetti} speed={1.5} resizeMode="cover" style={styles.confetti} />
    </InterstitialSupertype>
  );
}

const styles = StyleSheet.create({
  heading: { color: rebrandColors.blueTint3 },
  primary: { backgroundColor: rebrandColors.green },
  primaryText: { color: rebrandColors.black },
  secondary: { backgroundColor: rebrandColors.blue },
  secondaryText: { color: rebrandColors.white },
  confetti: { flex: 1 },
});
