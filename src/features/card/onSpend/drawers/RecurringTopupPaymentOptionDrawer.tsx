/*
 * Asks whether repeated top-ups come from the debit card or from the bank. A hook reads card, bank
 * and schedule from the store and works out the current source, with the user's pick going before
 * the guess while there is a card. The button closes the drawer, and then goOn leads to the setup
 * page with that source. If the bank was chosen but none is linked, it leads to linking one
 * instead.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { ProviderLogo } from '@/features/card/addMoney/ProviderLogo';
import { CreditBuilderCardTopupSource } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import {
  selectCreditBuilderCardTopupBank,
  selectCreditBuilderCardTopupCard,
  selectRecurringPaymentSchedule,
} from '@/features/card/state/cardSelectors';
import { creditBuilderCardCopy } from '@/features/card/state/creditBuilderCardCopy';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { drawersCopy } from './drawersCopy';
import { PaymentOption } from './PaymentOption';

/**
 * Adds this drawer to the shared list of routes. Left out, isOnSetup counts as false.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    /** `isOnSetup`: opened from the page that it leads to. */
    CreditBuilderCardRecurringTopupPaymentOptionDrawer: { isOnSetup?: boolean };
  }
}

const { CARD, ACH } = CreditBuilderCardTopupSource;
const copy = drawersCopy.RECURRING_TOPUP_DRAWER;
/**
 * Worked out once, when the module loads; text size and line height share it.
 */
const HEADER_SIZE = scaleWidth(44, 60);

/** Cards, bank and schedule may arrive late: the choice follows them until the user has touched it. */
function useTopupSource() {
  const card = useAppSelector(selectCreditBuilderCardTopupCard);
  const bank = useAppSelector(selectCreditBuilderCardTopupBank);
  const schedule = useAppSelector(selectRecurringPaymentSchedule);
  // Stays undefined until a tap. The guess is never stored here, or data that arrives later could
  // no longer change it.
  const [picked, pick] = useState<CreditBuilderCardTopupSource>();
  // The schedule's own source goes first. Without one, a schedule together with a bank suggests
  // ACH, and anything else CARD. So a card and a bank but no schedule give CARD, and the same two
  // with a schedule that names no source give ACH.
  const likeliest = schedule?.topupSource ?? (schedule && bank ? ACH : CARD);
  // Without a card the source is ACH, even if CARD was tapped before the card went away. Once
  // there is a card, the tap counts and then the guess: a tap on ACH with a guess of CARD gives
  // ACH.
  return { card, bank, pick, source: card ? (picked ?? likeliest) : ACH };
}

/** Where money comes from that is added again and again. */
export default function RecurringTopupPaymentOptionDrawer({
  navigation,
  route: { params },
}: ScreenProps<'CreditBuilderCardRecurringTopupPaymentOptionDrawer'>) {
  const drawer = useRef<DrawerWrapperRef<() => void>>(null);
  const finish = useFinishDrawer();
  const { bottom } = useSafeArea();
  const { card, bank, source, pick } = useTopupSource();

  // Runs after the drawer has closed, with the source from the render in which the button was
  // pressed.
  const goOn = () => {
    // Logged before the way parts, so going off to link a bank is counted too.
    logEventDeprecated(CardEvents.CREDIT_BUILDER_CARD_RECURRING_PAYMENT_OPTION, {
      topupSource: source,
      hasTopupCard: Boolean(card),
      hasTopupBank: Boolean(bank),
    });
    const route = Routes.CreditBuilderCardRecurringPaymentSetupScreen;
    // ACH may be chosen with no bank, as that row is shown in any case and then reads as an offer
    // to link one. The linking page is given the setup page's route, but not the source.
    if (source === ACH && !bank) {
      navigation.replace(Routes.WalletSetupLinkBankScreen, { route });
    } else {
      // The page from which it was opened takes the other source along, and keeps what was entered there.
      const go = params?.isOnSetup ? navigation.navigate : navigation.replace;
      // When isOnSetup is true the spread gets false, which adds nothing, so topupSource is the
      // one param sent. Otherwise the sideways params go along.
      go(route, { topupSource: source, ...(!params?.isOnSetup && sideways) });
    }
  };

  // The button hands goOn to the closing, and finish receives it. Waving the drawer away hands
  // over nothing, so nothing is logged or opened from here.
  return (
    <DrawerWrapper
      ref={drawer}
      maxHeight={510}
      onClose={() => {}}
      onCloseCallback={finish}
      contentStyle={[styles.content, { paddingBottom: bottom }]}
    >
      <Header uppercase size={HEADER_SIZE} lineHeight={HEADER_SIZE} weight={HeaderWeight.BOLD}>
        {copy.TITLE}
      </Header>
      <Text size={TextSize.BODY}>{copy.DESCRIPTION}</Text>
      {card && (
        <PaymentOption
          picture={<ProviderLogo provider={card.provider} width={50} height={32} />}
          title={creditBuilderCardCopy.templates.CARD_TITLE(card.provider ?? '', card.last4Digits ?? '')}
          subtitle={creditBuilderCardCopy.CARD_TRANSFER_DESCRIPTION}
          isChosen={source === CARD}
          onPress={() => pick(CARD)}
        />
      )}
      <PaymentOption
        picture={
          <View style={styles.circle}>
            <Image name={ImageName.WINGED_MONEY} width={38} height={38} />
          </View>
        }
        title={bank?.account || copy.LINK}
        subtitle={creditBuilderCardCopy.BANK_TRANSFER_DESCRIPTION}
        isChosen={source === ACH}
        onPress={() => pick(ACH)}
      />
      <Button label={copy.CTA} onPress={() => drawer.current?.triggerAnimateClose(goOn)} />
    </DrawerWrapper>
  );
}

/**
 * The radius is half of the side, 24 of 48, which makes a circle. It fits the 50 wide picture
 * column of PaymentOption, where the card logo is 50 wide too.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.S },
  circle: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: rebrandColors.background,
  },
});
