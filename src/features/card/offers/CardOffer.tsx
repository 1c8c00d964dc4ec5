import { type ReactNode, useState } from 'react';
import { getCreditBuilderCardDetails } from '@/features/card/state/cardActions';
import { selectCanBeOfferedCard } from '@/features/card/state/cardSelectors';
import { useAppSelector } from '@/state/hooks';
import { Fetched } from '@/ui/notices/Fetched';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { useHasNoCard } from '../signUp/withoutCard';

const details = [getCreditBuilderCardDetails.request()];

/** Nobody is offered a card that they have, or before it is known that they have none. */
export function CardOffer({ children }: { children: ReactNode }) {
  const hasNoCard = useHasNoCard();
  const canBeOffered = useAppSelector(selectCanBeOfferedCard);
  // What is open stays while the card of somebody who has just subscribed is asked for.
  const [isOpen, setIsOpen] = useState(canBeOffered);
  if (canBeOffered && !isOpen) setIsOpen(true);

  if (!hasNoCard) return null;
  if (isOpen) return children;
  return (
    <ScreenTemplate hasBackButton>
      <Fetched requests={details} />
    </ScreenTemplate>
  );
}
