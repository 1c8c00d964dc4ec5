/*
 * Keeps the address choice for both confirm pages and gives them the handlers for their buttons.
 * The known addresses come from the store and are requested on focus; the tick lives in local
 * state, and confirm passes it to the passcode page together with the reason.
 */
import { useState } from 'react';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CreditBuilderCardAction } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import {
  getAddresses,
  selectShippingAddress,
  selectShippingAddresses,
} from '@/features/profile/addresses/addressesSlice';
import { useOnFocus, useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { ReplacementReason } from './useReplacementReason';

type Page = {
  /** Comes back once an address has been added. */
  route: RouteName;
  events: { confirm: string; change: string };
  /**
   * Optional because the pages call the hook before they turn away an absent reason.
   */
  cardState?: ReplacementReason;
};

/** Where the new card is to go: ticked by the user, and asked for anew whenever the page comes to the front. */
export function useShippingChoice({ route, events, cardState }: Page) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Undefined until the user ticks one. The pages keep their confirm button disabled until then,
  // as confirm itself doesn't check.
  const [shippingAddressId, setShippingAddressId] = useState<string>();
  // Also runs on the way back from adding an address, so the list can include the new one.
  useOnFocus(() => {
    dispatch(getAddresses.request());
  });

  return {
    picker: {
      defaultAddress: useAppSelector(selectShippingAddress),
      addresses: useAppSelector(selectShippingAddresses),
      selectedAddress: shippingAddressId,
      onItemPress: setShippingAddressId,
    },
    // Replaces the page, so going back from the passcode step doesn't land on it again.
    confirm: () => {
      logEventDeprecated(CardEvents.CBC_CONFIRM_SHIPPING_ADDRESS_AND_BLOCK_CARD);
      logEventDeprecated(events.confirm);
      const action = CreditBuilderCardAction.REPLACE;
      const params = { action, cardState, shippingAddressId };
      navigation.replace(Routes.CreditBuilderCardActionWithPasscodeScreen, params);
    },
    change: () => {
      logEventDeprecated(CardEvents.CBC_CHANGE_SHIPPING_ADDRESS);
      logEventDeprecated(events.change);
      navigation.navigate(Routes.CreditBuilderCardOnboardingAddShippingAddressScreen, {
        ...sideways,
        onSuccessGoToRoute: route,
      });
    },
  };
}
