/*
 * Draws the card for the states in which it can't be used normally. The frozen, closing and
 * negative-balance cards fill FramedCard with their own colors, pictures and text, while the
 * blocked and damaged ones build their face inside the same outer box. LeftToSpendCard picks among
 * them by the card's state and passes only a style; balance and scale are read further down. The
 * first group is called as plain functions, the second is rendered as components, and that decides
 * where hooks may stand.
 */
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CreditBuilderCardCardState as CardState } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import { selectCreditBuilderCardCardState } from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { FenuCardLogo } from '@/ui/pictures/FenuLogo';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { CardBalance } from './CardBalance';
import { CardLabel } from './CardLabel';
import { cardFaceCopy as copy } from './cardFaceCopy';
import { cardShadow } from './cardShadow';
import { CARD_WIDTH_TO_HEIGHT_RATIO, FenuCard, FenuCardBackground } from './FenuCard';
import { cardBox, FramedCard, Scattered } from './FramedCard';
import { useCardScale } from './useCardScale';
import { usePressOnCard } from './useStackPlace';

/**
 * The one signature that the state table in LeftToSpendCard accepts; whatever else a card needs,
 * it reads from the store.
 */
export type StateCardProps = { style?: StyleProp<ViewStyle> };

/**
 * For the logo on a face that isn't blue. The closing card keeps the white and replaces only the
 * text color.
 */
const inverted = { color: rebrandColors.white, textColor: rebrandColors.blue };

/**
 * Scales its text with the card, as CardBalance does, so the two keep their proportion: at scale
 * 0.9 the size is 16.2.
 */
export function CardCaption({ color, children }: { color: string; children: string }) {
  const size = 18 * useCardScale();
  return (
    <Text centered size={size} color={color}>
      {children}
    </Text>
  );
}

/**
 * Must stay free of hooks, since LeftToSpendCard calls it directly. That way React sees the same
 * FramedCard before and after freezing and keeps it, which lets the face's color transition run.
 * The spots count from the decoration box, which starts 20 left of the face and 130 above it: at
 * scale 1, [50, 150] lies 30 in and 20 down.
 */
export const FrozenLeftToSpendCard = ({ style }: StateCardProps) => (
  <FramedCard
    testID="frozen_cbc_card"
    style={style}
    color={rebrandColors.blueTint3}
    label={<CardLabel value={copy.FROZEN} />}
    logo={inverted}
    decoration={
      <Scattered
        name={ImageName.ICE_CUBE}
        width={81}
        height={75}
        spots={[
          [220, 130],
          [50, 150],
          [310, 160],
          [-10, 230],
          [50, 315],
          [270, 300],
        ]}
      />
    }
  >
    <CardBalance color={rebrandColors.blue} />
    <CardCaption color={rebrandColors.blue}>{copy.LEFT_TO_SPEND}</CardCaption>
  </FramedCard>
);

/** A card that is being closed. */
export const CancelledLeftToSpendCard = ({ style }: StateCardProps) => (
  <FramedCard
    testID="cancelled_cbc_card"
    style={style}
    color={rebrandColors.blackTint2}
    label={<CardLabel value={copy.CANCELLED} />}
    logo={{ ...inverted, textColor: rebrandColors.blackTint1 }}
    decoration={
      <Scattered
        name={ImageName.SKULL}
        width={108}
        height={90}
        spots={[
          [100, 100],
          [-15, 130],
          [240, 145],
          [270, 250],
          [35, 280],
        ]}
      />
    }
  >
    <CardBalance color={rebrandColors.black} />
    <CardCaption color={rebrandColors.black}>{copy.TRANSFERRING}</CardCaption>
  </FramedCard>
);

/**
 * Has a button where the other faces have a caption. Its hooks live in Unblock, because this
 * function is called directly as well.
 */
export const NegativeBalanceBlocked = ({ style }: StateCardProps) => (
  <FramedCard
    testID="negative_balance_blocked_cbc_card"
    style={style}
    color={rebrandColors.redTint3}
    label={<CardLabel value={copy.BLOCKED} />}
    logo={{ color: rebrandColors.redTint1, textColor: rebrandColors.white }}
    decoration={
      <Scattered
        name={ImageName.PADLOCK_PIG}
        width={77}
        height={98}
        spots={[
          [220, 70],
          [-5, 200],
          [360, 160],
          [50, 310],
          [340, 315],
        ]}
      />
    }
  >
    <CardBalance color={rebrandColors.redTint1} />
    <Unblock />
  </FramedCard>
);

