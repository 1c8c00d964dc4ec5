/*
 * Turns pairs of label and details into the rows of a List, with a divider between neighbours. The
 * label keeps its natural width and the details take the rest. No initial number of rows is passed
 * on, so the table is shown whole.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Divider } from '@/ui/tokens/Divider';
import { List } from './List';
import { fill, type Slot } from './slot';

type TableRow = { label: string; Details: Slot };

type Props = {
  /**
   * As typed, a row has no id, so SimpleList keys it by position: state inside Details stays with
   * the place when rows change their order.
   */
  listItems: readonly TableRow[];
  wrapperStyles?: StyleProp<ViewStyle>;
  lableStyles?: StyleProp<ViewStyle>;
  detailsStyles?: StyleProp<ViewStyle>;
};

/** Labels and their values, in two columns. */
export function SimpleDetailsTableList({ listItems, wrapperStyles, lableStyles, detailsStyles }: Props) {
  // The template is a new function at each drawing, so the memoized rows are redrawn with the
  // table. The dividers need that: of three rows, 0 and 1 have one, and when a fourth comes, row 2
  // must get one though its own item is the same.
  return (
    <List
      styles={styles.table}
      data={listItems}
      ItemTemplate={({ label, Details }, index) => (
        <>
          <View style={[styles.row, wrapperStyles]}>
            <View accessible style={[styles.label, lableStyles]}>
              <TableText color={rebrandColors.blackTint1}>{label}</TableText>
            </View>
            <View accessible style={[styles.details, detailsStyles]}>
              {fill(Details)}
            </View>
          </View>
          {index < listItems.length - 1 && (
            <Divider backgroundColor={rebrandColors.blueTint3} style={styles.divider} />
          )}
        </>
      )}
    />
  );
}

type TableTextProps = ComponentProps<typeof Text> & { textStyles?: StyleProp<TextStyle> };

/**
 * The caller's props come last and win over the defaults. A style among them replaces textStyles
 * instead of joining it.
 */
export const TableText = ({ textStyles, ...props }: TableTextProps) => (
  <Text size={TextSize.BODY} weight={TextWeight.REGULAR} lineHeight={24} style={textStyles} {...props} />
);

const styles = StyleSheet.create({
  table: { padding: 24, borderRadius: 16, backgroundColor: rebrandColors.trustyBlue },
  row: { flexDirection: 'row', gap: 12 },
  label: { flexGrow: 0 },
  details: { flex: 1 },
  divider: { marginVertical: 20 },
});
