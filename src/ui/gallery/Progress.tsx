import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AnimatedPath } from '@/ui/progress/AnimatedPath';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { ProgressCircle } from '@/ui/progress/ProgressCircle';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';

const wave = 'M4 30C26 -4 48 -4 70 30S114 64 136 30';
const line = { path: wave, width: 140, height: 60, strokeColor: rebrandColors.blueTint3 };

export default function Progress() {
  const [done, setDone] = useState(3);

  return (
    <View style={styles.page}>
      <TouchableOpacity accessibilityRole="button" onPress={() => setDone(done === 7 ? 0 : done + 1)} style={styles.next}>
        <Text size={TextSize.BODY} weight={TextWeight.SEMIBOLD} color={rebrandColors.blue}>
          Go on: {done} of 5
        </Text>
      </TouchableOpacity>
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
      <View style={styles.row}>
        <AnimatedPath {...line} animationStrokeColor={rebrandColors.blue} duration={2000} delay={500} />
        <AnimatedPath {...line} animationStrokeColor={rebrandColors.strawberry} duration={2000} loop />
        <AnimatedPath {...line} animationStrokeColor={rebrandColors.ganjaGreen} duration={2000} isReverse />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24 },
  next: { minHeight: 44, justifyContent: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 24 },
});
