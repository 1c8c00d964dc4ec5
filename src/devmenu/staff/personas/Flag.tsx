import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Bubble } from '@/ui/pictures/Bubble';
import { colors, rebrandColors } from '@/ui/tokens/colors';

type Props = {
  svgName: SVGName;
  label: string;
  isSelected: boolean;
  onPress: () => void;
  testID: string;
};

/** A country to choose. */
export const Flag = ({ svgName, label, isSelected, onPress, testID }: Props) => (
  <Touchable
    role="radio"
    aria-checked={isSelected}
    accessibilityLabel={label}
    testID={testID}
    onPress={onPress}
    style={styles.flag}
  >
    <SVGComponent name={svgName} width={118} height={85} />
    {isSelected && <Tick />}
  </Touchable>
);

const Tick = () => (
  <Bubble size={24} color={colors.emeraldGreen} style={styles.tick}>
    <SVGComponent name={SVGName.TICK} width={14} height={14} fillColor={rebrandColors.white} />
  </Bubble>
);

const styles = StyleSheet.create({
  flag: { width: 118, height: 85 },
  tick: { position: 'absolute', top: 30, right: 47 },
});
