/*
 * Gives four passcode actions a route of their own that needs no parameters. Each screen only
 * fixes the action; the shared redirect does the rest as it opens, and nothing is drawn meanwhile.
 */
import { CreditBuilderCardAction as Action } from '@/features/card/state/cardEnums';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useOnOpen } from '@/utils/hooks';

/** Lets a link or the assistant open, by a name alone, what takes the passcode. */
function PasscodeRedirect({ navigation, action }: Pick<ScreenProps, 'navigation'> & { action: Action }) {
  // Replaces and does not navigate, so that going back from the passcode skips this empty screen.
  useOnOpen(() => navigation.replace(Routes.CreditBuilderCardActionWithPasscodeScreen, { action }));
  return null;
}

export const CardNumberScreen = ({ navigation }: ScreenProps) => (
  <PasscodeRedirect navigation={navigation} action={Action.CARD_DETAILS} />
);
export const ActivateCardScreen = ({ navigation }: ScreenProps) => (
  <PasscodeRedirect navigation={navigation} action={Action.ACTIVATE_CARD} />
);
export const SetPinScreen = ({ navigation }: ScreenProps) => (
  <PasscodeRedirect navigation={navigation} action={Action.SET_PIN} />
);
export const ChangePinScreen = ({ navigation }: ScreenProps) => (
  <PasscodeRedirect navigation={navigation} action={Action.CHANGE_PIN} />
);
