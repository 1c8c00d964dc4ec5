/*
 * Shows the newest advances from the store as a short list under a heading, with a button to the
 * full history once the list is long enough. It only reads the store and asks the backend for
 * nothing, so the rows depend on a history that was loaded elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { createDeepEqualSelector } from '@/state/selectors';
import { SecondaryButton } from '@/ui/buttons/Button';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';
import { selectSalaryAdvanceHistory } from '../salaryAdvanceSlice';
import { tabCopy } from '../tabCopy';
import { HistoryItem } from './HistoryItem';

/** The same list while the advances in it are the same. */
const selectNewest = createDeepEqualSelector([selectSalaryAdvanceHistory], newest => newest.slice());

/** The latest advances, and the way to all of them. */
export function SalaryAdvanceHistory({ maxRows }: { maxRows: number }) {
  const navigation = useStackNavigation();
  // The limit goes to the selector together with the state, and the deep comparison keeps an equal
  // list from causing a render.
  const loans = useAppSelector(state => selectNewest(state, maxRows));
  // With maxRows 3, three advances bring up the button and two don't; exactly three show it even
  // if there is no fourth.
  return (
    <View testID={TestIds.SALARY_ADVANCE_HISTORY}>
      <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.HEADLINE} style={styles.heading}>
        {tabCopy.HISTORY}
      </Header>
      <View style={styles.rows}>
        {loans.map((loan, index) => (
          <HistoryItem key={loan.id} data={loan} isFirst={index === 0} />
        ))}
        {loans.length >= maxRows && (
          <SecondaryButton
            label={tabCopy.SHOW_ALL}
            onPress={() => navigation.navigate(Routes.SalaryAdvanceHistoryModal)}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The hidden overflow cuts the rows off at the rounded corners.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: Spacing.XS },
  rows: { borderRadius: Radii.L, overflow: 'hidden', backgroundColor: rebrandColors.white },
});
