/*
 * Lets the user leaf through the cards, and reports which one is on top. The cards keep their
 * order in the array; a count of switches tells which index comes first, and positions follow from
 * it. A drag moves the shared values of the top card, and once that card has flown out, the count
 * goes up. The effect then tilts the cards anew, brings the old one back at the bottom and calls
 * `onAccountSelected`. `Progress` raises the same count, without a flight before it.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Easing, makeMutable, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { selectIsUSUser } from '@/features/profile/user/userSlice';
import { useAppSelector } from '@/state/hooks';
import { swallowClick } from '@/ui/lists/swallowClick';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { Institution } from '../accountsSlice';
import type { BankAccount, BankLogin } from '../bankRecords';
import { AccountCard } from './AccountCard';
import { AccountConstants, type CardEntry, calculateRotation, getCardsArray } from './cardStack';
import { Progress } from './Progress';

/** Sideways points that make a touch a drag, and up or down, that leave it to the page to scroll. */
const MOVEMENT_BEFORE_ACTIVATED = 5;
const MOVEMENT_OF_SCROLLING = 15;
/** Degrees to either side that the cards lie askew under the first. */
const MOST_TILT = 1.5;

const { short, normal } = AnimationDurations;
const swinging = (duration: number, elasticity: number) => ({ duration, easing: Easing.elastic(elasticity) });
const flyOut = { duration: short, easing: Easing.out(Easing.quad) };
const comeBack = swinging(normal, AccountConstants.SWITCH_ELASTICITY);
const springBack = swinging(normal, AccountConstants.CANCEL_ELASTICITY);
const straighten = swinging(short, AccountConstants.CANCEL_ELASTICITY);

type Props = {
  accounts: BankAccount[];
  connectingBanks: Institution[];
  disconnectedBanks: BankLogin[];
  creditBuilderCardAccountId?: string;
  showBuilderCardSubscriptionWithNoCard?: boolean;
  showBuilderCardNoSubscriptionNoCard?: boolean;
  onAccountSelected: (id: string) => void;
  onDragStart: () => void;
  onDragEnd: () => void;
};

/**
 * The shared values come from `makeMutable`, because a hook can't be called for a varying number
 * of cards. Tilts belong to positions, not to cards: the top gets 0, and the others a random one
 * within `MOST_TILT`, so that 0.75 from `Math.random` gives 0.5 * 1.5 = 0.75 degrees.
 */
const buildStack = (entries: CardEntry[]) => ({
  cards: entries.map((account, index) => ({
    // A bank that is linked twice has two cards.
    key: `${account.cardType} ${account.id} ${index}`,
    account,
    motion: { offset: makeMutable(0), tilt: makeMutable(0) },
  })),
  /** By position in the stack. */
  restingTilts: entries.map((_, position) => position && (Math.random() * 2 - 1) * MOST_TILT),
});

