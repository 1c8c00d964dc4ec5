import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useOnOpen } from '@/utils/hooks';

/** Lets a link or the assistant open, by its name alone, the page on which a bank is linked to the card. */
export default function ACHSetupScreen({ navigation }: ScreenProps) {
  useOnOpen(() =>
    navigation.replace(Routes.WalletSetupLinkBankScreen, {
      ...sideways,
      route: Routes.CreditBuilderCardACHSetupSuccess,
    }),
  );
  return null;
}
