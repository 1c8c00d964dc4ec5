/*
 * Asks the user to confirm two statements about the chosen account before it becomes the main one.
 * The account id comes in with the route, and the ticks live only in this component. Once every
 * box is ticked, the button hands goOn to useFinishDrawer, and goOn stores the choice, sends it to
 * the backend and opens the eligibility check.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { setUserSelectedMainAccountId, updateMainAccount } from '@/features/money/accounts/accountsSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { CheckBox, CheckBoxLabelSide } from '@/ui/choices/CheckBox';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { Text, TextSize } from '@/ui/text/Text';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { checkParams, noteEntryPoint } from '../eligibilityCheck';
import { plusOnboardingCopy } from '../plusOnboardingCopy';

declare module '@/navigation/routes' {
  interface RouteParams {
    PlusOnboardingSelectMainAccountConfirmationDrawer: { selectedAccountId: string };
  }
}

const copy = plusOnboardingCopy.PlusOnboardingSelectMainAccountConfirmationDrawer;
const HEIGHT = 380;

/** Two things that must be true of the account that pay comes to. */
export default function PlusOnboardingSelectMainAccountConfirmationDrawer({
  navigation,
  route,
}: ScreenProps<'PlusOnboardingSelectMainAccountConfirmationDrawer'>) {
  const accountId = route.params?.selectedAccountId;
  const dispatch = useAppDispatch();
  const finish = useFinishDrawer();
  const { bottom } = useSafeArea();
  // One tick for each statement in the copy, all starting empty: two statements give [false,
  // false]. A further statement there gets its own box and has to be ticked too.
  const [ticks, setTicks] = useState(copy.CHECKLIST_ITEMS.map(() => false));
  // Must come before the early return, since hooks have to run on every render. Without an id the
  // drawer draws nothing.
  useLeaveUnless(accountId);
  if (!accountId) return null;

  const toggle = (itemIndex: number) => {
    logEventDeprecated(AnalyticEvents.MAIN_ACCOUNT_CONFIRMATION_DRAWER_CHECKED, { itemIndex });
    // Works from the current ticks and copies the list: pressing index 1 turns [true, false] into
    // [true, true], which enables the button.
    setTicks(current => current.map((isTicked, index) => (index === itemIndex ? !isTicked : isTicked)));
  };
  const goOn = () => {
    dispatch(noteEntryPoint());
    logEventDeprecated(AnalyticEvents.PLUS_ONBOARDING_MAIN_ACCOUNT_CONFIRMED, { accountId });
    // Sets the choice in the store at once, apart from the request that follows.
    dispatch(setUserSelectedMainAccountId({ accountId }));
    dispatch(updateMainAccount.request({ id: accountId }));
    // Does not wait for the request above, so a backend that refuses the account does not keep the
    // user here.
    navigation.navigate(Routes.CheckingEligibilityScreen, checkParams);
  };

  return (
    <DrawerWrapper maxHeight={HEIGHT} onClose={finish}>
      <View style={[styles.content, { paddingBottom: bottom + Spacing.S }]}>
        <Text centered size={TextSize.BODY}>
          {copy.HEADER}
        </Text>
        <View style={styles.statements}>
          {copy.CHECKLIST_ITEMS.map((label, index) => (
            <CheckBox
              key={label}
              isBoxed
              label={label}
              labelSide={CheckBoxLabelSide.LEFT}
              isChecked={ticks[index]}
              onPress={() => toggle(index)}
            />
          ))}
        </View>
        <Button
          trackEvent
          label={copy.BUTTON}
          disabled={!ticks.every(Boolean)}
          onPress={() => finish(goOn)}
        />
      </View>
    </DrawerWrapper>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.M },
  statements: { gap: Spacing.XS },
});
