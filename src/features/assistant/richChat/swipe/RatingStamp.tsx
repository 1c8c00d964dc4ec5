/*
 * Draws a framed word near the top of a card for a positive or negative rating, and nothing for
 * the rest.
 */
import { StyleSheet, View } from 'react-native';
import { Text, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { type ZorbinDataType, ZorbinRating } from './swipeCardEnums';
import { zorbinCardCopy } from './zorbinCardCopy';

type Props = { rating?: ZorbinRating; dataType: ZorbinDataType };

/** The verdict, on the side that the card comes from. */
export function RatingStamp({ rating, dataType }: Props) {
  // Without a rating the card is still undecided, and a neutral one falls straight down, so
  // neither has a side to be stamped on.
  if (!rating || rating === ZorbinRating.NEUTRAL) return null;
  // A positive card leaves to the right, so its stamp sits on the left.
  const isPositive = rating === ZorbinRating.POSITIVE;
  const color = isPositive ? colors.green : colors.red;
  return (
    <View style={[styles.frame, isPositive ? styles.left : styles.right, { borderColor: color }]}>
      <Text weight={TextWeight.BOLD} color={color}>
        {zorbinCardCopy[dataType].text[rating]}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 20, padding: 4, borderWidth: 2 },
  left: { left: 20 },
  right: { right: 20 },
});
