/*
 * Offers two ways on to a user without detected income: connect another account, or go to the
 * eligibility check all the same. Both handlers are handed to the drawer's finish function instead
 * of being run by the buttons directly. The second does what the income page does when income was
 * found, with the same entry point and params.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { connectBank } from '@/features/money/bankConnect/bankConnectSlice';
import { PlaidIntent } from '@/features/money/bankConnect/plaidApi';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { TextSize } from '@/ui/text/Text';
import { checkParams, noteEntryPoint } from '../eligibilityCheck';
import { IncomeCard } from '../IncomeCard';
import { plusOnboardingCopy } from '../plusOnboardingCopy';

const route = Routes.PlusOnboardingVerifyIncomeContinueWithoutIncomeModal;
const copy = plusOnboardingCopy[route];
/**
 * Action and route are filled in once, so the handlers name just the button.
 */
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, route);
const picture = { name: ImageName.EYE, width: 170, height: 100 };

/** No pay was found: the check may still say yes, but another account says more. */
export default function PlusOnboardingVerifyIncomeContinueWithoutIncomeModal({
  navigation,
}: ScreenProps<'PlusOnboardingVerifyIncomeContinueWithoutIncomeModal'>) {
  const dispatch = useAppDispatch();
  const finish = useFinishDrawer();
  // Does not navigate itself: connecting the bank is left to the dispatched action, with the same
  // intent as on the income page.
  const addAccount = () => {
    logTapped('button_add_another_income_account');
    dispatch(connectBank({ plaidIntent: PlaidIntent.DWOLLA_WALLET }));
  };
  const goOn = () => {
    // The page behind this one leaves the entry point unset when it opens the modal, so it has to
    // be set here, ahead of the navigation.
    dispatch(noteEntryPoint());
    logTapped('button_continue_anyways');
    navigation.navigate(Routes.CheckingEligibilityScreen, checkParams);
  };
  return (
    <IncomeCard
      picture={picture}
      header={copy.HEADER}
      headerSize={TextSize.MODAL_TITLE}
      text={copy.TEXT}
      buttons={
        <>
          <Button label={copy.ADD_ANOTHER_ACCOUNT} onPress={() => finish(addAccount)} />
          <SecondaryButton label={copy.CONTINUE_ANYWAY} onPress={() => finish(goOn)} />
        </>
      }
    />
  );
}
