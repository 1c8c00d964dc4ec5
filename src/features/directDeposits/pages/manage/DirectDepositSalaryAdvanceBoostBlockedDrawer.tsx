/*
 * Tells the user in a drawer that an advance is blocked by the coming pay date, and offers a
 * button to the spend screen. The date comes from the stored deposit details, and the text has a
 * second wording for when there is none.
 */
import { StyleSheet } from 'react-native';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { selectDirectDepositDetails } from '@/features/directDeposits/state/directDepositSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, TRANSACTION_DATE_FORMAT } from '@/utils/dates';

const copy = directDepositScreensCopy.DirectDepositSalaryAdvanceBoostBlockedDrawer;

/** The next pay comes too soon to repay an advance from it. */
export default function DirectDepositSalaryAdvanceBoostBlockedDrawer({ navigation }: ScreenProps) {
  const finish = useFinishDrawer();
  // The bottom inset is added to the normal spacing, so an inset of 34 puts the button that much
  // higher and an inset of 0 leaves the plain spacing.
  const { bottom } = useSafeArea();
  // May be empty, so it is checked before formatDate is called and the sentence without a date is
  // used instead.
  const { nextPayDate } = useAppSelector(selectDirectDepositDetails);
  return (
    <DrawerWrapper
      maxHeight={340}
      onClose={finish}
      contentStyle={[styles.content, { paddingBottom: bottom + Spacing.S }]}
    >
      <Header centered size={TextSize.LARGE_TITLE} weight={HeaderWeight.BOLD}>
        {copy.HEADER}
      </Header>
      <Text centered size={TextSize.BODY} lineHeight={22}>
        {nextPayDate ? copy.TEXT(formatDate(nextPayDate, TRANSACTION_DATE_FORMAT)) : copy.TEXT_WITHOUT_DATE}
      </Text>
      <Button label={copy.BUTTON} onPress={() => navigation.navigate(Routes.SpendScreen)} />
    </DrawerWrapper>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.S } });
