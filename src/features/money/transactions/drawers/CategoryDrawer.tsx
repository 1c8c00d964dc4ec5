/*
 * Lets the user pick another category for a transaction, in a drawer. A press on a category first
 * puts it in local state and brings up the confirmation; the request goes out when that is
 * answered, for this transaction or for all like it. If the assistant opened the drawer, the
 * choice is also sent to it as a message. In editing mode a press on a custom category opens the
 * drawer for changing it instead.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { buildPostback } from '@/features/assistant/chat/postbacks';
import { sendMessage } from '@/features/assistant/chat/state/actions';
import { type ScreenProps, useStackNavigation } from '@/navigation/navigationHooks';
import { navigatorPop } from '@/navigation/navigationService';
import { type ParamsOf, Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { transactionsDrilldownCopy as copy } from '../copy/transactionsCopy';
import { setTransactionCategory } from '../state/actions';
import { selectCategoriesWithTransactionType } from '../state/selectors';
import {
  CategoryType,
  type PostedTransaction,
  type TransactionCategory,
  TransactionType,
} from '../transactionRecords';
import { AddCustomCategoryButton, BaseCategoryNew } from './CategoryCell';
import { Confirmation } from './Confirmation';

/**
 * Adds this drawer's parameters to the app-wide route types, from which ScreenProps and ParamsOf
 * take them.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    CategoryDrawer: {
      transaction: PostedTransaction;
      /** The assistant has asked, and is told what was chosen. */
      sendUserAnnotationPostbackOnClose?: boolean;
      hideCurrentCategory?: boolean;
      postbackText?: string;
    };
  }
}

/** Gives a transaction another category. */
export default function CategoryDrawer({ navigation, route }: ScreenProps<'CategoryDrawer'>) {
  const { height } = useWindowDimensions();
  // Parameters can be missing at run time, and destructuring undefined would throw. Without a
  // transaction the drawer stays empty, and useLeaveUnless gets the same missing value.
  const { transaction } = route.params ?? {};
  useLeaveUnless(transaction);
  return (
    <DrawerWrapper maxHeight={height - 100} onClose={() => navigation.pop()} contentStyle={styles.drawer}>
      {transaction && <TransactionCategories {...route.params} transaction={transaction} />}
    </DrawerWrapper>
  );
}

