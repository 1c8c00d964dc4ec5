/*
 * Shows the monthly and yearly savings from the store in a chat bubble, with a swaying picture at
 * its corner. The sums are put there by the swipe game, so this message has to come after it in
 * the flow.
 */
import { StyleSheet, View } from 'react-native';
import {
  selectBillZwiddleMonthlySavings,
  selectBillZwiddleYearlySavings,
} from '@/features/assistant/insights/insightSelectors';
import { insightsCopy } from '@/features/assistant/insights/insightsCopy';
import { useAppSelector } from '@/state/hooks';
import { ChatBubble, ChatBubblePosition } from '@/ui/bubbles/ChatBubble';
import { Rotate } from '@/ui/decoration/Rotate';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { money } from '@/utils/money';

const copy = insightsCopy.BillZwiddleSummaryRichChat;

/** What the bills come to that were ditched in the game before. */
export default function BillZwiddleSummaryRichChat() {
  const monthly = useAppSelector(selectBillZwiddleMonthlySavings);
  const yearly = useAppSelector(selectBillZwiddleYearlySavings);
  // A header within a header continues the same run of text, so the sum stands on the line of its
  // label and differs from it only in colour. The '\\n' pieces make the line breaks.
  const sum = (amount: number) => (
    <Header color={rebrandColors.litLavendar} {...look}>
      {money('$', amount, 0)}
    </Header>
  );
  return (
    <View>
      <ChatBubble text="" position={ChatBubblePosition.MIDDLE} style={styles.bubble}>
        <Header uppercase {...look}>
          {copy.POTENTIAL_SAVINGS}
          {'\n'}
          {copy.MONTHLY}
          {sum(monthly)}
          {'\n'}
          {copy.YEARLY}
          {sum(yearly)}
        </Header>
      </ChatBubble>
      <Rotate distance={5} duration={5000} style={styles.picture}>
        <View style={styles.mirrored}>
          <Image name={ImageName.FLYIN_MONEY} width={90} height={70} />
        </View>
      </Rotate>
    </View>
  );
}

/**
 * Shared by the outer header and the sums, as a different size or line height would make the lines
 * uneven.
 */
const look = { size: 28, lineHeight: 28, weight: HeaderWeight.BLACK };

/**
 * The picture is 70 high and starts 35 above the bubble, so half of it sticks out. The mirroring
 * has a view of its own and stays apart from the movement of Rotate.
 */
const styles = StyleSheet.create({
  bubble: { backgroundColor: rebrandColors.green },
  picture: { position: 'absolute', top: -35, right: 0 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
