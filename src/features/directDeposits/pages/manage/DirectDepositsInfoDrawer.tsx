/*
 * Explains in a drawer what a pending deposit will bring and when. Opening it requests fresh
 * details, while the text is built at once from what the store already holds and changes when new
 * details arrive. Closing is logged in one of two ways: the button logs a tap and closes the
 * drawer through its ref, and other ways of closing log a closed event in the callback.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent, logEvent } from '@/analytics/analyticsLogging';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { selectDirectDepositDetails } from '@/features/directDeposits/state/directDepositSelectors';
import { getDirectDepositsDetails } from '@/features/directDeposits/state/directDepositsActions';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { getHeaderText } from './infoDrawerText';

/**
 * The route name doubles as the key of the copy table, so the two must stay the same for the
 * lookup to work.
 */
const route = Routes.DirectDepositsInfoDrawer;
const copy = directDepositScreensCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** What comes of a deposit that is on its way, and when. */
export default function DirectDepositsInfoDrawer() {
  const dispatch = useAppDispatch();
  const finish = useFinishDrawer();
  // The type argument names the one closing reason this drawer adds. The string passed to
  // triggerAnimateClose and the one compared in onCloseCallback have to agree with it.
  const drawer = useRef<DrawerWrapperRef<'button'>>(null);
  const details = useAppSelector(selectDirectDepositDetails);
  // Sent on opening without waiting; getHeaderText has a wording for details that are still
  // incomplete.
  useOnOpen(() => void dispatch(getDirectDepositsDetails.request()));

  return (
    <DrawerWrapper<'button'>
      ref={drawer}
      maxHeight={scaleSmallDevice(370, 390)}
      onClose={finish}
      onCloseCallback={by => {
        // The button has already logged its own tap, so a closed event here would count the same
        // closing twice.
        if (by !== 'button') logEvent({ component: route, action: AnalyticsEventAction.CLOSED });
      }}
      contentStyle={styles.content}
    >
      <Header uppercase size={TextSize.LARGE_TITLE} weight={HeaderWeight.BLACK}>
        {copy.HEADER}
      </Header>
      <Text hasRichText size={TextSize.BODY} lineHeight={22}>
        {getHeaderText(details)}
      </Text>
      <View style={styles.middle}>
        <View style={styles.bullets}>
          {[copy.BULLET_ONE, copy.BULLET_TWO].map(text => (
            <View key={text} style={styles.bullet}>
              <Image name={ImageName.SPARKLE_BLUE} width={30} height={40} resizeMode="contain" />
              <Text size={TextSize.BODY} style={styles.text}>
                {text}
              </Text>
            </View>
          ))}
        </View>
        <Image name={ImageName.BLUE_HAND_WITH_DOLLARS} width={120} height={120} style={styles.hand} />
      </View>
      <Button
        label={copy.CTA}
        onPress={() => {
          logTap('primary_btn');
          // Closes through the drawer's animation rather than calling finish directly, and passes
          // the reason that the callback checks. If the ref is not set, the optional chaining
          // makes this do nothing.
          drawer.current?.triggerAnimateClose('button');
        }}
      />
    </DrawerWrapper>
  );
}

/**
 * The bullets take the width that the picture leaves, and the text inside each bullet takes what
 * its sparkle leaves, so long lines wrap instead of pushing the hand out.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.XS, paddingBottom: Spacing.M },
  middle: { flexDirection: 'row', alignItems: 'center' },
  bullets: { flex: 1, gap: Spacing.XXS },
  bullet: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  text: { flex: 1 },
  // It comes in over the edge.
  hand: { marginRight: -Spacing.S },
});
