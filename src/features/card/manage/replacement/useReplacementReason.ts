import { CreditBuilderCardCardState as CardState } from '@/features/card/state/cardEnums';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useOnOpen } from '@/utils/hooks';

const replacementReasons = [CardState.STOLEN, CardState.LOST, CardState.DAMAGED] as const;
export type ReplacementReason = (typeof replacementReasons)[number];

/** Why there is to be a new card. A page that was opened without a reason gives way to the one that asks for it. */
export function useReplacementReason(cardState?: CardState): ReplacementReason | undefined {
  const navigation = useStackNavigation();
  const reason = replacementReasons.find(each => each === cardState);
  useOnOpen(() => {
    if (!reason) navigation.replace(Routes.CreditBuilderCardReasonForReplacementCardScreen);
  });
  return reason;
}
