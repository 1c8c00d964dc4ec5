/*
 * Draws one month's cashback as a bar with three layers: marks at equal distances, the share that
 * spending has reached, and the share already earned. A tag with the earned amount hangs below the
 * end of that last share. The shares and the number of marks are worked out by the card's maths
 * module; here they are only turned into widths and set in motion.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CreditBuilderCardCashback } from '@/features/card/state/cardRecords';
import {
  breakDownPrice,
  numberOfCashbackNotches,
  percentageCashbackSpendUsed,
  percentageCashbackUsed,
} from '@/features/card/state/creditBuilderCardMath';
import { Moving } from '@/ui/animation/Moving';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { cardFaceCopy } from '../card/cardFaceCopy';
import { Fill } from '../card/Fill';

const copy = cardFaceCopy.CASHBACK_BAR;
const PANEL = rebrandColors.naughtyNavy;
const TRACK = '#306586';
const SPENT = '#49A36E';
/** Of the bar: nearer to its start, the tag would leave it. */
const TAG_FROM = 12;

type Props = { cashback: CreditBuilderCardCashback; style?: StyleProp<ViewStyle> };

/** The month's cashback, and the spending that is on its way to more. A mark for each unit of it. */
export function CashbackBar({ cashback, style }: Props) {
  // False for the first render alone. The fill therefore gets 0 at first and the earned share
  // right after mounting, which gives it a change to move through.
  const [hasStarted, setHasStarted] = useState(false);
  useEffect(() => setHasStarted(true), []);
  // Without a cap that reads as a number there is nothing to measure against, so no bar is drawn.
  // The return has to stay below the hooks, which must run in every render.
  if (Number.isNaN(Number.parseFloat(cashback.cashbackCap ?? ''))) return null;

  // Also decides where the tag hangs, kept between 12 and 100 percent: 5 earned gives a width of
  // 12, 40 stays 40, and 130 becomes 100. The fill gets the value as it is.
  const earned = percentageCashbackUsed(cashback);
  const { dollars = '0' } = breakDownPrice(cashback.cashbackValue);
  return (
    <View style={[styles.panel, style]}>
      <Text size={13} color={rebrandColors.green}>
        {copy.TITLE}
      </Text>
      <View style={styles.bar}>
        <View style={styles.track}>
          <View style={styles.notches}>
            {Array.from({ length: numberOfCashbackNotches(cashback) }, (_, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a mark is its place
              <View key={index} testID="notch" style={styles.notch} />
            ))}
          </View>
          <Moving
            motion="fadeIn"
            duration={AnimationDurations.long}
            delay={AnimationDurations.normal}
            style={[styles.spent, { width: `${percentageCashbackSpendUsed(cashback)}%` }]}
          />
          <Fill percentage={hasStarted ? earned : 0} color={rebrandColors.green} />
        </View>
        <View style={[styles.place, { width: `${Math.min(Math.max(earned, TAG_FROM), 100)}%` }]}>
          <Moving
            motion="fadeInLeft"
            duration={AnimationDurations.long}
            delay={AnimationDurations.second}
            style={styles.tag}
          >
            <Text hasRichText size={TextSize.FOOTNOTE} weight={TextWeight.MEDIUM}>
              {copy.AMOUNT(dollars || '0')}
            </Text>
          </Moving>
        </View>
      </View>
    </View>
  );
}

/**
 * The track clips its content to its round ends, so the tag can't be a child of it; it sits in a
 * sibling 20 points down, just under the 18 of the track. That sibling is as wide as the earned
 * share and aligns the tag to its right edge.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    padding: Spacing.XS,
    borderRadius: Radii.L,
    backgroundColor: PANEL,
  },
  bar: { flex: 1 },
  track: {
    height: 18,
    justifyContent: 'center',
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: TRACK,
  },
  notches: { flexDirection: 'row', justifyContent: 'space-evenly' },
  notch: { width: 1, height: 12, backgroundColor: PANEL },
  spent: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: SPENT },
  place: { position: 'absolute', top: 20, left: 0, alignItems: 'flex-end' },
  // The square corner points at the end of what has been earned.
  tag: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: Radii.S,
    borderTopRightRadius: 0,
    backgroundColor: rebrandColors.green,
  },
});
