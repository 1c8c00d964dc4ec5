/*
 * Provides the cards of the billing date page: the setup in force, a suggested or chosen cycle,
 * and an invitation to pick a day. They share one frame, and those that show a cycle share the
 * rows for its date and rhythm. Two of them open the calendar drawer, one with a day to start from
 * and one without. The day picked there isn't returned to them; the page reads it from the store
 * and passes it down as a prop.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import type { BillingCycle } from '@/features/money/income/incomeRecords';
import type { SubscriptionData } from '@/features/plus/subscription/subscriptionRecords';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { AccessoryButton, SecondaryAccessoryButton } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { DAY_FORMAT, formatDate, SHORT_DAY_MONTH_DATE_YEAR_FORMAT } from '@/utils/dates';
import { capitalizeFirstLetterOfWord } from '@/utils/text';
import { plusBillingCopy } from '../plusBillingCopy';

const copy = plusBillingCopy.PlusEditBillingDateScreen;

/**
 * The action sits in the heading beside the title, the children beneath the explanation. Either
 * can be left out, and nothing takes its place.
 */
type CardProps = { title: string; explanation: string; action?: ReactNode; children?: ReactNode };

const Card = ({ title, explanation, action, children }: CardProps) => (
  <View style={styles.card}>
    <View style={styles.heading}>
      <Header uppercase size={TextSize.SMALL_TITLE} weight={HeaderWeight.BOLD} style={styles.title}>
        {title}
      </Header>
      {action}
    </View>
    <Text lineHeight={20} color={rebrandColors.grey}>
      {explanation}
    </Text>
    {children}
  </View>
);

/**
 * When the label and the value don't fit side by side, the value wraps onto a line of its own, and
 * its automatic left margin still keeps it at the right edge.
 */
const Row = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <Text lineHeight={20}>{label}</Text>
    <Text lineHeight={20} weight={TextWeight.BOLD} style={styles.value}>
      {value}
    </Text>
  </View>
);

/** When the next bill comes, and how it goes on from there. */
const Rows = ({ date, cycle }: { date?: string; cycle?: string }) => (
  <>
    {date && <Row label={copy.BILLING_DAY} value={formatDate(date, SHORT_DAY_MONTH_DATE_YEAR_FORMAT)} />}
    {cycle && <Row label={copy.BILLING_CYCLE} value={capitalizeFirstLetterOfWord(cycle)} />}
  </>
);

/**
 * The end date stands in only when nextBillingAt is null or undefined. Rows drops a line whose
 * value is missing, so with neither a date nor a cycle the card is left with its title and
 * explanation.
 */
export const PlusEditBillingCurrentSetUp = ({ subscription }: { subscription: SubscriptionData }) => (
  <Card
    title={copy.CURRENT_SETUP}
    explanation={subscription.hasBillingCycle ? copy.SETUP_EXPLANATION_OLD : copy.SETUP_EXPLANATION_NEW}
  >
    <Rows date={subscription.nextBillingAt ?? subscription.endAt} cycle={subscription.billingCycle} />
  </Card>
);

/** What is proposed, or has been chosen. */
export function PlusEditBillingExistingSetUp({
  cycle: { date, description, recurrence },
  isSuggested,
}: {
  /**
   * The date fills the row and also becomes the calendar's starting day. The recurrence is used
   * just to decide on the sentence beneath the card.
   */
  cycle: BillingCycle;
  /**
   * Changes the wording of the card and nothing else. The page sets it by whether there are
   * predictions, not by how this cycle was picked.
   */
  isSuggested: boolean;
}) {
  // Taken from a hook, since this is a part of a page and is handed no navigation prop as a screen
  // would be.
  const navigation = useStackNavigation();
  // The day on show goes along, and billingCalendarProps prefers it to the last available day, so
  // the calendar opens on what the card says.
  const change = () => {
    logEventDeprecated(AnalyticEvents.PLUS_ONBOARDING_EDIT_EXISTING_SETUP_OPEN_CALENDAR_PRESS, {
      defaultDate: date,
    });
    navigation.navigate(Routes.PlusEditBillingCalendarDrawer, { selectedDefaultDate: date });
  };

  // The sentence beneath names the cycle in two ways, by its description and by the day taken from
  // its date; a yearly cycle goes without it. The line break has to be a string in braces, because
  // JSX swallows a plain one.
  return (
    <>
      <Card
        title={isSuggested ? copy.SUGGESTED_TITLE : copy.NEW_SETUP}
        explanation={isSuggested ? copy.SUGGESTED_SUBTITLE : copy.NEW_SETUP_SUBTITLE}
        action={<SecondaryAccessoryButton label={copy.CHANGE} onPress={change} style={styles.change} />}
      >
        <Rows date={date} cycle={description} />
      </Card>
      {recurrence !== 'yearly' && (
        <Text centered lineHeight={20}>
          {copy.NEW_SETUP_DESCRIPTION}
          {'\n'}
          <Text weight={TextWeight.BOLD}>{capitalizeFirstLetterOfWord(description)}</Text>
          {copy.OR}
          <Text weight={TextWeight.BOLD}>
            {formatDate(date, DAY_FORMAT)}
            {copy.BILLING_CYCLE_VALUE}
          </Text>
        </Text>
      )}
    </>
  );
}

/** Nothing is proposed: the user picks a day. */
export function PlusEditBillingNewSetUp() {
  const navigation = useStackNavigation();
  // Sends empty params, so the calendar falls back to the last day on offer: with available dates
  // from 2025-03-02 to 2025-03-09 it starts at 2025-03-09.
  const open = () => {
    logEventDeprecated(AnalyticEvents.PLUS_ONBOARDING_EDIT_NEW_SETUP_OPEN_CALENDAR_PRESS);
    navigation.navigate(Routes.PlusEditBillingCalendarDrawer, {});
  };
  return (
    <Card title={copy.NEW_SETUP} explanation={copy.NEW_SETUP_SUBTITLE}>
      <View style={styles.choice}>
        <SVGComponent name={SVGName.MONEY_CALENDAR} width={64} height={64} />
        <AccessoryButton label={copy.SELECT_DATE} onPress={open} style={styles.pill} />
      </View>
    </Card>
  );
}

/**
 * The title may shrink, so that a long one wraps instead of pushing the action out of the heading.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacing.XS,
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.white,
  },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Spacing.S,
    paddingTop: Spacing.XS,
    borderTopWidth: 1,
    borderTopColor: rebrandColors.border,
  },
  value: { flexShrink: 1, marginLeft: 'auto', textAlign: 'right' },
  change: { paddingHorizontal: 0, paddingVertical: 0 },
  choice: { alignItems: 'center', gap: Spacing.XS },
  pill: { borderRadius: 22 },
});
