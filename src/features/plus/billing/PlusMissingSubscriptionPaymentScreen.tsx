/*
 * Tells a user with a missing subscription payment that it has to be made first, and leads to the
 * chat where that happens. The page shows a title, a picture and chat bubbles over a fixed button.
 * The button's handler starts the chat flow in the store and then opens the chat screen, so the
 * page itself neither pays nor checks anything.
 */
import { StyleSheet, View } from 'react-native';
import { ChatFlowFeatures, ChatFlowMessageTypes } from '@/features/assistant/chat/chatFlows';
import { triggerChatFlowByMessageType } from '@/features/assistant/chat/state/actions';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { PrimaryInvertedButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ChatBubbles } from '@/ui/templates/featureComponents';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { plusBillingCopy } from './plusBillingCopy';

const copy = plusBillingCopy.PlusMissingSubscriptionPaymentScreen;

/** Nobody moves a billing day while a payment is missing: the assistant helps to make it. */
export default function PlusMissingSubscriptionPayment() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // The height of the notch or status bar, needed because the full-screen content has to clear it
  // by its own padding.
  const { top } = useSafeArea();

  // Opening the chat takes the focus from this page, and that is what the check relies on: the
  // first tap finds the page focused and goes through, a later one during the transition finds it
  // unfocused and returns before anything is dispatched.
  const retry = () => {
    // A second tap on a page that is leaving would begin a second talk.
    if (!navigation.isFocused()) return;
    // The message type tells the assistant that the payment is retried for the sake of a new
    // billing day. The dispatch does not wait for an answer; the navigation follows at once.
    dispatch(
      triggerChatFlowByMessageType.request({
        feature: ChatFlowFeatures.SUBSCRIPTION,
        messageType: ChatFlowMessageTypes.RETRY_SUBSCRIPTION_PAYMENT_TO_CHANGE_BILLING_DAY,
      }),
    );
    // The talk begins there.
    navigation.navigate(Routes.ChatScreen);
  };

  // The top padding adds 60 to the safe area, so an inset of 47 gives 107. The title may take two
  // lines and shrinks to fit them, which keeps a long translation or a large font from pushing the
  // rest down. Title and picture sizes go through `scaledValue`, so change them together to keep
  // their proportions.
  return (
    <ScreenTemplate
      hasCloseButton
      closeButtonSvgStyle={{ strokeColor: rebrandColors.white }}
      templateType={TemplateTypes.FULLSCREEN}
      style={styles.page}
      FixedFooter={
        <PrimaryInvertedButton
          trackEvent
          label={copy.CTA}
          onPress={retry}
          textStyle={{ fontSize: TextSize.BODY }}
        />
      }
    >
      <View style={[styles.content, { paddingTop: top + 60 }]}>
        <Header
          uppercase
          adjustsFontSizeToFit
          numberOfLines={2}
          weight={HeaderWeight.BLACK}
          size={scaledValue(65)}
          lineHeight={scaledValue(59)}
          color={rebrandColors.white}
        >
          {copy.TITLE}
        </Header>
        <Image
          name={ImageName.RED_BOMB}
          width={scaledValue(154)}
          height={scaledValue(208)}
          style={styles.bomb}
        />
        <ChatBubbles animateBubbles messages={[...copy.CHAT_MESSAGES]} />
      </View>
    </ScreenTemplate>
  );
}

/**
 * The negative margin pulls the picture 50 points up into the title's area, at the right edge. A
 * change to the title's size or line height shifts that overlap, so look at both together.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.bullishBlue },
  content: { paddingHorizontal: Spacing.S },
  bomb: { alignSelf: 'flex-end', marginTop: -50, marginBottom: 15 },
});
