/*
 * Draws the button that asks for older messages, plain or with an entrance of its own. The rising
 * form wraps the plain one, so both share the label, the look and the press handler, which the
 * caller supplies.
 */
import { StyleSheet, View } from 'react-native';
import { Moving } from '@/ui/animation/Moving';
import { RoundedButton } from '@/ui/buttons/Button';
import { NAVIGATION_HEIGHT } from '@/ui/templates/measures';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { chatCopy } from '../../copy/chatCopy';

/**
 * Padding above the button, not the height of the whole: the button itself and 10 points below it
 * come on top.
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

/** The same above the oldest message, clear of the header. */
export const RisingLoadEarlier = ({ onPress, isPatient }: { onPress: () => void; isPatient: boolean }) => (
  <Moving
    motion="fadeInUp"
    duration={AnimationDurations.short}
    // The conversation may be on its way.
    delay={isPatient ? AnimationDurations.connectionManagerStatus : 0}
    style={styles.clear}
  >
    <LoadEarlier onPress={onPress} />
  </Moving>
);

/**
 * In the rising form the two top paddings add up: `clear` moves everything down by the header's
 * height, and `place` then leaves its own 85 points.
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
  clear: { paddingTop: NAVIGATION_HEIGHT },
});
