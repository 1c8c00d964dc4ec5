/*
 * Draws the four steps of direct deposits as a column of pictures in circles, joined by lines and
 * lit up in turn. Each stage runs its own timer, counted from when it is mounted; since they are
 * mounted together, their delays form one sequence. The lines keep time separately through
 * `lineDelay`, so the two sets of delays must be tuned together. A line's length isn't known
 * beforehand: `Connector` measures the room it gets and only then draws.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { Bubble } from '@/ui/pictures/Bubble';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimatedPath } from '@/ui/progress/AnimatedPath';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';

const texts = directDepositScreensCopy.DirectDepositHowItWorksScreen.EDUCATION_STAGES;

/**
 * `delay` counts from mounting, not from the stage before. Pictures have their own width and
 * height because their proportions differ, while the circle around them has one size.
 */
type Stage = { imageName: ImageName; text: string; delay: number; imageWidth: number; imageHeight: number };

/** They light up one after the other; the delays are in milliseconds. */
const educationStages: readonly Stage[] = [
  {
    imageName: ImageName.BLUE_HAND_WITH_DOLLARS,
    text: texts.VERIFY_AND_OPEN,
    delay: 900,
    imageWidth: 50,
    imageHeight: 50,
  },
  {
    imageName: ImageName.BRANDS,
    text: texts.CONNECT_PAYROLL,
    delay: 1800,
    imageWidth: 70,
    imageHeight: 42,
  },
  {
    imageName: ImageName.DOLLAR_SIGN,
    text: texts.CONFIRM_AMOUNT,
    delay: 2700,
    imageWidth: 16,
    imageHeight: 40,
  },
  { imageName: ImageName.ROCK_ON_HAND, text: texts.THATS_IT, delay: 3600, imageWidth: 50, imageHeight: 50 },
];

/**
 * Adding one keeps the first line from starting at once: indexes 0, 1 and 2 give one, two and
 * three times `AnimationDurations.second`. The circles light at 900, 1800, 2700 and 3600
 * milliseconds, from `educationStages`.
 */
const getDelayBasedOnPathOrder = (index: number) => AnimationDurations.second * (index + 1);

/**
 * Four stages need three lines, so the last stage, index 3, gets no `lineDelay` and draws none.
 * The text serves as the key, which requires the stages to have different texts.
 */
export const DirectDepositsEducationHowItWorks = () => (
  <View>
    {educationStages.map((stage, index) => (
      <DirectDepositsEducationStage
        key={stage.text}
        {...stage}
        lineDelay={index < educationStages.length - 1 ? getDelayBasedOnPathOrder(index) : undefined}
      />
    ))}
  </View>
);

/** `lineDelay`: when the line to the next stage begins to be drawn. */
function DirectDepositsEducationStage({
  imageName,
  imageWidth,
  imageHeight,
  text,
  delay,
  lineDelay,
}: Stage & { lineDelay?: number }) {
  const [isLit, setIsLit] = useState(false);
  // The cleanup stops a pending timer when the stage is unmounted or its delay changes, so no
  // stale timer sets the state. Once lit, a stage stays lit.
  useEffect(() => {
    const timer = setTimeout(() => setIsLit(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);

  // Both checks compare `lineDelay` with undefined, so a delay of 0 would still get its line and
  // the space below its text.
  return (
    <View style={styles.stage}>
      <View>
        <Bubble size={CIRCLE} color={rebrandColors.purpleTint3} style={[styles.circle, isLit && styles.lit]}>
          <Image name={imageName} width={imageWidth} height={imageHeight} resizeMode="contain" />
        </Bubble>
        {lineDelay !== undefined && <Connector delay={lineDelay} />}
      </View>
      <View style={[styles.text, lineDelay !== undefined && styles.apart]}>
        <Text hasRichText size={TextSize.BODY} lineHeight={24}>
          {text}
        </Text>
      </View>
    </View>
  );
}

/** It is as long as the text beside it needs. */
function Connector({ delay }: { delay: number }) {
  // Starts at 0, which draws nothing, until `onLayout` reports the real height. Rounding up keeps
  // the line from ending short: 52.4 becomes 53. The line is positioned absolutely, so drawing it
  // doesn't alter the height being measured. In the path, x is 2, the middle of the width of 4, so
  // the stroke isn't cut off at one side; a new `LINE` needs a new x.
  const [height, setHeight] = useState(0);
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setHeight(Math.ceil(nativeEvent.layout.height))}
      style={styles.connector}
    >
      {height > 0 && (
        <AnimatedPath
          path={`M2 0V${height}`}
          width={LINE}
          height={height}
          strokeColor={rebrandColors.blueTint3}
          animationStrokeColor={rebrandColors.blueTint1}
          delay={delay}
          style={styles.line}
        />
      )}
    </View>
  );
}

/**
 * Declared below the components that use it, which works because they read it only when they
 * render, after the module has been evaluated.
 */
const CIRCLE = 78;
const LINE = 4;

/**
 * The left column stretches to the height of the row, and `flexGrow` gives the connector what the
 * circle leaves over, at least 40. Beside a text column that takes 150 with its margin, it gets
 * 150 - 78 = 72. The line starts at (78 - 4) / 2 = 37 and ends at 41, which puts its middle at 39,
 * the centre of the circle.
 */
const styles = StyleSheet.create({
  stage: { flexDirection: 'row', gap: Spacing.XS },
  circle: { borderWidth: LINE, borderColor: rebrandColors.blueTint3 },
  lit: { borderColor: rebrandColors.blueTint1 },
  connector: { flexGrow: 1, minHeight: 40 },
  line: { position: 'absolute', left: (CIRCLE - LINE) / 2 },
  // Beside the middle of the circle, unless it needs more room than that.
  text: { flex: 1, minHeight: CIRCLE, justifyContent: 'center', alignSelf: 'flex-start' },
  apart: { marginBottom: Spacing.S },
});
