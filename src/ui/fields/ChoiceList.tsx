/*
 * Shows choices as radio rows in a sheet and reports a tap through onChoose. It keeps no selection
 * of its own, so the tick moves only when the caller hands back another selected value. On iOS the
 * Done button ends the choosing through onDone; elsewhere the tap calls onChoose and then onClose,
 * and onDone is not used.
 */
import isDeepEqual from 'fast-deep-equal';
import { FlatList, Platform, StyleSheet } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { PickerSheet } from './PickerSheet';

export type Choice<Value> = { label: string; value: Value };

type Props<Value> = {
  isVisible: boolean;
  title?: string;
  choices: readonly Choice<Value>[];
  /**
   * Compared by content, so an equal copy of an object matches its row.
   */
  selected?: Value | null;
  doneText?: string;
  onChoose: (value: Value, index: number) => void;
  onDone: () => void;
  onClose: () => void;
};

// As the system's own lists: on iOS they stay until "Done", elsewhere a choice closes them.
const STAYS_OPEN = Platform.OS === 'ios';

export function ChoiceList<Value>({
  isVisible,
  title,
  choices,
  selected,
  doneText = 'Done',
  onChoose,
  onDone,
  onClose,
}: Props<Value>) {
  // Of several equal values only the first row is ticked. With no match this is -1: no row is
  // ticked and the list starts at its top.
  const selectedIndex = choices.findIndex(({ value }) => isDeepEqual(value, selected));

  return (
    <PickerSheet
      isVisible={isVisible}
      title={title}
      doneText={STAYS_OPEN ? doneText : undefined}
      onDone={onDone}
      onCancel={onClose}
    >
      <FlatList
        data={choices}
        role="radiogroup"
        aria-label={title}
        keyExtractor={(_, index) => String(index)}
        extraData={selectedIndex}
        getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        initialScrollIndex={selectedIndex > 3 ? selectedIndex - 2 : 0}
        renderItem={({ item: { label, value }, index }) => (
          <Touchable
            role="radio"
            aria-checked={index === selectedIndex}
            style={styles.row}
            onPress={() => {
              // The value is reported before the sheet is told to close, so the caller has the
              // choice when onClose arrives.
              onChoose(value, index);
              if (!STAYS_OPEN) onClose();
            }}
          >
            <Text
              numberOfLines={2}
              size={TextSize.BODY}
              weight={index === selectedIndex ? TextWeight.SEMIBOLD : TextWeight.REGULAR}
              color={index === selectedIndex ? rebrandColors.blue : rebrandColors.black}
              style={styles.label}
            >
              {label}
            </Text>
            {index === selectedIndex && (
              <SVGComponent name={SVGName.TICK} width={20} height={20} fillColor={rebrandColors.blue} />
            )}
          </Touchable>
        )}
      />
    </PickerSheet>
  );
}

/**
 * Each row must be exactly this high, because getItemLayout works out places from it without
 * measuring: row 8 lies at 448. That lets the list start far down. With index 10 selected it opens
 * at row 8, two rows above the choice; up to index 3 it opens at the top.
 */
const ROW_HEIGHT = 56;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: ROW_HEIGHT, paddingHorizontal: 24 },
  label: { flex: 1, marginRight: 16 },
});
