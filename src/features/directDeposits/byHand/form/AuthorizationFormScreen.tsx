/*
 * Lets the user choose a fixed amount, a percentage or the whole of each paycheck and sends the
 * choice off with the request for an authorization form. Type and text live together in one local
 * state, which the helpers of `depositAmount` replace as a pair, so that the two keep fitting each
 * other. The readable amount is derived from that state on every render and decides whether the
 * button can be pressed. Progress and failure come from the store, where two requests are watched
 * as if they were one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { RequestState } from '@/config/enumerations';
import { PageHeading } from '@/features/directDeposits/pages/PageHeading';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import {
  selectCompleteDirectDepositRequestStatus,
  selectDirectDepositsAtomicUserInput,
  selectUpdateDirectDepositSettingsRequestStatus,
} from '@/features/directDeposits/state/directDepositSelectors';
import { updateDirectDepositSettings } from '@/features/directDeposits/state/directDepositsActions';
import {
  DirectDepositCompletionMethod,
  DirectDepositsDistributionType,
} from '@/features/directDeposits/state/directDepositsEnums';
import { Routes } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import {
  SnackbarType,
  selectIsSnackbarIdInState,
  snackbarDismiss,
  snackbarShow,
} from '@/notices/snackbarsSlice';
import { useSnackbarsOfPage } from '@/notices/useSnackbarsOfPage';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { SelectableChip } from '@/ui/buttons/SelectableChip';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { TopupAmountInput } from '@/ui/fields/TopupAmountInput';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { DepositTip } from '../DepositTip';
import { useFailureSnackbar } from '../useFailureSnackbar';
import { useManualFallbackClose } from '../useManualFallbackClose';
import { firstAmount, isTooMuch, readDeposit, withType, withTyped } from './depositAmount';

const { FIXED, PERCENT, TOTAL } = DirectDepositsDistributionType;

const name = 'direct-deposits-authorization-form-manual-fallback-screen';
export const TEST_IDS = {
  closeButton: `${name}-close-button`,
  backButton: `${name}-back-button`,
  generateFormButton: `${name}-generate-form-button`,
  input: `${name}-input`,
  fixedChip: `${name}-fixed-chip`,
  percentageChip: `${name}-percentage-chip`,
  totalChip: `${name}-total-chip`,
} as const;

const route = Routes.DirectDepositAuthorizationFormManualFallbackScreen;
const copy = directDepositScreensCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/**
 * Has an id of its own, apart from that of the request error, so that correcting the amount
 * doesn't dismiss a message about a failed request.
 */
const INPUT_ERROR = `${name}-input-error`;

/**
 * The order here is the order on the screen. `as const` keeps the pairs as exact types, so that
 * the value can index the chip labels.
 */
const chips = [
  [FIXED, TEST_IDS.fixedChip],
  [PERCENT, TEST_IDS.percentageChip],
  [TOTAL, TEST_IDS.totalChip],
] as const;

