import type { ReactNode } from 'react';
import { selectHasClosedCreditBuilderCard } from '@/features/card/state/cardSelectors';
import { useAppSelector } from '@/state/hooks';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';

/** Whoever has closed their card gets no other: an old link or push to an offer leaves them where they are. */
export function CardOffer({ children }: { children: ReactNode }) {
  const hasClosedCard = useAppSelector(selectHasClosedCreditBuilderCard);
  useLeaveUnless(!hasClosedCard);
  return hasClosedCard ? null : children;
}
