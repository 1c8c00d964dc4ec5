/*
 * Runs the page on which a user links a bank. On opening it puts the stored stage back to
 * SECURITY, then either replaces itself with another route or lets one of two stage components
 * draw whatever stage the store holds. When the stage reaches FINISH and the route brought an
 * onBankSuccess, that callback runs after a pause and the page takes itself out of the navigator.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { AdFeature } from '@/config/enumerations';
import { selectHasBanks } from '@/features/money/accounts/accountSelectors';
import { selectIsUKUser } from '@/features/profile/user/userSlice';
import { useHasSeenAd } from '@/features/shell/device/useHasSeenAd';
import { selectHasBegunToChat, selectIsUpselling } from '@/features/wayIn/registration/registrationSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { navigatorRemoveWhere } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { colorRoles } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useOnChange, useOnOpen, useOnUnmount } from '@/utils/hooks';
import { BankConnectIntentScreen } from './BankConnectIntentScreen';
import { BankConnectStages } from './BankConnectStages';
import { useIsInRegistrationIntentTest } from './bankConnectExperiments';
import { BankConnectStage, selectBankConnectStage, setBankConnectStage } from './bankConnectSlice';
import { useLeaveForLater } from './useLeaveForLater';

declare module '@/navigation/routes' {
  interface RouteParams {
    BankConnect: {
      isRegistrationFlow?: boolean;
      /** Leads on once the bank is linked, in place of the success page. */
      onBankSuccess?: () => void;
    };
  }
}

const log = (event: string, stage: BankConnectStage) =>
  logEventDeprecated(event, { stage, timestamp: new Date().toISOString() });

/** The way to a bank: why it is safe, the bank's own pages, and what came of it. */
export default function BankConnect({ navigation, route }: ScreenProps<'BankConnect'>) {
  const record = useAppSelector(selectBankConnectStage);
  const isUKUser = useAppSelector(selectIsUKUser);
  const isUpselling = useAppSelector(selectIsUpselling);
  const hasSeenCardAd = useHasSeenAd(AdFeature.CREDIT_BUILDER_CARD);
  const hasBanks = useAppSelector(selectHasBanks);
  const hasBegunToChat = useAppSelector(selectHasBegunToChat);
  const leaveForLater = useLeaveForLater();
  const isInIntentTest = useIsInRegistrationIntentTest();
  const dispatch = useAppDispatch();
  // Keeps the stage found at first render, before the reset below, so the mount and unmount events
  // both report it however far the user gets.
  const [firstStage] = useState(record.stage);
  /** What an earlier visit has left is never seen. */
  const [isReset, setIsReset] = useState(false);

  // Replaces this route, so going back from the next page does not land here again.
  const goToNextRoute = (next: RouteName) => navigation.replace(next);
  const goToCBCUpsell = () => goToNextRoute(Routes.OnboardingSplitUpsellScreen);
  const goToPlusUpsell = () => {
    const next = Routes.PlusOnboardingUpsellScreen;
    logEventDeprecated(AnalyticEvents.BANK_CONNECT_TO_PLUS_UPSELL, { isUKUser, route: next });
    goToNextRoute(next);
  };

  // It begins once.
  useOnOpen(() => {
    // The reset is dispatched before isReset lets the stages render. A FINISH left in the store
    // would otherwise count as this visit's success.
    dispatch(setBankConnectStage({ stage: BankConnectStage.SECURITY }));
    setIsReset(true);
    // Upselling is tested first, so an upselling user who also has a bank still goes to an upsell.
    if (isUpselling) (hasSeenCardAd ? goToCBCUpsell : goToPlusUpsell)();
    // Who has linked a bank and closed the app then is not held up here again.
    else if (hasBanks && leaveForLater) {
      if (hasBegunToChat) leaveForLater();
      else goToNextRoute(Routes.BankConnectSuccessScreen);
    }
    log(AnalyticEvents.BANK_CONNECT_SCREEN_MOUNTED, firstStage);
  });
  useOnUnmount(() => log(AnalyticEvents.BANK_CONNECT_SCREEN_UNMOUNTED, firstStage));

  // Watches the whole record and not just its stage, so a new record with the same stage counts as
  // a change too.
  useOnChange(() => log(AnalyticEvents.BANK_CONNECT_STAGE_CHANGE, record.stage), [record]);

  const onBankSuccess = route.params?.onBankSuccess;
  const isFinished = isReset && record.stage === BankConnectStage.FINISH;
  useEffect(() => {
    if (!isFinished || !onBankSuccess) return;
    // The cleanup cancels the pending call if the page unmounts or the stage leaves FINISH. A
    // caller that passes a new function on a later render restarts the pause.
    const timer = setTimeout(() => {
      onBankSuccess();
      // Runs after the callback. This page is matched by its key, so another BankConnect route
      // would stay, while privacy pages go by name.
      navigatorRemoveWhere(({ key, name }) => key === route.key || name === Routes.BankConnectPrivacyScreen);
    }, AnimationDurations.shakerBreak);
    return () => clearTimeout(timer);
  }, [isFinished, onBankSuccess, route.key]);

  const Stages = isInIntentTest ? BankConnectIntentScreen : BankConnectStages;
  return (
    <View style={styles.page}>
      {isReset && <Stages isRegistrationFlow={Boolean(route.params?.isRegistrationFlow)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorRoles.background.inversePrimary },
});
