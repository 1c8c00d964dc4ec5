/*
 * Shows the whole history of advances, grouped under month headings. Opening the screen dispatches
 * the request for the history, the answer reaches the screen through the store, and the months are
 * worked out again from it on each render. A history already in the store is drawn without waiting
 * for the new answer.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Fetched } from '@/ui/notices/Fetched';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { formatDate, MONTH_YEAR_FORMAT } from '@/utils/dates';
import { useOnOpen } from '@/utils/hooks';
import { groupItems } from '@/utils/lists';
import { getSalaryAdvanceHistory } from '../salaryAdvanceActions';
import { selectSalaryAdvanceHistory } from '../salaryAdvanceSlice';
import { tabCopy } from '../tabCopy';
import { HistoryItem } from './HistoryItem';

/**
 * Built once, outside the component, so that the request dispatched on opening is the same object
 * that Fetched is given below.
 */
const requests = [getSalaryAdvanceHistory.request()];

/** Every advance so far, month by month. */
export default function SalaryAdvanceHistoryModal() {
  const dispatch = useAppDispatch();
  const history = useAppSelector(state => selectSalaryAdvanceHistory(state));
  // The formatted month is the key: advances whose createdAt gives the same text share a heading.
  // Nothing here sorts the months or the rows.
  const months = groupItems(history, ({ createdAt }) => formatDate(createdAt, MONTH_YEAR_FORMAT));
  useOnOpen(() => {
    for (const request of requests) dispatch(request);
  });
  // An empty history may just not have been answered yet, so the text for it goes through Fetched.
  return (
    <ScreenTemplate hasCloseButton title={tabCopy.HISTORY} contentContainerStyle={styles.months}>
      {history.length === 0 && (
        <Fetched requests={requests} empty={<Text centered>{tabCopy.NO_HISTORY}</Text>} />
      )}
      {Object.entries(months).map(([month, loans]) => (
        <View key={month}>
          <Text size={TextSize.CALLOUT} color={rebrandColors.textSubdued} style={styles.month}>
            {month}
          </Text>
          <View style={styles.rows}>
            {loans.map(loan => (
              <HistoryItem key={loan.id} noBorder data={loan} />
            ))}
          </View>
        </View>
      ))}
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  months: { gap: Spacing.M, padding: Spacing.S },
  month: { marginBottom: Spacing.XXS },
  rows: { borderRadius: Radii.L, overflow: 'hidden' },
});
