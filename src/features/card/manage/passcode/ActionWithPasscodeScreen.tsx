/*
 * Turns a typed passcode and the route's `action` into one store request. The action picks both
 * the subheading and the entry in `requests`; `PasscodePage` collects the digits and hands them to
 * `submit`, which dispatches what that entry builds. No result comes back to `submit`: the page
 * follows the `PASSCODE_AUTH` request state in the store and shows from it whether the try went
 * well.
 */
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import {
  activateCreditBuilderCard,
  creditBuilderCardChangePin,
  creditBuilderCardReplace,
  creditBuilderCardSetPin,
  creditBuilderCardSetStatus,
  getCreditBuilderCardNumber,
} from '@/features/card/state/cardActions';
import {
  CreditBuilderCardAction as Action,
  CreditBuilderCardCardState,
} from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import { selectIsReplacingCard } from '@/features/card/state/cardSelectors';
import { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import type { ScreenProps } from '@/navigation/navigationHooks';
import type { ParamsOf } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AnyAction } from '@/state/reducer';
import { getEnvironmentVariables } from '@/state/shared/actions';
import { useOnOpen } from '@/utils/hooks';
import { PasscodePage } from './PasscodePage';
import { passcodeCopy } from './passcodeCopy';

/**
 * Merges this route's parameters into the shared `RouteParams` interface, from which `ParamsOf`
 * and `ScreenProps` take their types.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardActionWithPasscodeScreen: {
      action: Action;
      /** What the card becomes, or why there is to be a new one. */
      cardState?: CreditBuilderCardCardState;
      /** Of a new card. */
      shippingAddressId?: string;
    };
  }
}

/**
 * Everything is optional here, even the `action` that is declared as required, so the code below
 * has to cope with a route opened without parameters.
 */
type Params = Partial<ParamsOf<'CreditBuilderCardActionWithPasscodeScreen'>>;

/**
 * Being a `Record` over `Action`, this does not compile until a newly added action has its request
 * here.
 */
const requests: Record<Action, (passcode: string, params: Params) => AnyAction> = {
  [Action.CARD_DETAILS]: passcode => getCreditBuilderCardNumber.request({ passcode }),
  [Action.ACTIVATE_CARD]: passcode => activateCreditBuilderCard.request({ passcode }),
  [Action.SET_PIN]: passcode => creditBuilderCardSetPin.request({ passcode }),
  [Action.CHANGE_PIN]: passcode => creditBuilderCardChangePin.request({ passcode }),
  // A status change without a `cardState` reports the card as `LOST`. `REPLACE` has no such
  // default: a missing reason is passed on as undefined.
  [Action.SET_STATUS]: (passcode, { cardState: status = CreditBuilderCardCardState.LOST }) =>
    creditBuilderCardSetStatus.request({ passcode, status }),
  [Action.REPLACE]: (passcode, { cardState: reason, shippingAddressId }) =>
    creditBuilderCardReplace.request({ passcode, reason, shippingAddressId }),
};
/**
 * Looks at own keys only, so neither a missing action (read as 'undefined') nor an inherited name
 * such as 'toString' passes for an action.
 */
const isAction = (action: unknown): action is Action => Object.hasOwn(requests, String(action));

/** Takes the passcode for whatever it was opened for. Who does the work also leads on. */
export default function ActionWithPasscodeScreen({
  route: { params = {} },
}: ScreenProps<'CreditBuilderCardActionWithPasscodeScreen'>) {
  const { action } = params;
  const dispatch = useAppDispatch();
  // Counts for `REPLACE` alone, where the boxes stay in their processing state while the
  // replacement runs; the other actions go by the passcode's request state only.
  const isReplacing = useAppSelector(selectIsReplacingCard);
  // Brings the card's record along, by which the processor knows the card.
  useOnOpen(() => {
    dispatch(getEnvironmentVariables.request());
  });

  const submit = (passcode: string) => {
    // Without a known action there is no request to build, so the digits go nowhere.
    if (!isAction(action)) return;
    if (action === Action.REPLACE) {
      logEventDeprecated(CardEvents.CBC_ACTION_WITH_PASSCODE_SCREEN_REPLACE_CARD_REQUESTED);
    }
    dispatch(requests[action](passcode, params));
  };
  return (
    <PasscodePage
      subheading={isAction(action) ? passcodeCopy.PASSCODE_ACTIONS[action] : undefined}
      request={CreditBuilderCardRequest.PASSCODE_AUTH}
      isBusy={action === Action.REPLACE && isReplacing}
      onComplete={submit}
    />
  );
}
