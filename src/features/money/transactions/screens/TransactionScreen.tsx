/*
 * Draws one transaction, looked up in the store by the id in the route. The record itself is never
 * passed in, so a change of category or a removal in the store shows here at once. While it is
 * missing, the latest requests are handed to the body, and the screen decides from their state
 * whether there is still a reason to stay. From a record that is present, the user reaches the
 * category drawer and the merchant's history, or hides it after confirming an alert.
 */
import { Alert, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { SecondaryButton } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { Fetched } from '@/ui/notices/Fetched';
import {
  DirectDepositIcon,
  FenuCardIcon,
  isCategoryIcon,
  TransactionAssetsIcon,
} from '@/ui/pictures/TransactionIcon';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { formatDate, TITLE_FORMAT } from '@/utils/dates';
import { BillMerchantEdit } from '../bill/BillMerchantEdit';
import { EXCLUDED_CATEGORY_ID } from '../categoryTables';
import { CategoryListItem } from '../components/CategoryListItem';
import { DrilldownBody } from '../components/DrilldownBody';
import { DrilldownHeader } from '../components/DrilldownHeader';
import { History } from '../components/History';
import { duplicateCopy } from '../copy/transactionsCopy';
import { getMerchantTransactions, markTransactionAsDuplicate } from '../state/actions';
import { selectMerchantTransactions, selectTransactionWithExcludedById } from '../state/selectors';
import { hasCustomMerchantIcon } from '../transactionCodes';
import { InternalCategory, type PostedTransaction, TransactionType } from '../transactionRecords';
import { latestTransactions } from '../usePeriodRequests';

declare module '@/navigation/routes' {
  interface RouteParams {
    /**
     * Without `merchantId` neither the bill editor nor the history is drawn, even if the
     * transaction itself has a merchant, so whoever opens the screen has to pass it.
     */
    TransactionScreen: { id: string; merchantId?: string };
  }
}

/** One transaction: its category, what else was paid to the merchant, and the way to hide it. */
export default function TransactionScreen({ navigation, route }: ScreenProps<'TransactionScreen'>) {
  // The fallback object lets the screen open without params; destructuring undefined would throw.
  const { id = '', merchantId } = route.params ?? {};
  const dispatch = useAppDispatch();
  // Excluded transactions have to be found too: with `selectTransactionById` the record would
  // vanish from this screen as soon as it was moved to the excluded category.
  const transaction = useAppSelector(state => selectTransactionWithExcludedById(state, id));
  // These come from the store's separate record by merchant, which the request further down fills.
  // Before that, the selector gives one shared empty array, so its result stays identical between
  // renders.
  const merchantTransactions = useAppSelector(state => selectMerchantTransactions(state, merchantId));
  const isExcluded = transaction?.category.id === EXCLUDED_CATEGORY_ID;
  // It may be on its way, or hidden just now as a duplicate.
  const mayCome = useFetch(latestTransactions).state !== 'fetched';
  // An unknown id keeps the screen open while the state is anything but 'fetched', so a failed
  // request does not count as a reason to leave. Once it is 'fetched' and the record is still
  // absent, or was removed as a duplicate, the condition turns falsy.
  useLeaveUnless(transaction || (id && mayCome));

  // The amount is stored as text and is parsed for the header. Once the record is here the body
  // gets an empty request list, so a stored transaction does not depend on the latest requests.
  return (
    <ScreenTemplate
      hasCloseButton
      onClose={() => navigation.pop()}
      FixedHeader={
        transaction && (
          <DrilldownHeader
            title={transaction.description}
            total={Number.parseFloat(transaction.amount)}
            icon={isCategoryIcon(transaction.icon) ? undefined : transaction.icon}
            categoryId={transaction.category.id}
            date={formatDate(transaction.date, TITLE_FORMAT)}
            AvatarIcon={getAvatar(transaction.internalCategory)}
          />
        )
      }
    >
      <DrilldownBody requests={transaction ? [] : latestTransactions}>
        {transaction && (
          <View style={styles.body}>
            <CategoryListItem
              category={transaction.category}
              onPress={() => navigation.navigate(Routes.CategoryDrawer, { transaction })}
            />
            {merchantId && canBeBill(transaction) && <BillMerchantEdit merchantId={merchantId} />}
            {merchantId && (
              <Fetched requests={[getMerchantTransactions.request({ merchantId })]}>
                <History
                  merchantTransactions={merchantTransactions}
                  onPress={() =>
                    navigation.navigate(Routes.TransactionHistoryScreen, { merchantId, transactionId: id })
                  }
                />
              </Fetched>
            )}
            {!isExcluded && (
              <View style={styles.duplicate}>
                <SecondaryButton
                  label={duplicateCopy.BUTTON}
                  onPress={() =>
                    triggerConfirmationAlert(() =>
                      dispatch(markTransactionAsDuplicate.request({ transactionId: id })),
                    )
                  }
                />
              </View>
            )}
          </View>
        )}
      </DrilldownBody>
    </ScreenTemplate>
  );
}

/** Bills are paid to merchants that the backend knows. */
const canBeBill = ({ type, category, merchant }: PostedTransaction) =>
  type === TransactionType.OUTGOING && category.id !== EXCLUDED_CATEGORY_ID && !merchant.isArtificial;

/**
 * The first check is the gate: a category that `hasCustomMerchantIcon` turns down gets no avatar.
 * What passes and is not named below ends at `TransactionAssetsIcon`, so a newly accepted category
 * shows that one until it has a branch of its own.
 */
function getAvatar(category?: InternalCategory) {
  if (!hasCustomMerchantIcon(category)) return undefined;
  if (category === InternalCategory.FENU_CARD_DIRECT_DEPOSIT) return DirectDepositIcon;
  return category === InternalCategory.FENU_CARD_SALARY_ADVANCE ? FenuCardIcon : TransactionAssetsIcon;
}

/**
 * Only the confirming button carries a handler, so cancelling dispatches nothing. `Alert.alert`
 * returns at once; `onConfirm` runs later, on the press.
 */
const triggerConfirmationAlert = (onConfirm: () => void) =>
  Alert.alert(duplicateCopy.TITLE, duplicateCopy.MESSAGE, [
    { text: sharedStrings.CANCEL, style: 'cancel' },
    { text: duplicateCopy.CONFIRM, onPress: onConfirm },
  ]);

const styles = StyleSheet.create({
  body: { paddingHorizontal: Spacing.S },
  duplicate: { alignSelf: 'flex-end', marginVertical: 5 },
});
