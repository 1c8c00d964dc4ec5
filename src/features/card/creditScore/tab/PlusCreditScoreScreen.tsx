/*
 * Shows one of two views of the credit score and asks for fresh data each time the screen gains
 * focus. A user with access to the feature and a score in the store gets the indicator and the
 * insights; anyone else gets the simulator with an offer picked by useGetUserUpsell. The score is
 * read through a selector, so the view can switch while the screen is open. Both views share the
 * discovery log, the tap log and the setup reminder.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logActionEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { FeatureAccess } from '@/config/features';
import { PlusPageContainer } from '@/features/advances/borrow/PlusPageContainer';
import { CreditBuilderCardSetupReminderCard } from '@/features/card/state/CreditBuilderCardSetupReminderCard';
import { selectCanBeOfferedCard, selectHasBuilderSubscription } from '@/features/card/state/cardSelectors';
import { UpsellModalEntryPoints } from '@/features/card/state/upsellEntryPoints';
import { useOnFocus, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useCanUseFeature } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnChange } from '@/utils/hooks';
import { creditScoreCopy } from '../creditScoreCopy';
import { UserUpsell } from '../creditScoreEnums';
import type { CreditScore } from '../creditScoreRecords';
import { getCreditScoreHistory, getCurrentCreditScore, selectCurrentCreditScore } from '../creditScoreSlice';
import { CreditScoreIndicator } from '../indicator/CreditScoreIndicator';
import { BigUpsell } from '../offers/BigUpsell';
import { PremiumUnlockUpsellCard } from '../offers/PremiumUnlockUpsellCard';
import { CreditScoreSimulator } from '../simulator/CreditScoreSimulator';
import { CreditScoreInsights } from './CreditScoreInsights';
import { useGetUserUpsell } from './useGetUserUpsell';

/**
 * Action and screen are fixed once here, so callers pass just the name of the tapped component.
 */
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, Routes.PlusCreditScoreScreen);

/** The user's score, or what a score could mean for them. */
export default function PlusCreditScoreScreen() {
  const dispatch = useAppDispatch();
  // Access alone is not enough: without a score in the store the screen falls back to the pre-auth
  // view, also while the first request is still running.
  const canUseScore = useCanUseFeature(FeatureAccess.CREDIT_SCORE);
  const creditScore = useAppSelector(selectCurrentCreditScore);
  // The history is requested along with the score; the timeline screen only selects it from the
  // store and sends no request of its own.
  useOnFocus(() => {
    dispatch(getCurrentCreditScore.request());
    dispatch(getCreditScoreHistory.request());
  });
  return (
    <PlusPageContainer screen={Routes.PlusCreditScoreScreen}>
      {canUseScore && creditScore ? (
        <CreditScorePostAuth creditScore={creditScore} />
      ) : (
        <CreditScorePreAuth />
      )}
    </PlusPageContainer>
  );
}

/**
 * Each view passes a constant, true from post-auth and false from pre-auth, so the flag tells
 * which of the two logged the event.
 */
const useLoggedDiscovery = (authorizedToFeature: boolean) =>
  useOnChange(
    () => logEventDeprecated(AnalyticEvents.CREDIT_SCORE_DISCOVERY, { authorizedToFeature }),
    [authorizedToFeature],
  );

const SectionHeader = ({ children }: { children: string }) => (
  <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.HEADLINE}>
    {children}
  </Header>
);

/**
 * The two views differ only in the component name, which goes to the tap log so their taps can be
 * told apart. The set-up intro gets this screen as its onBackRoute.
 */
function SetupReminder({ component }: { component: string }) {
  const navigation = useStackNavigation();
  const onPress = () => {
    logTapped(component);
    navigation.navigate(Routes.CreditBuilderCardOnboardingSetupCardIntroScreen, {
      onBackRoute: Routes.PlusCreditScoreScreen,
    });
  };
  const { HEADER, SUBHEADER } = creditScoreCopy.SETUP_REMINDER_CARD;
  return <CreditBuilderCardSetupReminderCard header={HEADER} subheader={SUBHEADER} onPress={onPress} />;
}

/**
 * Two selectors decide the offers. With a builder subscription and a possible card, the reminder
 * shows and the page ends in a spacer; without the subscription but with a possible card,
 * BigUpsell closes the page; when no card can be offered, neither shows and the spacer remains.
 * The reminder and BigUpsell therefore never appear together.
 */
export function CreditScorePostAuth({ creditScore }: { creditScore: CreditScore }) {
  const hasBuilder = useAppSelector(selectHasBuilderSubscription);
  const canHaveCard = useAppSelector(selectCanBeOfferedCard);
  useLoggedDiscovery(true);
  const copy = creditScoreCopy.CREDIT_SCORE_POST_AUTH;
  return (
    <View style={styles.sections}>
      <View style={styles.heading}>
        <SectionHeader>{copy.SIMULATOR_HEADER}</SectionHeader>
        <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
          {copy.SIMULATOR_SUBHEADER}
        </Text>
      </View>
      <CreditScoreIndicator creditScore={creditScore.score} />
      {hasBuilder && canHaveCard && (
        <SetupReminder component="CreditScorePostAuthCreditScoreCBCSetupReminderCard" />
      )}
      <View>
        <SectionHeader>{copy.INSIGHTS_HEADER}</SectionHeader>
        <Text color={rebrandColors.textSubdued}>{copy.INSIGHTS_SUBHEADER}</Text>
      </View>
      <CreditScoreInsights creditScore={creditScore} />
      {hasBuilder || !canHaveCard ? (
        <View style={styles.room} />
      ) : (
        <BigUpsell entryPoint={UpsellModalEntryPoints.BORROW_TAB_CREDIT_SCORE_POST_AUTH} />
      )}
    </View>
  );
}

/**
 * The hook returns a single value, so just one of the four blocks under the simulator renders.
 * FREE is the one case that also locks the simulator's score; BUILDER, SETUP_CARD and NONE leave
 * it unlocked.
 */
export function CreditScorePreAuth() {
  const upsell = useGetUserUpsell();
  const navigation = useStackNavigation();
  useLoggedDiscovery(false);
  const copy = creditScoreCopy.CREDIT_SCORE_PRE_AUTH;
  const openPlans = () => {
    logTapped('CreditScorePreAuthPremiumUnlockUpsellCard');
    navigation.navigate(Routes.OnboardingSplitUpsellScreen);
  };
  return (
    <View style={styles.sections}>
      <View>
        <SectionHeader>{copy.header}</SectionHeader>
        <Text color={rebrandColors.textSubdued}>{copy.subheader}</Text>
      </View>
      <CreditScoreSimulator isScoreLocked={upsell === UserUpsell.FREE} />
      {upsell === UserUpsell.FREE && (
        <PremiumUnlockUpsellCard
          hasPointer
          header={copy.PREMIUM_UNLOCK_UPSELL_CARD.HEADER}
          onPress={openPlans}
        />
      )}
      {upsell === UserUpsell.BUILDER && (
        <BigUpsell entryPoint={UpsellModalEntryPoints.BORROW_TAB_CREDIT_SCORE_PRE_AUTH} />
      )}
      {upsell === UserUpsell.SETUP_CARD && (
        <SetupReminder component="CreditScorePreAuthCreditScoreCBCSetupReminderCard" />
      )}
      {upsell === UserUpsell.NONE && <View style={styles.room} />}
    </View>
  );
}

/**
 * The room style keeps 32 points free at the end of either view when no offer closes the page.
 */
const styles = StyleSheet.create({
  sections: { gap: Spacing.S },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', flexWrap: 'wrap' },
  room: { height: 32 },
});
