/*
 * Gives the shipping pages their common data and taps. It asks for the shipping details on
 * opening, and the selectors then pass on whatever the store holds, so a page is drawn first with
 * what is known and again when more arrives.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { getCreditBuilderCardShippingDetails } from '@/features/card/state/cardActions';
import { CreditBuilderCardAction } from '@/features/card/state/cardEnums';
import {
  selectCreditBuilderCardAddress,
  selectCreditBuilderCardShippingDetails,
} from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useOnOpen } from '@/utils/hooks';

/** Where the card is, asked for as the page opens, and what can be done about it. */
export function useShippingNews(route: RouteName) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Binds the action and the route once, so a page adds only the name of what was tapped.
  const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);
  useOnOpen(() => void dispatch(getCreditBuilderCardShippingDetails.request()));
  return {
    logTap,
    address: useAppSelector(selectCreditBuilderCardAddress),
    shipping: useAppSelector(selectCreditBuilderCardShippingDetails),
    // The passcode page is told by this parameter which card action it is opened for.
    activate() {
      logTap('ActivateCardButton');
      const action = CreditBuilderCardAction.ACTIVATE_CARD;
      navigation.navigate(Routes.CreditBuilderCardActionWithPasscodeScreen, { action });
    },
    close() {
      logTap('CloseButton');
      navigation.goBack();
    },
  };
}
