/*
 * Shows a form with a name field and a grid of ready-made looks, and sends the result as an edit
 * or a create request. Which of the two it is depends on whether the route brought a category
 * along. Name and look are local state until save hands them to the store; the loading flag comes
 * back from the store and drives the button.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { InputField } from '@/ui/fields/InputField';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { customCategories } from '../categoryTables';
import { categoryCopy as copy } from '../copy/transactionsCopy';
import { createTransactionCategory, editTransactionCategory } from '../state/actions';
import { selectTransactionsLoading } from '../state/selectors';
import { CategoryType, type TransactionCategory } from '../transactionRecords';
import { BaseCategoryNew } from './CategoryCell';

declare module '@/navigation/routes' {
  // Interface merging adds this drawer's params to the shared route types. The name has to stay
  // equal to the key under which feature.ts registers the drawer.
  interface RouteParams {
    CreateCategoryDrawer: { category?: TransactionCategory };
  }
}

/**
 * One entry of the customCategories table, so emoji, color and svg are picked together and can't
 * be mixed.
 */
type Look = (typeof customCategories)[number];

/** Makes a category of the user's own, or changes one. It closes once the backend has accepted it. */
export default function CreateCategoryDrawer({ navigation, route }: ScreenProps<'CreateCategoryDrawer'>) {
  // Present when editing, undefined when creating. It decides the starting values, the button's
  // label and the request that save sends.
  const category = route.params?.category;
  // Leaves 100 points free above the drawer: a window 800 high gives a maxHeight of 700.
  const { height } = useWindowDimensions();
  const dispatch = useAppDispatch();
  // While this flag is set the button is disabled, so another tap can't send the request again.
  const isLoading = useAppSelector(selectTransactionsLoading);
  const [name, setName] = useState(category?.name ?? '');
  // Matches the category to a look by its emoji, once, on the first render. A new category finds
  // nothing, and neither does an emoji that is not in the table; look is then undefined and the
  // button stays disabled until a tile is tapped.
  const [look, setLook] = useState<Look | undefined>(() =>
    customCategories.find(({ emoji }) => emoji === category?.emoji),
  );

  const save = () => {
    // The button is already disabled without a look; this check also narrows the type for the
    // destructuring below.
    if (!look) return;
    const { emoji, color, svg } = look;
    // The whole old category goes along with the new values, so the receiver can tell which one to
    // change.
    if (category) dispatch(editTransactionCategory.request({ category, name, emoji, color }));
    else {
      // The event is logged right after the dispatch, without waiting for the outcome, and an edit
      // logs none. The svg goes into the event but not into the request.
      dispatch(createTransactionCategory.request({ name, emoji, color }));
      const details = { selectedName: name, emoji, color, svg };
      logEventDeprecated(AnalyticEvents.CATEGORY_CREATED_CUSTOM_CATEGORY, details);
    }
    Keyboard.dismiss();
  };

  // Closing uses popToTop, which also drops the screens between this drawer and the first of its
  // stack. With taps set to "handled", a tile reacts to the first tap even while the keyboard is
  // open.
  return (
    <DrawerWrapper
      maxHeight={height - 100}
      onClose={() => navigation.popToTop()}
      contentStyle={styles.drawer}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Header uppercase centered size={TextSize.HEADLINE} weight={HeaderWeight.BOLD}>
          {copy.TITLE}
        </Header>
        <InputField
          label={copy.CHOOSE_NAME}
          placeholder={copy.NAME_PLACEHOLDER}
          defaultValue={name}
          maxLength={50}
          autoCorrect={false}
          autoCapitalize="sentences"
          returnKeyType="done"
          blurOnSubmit
          onChangeText={setName}
        />
        <Text size={18} weight={TextWeight.MEDIUM}>
          {copy.ICON_PLACEHOLDER}
        </Text>
        <View style={styles.grid}>
          {customCategories.map(each => (
            <BaseCategoryNew
              key={each.emoji}
              type={CategoryType.CUSTOM}
              label={each.emoji}
              svgName={each.svg}
              backgroundColor={each.color}
              active={each.emoji === look?.emoji}
              onPress={() => setLook(each)}
            />
          ))}
        </View>
      </ScrollView>
      <SafeArea edges={['bottom']} style={styles.footer}>
        <Button
          label={category ? copy.EDIT : copy.SAVE}
          disabled={!look || !name || isLoading}
          isLoading={isLoading}
          onPress={save}
        />
      </SafeArea>
    </DrawerWrapper>
  );
}

/**
 * The drawer's own side padding is zero because content and footer bring theirs. The grid's
 * negative margin cancels the padding of content, so the tiles can use the full width.
 */
const styles = StyleSheet.create({
  drawer: { flex: 1, paddingHorizontal: 0 },
  content: { paddingHorizontal: Spacing.S, paddingBottom: Spacing.S, gap: Spacing.S },
  grid: {
    marginHorizontal: -Spacing.S,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
  },
  footer: { paddingHorizontal: Spacing.S, paddingTop: Spacing.XXS },
});
