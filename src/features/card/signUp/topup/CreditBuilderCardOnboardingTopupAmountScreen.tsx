/*
 * Takes the amount of the first transfer and passes it to the legals screen as a one-off without a
 * date. Typing and the preset chips both write to the amount held by useTopupAmount, while
 * lastChip separately remembers which chip was pressed. The tip follows the amount with a delay,
 * so it has a state of its own. Payment cards and limits are requested on each focus, and the
 * source card is shown once the store has one.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { PaymentCardProvider } from '@/config/enumerations';
import { CardBlock } from '@/features/card/addMoney/CardBlock';
import { topupStyles } from '@/features/card/addMoney/topupStyles';
import { getCreditBuilderCardTopupSources, getTopupLimits } from '@/features/card/state/cardActions';
import { TopUpFrequency } from '@/features/card/state/cardEnums';
import { selectCreditBuilderCardTopupCard } from '@/features/card/state/cardSelectors';
import { DEFAULT_TOP_UP_AMOUNT, topUpAmounts } from '@/features/card/state/creditBuilderCardConstants';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { selectIsSubscriptionsLoading } from '@/features/plus/subscription/subscriptionSlice';
import { type ScreenProps, useBackAs, useOnFocus } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { TopupAmountInput } from '@/ui/fields/TopupAmountInput';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { Spacing } from '@/ui/tokens/spacing';
import { useStepEvents } from '../useStepEvents';
import { withoutCard } from '../withoutCard';
import { TopupAmountTip } from './TopupAmountTip';
import { topupCopy } from './topupCopy';
import { toDollars } from './topupRules';
import { useTopupAmount } from './useTopupAmount';

const route = Routes.CreditBuilderCardOnboardingTopupAmountScreen;
const copy = topupCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);
const logChoice = logActionEvent(AnalyticsEventAction.SELECTED, route);
/**
 * Value of the chip that stands for no preset: choosing it empties the amount and moves the cursor
 * to the input.
 */
const OTHER = '';
/** Until the assistant has something to say, in milliseconds. */
const THINKING = 700;

/** The first money on the card, which comes at once. */
export default withoutCard(function CreditBuilderCardOnboardingTopupAmountScreen({
  navigation,
}: ScreenProps) {
  const dispatch = useAppDispatch();
  const track = useStepEvents(OnboardingEvent.CBC_TOPUP_AMOUNT_PAGE_LOAD);
  const symbol = useUserCurrencySymbol();
  const card = useAppSelector(selectCreditBuilderCardTopupCard);
  const isLoading = useAppSelector(selectIsSubscriptionsLoading);
  const { amount, aboveLimitError, changeAmount } = useTopupAmount();
  // Kept apart from amount because the amount alone can't tell a typed number from a pressed chip.
  // After the chip for other amounts, typing a number that equals a preset leaves the selection
  // where it is.
  const [lastChip, setLastChip] = useState(DEFAULT_TOP_UP_AMOUNT);
  // Starts out equal to amount, so the first tip needs no wait.
  const [tipAmount, setTipAmount] = useState(amount);
  const input = useRef<TextInput>(null);

  // Each change cancels the pending timer and starts another, so the tip waits for a pause. Typing
  // '5' and then '50' within 700 ms skips the tip for 5 and goes straight to the one for 50. The
  // cleanup also stops the timer on unmount.
  useEffect(() => {
    const timer = setTimeout(() => setTipAmount(amount), THINKING);
    return () => clearTimeout(timer);
  }, [amount]);
  // Changing the card happens on another screen, so coming back has to request the sources again;
  // a single request on mount would not cover that.
  useOnFocus(() => {
    dispatch(getCreditBuilderCardTopupSources.request());
    dispatch(getTopupLimits.request());
  });

  // Reports one tap to both analytics channels: the step event gets the action, the log gets the
  // component.
  const press = (event: OnboardingEvent, component: string, action: string) => {
    track(event, { action });
    logTap(component);
  };
  const goBack = () => {
    press(OnboardingEvent.CBC_TOPUP_AMOUNT_HEADER_ACTION, 'back_button', 'back');
    navigation.goBack();
  };
  useBackAs(goBack);
  // Unlike back, closing leads forward to a drawer and leaves the decision to go to that route.
  const close = () => {
    press(OnboardingEvent.CBC_TOPUP_AMOUNT_HEADER_ACTION, 'close_button', 'close');
    navigation.navigate(Routes.CreditBuilderCardAddLessCashDrawer);
  };
  const changeCard = () => {
    press(OnboardingEvent.CBC_TOPUP_AMOUNT_CHANGE_CARD, 'topup_amount_change_card', 'press');
    navigation.navigate(Routes.CreditBuilderCardOnboardingUpdateSubscriptionCardScreen, {
      onSuccessGoToRoute: route,
    });
  };
  // Handles presets and the chip for other amounts alike, since changeAmount('') simply clears the
  // field. Only the latter focuses the input, because a preset needs no typing. The optional call
  // covers a ref that isn't attached.
  const choose = (chip: string) => {
    track(OnboardingEvent.CBC_TOPUP_AMOUNT_CHIP_SELECTED, { amount: chip });
    logChoice('topup_amount_chip', { amount: chip });
    changeAmount(chip);
    setLastChip(chip);
    if (chip === OTHER) input.current?.focus();
  };
  const goOn = () => {
    track(OnboardingEvent.CBC_TOPUP_AMOUNT_SELECTED, { amount });
    logTap('primary_button', { amount });
    navigation.navigate(Routes.CreditBuilderCardOnboardingLegalsScreen, {
      topupAmount: amount,
      topupFrequency: TopUpFrequency.ONE_OFF,
      // Terms that are open already may know another day.
      scheduledTopupDate: undefined,
    });
  };

  return (
    <OnboardingScreenTemplate
      hasCloseButton
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      buttonLabel={copy.CTA}
      isDisabled={aboveLimitError || !toDollars(amount)}
      isLoading={isLoading}
      onButtonPress={goOn}
      onBack={goBack}
      onClose={close}
    >
      <View style={styles.content}>
        <TopupAmountInput ref={input} amountSymbol={symbol} amount={amount} onChange={changeAmount}>
          <TopupAmountTip amount={tipAmount} />
        </TopupAmountInput>
        <View style={topupStyles.ends}>
          {card && (
            <CardBlock
              provider={card.provider}
              direction="from"
              label={`${card.provider ?? ''} *${card.last4Digits ?? ''}`}
              onChangeCard={changeCard}
            />
          )}
          {card && <SVGComponent name={SVGName.CHEVRON} width={10} height={16} style={topupStyles.chevron} />}
          <CardBlock
            provider={PaymentCardProvider.CREDIT_BUILDER}
            direction="to"
            label={copy.SECURITY_DEPOSIT}
          />
        </View>
        {aboveLimitError && <ErrorBlock hideRightChevron msg={copy.ABOVE_LIMIT_ERROR} />}
        <RadioGroup
          hideRadio
          lightVariant
          items={topUpAmounts.map(value => ({
            value,
            label: value === OTHER ? copy.OTHER : `${symbol}${value}`,
          }))}
          selectedRadioItemValue={lastChip === OTHER ? OTHER : amount}
          onPress={choose}
          containerStyle={styles.chips}
        />
      </View>
    </OnboardingScreenTemplate>
  );
});

const styles = StyleSheet.create({
  content: { gap: Spacing.M, marginVertical: Spacing.M },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: Spacing.XXS },
});
