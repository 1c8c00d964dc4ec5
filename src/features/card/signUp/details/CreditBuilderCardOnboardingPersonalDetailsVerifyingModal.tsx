/*
 * Covers a form with a loading animation while the request named in the route's params is
 * processed, then leaves in one of two ways. Success leads to the checklist and takes the finished
 * details pages off the stack; any other end pops back to the form, which shows the errors.
 */
import { useIsFocused } from '@react-navigation/native';
import { RequestState } from '@/config/enumerations';
import { selectCreditBuilderCardRequestState } from '@/features/card/state/cardSelectors';
import type { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { type ScreenProps, useBlockedBack } from '@/navigation/navigationHooks';
import { navigatorNavigate, navigatorRemoveWhere } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { LoadingCoinAnimationTemplate } from '@/ui/spinners/LoadingCoinAnimationTemplate';
import { useOnChange } from '@/utils/hooks';
import { useStepEvents } from '../useStepEvents';
import { detailsCopy } from './detailsCopy';

declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardOnboardingPersonalDetailsVerifyingModal: {
      /** That of the form beneath. */
      request: CreditBuilderCardRequest;
    };
  }
}

const copy = detailsCopy.CreditBuilderCardOnboardingPersonalDetailsVerifyingModal;

/** What lies beneath the list once somebody has come here from a link: back must not lead into it again. */
const donePages: RouteName[] = [
  Routes.CreditBuilderCardOnboardingPersonalDetailsScreen,
  Routes.CreditBuilderCardOnboardingPersonalDetailsSSNScreen,
  Routes.CreditBuilderCardOnboardingPersonalDetailsVerifyingModal,
];

/** Lies over a form until the backend has looked at it. */
export default function CreditBuilderCardOnboardingPersonalDetailsVerifyingModal({
  navigation,
  route: { params },
}: ScreenProps<'CreditBuilderCardOnboardingPersonalDetailsVerifyingModal'>) {
  useStepEvents(OnboardingEvent.CBC_DETAILS_VERIFYING_PAGE_LOAD);
  // Without a request to watch the state counts as NONE. The effect below treats that like a
  // failure: neither running nor successful, so the page is popped.
  const state = useAppSelector(current =>
    params?.request ? selectCreditBuilderCardRequestState(current, params.request) : RequestState.NONE,
  );
  const isRunning = state === RequestState.PROCESSING;
  const isFocused = useIsFocused();
  // Back is held only during processing.
  useBlockedBack(isRunning);
  useOnChange(() => {
    if (isRunning) return;
    if (state === RequestState.SUCCESSFUL) {
      if (isFocused) navigatorNavigate(Routes.CreditBuilderCardOnboardingChecklistScreen);
      // Navigating comes first, so the list is in place before the pages under it go: form, modal,
      // list becomes just list. The removal does not depend on focus, unlike the navigation, so
      // finished pages also disappear from behind another page.
      navigatorRemoveWhere(({ name }) => donePages.includes(name));
    } else if (isFocused) navigation.pop();
  }, [isRunning, isFocused, state]);
  return <LoadingCoinAnimationTemplate headerString={copy.HEADER} subheaderString={copy.SUBHEADER} />;
}
