/*
 * Shows progress bars, circles and animated paths. One counter drives the animated bars and all
 * the circles, so a press on the button moves them together and lets their speeds and delays be
 * compared. The paths don't depend on it and differ only in colour, delay, looping and direction.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryOutlinedButton } from '@/ui/buttons/Button';
import { AnimatedPath } from '@/ui/progress/AnimatedPath';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { ProgressCircle } from '@/ui/progress/ProgressCircle';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Example } from './Example';

/**
 * The curve runs from 4 to 106 across and swings between 4.5 and 55.5 in height. It therefore fits
 * the 110 by 60 box in line, with a few units left at the edges for the thickness of the stroke.
 */
const wave = 'M4 30C21 -4 38 -4 55 30S89 64 106 30';
const line = { path: wave, width: 110, height: 60, strokeColor: rebrandColors.blueTint3, duration: 2000 };

export default function Progress() {
  // Goes 3, 4, 5, 6, 7 and then back to 0. The steps 6 and 7 go past the total of 5 on purpose of
  // the range check in the button, so the bars are also handed 120 and 140 percent.
  const [done, setDone] = useState(3);

  // Each step is worth 20 percent: at the start, 3 of 5 gives the bars 60, while the circles get 3
  // and 5 and are left to work out the share. The green bar sets overflow to visible so that its
  // handle may reach beyond the bar.
  return (
    <>
      <PrimaryOutlinedButton
        label={`${done} of 5: go on`}
        onPress={() => setDone(done === 7 ? 0 : done + 1)}
      />
      <Example name="ProgressBar" note="Usual, in green with a handle, and hardly begun" gap={24}>
        <ProgressBar animated percentageCompleted={done * 20} />
        <ProgressBar
          animated
          duration={800}
          percentageCompleted={done * 20}
          showBarHandle
          backgroundBarStyle={{ overflow: 'visible', backgroundColor: rebrandColors.greenTint3 }}
          progressBarStyle={{ backgroundColor: rebrandColors.ganjaGreen }}
          barHandleStyle={{ backgroundColor: rebrandColors.ganjaGreen }}
        />
        <ProgressBar percentageCompleted={3} />
      </Example>
      <Example name="ProgressCircle" note="With content, thicker and later, disabled">
        <View style={styles.row}>
          <ProgressCircle size={96} current={done} total={5}>
            <Text size={TextSize.SMALL_TITLE}>🎯</Text>
          </ProgressCircle>
          <ProgressCircle
            size={96}
            strokeWidth={12}
            current={done}
            total={5}
            delay={500}
            fillColor={rebrandColors.green}
          />
          <ProgressCircle size={96} current={done} total={5} disabled />
        </View>
      </Example>
      <Example name="AnimatedPath" note="Drawn once, again and again, and backwards">
        <View style={styles.row}>
          <AnimatedPath {...line} animationStrokeColor={rebrandColors.blue} delay={500} />
          <AnimatedPath {...line} animationStrokeColor={rebrandColors.strawberry} loop />
          <AnimatedPath {...line} animationStrokeColor={rebrandColors.ganjaGreen} isReverse />
        </View>
      </Example>
    </>
  );
}

/**
 * Three circles of 96 with two gaps of 16 need a width of 320, and three paths of 110 need 362; in
 * less space the last ones wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, justifyContent: 'space-between' },
});
