/*
 * Fills a stack card with one item: picture, description, amount and a button for each rating that
 * the copy has a face for. A press goes up to the stack, which starts the flight and hands the
 * rating back as `currentRating`; a drag past a threshold does the same. That one value lights the
 * button and draws the stamp, so both show the same verdict.
 */
import { StyleSheet, View } from 'react-native';
import { EmojiButton } from '@/features/assistant/chat/components/answers/EmojiButton';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { RatingStamp } from './RatingStamp';
import { ZorbinDataType, type ZorbinItem, ZorbinRating } from './swipeCardEnums';
import { type StackCardProps, ZorbinStackCard } from './ZorbinStackCard';
import { zorbinCardCopy } from './zorbinCardCopy';

/**
 * `formattedAmount` is preferred for the amount, with `displayAmount` where it is missing or
 * empty.
 */
type Props = StackCardProps & {
  item: ZorbinItem;
  dataType: ZorbinDataType;
  /** What letting go would say, or the button said. */
  currentRating?: ZorbinRating;
  /**
   * Only asks for a rating: the stack ignores it while another card is in flight.
   */
  onActionPress: (rating: ZorbinRating) => void;
};

const { NEGATIVE, NEUTRAL, POSITIVE } = ZorbinRating;
/**
 * From left to right, as the swipes go: negative on the left, positive on the right.
 */
const order = [NEGATIVE, NEUTRAL, POSITIVE];
const activeColors = { [NEGATIVE]: colors.red, [NEUTRAL]: undefined, [POSITIVE]: colors.green };

export function ZorbinTransactionCard({ item, dataType, currentRating, onActionPress, ...card }: Props) {
  const { emojis, text } = zorbinCardCopy[dataType];
  return (
    <ZorbinStackCard {...card}>
      <View
        style={[
          styles.picture,
          dataType === ZorbinDataType.TRANSACTIONS && styles.round,
          !item.icon && styles.missing,
        ]}
      >
        {item.icon && <Image source={{ uri: item.icon }} width="100%" height="100%" />}
      </View>
      <Text centered numberOfLines={2} size={TextSize.BODY} weight={TextWeight.BOLD} style={styles.title}>
        {item.description} <Text size={TextSize.BODY}>{item.formattedAmount || item.displayAmount}</Text>
      </Text>
      <View style={styles.buttons}>
        {order.map(rating => {
          // Bills have no neutral face, so they get two buttons and transactions three.
          const face = emojis[rating];
          return (
            face && (
              <EmojiButton
                key={rating}
                {...face}
                accessibilityLabel={text[rating]}
                active={currentRating === rating}
                activeColor={activeColors[rating]}
                onPress={() => onActionPress(rating)}
              />
            )
          );
        })}
      </View>
      <RatingStamp rating={currentRating} dataType={dataType} />
    </ZorbinStackCard>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: 60,
    height: 60,
    overflow: 'hidden',
    // Browsers would drag the picture away from its card.
    pointerEvents: 'none',
  },
  round: { borderRadius: 30 },
  missing: { backgroundColor: colors.lightGrey },
  title: { marginVertical: 14 },
  buttons: { flexDirection: 'row', gap: 12 },
});
