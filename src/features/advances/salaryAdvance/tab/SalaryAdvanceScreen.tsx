/*
 * Decides what the borrow tab shows: a section for people without a subscription, or the advance
 * page with its card, banners, history and chat questions. The default export first reports the
 * opening and marks the builder incentive as seen, then picks one of the two by an experiment
 * bucket and a feature flag. The advance page reads its own state through hooks and selectors, so
 * nothing is handed down to it. Both effects sit above that choice and therefore run whichever of
 * the two is shown.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { FeatureFlag } from '@/config/features';
import { PlusPageContainer } from '@/features/advances/borrow/PlusPageContainer';
import { AskFenu } from '@/features/assistant/chat/components/AskFenu';
import { buildStartChatFlowPostback } from '@/features/assistant/chat/postbacks';
import { setCreditBuilderCardSalaryAdvanceIncentiveSeen } from '@/features/card/state/cardActions';
import { selectSalaryAdvnaceIncentiveAlreadySeen } from '@/features/card/state/cardSelectors';
import { Section } from '@/navigation/joinedFeatures';
import { Routes } from '@/navigation/routes';
import { useIsInFeatureFlag, useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { SalaryAdvanceHistory } from '../history/SalaryAdvanceHistory';
import {
  useHasBuilderIncentivePreSubscription,
  useQuickCoverInfoCardStatus,
  useShouldSeeAdvanceTab,
} from '../salaryAdvanceHooks';
import { selectEligible } from '../salaryAdvanceSelectors';
import { selectHasActiveLoan, selectSalaryAdvanceHistory } from '../salaryAdvanceSlice';
import { BorrowTabDepositBanner } from './BorrowTabDepositBanner';
import { IncentiveBanner } from './IncentiveBanner';
import { QuickCoverStatusInfoCard } from './QuickCoverStatusInfoCard';
import { SalaryAdvanceCard } from './SalaryAdvanceCard';

/**
 * Pairs the text on show with the postback that starts the named chat flow, which is the shape
 * that the question list below is made of.
 */
const question = (text: string, flow: string) => ({ text, postback: buildStartChatFlowPostback(flow) });

export const askFenuItems = [
  question('How does this work?', 'ask_fenu_salary_advance_how_it_works'),
  question('I want MORE money', 'ask_fenu_salary_advance_get_more'),
  question('Why does eligibility change?', 'ask_fenu_salary_advance_eligibilty'),
];

/**
 * The history gets this as its maxRows; the number of stored advances is not cut here.
 */
const ROWS = 3;

/** What the user can borrow, what they owe, and what they have borrowed so far. */
export default function SalaryAdvanceScreen() {
  const dispatch = useAppDispatch();
  // The selector's result is turned into a strict boolean, so the event below carries true or
  // false even when there is no answer yet.
  const isAdvanceEligible = Boolean(useAppSelector(selectEligible));
  const hasActiveLoan = useAppSelector(selectHasActiveLoan);
  const { hasIncentivePreSubscription } = useHasBuilderIncentivePreSubscription();
  const hasSeenIncentive = useAppSelector(selectSalaryAdvnaceIncentiveAlreadySeen);

  useOnOpen(() =>
    logEventDeprecated(AnalyticEvents.SALARY_ADVANCE_CBC_UPSELL, {
      isAdvanceEligible,
      hasActiveLoan,
      shouldShowSalaryAdvanceIncentive: hasIncentivePreSubscription,
    }),
  );
  // Runs on focus, and again while focused when one of the listed values changes. An incentive
  // that turns up after the page was opened is therefore still marked.
  useFocusEffect(
    useCallback(() => {
      // Both halves matter: without the first, the incentive would count as seen by people who
      // have none; without the second, each return to the tab would dispatch again.
      if (hasIncentivePreSubscription && !hasSeenIncentive) {
        dispatch(setCreditBuilderCardSalaryAdvanceIncentiveSeen());
      }
    }, [dispatch, hasIncentivePreSubscription, hasSeenIncentive]),
  );

  const isInPremiumTest = useIsInMultivariateTest(
    MultivariateTests.PREMIUM_SUBSCRIPTION,
    MultivariateTestBucket.B_SIDE,
  );
  const isSubscribed = useIsInFeatureFlag(FeatureFlag.SUBSCRIBED_TO_FENU_PLUS);
  // Only the B side without the subscription flag gets the section. A B-side subscriber, and
  // everybody outside that bucket, gets the advance page.
  return isInPremiumTest && !isSubscribed ? <Section name="BorrowTabUnsubscribedV2" /> : <AdvancePage />;
}

function AdvancePage() {
  // Gates the card alone: the banners, the history and the questions below don't depend on it.
  const seesAdvances = useShouldSeeAdvanceTab();
  const quickCoverStatus = useQuickCoverInfoCardStatus();
  // The length is compared inside the selector, so the page gets a plain boolean: going from 2 to
  // 3 advances leaves it unchanged, going from 0 to 1 brings the history in.
  const hasHistory = useAppSelector(state => selectSalaryAdvanceHistory(state).length > 0);
  return (
    <PlusPageContainer noPadding screen={Routes.PlusSalaryAdvanceScreen}>
      {seesAdvances && <SalaryAdvanceCard />}
      <View style={styles.column}>
        <BorrowTabDepositBanner />
        {quickCoverStatus && <QuickCoverStatusInfoCard status={quickCoverStatus} />}
        <IncentiveBanner />
        {hasHistory && <SalaryAdvanceHistory maxRows={ROWS} />}
      </View>
      <AskFenu items={askFenuItems} containerStyle={styles.questions} />
    </PlusPageContainer>
  );
}

/**
 * The container is asked for no padding, so these blocks bring their own margins.
 */
const styles = StyleSheet.create({
  column: { gap: Spacing.S, marginTop: Spacing.M, marginHorizontal: Spacing.S },
  questions: { marginTop: Spacing.M, marginHorizontal: Spacing.S },
});
