/*
 * Shows the categories in two panels, essential and other, and moves one to the opposite panel
 * when it is tapped. The taps change a local copy of the store's list; the store hears of them
 * when save dispatches. Comparing the copy with the stored list decides whether there is anything
 * to save.
 */
import isDeepEqual from 'fast-deep-equal';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { EXCLUDED_CATEGORY_ID, INCOME_CATEGORIES } from '../categoryTables';
import { categoryCopy as copy } from '../copy/transactionsCopy';
import { classifyCategory } from '../state/actions';
import { selectCategories } from '../state/selectors';
import type { TransactionCategory } from '../transactionRecords';
import { BaseCategoryNew } from './CategoryCell';

/**
 * Income categories and the excluded one are not offered for sorting. This affects what the panels
 * show, not what save sends.
 */
const categoryIsNotIncomeOrExcluded = ({ id }: TransactionCategory) =>
  id !== EXCLUDED_CATEGORY_ID && !INCOME_CATEGORIES.includes(id);

/** Sorts the categories into what one can't do without, and the rest. */
export default function GroupCategoryDrawer({ navigation }: ScreenProps) {
  const { height } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const stored = useAppSelector(selectCategories);
  // useState takes the stored list on the first render only. From then on the taps change this
  // copy, while stored remains the other side of the comparison.
  const [categories, setCategories] = useState(stored);

  // Builds a new list with a new object for the tapped category, so the store's objects aren't
  // mutated and the comparison keeps working. A tap takes essential from false to true and the
  // cell changes panel; a second tap restores equality and disables the button again.
  const flip = (id: string) =>
    setCategories(categories.map(each => (each.id === id ? { ...each, essential: !each.essential } : each)));
  // Closes the drawer first and doesn't wait for the outcome of the request.
  const save = () => {
    navigation.pop();
    // Sends the complete list of essential categories, not just the changed ones. It is filtered
    // from the whole copy, so an essential category that the panels leave out is sent as well.
    dispatch(classifyCategory.request(categories.filter(({ essential }) => essential)));
  };

  // A plain function rather than a component: it is called during render and reads categories and
  // flip from the closure. The essential argument serves both as the filter and as the active look
  // of the cells.
  const panel = (title: string, essential: boolean, backgroundColor: string) => (
    <View style={[styles.panel, { backgroundColor }]}>
      <Text size={TextSize.BODY} weight={TextWeight.BOLD}>
        {title}
      </Text>
      <View style={styles.grid}>
        {categories
          .filter(each => each.essential === essential && categoryIsNotIncomeOrExcluded(each))
          .map(each => (
            <BaseCategoryNew key={each.id} {...each} active={essential} onPress={() => flip(each.id)} />
          ))}
      </View>
    </View>
  );

  // The button is enabled by a deep comparison, because flipping back and forth yields new objects
  // with equal contents.
  return (
    <DrawerWrapper maxHeight={height - 100} onClose={() => navigation.pop()} contentStyle={styles.drawer}>
      <ScrollView contentContainerStyle={styles.content}>
        <Header uppercase centered size={22} weight={HeaderWeight.BOLD}>
          {copy.CATEGORISE_TITLE}
        </Header>
        <Text centered weight={TextWeight.MEDIUM}>
          {copy.INSTRUCTION}
        </Text>
        {panel(copy.ESSENTIAL, true, rebrandColors.trustyBlue)}
        {panel(copy.OTHER, false, rebrandColors.softCream)}
      </ScrollView>
      <SafeArea edges={['bottom']} style={styles.footer}>
        <Button label={copy.SAVE} disabled={isDeepEqual(categories, stored)} onPress={save} />
      </SafeArea>
    </DrawerWrapper>
  );
}

const styles = StyleSheet.create({
  drawer: { flex: 1, paddingHorizontal: 0 },
  content: { padding: Spacing.XXS, gap: Spacing.XS },
  panel: { paddingVertical: Spacing.S, borderRadius: Radii.L, alignItems: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  footer: { paddingHorizontal: Spacing.S, paddingTop: Spacing.XXS },
});
