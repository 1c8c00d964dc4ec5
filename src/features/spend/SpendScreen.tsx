/*
 * Builds the money page from sections that are looked up by name. useSpendFacts collects what is
 * known about the user, choosePieces turns that into a list of names, and the page renders the
 * prepared section for each name in that order. The sections get their handlers from here, so
 * logging, navigation and scrolling stay with the page. Without an Accounts section the whole page
 * gives way to PlannedScreen.
 */
import { Fragment, type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import {
  selectCreditBuilderTip,
  selectHasSeenCreditBuilderTip,
} from '@/features/creditBuilderCard/cardSelectors';
import { hasSection, Section } from '@/navigation/joinedFeatures';
import type { ScreenProps } from '@/navigation/navigationHooks';
import PlannedScreen from '@/navigation/PlannedScreen';
import { type RouteName, Routes } from '@/navigation/routes';
import type { TabSections } from '@/navigation/tabSections';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, US_DOB_DATE_FORMAT } from '@/utils/dates';
import { SpendScreenHeader } from './SpendScreenHeader';
import { choosePieces, getUpsellVariant } from './spendRules';
import { useSpendFacts } from './useSpendFacts';
import { useCardTutorial, useSpendFocus } from './useSpendFocus';

declare module '@/navigation/routes' {
  interface RouteParams {
    SpendScreen: { openCreditBuilderTutorialModal?: boolean };
  }
}

/**
 * Fixes the action and the screen once, so a call names just the component and, for a claimed
 * reward, adds its details.
 */
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, Routes.SpendScreen);

type Props = ScreenProps<'SpendScreen'>;

