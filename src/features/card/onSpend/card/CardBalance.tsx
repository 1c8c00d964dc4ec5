import type { StyleProp, TextStyle } from 'react-native';
import { selectCreditBuilderCardBalance } from '@/features/card/state/cardSelectors';
import { useAppSelector } from '@/state/hooks';
import { Currency } from '@/ui/text/Currency';
import { getHeadingFontFamily, HeaderWeight } from '@/ui/text/Header';
import { useCardScale } from './useCardScale';

type Props = {
  color: string;
  /** Of the whole units, in points. */
  size?: number;
  style?: StyleProp<TextStyle>;
};

const DECIMALS = 44;

/** What can be spent with the card. */
export function CardBalance({ color, size = 64, style }: Props) {
  const balance = useAppSelector(selectCreditBuilderCardBalance) ?? 0;
  const scale = useCardScale();
  return (
    <Currency
      isSplitStyle
      showNegative
      showZeros
      amount={balance}
      size={size * scale}
      fractionalSize={DECIMALS * scale}
      // No taller than its digits: the card has no room for more.
      currencyStyles={[
        { color, fontFamily: getHeadingFontFamily(HeaderWeight.BOLD), lineHeight: size * scale },
        style,
      ]}
    />
  );
}