/** A stack of cards: swiping the first to either side puts it under the others. */
export default function Cards({
  accounts,
  connectingBanks,
  disconnectedBanks,
  creditBuilderCardAccountId,
  showBuilderCardSubscriptionWithNoCard = false,
  showBuilderCardNoSubscriptionNoCard = false,
  onAccountSelected,
  onDragStart,
  onDragEnd,
}: Props) {
  const { width } = useWindowDimensions();
  const height = width * AccountConstants.CREDIT_CARD_RATIO;
  const hasNoSubscription = useAppSelector(selectIsUSUser) && showBuilderCardNoSubscriptionNoCard;

  // A rebuild discards all motion and goes back to the first card, so the lists have to stay the
  // same arrays for as long as nothing in them changes.
  const stack = useMemo(
    () =>
      buildStack(
        getCardsArray(
          creditBuilderCardAccountId,
          accounts,
          disconnectedBanks,
          connectingBanks,
          showBuilderCardSubscriptionWithNoCard,
          hasNoSubscription,
        ),
      ),
    [
      creditBuilderCardAccountId,
      accounts,
      disconnectedBanks,
      connectingBanks,
      showBuilderCardSubscriptionWithNoCard,
      hasNoSubscription,
    ],
  );
  const { cards } = stack;

  // A new stack starts with its first card.
  const [switched, setSwitched] = useState({ stack, times: 0 });
  // A count that was kept for another stack is ignored in the same render, so no effect has to
  // reset it.
  const switches = switched.stack === stack ? switched.times : 0;
  // `getCardsArray` returns at least one card, so this never divides by zero and `cards[first]`
  // exists.
  const first = switches % cards.length;
  // Adding the length keeps it from going negative: of four cards with index 1 on top, index 0 is
  // at (0 - 1 + 4) % 4 = 3, the bottom.
  const positionOf = (index: number) => (index - first + cards.length) % cards.length;
  const switchCard = () => setSwitched(last => ({ stack, times: last.stack === stack ? last.times + 1 : 1 }));

  // The card now at the bottom is the one that was just on top, so it alone has to come back from
  // the side. A lone card is both, and returns to where it was.
  const arrange = useEffectEvent(() => {
    cards.forEach(({ motion: { offset, tilt } }, index) => {
      const position = positionOf(index);
      tilt.value = withTiming(stack.restingTilts[position]!, { duration: short });
      if (switches > 0 && position === cards.length - 1) offset.value = withTiming(0, comeBack);
    });
    // Offers and banks without accounts are reported too, by the ids of their cards.
    onAccountSelected(cards[first]!.account.id);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: they say when to arrange the cards again
  useEffect(arrange, [stack, switches]);

  const startDrag = () => {
    swallowClick();
    onDragStart();
  };

  const { offset, tilt } = cards[first]!.motion;
  // Shared, because `onStart` writes it and `onUpdate` reads it in worklets.
  const start = useSharedValue({ offset: 0, x: 0, y: 0 });
  const drag = Gesture.Pan()
    .withTestId('account_cards')
    .activeOffsetX([-MOVEMENT_BEFORE_ACTIVATED, MOVEMENT_BEFORE_ACTIVATED])
    .failOffsetY([-MOVEMENT_OF_SCROLLING, MOVEMENT_OF_SCROLLING])
    .onStart(({ translationX, translationY }) => {
      // Also a card that is still on its way can be caught.
      start.value = { offset: offset.value, x: translationX, y: translationY };
      // The callbacks of the component are ordinary functions, which a worklet can't call
      // directly.
      scheduleOnRN(startDrag);
    })
    .onUpdate(({ translationX, translationY, absoluteX }) => {
      // Measured from where the drag began, so the card doesn't jump. One that is caught at an
      // offset of 40 and pulled 10 further is at 50.
      const dx = translationX - start.value.x;
      const dy = translationY - start.value.y;
      offset.value = start.value.offset + dx;
      // `absoluteX` less `dx` is where the finger took hold, so moving sideways alone doesn't
      // change the tilt.
      tilt.value = calculateRotation({ moveX: absoluteX, dx, dy }, width);
    })
    .onEnd((_, isDone) => {
      // What counts is how far the card is from its place, not how far the finger went. At a width
      // of 375 it has to be more than 93.75; a cancelled gesture never switches.
      if (isDone && Math.abs(offset.value) > width / 4) {
        // If the card is caught in flight, the animation ends without having arrived, and nothing
        // is switched.
        offset.value = withTiming(Math.sign(offset.value) * width, flyOut, hasArrived => {
          if (hasArrived) scheduleOnRN(switchCard);
        });
      } else {
        offset.value = withTiming(0, springBack);
        tilt.value = withTiming(0, straighten);
      }
      // Called for either outcome, without waiting for the animation.
      scheduleOnRN(onDragEnd);
    });

  return (
    <>
      <GestureDetector gesture={drag} touchAction="pan-y">
        <View collapsable={false} style={[styles.stack, { width, height }]}>
          {cards.map(({ key, account, motion }, index) => (
            <AccountCard
              key={key}
              account={account}
              i={index}
              positionInStack={positionOf(index)}
              motion={motion}
              width={width}
              height={height}
            />
          ))}
        </View>
      </GestureDetector>
      <Progress items={cards} activeItem={first} onNext={switchCard} />
    </>
  );
}

const styles = StyleSheet.create({
  // Keeps the order of the cards among themselves.
  stack: { zIndex: 0 },
});
