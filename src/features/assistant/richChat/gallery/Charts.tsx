/*
 * Shows the rich chat's charts in the gallery with fixed sample data. The days feed the bar chart,
 * the spends and dates feed the two forms of the stacked chart, and the conveyor belts get a
 * picture each. One Provider with a store made here surrounds them, so what they select comes from
 * that store's two slices. Each group sits in a Replay, which mounts its charts afresh on request.
 */
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { reducer as transactions } from '@/features/money/transactions/state/reducer';
import { sharedReducer } from '@/state/shared/reducer';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { BarChart } from '../charts/BarChart';
import { ConveyorBelt } from '../charts/ConveyorBelt';
import { StackedBarChart } from '../charts/StackedBarChart';
import { IconTypes } from '../flow/richChatFlow';
import { Replay } from './Replay';

/**
 * The index of a letter picks its amount, so both lists must stay equally long: the W, at index 2,
 * gets 0.
 */
const days = ['M', 'T', 'W', 'T', 'F', 'S', 'S'].map((xAxisLabel, day) => ({
  xAxisLabel,
  yAxisValue: [12, 8.5, 0, 21, 44, 63, 30][day]!,
}));
/**
 * Amounts come as texts and as a number, the two forms that Amount allows.
 */
const spends = [
  { name: 'Drip Drop Coffee', amount: '84.20' },
  { name: 'Velvet Otter', amount: '61' },
  { name: 'Hopalong', amount: 9.5 },
];
/**
 * The days are out of order, span the end of a month and include an amount of 0.
 */
const dates = [
  { iconValue: '2027-03-05', amount: 210.4 },
  { iconValue: '2027-02-27', amount: 180 },
  { iconValue: '2027-03-08', amount: 0 },
];

/** Shops without a logo have the face of a category. */
const store = createStore(combineReducers({ shared: sharedReducer, transactions }));

export default () => (
  <Provider store={store}>
    <Replay name="BarChart" note="With an average, and without">
      <View style={styles.ground}>
        <BarChart bars={days} averageValue={25} averageLabel="£25 a day" />
      </View>
      <View style={styles.ground}>
        <BarChart bars={days.slice(0, 3)} />
      </View>
    </Replay>
    <Replay name="StackedBarChart" note="By merchant, by day">
      <View style={styles.ground}>
        <StackedBarChart merchantSpend={spends} iconType={IconTypes.MERCHANT_SPEND} />
      </View>
      <View style={styles.ground}>
        <StackedBarChart items={dates} iconType={IconTypes.SPENDING_BY_DATE} image={ImageName.TROWEL} />
      </View>
    </Replay>
    <Replay name="ConveyorBelt" note="Pictures, and eyes that look around">
      <ConveyorBelt image={ImageName.BURGER} />
      <ConveyorBelt image={ImageName.EYE} />
    </Replay>
  </Provider>
);

const styles = StyleSheet.create({
  ground: {
    marginBottom: 12,
    padding: 16,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: rebrandColors.naughtyNavy,
  },
});
