import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { AddCardToWalletPage } from './AddCardToWalletPage';
import { nativeWalletCopy } from './nativeWalletCopy';

/** The card lies in the wallet, and still has to be verified there. */
export default function AddCardToWalletRequiresActivationScreen() {
  const navigation = useStackNavigation();
  return (
    <AddCardToWalletPage
      copy={nativeWalletCopy[Routes.CreditBuilderCardAddCardToWalletRequiresActivationScreen]}
      onLeave={() => navigation.navigate(Routes.CreditBuilderCardManageScreen)}
    />
  );
}
