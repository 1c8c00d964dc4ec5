/*
 * Lets the user sort out a list of candidates by swiping or opening rows, then confirms the list
 * as a whole. The store is read once into local state; from then on removals and corrections
 * change that copy, and nothing is sent until the button is pressed. The edit screen receives the
 * two functions that change the copy as route parameters, so a swipe and the delete button over
 * there end in the same place. When there was nothing to show, the screen opens the bills flow
 * anew and leaves.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { getDateWithoutTime } from '@/features/assistant/chat/messageHelpers';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ListItem } from '@/ui/lists/ListItem';
import { SwipeableItem } from '@/ui/lists/SwipeableItem';
import { RemoveUnderlay } from '@/ui/lists/UnderlayDelete';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Currency } from '@/ui/text/Currency';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { getCurrentDate } from '@/utils/clock';
import { formatISODate, readDate, sortByDate } from '@/utils/dates';
import { useOnOpen } from '@/utils/hooks';
import type { BillCandidate } from '../billCandidates';
import { billScheduleMap } from '../billSchedules';
import { BillStage, billsCopy } from '../billsCopy';
import {
  confirmBillCandidates,
  openBills,
  selectBillCandidatesByNextPaymentExpected,
  selectIsLoading,
} from '../billsSlice';
import { BillIcon } from '../cards/BillIcon';
import { BillsHeader } from './BillsHeader';

const copy = billsCopy[BillStage.BILL_CANDIDATES];

/** Bills that were found. The user takes away what is none, and corrects the others. */
export default function BillCandidatesScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const isLoading = useAppSelector(selectIsLoading);
  const found = useAppSelector(selectBillCandidatesByNextPaymentExpected);
  // A refresh moves nothing under the user's finger.
  const [candidates, setCandidates] = useState(found);
  // Rejected candidates still count here. Taking away the last visible one therefore neither
  // closes the screen nor keeps the user from confirming.
  const isEmpty = candidates.length === 0;

  useLeaveUnless(!isEmpty);
  useOnOpen(() => {
    if (isEmpty) dispatch(openBills());
    else logEventDeprecated(AnalyticEvents.BILLS_HIGH_INTENT_CANDIDATES, { candidates });
  });

  // Both ways to remove a bill lead here; swiped tells them apart in the analytics.
  const remove = (bill: BillCandidate, swiped: boolean) => {
    logEventDeprecated(AnalyticEvents.BILL_CANDIDATE_DELETED, { bill, swiped });
    // The bill is marked and not dropped: the mark hides its row, and the confirmation request
    // still carries it as rejected. Only the id is used, so edits made before deleting on the
    // other screen don't reach the list.
    setCandidates(all => all.map(each => (each.id === bill.id ? { ...each, isRejected: true } : each)));
  };
  const correct = (bill: BillCandidate) => {
    logEventDeprecated(AnalyticEvents.BILL_CANDIDATE_UPDATED, { bill });
    // The updater gets the latest list. The edit screen holds this function from the render in
    // which it was opened, so a list captured back then could be out of date. The old version goes
    // out by id before the new one comes in, which keeps ids unique, and sorting again moves the
    // row if its date was changed.
    setCandidates(all =>
      sortByDate([...all.filter(({ id }) => id !== bill.id), bill], 'nextPaymentExpected'),
    );
  };
  const edit = (bill: BillCandidate) =>
    navigation.navigate(Routes.EditBillCandidateScreen, {
      bill,
      handleUpdateBillCandidate: correct,
      handleDeleteBillCandidate: remove,
      ...sideways,
    });

  return (
    <ScreenTemplate
      hasCloseButton
      contentContainerStyle={styles.content}
      FixedFooter={
        <Button
          label={copy.BUTTON}
          isLoading={isLoading}
          onPress={() => dispatch(confirmBillCandidates.request(candidates))}
        />
      }
    >
      <BillsHeader title={copy.HEADER} subtitle={copy.SUBHEADER} />
      <View>
        {candidates.map((bill, index) => (
          <SwipeableItem
            key={bill.id}
            Underlay={RemoveUnderlay}
            overshootRight={false}
            demoGesture={index === 0}
            isHidden={bill.isRejected}
            onRightWillOpen={() => remove(bill, true)}
            onPress={() => edit(bill)}
          >
            <BillCandidateListItem bill={bill} />
          </SwipeableItem>
        ))}
      </View>
    </ScreenTemplate>
  );
}

function BillCandidateListItem({ bill }: { bill: BillCandidate }) {
  const { icon, description, schedule, nextPaymentExpected, nextAmountExpected } = bill;
  // Both sides are dates as text in the same format, so equal text means the same calendar day,
  // whatever the time is now.
  const isDueToday = nextPaymentExpected === formatISODate(getCurrentDate());
  // The date is shown in either case; only the words before it differ. A schedule without a label
  // in billScheduleMap leaves just this due text in the row.
  const due =
    (isDueToday ? copy.DUE : copy.DUE_ON) + getDateWithoutTime(readDate(nextPaymentExpected), 'D MMMM');
  return (
    <ListItem
      Avatar={<BillIcon icon={icon} />}
      Left={
        <View>
          <Text numberOfLines={1}>{description}</Text>
          <Text numberOfLines={1} size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
            {(billScheduleMap[schedule] ?? '') + due}
          </Text>
        </View>
      }
      Right={<Currency isSplitStyle amount={nextAmountExpected} size={15} />}
      wrapperStyles={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: Spacing.S, gap: Spacing.M },
  row: { height: 64, backgroundColor: rebrandColors.white },
});
