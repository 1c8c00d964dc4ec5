/*
 * Lets the user pick a debit card for the first top-up, or go and link a new one. The cards come
 * from the store and the choice lives in a small hook, which can follow the main card. Both
 * buttons first let the drawer slide away and act after that. Paying asks for the chosen card to
 * become the default; linking opens another drawer. Either way the params received here travel on
 * to the legals page.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CardLinkingIntent, CardLinkPurpose } from '@/features/advances/payments/paymentEnums';
import { ProviderLogo } from '@/features/card/addMoney/ProviderLogo';
import { CardEvents } from '@/features/card/state/cardEvents';
import {
  selectAllSubscriptionCards,
  selectCreditBuilderCardTopupCard,
} from '@/features/card/state/cardSelectors';
import { creditBuilderCardCopy } from '@/features/card/state/creditBuilderCardCopy';
import { changeDefaultStripeCard } from '@/features/plus/subscription/subscriptionActions';
import { type ScreenProps, useBackAs } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { popRoute } from '@/ui/navigationActions';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { drawersCopy } from './drawersCopy';
import { PaymentOption } from './PaymentOption';

/**
 * Merged into the app's own RouteParams, so that ScreenProps and navigation calls know the types
 * of this drawer's params.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    /** All of it is handed on to the page that follows. */
    CreditBuilderCardChoosePaymentMethodDrawer: {
      /** In dollars. */
      topupAmount: string | number;
      /**
       * Left out, it counts as false: no card is chosen at first, and the main button stays
       * disabled until one is tapped.
       */
      isMainCardSelectedByDefault?: boolean;
      skipSuccessScreen?: boolean;
      scheduledTopupDate?: string;
      topupFrequency?: string;
    };
  }
}

const copy = drawersCopy.CHOOSE_PAYMENT_METHOD_DRAWER;
/**
 * Where both ways end, paying with a listed card and linking a new one.
 */
const next = Routes.CreditBuilderCardOnboardingLegalsScreen;

/** The card that the user has picked, until another card becomes the main one. */
function useChosenCard(isMainCardSelectedByDefault = false) {
  // Compared by id and not as an object, so fetching the same card again does not undo the user's
  // choice.
  const mainId = useAppSelector(selectCreditBuilderCardTopupCard)?.id;
  // Keeps the main card's id as it was at the moment of the tap, to tell later whether it has
  // changed.
  const [picked, setPicked] = useState<{ id: string; mainId?: string }>();
  // Example with the default on and main card A: nothing picked yet, so undefined differs from A
  // and A is chosen. Tapping B stores B with A, the ids match and B is chosen. Should C become the
  // main card, A differs from C and the choice moves to C. With the default off, a pick never goes
  // out of date.
  const isOutdated = isMainCardSelectedByDefault && picked?.mainId !== mainId;
  return {
    chosenId: isOutdated ? mainId : picked?.id,
    // Takes the main id of this render along with the pick; without it the pick would count as
    // outdated at once.
    choose: (id: string) => setPicked({ id, mainId }),
  };
}

