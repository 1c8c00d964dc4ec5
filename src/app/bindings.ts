import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { CategoryIcon } from '@/features/money/transactions/components/CategoryIcon';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import {
  navigatorGoBack,
  navigatorPop,
  navigatorPopToTop,
  navigatorRemove,
} from '@/navigation/navigationService';
import { onFault } from '@/state/faults';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { bindNavigationActions } from '@/ui/navigationActions';
import { bindFeatureComponents } from '@/ui/templates/featureComponents';
import { bindUserCurrency } from '@/ui/text/userCurrency';

type Gesture = typeof import('@/devmenu/staff/TwoFingerDoubleTapGesture');
// A build for users comes without it: see src/features/index.ts.
const DeveloperGesture =
  process.env.EXPO_PUBLIC_ENV !== 'production'
    ? (require('@/devmenu/staff/TwoFingerDoubleTapGesture') as Gesture).TwoFingerDoubleTapGesture
    : undefined;

/** Hands the layers below what they need of the layers above, which they can't import. */
export function bindLowerLayers() {
  onFault(error => {
    // Nothing is reported from a developer's own machine, and nothing else would show there that a worker has stopped.
    if (__DEV__) console.warn(error);
    logError(ErrorCodes.API_ERROR, ErrorMessage.API_ERROR, error);
  });
  bindUserCurrency(selectUserCurrencySymbol);
  bindFeatureComponents({ CategoryIcon, ChatBubbles, DeveloperGesture });
  bindNavigationActions({
    goBack: navigatorGoBack,
    pop: navigatorPop,
    popToTop: navigatorPopToTop,
    popRoute: navigatorRemove,
  });
}
