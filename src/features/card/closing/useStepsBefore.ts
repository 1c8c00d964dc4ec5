import { useState } from 'react';
import { CreditBuilderCardOffboardingItem as Item } from '@/features/card/state/cardEnums';
import { selectOffboardingChecklistItemsStatus } from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { findOpenRoute } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { getState } from '@/state/store';
import { ChecklistItemStatus } from '@/ui/cards/checklist';
import { useOnOpen } from '@/utils/hooks';

const list = Routes.CreditBuilderCardOffboardingChecklistScreen;

/**
 * Whether the other steps had been done when the page opened: it can’t be undone, and a link may lead straight to it.
 * Whoever comes like that gets the list of steps in its place.
 */
export function useStepsBefore() {
  const navigation = useStackNavigation();
  const [isReady] = useState(() => {
    const checklist = selectOffboardingChecklistItemsStatus(getState());
    return [Item.VERIFY_IDENTITY, Item.TRANSFER_BALANCE].every(
      key => checklist[key] === ChecklistItemStatus.COMPLETE,
    );
  });
  useOnOpen(() => {
    if (isReady) return;
    if (findOpenRoute(({ name }) => name === list)) navigation.navigate(list);
    else navigation.replace(list);
  });
  return isReady;
}
