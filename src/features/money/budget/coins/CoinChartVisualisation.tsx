import { StyleSheet, View } from 'react-native';
import { memoHelper } from '@/utils/memoHelper';
import { getAttributes, getIndividualCoins } from '../budgetHelpers';
import type { Budget } from '../budgetRecords';
import { COIN_GRAPH_HEIGHT, COIN_STACK_GAP } from '../budgetVisualConstants';
import { CoinStack } from './CoinStack';

/** What a chart is drawn from: a budget has it all. */
export type CoinChart = Pick<
  Budget,
  'id' | 'moneyIn' | 'moneyInTotal' | 'moneyOut' | 'moneyOutTotal' | 'targetAmount'
>;

type Props = CoinChart & {
  /** The coins drop in; without it they wait out of sight. */
  startAnimation?: boolean;
  /** The coins are there at once. */
  skipAnimation?: boolean;
  /** A stack is full to the top. */
  onComplete?: () => void;
  testID?: string;
};

/** A budget as two stacks of coins: what came in, and what went out. */
export const CoinChartVisualisation = memoHelper(function CoinChartVisualisation(props: Props) {
  const { startAnimation = false, skipAnimation = false, onComplete, testID } = props;
  const { inSegments, outSegments } = getAttributes(props);
  const motion = { startAnimation, skipAnimation, onComplete };
  return (
    <View aria-hidden testID={testID} style={styles.graph}>
      <View style={[styles.column, styles.left]}>
        <CoinStack coins={getIndividualCoins(inSegments)} {...motion} />
      </View>
      <View style={[styles.column, styles.right]}>
        <CoinStack coins={getIndividualCoins(outSegments)} {...motion} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  graph: { height: COIN_GRAPH_HEIGHT, flexDirection: 'row' },
  column: { flex: 1 },
  left: { alignItems: 'flex-end', paddingRight: COIN_STACK_GAP },
  right: { alignItems: 'flex-start', paddingLeft: COIN_STACK_GAP },
});
