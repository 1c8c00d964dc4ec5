import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import {
  selectHasClosedCreditBuilderCard,
  selectHasCreditBuilderCard,
} from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';

/**
 * Old links and pushes lead to a card, too. Whoever has one is led to it, and whoever has closed theirs gets no other:
 * they stay where they are. Tells whether there is none.
 */
export function useHasNoCard() {
  const navigation = useStackNavigation();
  const isFocused = useIsFocused();
  const hasCard = useAppSelector(selectHasCreditBuilderCard);
  const hasClosedCard = useAppSelector(selectHasClosedCreditBuilderCard);

  useLeaveUnless(!hasClosedCard);
  useEffect(() => {
    if (hasCard && isFocused) navigation.navigate(Routes.SpendScreen);
  }, [hasCard, isFocused, navigation]);
  return !hasCard && !hasClosedCard;
}

/** For the steps to a card, but not for the one that orders it: there it comes while the page still waits to hear so. */
export const withoutCard = <Props extends object>(Step: ComponentType<Props>) =>
  function StepWithoutCard(props: Props) {
    return useHasNoCard() ? <Step {...props} /> : null;
  };
