/*
 * Asks what happened to the old card and sends the answer on as cardState, the param that the
 * later replacement pages depend on. The choice is kept in local state and begins with stolen, so
 * the button can go on at once. A feature flag and the fee record in the store together decide
 * whether the fee drawer or the block page comes next. The close button drops back to the bottom
 * of the stack.
 */
import { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { FeatureFlag } from '@/config/features';
import { PageHeading } from '@/features/card/addMoney/PageHeading';
import { useLeaveWithClosedCard } from '@/features/card/addMoney/useLeaveWithBlockedCard';
import { CreditBuilderCardCardState as CardState } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import { selectCreditBuilderCardReplacementFees } from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { replacementCopy } from './replacementCopy';
import type { ReplacementReason } from './useReplacementReason';

const copy = replacementCopy.ORDER_NEW_CARD;
const { STOLEN, LOST, DAMAGED } = CardState;
/**
 * The order here is the order on the screen. The type of value keeps out card states that are no
 * reason for a replacement.
 */
const reasons: { value: ReplacementReason; label: string; subLabel: string }[] = [
  { value: STOLEN, label: copy.OPTION_STOLEN, subLabel: copy.OPTION_STOLEN_INFO },
  { value: LOST, label: copy.OPTION_LOST, subLabel: copy.OPTION_LOST_INFO },
  { value: DAMAGED, label: copy.OPTION_DAMAGED, subLabel: copy.OPTION_DAMAGED_INFO },
];
/**
 * Done once at module level, since neither the texts nor the boxes change between renders.
 */
const items = reasons.map(reason => ({ ...reason, isBoxed: true }));

/** Every new card begins with what has become of the old one. */
export default function ReasonForReplacementCardScreen() {
  useLeaveWithClosedCard();
  const navigation = useStackNavigation();
  const hasFees = useIsInFeatureFlag(FeatureFlag.CBC_REISSUANCE_FLOW_WITH_CHANGEABLE_ADDRESS_AND_FEE);
  // Undefined until the store has the fees, which counts as not applicable below.
  const isFeeApplicable = useAppSelector(selectCreditBuilderCardReplacementFees)?.isApplicable;
  // Never empty, so goOn needs no check and the button no disabled state.
  const [reason, setReason] = useState<ReplacementReason>(STOLEN);

  const close = () => {
    // A second tap while the page is already on its way out would otherwise log again and pop once
    // more.
    if (!navigation.isFocused()) return;
    logEventDeprecated(CardEvents.CBC_REASON_FOR_REPLACEMENT_CARD_SCREEN_CLOSE_BTN_TAPPED);
    navigation.dispatch(StackActions.popToTop());
  };
  // Logs first and navigates after. The second event also carries the flag and the fee answer, the
  // two values that choose the route.
  const goOn = () => {
    logEventDeprecated(CardEvents.BLOCK_LOST_CARD, { reason });
    logEventDeprecated(CardEvents.CBC_REASON_FOR_REPLACEMENT_CARD_SCREEN_PRIMARY_BTN_TAPPED, {
      context: { reason, isInCardReissuanceFeeTest: hasFees, replacementFeesApplicable: isFeeApplicable },
    });
    // Both have to hold. With the flag on and the fee not applicable, or not yet known, the user
    // goes straight to the block page and sees no drawer.
    if (hasFees && isFeeApplicable) {
      navigation.navigate(Routes.CreditBuilderCardReissuanceFeeDrawer, { cardState: reason });
    } else navigation.navigate(Routes.CreditBuilderCardBlockCard, { ...sideways, cardState: reason });
  };
  return (
    <ScreenTemplate
      hasCloseButton
      onClose={close}
      contentContainerStyle={styles.content}
      FixedFooter={<Button label={copy.SUBMIT} onPress={goOn} />}
    >
      <PageHeading title={copy.TITLE} text={copy.DESCRIPTION} />
      <RadioGroup useCheckBox items={items} selectedRadioItemValue={reason} onPress={setReason} />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.S, padding: Spacing.S } });
