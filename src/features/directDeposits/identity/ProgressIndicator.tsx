/*
 * Draws a row of numbered circles joined by short lines, for the title of the camera and check
 * screens. It keeps no state: the two numbers it is given decide everything.
 */
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';

export type ProgressIndicatorData = {
  totalSteps: number;
  /** From 1. Without one, the first is being done. */
  activeStep?: number;
};

const SIZE = 24;
const { white, blue, blueTint3, iconSuccess } = rebrandColors;

/** Numbered steps in a row: done, being done, or still to do. */
export function ProgressIndicator({
  totalSteps,
  activeStep,
  style,
}: ProgressIndicatorData & { style?: StyleProp<ViewStyle> }) {
  // Numbers from 1. A total of 2.4 makes two steps, and a negative one makes none.
  const steps = Array.from({ length: Math.max(0, Math.round(totalSteps)) }, (_, index) => index + 1);
  // With 3 steps and 2 active, 1 gets a tick, 2 is white on blue and 3 is blue on the pale tint.
  // An active step above the total ticks them all.
  const active = activeStep ?? 1;
  // Read out as one element with one label, not circle by circle.
  return (
    <View accessible aria-label={`Step ${active} of ${steps.length}`} style={[styles.row, style]}>
      {steps.map(step => (
        <Fragment key={step}>
          {step > 1 && <View style={styles.line} />}
          {step < active ? (
            <View style={[styles.step, { backgroundColor: iconSuccess }]}>
              <SVGComponent name={SVGName.TICK_LONG} width={12} height={9} strokeColor={white} />
            </View>
          ) : (
            <View style={[styles.step, { backgroundColor: step === active ? blue : blueTint3 }]}>
              <Text weight={TextWeight.BOLD} color={step === active ? white : blue}>
                {step}
              </Text>
            </View>
          )}
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Half the size as radius makes the square a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  step: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: { width: 16, height: 2, marginHorizontal: 4, backgroundColor: blueTint3 },
});
