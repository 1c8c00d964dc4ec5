/*
 * Draws a narrow strip of icon buttons over the right side of the page, each leading to another
 * route. The menu's slice decides whether it is shown and which page was visited last; that page,
 * if known, gets a button at the end. The strip keeps no state of its own.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { platformUtils } from '@/state/deviceInformation';
import { useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { selectLastVisitedRoute, selectShowDevQuickLinks } from '../../pawGateSlice';

type Link = { icon: SVGName; height: number; route: RouteName; label: string };

/**
 * Shown from top to bottom in this order. The height also serves as the width, so each icon gets a
 * square. Labels are both what screen readers say and the React keys, so they must differ from
 * each other and from "Last page".
 */
const links: Link[] = [
  { icon: SVGName.SKULL_SPARKLE, height: 17, route: Routes.PawGateScreen, label: 'Menu' },
  { icon: SVGName.ROCKET, height: 20, route: Routes.PawGateLaunchpad, label: 'Launchpad' },
  { icon: SVGName.STAR_LINE_ICON, height: 18, route: Routes.TestingUsersScreen, label: 'Testing users' },
  { icon: SVGName.PERSON_ICON, height: 18, route: Routes.PawGatePersonasListScreen, label: 'Personas' },
  { icon: SVGName.COG, height: 19, route: Routes.AppConfigurationScreen, label: 'App configuration' },
];

/** Short ways from the conversation into the menu, and back to the page before. */
export default function DevQuickLinks() {
  const { navigate } = useStackNavigation();
  const { top } = useSafeArea();
  const isShown = useAppSelector(selectShowDevQuickLinks);
  const last = useAppSelector(selectLastVisitedRoute);
  // Stands after the hooks, since React needs them called in the same order on every render, shown
  // or not.
  if (!isShown) return null;

  // Builds a new array, so the shared links stay as they are: five buttons, or six with a last
  // page. That page is opened by its name alone, without the parameters it had before.
  const all = last
    ? [...links, { icon: SVGName.ARROW_SWIGGLE, height: 15, route: last, label: 'Last page' }]
    : links;
  // Placed below the safe area: with an inset of 47 the strip starts at 67, or at 66 on Android.
  return (
    <View
      testID="dev_quick_links"
      style={[styles.strip, { top: top + (platformUtils.isAndroid() ? 19 : 20) }]}
    >
      <View style={styles.cap} />
      {all.map(({ icon, height, route, label }, index) => (
        <Fragment key={label}>
          {index > 0 && <View style={styles.divider} />}
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={label}
            style={styles.link}
            onPress={() => navigate(route)}
          >
            <SVGComponent
              name={icon}
              width={height}
              height={height}
              fillColor={rebrandColors.white}
              strokeColor={rebrandColors.white}
            />
          </Touchable>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The strip's width and, halved, its corner radius: 38 gives corners of 19, so the ends are half
 * circles and the cap is a full one. It must be declared before the styles, which read it while
 * the module loads.
 */
const WIDTH = 38;

/**
 * The hidden overflow cuts what lies inside to the round ends.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    right: 15,
    zIndex: 2,
    width: WIDTH,
    overflow: 'hidden',
    borderRadius: WIDTH / 2,
    backgroundColor: rebrandColors.bullishBlue,
  },
  cap: { height: WIDTH, borderRadius: WIDTH / 2, backgroundColor: colorRoles.background.primary },
  divider: { height: 1, marginHorizontal: 8, backgroundColor: rebrandColors.blueTint2 },
  link: { height: 44, alignItems: 'center', justifyContent: 'center' },
});
