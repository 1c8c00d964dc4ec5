/*
 * Draws the dark panel with two halves and the sections that fill them. The panel takes its halves
 * as ready nodes and knows nothing of scores; the caller picks the sections. Each section passes
 * its header or number as identity to Section, which uses it as a React key: a new value mounts
 * the content afresh and so replays the fade. A change of zero and an unknown one both show a dash
 * without an arrow, and the caption tells them apart.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Moving } from '@/ui/animation/Moving';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { creditScoreCopy } from '../creditScoreCopy';
import type { CreditScoreRange } from '../creditScoreEnums';
import { creditScoreRangeColors } from '../scoreRanges';

const copy = creditScoreCopy.CREDIT_SCORE_DASHBOARD;

type Props = { Left: ReactNode; Right: ReactNode; style?: StyleProp<ViewStyle> };

/** Two halves of a dark panel, side by side. */
export const CreditScoreSimulatorDashboard = ({ Left, Right, style }: Props) => (
  <View style={styles.frame}>
    <View style={[styles.panel, style]}>
      <View style={styles.half}>{Left}</View>
      <View style={styles.divider} />
      <View style={styles.half}>{Right}</View>
    </View>
  </View>
);

/** Fades in when it is first shown, and anew when it says something else. */
const Section = ({ identity, children }: { identity: unknown; children: ReactNode }) => (
  <Moving
    key={String(identity)}
    motion="fadeIn"
    duration={AnimationDurations.normal}
    delay={AnimationDurations.short}
  >
    {children}
  </Moving>
);

/**
 * The header alone is the identity: a new subheader under the same header appears without a fade.
 */
export const DashboardSection = ({ header, subheader }: { header: string; subheader: string }) => (
  <Section identity={header}>
    <Header centered weight={HeaderWeight.BOLD} size={TextSize.MEDIUM_TITLE} color={rebrandColors.blueTint3}>
      {header}
    </Header>
    <Text
      centered
      size={TextSize.FOOTNOTE}
      lineHeight={16}
      color={rebrandColors.white}
      style={styles.subheader}
    >
      {subheader}
    </Text>
  </Section>
);

/**
 * The header is a range and not just any string, because it also picks the colour.
 */
type LeftProps = { header: CreditScoreRange; subheader: string };

/**
 * The range serves as text, as key to its colour and as identity, so a move from Fair to Good
 * changes all three and fades in.
 */
export const DashboardPostAuthSectionLeft = ({ header, subheader }: LeftProps) => (
  <Section identity={header}>
    <Header
      centered
      uppercase
      weight={HeaderWeight.BOLD}
      size={TextSize.SMALL_TITLE}
      color={creditScoreRangeColors[header]}
    >
      {header}
    </Header>
    <Caption>{subheader}</Caption>
  </Section>
);

/** How many points the score has moved; null where nobody knows. */
export const DashboardPostAuthSectionRight = ({ scoreChange }: { scoreChange?: number | null }) => (
  <Section identity={scoreChange}>
    <View style={styles.figure}>
      {Boolean(scoreChange) && <ScoreArrow isUp={scoreChange! > 0} style={styles.arrow} />}
      <Header weight={HeaderWeight.BOLD} size={TextSize.SMALL_TITLE} color={rebrandColors.white}>
        {scoreChange ? Math.abs(scoreChange) : '-'}
      </Header>
    </View>
    <Caption>{copy.POINTS_LAST_MONTH(scoreChange)}</Caption>
  </Section>
);

/**
 * Declared below the sections that use it, which works because they run only when rendered, after
 * the whole module has loaded.
 */
const Caption = ({ children }: { children: string }) => (
  <Text
    centered
    size={TextSize.CALLOUT}
    weight={TextWeight.MEDIUM}
    lineHeight={20}
    color={rebrandColors.blueTint3}
    style={styles.subheader}
  >
    {children}
  </Text>
);

/** Green and up, or red and down. */
export const ScoreArrow = ({ isUp, style }: { isUp: boolean; style?: StyleProp<ViewStyle> }) => {
  // Fill and stroke share the colour, so the arrow has no outline of its own.
  const color = isUp ? rebrandColors.dirtyDollar : rebrandColors.strawberry;
  // There is one picture, which points up; for a fall it is mirrored vertically. The caller's
  // style comes last and wins, so a transform passed in would replace the mirroring and leave a
  // falling arrow pointing up.
  return (
    <SVGComponent
      name={SVGName.ARROW_ZIG_ZAG}
      width={24}
      height={17}
      fillColor={color}
      strokeColor={color}
      style={[!isUp && styles.upsideDown, style]}
    />
  );
};

/**
 * Both halves have flex 1 and so stay equally wide whatever they hold. The divider must stretch
 * itself: the panel centres its children, and an empty view without a height would vanish.
 */
const styles = StyleSheet.create({
  frame: { width: '100%', paddingHorizontal: Spacing.S },
  // It grows with the phone's text size.
  panel: {
    minHeight: 96,
    paddingVertical: Spacing.XXS,
    borderRadius: 10,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: rebrandColors.bullishBlue,
  },
  half: { flex: 1, justifyContent: 'center', paddingHorizontal: Spacing.XXXS },
  divider: {
    alignSelf: 'stretch',
    width: 2,
    marginVertical: Spacing.XXXS,
    borderRadius: Radii.S,
    backgroundColor: rebrandColors.naughtyNavy,
  },
  subheader: { marginTop: 2 },
  figure: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  arrow: { marginRight: Spacing.XXS },
  upsideDown: { transform: [{ scaleY: -1 }] },
});
