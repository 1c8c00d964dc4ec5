import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import { useAppSelector } from '@/state/hooks';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage } from '../budgetEnums';
import { selectMoneyOutDue } from '../budgetSelectors';

const copy = budgetCopy[BudgetStage.TARGET_SETTING];

/** Frames a `TargetSetter`, and says which bills its number includes. */
export function TargetSetterCard({ children }: { children: ReactNode }) {
  const symbol = useAppSelector(selectUserCurrencySymbol);
  const bills = useAppSelector(selectMoneyOutDue) ?? 0;
  return (
    <View style={styles.card}>
      <Text size={TextSize.BODY} color={rebrandColors.blackTint1}>
        {copy.INCLUDING_BILLS(symbol, bills)}
      </Text>
      <Header size={TextSize.SMALL_TITLE} weight={HeaderWeight.BOLD} style={styles.title}>
        {copy.ONLY_SPEND}
      </Header>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: 244,
    alignItems: 'center',
    paddingVertical: 24,
    borderRadius: 20,
    backgroundColor: rebrandColors.trustyBlue,
  },
  title: { marginTop: 12, marginBottom: 24 },
});
