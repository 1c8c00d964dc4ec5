/*
 * Tells the user, by first name and in chat bubbles, that the bank is connected again, and offers
 * one button that leaves the page. The words come from bankConnectCopy and the name from the
 * store; the page keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { Moving } from '@/ui/animation/Moving';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { ChatBubbles } from '../chat/bubbles/ChatBubbles';
import { selectUserFirstName } from '../user/userSlice';
import { bankConnectCopy } from './bankConnectCopy';
import { StagePage } from './StagePage';

/**
 * Read once, when the module loads. The title and the label are plain values, whereas both chat
 * lines are functions that are called at render, since the first takes the user's name.
 */
const { TITLE, CHAT_1, CHAT_2, CTA } = bankConnectCopy.BankReconnectSuccessScreen;

/** A bank that had lost its connection has it again. */
export default function BankReconnectSuccessScreen({ navigation }: ScreenProps) {
  const firstName = useAppSelector(selectUserFirstName);
  return (
    <StagePage backgroundColor={rebrandColors.naughtyNavy} contentStyle={styles.content}>
      <Moving motion="fadeIn">
        <Header
          uppercase
          weight={HeaderWeight.BLACK}
          size={92}
          lineHeight={70}
          color={rebrandColors.greenTint1}
          style={styles.heading}
        >
          {TITLE}
        </Header>
        <Image name={ImageName.BANK} width={230} height={260} resizeMode="cover" style={styles.bank} />
      </Moving>
      <View style={styles.end}>
        <ChatBubbles messages={[CHAT_1(firstName), CHAT_2()]} animateBubbles />
        <Button
          label={CTA}
          onPress={() => {
            // The tap is logged before the pop, which takes just this page off the stack and shows
            // the one beneath it.
            logEventDeprecated(AnalyticEvents.BANK_RECONNECT_SUCCESS_TAPPED);
            navigation.pop();
          }}
        />
      </View>
    </StagePage>
  );
}

/**
 * The content's space-between parts the heading block from the chat and its button, and the bank's
 * margin of -40 pulls the picture up into the heading's space.
 */
const styles = StyleSheet.create({
  content: { justifyContent: 'space-between', padding: Spacing.S },
  heading: { marginTop: 50 },
  bank: { marginTop: -40, marginLeft: '10%' },
  end: { gap: Spacing.M },
});
