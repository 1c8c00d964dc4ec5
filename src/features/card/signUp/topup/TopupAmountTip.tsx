/*
 * Turns an amount into a line of advice, either general or about the boost, purely from the props.
 */
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { topupCopy } from './topupCopy';
import { earnsBoost, tipFor, toDollars } from './topupRules';

const bonus = topupCopy.TOPUP_AMOUNT_TIP_BONUS_INCENTIVE;

/** What the assistant thinks of an amount. */
export const TopupAmountTip = ({ amount }: { amount: string }) => (
  <Text centered hasRichText testID="cbc_topup_amount_tip" color={rebrandColors.blueTint1}>
    {tipFor(amount)}
  </Text>
);

/** What an amount does for the next advance. */
export function TopupAmountTipBonusIncentive({
  amount,
  incentiveValue,
}: {
  amount: string;
  incentiveValue: number;
}) {
  const isTooLow = toDollars(amount) > 0 && !earnsBoost(amount);
  const text = isTooLow
    ? bonus.BONUS_BELOW_QUALIFYING_AMOUNT(incentiveValue)
    : bonus.BONUS_QUALIFYING_AMOUNT(incentiveValue);
  return (
    <Text centered hasRichText color={isTooLow ? rebrandColors.reallyRed : rebrandColors.blueTint1}>
      {toDollars(amount) ? text : bonus.AMOUNT_TIP_EMPTY}
    </Text>
  );
}
