/*
 * Draws the tiles of the bills row: one for a bill in a list, one for a bill that stands alone,
 * and one that asks for more bills. The two bill tiles differ in what they show and in which
 * order, and share a wrapper that handles the press, the size and the warning mark. A press
 * carries the whole bill along as a route parameter, so the edit screen gets it without looking it
 * up. The tile for more bills opens no screen itself; it dispatches a request and leaves the rest
 * to whatever handles that action.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { budgetCopy } from '@/features/money/budget/budgetCopy';
import { BudgetStage } from '@/features/money/budget/budgetEnums';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Currency } from '@/ui/text/Currency';
import { getFontFamily, Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { SCREEN_WIDTH } from '@/ui/tokens/screenScaleUtils';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { formatDate } from '@/utils/dates';
import type { BillRow } from '../billRecord';
import { addMoreBills } from '../billsSlice';
import { BillIcon } from './BillIcon';
import { Warning } from './Warning';

const copy = budgetCopy[BudgetStage.BREAKDOWN];

/**
 * Exported because the set-up invitation that stands beside a tile in the same row takes this
 * height too. A number changed in just one of the two places would leave them uneven.
 */
export const BILL_TILE_HEIGHT = 134;

type Props = { bill: BillRow; disabled?: boolean };

/** A tile that leads to its bill. */
function BillCardWrap({ bill, disabled, children }: Props & { children: ReactNode }) {
  const navigation = useStackNavigation();
  return (
    <Touchable
      accessibilityRole={disabled ? undefined : 'button'}
      disabled={disabled}
      onPress={() => navigation.navigate(Routes.BillEditScreen, { bill, ...sideways })}
      style={styles.tile}
    >
      {children}
      {bill.unmatchedPostback && <Warning style={styles.warning} />}
    </Touchable>
  );
}

/**
 * The date comes first here, without words around it. A bill that has no expected date keeps the
 * Text, with nothing in it, so the order of the children is the same for both cases.
 */
export const BillCard = ({ bill, disabled }: Props) => (
  <BillCardWrap bill={bill} disabled={disabled}>
    <Text size={TextSize.FOOTNOTE}>{bill.nextPaymentExpected && formatDate(bill.nextPaymentExpected)}</Text>
    <BillIcon icon={bill.icon} />
    <Text numberOfLines={1} size={TextSize.BODY}>
      {bill.description}
    </Text>
    <Currency isSplitStyle amount={bill.amount} size={TextSize.BODY} />
  </BillCardWrap>
);

/** The same for a bill that stands alone, such as the repayment of a cash advance. */
export const FenuBillCard = ({ bill, disabled }: Props) => (
  <BillCardWrap bill={bill} disabled={disabled}>
    <BillIcon icon={bill.icon} />
    <Currency isSplitStyle amount={bill.amount} size={TextSize.SMALL_TITLE} currencyStyles={styles.bold} />
    <Text numberOfLines={1} size={TextSize.FOOTNOTE}>
      {bill.description}
    </Text>
    <Text size={TextSize.FOOTNOTE}>
      {bill.nextPaymentExpected && copy.DUE_DATE(bill.nextPaymentExpected)}
    </Text>
  </BillCardWrap>
);

export function AddBillCard() {
  const dispatch = useAppDispatch();
  return (
    <Touchable
      accessibilityRole="button"
      onPress={() => dispatch(addMoreBills.request())}
      style={styles.tile}
    >
      <SVGComponent
        name={SVGName.PLUS_CIRCLE}
        width={40}
        height={40}
        fillColor={rebrandColors.white}
        strokeColor={rebrandColors.black}
      />
      <Text size={TextSize.BODY} color={rebrandColors.blackTint1}>
        {copy.ADD_A_BILL}
      </Text>
    </Touchable>
  );
}

/**
 * The width is worked out once, when the module loads: a screen 390 points wide gives tiles of
 * about 111. The mark sits 4 points outside the tile's top right corner, so a parent that clips
 * its content has to leave that much room above.
 */
const styles = StyleSheet.create({
  tile: {
    // The last one is cut by the edge of the screen: there are more.
    width: SCREEN_WIDTH / 3.5,
    height: BILL_TILE_HEIGHT,
    paddingHorizontal: Spacing.XXXS,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XXXS,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.trustyBlue,
  },
  warning: { position: 'absolute', top: -4, right: -4 },
  bold: { fontFamily: getFontFamily(TextWeight.BOLD) },
});
