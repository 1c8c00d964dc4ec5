/*
 * Takes the digits of a code, has the card kit check them, and goes on to the add-to-wallet screen
 * or, when the answer is a failure, to the error screen. Two sources drive it: the answers to the
 * kit's calls, and its events, which report a wrong code, switch the resend button and carry the
 * countdown. Both feed one request state, which the entry field and the area below it read. A turn
 * counter keeps a late answer from overriding a wrong-code event or a newer attempt.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticsEventAction, AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { logActionEvent, logEventApiResponse } from '@/analytics/analyticsLogging';
import {
  I2CPushCardEventType as Event,
  type I2CPushCardOtpChannel,
  RequestState,
} from '@/config/enumerations';
import { PageHeading } from '@/features/card/addMoney/PageHeading';
import { CardEvents } from '@/features/card/state/cardEvents';
import { VERIFY_OTP_DELAY, VERIFY_OTP_DIGITS } from '@/features/card/state/creditBuilderCardConstants';
import { unlessSilent } from '@/features/card/state/kitAnswers';
import { PasscodeEntry } from '@/features/wayIn/twoFactor/PasscodeEntry';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { navigateFrom } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { cardKit, type PushCardEvent } from '@/platform/cardKit';
import { SecondaryButton } from '@/ui/buttons/Button';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { nativeWalletCopy } from './nativeWalletCopy';
import { getReadableSeconds } from './readableSeconds';

declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardVerifyOtpCodeScreen: {
      /** Where the code went. */
      maskedOtpChannel: string;
      otpMethod: I2CPushCardOtpChannel;
    };
  }
}

const route = Routes.CreditBuilderCardVerifyOtpCodeScreen;
const copy = nativeWalletCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);
const logCode = (statusType: AnalyticsStatusType, extra?: Record<string, unknown>) =>
  logEventApiResponse({ name: CardEvents.NATIVE_WALLET_VERIFY_OTP_CODE, statusType, extra });
const { NONE, PROCESSING, FAILURE } = RequestState;
const CELL = 50;

/**
 * Takes the code with which the wallet takes the card. What is wrong with it, and when to ask for another, the kit says.
 */
export default function VerifyOtpCodeScreen({
  navigation,
  route: { key, params },
}: ScreenProps<'CreditBuilderCardVerifyOtpCodeScreen'>) {
  const { maskedOtpChannel = '', otpMethod } = params ?? {};
  const { width } = useWindowDimensions();
  const [state, setState] = useState<RequestState>(NONE);
  const [canResend, setCanResend] = useState(false);
  // Called without seconds this gives "00:00", which stands until the kit's first countdown event.
  const [countdown, setCountdown] = useState(getReadableSeconds());

  // Of a wrong code the kit tells by its event alone: no answer to it counts any more.
  const turn = useRef(0);
  // Raising the turn makes a pending check give up: if it began as turn 1, the event makes it 2,
  // and the 1 no longer matches when the answer arrives.
  const refuse = () => {
    turn.current++;
    setState(FAILURE);
  };
  // As an effect event this sees current values although the subscription below is made only once.
  // The countdown is for display; whether a resend is offered depends on the enable and disable
  // events, not on the time reaching zero.
  const follow = useEffectEvent(({ eventType, payload }: PushCardEvent) => {
    if (eventType === Event.INVALID_OTP) refuse();
    else if (eventType === Event.DISABLE_RESEND_OTP_BUTTON) setCanResend(false);
    else if (eventType === Event.ENABLE_RESEND_OTP_BUTTON) setCanResend(true);
    else if (eventType === Event.TIME_LEFT_TO_RESEND_OTP) setCountdown(getReadableSeconds(payload?.seconds));
  });
  // Subscribes once on mount. What onPushCardEvent returns is handed to React as the cleanup, so
  // it must stay the effect's return value.
  useEffect(() => cardKit.onPushCardEvent(event => follow(event)), []);
  useEffect(() => {
    // A failure shows for VERIFY_OTP_DELAY milliseconds and then gives way to NONE. If the state
    // changes earlier or the screen unmounts, the cleanup stops the timer, so it can't reset a
    // newer PROCESSING.
    if (state !== FAILURE) return;
    const timer = setTimeout(() => setState(NONE), VERIFY_OTP_DELAY);
    return () => clearTimeout(timer);
  }, [state]);

  const leadOn = (next: RouteName) => navigateFrom(key, next);
  const verify = async (otpCode: string) => {
    // The number has to be claimed before the wait, since the comparison afterwards relies on it.
    const own = ++turn.current;
    setState(PROCESSING);
    logCode(AnalyticsStatusType.REQUEST, { otpMethod });
    const { success, errorCode, errorDescription } = await unlessSilent(cardKit.verifyOtpCode({ otpCode }));
    // An outdated answer is dropped whole: no log, no state change and no navigation.
    if (own !== turn.current) return;
    if (success) {
      logCode(AnalyticsStatusType.SUCCESS);
      leadOn(Routes.CreditBuilderCardAddCardToWalletScreen);
      return;
    }
    logCode(AnalyticsStatusType.FAILED, { errorCode, errorDescription });
    // A wrong-code event keeps the holder on this page, while a failed answer marks the failure
    // and also leads to the error screen.
    setState(FAILURE);
    leadOn(Routes.CreditBuilderCardAddCardToWalletErrorScreen);
  };
  const resend = async () => {
    logTap('Resend_Otp_Button');
    setState(PROCESSING);
    const { success } = await unlessSilent(cardKit.resendOtpCode());
    // The state is reset for either outcome, so the resend button stops loading even when the
    // error screen follows.
    setState(NONE);
    if (!success) leadOn(Routes.CreditBuilderCardAddCardToWalletErrorScreen);
  };
  const close = () => {
    logTap('Close_Button');
    navigation.navigate(Routes.SpendScreen);
  };

  // The order of the checks matters: a failure hides the resend button even while resending is
  // allowed, and the countdown shows only when neither applies.
  const accessory = () => {
    if (state === FAILURE) return <ErrorBlock hideRightChevron msg={copy.OTP_ERROR} />;
    if (canResend) {
      return <SecondaryButton label={copy.RESEND_CTA} isLoading={state === PROCESSING} onPress={resend} />;
    }
    return (
      <Text centered size={TextSize.BODY} lineHeight={22} color={rebrandColors.grey}>
        {copy.RESEND_TEXT(countdown)}
      </Text>
    );
  };
  // The width left for one cell after the padding on both sides and the gaps between cells: six
  // digits, for instance, would have five gaps. The smaller of this and CELL is used, so cells
  // stop growing at 50 and shrink on narrow screens to keep the row on one line.
  const room = (width - 2 * Spacing.S - (VERIFY_OTP_DIGITS - 1) * Spacing.XXS) / VERIFY_OTP_DIGITS;
  return (
    <ScreenTemplate hasCloseButton onClose={close} contentContainerStyle={styles.content}>
      <PageHeading title={copy.HEADER} text={copy.DESCRIPTION(maskedOtpChannel)} />
      <PasscodeEntry
        digits={VERIFY_OTP_DIGITS}
        onComplete={verify}
        isProcessing={state === PROCESSING}
        hasError={state === FAILURE}
        wrapperStyle={styles.code}
        inputStyle={{ width: Math.min(CELL, room) }}
      />
      <View style={styles.accessory}>{accessory()}</View>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { padding: Spacing.S },
  code: { gap: Spacing.XXS, marginTop: Spacing.S },
  accessory: { marginTop: scaleSmallDevice(44, 114) },
});
