/*
 * Shows the shared ResubscribeUpsell page with its own texts, and sends the button to the bank
 * connection first. The checklist opens from the callback handed to that route, not from the
 * button itself. Until the largest advance is known, a loading screen takes the page's place.
 */
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { PlusOnboardingChecklistEntryEvents } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { LoadingScreen } from '../LoadingScreen';
import { plusBillingCopy } from '../plusBillingCopy';
import { ResubscribeUpsell } from './ResubscribeUpsell';

const route = Routes.DisconnectedPlusResubscribeUpsell;
/**
 * Compiles only as long as the route's name is also a key of plusBillingCopy.
 */
const copy = plusBillingCopy[route];

/** For whoever has left the paid tier, and has to link a bank before they can come back. */
export default function DisconnectedPlusResubscribeUpsell({ navigation }: ScreenProps<typeof route>) {
  const maxPossibleAmount = useAppSelector(selectLocaleMax);
  // The logs know both pages by the name of the other one.
  useLogRendered({ route: Routes.PlusResubscribeUpsell, component: 'screen', extra: { maxPossibleAmount } });
  // Stands below the hooks, since React needs them to run in the same order on each render. An
  // amount of 0 counts as unknown too.
  if (!maxPossibleAmount) return <LoadingScreen />;

  // Travels as a route param and is left for BankConnect to call, so it closes over the amount and
  // the navigation of this page.
  const onBankSuccess = () => {
    logEventDeprecated(AnalyticEvents.PLAID_WIDGET_VIEWED_FROM_PLUS_RESUBSCRIBE_UPSELL, {
      maxPossibleAmount,
    });
    navigation.navigate(Routes.PlusOnboardingChecklistScreen, {
      entryPoint: { from: route, event: PlusOnboardingChecklistEntryEvents.GET_STARTED_BUTTON_PRESS },
    });
  };
  return (
    <ResubscribeUpsell
      header={copy.HEADER}
      subtitle={copy.SUBTITLE(maxPossibleAmount)}
      listTitle={copy.LIST_TITLE}
      listItems={copy.LIST_ITEMS}
      buttonText={copy.BUTTON}
      onButtonPress={() => navigation.navigate(Routes.BankConnect, { onBankSuccess })}
    />
  );
}
