import { useEffect, useState } from 'react';
import { useReducedMotion } from '@/ui/animation/css';
import { easeOutQuint } from '@/ui/animation/curves';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';

const STEPS = 30;
/** Milliseconds, which every step adds to. */
const INTERVAL = 8;

type Props = { value: number; format: (value: number) => string; isWhole?: boolean };

/** Runs up from 0, ever more slowly. */
export function CountingNumber({ value, format, isWhole = false }: Props) {
  const isStill = useReducedMotion();
  const [step, setStep] = useState(isStill ? STEPS : 0);
  useEffect(() => {
    if (step >= STEPS) return;
    const next = setTimeout(() => setStep(step + 1), INTERVAL * (1 + (3 * step) / STEPS));
    return () => clearTimeout(next);
  }, [step]);

  const shown = value * easeOutQuint(2)(step / STEPS);
  return (
    <Text testID="animated-value" size={TextSize.FOOTNOTE} weight={TextWeight.BOLD}>
      {format(isWhole ? Math.round(shown) : shown)}
    </Text>
  );
}
