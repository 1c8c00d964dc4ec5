/*
 * Gathers an amount, a frequency and a first day for moving money to the card, and passes them to
 * the legals screen as route parameters. The amount and its limit flag come from useTopupAmount,
 * while the frequency and the picked day are local state. The registration stage supplies a
 * schedule from which the offered days are derived; the selected day is worked out again on each
 * render, so a changed schedule can drop it. FrequencyOptions and StartDate hold no state of their
 * own and report back through callbacks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction, RenderEvents } from '@/analytics/analyticsEnums';
import { logActionEvent, logEvent } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { getTopupLimits } from '@/features/card/state/cardActions';
import { TopUpFrequency } from '@/features/card/state/cardEnums';
import { useHasBuilderIncentivePostSubscription } from '@/features/card/state/cardHooks';
import { selectCreditBuilderCardTopupCard } from '@/features/card/state/cardSelectors';
import { topUpAmounts } from '@/features/card/state/creditBuilderCardConstants';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { selectIsSubscriptionsLoading } from '@/features/plus/subscription/subscriptionSlice';
import { RegistrationFlowId, RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import { useRegistrationFlowStage } from '@/features/profile/stages/registrationFlowStageHooks';
import { type ScreenProps, useBackAs } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { SelectableChip } from '@/ui/buttons/SelectableChip';
import { TopupAmountInput } from '@/ui/fields/TopupAmountInput';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { useStepEvents } from '../useStepEvents';
import { withoutCard } from '../withoutCard';
import { BonusIncentiveBanner } from './BonusIncentiveBanner';
import { FrequencyOptions } from './FrequencyOptions';
import { FromAndToCards } from './FromAndToCards';
import { StartDate } from './StartDate';
import { TopupAmountTip, TopupAmountTipBonusIncentive } from './TopupAmountTip';
import { topupCopy } from './topupCopy';
import { daysOnOffer, earnsBoost, startDays, type TopUpSchedule, toDollars } from './topupRules';
import { useTopupAmount } from './useTopupAmount';

/**
 * Used as copy key, analytics component and the route to return to after a card change, so the
 * three stay in step.
 */
const route = Routes.CreditBuilderCardOnboardingRecurringTopupAmountScreen;
const copy = topupCopy[route];
const { OTHER, ABOVE_LIMIT_ERROR } = topupCopy.CreditBuilderCardOnboardingTopupAmountScreen;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);
const { CREDIT_BUILDER_CARD } = RegistrationFlowId;

const Heading = ({ children }: { children: string }) => (
  <Header uppercase size={TextSize.HEADLINE} weight={HeaderWeight.BOLD}>
    {children}
  </Header>
);

