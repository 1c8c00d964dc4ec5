/*
 * Draws the tab bar of the Borrow pages. The tabs and their order come from plusTabs, and `pages`
 * merely filters them, so its own order has no effect. The focused tab gets a raised background in
 * the page's colour, with a flare at each foot that makes tab and page look like one shape.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { RouteName } from '@/navigation/routes';
import { Touchable } from '@/ui/buttons/Touchable';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { castShadow } from '@/ui/tokens/castShadow';
import { colorRoles } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { CASH_ADVANCE_TAB_BACKGROUND_COLOR, plusTabs } from './plusTabs';

type Props = { pages: readonly string[]; focused: string; onPress: (route: RouteName) => void };

/** The tabs of those pages that are there, like folders: the one in front is one piece with its page. */
export const PlusNavigationTabBar = ({ pages, focused, onPress }: Props) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {plusTabs
      .filter(({ route }) => pages.includes(route))
      .map(({ route, label }) => (
        <PlusNavigationTab
          key={route}
          label={label}
          isFocused={route === focused}
          onPress={() => onPress(route)}
        />
      ))}
  </View>
);

type TabProps = { label: string; isFocused: boolean; onPress: () => void };

/**
 * The background comes before the label so that it is painted beneath it.
 */
const PlusNavigationTab = ({ label, isFocused, onPress }: TabProps) => (
  <Touchable
    accessibilityRole="tab"
    accessibilityLabel={label}
    aria-selected={isFocused}
    onPress={onPress}
    style={[styles.tab, isFocused && styles.inFront]}
  >
    {isFocused && <NavigationTabBarItemBackground />}
    <Header
      uppercase
      centered
      weight={HeaderWeight.BOLD}
      size={TextSize.HEADLINE}
      numberOfLines={1}
      color={isFocused ? colorRoles.content.primary : colorRoles.content.accent}
    >
      {label}
    </Header>
  </Touchable>
);

/**
 * Fills the tab and carries both flares, which hang out over the neighbouring tabs; zIndex on the
 * focused tab keeps them on top.
 */
const NavigationTabBarItemBackground = () => (
  <View style={styles.raised}>
    <InvertedCorner side="left" />
    <InvertedCorner side="right" />
  </View>
);

/** The concave flare between a folder's tab and the folder. */
const InvertedCorner = ({ side }: { side: 'left' | 'right' }) => (
  <Svg
    width={17}
    height={16}
    style={[styles.corner, side === 'left' ? styles.leftCorner : styles.rightCorner]}
  >
    <Path d="M0 0H1A16 16 0 0 0 17 16H0Z" fill={CASH_ADVANCE_TAB_BACKGROUND_COLOR} />
  </Svg>
);

/**
 * The numbers here depend on each other. The raised background reaches 8 above its tab, which fits
 * in the bar's top padding of 10. A corner is 17 wide but shifted out by 16, so 1 overlaps the tab
 * and hides the seam; the path's flat first unit covers that strip, and its arc of radius 16
 * curves through the rest. The path is drawn for the right side, and scaleX: -1 mirrors it for the
 * left.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingTop: 10 },
  tab: {
    flex: 1,
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: Spacing.XXS,
    borderTopLeftRadius: Radii.XL,
    borderTopRightRadius: Radii.XL,
    backgroundColor: colorRoles.background.lightAccent,
  },
  inFront: { zIndex: 1 },
  raised: {
    position: 'absolute',
    top: -8,
    bottom: 0,
    left: 0,
    right: 0,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    backgroundColor: CASH_ADVANCE_TAB_BACKGROUND_COLOR,
    ...castShadow({ color: colorRoles.content.primary, x: 0, y: 10, opacity: 0.24, blur: 8 }),
  },
  corner: { position: 'absolute', bottom: 0 },
  leftCorner: { left: -16, transform: [{ scaleX: -1 }] },
  rightCorner: { right: -16 },
});
