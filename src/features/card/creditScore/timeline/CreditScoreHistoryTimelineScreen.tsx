/*
 * Shows the score history as a chart, with a dashboard and an explanation for one month below it.
 * The chosen id is local state; the entry found for it feeds the chart, the dashboard and the
 * reasons, so a tap on a bar updates all three. The history and the held score come from the
 * store, and no request is sent here. Everything under the chart stays invisible until the chart
 * reports that its animations are over.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAppSelector } from '@/state/hooks';
import { Moving } from '@/ui/animation/Moving';
import { Gradient } from '@/ui/decoration/Gradient';
import { GRADIENT } from '@/ui/decoration/gradientPresets';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { creditScoreCopy } from '../creditScoreCopy';
import { CreditScoreFactorEffect } from '../creditScoreEnums';
import type { CreditScoreHistoryEntry } from '../creditScoreRecords';
import { selectCreditScoreHistoryByGeneratedAt, selectCurrentCreditScore } from '../creditScoreSlice';
import {
  CreditScoreSimulatorDashboard,
  DashboardPostAuthSectionLeft,
  DashboardPostAuthSectionRight,
  DashboardSection,
  ScoreArrow,
} from '../dashboard/CreditScoreSimulatorDashboard';
import { getCreditScoreCategory, getCreditScoreFactorEffect } from '../scoreRanges';
import { CreditScoreHistoryBarChart } from './CreditScoreHistoryBarChart';

const copy = creditScoreCopy.CreditScoreHistoryTimelineScreen;

/** How the score has moved, month by month, and why. */
export default function CreditScoreHistoryTimelineScreen() {
  const history = useAppSelector(selectCreditScoreHistoryByGeneratedAt);
  const heldScore = useAppSelector(selectCurrentCreditScore)?.score;
  // Undefined stands for no choice, the state the chart restores on each change of focus.
  const [selectedId, setSelectedId] = useState<string>();
  // Opacity of everything below the chart. At 0 the content is still laid out, so its fade-in
  // moves nothing.
  const appearance = useSharedValue(0);
  const appearing = useAnimatedStyle(() => ({ opacity: appearance.value }));
  const appear = () => {
    appearance.value = withTiming(1, { duration: AnimationDurations.standard });
  };

  // Without a choice, or when the id is not in the history, the newest month is used, which relies
  // on the list running from oldest to newest. An empty history gives undefined.
  const entry = history.find(({ id }) => id === selectedId) ?? history.at(-1);
  // The oldest month has none before it.
  const change = entry && entry !== history[0] ? entry.scoreChangeFromLastMonth : null;
  // The held score steps in when the history is empty; with neither, the left side of the
  // dashboard shows a dash.
  const score = entry?.score ?? heldScore;
  const category = creditScoreCopy.CREDIT_SCORE_DASHBOARD.SCORE_CATEGORY;

  // The chart gets the resolved entry's id, not selectedId, so the newest bar is marked before any
  // tap.
  return (
    <ScreenTemplate
      hasCloseButton
      closeButtonSvgStyle={{ strokeColor: rebrandColors.white }}
      isTransparentNavbar
      scrollViewProps={{ showsVerticalScrollIndicator: false }}
      contentContainerStyle={styles.content}
      style={styles.page}
    >
      <Header centered weight={HeaderWeight.BOLD} size={TextSize.MEDIUM_TITLE} color={rebrandColors.white}>
        {copy.HEADER}
      </Header>
      <Translucent style={styles.pill}>
        <Text size={TextSize.FOOTNOTE} weight={TextWeight.MEDIUM} color={rebrandColors.white}>
          {copy.LABEL}
        </Text>
      </Translucent>
      <CreditScoreHistoryBarChart
        history={history}
        selectedId={entry?.id}
        onSelect={setSelectedId}
        onAnimationsComplete={appear}
      />
      <Animated.View style={appearing}>
        <CreditScoreSimulatorDashboard
          style={styles.dashboard}
          Left={
            score === undefined ? (
              <DashboardSection header="-" subheader={category} />
            ) : (
              <DashboardPostAuthSectionLeft header={getCreditScoreCategory(score)} subheader={category} />
            )
          }
          Right={<DashboardPostAuthSectionRight scoreChange={change} />}
        />
        {entry && <WhatHappened entry={entry} change={change} />}
      </Animated.View>
    </ScreenTemplate>
  );
}

/**
 * Lists the month's movement first, then the reasons that are new and those that have expired; a
 * reason that merely lasts is left out. The list key joins effect and text, so that pair has to be
 * unique within a month. For the oldest month change is null, and the sentence on movement is
 * built from that.
 */
function WhatHappened({ entry, change }: { entry: CreditScoreHistoryEntry; change: number | null }) {
  const { scoreChangeFromLastMonth, reasons, expiredReasons, generatedAt } = entry;
  return (
    <View style={styles.section}>
      <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.HEADLINE} color={rebrandColors.white}>
        {copy.WHAT_HAPPENED_SECTION_HEADER}
      </Header>
      <Text weight={TextWeight.SEMIBOLD} color={rebrandColors.blueTint3}>
        {copy.MONTH_AND_YEAR(generatedAt)}
      </Text>
      <CreditScoreHistoryReasonItem
        effect={getCreditScoreFactorEffect(scoreChangeFromLastMonth)}
        text={copy.REASON_MOVEMENT(change)}
      />
      {[...reasons.filter(reason => reason.new), ...expiredReasons].map(({ effect, text }) => (
        <CreditScoreHistoryReasonItem key={`${effect} ${text}`} effect={effect} text={text} />
      ))}
    </View>
  );
}

type ReasonProps = { effect: CreditScoreFactorEffect; text: string };

/**
 * NONE gives a dash, HURTING an arrow that is not up, and any other effect an arrow up. The key on
 * Moving remounts it when the text changes, so the movement line, which keeps its place between
 * months, fades in again with its new words.
 */
export const CreditScoreHistoryReasonItem = ({ effect, text }: ReasonProps) => (
  <Translucent style={styles.reason}>
    <Moving
      key={text}
      motion="fadeIn"
      delay={AnimationDurations.short}
      duration={AnimationDurations.normal}
      style={styles.reasonRow}
    >
      <View style={styles.marker}>
        {effect === CreditScoreFactorEffect.NONE ? (
          <Text centered size={TextSize.SMALL_TITLE} color={rebrandColors.white}>
            -
          </Text>
        ) : (
          <ScoreArrow isUp={effect !== CreditScoreFactorEffect.HURTING} />
        )}
      </View>
      <Text lineHeight={20} color={rebrandColors.white} style={styles.reasonText}>
        {text}
      </Text>
    </Moving>
  </Translucent>
);

const Translucent = ({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) => (
  <Gradient gradient={GRADIENT.WHITE_TO_WHITE} style={style}>
    {children}
  </Gradient>
);

/**
 * The marker's fixed width keeps the texts aligned whether a dash or an arrow stands before them.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.naughtyNavy },
  content: { paddingHorizontal: 0, paddingBottom: Spacing.L },
  pill: {
    alignSelf: 'center',
    marginTop: Spacing.XXS,
    paddingVertical: Spacing.XXXS,
    paddingHorizontal: Spacing.XS,
    borderRadius: 20,
  },
  dashboard: { minHeight: 102, marginTop: Spacing.S },
  section: { padding: Spacing.S, gap: Spacing.XXS },
  reason: { borderRadius: 10, padding: Spacing.XS },
  reasonRow: { flexDirection: 'row', alignItems: 'center' },
  marker: { width: 24 },
  reasonText: { flex: 1, marginLeft: Spacing.XXS },
});
