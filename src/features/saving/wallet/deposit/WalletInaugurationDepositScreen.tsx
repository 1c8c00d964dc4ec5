/*
 * Turns the drop of an amount card into a deposit request. The card size is worked out from the
 * height that the texts leave free, so that the cards and the place they are dropped both fit
 * without scrolling. The number of failed deposits in the store works as a round: a drop is
 * remembered under the current round and locks the carousel, and a new round both remounts the
 * carousel and lifts that lock.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { DraggableCarousel, TO_EDGE } from '@/features/assistant/richChat/answers/DraggableCarousel';
import {
  INAUGURATION_CARD_HEIGHT,
  INAUGURATION_CARD_WIDTH,
} from '@/features/assistant/richChat/answers/InaugurationCard';
import { INAUGURATION_AMOUNTS } from '@/features/assistant/richChat/answers/inaugurationAmounts';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { NAV_BAR_HEIGHT } from '@/ui/templates/measures';
import { CloseNavButton } from '@/ui/templates/NavButtons';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { scaleHeight, scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { heightOf } from '@/utils/heightOf';
import { walletCopy } from '../walletCopy';
import { createDeposit, selectFailedDeposits, selectIsDepositing } from '../walletSlice';

const copy = walletCopy.WalletInaugurationDepositScreen;
/** Between the cards and where they are dropped, with the margins around them. */
const GAPS = 60;

/** A first deposit, as a card that is dragged into the pig. */
export default function WalletInaugurationDepositScreen() {
  const dispatch = useAppDispatch();
  // The close button goes back only while this screen has the focus, so a second press during the
  // transition doesn't pop the screen below as well.
  const navigation = useStackNavigation();
  const symbol = useUserCurrencySymbol();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeArea();
  const isDepositing = useAppSelector(selectIsDepositing);
  const round = useAppSelector(selectFailedDeposits);
  // Undefined until the first drop, so it can't equal a round of 0. Keeping the round instead of a
  // boolean means nothing has to be reset: a drop in round 0 locks the cards, and once the round
  // is 1 the comparison fails and they can be dragged again.
  const [depositedIn, setDepositedIn] = useState<number>();
  // A first guess, used until onLayout reports the measured height of the texts.
  const [textHeight, setTextHeight] = useState(150);

  const paddingTop = top + scaleHeight(30, 70);
  // Halved because the cards and the drop zone share the free height. With a height of 800, a top
  // padding of 100, texts of 150 and a bottom inset of 34, it is (800 - 100 - 150 - 34 - 60) / 2 =
  // 228. The top padding is subtracted apart from the texts, as a measured height leaves out the
  // margin.
  const room = (height - paddingTop - textHeight - bottom - GAPS) / 2;
  // Cards shrink on a low screen but don't grow beyond their full height; the width below follows
  // in proportion, so half the height gives half the width.
  const cardHeight = Math.min(INAUGURATION_CARD_HEIGHT, room);
  const cardWidth = (cardHeight * INAUGURATION_CARD_WIDTH) / INAUGURATION_CARD_HEIGHT;

  return (
    <ScreenTemplate noScrollView>
      <CloseNavButton
        isVisible
        onPress={() => navigation.isFocused() && navigation.goBack()}
        style={[styles.close, { top: Math.max(top, NAV_BAR_HEIGHT - Spacing.L) }]}
      />
      <View style={[styles.texts, { marginTop: paddingTop }]} onLayout={heightOf(setTextHeight)}>
        <Header
          centered
          size={scaleWidth(36, TextSize.PAGE_TITLE)}
          lineHeight={44}
          weight={HeaderWeight.BOLD}
        >
          {copy.HEADER}
        </Header>
        <Text centered size={15} lineHeight={18} color={rebrandColors.blackTint1}>
          {copy.SUBHEADER}
        </Text>
      </View>
      <View style={styles.cards}>
        <DraggableCarousel
          // After a deposit that has failed, the cards lie in their row again.
          key={round}
          options={INAUGURATION_AMOUNTS.map(option => ({
            ...option,
            value: `${symbol}${option.data.saveAmount}`,
          }))}
          cardWidth={cardWidth}
          cardHeight={cardHeight}
          // One visit makes one deposit.
          isLocked={isDepositing || depositedIn === round}
          onReleaseInDropZone={({ data }) => {
            // This lock outlasts isDepositing: when a request ends without a failure the round
            // stays the same, and no second card can be dropped.
            setDepositedIn(round);
            dispatch(createDeposit.request(data.saveAmount));
            dispatch(triggerHapticFeedback('notificationSuccess'));
          }}
        />
      </View>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', right: Spacing.S, zIndex: 2 },
  cards: { paddingHorizontal: TO_EDGE },
  texts: { gap: 14, paddingHorizontal: Spacing.S },
});
