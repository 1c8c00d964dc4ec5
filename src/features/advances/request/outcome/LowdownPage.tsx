/*
 * Lays out a closing page with a title, chat bubbles, peeping eyes and one button, and staggers
 * their entrance. A single duration sets the pace: title and lower eyes slide in first, and the
 * button fades in when they have arrived. Texts and the action come from the caller, and the page
 * keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeInLeft } from 'react-native-reanimated';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { Button } from '@/ui/buttons/Button';
import { EyeBalls } from '@/ui/decoration/EyeBalls';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { bottomEyeballPositions, topEyeballPositions } from './eyeballPositions';
import { LastEye } from './LastEye';
import { SalaryAdvanceHeader } from './SalaryAdvanceHeader';

type Props = {
  title: string;
  messages: readonly string[];
  label: string;
  /** Of the entrance, in milliseconds. */
  duration: number;
  onPress: () => void;
};

/** What to do next, once the money is on its way. */
export function LowdownPage({ title, messages, label, duration, onPress }: Props) {
  const { top, bottom } = useSafeArea();
  // Shared by the title and the lower eyes, so that they move in step.
  const entering = FadeInLeft.duration(duration);
  // The duration also serves as the delay of the eyes and the button. With 400, the title slides
  // in from 0 to 400 ms and the button fades in from 400 to 800 ms. The safe area insets are added
  // to the padding, so the content keeps clear of the screen's edges.
  return (
    <View style={[styles.page, { paddingTop: top + Spacing.L, paddingBottom: bottom + Spacing.S }]}>
      <Animated.View entering={entering} style={styles.title}>
        <EyeBalls eyeballPositions={topEyeballPositions} delay={duration} />
        <SalaryAdvanceHeader>{title}</SalaryAdvanceHeader>
      </Animated.View>
      <View style={styles.bubbles}>
        <ChatBubbles animateBubbles messages={messages as string[]} />
      </View>
      <Animated.View entering={entering} style={styles.eyes}>
        <EyeBalls eyeballPositions={bottomEyeballPositions} delay={duration} />
      </Animated.View>
      <Animated.View entering={FadeIn.delay(duration).duration(duration)}>
        <Button
          trackEvent
          label={label}
          onPress={onPress}
          style={styles.button}
          textStyle={styles.buttonText}
        />
        <LastEye delay={duration} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.S,
    overflow: 'hidden',
    backgroundColor: rebrandColors.blue,
  },
  title: { paddingTop: scaleHeight(80, 120) },
  // The eyes peep out behind them.
  bubbles: { zIndex: 1 },
  eyes: { height: scaleHeight(60, 100) },
  button: { backgroundColor: rebrandColors.green },
  buttonText: { color: rebrandColors.black },
});
