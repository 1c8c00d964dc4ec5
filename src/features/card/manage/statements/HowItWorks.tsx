/*
 * Draws howItWorksItems as a row of tiles that scrolls sideways. Each tile stacks its pictures, a
 * star badge with a number, and its label. The number is the place in the array plus one, so
 * reordering the items renumbers the steps. The label serves as the React key, so no two items may
 * share one.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { howItWorksItems } from './autopaymentTiles';

/** Four steps, told in a row of tiles. */
export const HowItWorks = () => (
  // Nothing in it can be pressed: for keyboards, it scrolls itself.
  <ScrollView horizontal showsHorizontalScrollIndicator={false} tabIndex={0} style={styles.row}>
    <View style={styles.tiles}>
      {howItWorksItems.map(({ label, icon, bgColor, textColor }, index) => (
        <View key={label} style={[styles.tile, { backgroundColor: bgColor }]}>
          <ScreenEmojis {...icon} />
          <View style={styles.badge}>
            <SVGComponent
              name={SVGName.STAR_BADGE}
              width={55}
              height={56}
              fillColor={rebrandColors.white}
              style={StyleSheet.absoluteFill}
            />
            <Header size={40} lineHeight={42} weight={HeaderWeight.BLACK}>
              {index + 1}
            </Header>
          </View>
          <Text size={20} lineHeight={23} weight={TextWeight.BOLD} color={textColor}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  </ScrollView>
);

/**
 * In a page padded by the same spacing, the padding of tiles gives back what the negative margin
 * of row takes away: the first tile lines up with the page, yet the row can scroll to the very
 * edge. A tile clips whatever reaches beyond its rounded corners. The badge has the 55 by 56 size
 * of the star, which fills it behind the number.
 */
const styles = StyleSheet.create({
  // From edge to edge of the page.
  row: { flexGrow: 0, marginHorizontal: -Spacing.S },
  tiles: { flexDirection: 'row', gap: Spacing.XS, paddingHorizontal: Spacing.S },
  tile: {
    width: 160,
    minHeight: 192,
    justifyContent: 'space-between',
    padding: Spacing.XS,
    borderRadius: Radii.L,
    overflow: 'hidden',
  },
  badge: { width: 55, height: 56, alignItems: 'center', justifyContent: 'center' },
});
