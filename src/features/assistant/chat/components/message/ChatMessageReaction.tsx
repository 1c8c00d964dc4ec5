/*
 * Draws the thumbs beside a message bubble and hands a press on one of them to its owner. It keeps
 * no state: the reaction comes in as a prop and decides which thumbs pass the filter and which is
 * coloured, so a new choice shows once the owner passes it back. A thumb unfolds from zero width
 * when it is mounted.
 */
import { StyleSheet, View } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaledValue } from '@/utils/scaledValue';
import { MessageReaction } from '../../chatMessage';

type Props = {
  messageReaction?: MessageReaction;
  /**
   * Gets the thumb that was pressed, also when it is the chosen one. DefaultChatMessage takes such
   * a press as clearing the reaction.
   */
  onReactionPress: (reaction: MessageReaction) => void;
};

const { THUMBS_UP, THUMBS_DOWN } = MessageReaction;
const labels = { [THUMBS_UP]: 'Thumbs up', [THUMBS_DOWN]: 'Thumbs down' };

/** Both thumbs as long as the user has not chosen, then the chosen one. */
export const ChatMessageReaction = ({ messageReaction, onReactionPress }: Props) => (
  <View style={styles.thumbs}>
    {[THUMBS_UP, THUMBS_DOWN]
      .filter(thumb => !messageReaction || thumb === messageReaction)
      .map(thumb => (
        <Thumb
          key={thumb}
          thumb={thumb}
          isChosen={thumb === messageReaction}
          onPress={() => onReactionPress(thumb)}
        />
      ))}
  </View>
);

type ThumbProps = { thumb: MessageReaction; isChosen: boolean; onPress: () => void };

function Thumb({ thumb, isChosen, onPress }: ThumbProps) {
  const size = scaledValue(24);
  // Padding counts as part of the width, so the thumb needs GAP twice on top of the icon. With a
  // scaled size of 24 it grows from 0 to 32, and the hidden overflow cuts the icon off until there
  // is room.
  const width = size + 2 * GAP;
  return (
    <Touchable
      testID={thumb}
      accessibilityRole="button"
      accessibilityLabel={labels[thumb]}
      aria-selected={isChosen}
      onPress={onPress}
      reach={15}
    >
      <Animated.View
        style={[
          styles.thumb,
          {
            width,
            animationName: { from: { width: 0 }, to: { width } },
            animationDuration: AnimationDurations.tiny,
            animationTimingFunction: 'linear',
          },
        ]}
      >
        <SVGComponent
          name={SVGName.THUMB_CIRCLE}
          width={size}
          height={size}
          rotate={thumb === THUMBS_DOWN ? '180deg' : undefined}
          fillColor={isChosen ? rebrandColors.jollyOrange : rebrandColors.blackTint2}
        />
      </Animated.View>
    </Touchable>
  );
}

const GAP = 4;

const styles = StyleSheet.create({
  thumbs: { flexDirection: 'row' },
  thumb: { overflow: 'hidden', paddingHorizontal: GAP },
});
