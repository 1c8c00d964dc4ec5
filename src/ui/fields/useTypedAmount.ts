import { useState } from 'react';
import { readAmount, writeAmount } from '@/utils/money';

const MOST = 99_999.99;

/**
 * For an entry whose amount belongs to its host, which may round it down. What was typed stays until the host has another
 * amount. An empty entry is 0, and what is no amount NaN, which the host may take for 0.
 */
export function useTypedAmount(amount: number, onChange: (amount: number) => void) {
  const [typed, setTyped] = useState<{ text: string; amount: number }>();
  if (typed && Math.floor(typed.amount || 0) !== Math.floor(amount || 0)) setTyped(undefined);
  return {
    text: typed?.text ?? writeAmount(amount || 0),
    type(text: string) {
      const read = readAmount(text || '0', MOST) ?? Number.NaN;
      // The entry may have begun with a 0, and the sign stands beside it.
      setTyped({ text: text.replace(/^[\s$£0]+(?=\d)/, ''), amount: read });
      onChange(read);
    },
  };
}
