/*
 * Draws one card of the stack of accounts and offers: an animated wrapper places it by depth and
 * drag, and a switch on cardType picks its face and what a press does. Position, size and the
 * shared drag values come from the parent; only the animated depth is kept here. Faces drawn from
 * CardFace get their place as props, while the credit-builder cards take none and stand inside
 * StackPlace.
 */
import { memo, type ReactNode, useEffect } from 'react';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { LeftToSpendCard } from '@/features/card/onSpend/card/LeftToSpendCard';
import { StackPlace } from '@/features/card/onSpend/card/useStackPlace';
import { CreditBuilderCardUpsellCard } from '@/features/card/onSpend/offers/CreditBuilderCardUpsellCard';
import { CreditBuilderCardWithSubscriptionNoCard } from '@/features/card/onSpend/offers/CreditBuilderCardWithSubscriptionNoCard';
import { connectBank, reconnectBank } from '@/features/money/bankConnect/bankConnectSlice';
import { buildTransactionFilter } from '@/features/money/transactions/transactionLists';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { AnimationDurations } from '@/ui/tokens/durations';
import { TestIds } from '@/utils/testIds';
import { accountsCopy as copy } from '../accountsCopy';
import { Amount, BankBadge, CardFace, type CardFaceProps, Loader } from './CardFace';
import { type CardEntry, CardTypes } from './cardStack';

/** Cards that lie deeper show no more edges: they would reach over what stands below the stack. */
const DEEPEST = 3;

type Place = {
  /** 0 for the card on top. */
  positionInStack: number;
  /** What the user's finger does to it. */
  motion: { offset: SharedValue<number>; tilt: SharedValue<number> };
};
/**
 * The card is memoised with a shallow comparison, so account and motion must be the same objects
 * from one render to the next. A new motion object each time would redraw the card at every drag.
 */
type Props = Place & {
  account: CardEntry;
  /** Its index among the cards, which gives it its colours. */
  i: number;
  width: number;
  height: number;
};

/** The page is drawn anew at the start of each drag: the cards are not. */
export const AccountCard = memo(function AccountCard({ account, i, width, height, ...place }: Props) {
  return (
    <AccountCardAnimatedWrapper {...place}>
      <StackPlace value={{ isOnTop: place.positionInStack === 0 }}>
        <AccountCardType
          account={account}
          face={{ i, width, height, positionInStack: place.positionInStack }}
        />
      </StackPlace>
    </AccountCardAnimatedWrapper>
  );
});

/** The deeper a card lies, the smaller and lower it is. */
function AccountCardAnimatedWrapper({ positionInStack, motion, children }: Place & { children: ReactNode }) {
  const { offset, tilt } = motion;
  // Starts at the card's present position, so a newly mounted card appears in place without
  // sliding there.
  const depth = useSharedValue(positionInStack);
  // When a card above leaves, positionInStack drops at once but the depth glides to it, so the
  // cards below rise smoothly.
  useEffect(() => {
    depth.value = withTiming(positionInStack, { duration: AnimationDurations.normal });
  }, [depth, positionInStack]);

  // Reads the shared values inside the worklet, so a drag moves the card without a React render.
  const style = useAnimatedStyle(() => {
    // A card at depth 2 lies 20 lower at scale 0.95. At depth 5 it is held to 3 steps, 30 lower at
    // 0.925, so a move from 5 to 4 can't be seen.
    const steps = Math.min(depth.value, DEEPEST);
    // The order counts: the drag comes before the rotation, so the card follows the finger
    // sideways even when tilted, and the scale comes last, so it doesn't shrink the distances.
    return {
      transform: [
        { translateX: offset.value },
        { rotate: `${tilt.value}deg` },
        { translateY: 10 * steps },
        { scale: 1 - 0.025 * steps },
      ],
    };
  });
  // Cards are laid over each other; the top one has zIndex 0 and deeper ones -1, -2 and so on.
  // Those below the top are hidden from screen readers.
  return (
    <Animated.View
      testID={TestIds.ACCOUNT_CARD}
      aria-hidden={positionInStack > 0}
      style={[{ position: 'absolute', zIndex: -positionInStack }, style]}
    >
      {children}
    </Animated.View>
  );
}

type Face = Pick<CardFaceProps, 'i' | 'width' | 'height' | 'positionInStack'>;

function AccountCardType({ account, face }: { account: CardEntry; face: Face }) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const logInteraction = (action: string, extra?: object) =>
    logEventDeprecated(AnalyticEvents.DASHBOARD_INTERACTION, { action, ...extra });
  // Returns the handler rather than running it, so the connecting card and the connect card share
  // one action and differ only in the name they log.
  const connect = (action: string) => () => {
    dispatch(connectBank());
    logEventDeprecated(AnalyticEvents.CONNECT_BANK_CLICKED);
    logInteraction(action);
  };

  switch (account.cardType) {
    case CardTypes.ACCOUNT:
      return (
        <CardFace
          {...face}
          label={account.nature}
          onPress={() => {
            // The account screen is opened with a filter for this account's id, not with the
            // account itself.
            const filter = buildTransactionFilter({ accountId: account.id });
            navigation.navigate(Routes.AccountScreen, { filter });
            logInteraction('opened_account_card');
          }}
        >
          <BankBadge icon={account.bankIcon} name={account.bankName} />
          <Amount balance={account.balance} label={copy.BALANCE} />
        </CardFace>
      );
    // Here the entry is a bank login rather than an account, so it goes to reconnectBank whole.
    // The press does the same while a reconnection is already running; only the label and content
    // differ.
    case CardTypes.DISCONNECTED:
      return (
        <CardFace
          {...face}
          isAlert
          label={account.isReconnecting ? copy.RECONNECTING : copy.DISCONNECTED}
          onPress={() => {
            dispatch(reconnectBank(account));
            logInteraction('opened_reconnected_bank_card', { bank: account });
          }}
        >
          <BankBadge icon={account.icon} name={account.name} />
          {account.isReconnecting ? <Loader /> : <Amount label={copy.RECONNECT_TITLE} hasArrow />}
        </CardFace>
      );
    // A press doesn't open the bank that is connecting: it starts connecting another.
    case CardTypes.CONNECTING:
      return (
        <CardFace {...face} label={copy.CONNECTING} onPress={connect('opened_connecting_bank_card')}>
          <Loader text={copy.CONNECTING_BANK} />
        </CardFace>
      );
    // These three cards get no face, so size, colours and presses are their own concern.
    case CardTypes.CREDIT_BUILDER_CARD:
      return <LeftToSpendCard />;
    case CardTypes.CREDIT_BUILDER_CARD_UPSELL_NO_CARD_BUT_SUBSCRIPTION:
      return <CreditBuilderCardWithSubscriptionNoCard />;
    case CardTypes.CREDIT_BUILDER_CARD_UPSELL_NO_CARD_NO_SUBSCRIPTION:
      return <CreditBuilderCardUpsellCard />;
    // Any card type not named above ends up as the invitation to connect a bank, including one
    // added to CardTypes without a case here.
    default:
      return (
        <CardFace {...face} isAlert label={copy.CONNECT_PILL} onPress={connect('opened_connect_bank_card')}>
          <Amount label={copy.CONNECT_BANK} hasArrow />
        </CardFace>
      );
  }
}
