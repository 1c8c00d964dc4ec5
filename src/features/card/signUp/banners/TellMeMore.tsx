/*
 * Draws a label and a thick arrow side by side in the same blue; it takes no press itself, so the
 * card around it has to be the button.
 */
import { StyleSheet, View } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

export const TellMeMore = ({ label }: { label: string }) => (
  <View style={styles.row}>
    <Text weight={TextWeight.SEMIBOLD} color={rebrandColors.blue}>
      {label}
    </Text>
    <SVGComponent name={SVGName.ARROW_THICK} width={18} height={12} fillColor={rebrandColors.blue} />
  </View>
);

/**
 * Centring keeps the 12-high arrow level with the middle of the label.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
});
