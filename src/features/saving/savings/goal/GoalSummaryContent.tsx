/*
 * Draws the goal's cover with its name, the wallet balance, the target and a progress bar over it.
 * It returns a fragment whose picture and shade fill the parent, so the parent must give it a
 * height and its own clipping. Goal, balance, pause state and masking are all read from the store,
 * and the two props change only the look. With no goal it still shows the balance, without
 * picture, shade, target or bar.
 */
import { StyleSheet, View } from 'react-native';
import { WalletAmount } from '@/features/saving/wallet/WalletAmount';
import { selectWalletBalance } from '@/features/saving/wallet/walletSlice';
import { useAppSelector } from '@/state/hooks';
import { selectIsCurrencyMasked } from '@/state/shared/selectors';
import { Gradient } from '@/ui/decoration/Gradient';
import { GRADIENT } from '@/ui/decoration/gradientPresets';
import { Image } from '@/ui/pictures/Image';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Label } from '@/ui/text/Label';
import { Text, TextWeight } from '@/ui/text/Text';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { calculatePercentage } from '@/utils/money';
import { TestIds } from '@/utils/testIds';
import { savingsCopy } from '../savingsCopy';
import { selectAnyAutoSavesRulesPaused, selectSavingsGoal } from '../savingsSlice';

const copy = savingsCopy.GOAL_SUMMARY_CARD;

type Props = {
  /** Whether the goal is reached, or being saved for. */
  showPill?: boolean;
  /** Stands at the top of the goal's own page, instead of on a card. */
  isHeader?: boolean;
};

/** The goal's picture, and how far the wallet has come towards it. */
export function GoalSummaryContent({ showPill, isHeader }: Props) {
  // May be missing, and each part below that needs it checks for it.
  const goal = useAppSelector(selectSavingsGoal);
  const balance = useAppSelector(selectWalletBalance);
  const isPaused = useAppSelector(selectAnyAutoSavesRulesPaused);
  const isMasked = useAppSelector(selectIsCurrencyMasked);
  const symbol = useUserCurrencySymbol();
  const { name = '', amount, endAt } = goal ?? {};
  // Uses `||` and not `??`, so an empty address on the goal also falls back to the template's
  // picture.
  const picture = goal?.imageUrl || goal?.goalTemplate?.imageUrl;
  // A missing amount counts as 0 here to keep the call valid. That result is never shown, since
  // the pill and the bar both need an amount other than 0.
  const progress = calculatePercentage(balance, amount ?? 0, 100);
  // Only a value of exactly 100 counts as complete. The pill puts the paused label before either
  // of these, even for a goal that is reached.
  const state = progress === 100 ? copy.COMPLETE : copy.IN_PROGRESS;

  // The order is the order of painting: picture, then shade, then words. The pill needs both an
  // amount and a day, the bar only an amount. `Boolean(amount)` keeps a 0 from being rendered as a
  // bare number, which React Native doesn't allow outside a text element. The target is left out
  // while currency is masked, though the bar stays.
  return (
    <>
      {picture && <Image source={{ uri: picture }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
      {goal && (
        <Gradient
          gradient={isHeader ? GRADIENT.DARK_TRANSPARENT : GRADIENT.DARK_TRANSPARENT_REVERSED}
          style={StyleSheet.absoluteFill}
        />
      )}
      {showPill && Boolean(amount) && endAt && (
        <Label
          value={isPaused ? copy.PAUSED : state}
          style={styles.pill}
          textStyle={{ color: rebrandColors.black }}
        />
      )}
      {isHeader ? (
        <Header
          uppercase
          size={32}
          weight={HeaderWeight.BOLD}
          color={rebrandColors.white}
          testID={TestIds.GOAL_SUMMARY_NAME}
          numberOfLines={2}
          style={styles.shaded}
        >
          {name}
        </Header>
      ) : (
        <Text
          size={18}
          weight={TextWeight.BOLD}
          color={rebrandColors.white}
          testID={TestIds.GOAL_SUMMARY_NAME}
          numberOfLines={2}
          style={styles.shaded}
        >
          {name}
        </Text>
      )}
      <View style={styles.amounts}>
        <WalletAmount
          amount={balance}
          decimals={0}
          size={32}
          weight={HeaderWeight.MEDIUM}
          style={styles.shaded}
        />
        {Boolean(amount) && !isMasked && (
          <Text
            size={15}
            weight={TextWeight.MEDIUM}
            color={rebrandColors.white}
            testID={TestIds.GOAL_SUMMARY_TARGET_AMOUNT}
            style={styles.shaded}
          >
            {copy.OUT_OF(amount!, symbol)}
          </Text>
        )}
      </View>
      {Boolean(amount) && (
        <ProgressBar
          percentageCompleted={progress}
          backgroundBarStyle={{ backgroundColor: rebrandColors.blackTint3 }}
          progressBarStyle={{ backgroundColor: rebrandColors.greenTint1 }}
          wrapperStyles={styles.bar}
        />
      )}
    </>
  );
}

/**
 * `baseline` lets the large balance and the smaller target stand on one line of writing. The shade
 * is shared by the name, the balance and the target, which all lie over the picture.
 */
const styles = StyleSheet.create({
  pill: { marginBottom: Spacing.XXS, backgroundColor: rebrandColors.greenTint1 },
  amounts: { flexDirection: 'row', alignItems: 'baseline' },
  bar: { marginTop: Spacing.XXS },
  // Photos may be as bright as the words.
  shaded: {
    textShadowColor: 'rgba(0, 0, 0, 0.45)',
    textShadowRadius: 6,
    textShadowOffset: { width: 0, height: 1 },
  },
});