/** Which of the user's debit cards pays for the first money on the credit-builder card. */
export default function ChoosePaymentMethodDrawer({
  navigation,
  route: { key, params },
}: ScreenProps<'CreditBuilderCardChoosePaymentMethodDrawer'>) {
  // Every hook has to run before the early return below, since React needs the same hooks in the
  // same order on each render.
  const dispatch = useAppDispatch();
  const drawer = useRef<DrawerWrapperRef<() => void>>(null);
  const finish = useFinishDrawer();
  const { bottom } = useSafeArea();
  const cards = useAppSelector(selectAllSubscriptionCards) ?? [];
  const { chosenId, choose } = useChosenCard(params?.isMainCardSelectedByDefault);
  // The amount may come as text or as a number: '30.5' gives 30.5, and a missing one becomes the
  // text 'undefined', which gives NaN.
  const amount = Number.parseFloat(String(params?.topupAmount));
  const hasAmount = Number.isFinite(amount);
  useLeaveUnless(hasAmount);
  // The phone's back takes the same sliding way out as the drawer's own closing, with no action
  // handed over.
  useBackAs(() => drawer.current?.triggerAnimateClose());
  if (!hasAmount) return null;

  // Makes a press handler. The event and the action wait until the drawer has closed, and reach
  // finish through onCloseCallback.
  const leaveFor = (event: string, action: () => void) => () =>
    drawer.current?.triggerAnimateClose(() => {
      logEventDeprecated(event);
      action();
    });
  // The new page takes the drawer's place, and is told where to lead once a card is linked, with
  // the same params.
  const addCard = () =>
    navigation.replace(Routes.CardLinkDrawer, {
      cardLinkPurpose: [CardLinkPurpose.SUBSCRIPTION],
      cardLinkingIntent: CardLinkingIntent.ADD_NEW,
      description: copy.CARD_LINK_DRAWER_DESCRIPTION,
      onSuccessGoToRoute: next,
      onSuccessParams: params,
    });
  const pay = () => {
    // It is the page below that asks, and is led on.
    popRoute(key);
    // The button is disabled while chosenId is empty, so the id is there whenever this runs. It is
    // the one from the render in which the button was pressed.
    dispatch(
      changeDefaultStripeCard.request({
        id: chosenId!,
        onSuccessGoToRoute: next,
        onSuccessParams: params,
        skipSuccessScreen: params?.skipSuccessScreen,
      }),
    );
  };

  // When no button was pressed, onCloseCallback gets no action and its default logs the closing
  // instead. So a press logs its own event, and not the closing one as well.
  return (
    <DrawerWrapper
      ref={drawer}
      maxHeight={470}
      onClose={() => {}}
      onCloseCallback={(
        action = () => logEventDeprecated(CardEvents.CREDIT_BUILDER_CARD_CHOOSE_PAYMENT_METHOD_DRAWER_CLOSED),
      ) => finish(action)}
      contentStyle={[styles.content, { paddingBottom: bottom }]}
    >
      <Header size={37} weight={HeaderWeight.BOLD}>
        {copy.TITLE}
      </Header>
      <Text hasRichText size={TextSize.BODY}>
        {copy.DESCRIPTION(amount)}
      </Text>
      <ScrollView style={styles.list} contentContainerStyle={styles.cards}>
        {cards.map(({ id, provider = '', last4Digits = '', expiryMonth, expiryYear }) => (
          <PaymentOption
            key={id}
            picture={<ProviderLogo provider={provider} width={50} height={32} />}
            title={creditBuilderCardCopy.templates.CARD_TITLE(provider, last4Digits)}
            subtitle={copy.CARD_EXPIRY(expiryMonth, expiryYear)}
            isChosen={id === chosenId}
            onPress={() => choose(id)}
          />
        ))}
      </ScrollView>
      <Touchable
        accessibilityRole="link"
        reach={8}
        style={styles.link}
        onPress={leaveFor(
          CardEvents.CREDIT_BUILDER_CARD_CHOOSE_PAYMENT_METHOD_DRAWER_ADD_PAYMENT_METHOD_TAPPED,
          addCard,
        )}
      >
        <Text size={TextSize.BODY} weight={TextWeight.MEDIUM} color={rebrandColors.blue}>
          {copy.ADD_NEW_PAYMENT_METHOD}
        </Text>
      </Touchable>
      <Button
        label={copy.CTA}
        disabled={!chosenId}
        onPress={leaveFor(
          CardEvents.CREDIT_BUILDER_CARD_CHOOSE_PAYMENT_METHOD_DRAWER_PRIMARY_CTA_TAPPED,
          pay,
        )}
      />
    </DrawerWrapper>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.S },
  list: { maxHeight: 170, flexGrow: 0 },
  cards: { gap: Spacing.XXS },
  link: { alignSelf: 'center' },
});
