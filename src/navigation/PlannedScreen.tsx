/*
 * Fills a route with a placeholder page: a picture, a title made from the route's name and, except
 * on tab pages, a button that leads away. The title loses its suffix and is split at the capitals,
 * so TwoFAEnterCodeScreen becomes "Two FA Enter Code". The name comes from the current route, so
 * one component can serve many routes. The button goes back a step where there is one; on the
 * first page it ends the onboarding and starts afresh from a home screen.
 */
import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { action } from '@/state/actions';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { navigatorReset } from './navigationService';
import { type RouteName, Routes } from './routes';
import { isTabPage } from './tabPages';

/** "CreditReportModal" is the credit report. */
const toTitle = (name: string) =>
  name
    .replace(/(Screen|Modal|Drawer)(V2)?$/, '')
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1 $2');

/** Stands where a screen of the route table is still to come. */
export default function PlannedScreen() {
  const { name } = useRoute();
  const { top, bottom } = useSafeArea();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={[styles.middle, { paddingTop: top, paddingBottom: bottom }]}>
        <PlannedNotice />
        {!isTabPage(name as RouteName) && <WayBack />}
      </View>
    </ScrollView>
  );
}

/** Names the page that is still to come. */
const PlannedNotice = () => (
  <>
    <Image name={ImageName.CRYSTAL_BALL} width={160} height={160} resizeMode="contain" />
    <Header
      uppercase
      centered
      weight={HeaderWeight.BLACK}
      size={TextSize.PAGE_TITLE}
      lineHeight={TextSize.PAGE_TITLE}
      adjustsFontSizeToFit
      numberOfLines={4}
      style={styles.title}
    >
      {toTitle(useRoute().name)}
    </Header>
    <Text centered size={TextSize.BODY} lineHeight={24} color={rebrandColors.blackTint1}>
      This page is still to come.
    </Text>
  </>
);

/**
 * The type string ties this action to the state it changes. A different spelling would still
 * dispatch, but would no longer match.
 */
const setIsOnboarding = action<boolean>()('SET_IS_ONBOARDING');

/**
 * Chooses between stepping back and starting afresh. Its hooks all stand above the early return,
 * because React needs them to run in the same order on each render.
 */
function WayBack() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(isAuthenticatedUser);
  // Not `canGoBack`, which also holds while something lies over the first page.
  const isFirst = useNavigationState(({ routes }) => routes[0]?.key === key);
  // With routes [A, B], B's key differs from that of routes[0], so there is a page to go back to.
  // Only A gets the button below.
  if (!isFirst) return <Button label="Go back" onPress={() => navigation.goBack()} style={styles.button} />;

  const goOn = () => {
    // The page would have been a step of the onboarding, and every start would lead here again.
    dispatch(setIsOnboarding(false));
    // The tabs are for signed-in users; anyone else starts from the introduction.
    const home = isSignedIn ? Routes.ScreenTabNavigator : Routes.IntroductionScreen;
    // Replaces the whole stack instead of adding to it, so this page isn't left beneath home for a
    // back gesture to return to.
    navigatorReset({ index: 0, routes: [{ name: home }] });
  };
  return <Button label="Carry on" onPress={goOn} style={styles.button} />;
}

/**
 * With flexGrow on content and middle, a short notice fills the page and is centred, while a tall
 * one grows past it and scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorRoles.background.base },
  content: { flexGrow: 1 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Spacing.L },
  title: { marginTop: Spacing.M, marginBottom: Spacing.XXS },
  button: { marginTop: Spacing.L, alignSelf: 'stretch' },
});
