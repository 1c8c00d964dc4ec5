import { FALLBACK_ADDRESS_ID } from '@/features/card/state/creditBuilderCardConstants';
import { selectShippingAddress, selectShippingAddresses } from '@/features/profile/addresses/addressesSlice';
import { useAppSelector } from '@/state/hooks';

/** Where post can go, and where it goes unless somebody chooses. */
export function useShippingAddresses() {
  const shipping = useAppSelector(selectShippingAddress);
  const stored = useAppSelector(selectShippingAddresses);
  const isChosen = shipping !== undefined && shipping.id !== FALLBACK_ADDRESS_ID;
  return {
    defaultAddress: isChosen ? shipping : undefined,
    // What stands in until somebody has chosen comes last: of it and its twin in the list, the twin can be chosen.
    addresses: shipping && !isChosen ? [...stored, shipping] : stored,
    defaultId: isChosen ? shipping.id : stored[0]?.id,
  };
}
