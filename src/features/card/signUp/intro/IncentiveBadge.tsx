/*
 * Draws a tilted star with three centred lines of text over it: a lead-in, the amount, and what
 * the amount applies to. The star fills the badge's box absolutely, so it takes no part in the
 * layout and the texts alone are centred. The size of the star and that of the amount are worked
 * out once, when the module loads, and not on each render.
 */
import { StyleSheet, View } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { introCopy } from './introCopy';

const copy = introCopy.BOOST_INCENTIVE_TEST;
const SIZE = scaleSmallDevice(230, 288);
/**
 * Used as both text size and line height, so the big figure takes no more height than its own
 * size.
 */
const AMOUNT = scaleSmallDevice(72, 120);

/** How much more every advance would be. */
export function IncentiveBadge({ incentiveValue }: { incentiveValue: number }) {
  // Shared by the three headers and spread first, so that each of them adds only its own size and
  // spacing.
  const look = {
    centered: true,
    uppercase: true,
    weight: HeaderWeight.BOLD,
    color: rebrandColors.bullishBlue,
  };
  return (
    <View style={styles.badge}>
      <SVGComponent
        name={SVGName.STAR_BADGE}
        width={SIZE}
        height={SIZE}
        fillColor={rebrandColors.greenTint1}
        strokeColor={rebrandColors.greenTint1}
        style={StyleSheet.absoluteFill}
      />
      <Header {...look} size={TextSize.MEDIUM_TITLE}>
        {copy.GET}
      </Header>
      <Header {...look} hasRichText size={AMOUNT} lineHeight={AMOUNT}>
        {copy.AMOUNT(incentiveValue)}
      </Header>
      <Header
        {...look}
        size={scaleSmallDevice(TextSize.HEADLINE, TextSize.SMALL_TITLE)}
        lineHeight={scaleSmallDevice(20, 24)}
        style={styles.last}
      >
        {copy.ON_FUTURE_ADVANCES}
      </Header>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ rotate: '-9deg' }],
  },
  last: { marginTop: -8 },
});
