import { type StyleProp, type TextStyle, useWindowDimensions } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { selectIsCurrencyMasked } from '@/state/shared/selectors';
import { Currency } from '@/ui/text/Currency';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { money } from '@/utils/money';

type Props = {
  amount: number;
  decimals?: number;
  size: number;
  weight?: HeaderWeight;
  style?: StyleProp<TextStyle>;
};

/** Of a digit, as a part of the font's size. */
const DIGIT_WIDTH = 0.46;

/** What the wallet holds, in letters as large as the phone allows. Hidden while the user wants amounts hidden. */
export function WalletAmount({ amount, decimals = 2, size, weight = HeaderWeight.BOLD, style }: Props) {
  const { width } = useWindowDimensions();
  const symbol = useUserCurrencySymbol();
  if (useAppSelector(selectIsCurrencyMasked)) {
    return <Currency amount={amount} size={size * 0.7} currencyStyles={{ color: rebrandColors.white }} />;
  }
  const text = money(symbol, amount, decimals);
  const fitting = Math.min(size, (width - 2 * Spacing.M) / (text.length * DIGIT_WIDTH));
  return (
    <Header
      size={fitting}
      lineHeight={fitting * 1.06}
      weight={weight}
      color={rebrandColors.white}
      numberOfLines={1}
      style={style}
    >
      {text}
    </Header>
  );
}
