/*
 * Tells the user that a repaired bank connection works again, with a heading, a picture and two
 * chat bubbles laid out by StagePage. The first name comes from the store and goes into the first
 * bubble alone. The footer button logs the tap and then pops the screen; nothing here changes the
 * state of the bank itself.
 */
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { Moving } from '@/ui/animation/Moving';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { bankConnectCopy } from './bankConnectCopy';
import { StagePage } from './StagePage';

/**
 * Read once when the module loads. TITLE and CTA are plain strings, while CHAT_1 and CHAT_2 are
 * functions and have to be called while rendering.
 */
const { TITLE, CHAT_1, CHAT_2, CTA } = bankConnectCopy.BankReconnectSuccessScreen;

/** A bank that had lost its connection has it again. */
export default function BankReconnectSuccessScreen({ navigation }: ScreenProps) {
  // May be undefined, which CHAT_1 accepts: the bubble then does without a name.
  const firstName = useAppSelector(selectUserFirstName);
  return (
    <StagePage
      backgroundColor={rebrandColors.naughtyNavy}
      contentStyle={styles.content}
      footer={
        <Button
          label={CTA}
          onPress={() => {
            logEventDeprecated(AnalyticEvents.BANK_RECONNECT_SUCCESS_TAPPED);
            // Goes back to whatever lies below in the stack, so this screen needs to know nothing
            // of where it was opened from.
            navigation.pop();
          }}
        />
      }
    >
      <Moving motion="fadeIn">
        <Header
          uppercase
          weight={HeaderWeight.BLACK}
          size={scaleSmallDevice(76, 92)}
          lineHeight={scaleSmallDevice(58, 70)}
          color={rebrandColors.greenTint1}
          style={styles.heading}
        >
          {TITLE}
        </Header>
        <Image
          name={ImageName.BANK}
          width={230}
          height={scaleSmallDevice(180, 260)}
          resizeMode={scaleSmallDevice('contain', 'cover')}
          style={styles.bank}
        />
      </Moving>
      <ChatBubbles messages={[CHAT_1(firstName), CHAT_2()]} animateBubbles />
    </StagePage>
  );
}

const styles = StyleSheet.create({
  content: { justifyContent: 'space-between', paddingHorizontal: Spacing.S },
  heading: { marginTop: 50 },
  bank: { marginLeft: '10%' },
});
