/*
 * Lays out the wide view: a column of tabs at the side and one or two framed phones next to it.
 * The open section comes from the parent and nothing is stored here; a tab calls `onOpen`, the
 * parent passes the new name back, and the frames load it through their `src`.
 */
import { type ComponentProps, createElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FenuCardLogo } from '@/ui/pictures/FenuLogo';
import { Text } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { SectionTabs } from './SectionTabs';

/**
 * Keep the widths at 600 or less: the gallery inside a frame measures the frame, and above that it
 * would draw a desk of its own. Heights are capped at 88% of the window, so in one 800 high the
 * large phone shrinks from 896 to 704 while the small one keeps its 568.
 */
const phones = [
  { about: 'A large phone', width: 414, height: 896 },
  { about: 'The smallest', width: 320, height: 568 },
];

/** A section as two phones show it, side by side. Each runs in a frame that it takes for its screen. */
export function Desk({ open, onOpen }: Pick<ComponentProps<typeof SectionTabs>, 'open' | 'onOpen'>) {
  // The phones and the side column take 414 + 320 + 168 = 902, before borders and gaps. In a
  // narrower window only the first phone is shown.
  const hasRoomForTwo = useWindowDimensions().width > 1000;
  return (
    <View style={styles.desk}>
      <View style={styles.side}>
        <View style={styles.logo}>
          <FenuCardLogo color={rebrandColors.blue} textColor={rebrandColors.white} width={70} height={40} />
        </View>
        <SectionTabs isColumn open={open} onOpen={onOpen} />
      </View>
      <View style={styles.phones}>
        {phones.slice(0, hasRoomForTwo ? 2 : 1).map(({ about, width, height }) => (
          <View key={about} style={styles.phone}>
            {createElement('iframe', {
              src: `/gallery/${open}`,
              title: `${open}: ${about}`,
              style: { ...frame, width, height: `min(${height}px, 88vh)` },
            })}
            <Text color={colorRoles.content.secondary}>{`${about}, ${width} × ${height}`}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * A plain object of CSS, because the iframe is a DOM element and not a React Native view. Width
 * and height are added for each phone.
 */
const frame = {
  border: `8px solid ${rebrandColors.bullishBlue}`,
  borderRadius: 36,
  backgroundColor: rebrandColors.white,
};

const styles = StyleSheet.create({
  desk: { flex: 1, flexDirection: 'row', backgroundColor: colorRoles.background.base },
  side: { width: 168, backgroundColor: colorRoles.background.primary },
  logo: { padding: Spacing.M, paddingBottom: Spacing.XS },
  phones: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XL,
    overflow: 'hidden',
  },
  phone: { alignItems: 'center', gap: Spacing.XS },
});