/** The money overview. Its parts belong to other features; the page says which of them show. */
export default function SpendScreen({ navigation, route: { params } }: Props) {
  const dispatch = useAppDispatch();
  const { top } = useSafeArea();
  // Lets the claim of a badge scroll the page to its end.
  const page = useRef<ScrollView>(null);
  // Off while a connected account is being dragged, so that the gesture doesn't scroll the page as
  // well.
  const [canScroll, setCanScroll] = useState(true);

  const facts = useSpendFacts();
  const tip = useAppSelector(selectCreditBuilderTip);
  const hasSeenTip = useAppSelector(selectHasSeenCreditBuilderTip);
  const canSeeTips = useIsInMultivariateTest(
    MultivariateTests.CREDIT_BUILDER_TIPS,
    MultivariateTestBucket.B_SIDE,
  );
  useSpendFocus(facts.isViewingCard);
  useCardTutorial(params);

  // Has to stay below the hooks: React needs the same hooks in the same order on every render, and
  // an earlier return would skip some of them.
  if (!hasSection('Accounts')) return <PlannedScreen />;

  const variant = getUpsellVariant(facts.selectedAccountId);
  // White takes both a variant and a US user. A variant alone still shows its explainer, but on
  // trustyBlue.
  const backgroundColor = variant && facts.isUSUser ? rebrandColors.white : rebrandColors.trustyBlue;

  // Returns a handler instead of acting at once, since it is called while the page renders. The
  // tap is logged before the page is left.
  const opening = (component: string, route: RouteName, parameters?: object) => () => {
    logTapped(component);
    navigation.navigate(route, parameters);
  };
  // Shared by the reward and close buttons, so claiming a reward closes the challenge too.
  const closeChallenge = () => dispatch({ type: 'SET_HAS_CLOSED_GROCERY_SPEND', payload: true });

  // Being in this table doesn't make a section show: the elements are created on each render, but
  // only those that choosePieces names are mounted. An entry may also be empty, like
  // CardShippingStatus without shipping details; if its name is chosen all the same, its Fragment
  // draws nothing. The keys come from TabSections, so a misspelt name fails to compile.
  const pieces: { [Name in keyof TabSections]?: ReactNode } = {
    Accounts: (
      <Section
        name="Accounts"
        onConnectedAccountDragStart={() => setCanScroll(false)}
        onConnectedAccountDragEnd={() => setCanScroll(true)}
      />
    ),
    CreditBuilderCardUpsellExplainer: variant && (
      <Section name="CreditBuilderCardUpsellExplainer" variant={variant} />
    ),
    SalaryAdvanceOnCardUpsellBanner: <Section name="SalaryAdvanceOnCardUpsellBanner" />,
    DirectDepositKycBannerSmall: <Section name="DirectDepositKycBannerSmall" />,
    GetPaidEarlyBanner: (
      <Section
        name="GetPaidEarlyBanner"
        onPress={opening('get_paid_early_banner', Routes.DirectDepositGetPaidEarlyScreen)}
      />
    ),
    DirectDepositResumeManualSetupBanner: (
      <Section
        name="DirectDepositResumeManualSetupBanner"
        onPress={opening(
          'direct_deposit_resume_manual_setup_banner',
          Routes.DirectDepositManualFallbackOptionsScreen,
          { hasAccessToAtomic: true },
        )}
      />
    ),
    DirectDepositPendingBanner: (
      <Section
        name="DirectDepositPendingBanner"
        onPress={opening('direct_deposits_pending_banner', Routes.DirectDepositsInfoDrawer)}
      />
    ),
    DirectDepositUpsellBanner: (
      <Section
        name="DirectDepositUpsellBanner"
        onPress={opening('direct_deposits_banner', Routes.DirectDepositPerksScreen)}
      />
    ),
    CardShippingStatus: facts.shippingDetails && (
      <Section
        name="CardShippingStatus"
        shippingDetails={facts.shippingDetails}
        onActivateCardPress={() => logTapped('CardActivationSpendScreenCardShippingStatusActivateCardButton')}
        onGetHelpPress={() => logTapped('CardActivationSpendScreenCardShippingStatusGetHelpLink')}
      />
    ),
    SetPin: (
      <Section
        name="SetPin"
        onPress={opening(
          'CardActivationSpendScreenSetPinNotice',
          Routes.CreditBuilderCardActionWithPasscodeScreen,
          { action: 'set_pin' },
        )}
      />
    ),
    GrocerySpendStreakCard: (
      <Section
        name="GrocerySpendStreakCard"
        onRulesCtaPress={endTime => {
          logTapped('grocery_spend_challenge_rules_btn');
          // The explainer receives the end date already formatted, not the raw time.
          navigation.navigate(Routes.GrocerySpendChallengeExplainerScreen, {
            endDate: formatDate(endTime, US_DOB_DATE_FORMAT),
            transitionDirection: 'vertical',
          });
        }}
        onRewardCtaPress={reward => {
          // What follows depends on the reward: 'badge' scrolls down this page, 'boost_and_badge'
          // leaves for BorrowScreen, and any other value only closes the challenge.
          logTapped('grocery_spend_challenge_claim_reward_btn', { reward });
          closeChallenge();
          // The new badge hangs on the wall of fame, which ends the page.
          if (reward === 'badge') page.current?.scrollToEnd();
          if (reward === 'boost_and_badge') navigation.navigate(Routes.BorrowScreen);
        }}
        onCloseCtaPress={() => {
          logTapped('grocery_spend_challenge_close_btn');
          closeChallenge();
        }}
      />
    ),
    TransactionsWindow: (
      <Section
        name="TransactionsWindow"
        onLinkPress={() => logTapped('CardActivationSpendScreenTransactionsWindowViewMoreLink')}
        onAddToWalletPress={() => logTapped('CardActivationSpendScreenTransactionsWindowAddToWalletLink')}
      />
    ),
    SpendScreenActiveLoan: <Section name="SpendScreenActiveLoan" />,
    WallOfFame: <Section name="WallOfFame" />,
  };

  // The tip waits until the card is in view, and it is held back when the page was opened for the
  // tutorial, so that the two don't compete. For example, a user on the B side with an unseen tip
  // gets no panel while openCreditBuilderTutorialModal is true. The tip itself may still be
  // missing, which is checked where the panel is rendered.
  const isTipShown =
    facts.isViewingCard && !params?.openCreditBuilderTutorialModal && !hasSeenTip && canSeeTips;

  // The tip panel is a sibling of the ScrollView, not a child, so it doesn't scroll away with the
  // sections. Both the outer view and the scroller carry the background, which keeps the colour
  // the same where one shows beyond the other.
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <ScrollView
        ref={page}
        scrollEnabled={canScroll}
        style={{ backgroundColor }}
        contentContainerStyle={[styles.content, { paddingTop: top }]}
      >
        <SpendScreenHeader backgroundColor={backgroundColor} />
        {choosePieces(facts).map(name => (
          <Fragment key={name}>{pieces[name]}</Fragment>
        ))}
      </ScrollView>
      {isTipShown && tip && <Section name="CreditBuilderTipInfoPanel" {...tip} />}
    </View>
  );
}

/**
 * flexGrow lets short content fill the height of the page, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: Spacing.S, paddingHorizontal: Spacing.S, paddingBottom: Spacing.L },
});
