/*
 * Shows the credit report: a summary of the score, then the reasons that help it and those that
 * hurt it, as rows that unfold. The modal reads the score from the store and fetches nothing
 * itself; without a score it shows a single line of text. It splits the reasons by effect, a group
 * draws its title and list, and each row keeps track of whether it is open.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { Fold } from '@/ui/lists/Fold';
import { List } from '@/ui/lists/List';
import { ListItem } from '@/ui/lists/ListItem';
import { controlPictures } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { creditScoreCopy as copy } from '../creditScoreCopy';
import { CreditScoreFactorEffect } from '../creditScoreEnums';
import type { CreditScoreReason } from '../creditScoreRecords';
import { selectCurrentCreditScore } from '../creditScoreSlice';
import { ScoreArrow } from '../dashboard/CreditScoreSimulatorDashboard';
import { CreditScoreSummary } from './CreditScoreSummary';

/** The score, and what helps and hurts it. */
export default function CreditReportModal() {
  const creditScore = useAppSelector(selectCurrentCreditScore);
  // Reasons with the effect NONE, which is also what a missing effect becomes, match neither group
  // and are not listed.
  const reasons = (effect: CreditScoreFactorEffect) =>
    creditScore?.scoreReasons.filter(({ equifaxFactorEffect }) => equifaxFactorEffect === effect) ?? [];
  return (
    <ScreenTemplate title={copy.REPORT_TITLE} hasCloseButton>
      {creditScore ? (
        <>
          <CreditScoreSummary creditScore={creditScore} animateOnMount />
          <Group title={copy.HELPING_SCORE} reasons={reasons(CreditScoreFactorEffect.HELPING)} />
          <Group title={copy.HURTING_SCORE} reasons={reasons(CreditScoreFactorEffect.HURTING)} />
        </>
      ) : (
        <Text centered style={styles.group}>
          {copy.EMPTY_DISCOVER_TITLE}
        </Text>
      )}
    </ScreenTemplate>
  );
}

/**
 * An empty group gives false, which React draws as nothing, so its title goes too. The comparison
 * matters: a bare length of 0 would be rendered as a number outside a Text, which React Native
 * does not allow.
 */
const Group = ({ title, reasons }: { title: string; reasons: CreditScoreReason[] }) =>
  reasons.length > 0 && (
    <View style={styles.group}>
      <Text weight={TextWeight.MEDIUM} style={styles.title}>
        {title}
      </Text>
      <CreditScoreReasons creditScoreReasons={reasons} />
    </View>
  );

/**
 * Header and content are handed over as functions that hold on to their reason, so the row needs
 * to know nothing about reasons.
 */
export const CreditScoreReasons = ({ creditScoreReasons }: { creditScoreReasons: CreditScoreReason[] }) => (
  <List
    data={creditScoreReasons}
    ItemTemplate={reason => (
      <AccordianDeprecated
        key={reason.equifaxReasonCode}
        Header={() => <ReasonHeader {...reason} />}
        Content={() => <Reason {...reason} />}
      />
    )}
  />
);

/** A row that opens what lies under it. */
export function AccordianDeprecated({ Header, Content }: Record<'Header' | 'Content', () => ReactNode>) {
  // The state belongs to the single row: opening one does not close another.
  const [isOpen, setIsOpen] = useState(false);
  // Both are called as plain functions and not used as components. The callers write them inline,
  // so they are new on each render; as component types they would make React unmount and rebuild
  // the content each time. They must therefore not use hooks of their own. The content is built
  // even while the row is closed, and Fold is told whether to show it.
  return (
    <>
      <Pressable accessibilityRole="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
        {Header()}
      </Pressable>
      <Fold isOpen={isOpen} duration={AnimationDurations.standard}>
        {Content()}
      </Fold>
    </>
  );
}

/**
 * Any effect other than HELPING gets the red arrow down; in this modal that can only be HURTING,
 * as the groups are filtered before.
 */
const ReasonHeader = ({ fenuHeader, equifaxFactorEffect }: CreditScoreReason) => (
  <ListItem
    wrapperStyles={styles.row}
    Avatar={<ScoreArrow isUp={equifaxFactorEffect === CreditScoreFactorEffect.HELPING} />}
    Left={<Text weight={TextWeight.MEDIUM}>{fenuHeader}</Text>}
    Right={<Image source={controlPictures.chevronDown} width={12} height={6} />}
  />
);

const Reason = ({ fenuDescription, fenuRecommendation }: CreditScoreReason) => (
  <View style={styles.reason}>
    <Text weight={TextWeight.MEDIUM}>{copy.REASON_MEANS}</Text>
    <Text color={colors.darkGrey}>{fenuDescription}</Text>
    <Text weight={TextWeight.MEDIUM}>{copy.REASONS_TO_DO}</Text>
    <Text color={colors.grey}>{fenuRecommendation}</Text>
  </View>
);

/**
 * A row draws its line above and the unfolded text draws one below.
 */
const styles = StyleSheet.create({
  group: { marginTop: Spacing.M },
  title: { marginBottom: Spacing.XXS, paddingHorizontal: Spacing.S },
  row: { borderTopWidth: 1, borderTopColor: colors.border },
  reason: {
    gap: Spacing.XXS,
    paddingLeft: 50,
    paddingRight: Spacing.S,
    paddingBottom: Spacing.S,
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  },
});
