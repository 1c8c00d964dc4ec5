/*
 * Gathers what a component may ask for a recurring payment: save the schedule from a form, cancel
 * it, or open a survey. Saving goes straight to the store, while cancelling first passes through a
 * confirm drawer. No action hands back a result: an earlier failure lives in the error param of
 * the route, which is emptied before a new request goes out.
 */
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import {
  deleteRecurringPaymentSchedule,
  setupRecurringPaymentSchedule,
} from '@/features/card/state/cardActions';
import type { CreditBuilderCardTopupSource } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import { selectUserData } from '@/features/profile/user/userSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { readAmount } from '@/utils/money';
import { recurringCopy as copy } from './recurringCopy';
import type { ScheduleForm } from './scheduleForm';

/** What can be done with a schedule, or with the wish for none. */
export function useScheduleRequests() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const userId = useAppSelector(selectUserData)?.id;
  // The page stays beneath what comes next, and has nothing more to say of an earlier try.
  const forgetError = () => navigation.setParams({ error: undefined });

  return {
    // The amount of the form must be readable before this is called: the exclamation mark only
    // satisfies the type checker and replaces no missing value at run time.
    save: (form: ScheduleForm, topupSource: CreditBuilderCardTopupSource, id?: string) => {
      forgetError();
      logEventDeprecated(CardEvents.RECURRING_PAYMENT_SETUP, { action: 'submit' });
      dispatch(
        setupRecurringPaymentSchedule.request({
          id,
          amount: readAmount(form.amount)!,
          frequency: form.frequency,
          nextTopupDate: form.firstDate,
          topupSource,
        }),
      );
    },
    askToCancel: () =>
      navigation.navigate(Routes.ConfirmDrawer, {
        title: copy.CANCEL.TITLE,
        subtitle: copy.CANCEL.DESCRIPTION,
        confirmText: copy.CANCEL.CTA_CONFIRM,
        cancelText: copy.CANCEL.CTA_CANCEL,
        // Opening the drawer deletes nothing. The error is emptied and the request sent only from
        // here, so backing out leaves the schedule as it was.
        onConfirm: () => {
          forgetError();
          dispatch(deleteRecurringPaymentSchedule.request());
        },
      }),
    tellWhyNot: () =>
      dispatch(
        openWebviewURL({
          url: `${externalURL.CBC_RECURRING_AMOUNT_SURVEY}#user_uuid=${userId ?? ''}`,
          title: copy.RECURRING_PAYMENT_SURVEY_TITLE,
        }),
      ),
  };
}
