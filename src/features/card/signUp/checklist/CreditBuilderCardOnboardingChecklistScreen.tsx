/*
 * Shows the steps of the card's sign-up and leads to the page of whichever is pressed. The
 * registration flow is fetched on each focus and read from the store, then turned into rows,
 * merged for one experiment and sorted with finished steps first. That final list is used for the
 * display, the lookup on a press and the reported position alike. Changes of the flow and the
 * closing of the page are reported through the step tracker.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { AGREEMENTS_PATH, CBC_AGREEMENTS } from '@/features/card/state/agreements';
import { CardEvents } from '@/features/card/state/cardEvents';
import {
  useCBCRegistrationFlowId,
  useIsInAffordabilityPasscodeAfterSubscriptionTest,
  useIsInChecklistHeaderCopyTest,
  useIsInMergePaymentSubscriptionTest,
} from '@/features/card/state/cardHooks';
import { selectSubscriptionFailedAttempts } from '@/features/card/state/cardSelectors';
import { mergePaymentSubscriptionTestItems } from '@/features/card/state/creditBuilderCardMath';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { ESignAgreement } from '@/features/plus/billing/ESignAgreement';
import { getRegistrationFlow, selectRegistrationFlow } from '@/features/profile/stages/registrationFlowSlice';
import { getProgress } from '@/features/profile/stages/registrationFlowStageHelpers';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ChecklistV2 } from '@/ui/cards/ChecklistV2';
import { Fetched } from '@/ui/notices/Fetched';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnChange } from '@/utils/hooks';
import { useStepEvents } from '../useStepEvents';
import { withoutCard } from '../withoutCard';
import { checklistCopy as copy } from './checklistCopy';
import { buildChecklistItems, sortByCompleteStatus } from './checklistItems';

/**
 * Merges this screen's params into the app-wide route types, so that ScreenProps and navigation
 * calls know about onClose.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardOnboardingChecklistScreen: {
      /** Where the cross leads, instead of out of the sign-up. Gone after a restart. */
      onClose?: () => void;
    };
  }
}

const route = Routes.CreditBuilderCardOnboardingChecklistScreen;
/** The list, and the offer that led to it. */
const PAGES_TO_CLOSE = 2;

/** All that stands between somebody and their card, as far as they have come. */
export default withoutCard(function CreditBuilderCardOnboardingChecklistScreen({
  navigation,
  route: { params },
}: ScreenProps<typeof route>) {
  const dispatch = useAppDispatch();
  // The hook takes the event for the page's load and returns the function that reports the later
  // ones.
  const track = useStepEvents(OnboardingEvent.CBC_CHECKLIST_PAGE_LOAD);
  const registrationFlowId = useCBCRegistrationFlowId();
  // Describes the fetch for the Fetched wrapper below; the dispatch on focus builds its own action
  // with the same id.
  const request = getRegistrationFlow.request({ registrationFlowId });
  // May be undefined before the first answer. The list is then empty and the checklist isn't
  // rendered.
  const flow = useAppSelector(state => selectRegistrationFlow(state, registrationFlowId));
  const failedAttempts = useAppSelector(selectSubscriptionFailedAttempts);
  const isPaymentOneStep = useIsInMergePaymentSubscriptionTest();
  const hasOtherHeader = useIsInChecklistHeaderCopyTest();
  // The e-sign agreement moves with this test: it is shown here for those in it, and on the
  // affordability page for everybody else.
  const isNumbersLater = useIsInAffordabilityPasscodeAfterSubscriptionTest();

  // Another list holds as soon as the user turns out to be in a test of it.
  useFocusEffect(
    useCallback(() => {
      // Coming back from a step focuses this page again, so the refetch lets the step just
      // finished show as complete. The memoised callback matters: a new function on each render
      // would run the effect, and so the fetch, each time.
      dispatch(getRegistrationFlow.request({ registrationFlowId }));
    }, [dispatch, registrationFlowId]),
  );
  // Every answer is noted.
  useOnChange(() => void track(OnboardingEvent.CBC_CHECKLIST_STATUS, { result: getProgress(flow) }), [flow]);

  const built = buildChecklistItems(flow, failedAttempts);
  // Sorting comes after the merge, so that merged rows are placed by their status too.
  const items = sortByCompleteStatus(
    isPaymentOneStep ? mergePaymentSubscriptionTestItems(built, flow) : built,
  );
  // The position is the one ChecklistV2 reports in the sorted list, so position 2 of 5 items is
  // logged as "2/5".
  const press = (position: number, key: string) => {
    const item = items.find(each => each.key === key);
    logEventDeprecated(CardEvents.CBC_CHECKLIST_ITEM_SELECTED, {
      page_name: route,
      key,
      step: `${position}/${items.length}`,
      item,
      registrationFlow: getProgress(flow),
    });
    // A step that the app has no row for is logged but leads nowhere. The row's own params are
    // spread last and override the sideways defaults.
    if (item?.onPressGoToRoute) {
      navigation.navigate(item.onPressGoToRoute, { ...sideways, ...item.routeParams });
    }
  };
  const close = () => {
    // A second tap would close another two pages.
    if (!navigation.isFocused()) return;
    track(OnboardingEvent.CBC_CHECKLIST_HEADER_ACTION, { action: 'close' });
    // A restored navigation state can't carry a function, hence the check of the type and not just
    // for presence. When the callback is there, it takes over entirely and no page is popped here.
    if (typeof params?.onClose === 'function') params.onClose();
    else navigation.pop(PAGES_TO_CLOSE);
  };

  return (
    <OnboardingScreenTemplate
      hasCloseButton
      onClose={close}
      header={hasOtherHeader ? copy.UNLOCK_BUILDER_HEADER : copy.HEADER}
      subheader={copy.SUBHEADER}
    >
      <View style={styles.steps}>
        <Fetched requests={[request]}>
          {items.length > 0 && (
            <ChecklistV2 items={items} onItemPress={(position, { key }) => press(position, key)} />
          )}
        </Fetched>
        {isNumbersLater && <ESignAgreement eSignAgreementPath={AGREEMENTS_PATH + CBC_AGREEMENTS.E_SIGN} />}
      </View>
    </OnboardingScreenTemplate>
  );
});

const styles = StyleSheet.create({ steps: { gap: Spacing.M, marginVertical: Spacing.M } });