/** How much is to move to the card, how often, and from when on. */
export default withoutCard(function CreditBuilderCardOnboardingRecurringTopupAmountScreen({
  navigation,
}: ScreenProps) {
  const dispatch = useAppDispatch();
  const track = useStepEvents(OnboardingEvent.CBC_RECURRING_TOPUP_AMOUNT_PAGE_LOAD);
  const symbol = useUserCurrencySymbol();
  const card = useAppSelector(selectCreditBuilderCardTopupCard);
  const isLoading = useAppSelector(selectIsSubscriptionsLoading);
  const { hasIncentivePostSubscription: hasBoost, incentiveValuePostSubscription: boost } =
    useHasBuilderIncentivePostSubscription();
  // On this side no day is preselected, so a repeating transfer waits for a pick, and StartDate
  // shows its plain heading. The suggestion still goes into the analytics of taps.
  const isBSideTopupDateRestrictions = useIsInMultivariateTest(
    MultivariateTests.TOP_UP_DATE_RESTRICTIONS,
    MultivariateTestBucket.B_SIDE,
  );
  const stage = useRegistrationFlowStage(
    CREDIT_BUILDER_CARD,
    RegistrationFlowStageName.CREDIT_BUILDER_CARD,
    true,
  );
  const schedule: TopUpSchedule | undefined = stage?.inputs.topUpSchedule;
  const suggestedDate = schedule?.suggestedDate;

  const { amount, aboveLimitError, changeAmount } = useTopupAmount();
  const [frequency, setFrequency] = useState<TopUpFrequency>(TopUpFrequency.MONTHLY);
  // Undefined until a day is picked. It lives here and not in StartDate, which is unmounted for a
  // one-off, so switching to ONE_OFF and back keeps the pick.
  const [chosen, setChosen] = useState<string>();
  const days = startDays(schedule);
  // Checks the listed options and not just the range: between 2027-03-10 and 2027-03-23, Saturday
  // 2027-03-13 lies inside but is no option, so it fails. An undefined day fails too.
  const isOffered = (day?: string) => days.some(({ value }) => value === day);
  // Until somebody chooses a day themselves, the newest suggestion holds.
  const proposed = isBSideTopupDateRestrictions ? undefined : suggestedDate;
  // The first candidate still on the list wins, so a pick that has dropped off gives way to the
  // suggestion. With neither listed the result is '', the value of StartDate's placeholder, and a
  // repeating transfer can't go on.
  const selectedDate = [chosen, proposed].find(isOffered) ?? '';
  const isOneOff = frequency === TopUpFrequency.ONE_OFF;
  // Goes to analytics only. It keeps selectedDate for a one-off too, whereas goOn then passes no
  // date on.
  const topupDetailsState = { amount, frequency, selectedDate, aboveLimitError };

  useOnOpen(() => {
    dispatch(getTopupLimits.request());
    const { first: initialDate, last: endDate } = daysOnOffer(schedule);
    const extra = { isBSideTopupDateRestrictions, initialDate, endDate };
    logEvent({ component: route, renderEvent: RenderEvents.RENDERED, extra });
  });

  // Returns a handler instead of running one, so leave('back_button', 'back') can be handed over
  // as a prop. Back and close differ only in what they log; both go back one screen.
  const leave = (component: string, action: string) => () => {
    track(OnboardingEvent.CBC_RECURRING_TOPUP_AMOUNT_HEADER_ACTION, { action });
    logTap(component, { topupDetailsState, suggestedDate });
    navigation.goBack();
  };
  const goBack = leave('back_button', 'back');
  useBackAs(goBack);
  const changeCard = () => {
    track(OnboardingEvent.CBC_RECURRING_TOPUP_AMOUNT_CHANGE_CARD, { action: 'press' });
    navigation.navigate(Routes.CreditBuilderCardOnboardingUpdateSubscriptionCardScreen, {
      onSuccessGoToRoute: route,
    });
  };
  const goOn = () => {
    track(OnboardingEvent.CBC_RECURRING_TOPUP_AMOUNT_PRIMARY_BTN_TAPPED, topupDetailsState);
    logTap('primary_button', { topupDetailsState, suggestedDate });
    // A one-off gets no date, even if a day was picked before the frequency changed. Because
    // sideways is spread first, the values after it win should a key occur in both.
    navigation.navigate(Routes.CreditBuilderCardOnboardingLegalsScreen, {
      ...sideways,
      topupAmount: amount,
      topupFrequency: frequency,
      scheduledTopupDate: isOneOff ? undefined : selectedDate,
    });
  };

  return (
    <OnboardingScreenTemplate
      hasCloseButton
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      buttonLabel={hasBoost && earnsBoost(amount) ? copy.CTA_BOOST : copy.CTA}
      isDisabled={aboveLimitError || !toDollars(amount) || !(isOneOff || selectedDate)}
      isLoading={isLoading}
      onButtonPress={goOn}
      onBack={goBack}
      onClose={leave('close_button', 'close')}
    >
      <View style={styles.content}>
        {hasBoost ? <BonusIncentiveBanner incentiveValue={boost} /> : <Heading>{copy.INPUT_HEADER}</Heading>}
        <TopupAmountInput
          testID="topup-amount-input"
          amountSymbol={symbol}
          amount={amount}
          onChange={changeAmount}
        >
          {hasBoost ? (
            <TopupAmountTipBonusIncentive amount={amount} incentiveValue={boost} />
          ) : (
            <TopupAmountTip amount={amount} />
          )}
        </TopupAmountInput>
        {aboveLimitError && <ErrorBlock hideRightChevron msg={ABOVE_LIMIT_ERROR} />}
        <View style={styles.chips}>
          {topUpAmounts.map(value => {
            // A falsy value shows OTHER instead of symbol and number. The label is also part of
            // the testID, which therefore varies with the currency symbol.
            const label = value ? `${symbol}${value}` : OTHER;
            return (
              <SelectableChip
                key={value}
                testID={`amount-option-chip-${label}`}
                label={label}
                isSelected={value === amount}
                onPress={() => changeAmount(value)}
              />
            );
          })}
        </View>
        <Heading>{copy.FREQUENCY_HEADER}</Heading>
        <FrequencyOptions selectedFrequency={frequency} onSelect={setFrequency} />
        {!isOneOff && (
          <StartDate
            days={days}
            date={selectedDate}
            isSuggested={!isBSideTopupDateRestrictions}
            onChange={setChosen}
          />
        )}
        {card && (
          <>
            <Heading>{copy.FROM_HEADER}</Heading>
            <FromAndToCards topupCard={card} onChangeCard={changeCard} />
          </>
        )}
      </View>
    </OnboardingScreenTemplate>
  );
});

const styles = StyleSheet.create({
  content: { gap: Spacing.S, marginVertical: Spacing.M },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.XXS },
});
