import { selectCanBeOfferedCard } from '@/features/card/state/cardSelectors';
import { useAppSelector } from '@/state/hooks';
import { SubscriptionTitle } from './planEnums';

const { BUILDER, PLUS } = SubscriptionTitle;

/** Whoever has closed their credit-builder card gets no other: they are offered the plans without it. */
export const useIsBuilderOffered = () => useAppSelector(selectCanBeOfferedCard);

/** The plan to show for the one that was chosen. */
export function useOfferedPlan(chosen: SubscriptionTitle) {
  const isBuilderOffered = useIsBuilderOffered();
  return chosen === BUILDER && !isBuilderOffered ? PLUS : chosen;
}
