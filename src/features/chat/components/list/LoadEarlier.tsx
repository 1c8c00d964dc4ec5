import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { RoundedButton } from '@/ui/buttons/Button';
import { NAVIGATION_HEIGHT } from '@/ui/templates/measures';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { chatCopy } from '../../copy/chatCopy';

export const LOAD_EARLIER_HEIGHT = 85;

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
export const RisingLoadEarlier = ({ onPress }: { onPress: () => void }) => (
  <Animated.View style={motion.rising}>
    <LoadEarlier onPress={onPress} />
  </Animated.View>
);

const styles = StyleSheet.create({
  place: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingTop: LOAD_EARLIER_HEIGHT,
    paddingBottom: 10,
  },
  button: { flex: 0, paddingHorizontal: 22, borderWidth: 0, backgroundColor: colors.lightGrey },
  label: { color: colors.black },
});

// Style sheets take no animations in a browser.
const motion = {
  rising: {
    paddingTop: NAVIGATION_HEIGHT,
    animationName: {
      from: { opacity: 0, transform: [{ translateY: 20 }] },
      to: { opacity: 1, transform: [{ translateY: 0 }] },
    },
    animationDuration: AnimationDurations.short,
  },
} as const;
