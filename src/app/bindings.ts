import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { selectUserCurrencySymbol } from '@/features/user/userSlice';
import {
  navigatorGoBack,
  navigatorPop,
  navigatorPopToTop,
  navigatorRemove,
} from '@/navigation/navigationService';
import { onFault } from '@/state/faults';
import { bindNavigationActions } from '@/ui/navigationActions';
import { bindUserCurrency } from '@/ui/text/userCurrency';

/** Hands the layers below what they need of the layers above, which they can't import. */
export function bindLowerLayers() {
  onFault(error => logError(ErrorCodes.API_ERROR, ErrorMessage.API_ERROR, error));
  bindUserCurrency(selectUserCurrencySymbol);
  bindNavigationActions({
    goBack: navigatorGoBack,
    pop: navigatorPop,
    popToTop: navigatorPopToTop,
    popRoute: navigatorRemove,
  });
}