/** How much of each paycheck is to come, before the form for the employer is made. */
export default function AuthorizationFormScreen() {
  const dispatch = useAppDispatch();
  const leave = useFinishDrawer();
  const close = useManualFallbackClose(route);
  const symbol = useUserCurrencySymbol();
  const atomicInput = useAppSelector(selectDirectDepositsAtomicUserInput);
  // Updating the settings and completing the set-up both belong to making the form. The button
  // stays busy while either is processing, and a failure of either shows the same message.
  const states = [
    useAppSelector(selectUpdateDirectDepositSettingsRequestStatus),
    useAppSelector(selectCompleteDirectDepositRequestStatus),
  ];
  const isLoading = states.includes(RequestState.PROCESSING);
  // The initializer runs on the first render only, so later changes of the kit's input in the
  // store don't overwrite what the user is typing. A told percentage of 40 starts as `percent`
  // with the text 40; with nothing told it starts as `fixed` and empty.
  const [chosen, setChosen] = useState(() => firstAmount(atomicInput));
  const { type, text } = chosen;
  // Undefined while the text is unreadable or over the limit of its type. The checks below use
  // `!amount`, so zero is turned away too.
  const amount = readDeposit(chosen);
  const hasInputError = useAppSelector(selectIsSnackbarIdInState(INPUT_ERROR));

  useSnackbarsOfPage();
  useFailureSnackbar(states.includes(RequestState.FAILURE), {
    id: `${name}-request-error`,
    text: copy.REQUEST_ERROR_MESSAGE,
  });
  const atomicChoice = {
    atomicDepositOption: atomicInput.depositOption,
    atomicDistributionAmount: atomicInput.distributionAmount,
  };
  useLogRendered({ component: route, extra: atomicChoice });

  // Changing the type can change the text: 150 is emptied on the way from fixed to percent, 60 is
  // kept, and the total puts 100 in its place.
  const handleChipSelection = (next: DirectDepositsDistributionType) => {
    setChosen(withType(chosen, next));
    logTap(`${next}_selectable_chip`);
  };
  const handleInputAmountChange = (entry: string) => {
    // An entry over the limit is still stored, so the user sees and corrects what was typed
    // instead of losing it.
    const typed = withTyped(chosen, entry);
    setChosen(typed);
    // `type` is the one from before this entry. Typing 100 under percent comes back as the total,
    // which isn't too much, so an earlier message goes; 101 stays a percentage and brings the
    // message up. A fixed amount over its limit gets no message, just a disabled button.
    if (type !== PERCENT || !isTooMuch(typed)) {
      if (hasInputError) dispatch(snackbarDismiss({ id: INPUT_ERROR }));
      return;
    }
    dispatch(
      snackbarShow({
        id: INPUT_ERROR,
        text: copy.PERCENTAGE_INPUT_ERROR_MESSAGE,
        type: SnackbarType.ERROR,
        autoDismissAfter: AnimationDurations.buttonToggle,
      }),
    );
  };
  const handleGenerateForm = () => {
    // Repeats the button's conditions, which also narrows the types for the request, and ignores a
    // press while one is under way.
    if (!type || !amount || isLoading) return;
    logTap('generate_form_cta', {
      ...atomicChoice,
      inputDistributionAmount: amount,
      inputDistributionType: type,
    });
    // At most one of the two amounts is filled: 25 as fixed sends an amount of 25 and a null
    // percentage, 25 per cent the reverse, and the total sends null for both because its type says
    // enough.
    dispatch(
      updateDirectDepositSettings.request({
        distributionType: type,
        distributionAmount: type === FIXED ? amount : null,
        distributionPercentage: type === PERCENT ? amount : null,
        completionMethod: DirectDepositCompletionMethod.MANUAL_AUTHORIZATION_FORM,
      }),
    );
  };

  // Without a chosen type the text counts as money, which matches the limit that `readDeposit`
  // applies to it. The total shows its 100 with the percent sign, in a field that can't be edited.
  const isMoney = type === FIXED || !type;
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      onBack={() => leave(() => logTap('back_btn'))}
      onClose={close}
      backButtonTestID={TEST_IDS.backButton}
      closeButtonTestID={TEST_IDS.closeButton}
      contentContainerStyle={styles.content}
      FixedFooter={
        <Snackbars>
          <Button
            testID={TEST_IDS.generateFormButton}
            label={copy.CTA}
            disabled={!type || !amount}
            isLoading={isLoading}
            onPress={handleGenerateForm}
          />
        </Snackbars>
      }
    >
      <PageHeading uppercase title={copy.HEADER} text={copy.SUBHEADER} />
      <View style={styles.chips}>
        {chips.map(([value, testID]) => (
          <SelectableChip
            key={value}
            testID={testID}
            label={copy.SELECTABLE_CHIPS[value]}
            isSelected={type === value}
            onPress={() => handleChipSelection(value)}
          />
        ))}
      </View>
      <TopupAmountInput
        testID={TEST_IDS.input}
        amountSymbol={isMoney ? symbol : copy.PERCENTAGE_SYMBOL}
        amountSymbolPosition={isMoney ? 'left' : 'right'}
        amount={text}
        onChange={handleInputAmountChange}
        editable={type !== TOTAL}
      />
      <DepositTip text={copy.TIP} />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.S, paddingHorizontal: Spacing.S, paddingBottom: Spacing.L },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.XXS },
});
