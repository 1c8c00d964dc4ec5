/*
 * A labelled row with the transaction's category on the right, as a pill of small icon and name.
 * The whole row takes the press, not just the pill, and what happens then is left to the parent
 * through `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { castShadow } from '@/ui/tokens/castShadow';
import { rebrandColors } from '@/ui/tokens/colors';
import type { TransactionCategory } from '../transactionRecords';
import { CategoryIcon } from './CategoryIcon';

type Props = { category: TransactionCategory; onPress: () => void };

/** What a transaction counts as; a press changes it. */
export const CategoryListItem = ({ category, onPress }: Props) => (
  <Touchable accessibilityRole="button" onPress={onPress} style={styles.row}>
    <Text size={TextSize.BODY} weight={TextWeight.BOLD}>
      Category
    </Text>
    <View style={styles.pill}>
      <CategoryIcon categoryId={category.id} size={25} isSmall />
      <Text numberOfLines={1} style={styles.name}>
        {category.name}
      </Text>
    </View>
  </Touchable>
);

/**
 * The pill's radius of 18 is half its height of 36, which makes its ends half circles; change the
 * two together. Pill and name may both shrink, so a long name is cut within the pill and doesn't
 * push the label aside.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    marginTop: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    backgroundColor: rebrandColors.white,
    borderRadius: 6,
  },
  pill: {
    height: 36,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 6,
    paddingRight: 12,
    borderWidth: 1,
    borderColor: rebrandColors.border,
    borderRadius: 18,
    backgroundColor: rebrandColors.white,
    ...castShadow({ color: rebrandColors.bullishBlue, x: 0, y: 2, opacity: 0.08, blur: 4 }, { elevation: 1 }),
  },
  name: { flexShrink: 1 },
});
