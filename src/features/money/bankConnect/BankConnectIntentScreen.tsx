/*
 * Draws the bank link flow with an introduction fitted to the user's registration intent. The
 * stage in the store decides which of the three pages StageSwitcher shows, and the components here
 * only read it. The introduction offers the bank link itself, a detour to the privacy page and,
 * outside registration, a way out.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { selectRegistrationIntent } from '@/features/wayIn/registration/registrationSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { SecondaryButton } from '@/ui/buttons/Button';
import { StageSwitcher } from '@/ui/drawers/StageSwitcher';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { colorRoles } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { BankConnectConnecting } from './BankConnectConnecting';
import { BankConnectError } from './BankConnectError';
import { bankConnectCopy } from './bankConnectCopy';
import { BankConnectStage, selectBankConnectStage, shownStage } from './bankConnectSlice';
import { PlaidWidget } from './PlaidWidget';
import { StagePage } from './StagePage';
import { useErrorStage } from './useErrorStage';

const copy = bankConnectCopy.BankConnect.BANK_CONNECT_INTRO;
const white = colorRoles.content.inversePrimary;
/**
 * Action and route are fixed once here, and each tap adds its own target and details. For example,
 * the close button sends 'close_button' with the intent and isRegistering.
 */
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.BankConnect);

/** The flow for those who were asked what they came for. */
export function BankConnectIntentScreen({ isRegistrationFlow }: { isRegistrationFlow: boolean }) {
  const { stage } = useAppSelector(selectBankConnectStage);
  // StageSwitcher takes a component and not an element, so the prop is bound in a wrapper. The
  // memo keeps that wrapper the same between renders; a new function would be a new component type
  // to React, which would remount the introduction and start its bubbles over.
  const Intro = useMemo(
    () => () => <BankConnectIntro isRegistering={isRegistrationFlow} />,
    [isRegistrationFlow],
  );
  const ErrorStage = useErrorStage(BankConnectError);

  // FINISH has no page in this list. The stored stage passes through shownStage first, so any
  // stage without a page of its own must be mapped there to one of these three keys.
  return (
    <StageSwitcher
      activeStageKey={shownStage(stage)}
      stages={[
        { stageKey: BankConnectStage.SECURITY, Component: Intro },
        { stageKey: BankConnectStage.CONNECTING, Component: BankConnectConnecting },
        { stageKey: BankConnectStage.ERROR, Component: ErrorStage },
      ]}
    />
  );
}

function BankConnectIntro({ isRegistering }: { isRegistering: boolean }) {
  // Selects the chat messages by direct lookup, so a new intent needs an entry in CHAT_BUBBLES. It
  // is also sent with both tap events.
  const intent = useAppSelector(selectRegistrationIntent);
  const navigation = useStackNavigation();

  return (
    <StagePage
      backgroundColor={colorRoles.background.inversePrimary}
      hasCloseButton={!isRegistering}
      onClose={() => {
        // Logged before the pop, while this page is still in place. During registration the close
        // button is hidden, so this path is not offered there.
        logTap('close_button', { intent, isRegistering });
        navigation.popToTop();
      }}
      closeButtonSvgStyle={{ strokeColor: white }}
      contentStyle={styles.content}
      footer={
        <View style={styles.buttons}>
          <PlaidWidget label={copy.CTA_PRIMARY} style={styles.connect} textStyle={styles.connectText} />
          <SecondaryButton
            label={copy.CTA_SECONDARY}
            onPress={() => {
              logTap('secondary_cta', { intent, isRegistering });
              // Opens the privacy page on top, leaving this one mounted with its stage untouched,
              // so the user returns to the same place.
              navigation.navigate(Routes.BankConnectPrivacyScreen, sideways);
            }}
            style={styles.more}
            textStyle={styles.moreText}
          />
        </View>
      }
    >
      <View style={styles.head}>
        <Image name={ImageName.PLAID} width={70} height={70} />
        <Header uppercase centered weight={HeaderWeight.BOLD} size={56} lineHeight={54} color={white}>
          {copy.HEADER}
        </Header>
      </View>
      <ChatBubbles
        messages={copy.CHAT_BUBBLES[intent]}
        animateBubbles
        initialDelay={AnimationDurations.normal}
      />
    </StagePage>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: Spacing.M,
    paddingHorizontal: Spacing.S,
  },
  head: { alignItems: 'center', gap: Spacing.M, marginTop: scaleSmallDevice(Spacing.M, Spacing.XXL) },
  buttons: { gap: Spacing.XXS },
  connect: { backgroundColor: colorRoles.background.primary },
  connectText: { color: colorRoles.content.accent },
  more: { borderWidth: 1, borderColor: colorRoles.border.accentLight },
  moreText: { color: white },
});
