/*
 * Explains in a bottom drawer how repayment in installments works. It takes no parameters and
 * changes no state of the advance; its one side effect is an analytics event when the drawer
 * closes.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { Routes } from '@/navigation/routes';
import { BottomDrawer } from '@/ui/drawers/BottomDrawer';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * The texts are exported apart from the component, so other modules can refer to the same wording.
 */
export const partialRepayExplanationDrawerCopy = {
  HEADER: 'Repay in installments',
  TEXT_LINE_ONE: 'Fenu automatically takes repayment for your advance on your chosen repayment date.',
  TEXT_LINE_TWO:
    'If the balance in your account is too low to repay in full, Fenu might take repayment in installments until the full balance is paid.',
} as const;
const copy = partialRepayExplanationDrawerCopy;

/**
 * The handle is turned off and a close icon is given instead. Logging hangs on the drawer's
 * onClose rather than on the icon, so the event follows the drawer's own notion of closing.
 */
export default function PartialRepayExplanationDrawer() {
  return (
    <BottomDrawer
      enableHandle={false}
      closeIconButton={{
        fontColor: colorRoles.content.accent,
        backgroundColor: colorRoles.background.tertiary,
        testId: 'close_button',
      }}
      onClose={() =>
        logEvent({
          route: Routes.PartialRepayExplanationDrawer,
          component: 'drawer',
          action: AnalyticsEventAction.CLOSED,
        })
      }
      header={
        <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.SMALL_TITLE}>
          {copy.HEADER}
        </Header>
      }
    >
      <Text size={TextSize.BODY} lineHeight={24}>
        {copy.TEXT_LINE_ONE}
      </Text>
      <Text size={TextSize.BODY} lineHeight={24} style={styles.second}>
        {copy.TEXT_LINE_TWO}
      </Text>
    </BottomDrawer>
  );
}

/**
 * Only the second paragraph needs a style, to set it off from the first.
 */
const styles = StyleSheet.create({ second: { marginTop: Spacing.S } });
