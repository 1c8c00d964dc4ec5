import { useBackAs, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';

/** The sign-up ends where the card is. Back leads there, too: behind lies what would order a second one. */
export function useGoToCard(onGo?: () => void) {
  const navigation = useStackNavigation();
  const go = () => {
    onGo?.();
    navigation.navigate(Routes.SpendScreen, { openCreditBuilderTutorialModal: true });
  };
  useBackAs(go);
  return go;
}
