/*
 * Lays the balance and the week's spending over a picture of the card. Both are children of one
 * `Clip`, so words and picture flip in as one piece.
 */
import { StyleSheet, View } from 'react-native';
import type { InteractiveMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import type { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import { Clip } from '@/ui/animation/Clip';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { flipIn } from './flipIn';
import { messageStyles } from './messageStyles';

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.CREDIT_BUILDER_CARD_BALANCE>;

/** The card, with what is on it. The backend has written the amounts out. */
export default function CreditBuilderCardBalanceInteractiveMessage({ jsonPayload }: Props) {
  // The two values are shown just as they come: nothing here rounds them or adds a currency, so
  // they have to arrive ready to read.
  const { balance, outgoingThisWeek } = jsonPayload;
  // The picture's 250 points give the message its height, as the words lie over it and take no
  // room. The space before "spent" is inside a string because JSX drops spaces at a line break.
  return (
    <Clip motion={flipIn} style={messageStyles.wholeRow}>
      <Image name="creditBuilderCardBalance" width="100%" height={250} />
      <View style={styles.words}>
        <Text size={18} weight={TextWeight.SEMIBOLD} color={rebrandColors.white}>
          Credit builder card balance
        </Text>
        <Header size={64} weight={HeaderWeight.BOLD} color={rebrandColors.white}>
          {balance}
        </Header>
        <Text size={TextSize.CALLOUT} color={rebrandColors.white}>
          <Text weight={TextWeight.BOLD} color={rebrandColors.white}>
            {outgoingThisWeek}
          </Text>
          {' spent this week'}
        </Text>
      </View>
    </Clip>
  );
}

const styles = StyleSheet.create({
  words: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