function TransactionCategories({
  transaction,
  sendUserAnnotationPostbackOnClose,
  hideCurrentCategory,
  postbackText,
}: ParamsOf<'CategoryDrawer'>) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Without a category the drawer is for a new one. The add button calls this through a function
  // of its own, so that the press event doesn't arrive as the category.
  const openDrawer = (category?: TransactionCategory) =>
    navigation.navigate(Routes.CreateCategoryDrawer, { category });
  // Starts as the present category, so the confirmation has something to name even while hidden.
  // It holds the choice and doesn't change the transaction.
  const [chosen, setChosen] = useState<TransactionCategory>(transaction.category);
  // The confirmation lies over the list, which stays mounted. The list is therefore hidden from
  // screen readers meanwhile, with one property for iOS and another for Android.
  const [isConfirming, setIsConfirming] = useState(false);
  const [isEditing, setIsEditing] = useState(false);
  const categories = useAppSelector(state => selectCategoriesWithTransactionType(state, transaction.type));
  // Reversing works in place, but on the new array from filter, so the one from the store stays
  // untouched.
  const custom = categories.filter(({ type }) => type === CategoryType.CUSTOM).reverse();

  const choose = (category: TransactionCategory) => {
    // Built-in categories can't be edited, so a press on one leads to the confirmation in editing
    // mode too.
    if (isEditing && category.type === CategoryType.CUSTOM) {
      openDrawer(category);
      // Switched off so that the list is back to choosing when the user returns from the other
      // drawer.
      setIsEditing(false);
      return;
    }
    setChosen(category);
    setIsConfirming(true);
    logEventDeprecated(AnalyticEvents.CATEGORY_SELECTED, category);
  };

  // Saves, tells the assistant if it asked, closes the drawer and logs, in that order. Logging
  // after the close still works, as the values are held by this function.
  const confirm = (applyToAll: boolean) => {
    const choice = { transactionId: transaction.id, categoryId: chosen.id };
    // The key applyToAll is left out for a single transaction, not sent as false.
    dispatch(setTransactionCategory.request(applyToAll ? { ...choice, applyToAll } : choice));
    if (sendUserAnnotationPostbackOnClose) {
      // The old id comes from the transaction, which still has its former category here, and the
      // new one from the choice. The message shown in the chat falls back to a fixed phrase.
      const postback = buildPostback('USER_CATEGORY_ANNOTATION_DRAWER_ANNOTATION', {
        new_category_id: chosen.id,
        old_category_id: transaction.category.id,
        transaction_uuid: transaction.id,
      });
      dispatch(sendMessage.request({ text: postbackText || copy.SOMETHING_ELSE, postback }));
    }
    navigatorPop();
    logEventDeprecated(
      applyToAll
        ? AnalyticEvents.CATEGORY_ALL_TRANSACTIONS_UPDATED
        : AnalyticEvents.CATEGORY_INDIVIDUAL_TRANSACTION_UPDATED,
      { transaction, category: chosen },
    );
  };

  // Serves the grid and the custom row alike. The tick marks the category the transaction has now,
  // not the one just pressed, and hideCurrentCategory leaves it out. The spread comes first so
  // that the props after it win.
  const toCell = (category: TransactionCategory) => (
    <BaseCategoryNew
      key={category.id}
      {...category}
      active={!hideCurrentCategory && category.id === transaction.category.id}
      editing={isEditing}
      onPress={() => choose(category)}
    />
  );

  return (
    <>
      <ScrollView
        aria-hidden={isConfirming}
        accessibilityElementsHidden={isConfirming}
        importantForAccessibility={isConfirming ? 'no-hide-descendants' : 'auto'}
        contentContainerStyle={styles.content}
      >
        <Header centered size={TextSize.HEADLINE} weight={HeaderWeight.BOLD} style={styles.title}>
          {copy.CATEGORY}
        </Header>
        <View style={styles.grid}>
          {categories.filter(({ type }) => type !== CategoryType.CUSTOM).map(toCell)}
        </View>
        {transaction.type === TransactionType.OUTGOING && (
          <>
            <View style={styles.line}>
              <Text size={18} weight={TextWeight.MEDIUM}>
                {copy.CUSTOM_CATEGORIES}
              </Text>
              {custom.length > 0 && (
                <Touchable
                  accessibilityRole="button"
                  aria-selected={isEditing}
                  reach={14}
                  onPress={() => setIsEditing(!isEditing)}
                >
                  <Text color={rebrandColors.blue}>{copy.EDIT_BUTTON}</Text>
                </Touchable>
              )}
            </View>
            <ScrollView horizontal showsHorizontalScrollIndicator={false}>
              {custom.map(toCell)}
              <AddCustomCategoryButton onPress={() => openDrawer()} />
            </ScrollView>
          </>
        )}
      </ScrollView>
      <Confirmation
        hidden={!isConfirming}
        transaction={transaction}
        category={chosen}
        onClose={() => {
          // Backing out ends editing as well. The choice may stay, since the next press replaces
          // it before the confirmation shows again.
          setIsEditing(false);
          setIsConfirming(false);
        }}
        onConfirm={confirm}
      />
    </>
  );
}

/**
 * The drawer has no side padding, so the row of custom categories can scroll from edge to edge;
 * the line above it brings its own.
 */
const styles = StyleSheet.create({
  drawer: { flex: 1, paddingHorizontal: 0 },
  content: { paddingBottom: Spacing.L },
  title: { marginTop: Spacing.XXS, marginBottom: Spacing.M },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: Spacing.XXS },
  line: {
    marginTop: 35,
    paddingHorizontal: Spacing.S,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