/**
 * A component of its own, so that its hooks belong to it and not to whoever calls the card.
 */
function Unblock() {
  const navigation = useStackNavigation();
  const pressOnCard = usePressOnCard();
  // Squared, so the padding gives way faster than the card shrinks: at 0.8 it is 7.68 instead of
  // 9.6. The label's size isn't scaled here, so the padding has to make the room.
  const scale = useCardScale();
  return (
    <Button
      label={copy.ADD_TO_UNBLOCK}
      style={[styles.unblock, { paddingVertical: 12 * scale ** 2 }]}
      textStyle={styles.unblockText}
      {...pressOnCard(() => {
        logEventDeprecated(CardEvents.CBC_ADD_MONEY_TO_UNBLOCK);
        navigation.navigate(Routes.CreditBuilderCardAddMoneyScreen, sideways);
      })}
    />
  );
}

/** A lost or stolen card, or what the card would look like if it were. */
export function BlockedLeftToSpendCard({ style }: StateCardProps) {
  const { width } = useWindowDimensions();
  // The state the card really has, not the override given to LeftToSpendCard. With an active card
  // and an override of LOST, this face is drawn without the Blocked label.
  const state = useAppSelector(selectCreditBuilderCardCardState);
  const isBlocked = state === CardState.LOST || state === CardState.STOLEN;
  // The box is as wide as the window and keeps its side padding of 20, so at 375 the card is 335
  // wide and, by its ratio, about 209 high.
  return (
    <View testID="blocked_cbc_card" style={[cardBox(width), styles.centered, style]}>
      <FenuCard
        backgroundColor={rebrandColors.blackTint3}
        logoElement={<FenuCardLogo color={rebrandColors.white} textColor={rebrandColors.grey} />}
        backgroundImageElement={
          <FenuCardBackground
            illustration={ImageName.SKULL}
            color={rebrandColors.blackTint3}
            textColor={rebrandColors.grey}
          />
        }
        labelElement={isBlocked && <CardLabel value={copy.BLOCKED} />}
      >
        <View style={styles.blocked}>
          <CardBalance color={rebrandColors.grey} />
          <Text centered size={TextSize.BODY} color={rebrandColors.grey}>
            {copy.LEFT_TO_SPEND}
          </Text>
        </View>
      </FenuCard>
    </View>
  );
}

/**
 * Uses hooks, so LeftToSpendCard has to render it as an element, as it does with the blocked card.
 * Called directly, it would change the caller's hook count when the state changes.
 */
export function DamagedFenuCard({ style }: StateCardProps) {
  const { width } = useWindowDimensions();
  useOnOpen(() => logEventDeprecated(CardEvents.DAMAGED_CARD_PAGE_LOAD));
  // The picture fills the box and comes first, so the balance is drawn over it. The digits are 52
  // instead of the usual 64, and their shadow sets the white off from the picture.
  return (
    <View testID="damaged_cbc_card" style={[cardBox(width), styles.centered, style]}>
      <View style={styles.damaged}>
        <Image
          name={ImageName.DAMAGED_CARD}
          width="100%"
          height="100%"
          style={StyleSheet.absoluteFill}
          resizeMode="contain"
        />
        <CardBalance color={rebrandColors.white} size={52} style={styles.onSilver} />
      </View>
    </View>
  );
}

/**
 * The shape of damaged repeats FenuCard's radius and ratio, because this card doesn't go through
 * FenuCard; a change there has to be made here too.
 */
const styles = StyleSheet.create({
  unblock: {
    width: 'auto',
    paddingHorizontal: 24,
    borderRadius: 12,
    backgroundColor: rebrandColors.redTint1,
  },
  unblockText: { color: rebrandColors.white },
  // Its cards are slightly higher than the others.
  centered: { justifyContent: 'center', paddingVertical: 0 },
  blocked: { alignItems: 'center', paddingBottom: Spacing.S },
  onSilver: {
    textShadowColor: 'rgba(0, 0, 0, 0.6)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 8,
  },
  // Through the crack, one would see the next card's balance.
  damaged: {
    borderRadius: 20,
    backgroundColor: rebrandColors.blackTint3,
    ...cardShadow,
    width: '100%',
    aspectRatio: CARD_WIDTH_TO_HEIGHT_RATIO,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
