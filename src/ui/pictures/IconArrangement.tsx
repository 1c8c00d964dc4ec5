import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type IconPosition = Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>;

type Props = {
  Icon: ComponentType;
  iconPositions: readonly IconPosition[];
  /** In degrees, one for each position. */
  iconRotations?: readonly number[];
  /** Added to every copy. */
  style?: StyleProp<ViewStyle>;
};

/** Copies of one picture at fixed places of the container that they are drawn in. */
export const IconArrangement = ({ Icon, iconPositions, iconRotations, style }: Props) =>
  iconPositions.map((position, index) => (
    <View
      // biome-ignore lint/suspicious/noArrayIndexKey: the copies differ by nothing else
      key={`icon-${index}`}
      style={[
        styles.icon,
        position,
        iconRotations && { transform: [{ rotate: `${iconRotations[index] ?? 0}deg` }] },
        style,
      ]}
    >
      <Icon />
    </View>
  ));

const styles = StyleSheet.create({ icon: { position: 'absolute' } });
