/*
 * Offers a button for older messages at the top of the conversation, inside a space that is there
 * whether the button is or not. LoadEarlier is the button with its margins; EarlierMessages
 * reserves the space and fades the button in.
 */
import { StyleSheet, View } from 'react-native';
import { Moving } from '@/ui/animation/Moving';
import { RoundedButton } from '@/ui/buttons/Button';
import { NAVIGATION_HEIGHT } from '@/ui/templates/measures';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { chatCopy } from '../../copy/chatCopy';

/**
 * Used twice, as the padding above the button and as part of the reserved height, so that both
 * change together.
 */
const LOAD_EARLIER_HEIGHT = 85;

export const LoadEarlier = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.place}>
    <RoundedButton
      label={chatCopy.LOAD_EARLIER}
      onPress={onPress}
      style={styles.button}
      textStyle={styles.label}
    />
  </View>
);

/**
 * isPatient holds the button back for a while, so that it does not flash up when messages are
 * about to arrive.
 */
type Props = { isOffered: boolean; onPress: () => void; isPatient: boolean };

/** Room for the same above the oldest message, clear of the header. The rows stay in place when it comes and goes. */
export const EarlierMessages = ({ isOffered, onPress, isPatient }: Props) => (
  <View style={styles.top}>
    {isOffered && (
      <Moving
        motion="fadeInUp"
        duration={AnimationDurations.short}
        // The conversation may be on its way.
        delay={isPatient ? AnimationDurations.connectionManagerStatus : 0}
      >
        <LoadEarlier onPress={onPress} />
      </Moving>
    )}
  </View>
);

/**
 * The reserved height must exceed what the button takes. Its place needs 85 above and 10 below,
 * and top keeps 85 + 70 plus the navigation height, which leaves 60 and that height for the button
 * itself. Anything taller would push the rows down when it appears.
 */
const styles = StyleSheet.create({
  place: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingTop: LOAD_EARLIER_HEIGHT,
    paddingBottom: 10,
  },
  button: {
    flexGrow: 0,
    flexShrink: 0,
    flexBasis: 'auto',
    paddingHorizontal: 22,
    borderWidth: 0,
    backgroundColor: colors.lightGrey,
  },
  label: { color: colors.black },
  top: { minHeight: NAVIGATION_HEIGHT + LOAD_EARLIER_HEIGHT + 70, justifyContent: 'flex-end' },
});
