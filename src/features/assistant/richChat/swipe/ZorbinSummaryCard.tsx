/*
 * Draws the card at the bottom of the stack, with a few pictures of the items and a closing text.
 * The shared card component places and moves it like the others, and its button stays disabled
 * until it is the active one. Pressing it is left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import type { ZorbinDataType, ZorbinItem } from './swipeCardEnums';
import { type StackCardProps, ZorbinStackCard } from './ZorbinStackCard';
import { zorbinCardCopy } from './zorbinCardCopy';

/**
 * `data` is the whole list in its stored order. The pictures are its first five, which are the
 * last to be rated.
 */
type Props = StackCardProps & { data: readonly ZorbinItem[]; dataType: ZorbinDataType; onPress: () => void };

/** Remains when all cards have gone. */
export function ZorbinSummaryCard({ data, dataType, onPress, ...card }: Props) {
  const { done, prompt } = zorbinCardCopy[dataType].text;
  return (
    <ZorbinStackCard {...card}>
      <Touchable
        accessibilityRole="button"
        disabled={!card.place.isActive}
        onPress={onPress}
        style={styles.content}
      >
        <View style={styles.pictures}>
          {data.slice(0, 5).map(({ icon }, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: the list stays as it is, and an id may be missing
              key={index}
              style={[styles.picture, index > 0 && styles.overlapping, !icon && styles.missing]}
            >
              {icon && <Image source={{ uri: icon }} width="100%" height="100%" />}
            </View>
          ))}
        </View>
        <Text centered size={TextSize.BODY} weight={TextWeight.BOLD}>
          {done}
        </Text>
        <Text centered>{prompt}</Text>
      </Touchable>
    </ZorbinStackCard>
  );
}

/**
 * Each picture after the first covers 20 points of the one before, so five take 50 + 4 * 30 = 170
 * points. Without an icon a grey circle keeps the place.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12 },
  pictures: { flexDirection: 'row', justifyContent: 'center' },
  picture: { width: 50, height: 50, borderRadius: 25, overflow: 'hidden' },
  missing: { backgroundColor: colors.lightGrey },
  overlapping: { marginLeft: -20 },
});
