/*
 * Shows the present deposit as a small table of amount, pay cycle and next pay date, followed by
 * two sections of explanation. The table is read-only and comes from the store. The footer button
 * changes nothing itself: it dispatches the set-up request, and the loading flag from the store
 * then drives the button's spinner. Back and close handling comes from usePageExits, which is
 * given this screen's tap logger.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { DashedLine } from '@/features/assistant/richChat/charts/DashedLine';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import {
  selectDirectDepositDetails,
  selectIsDirectDepositSetupLoading,
} from '@/features/directDeposits/state/directDepositSelectors';
import { setupDirectDeposit } from '@/features/directDeposits/state/directDepositsActions';
import { DirectDepositsPayCycle } from '@/features/directDeposits/state/directDepositsEnums';
import { usePageExits } from '@/features/directDeposits/state/usePageExits';
import { unbroken } from '@/features/plus/upsells/unbroken';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { PageHeading } from '../PageHeading';

/**
 * The strings say manage-screen although they belong to the edit screen. Tests that look elements
 * up by these strings depend on the exact spelling.
 */
export const testIds = {
  closeButton: 'direct-deposits-manage-screen-close-button',
  backButton: 'direct-deposits-manage-screen-back-button',
  mainCTA: 'direct-deposits-manage-screen-main-button',
} as const;

/**
 * Typing it as a Record over the enum makes the compiler reject a pay cycle that has no label
 * here.
 */
export const frequencyMap: Record<DirectDepositsPayCycle, string> = {
  [DirectDepositsPayCycle.WEEKLY]: 'Weekly',
  [DirectDepositsPayCycle.BIWEEKLY]: 'Biweekly',
  [DirectDepositsPayCycle.MONTHLY]: 'Monthly',
  [DirectDepositsPayCycle.SEMIMONTHLY]: 'Twice a month',
};

const copy = directDepositScreensCopy.DirectDepositEditScreen;
const { TABLE } = copy.FIRST_SECTION;
/**
 * The action and route are fixed once here, so callers pass just the component's name.
 */
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.DirectDepositEditScreen);

/** What comes now. It is changed with the employer, through the payroll kit. */
export default function DirectDepositEditScreen() {
  const dispatch = useAppDispatch();
  const exits = usePageExits(logTap);
  // These details can lack a pay cycle. The row below then passes the empty value on to its copy
  // function instead of looking it up in frequencyMap, so SECOND_ROW_INFO has to cope with a
  // missing label.
  const { distributionAmountInCents, payCycle, nextPayDate } = useAppSelector(selectDirectDepositDetails);
  const isLoading = useAppSelector(selectIsDirectDepositSetupLoading);

  // Each description is split at its blank lines so that unbroken works on one paragraph at a
  // time, then joined again: 'A\n\nB' becomes unbroken('A'), a blank line, unbroken('B'). The
  // section headings serve as React keys, so the two must differ.
  return (
    <ScreenTemplate
      {...exits}
      backButtonTestID={testIds.backButton}
      closeButtonTestID={testIds.closeButton}
      contentContainerStyle={styles.content}
      FixedFooter={
        <Button
          testID={testIds.mainCTA}
          label={copy.CTA}
          isLoading={isLoading}
          onPress={() => {
            logTap('open_atomic_sdk_btn');
            // Starts the same set-up action as a request without arguments; progress comes back
            // through isLoading above.
            dispatch(setupDirectDeposit.request());
          }}
        />
      }
    >
      <PageHeading title={copy.HEADER} />
      <Section title={copy.FIRST_SECTION.HEADER}>
        <Row label={TABLE.FIRST_ROW_HEADER} value={TABLE.FIRST_ROW_INFO(distributionAmountInCents)} />
        <Row
          label={TABLE.SECOND_ROW_HEADER}
          value={TABLE.SECOND_ROW_INFO(payCycle && frequencyMap[payCycle])}
        />
        <Row label={TABLE.THIRD_ROW_HEADER} value={TABLE.THIRD_ROW_INFO(nextPayDate)} />
      </Section>
      {[copy.SECOND_SECTION, copy.THIRD_SECTION].map(({ HEADER, DESCRIPTION }) => (
        <Section key={HEADER} title={HEADER}>
          <Text hasRichText lineHeight={20}>
            {DESCRIPTION.split('\n\n').map(unbroken).join('\n\n')}
          </Text>
        </Section>
      ))}
    </ScreenTemplate>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Header uppercase size={TextSize.HEADLINE} weight={HeaderWeight.BOLD}>
      {title}
    </Header>
    {children}
  </View>
);

/**
 * Marking the inner view accessible makes a screen reader take label and value as one item, so an
 * amount is not read apart from its name. The dashed line stays outside that group, and it follows
 * the last row too. The label's flex: 1 pushes the value to the far edge.
 */
const Row = ({ label, value }: { label: string; value: string }) => (
  <View>
    <View accessible style={styles.row}>
      <Text size={TextSize.BODY} style={styles.label}>
        {label}
      </Text>
      <Text hasRichText size={TextSize.BODY}>
        {value}
      </Text>
    </View>
    <DashedLine
      axis="horizontal"
      dashLength={4}
      dashGap={4}
      dashThickness={1}
      dashColor={rebrandColors.blueTint3}
    />
  </View>
);

const styles = StyleSheet.create({
  content: { gap: Spacing.M, paddingHorizontal: Spacing.S, paddingBottom: Spacing.L },
  section: { gap: Spacing.XXS },
  row: { flexDirection: 'row', gap: Spacing.S, paddingVertical: Spacing.XS },
  label: { flex: 1 },
});
