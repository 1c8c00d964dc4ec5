/*
 * Shows the steps towards a higher advance and lets the user either work on them or settle for
 * what is available now. The page waits for a known eligibility answer, with a spinner or a
 * retryable error in its place until then. Eligibility then chooses the copy, the look of the
 * stamp and the buttons. The main button picks its destination from the same items that the list
 * draws, so the two can't disagree about what is done.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import {
  selectHighestEligibleAmount,
  selectIsSalaryAdvanceDirectDepositEnabled,
  selectSelectedAmount,
} from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { RegistrationFlowId, RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import { selectRegistrationFlowStage } from '@/features/profile/stages/registrationFlowSlice';
import { isEligibilityChecklistItemStageCompleted } from '@/features/profile/stages/registrationFlowStageHelpers';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button, PrimaryInvertedButton } from '@/ui/buttons/Button';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { scaledValue } from '@/utils/scaledValue';
import { skulls } from '../AmountCard';
import { AmountStamp } from '../AmountStamp';
import { eligibilityCopy } from '../eligibilityCopy';
import { EligibilityChecklist } from './EligibilityChecklist';
import { useBuildEligibilityChecklistItems } from './useBuildEligibilityChecklistItems';
import { useCheckedEligibility } from './useCheckedEligibility';

const copy = eligibilityCopy.EligibilityChecklistScreen;
const { INCOME_DETECTED, INCOME_ACCOUNT_ACH_LINKED, INCOME_ACCOUNT_SUBSCRIPTION_CARD_LINKED } =
  RegistrationFlowStageName;

/** What stands between the user and a higher advance, and what they can have right now. */
export default function EligibilityChecklistScreen({
  navigation,
}: ScreenProps<'EligibilityChecklistScreen'>) {
  const leave = useFinishDrawer();
  // This is the amount already chosen in the store, if there is one. It decides both the figure on
  // the page and where the second button leads.
  const selectedAmount = useAppSelector(selectSelectedAmount);
  const highestAmount = useAppSelector(selectHighestEligibleAmount);
  // The hook turns an unknown answer into false, so isEligible means a refusal only once isKnown
  // is true.
  const { isEligible, isKnown, hasFailed, check } = useCheckedEligibility();
  // With || a selected amount of 0 counts as no choice and falls through to the highest one.
  // Selected null and highest 100 give 100; nothing on either side gives 0. An eligible user with
  // 0 sees no stamp, subtitle or second button, while an ineligible user still gets the stamp,
  // locked.
  const amount = selectedAmount || highestAmount || 0;
  /** An advance of nothing is neither offered nor spoken of. */
  const isForNothing = isEligible && !amount;
  const isByDirectDeposit = useAppSelector(selectIsSalaryAdvanceDirectDepositEnabled);
  // Read only for the event below, which reports whether this stage has a card among its inputs. A
  // missing stage or missing inputs count as no card.
  const cardStage = useAppSelector(state =>
    selectRegistrationFlowStage(
      state,
      RegistrationFlowId.SALARY_ADVANCE_HIGHER_ELIGIBILITY,
      INCOME_ACCOUNT_SUBSCRIPTION_CARD_LINKED,
    ),
  );
  const items = useBuildEligibilityChecklistItems(isEligible);
  // Completion is asked of the items and not of the flow, because the items keep a step done while
  // the page is open even if the flow later says otherwise.
  const isDone = (stage: string) => isEligibilityChecklistItemStageCompleted(items, stage);
  const [hasIncome, hasBank] = [isDone(INCOME_DETECTED), isDone(INCOME_ACCOUNT_ACH_LINKED)];

  useEffect(() => {
    logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_SCREEN_LOADED, {
      eligibilityChecklistItems: items,
      requiredDataForV2: {
        incomeDetectedStageCompleted: hasIncome,
        achLinkedStageCompleted: hasBank,
        hasSalaryAdvanceCard: Boolean(cardStage?.inputs?.salaryAdvanceCard),
      },
    });
  });

  const goOn = () => {
    // An ineligible user goes to the income screen whatever the steps say. The early return also
    // keeps the eligible event from being logged for the same press.
    if (!isEligible) {
      logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_INELIGIBLE_FIX_IT_NOW_PRESS);
      navigation.navigate(Routes.ShowYourIncomeScreen);
      return;
    }
    logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_ELIGIBLE_CTA_PRESS);
    // The card comes last, after income and bank. Income without a bank makes this false and leads
    // to the bank screen; income and bank without a card lead to the card screen. Without income
    // the user goes to the income screen, even if a bank is linked.
    const needsCard = hasIncome && hasBank && !isDone(INCOME_ACCOUNT_SUBSCRIPTION_CARD_LINKED);
    if (needsCard) navigation.navigate(Routes.LinkDebitCardScreen, sideways);
    else if (hasIncome) {
      navigation.navigate(Routes.WalletSetupLinkBankScreen, { ...sideways, isSalaryAdvanceJourney: true });
    } else navigation.navigate(Routes.ShowYourIncomeScreen);
  };
  const takeWhatThereIs = () => {
    logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_ELIGIBLE_WORKS_FOR_ME_PRESS, {
      selectedOrHighestEligibleAmount: amount,
    });
    // Nothing is selected here, so the payment options open only when the store already holds a
    // choice. If the button showed 100 merely because it is the highest amount, the user goes to
    // the amount screen first.
    navigation.navigate(
      selectedAmount ? Routes.SalaryAdvancePaymentOptionsScreen : Routes.SalaryAdvanceAmountScreen,
    );
  };
  const close = () => leave(() => logEventDeprecated(AnalyticEvents.ELIGIBILITY_CHECKLIST_CLOSE_X_PRESS));

  // This return has to stay below the hooks above, since React needs the same hooks to run in the
  // same order at every render. The error block appears only after a check was asked for and is no
  // longer running, and pressing it calls check again.
  if (!isKnown) {
    return (
      <ScreenTemplate hasCloseButton onClose={close}>
        {hasFailed ? (
          <ErrorBlock msg={sharedStrings.NOT_FETCHED} onPress={check} style={styles.failure} />
        ) : (
          <LoadingSpinner isAlternate style={styles.spinner} />
        )}
      </ScreenTemplate>
    );
  }
  // Used only for an eligible user; a locked stamp is purple either way. Direct deposit changes
  // this tint and, separately, adds a purple fill to the stamp whether or not the user is
  // eligible.
  const calm = isByDirectDeposit ? rebrandColors.purpleTint3 : rebrandColors.blueTint3;
  return (
    <ScreenTemplate
      hasCloseButton
      onClose={close}
      contentContainerStyle={styles.content}
      footerStyle={styles.footer}
      FixedFooter={
        <>
          <Button
            hasRichText
            trackEvent
            testID="primary_button"
            label={copy.PRIMARY_BUTTON(isEligible)}
            onPress={goOn}
          />
          {isEligible && !isForNothing && (
            <PrimaryInvertedButton
              hasRichText
              trackEvent
              testID="secondary_button"
              label={copy.SECONDARY_BUTTON(amount)}
              onPress={takeWhatThereIs}
            />
          )}
        </>
      }
    >
      <View style={styles.top}>
        <Header
          uppercase
          adjustsFontSizeToFit
          numberOfLines={3}
          weight={HeaderWeight.BOLD}
          size={scaledValue(40)}
          style={styles.title}
        >
          {copy.TITLE(isEligible)}
        </Header>
        {!isForNothing && (
          <AmountStamp
            stampColor={isEligible ? calm : rebrandColors.purple}
            isStill={!isEligible}
            amount={amount}
            locked={!isEligible}
            scale={0.7}
            icons={isEligible ? undefined : skulls}
            customStyle={{
              hasShadow: true,
              ...(isByDirectDeposit && { fillColor: rebrandColors.purple }),
            }}
          />
        )}
      </View>
      {!isForNothing && (
        <Text hasRichText size={TextSize.BODY} lineHeight={24}>
          {copy.SUBTITLE(isEligible, amount, hasIncome)}
        </Text>
      )}
      <EligibilityChecklist items={items} />
    </ScreenTemplate>
  );
}

/**
 * The title takes the width that the stamp leaves in the row, and its font shrinks to fit within
 * three lines.
 */
const styles = StyleSheet.create({
  failure: { margin: Spacing.S },
  spinner: { width: 100, height: 100, alignSelf: 'center', marginTop: Spacing.XL },
  content: { gap: Spacing.M, padding: Spacing.S },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flex: 1 },
  footer: { gap: Spacing.XS, padding: Spacing.S },
});
