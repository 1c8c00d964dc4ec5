import { StyleSheet } from 'react-native';
import { IncomeHeader } from '@/features/money/income/IncomeHeader';
import { Spacing } from '@/ui/tokens/spacing';

export const BillsHeader = (props: { title: string; subtitle: string }) => (
  <IncomeHeader {...props} uppercase subtitleSize={15} style={styles.header} />
);

// The rows below go from edge to edge.
const styles = StyleSheet.create({ header: { paddingHorizontal: Spacing.S } });
