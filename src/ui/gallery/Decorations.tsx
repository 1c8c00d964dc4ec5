import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { calculateEyeBallDimensions, EyeBall, useEyeBallPositions } from '@/ui/decoration/EyeBall';
import { EyeBalls } from '@/ui/decoration/EyeBalls';
import { CustomGradient, Gradient, HorizontalGradient, VerticalGradient } from '@/ui/decoration/Gradient';
import { GRADIENT, gradientPresets } from '@/ui/decoration/gradientPresets';
import { Rotate } from '@/ui/decoration/Rotate';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';

const eyes = [
  { left: 40, top: 40, ...calculateEyeBallDimensions(110) },
  { left: 170, top: 40, ...calculateEyeBallDimensions(110) },
];

export default function Decorations() {
  const [angles, lookAt] = useEyeBallPositions(eyes);
  const [isShown, setIsShown] = useState(true);

  const follow = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) =>
    lookAt({ x: locationX, y: locationY });

  return (
    <View style={styles.page}>
      <View
        style={styles.scene}
        onStartShouldSetResponder={() => true}
        onResponderGrant={follow}
        onResponderMove={follow}
      >
        {eyes.map((eye, index) => (
          <EyeBall key={eye.left} {...eye} rotateAngle={angles[index] ?? 0} />
        ))}
      </View>
      <View style={styles.scene}>{isShown && <EyeBalls eyeballPositions={eyes} delay={300} />}</View>
      <Text onPress={() => setIsShown(!isShown)} color={rebrandColors.blue} style={styles.link}>
        Let them bounce in again
      </Text>
      <Rotate distance={12} duration={3000} style={styles.planet}>
        <Image name={ImageName.ROCKET_SHIP} width={64} height={64} />
      </Rotate>
      <View style={styles.grid}>
        {Object.entries(GRADIENT).map(([name, gradient]) => (
          <View key={name} style={styles.tile}>
            <VerticalGradient gradient={gradient} style={styles.swatch} />
            <Text size={TextSize.FOOTNOTE}>{name.toLowerCase().replaceAll('_', ' ')}</Text>
          </View>
        ))}
      </View>
      <Gradient gradient={GRADIENT.DARK_BLUE_TO_LIGHT_BLUE} style={styles.swatch} />
      <CustomGradient
        gradient={[rebrandColors.blue, 'no colour', rebrandColors.purple]}
        style={styles.swatch}
      />
      <HorizontalGradient gradient={gradientPresets.creditScorePoorToExcellent} style={styles.swatch} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  scene: { height: 150, borderRadius: 12, backgroundColor: rebrandColors.purpleTint2, zIndex: 0 },
  link: { paddingVertical: 12 },
  planet: { alignSelf: 'center', margin: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: { width: 88, gap: 4 },
  swatch: { height: 64, borderRadius: 8 },
});
