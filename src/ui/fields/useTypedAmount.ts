import { useState } from 'react';
import { isWithinDigits, readAmount } from '@/utils/money';

/**
 * For an entry whose amount belongs to its host, which may round it down. What was typed stays until the host has another
 * amount. No amount counts as 0.
 */
export function useTypedAmount(amount: number, onChange: (amount: number) => void, digits: number) {
  const [typed, setTyped] = useState<{ text: string; amount: number }>();
  if (typed && Math.floor(typed.amount) !== Math.floor(amount)) setTyped(undefined);
  return {
    text: typed?.text ?? String(amount),
    type(text: string) {
      if (!isWithinDigits(text, digits)) return;
      const read = readAmount(text) ?? 0;
      // The entry may have begun with a 0.
      setTyped({ text: text.replace(/^0+(?=\d)/, ''), amount: read });
      onChange(read);
    },
  };
}
