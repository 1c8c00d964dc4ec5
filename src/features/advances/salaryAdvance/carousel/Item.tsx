/*
 * Draws one selectable amount, either as a ticket with a label or, if the store has a modifier for
 * that amount, as the bonus variant. Both sit in the same pressable, which hands the item back to
 * the caller. The locked flag turns the ticket grey but doesn't stop the press, so the caller has
 * to decide what a locked amount leads to.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { OnPressScale } from '@/ui/buttons/OnPressScale';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import {
  selectIsSalaryAdvanceDirectDepositEnabled,
  selectLoanAmountModifier,
} from '../salaryAdvanceSelectors';
import type { SpotAmountItem } from '../spotAmounts';
import { ItemWithBonus } from './ItemWithBonus';
import { Ticket } from './Ticket';

/**
 * Only the amount, label and lock are required, so an item can be shown without the other fields
 * of a full one.
 */
type Shown = Pick<SpotAmountItem, 'amount' | 'label' | 'locked'> & Partial<SpotAmountItem>;
/**
 * Generic so that onPress gets back the caller's own item type, not the reduced one.
 */
type Props<Data extends Shown> = { data: Data; onPress?: (item: Data) => void };

/** One of the amounts. */
export function Item<Data extends Shown>({ data, onPress }: Props<Data>) {
  const { amount, label, locked, progress } = data;
  // Looked up per amount, so neighbouring items can differ in whether they show a bonus.
  const modifier = useAppSelector(state => selectLoanAmountModifier(state, amount));
  const isByDirectDeposit = useAppSelector(selectIsSalaryAdvanceDirectDepositEnabled);
  // Applies to unlocked tickets only; a locked one is grey whichever way the advance is paid.
  const color = isByDirectDeposit ? rebrandColors.purple : rebrandColors.blue;
  // The bonus variant gets neither the label nor the colours from here, so a change to the
  // ticket's look doesn't reach it.
  return (
    <OnPressScale onPress={() => onPress?.(data)}>
      {modifier ? (
        <ItemWithBonus modifier={modifier} locked={locked} progress={progress} />
      ) : (
        <Ticket
          amount={amount}
          isGrey={locked}
          fillColor={locked ? rebrandColors.blackTint3 : color}
          currencyColor={locked ? rebrandColors.blackTint1 : rebrandColors.white}
          amountColor={locked ? rebrandColors.blackTint1 : rebrandColors.white}
        >
          <View style={[styles.label, locked && styles.locked]}>
            <Text
              hasRichText
              centered
              size={TextSize.FOOTNOTE}
              // The ticket doesn't grow with it.
              maxFontSizeMultiplier={1.1}
              color={locked ? rebrandColors.grey : undefined}
            >
              {label}
            </Text>
          </View>
        </Ticket>
      )}
    </OnPressScale>
  );
}

/**
 * The locked style comes second in the list, and so its translucent white replaces the solid one.
 */
const styles = StyleSheet.create({
  label: {
    marginTop: Spacing.XXXS,
    paddingVertical: Spacing.XXXS,
    paddingHorizontal: Spacing.XS,
    borderRadius: 16,
    backgroundColor: rebrandColors.white,
  },
  locked: { backgroundColor: 'rgba(255, 255, 255, 0.6)' },
});
