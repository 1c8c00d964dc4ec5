/*
 * Lets the user set up, change or cancel a recurring payment. useScheduleForm lays the user's
 * entries over the schedule from the store; the amount entry and the schedule fields both send
 * partial changes to it. On each render canSave compares the form with the schedule and so opens
 * or closes the main button, which hands form, source and id to the requests hook. The source is
 * not part of the form but comes from the route or the schedule.
 */
import { StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CreditBuilderCardTopupSource } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import { selectIsChangingRecurringPayment } from '@/features/card/state/cardSelectors';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton, SecondaryDangerButton } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { TopupAmountInput } from '@/ui/fields/TopupAmountInput';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { readAmount } from '@/utils/money';
import { reckonTopup } from '../amounts';
import { FeeLine } from '../FeeLine';
import { PageHeading } from '../PageHeading';
import { TransferEnds } from '../TransferEnds';
import { topupStyles } from '../topupStyles';
import { CANT_BE_TOPPED_UP, useIsCardBlocked } from '../useLeaveWithBlockedCard';
import { recurringCopy as copy } from './recurringCopy';
import { ScheduleFields } from './ScheduleFields';
import { canSave } from './scheduleForm';
import { useScheduleForm } from './useScheduleForm';
import { useScheduleRequests } from './useScheduleRequests';

/**
 * Both parameters are optional, and the page also opens with none at all.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardRecurringPaymentSetupScreen: {
      topupSource?: CreditBuilderCardTopupSource;
      /** The last try has failed. */
      error?: boolean;
    };
  }
}

const { CARD, ACH } = CreditBuilderCardTopupSource;

/** Money that is put on the card again and again: set up, changed or stopped. */
export default function RecurringPaymentSetupScreen({
  navigation,
  route: { params },
}: ScreenProps<'CreditBuilderCardRecurringPaymentSetupScreen'>) {
  const symbol = useAppSelector(selectUserCurrencySymbol);
  // One flag serves saving and cancelling, so both buttons show as busy whichever request is
  // running.
  const isLoading = useAppSelector(selectIsChangingRecurringPayment);
  // An undefined schedule means a new payment: the page then offers tellWhyNot and no cancelling,
  // and save gets no id. The form has already been through withFittingDate, so its first date can
  // be empty although one was picked.
  const { schedule, form, change } = useScheduleForm();
  const { save, askToCancel, tellWhyNot } = useScheduleRequests();
  // The page stays all the same: a payment that is set up can be taken back here.
  const isBlocked = useIsCardBlocked();
  const error = params?.error;
  useOnOpen(() => logEventDeprecated(CardEvents.RECURRING_PAYMENT_SETUP_PAGE_LOAD, { error }));

  // The route comes first, so that a switch of source wins over what is stored. With a stored
  // 'ach' and CARD from the route, CARD is shown, and canSave counts that as a change even if the
  // form is the same. Without either, it is CARD.
  const source = params?.topupSource ?? schedule?.topupSource ?? CARD;
  // An entry that can't be read counts as 0 here, for the fee alone; canSave reads the text again
  // for itself.
  const entered = readAmount(form.amount) ?? 0;
  // hasFee is false for ACH, and the fee line is left out then too.
  const { fee } = reckonTopup({ entered, hasFee: source === CARD, isUnblocking: false });
  // isOnSetup tells the drawer that it was opened from this page.
  const switchSource = () =>
    navigation.navigate(Routes.CreditBuilderCardRecurringTopupPaymentOptionDrawer, { isOnSetup: true });

  // A typed amount is also written to option, so typing 150 selects the tile of that value. When a
  // failed try and a blocked card come together, the message of the failure is shown. A blocked
  // card closes the main button but not the one for cancelling.
  return (
    <ScreenTemplate hasBackButton hasCloseButton contentContainerStyle={styles.content}>
      <PageHeading title={copy.TITLE} />
      <TopupAmountInput
        amountSymbol={symbol}
        amount={form.amount}
        onChange={amount => change({ amount, option: amount })}
        style={topupStyles.amount}
      />
      {source === CARD && <FeeLine fee={fee} />}
      <Touchable accessibilityRole="link" reach={12} onPress={switchSource}>
        <Text centered size={TextSize.BODY} color={rebrandColors.blue}>
          {copy.SWITCH}
        </Text>
      </Touchable>
      <TransferEnds source={source} />
      <ScheduleFields form={form} onChange={change} />
      {source === ACH && (
        <Text lineHeight={20} color={rebrandColors.grey}>
          {copy.ACH_INFO}
        </Text>
      )}
      <View style={styles.buttons}>
        {!schedule && <SecondaryButton label={copy.DOESNT_WORK} onPress={tellWhyNot} />}
        {(isBlocked || error) && (
          <ErrorBlock hideRightChevron msg={error ? copy.TOPUP_ERROR : CANT_BE_TOPPED_UP} />
        )}
        <Button
          label={copy.CTA(Boolean(schedule))}
          disabled={isBlocked || !canSave(form, source, schedule)}
          isLoading={isLoading}
          onPress={() => save(form, source, schedule?.id)}
        />
        {schedule && (
          <SecondaryDangerButton label={copy.CTA_CANCEL} isLoading={isLoading} onPress={askToCancel} />
        )}
      </View>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.S, padding: Spacing.S },
  buttons: { gap: Spacing.XXS, marginTop: Spacing.S },
});
