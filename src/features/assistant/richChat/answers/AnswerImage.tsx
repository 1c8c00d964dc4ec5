/*
 * Lays one of two pictures over a card, chosen by whether the answer is right, with a spoken label
 * for the result. The box is as large as the card and lets touches through.
 */
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { DeadPig } from '../illustrations/DeadPig';
import { MoshHand } from '../illustrations/MoshHand';

type Props = { isCorrect: boolean; cardWidth: number; cardHeight: number };

/** What the quiz makes of an answer. */
export function AnswerImage({ isCorrect, cardWidth, cardHeight }: Props) {
  // Created for right answers too, as hooks must run at every render; only DeadPig receives it.
  const scale = useSharedValue(0);
  return (
    <View
      accessible
      accessibilityLabel={isCorrect ? 'Right' : 'Wrong'}
      style={[styles.box, { width: cardWidth, height: cardHeight }]}
    >
      {isCorrect ? (
        <MoshHand cardWidth={cardWidth} cardHeight={cardHeight} />
      ) : (
        <DeadPig width={cardWidth} imageAsset={ImageName.POOP} initialScaleValue={scale} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 0,
    zIndex: 2,
    alignSelf: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
});
