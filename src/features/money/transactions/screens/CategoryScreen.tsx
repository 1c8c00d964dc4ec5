/*
 * Lists the transactions of one category day by day, with their total and, if the income is known,
 * the share of it that they make up. The route's filter feeds the requests, the selectors and the
 * limit panel, so they all speak of the same category. The total is worked out from the listed
 * transactions together with the requests. A button in the header can lead on to
 * GroupCategoryDrawer.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { SecondaryRoundedSmallButton } from '@/ui/buttons/Button';
import { LineIcon } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { DrilldownScreenTemplate } from '@/ui/templates/DrilldownScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { calculatePercentage, percentageFormatter } from '@/utils/money';
import { getCategoryDetails } from '../categoryTables';
import { CategoryLimitPanel } from '../components/CategoryLimitPanel';
import { DrilldownBody } from '../components/DrilldownBody';
import { DrilldownRow } from '../components/DrilldownRow';
import { EmptyStateView } from '../components/listParts';
import { categoryCopy } from '../copy/transactionsCopy';
import {
  selectCategory,
  selectFilteredExcludedTransactions,
  selectFilteredTransactions,
} from '../state/selectors';
import { newestFirst, parseDateSectionedTransactionList, type TransactionFilter } from '../transactionLists';
import { usePeriodRequests, useTotal } from '../usePeriodRequests';

declare module '@/navigation/routes' {
  interface RouteParams {
    CategoryScreen: {
      /**
       * Its categoryId picks the category for the title, the colour and the limit panel, while the
       * filter as a whole picks the transactions.
       */
      filter: TransactionFilter;
      /** Offers to sort categories into essential spend and other spend. */
      showClassification?: boolean;
      /** The income of the period, of which the category takes a share. */
      moneyInTotal?: number;
      /**
       * Switches the list to the selector for excluded transactions; the requests stay the same.
       */
      showExcluded?: boolean;
    };
  }
}

/**
 * A constant at module level, so that a missing filter doesn't become a new object on each render.
 */
const everything: TransactionFilter = {};

/** What was spent on one category in a period. */
export default function CategoryScreen({ navigation, route }: ScreenProps<'CategoryScreen'>) {
  const { showClassification, moneyInTotal, showExcluded } = route.params ?? {};
  const filter = route.params?.filter ?? everything;
  const requests = usePeriodRequests(filter);
  // The total below is derived from this list, so it follows showExcluded as well.
  const transactions = useAppSelector(state =>
    showExcluded
      ? selectFilteredExcludedTransactions(state, filter)
      : selectFilteredTransactions(state, filter),
  );
  // May be undefined, for example when the filter has no matching category. The title then falls
  // back to a general one and the empty state has no text.
  const category = useAppSelector(state => selectCategory(state, { categoryId: filter.categoryId }));
  // Can be undefined, which is different from zero: the subtitle below is left out for undefined
  // but not for a total of 0.
  const total = useTotal(transactions, requests);

  // The subtitle needs both numbers. A moneyInTotal of 0 counts as missing, which also avoids
  // dividing by zero; a total of 0 against an income of 2000 still gets its subtitle. The
  // transactions are sorted newest first before they are cut into days, so the sections are built
  // from an ordered list.
  return (
    <DrilldownScreenTemplate
      title={category?.name ?? categoryCopy.TAB_TITLE}
      total={total}
      subtitle={
        moneyInTotal && total !== undefined
          ? categoryCopy.PERCENTAGE_OF_INCOME(
              percentageFormatter(calculatePercentage(total, moneyInTotal), true),
            )
          : undefined
      }
      headerColor={getCategoryDetails(category).backgroundColor}
      categoryId={filter.categoryId}
      FixedHeader={
        showClassification && (
          <View style={[styles.classification, !moneyInTotal && styles.lower]}>
            <SecondaryRoundedSmallButton
              label={category?.essential ? categoryCopy.ESSENTIAL : categoryCopy.OTHER}
              onPress={() => {
                // Logged before navigating, so the event marks the tap on the button and not a
                // change of the category.
                logEventDeprecated(AnalyticEvents.CATEGORY_DRAWER_OPENED);
                // The drawer gets no params: it sorts all categories, not just the one on this
                // screen. Its changes reach this button's label through the store, by way of
                // selectCategory.
                navigation.navigate(Routes.GroupCategoryDrawer);
              }}
            >
              <LineIcon name={LineIconName.EDIT_PEN} size={16} color={rebrandColors.blue} />
            </SecondaryRoundedSmallButton>
          </View>
        )
      }
    >
      <CategoryLimitPanel categoryId={filter.categoryId} />
      <DrilldownBody
        requests={requests}
        empty={
          <EmptyStateView
            text={category ? categoryCopy.templates.DRILLDOWN_NO_TRANSACTIONS_FOR_CAT(category.name) : ''}
          />
        }
      >
        {transactions.length > 0 && (
          <View style={styles.list}>
            {parseDateSectionedTransactionList(newestFirst(transactions)).map(({ id, title, data }) => (
              <View key={id} style={styles.day}>
                <Text
                  size={TextSize.FOOTNOTE}
                  color={rebrandColors.grey}
                  accessibilityRole="header"
                  style={styles.title}
                >
                  {title}
                </Text>
                {data.map(transaction => (
                  <DrilldownRow
                    key={transaction.id}
                    canOpen
                    transaction={transaction}
                    currencyStyles={styles.amount}
                    wrapperStyles={styles.row}
                    containerStyles={styles.rowContent}
                  />
                ))}
              </View>
            ))}
          </View>
        )}
      </DrilldownBody>
    </DrilldownScreenTemplate>
  );
}

/**
 * The lower style gives the classification button a top margin when there is no income, and so no
 * subtitle above it. A row takes up 54 points: 40 of height and 14 of margin.
 */
const styles = StyleSheet.create({
  classification: { flexDirection: 'row', justifyContent: 'center', marginBottom: Spacing.XS },
  lower: { marginTop: Spacing.XS },
  list: { marginTop: Spacing.M },
  day: { marginBottom: Spacing.XS },
  title: { marginBottom: Spacing.XS },
  row: { height: 40, marginBottom: 14 },
  rowContent: { padding: 0 },
  amount: { fontSize: 15, fontWeight: '400' },
});
