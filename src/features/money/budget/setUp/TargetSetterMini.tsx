import { StyleSheet, TextInput, View } from 'react-native';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import { useAppSelector } from '@/state/hooks';
import { noBrowserOutline } from '@/ui/fields/fieldStyles';
import { useTypedAmount } from '@/ui/fields/useTypedAmount';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { getFontFamily, Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useNewest } from '@/utils/hooks';
import type { CategoryLimit } from '../budgetRecords';
import { HeldButton } from '../messages/TargetButton';
import { useHeldSteps } from '../messages/useHeldSteps';

const STEP = 10;
const SIZE = 15;
/** So many characters fit at full size. */
const ROOM = 6;
const MOST = 99_999;
/** Milliseconds between two steps of a button that has been held for a while. */
const FASTEST = 5;

type Props = {
  /** Its limit is NaN while what was typed is no amount. */
  categoryLimit: CategoryLimit;
  updateTarget: (limit: CategoryLimit) => void;
  /** What the limit is for, for those who can't see it. */
  label?: string;
};

/** The limit of one category: typed, or stepped while a button is held. */
export function TargetSetterMini({ categoryLimit, updateTarget, label = 'Limit' }: Props) {
  const { categoryId } = categoryLimit;
  const limit = categoryLimit.limit || 0;
  const symbol = useAppSelector(selectUserCurrencySymbol);

  // A held button steps on from where the last step has led, whether or not that has been drawn yet.
  const newest = useNewest(limit);
  const set = (value: number) => {
    newest.current = Math.max(value || 0, 0);
    updateTarget({ categoryId, limit: Math.max(value, 0) });
  };
  const minus = useHeldSteps(() => {
    if (newest.current <= 0) return false;
    set(newest.current - STEP);
    return true;
  }, FASTEST);
  const plus = useHeldSteps(() => {
    if (newest.current >= MOST) return false;
    set(newest.current + STEP);
    return true;
  }, FASTEST);

  const { text, type } = useTypedAmount(Math.max(limit, 0), set);
  const isAtEnd = limit <= 0 || limit >= MOST;
  return (
    <View style={styles.row}>
      <StepButton {...minus} name={SVGName.MINUS_CIRCLE} label={`${label}, less`} isDisabled={limit <= 0} />
      <View style={[styles.amount, isAtEnd && styles.atEnd]}>
        <Text size={SIZE}>{symbol}</Text>
        <TextInput
          aria-label={label}
          value={text}
          onChangeText={type}
          keyboardType="number-pad"
          returnKeyType="done"
          textContentType="none"
          autoComplete="off"
          placeholder="0"
          selectTextOnFocus={!isAtEnd}
          allowFontScaling={false}
          style={[
            styles.number,
            { fontSize: SIZE * Math.min(1, ROOM / (text.length || 1)) },
            noBrowserOutline,
          ]}
        />
      </View>
      <StepButton {...plus} name={SVGName.PLUS_CIRCLE} label={`${label}, more`} isDisabled={limit >= MOST} />
    </View>
  );
}

type ButtonProps = ReturnType<typeof useHeldSteps> & { name: SVGName; label: string; isDisabled: boolean };

const StepButton = ({ name, ...held }: ButtonProps) => (
  <HeldButton {...held} style={held.isDisabled && styles.disabled}>
    <SVGComponent
      name={name}
      width={30}
      height={30}
      fillColor={held.isDisabled ? rebrandColors.blackTint3 : rebrandColors.blueTint3}
      strokeColor={rebrandColors.blackTint1}
    />
  </HeldButton>
);

const styles = StyleSheet.create({
  row: {
    width: '50%',
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  amount: { flexDirection: 'row', alignItems: 'center' },
  atEnd: { opacity: 0.4 },
  number: {
    width: 48,
    paddingVertical: 8,
    fontFamily: getFontFamily(TextWeight.REGULAR),
    color: rebrandColors.black,
  },
  disabled: { opacity: 0.7 },
});
