/*
 * Draws a full-screen advert for the card: logo, badge, headline, chat bubbles and two disclaimers
 * in one scrolling column, with the sign-up button fixed beneath it. The largest advance and the
 * monthly price come from the store and pass through the copy functions, which turn a missing
 * amount into shorter words or none. The component keeps no state and doesn't navigate: the cross
 * and the button call what the caller handed in.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import { selectSubscriptionPlans } from '@/features/plus/subscription/subscriptionSlice';
import { useAppSelector } from '@/state/hooks';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { Button } from '@/ui/buttons/Button';
import { FenuLogo } from '@/ui/pictures/FenuLogo';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { TemplateTypes } from '@/ui/templates/templateTypes';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { isSmallDevice, scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { advertCopy } from './advertCopy';
import { CardUpsellBadgeWithCard } from './CardUpsellBadgeWithCard';
import { CLOSE_MODAL_TEST_ID } from './closeModalTestId';

const copy = advertCopy.UP_SELL_B_SIDE;

type Props = { onPress: () => void; onClose: () => void };

/** The card as the assistant tells of it. On a small phone there is more to say than room: it scrolls. */
export function CreditBuilderAdvertModalBSide({ onPress, onClose }: Props) {
  // The insets are split: the top one pads the scrolled content, so it scrolls away with the logo,
  // while the bottom one pads the fixed bar under the button.
  const { top, bottom } = useSafeArea();
  const localeMax = useAppSelector(selectLocaleMax);
  // Undefined as long as the plan isn't among those in the store; CHAT_3 then gives an empty
  // string.
  const price = useAppSelector(selectSubscriptionPlans)[SubscriptionPlanName.VORDA_MONTHLY]?.amount;
  // Empty strings stand for bubbles to leave out, and filter(Boolean) drops them before they are
  // drawn. With a price of 10, a large phone gets three bubbles and a small one two; without a
  // price both get two. A missing localeMax shortens the second bubble but doesn't remove it.
  const messages = [copy.CHAT_1, copy.CHAT_2(localeMax), isSmallDevice ? '' : copy.CHAT_3(price)];

  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      onClose={onClose}
      closeButtonTestID={CLOSE_MODAL_TEST_ID}
      closeButtonSvgStyle={{ strokeColor: rebrandColors.white }}
      style={styles.page}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: top }]}
      >
        <FenuLogo noShadow invertedColors accentColor={rebrandColors.naughtyNavy} style={styles.logo} />
        <CardUpsellBadgeWithCard style={styles.badge} />
        <Header
          uppercase
          weight={HeaderWeight.BLACK}
          size={scaledValue(64)}
          lineHeight={scaledValue(60)}
          color={rebrandColors.white}
          style={styles.header}
        >
          {copy.HEADER}
        </Header>
        <View style={styles.talk}>
          <ChatBubbles messages={messages.filter(Boolean)} />
          {[advertCopy.CBC_DISCLAIMER, advertCopy.ADVANCE_DISCLAIMER].map(text => (
            <Text key={text} size={TextSize.FOOTNOTE} color={rebrandColors.blackTint3}>
              {text}
            </Text>
          ))}
        </View>
      </ScrollView>
      <View style={[styles.button, { paddingBottom: bottom }]}>
        <Button label={copy.BUTTON} onPress={onPress} />
      </View>
    </ScreenTemplate>
  );
}

/**
 * Both content and talk grow: on a tall screen talk takes the height left over and pushes the
 * bubbles down towards the button, and once the words outgrow the screen there is nothing to share
 * out and the column scrolls. The badge is placed absolutely, so it takes no room in that column,
 * and its negative right lets it stick out past the edge.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.naughtyNavy },
  content: { flexGrow: 1, paddingHorizontal: Spacing.S },
  logo: { left: Spacing.S },
  badge: { position: 'absolute', top: scaleHeight(140, 186), right: scaleHeight(-52, -64) },
  header: { marginTop: scaleHeight(70, 80), marginBottom: scaleHeight(10, 80) },
  talk: { flexGrow: 1, justifyContent: 'flex-end', gap: Spacing.XS },
  button: { paddingTop: Spacing.XXS, paddingHorizontal: Spacing.S },
});
