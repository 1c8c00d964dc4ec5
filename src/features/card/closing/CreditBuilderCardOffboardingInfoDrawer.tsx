/*
 * Reminds the holder of direct deposits and pending transactions, with a checkbox for each, before
 * leading on to the checklist. The ticks live in local state and end up only in the log, so the
 * button works with or without them. Back asks the drawer to animate its own closing, and the
 * drawer's onClose passes the logging of it to finish.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { useBackAs, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { CheckBox, CheckBoxLabelSide } from '@/ui/choices/CheckBox';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { creditBuilderCardOffboardingCopy } from './creditBuilderCardOffboardingCopy';

const route = Routes.CreditBuilderCardOffboardingInfoDrawer;
const copy = creditBuilderCardOffboardingCopy[route];
const { CHECKLIST } = copy;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);
/**
 * Closing the drawer is logged as an action of its own, apart from the taps on what is inside it.
 */
const logClosed = logActionEvent(AnalyticsEventAction.CLOSED, route);

/** What to see to before the card ends. The promises are the holder’s own affair: they hold nobody back. */
export default function CreditBuilderCardOffboardingInfoDrawer() {
  const navigation = useStackNavigation();
  const drawer = useRef<DrawerWrapperRef>(null);
  const finish = useFinishDrawer();
  const { bottom } = useSafeArea();
  const [checkedCancelledDirectDeposits, setDirectDeposits] = useState(false);
  const [checkedCancelledTransactions, setTransactions] = useState(false);
  // Starts the drawer's closing animation instead of navigating away directly. The ref is empty
  // until the drawer has mounted, hence the optional call.
  useBackAs(() => drawer.current?.triggerAnimateClose());

  // The drawer stays, and works again for whoever comes back.
  const proceed = () => {
    // Focus guards against a double tap better than a flag would: it is lost when the checklist
    // opens and regained on return, so nothing has to be reset.
    if (!navigation.isFocused()) return;
    // Sends both ticks as they stand: with only the first box ticked, the log gets true and false,
    // and the holder moves on all the same.
    logTap('primary_btn', { checkedCancelledDirectDeposits, checkedCancelledTransactions });
    navigation.navigate(Routes.CreditBuilderCardOffboardingChecklistScreen);
  };
  // A function that returns an element, not a component. A component defined in here would be a
  // new type on each render, and React would remount the checkbox at every tick.
  const promise = (label: string, isChecked: boolean, check: (value: boolean) => void, component: string) => (
    <CheckBox
      label={label}
      labelSide={CheckBoxLabelSide.LEFT}
      style={styles.promise}
      isChecked={isChecked}
      onPress={() => {
        // isChecked still holds the value from before the tap, so log and setter both get its
        // opposite: ticking an empty box logs checked as true.
        logTap(component, { checked: !isChecked });
        check(!isChecked);
      }}
    />
  );

  return (
    <DrawerWrapper
      ref={drawer}
      maxHeight={470}
      onClose={() => finish(() => logClosed('drawer'))}
      contentStyle={[styles.content, { paddingBottom: bottom }]}
      TopOverflow={
        <View aria-hidden style={styles.picture}>
          <Image name={ImageName.SKULLS_STARS} width={150} height={150} />
        </View>
      }
    >
      <Header
        uppercase
        weight={HeaderWeight.BOLD}
        size={TextSize.LARGE_TITLE}
        lineHeight={TextSize.LARGE_TITLE}
        style={styles.header}
      >
        {copy.HEADER}
      </Header>
      <Text lineHeight={20}>{copy.SUBHEADER}</Text>
      <View style={styles.box}>
        <Text size={TextSize.BODY} weight={TextWeight.BOLD}>
          {CHECKLIST.TITLE}
        </Text>
        {promise(
          CHECKLIST.DIRECT_DEPOSITS_CANCELLED,
          checkedCancelledDirectDeposits,
          setDirectDeposits,
          'direct_deposits_checkbox',
        )}
        {promise(
          CHECKLIST.TRANSACTIONS_CANCELLED,
          checkedCancelledTransactions,
          setTransactions,
          'transactions_checkbox',
        )}
      </View>
      <Button label={copy.CTA} onPress={proceed} />
    </DrawerWrapper>
  );
}

/**
 * The picture is 150 high and placed 75 above the top of what holds it, so half of it sticks out.
 * It takes no touches, which leaves whatever lies under it pressable.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.S },
  promise: { justifyContent: 'space-between' },
  picture: { position: 'absolute', top: -75, right: Spacing.XXS, pointerEvents: 'none' },
  // Leaves the picture its corner.
  header: { width: '60%' },
  box: {
    gap: Spacing.XXS,
    padding: Spacing.S,
    borderWidth: 1,
    borderColor: rebrandColors.blueTint3,
    borderRadius: Radii.L,
  },
});
