/*
 * Explains in a bottom drawer what the offered amount depends on, with a question below that opens
 * to tell how to get more. The rows are made from a fixed list that joins an icon to each piece of
 * copy. Both ways of closing are logged, under different names, so that analytics can tell the
 * handle from the button.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { Question } from '@/features/advances/salaryAdvance/Question';
import { Routes } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { BottomDrawer } from '@/ui/drawers/BottomDrawer';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { LineIcon, LineIconMargin } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { Bubble } from '@/ui/pictures/Bubble';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { requestCopy } from '../requestCopy';

/**
 * Used both as key to the copy and as the route in the analytics events.
 */
const route = Routes.SalaryAdvanceWhyThisAmountDrawer;
const copy = requestCopy[route];
/**
 * logActionEvent takes the action and route first and returns a function that takes the name of
 * the element. Binding them once here keeps the handlers below down to that name.
 */
const logClosed = logActionEvent(AnalyticsEventAction.CLOSED, route);
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, route);

/**
 * Each spread brings in the TITLE and CONTENT of its copy entry. The rows appear in this order,
 * and TITLE is also the React key, so the titles have to differ from one another.
 */
const factors = [
  { icon: LineIconName.DOLLAR, ...copy.REGULAR_INCOME },
  { icon: LineIconName.CARD, ...copy.REPAYMENTS_AND_BILLS },
  { icon: LineIconName.FINANCE_RECEIPT, ...copy.SPENDING_PATTERNS },
];

/** What an amount hangs on, and how it grows. */
export default function SalaryAdvanceWhyThisAmountDrawer() {
  // The button hands its log call to finish instead of logging directly, which leaves it to the
  // drawer's own closing routine to run it.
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
        {copy.SUBHEADER}
      </Text>
      {factors.map(({ icon, TITLE, CONTENT }) => (
        <View key={TITLE} style={styles.factor}>
          <Bubble size={40} color={rebrandColors.blueTint3}>
            <LineIcon name={icon} margin={LineIconMargin.NONE} />
          </Bubble>
          <View style={styles.texts}>
            <Text weight={TextWeight.BOLD}>{TITLE}</Text>
            <Text lineHeight={20} color={rebrandColors.textSubdued}>
              {CONTENT}
            </Text>
          </View>
        </View>
      ))}
      <Question
        question={copy.FAQ.QUESTION}
        answer={copy.FAQ.ANSWER}
        onPress={() => logTapped('how_can_i_get_more_accordion')}
      />
    </BottomDrawer>
  );
}

/**
 * The texts take the width that remains beside the bubble of 40, so long content wraps there
 * instead of running out of the row.
 */
const styles = StyleSheet.create({
  factor: { flexDirection: 'row', gap: Spacing.XS, marginTop: Spacing.S },
  texts: { flex: 1, gap: 2 },
});
