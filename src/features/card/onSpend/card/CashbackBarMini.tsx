/*
 * Shows a small cashback badge with a progress bar, which stays invisible until its page has focus
 * for the first time. That focus sets one local flag, which starts the flip and lets the bar run
 * from empty to the share of cashback used. Presses are handed to the caller, while the badge
 * itself logs that it was seen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CardEvents } from '@/features/card/state/cardEvents';
import type { CreditBuilderCardCashback } from '@/features/card/state/cardRecords';
import { percentageCashbackUsed } from '@/features/card/state/creditBuilderCardMath';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { OnPressScale } from '@/ui/buttons/OnPressScale';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Radii } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { cardFaceCopy } from './cardFaceCopy';
import { Fill } from './Fill';

const copy = cardFaceCopy.CASHBACK_BAR;
const TRACK = '#306586';

/**
 * Starts edge-on, where a plane turned by 90 degrees has no visible height, and ends flat. Its
 * first opacity matches styles.hidden, which it takes over from.
 */
const flipIn: Motion = {
  keyframes: {
    from: { opacity: 0, transform: [{ rotateX: '90deg' }] },
    to: { opacity: 1, transform: [{ rotateX: '0deg' }] },
  },
  duration: AnimationDurations.long,
  delay: AnimationDurations.delayed,
};

type Props = {
  cashback: CreditBuilderCardCashback;
  /**
   * Passed on unchanged with disabled; ActiveCard spreads both slots from what pressOnCard
   * returns.
   */
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** How much of the month's cashback has been earned. It comes in once its page is first looked at, and stays. */
export function CashbackBarMini({ cashback, onPress, disabled, style }: Props) {
  const isFocused = useIsFocused();
  const [isRevealed, setIsRevealed] = useState(false);
  // Nothing sets the flag back, so leaving the page and returning doesn't replay the flip.
  useEffect(() => {
    if (isFocused) setIsRevealed(true);
  }, [isFocused]);
  // Shares its event with the tap that ActiveCard logs; the action tells them apart.
  useOnOpen(() => logEventDeprecated(CardEvents.CBC_CASHBACK_BAR_MINI, { action: 'seen' }));

  // Hidden by opacity, the badge keeps its place in the layout, and hidden comes last so that
  // style can't override it. Fill gets 0 at first, so at 40 percent it has a change to glide
  // through: from -100% to -60%.
  return (
    <Clip
      motion={isRevealed ? flipIn : undefined}
      style={[styles.place, style, !isRevealed && styles.hidden]}
    >
      <OnPressScale onPress={onPress} disabled={disabled} style={styles.badge}>
        <Header
          hasRichText
          size={TextSize.SMALL_TITLE}
          weight={HeaderWeight.BOLD}
          color={rebrandColors.white}
        >
          {copy.CURRENCY}
        </Header>
        <View>
          {/* A part of the card's picture, beside its logo */}
          <Text size={13} color={rebrandColors.white} allowFontScaling={false}>
            {copy.TITLE}
          </Text>
          <View style={styles.track}>
            <Fill
              percentage={isRevealed ? percentageCashbackUsed(cashback) : 0}
              color={rebrandColors.green}
            />
          </View>
        </View>
      </OnPressScale>
    </Clip>
  );
}

/**
 * The track must clip: Fill is as large as the track and is pushed left, so its unfilled part
 * would otherwise show outside.
 */
const styles = StyleSheet.create({
  place: { zIndex: 8 },
  hidden: { opacity: 0 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: Radii.M,
    backgroundColor: rebrandColors.naughtyNavy,
  },
  track: { height: 4, marginTop: 3, borderRadius: 8, overflow: 'hidden', backgroundColor: TRACK },
});
