/*
 * Turns the reasons of a credit score into a column of collapsible cards, in the order they
 * arrive. The header, a pill with the reason's effect above its title, stays visible; opening a
 * card adds what the reason means and what to do about it. The score is optional, and without one
 * the column renders empty rather than failing. No state is held here, as each card is handed its
 * content and its analytics event.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { CollapsibleItem } from '@/ui/cards/CollapsibleItem';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { creditScoreCopy } from '../creditScoreCopy';
import { CreditScoreFactorEffect } from '../creditScoreEnums';
import type { CreditScore } from '../creditScoreRecords';

/** Every reason behind the score, to be opened one by one. */
export const CreditScoreInsights = ({ creditScore }: { creditScore?: CreditScore }) => (
  <View style={styles.list}>
    {creditScore?.scoreReasons.map(reason => (
      <CollapsibleItem
        key={reason.equifaxReasonCode}
        NonCollapsibleContent={<InsightHeader title={reason.fenuHeader} label={reason.equifaxFactorEffect} />}
        analytics={{ event: AnalyticEvents.CREDIT_SCORE_INSIGHTS_EXPANDED, data: reason.fenuDescription }}
        style={styles.card}
      >
        <Heading>{creditScoreCopy.REASON_MEANS}</Heading>
        <Text lineHeight={20}>{reason.fenuDescription}</Text>
        <Heading>{creditScoreCopy.REASONS_TO_DO}</Heading>
        <Text lineHeight={20}>{reason.fenuRecommendation}</Text>
      </CollapsibleItem>
    ))}
  </View>
);

/**
 * The label is shown as it comes and also picks the pill's colour: HURTING lays the red tint over
 * the green one, and any other effect, NONE included, stays green. The red style must come second
 * in the array, since later styles win.
 */
const InsightHeader = ({ title, label }: { title: string; label: CreditScoreFactorEffect }) => (
  <View style={styles.header}>
    <View style={[styles.pill, label === CreditScoreFactorEffect.HURTING && styles.hurting]}>
      <Text size={TextSize.FOOTNOTE}>{label}</Text>
    </View>
    <Heading>{title}</Heading>
  </View>
);

const Heading = ({ children }: { children: string }) => (
  <Header weight={HeaderWeight.BOLD} size={TextSize.HEADLINE}>
    {children}
  </Header>
);

const styles = StyleSheet.create({
  list: { gap: Spacing.XXS },
  card: { borderWidth: 1, borderColor: rebrandColors.blueTint3, backgroundColor: rebrandColors.white },
  header: { flex: 1, gap: Spacing.XXS, paddingRight: Spacing.S },
  pill: {
    alignSelf: 'flex-start',
    borderRadius: 20,
    paddingVertical: 2,
    paddingHorizontal: Spacing.XXS,
    backgroundColor: rebrandColors.greenTint3,
  },
  hurting: { backgroundColor: rebrandColors.redTint3 },
});
