/*
 * Lets the holder pick email or SMS and asks the card kit to start the process with that channel.
 * The access values from the route params go into the call together with the choice; a success
 * leads to the code screen, a failure keeps the holder here with an error. Channel, error and
 * loading are local state, and the error disables the main button until a card is tapped again.
 * The request is logged before the call and its outcome after it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction, AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { logEvent, logEventApiResponse } from '@/analytics/analyticsLogging';
import { I2CPushCardOtpChannel } from '@/config/enumerations';
import { PageHeading } from '@/features/card/addMoney/PageHeading';
import { CardEvents } from '@/features/card/state/cardEvents';
import { unlessSilent } from '@/features/card/state/kitAnswers';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { navigateFrom } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { type CardAccess, cardKit } from '@/platform/cardKit';
import { Button } from '@/ui/buttons/Button';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { ChannelCard } from './ChannelCard';
import { nativeWalletCopy } from './nativeWalletCopy';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** For the processor's kit alone. */
    CreditBuilderCardChooseOtpMethodScreen: CardAccess;
  }
}

const route = Routes.CreditBuilderCardChooseOtpMethodScreen;
const copy = nativeWalletCopy[route];
const { EMAIL, SMS } = I2CPushCardOtpChannel;
const { REQUEST, SUCCESS, FAILED } = AnalyticsStatusType;

const log = (component: string, action: AnalyticsEventAction, extra?: Record<string, unknown>) =>
  logEvent({ route, component, action, extra });
const logPush = (statusType: AnalyticsStatusType, extra?: Record<string, unknown>) =>
  logEventApiResponse({ name: CardEvents.NATIVE_WALLET_INITIALIZE_PUSH_CARD, statusType, extra });

/** The wallet takes the card once its holder has typed a code, which comes by either way. */
export default function ChooseOtpMethodScreen({
  navigation,
  route: { key, params },
}: ScreenProps<'CreditBuilderCardChooseOtpMethodScreen'>) {
  const [channel, setChannel] = useState<I2CPushCardOtpChannel>(EMAIL);
  const [hasError, setHasError] = useState(false);
  const [isLoading, setIsLoading] = useState(false);

  // The error belongs to the last attempt, so a new choice clears it and enables the main button
  // again. Tapping the card that is already selected does this too, which allows another try with
  // the same channel.
  const choose = (selection: I2CPushCardOtpChannel) => () => {
    setHasError(false);
    setChannel(selection);
    log('Radio_Button', AnalyticsEventAction.SELECTED, { selection });
  };
  const goOn = async () => {
    setIsLoading(true);
    log('Primary_Button', AnalyticsEventAction.TAPPED);
    logPush(REQUEST);
    // Without params both values fall back to defaults, so the destructuring doesn't throw when
    // the screen is opened bare.
    const { authToken = '', cardRefNumber = '' } = params ?? {};
    const push = cardKit.initializePushCard({ authToken, cardRefNumber, otpChannel: channel });
    const { success, errorCode, errorDescription } = await unlessSilent(push);
    // Loading ends before the outcome is looked at, so a failed attempt doesn't leave the button
    // spinning.
    setIsLoading(false);
    setHasError(!success);
    if (!success) logPush(FAILED, { errorCode, errorDescription });
    else {
      logPush(SUCCESS);
      // This is still the channel of the render in which the button was pressed, so the next
      // screen gets the one the kit was given, even if another card was tapped during the wait.
      const next = { maskedOtpChannel: '', otpMethod: channel };
      navigateFrom(key, Routes.CreditBuilderCardVerifyOtpCodeScreen, next);
    }
  };
  const close = () => {
    log('Close_Button', AnalyticsEventAction.TAPPED);
    navigation.navigate(Routes.SpendScreen);
  };
  // Both cards get the same error flag, and the selection decides which one shows it. After a
  // failed SMS attempt the SMS card has both flags true and turns red, while the email card is not
  // selected and keeps its neutral border.
  const look = (own: I2CPushCardOtpChannel) => ({
    isSelected: channel === own,
    hasError,
    onPress: choose(own),
  });

  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      onClose={close}
      contentContainerStyle={styles.content}
      FixedFooter={
        <View style={styles.footer}>
          {hasError && <ErrorBlock hideRightChevron msg={copy.COMMON_ERROR} />}
          <Button label={copy.CTA} disabled={hasError} isLoading={isLoading} onPress={goOn} />
        </View>
      }
    >
      <PageHeading title={copy.HEADER} text={copy.DESCRIPTION} />
      <View role="radiogroup" style={styles.channels}>
        <ChannelCard
          {...look(EMAIL)}
          testID="email_otp_method"
          label={copy.RADIO_OPTIONS.EMAIL}
          icon={<Image name={ImageName.SEND_ICON_VARIATION} width={24} height={24} />}
        />
        <ChannelCard
          {...look(SMS)}
          testID="sms_otp_method"
          label={copy.RADIO_OPTIONS.SMS}
          icon={<Image name={ImageName.MESSAGE_ICON} width={29} height={23} />}
        />
      </View>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.M, padding: Spacing.S },
  channels: { flexDirection: 'row', gap: Spacing.XS },
  footer: { gap: Spacing.S },
});
