/*
 * Shows the shared wallet page with this route's copy; leaving it goes back one step in the stack
 * instead of to a named screen.
 */
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { AddCardToWalletPage } from './AddCardToWalletPage';
import { nativeWalletCopy } from './nativeWalletCopy';

export default function AddCardToWalletScreen() {
  const navigation = useStackNavigation();
  return (
    <AddCardToWalletPage
      copy={nativeWalletCopy[Routes.CreditBuilderCardAddCardToWalletScreen]}
      onLeave={() => navigation.goBack()}
    />
  );
}
