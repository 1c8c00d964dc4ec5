/*
 * Picks the first route after sign-in, and turns a record of choices into options for a picker.
 */
import type { NavigatorState } from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';

/** The one route under whatever else a fresh sign-in shows. */
export function getInitialLoginRoutes({
  isUserRegistering,
  isFreeUser,
}: {
  isUserRegistering: boolean;
  isFreeUser: boolean;
}): NavigatorState['routes'] {
  // Registration comes first: a free user who is still registering goes to BankConnect, not to the
  // upsell.
  if (isUserRegistering) {
    return [{ name: Routes.BankConnect, params: { isRegistrationFlow: true, ...sideways } }];
  }
  if (isFreeUser) return [{ name: Routes.PlusOnboardingUpsellScreen }];
  return [{ name: Routes.ScreenTabNavigator, params: sideways }];
}

/**
 * A choice without a label keeps its value and gets an empty label.
 */
export const createAttributionOptions = (choices: Record<string, string | undefined>) =>
  Object.entries(choices).map(([value, label]) => ({ label: label || '', value }));
