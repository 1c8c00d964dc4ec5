/*
 * Lets the user type or pick a new threshold and submits it with the cover opted in. The raw text
 * lives in local state and is handed to the input; the number is parsed from it on each render and
 * decides whether the button is enabled. A press dispatches the settings update first and the
 * submit request second, and the request carries the drawer's finish function as its success
 * callback.
 */
import { useState } from 'react';
import { AnalyticsEventAction, RenderEvents } from '@/analytics/analyticsEnums';
import { logActionEvent, logEvent } from '@/analytics/analyticsLogging';
import {
  submitQuickCoverSettings,
  updateQuickCoverSettings,
} from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import {
  selectQuickCoverSettings,
  selectSalaryAdvanceIsLoading,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { Routes } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { BottomDrawer } from '@/ui/drawers/BottomDrawer';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { useOnChange } from '@/utils/hooks';
import { QuickCoverBalanceThresholdInput } from './QuickCoverBalanceThresholdInput';
import { quickCoverCopy } from './quickCoverCopy';
import { isAcceptable, readThreshold } from './threshold';

const route = Routes.ManageQuickCoverBalanceThresholdDrawer;
const copy = quickCoverCopy.SETUP.BALANCE_THRESHOLD;

/** Another balance from which on the user is covered. Whoever chooses one wants the cover, too. */
export default function ManageQuickCoverBalanceThresholdDrawer() {
  const dispatch = useAppDispatch();
  const finish = useFinishDrawer();
  const settings = useAppSelector(selectQuickCoverSettings);
  const isLoading = useAppSelector(selectSalaryAdvanceIsLoading);
  // The stored value only seeds the field: 50 starts as '50', missing settings start as an empty
  // text. Later changes of the settings do not overwrite what is being typed, because useState
  // ignores its argument after the first render.
  const [text, setText] = useState(String(settings?.balanceThreshold ?? ''));
  const balanceThreshold = readThreshold(text);
  // Watches the raw text rather than the parsed number, so the log holds what the field showed,
  // including entries that cannot be submitted.
  useOnChange(() => {
    logEvent({
      component: route,
      renderEvent: RenderEvents.RENDERED,
      extra: { balanceThreshold: text },
    });
  }, [text]);

  const update = () => {
    logActionEvent(AnalyticsEventAction.TAPPED, route)('primary_cta', { balanceThreshold: text });
    // The settings constant was read during render, so previousSettings in the request below still
    // holds the values from before this update. Reading them from the store after this dispatch
    // would lose the old values that a failed change has to return to.
    dispatch(updateQuickCoverSettings({ balanceThreshold }));
    dispatch(
      submitQuickCoverSettings.request({
        optedIn: true,
        balanceThreshold,
        termsAndConditionsAccepted: true,
        previousSettings: settings,
        onSuccessCallback: finish,
      }),
    );
  };
  return (
    <BottomDrawer
      onClose={() => logEvent({ component: route, action: AnalyticsEventAction.CLOSED })}
      header={
        <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.SMALL_TITLE}>
          {copy.HEADER}
        </Header>
      }
      footer={
        <Snackbars>
          <Button
            label={copy.UPDATE_CTA}
            disabled={!isAcceptable(balanceThreshold)}
            isLoading={isLoading}
            onPress={update}
          />
        </Snackbars>
      }
    >
      <QuickCoverBalanceThresholdInput
        description={copy.SUBHEADER}
        balanceThreshold={text}
        setBalanceThreshold={setText}
        route={route}
      />
    </BottomDrawer>
  );
}
