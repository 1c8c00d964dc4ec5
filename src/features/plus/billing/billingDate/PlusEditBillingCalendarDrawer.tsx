/*
 * Connects the billing calendar to the store. Selectors give the predicted cycles, the available
 * dates and the end of the subscription, which become the calendar's marks and range. A confirmed
 * day goes out as a selectBillingCycle request, and the page beneath reads the outcome from the
 * store, so nothing is handed back through navigation.
 */
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectBillingCycle } from '@/features/money/income/incomeActions';
import {
  selectAvailableBillingDates,
  selectIsSelectingBillingCycle,
  selectPredictedBillingCycles,
} from '@/features/money/income/incomeSelectors';
import { selectActiveSubscriptionData } from '@/features/plus/subscription/subscriptionSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { findOpenRoute } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useOnOpen } from '@/utils/hooks';
import { plusBillingCopy } from '../plusBillingCopy';
import { billingCalendarProps } from './billingCalendarProps';
import { CalendarWithIncomeMarkedDates } from './CalendarWithIncomeMarkedDates';

/**
 * Merges this route's params into the shared RouteParams type, so that they are known to the
 * compiler wherever that type is used.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    PlusEditBillingCalendarDrawer: { selectedDefaultDate?: string };
  }
}

const route = Routes.PlusEditBillingCalendarDrawer;
const copy = plusBillingCopy[route];

/** Another day to be billed on. */
export default function PlusEditBillingCalendarDrawer({
  navigation,
  route: { params = {} },
}: ScreenProps<typeof route>) {
  const dispatch = useAppDispatch();
  const finish = useFinishDrawer();
  // An empty list stands in while there are no predictions, so that the length, the search in the
  // log event and the calendar's marks need no check of their own.
  const predicted = useAppSelector(selectPredictedBillingCycles) ?? [];
  const availableDates = useAppSelector(selectAvailableBillingDates);
  const endAt = useAppSelector(selectActiveSubscriptionData)?.endAt;
  const isSelecting = useAppSelector(selectIsSelectingBillingCycle);

  // What is chosen shows on the page beneath: a link to the drawer alone leads there.
  useOnOpen(() => {
    // Replacing rather than pushing leaves no drawer beneath the page to come back to.
    const page = Routes.PlusEditBillingDateScreen;
    if (!findOpenRoute(({ name }) => name === page)) navigation.replace(page);
  });

  return (
    <CalendarWithIncomeMarkedDates
      title={copy.TITLE}
      subtitle={copy.SUBTITLE}
      hasPredictedBillingOrIncomeDates={predicted.length > 0}
      calendarProps={billingCalendarProps({ ...params, predicted, availableDates, endAt })}
      isLoading={isSelecting}
      onConfirmPress={selectedDay => {
        // The search compares plain strings, so a day counts as predicted only if both are written
        // in the same form, such as 2027-04-20.
        logEventDeprecated(AnalyticEvents.PLUS_ONBOARDING_CALENDAR_SELECT_BILLING_CYCLE_DATE_PRESS, {
          selectedDay,
          selectedDayIsPredictedIncomeDay: predicted.some(({ date }) => date === selectedDay),
        });
        // The day alone is sent. Saving needs the id of a cycle, which PlusEditBillingDateScreen
        // takes from the selected cycle in the store.
        dispatch(selectBillingCycle.request(selectedDay));
      }}
      onClosePress={() => {
        logEventDeprecated(AnalyticEvents.PLUS_ONBOARDING_CALENDAR_CLOSE_PRESS);
        finish();
      }}
    />
  );
}
