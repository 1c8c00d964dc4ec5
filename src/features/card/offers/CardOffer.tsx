import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { getCreditBuilderCardDetails } from '@/features/card/state/cardActions';
import {
  selectCanBeOfferedCard,
  selectHasClosedCreditBuilderCard,
  selectHasCreditBuilderCard,
} from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { Fetched } from '@/ui/notices/Fetched';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';

const details = [getCreditBuilderCardDetails.request()];

/**
 * Old links and pushes lead to an offer, too. Whoever has the card is led to it, and whoever has closed theirs gets no
 * other: they stay where they are.
 */
export function CardOffer({ children }: { children: ReactNode }) {
  const navigation = useStackNavigation();
  const isFocused = useIsFocused();
  const hasCard = useAppSelector(selectHasCreditBuilderCard);
  const hasClosedCard = useAppSelector(selectHasClosedCreditBuilderCard);
  const canBeOffered = useAppSelector(selectCanBeOfferedCard);
  // What is open stays while the card of somebody who has just subscribed is asked for.
  const [isOpen, setIsOpen] = useState(canBeOffered);
  if (canBeOffered && !isOpen) setIsOpen(true);

  useLeaveUnless(!hasClosedCard);
  useEffect(() => {
    if (hasCard && isFocused) navigation.navigate(Routes.SpendScreen);
  }, [hasCard, isFocused, navigation]);

  if (hasCard || hasClosedCard) return null;
  if (isOpen) return children;
  return (
    <ScreenTemplate hasBackButton>
      <Fetched requests={details} />
    </ScreenTemplate>
  );
}
