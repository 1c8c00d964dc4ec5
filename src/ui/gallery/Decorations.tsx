/*
 * Puts the decorative parts on show: eyes that follow a touch or bounce in, a rotating picture,
 * and gradients. Touches in the first scene go to `lookAt`, which yields new angles for the eyes
 * drawn there. The second scene uses the same eye positions but is only mounted and unmounted by
 * its button. The rest has no state and draws presets or fixed colours.
 */
import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { PrimaryOutlinedButton } from '@/ui/buttons/Button';
import { calculateEyeBallDimensions, EyeBall, useEyeBallPositions } from '@/ui/decoration/EyeBall';
import { EyeBalls } from '@/ui/decoration/EyeBalls';
import {
  CustomGradient,
  FenuDarkBlueToLightBlue,
  FenuLongBlueGradient,
  FenuShortBlueGradient,
  Gradient,
  HorizontalGradient,
  VerticalGradient,
} from '@/ui/decoration/Gradient';
import { GRADIENT, gradientPresets } from '@/ui/decoration/gradientPresets';
import { Rotate } from '@/ui/decoration/Rotate';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Example } from './Example';

/**
 * Used three times: to place the eyes, to work out their angles, and for `EyeBalls`. The order
 * matters, as an angle belongs to the eye with the same index. `left` is also the React key, so
 * two eyes can't share one.
 */
const eyes = [
  { left: 40, top: 40, ...calculateEyeBallDimensions(110) },
  { left: 170, top: 40, ...calculateEyeBallDimensions(110) },
];

export default function Decorations() {
  const [angles, lookAt] = useEyeBallPositions(eyes);
  // Hiding removes `EyeBalls` from the tree altogether, so showing it again mounts a new one, and
  // its entrance starts from the beginning.
  const [isShown, setIsShown] = useState(true);

  // Runs both when a touch is granted and when it moves, so the eyes turn at the first contact and
  // not only on a drag. The scene has to claim the touch through `onStartShouldSetResponder`, or
  // neither event would reach it.
  const follow = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) =>
    lookAt({ x: locationX, y: locationY });

  return (
    <>
      <Example name="EyeBall, useEyeBallPositions" note="They follow a finger">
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
      </Example>
      <Example name="EyeBalls" note="They bounce in and look about">
        <View style={styles.scene}>{isShown && <EyeBalls eyeballPositions={eyes} delay={300} />}</View>
        <PrimaryOutlinedButton
          label={isShown ? 'Take them away' : 'Let them bounce in'}
          onPress={() => setIsShown(!isShown)}
        />
      </Example>
      <Example name="Rotate">
        <Rotate distance={12} duration={3000} style={styles.planet}>
          <Image name={ImageName.ROCKET_SHIP} width={64} height={64} />
        </Rotate>
      </Example>
      <Example name="VerticalGradient" note="All presets. Some are made to lie over pictures.">
        <View style={styles.grid}>
          {Object.entries(GRADIENT).map(([name, gradient]) => (
            <View key={name} style={styles.tile}>
              <VerticalGradient gradient={gradient} style={styles.swatch} />
              <Text size={TextSize.FOOTNOTE}>{name.toLowerCase().replaceAll('_', ' ')}</Text>
            </View>
          ))}
        </View>
      </Example>
      <Example name="Gradient">
        <Gradient gradient={GRADIENT.GREEN_TO_GREY} style={styles.swatch} />
      </Example>
      <Example name="FenuLongBlueGradient, FenuShortBlueGradient, FenuDarkBlueToLightBlue">
        <FenuLongBlueGradient style={styles.swatch} />
        <FenuShortBlueGradient style={styles.swatch} />
        <FenuDarkBlueToLightBlue style={styles.swatch} />
      </Example>
      <Example name="CustomGradient" note="What is no colour is left out">
        <CustomGradient
          gradient={[rebrandColors.blue, 'no colour', rebrandColors.purple]}
          style={styles.swatch}
        />
      </Example>
      <Example name="HorizontalGradient">
        <HorizontalGradient gradient={gradientPresets.creditScorePoorToExcellent} style={styles.swatch} />
      </Example>
    </>
  );
}

/**
 * Tiles start from 88 points and grow to fill their row. Three need 3 × 88 + 2 × 12 = 288, so a
 * grid 300 wide holds three and wraps the fourth, which would need 388. A swatch sets only its
 * height and takes its width from what surrounds it.
 */
const styles = StyleSheet.create({
  scene: { height: 150, borderRadius: 12, backgroundColor: rebrandColors.purpleTint2, zIndex: 0 },
  planet: { alignSelf: 'center', margin: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: { flexGrow: 1, flexBasis: 88, gap: 4 },
  swatch: { height: 64, borderRadius: 8 },
});
