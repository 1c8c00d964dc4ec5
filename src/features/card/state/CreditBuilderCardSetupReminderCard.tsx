/*
 * Draws a pressable row with an icon and header above a subheader, and a chevron after them. It
 * keeps no state and doesn't decide when it is shown: texts, press and extra style come from
 * whoever renders it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OnPressScale } from '@/ui/buttons/OnPressScale';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

/**
 * The style is laid over the card's own, so it can add a margin but also override the border or
 * padding.
 */
type Props = { header: string; subheader: string; onPress: () => void; style?: StyleProp<ViewStyle> };

/** Reminds somebody of the card that they could have by now. */
export const CreditBuilderCardSetupReminderCard = ({ header, subheader, onPress, style }: Props) => (
  <OnPressScale onPress={onPress} style={[styles.card, style]}>
    <View style={styles.texts}>
      <View style={styles.header}>
        <SVGComponent
          name={SVGName.BANG_ICON}
          width={24}
          height={24}
          fillColor={rebrandColors.jollyOrange}
          strokeColor={rebrandColors.black}
        />
        <Header hasRichText weight={HeaderWeight.BOLD} size={TextSize.HEADLINE} style={styles.headerText}>
          {header}
        </Header>
      </View>
      <Text hasRichText lineHeight={20} color={rebrandColors.textSubdued}>
        {subheader}
      </Text>
    </View>
    <SVGComponent name={SVGName.CHEVRON} width={12} height={18} strokeWidth={1} />
  </OnPressScale>
);

/**
 * With flex 1 the texts take the width that the chevron leaves, and a long header wraps beside its
 * icon. As only a minimum height is set, the card grows with longer texts.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 102,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    padding: Spacing.S,
    borderWidth: 1,
    borderRadius: Radii.L,
    borderColor: rebrandColors.jollyOrange,
    backgroundColor: rebrandColors.white,
  },
  texts: { flex: 1, gap: Spacing.XXS },
  header: { flexDirection: 'row', alignItems: 'center' },
  headerText: { flex: 1, marginLeft: Spacing.XS },
});
