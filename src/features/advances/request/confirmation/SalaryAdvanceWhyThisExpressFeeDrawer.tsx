/*
 * Explains the express fee in a bottom drawer with a single button. Both ways of closing share one
 * logger, bound to this route when the module loads, and differ in the name they pass:
 * 'drawer_handle' from the drawer itself, 'primary_cta' from the button.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { Routes } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { BottomDrawer } from '@/ui/drawers/BottomDrawer';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { requestCopy } from '../requestCopy';

const route = Routes.SalaryAdvanceWhyThisExpressFeeDrawer;
const copy = requestCopy[route];
const logClosed = logActionEvent(AnalyticsEventAction.CLOSED, route);

/** Why money that comes at once costs something. */
export default function SalaryAdvanceWhyThisExpressFeeDrawer() {
  // The button hands its logging to finish as a callback instead of calling it first, so finish
  // controls when the event is logged.
  const finish = useFinishDrawer();
  return (
    <BottomDrawer
      onClose={() => logClosed('drawer_handle')}
      header={
        <Header centered uppercase weight={HeaderWeight.BOLD} size={TextSize.SMALL_TITLE}>
          {copy.HEADER}
        </Header>
      }
      footer={<Button label={copy.CTA} onPress={() => finish(() => logClosed('primary_cta'))} />}
    >
      <Text size={TextSize.BODY} lineHeight={24}>
        {copy.CONTENT}
      </Text>
    </BottomDrawer>
  );
}
