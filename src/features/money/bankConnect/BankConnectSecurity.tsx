/*
 * Opens the bank link flow with reassurance: a heading, chat bubbles that come in after a delay,
 * and two buttons. One button starts the link, and the other opens the privacy page on top of this
 * one. Nothing here sets the stage directly.
 */
import { StyleSheet, View } from 'react-native';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { PrimaryInvertedButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { colorRoles } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { isSmallDevice, scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { bankConnectCopy } from './bankConnectCopy';
import { ConnectBankOnDark } from './PlaidWidget';
import { StagePage } from './StagePage';

const white = colorRoles.content.inversePrimary;

/** Says why it is safe, and starts. */
export function BankConnectSecurity({ isRegistrationFlow }: { isRegistrationFlow: boolean }) {
  const navigation = useStackNavigation();

  // No onClose is passed, so closing is left to StagePage, and during registration there is no
  // close button at all. The second bank picture is left out on small devices to save height for
  // the bubbles. Size and line height of the heading are scaled as pairs, 56 with 56 and 72 with
  // 68, so change them together.
  return (
    <StagePage
      backgroundColor={colorRoles.background.inversePrimary}
      hasCloseButton={!isRegistrationFlow}
      closeButtonSvgStyle={{ strokeColor: white }}
      contentStyle={styles.content}
      footer={
        <View style={styles.buttons}>
          <ConnectBankOnDark label={bankConnectCopy.BUTTON_LABEL} />
          <PrimaryInvertedButton
            label={bankConnectCopy.SECURITY_MORE_INFORMATION}
            onPress={() => navigation.navigate(Routes.BankConnectPrivacyScreen, sideways)}
          />
        </View>
      }
    >
      <View>
        <Image name={ImageName.BANK} width={126} height={144} style={styles.bank} />
        <Header
          uppercase
          weight={HeaderWeight.BOLD}
          size={scaleSmallDevice(56, 72)}
          lineHeight={scaleSmallDevice(56, 68)}
          color={white}
          style={styles.heading}
        >
          {bankConnectCopy.BANK_CONNECT_TITLE}
        </Header>
      </View>
      <View>
        {!isSmallDevice && <Image name={ImageName.BANK} width={126} height={144} style={styles.secondBank} />}
        <ChatBubbles
          messages={bankConnectCopy.CHAT_BUBBLES}
          animateBubbles
          initialDelay={AnimationDurations.long}
        />
      </View>
    </StagePage>
  );
}

/**
 * The first bank is placed absolutely, so it takes no room and the heading can run across it. Its
 * negative right offset and the second bank's negative left margin push the pictures towards
 * opposite edges.
 */
const styles = StyleSheet.create({
  content: { justifyContent: 'space-between', gap: Spacing.S, paddingHorizontal: Spacing.S },
  heading: { marginTop: scaleSmallDevice(Spacing.M, 72) },
  bank: { position: 'absolute', top: 44, right: scaleSmallDevice(-Spacing.XXL, -Spacing.L) },
  secondBank: { marginLeft: -Spacing.XL, marginBottom: Spacing.S },
  buttons: { gap: Spacing.XXS },
});
