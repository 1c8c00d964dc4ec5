/*
 * Tells the user that advances are pausing and when to check back, with an icon hanging over the
 * card's top edge unless alternateStyle is set.
 */
import { StyleSheet, View } from 'react-native';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import type { SalaryAdvanceData } from '../salaryAdvanceRecords';
import { tabCopy } from '../tabCopy';
import { advanceCardCommonStyles } from './advanceCardCommonStyles';
import { StateIcon } from './StateIcon';

/**
 * endAt may be missing from the data; the template then gets an empty string rather than
 * undefined.
 */
type Props = { data: SalaryAdvanceData; alternateStyle?: boolean };

/** Between two advances there is a pause. */
export const CoolOff = ({ data, alternateStyle = false }: Props) => (
  <View style={!alternateStyle && styles.roomForIcon}>
    <View style={[advanceCardCommonStyles.container, alternateStyle && styles.flush]}>
      <Text
        centered
        size={TextSize.BODY}
        lineHeight={24}
        style={[styles.text, !alternateStyle && styles.belowIcon]}
      >
        {`${tabCopy.COOLING_OFF} ${tabCopy.templates.CHECK_BACK(data.endAt ?? '')}`}
      </Text>
      {!alternateStyle && <StateIcon outerCircle name={SVGName.ICE_CUBE_MELT} style={styles.icon} />}
    </View>
  </View>
);

/**
 * The two values of 31 belong together, as padding above and as the icon's offset into it. The
 * paddingTop of 44 replaces the general padding at the top only, which moves the text down from
 * the icon.
 */
const styles = StyleSheet.create({
  flush: { marginHorizontal: 0 },
  roomForIcon: { paddingTop: 31 },
  text: { padding: Spacing.M },
  belowIcon: { paddingTop: 44 },
  icon: { position: 'absolute', top: -31 },
});
