/*
 * Shows the shared ResubscribeUpsell page to somebody who can go straight on: the button opens the
 * onboarding checklist, with no bank step before it. The entry point sent along names this page
 * and the button, and the checklist uses it for its log.
 */
import { useLogRendered } from '@/analytics/useLogRendered';
import { PlusOnboardingChecklistEntryEvents } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { LoadingScreen } from '../LoadingScreen';
import { plusBillingCopy } from '../plusBillingCopy';
import { ResubscribeUpsell } from './ResubscribeUpsell';

const route = Routes.PlusResubscribeUpsell;
const copy = plusBillingCopy[route];

/** For whoever has left the paid tier, and whose bank is still linked. */
export default function PlusResubscribeUpsell({ navigation }: ScreenProps<typeof route>) {
  const maxPossibleAmount = useAppSelector(selectLocaleMax);
  // Has to stay above the early return, or the number of hooks would change once the amount
  // arrives.
  useLogRendered({ route, component: 'screen', extra: { maxPossibleAmount } });
  // Keeps the subtitle from being shown without its amount; 0 holds the page back as well.
  if (!maxPossibleAmount) return <LoadingScreen />;

  return (
    <ResubscribeUpsell
      header={copy.HEADER}
      subtitle={copy.SUBTITLE(maxPossibleAmount)}
      listTitle={copy.LIST_TITLE}
      listItems={copy.LIST_ITEMS}
      buttonText={copy.BUTTON}
      onButtonPress={() =>
        navigation.navigate(Routes.PlusOnboardingChecklistScreen, {
          entryPoint: { from: route, event: PlusOnboardingChecklistEntryEvents.GO_GO_GO_BUTTON_PRESS },
        })
      }
    />
  );
}
