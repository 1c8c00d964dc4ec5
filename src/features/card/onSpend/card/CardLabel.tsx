import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Label } from '@/ui/text/Label';
import { rebrandColors } from '@/ui/tokens/colors';

type Props = {
  value: string;
  isAlert?: boolean;
  /** Where it stands. */
  style?: StyleProp<ViewStyle>;
};

/** Says in a corner of a card what kind it is, or what is wrong with it. */
export const CardLabel = ({ value, isAlert, style }: Props) => (
  <View style={style}>
    <Label
      value={value}
      style={[styles.tag, isAlert && styles.alert]}
      textStyle={[styles.text, isAlert && styles.alertText]}
    />
  </View>
);

const styles = StyleSheet.create({
  tag: { borderRadius: 20, paddingHorizontal: 10, backgroundColor: rebrandColors.white },
  text: { color: rebrandColors.blackTint2, textTransform: 'capitalize' },
  alert: { backgroundColor: rebrandColors.red },
  alertText: { color: rebrandColors.white },
});
