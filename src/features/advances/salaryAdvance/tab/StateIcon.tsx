/*
 * Draws an icon in a round, light blue-grey bubble, with a white ring on request.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import type { SVGName } from '@/ui/icons/SVGName';
import { Bubble } from '@/ui/pictures/Bubble';
import { colors } from '@/ui/tokens/colors';

type Props = {
  name: SVGName;
  /** A white ring around it. */
  outerCircle?: boolean;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * The ring takes 4 on both sides, so 62 - 2 × 4 leaves the same 54 as without it. The caller's
 * style comes last and wins over the ring's.
 */
export const StateIcon = ({ name, outerCircle, iconSize = 40, style }: Props) => (
  <Bubble
    size={outerCircle ? 62 : 54}
    color={colors.lightBlueGrey}
    style={[outerCircle && styles.ring, style]}
  >
    <SVGComponent name={name} width={iconSize} height={iconSize} />
  </Bubble>
);

const styles = StyleSheet.create({ ring: { borderWidth: 4, borderColor: colors.white } });
