/*
 * Lets somebody pick a day and an amount for a single later transfer, then hands both to the
 * legals screen with the frequency fixed to ONE_OFF. The range and the suggested day come from the
 * registration stage, which is requested again on focus. The date is therefore derived on each
 * render from the local pick or the suggestion, and checked against the current range. The
 * calendar and the button both work from that derived date, not from the raw pick.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCreditBuilderCardDetails, getTopupLimits } from '@/features/card/state/cardActions';
import { TopUpFrequency } from '@/features/card/state/cardEnums';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { RegistrationFlowId, RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import { getRegistrationFlow } from '@/features/profile/stages/registrationFlowSlice';
import { useRegistrationFlowStage } from '@/features/profile/stages/registrationFlowStageHooks';
import { type ScreenProps, useBackAs, useOnFocus } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { CalendarPicker } from '@/ui/choices/CalendarPicker';
import { TopupAmountInput } from '@/ui/fields/TopupAmountInput';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { Spacing } from '@/ui/tokens/spacing';
import { readAmount } from '@/utils/money';
import { useStepEvents } from '../useStepEvents';
import { withoutCard } from '../withoutCard';
import { topupCopy } from './topupCopy';
import { daysOnOffer, ifOnOffer, type TopUpSchedule } from './topupRules';
import { useTopupAmount } from './useTopupAmount';

const copy = topupCopy.CreditBuilderCardOnboardingScheduleTopupScreen;
/**
 * The limit message is shared with the screen for the first amount, so both word it alike.
 */
const { ABOVE_LIMIT_ERROR } = topupCopy.CreditBuilderCardOnboardingTopupAmountScreen;
const { CREDIT_BUILDER_CARD } = RegistrationFlowId;

/** Another day for money that isn't there yet. */
export default withoutCard(function CreditBuilderCardOnboardingScheduleTopupScreen({
  navigation,
}: ScreenProps) {
  const dispatch = useAppDispatch();
  const symbol = useUserCurrencySymbol();
  const stage = useRegistrationFlowStage(CREDIT_BUILDER_CARD, RegistrationFlowStageName.CREDIT_BUILDER_CARD);
  const schedule: TopUpSchedule | undefined = stage?.inputs.topUpSchedule;
  // Tells analytics whether the stage came with a suggestion, even one that is no longer on offer.
  const hasSuggestedDate = Boolean(schedule?.suggestedDate);
  const track = useStepEvents(OnboardingEvent.CBC_SCHEDULE_TOPUP_PAGE_LOAD, { hasSuggestedDate });
  const { amount, aboveLimitError, changeAmount } = useTopupAmount();
  // Until somebody chooses a day themselves, the newest suggestion holds.
  const [chosen, setChosen] = useState<string>();
  // A pick takes precedence over the suggestion, and the winner must still be on offer. With
  // 2027-03-10 to 2027-03-23 on offer, a pick of 2027-03-24 gives undefined without falling back
  // to the suggestion, and the button is disabled until another day is pressed.
  const date = ifOnOffer(chosen ?? schedule?.suggestedDate, schedule);
  // Days that have passed are cut off: a range from 2027-03-01 seen on 2027-03-10 starts on the
  // 10th. Without a range, first is today and last is undefined.
  const { first, last } = daysOnOffer(schedule);

  // Runs on focus and not just once, so limits, card details and schedule are requested anew after
  // a return from another screen. The range may thus change while a pick is held.
  useOnFocus(() => {
    dispatch(getTopupLimits.request());
    dispatch(getCreditBuilderCardDetails.request());
    dispatch(getRegistrationFlow.request({ registrationFlowId: CREDIT_BUILDER_CARD }));
  });

  const goBack = () => {
    track(OnboardingEvent.CBC_SCHEDULE_TOPUP_HEADER_ACTION, { action: 'back' });
    navigation.goBack();
  };
  useBackAs(goBack);
  // The date is passed as derived, and the disabled button ensures that there is one by the time
  // this runs from a press.
  const goOn = () => {
    track(OnboardingEvent.CBC_SCHEDULE_TOPUP_SUBMIT, { amount, date });
    navigation.navigate(Routes.CreditBuilderCardOnboardingLegalsScreen, {
      ...sideways,
      topupAmount: amount,
      scheduledTopupDate: date,
      topupFrequency: TopUpFrequency.ONE_OFF,
    });
  };

  // Three things disable the button: an amount above the limit, no valid date, or text that
  // readAmount can't read. An empty amount is handed to readAmount as '0'.
  return (
    <OnboardingScreenTemplate
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      buttonLabel={copy.CTA}
      isDisabled={aboveLimitError || !date || readAmount(amount || '0') === undefined}
      onButtonPress={goOn}
      onBack={goBack}
    >
      <View style={styles.content}>
        <CalendarPicker
          // Other days on offer: what was marked may not be among them.
          key={`${first} ${last} ${schedule?.suggestedDate}`}
          minDate={first}
          maxDate={last}
          defaultDate={date}
          disableAllTouchEventsForDisabledDays
          onDayPress={day => {
            track(OnboardingEvent.CBC_SCHEDULE_TOPUP_SELECT_DATE, { changedSuggestedDate: hasSuggestedDate });
            setChosen(day);
          }}
        />
        <Header uppercase size={TextSize.HEADLINE} weight={HeaderWeight.BOLD}>
          {copy.AMOUNT_HEADER}
        </Header>
        <TopupAmountInput
          compact
          amountSymbol={symbol}
          amount={amount}
          onChange={text => {
            track(OnboardingEvent.CBC_SCHEDULE_TOPUP_CHANGE_AMOUNT, { amount });
            changeAmount(text);
          }}
        />
        {aboveLimitError && <ErrorBlock hideRightChevron msg={ABOVE_LIMIT_ERROR} />}
      </View>
    </OnboardingScreenTemplate>
  );
});

const styles = StyleSheet.create({ content: { gap: Spacing.S, marginVertical: Spacing.M } });
