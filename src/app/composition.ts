import type { ApiGroup } from '@/api/apiGroups';
import { features } from '@/features';
import type { Feature, SliceModule, Worker } from '@/navigation/feature';
import { fetchesReducer } from '@/state/fetches';
import { sharedReducer } from '@/state/shared/reducer';
import { initialState, keptFields, secretFields } from '@/state/shared/sharedState';
import { type SliceKey, storageKeys } from '@/state/storageKeys';
import { getKeys } from '@/utils/lists';
import { core } from './coreFeature';

const sharedSlice: SliceModule = {
  reducer: sharedReducer,
  initialState,
  persist: { whitelist: [...keptFields, ...secretFields], secrets: secretFields },
};

const emptySlice: SliceModule = { reducer: (state = {}) => state, initialState: {} };

export const allFeatures: Feature[] = [core, ...features];
const joined = <Key extends 'slices' | 'workers' | 'api'>(key: Key): NonNullable<Feature[Key]> =>
  Object.assign({}, ...allFeatures.map(feature => feature[key]));

const given = {
  ...joined('slices'),
  shared: sharedSlice,
  fetches: { reducer: fetchesReducer, initialState: {} },
};
const sliceKeys = getKeys(storageKeys);

/** A slice whose feature does not exist yet holds an empty record. */
export const slices = sliceKeys.map((key): [SliceKey, SliceModule] => [key, given[key] ?? emptySlice]);

/** Every slice's root worker, in order. The shared slice's own, the start-up, is started after all of them. */
export const sagas: Worker[] = (() => {
  const { finStrength, flowLogs, flowTrackingEvents } = joined('workers');
  // Workers without a state have their places before these slices.
  const before: Partial<Record<SliceKey, Worker>> = {
    creditBuilderCard: finStrength,
    insights: flowLogs,
    paymentMethods: flowTrackingEvents,
  };
  return slices.flatMap(([key, { sagas: own }]) => [before[key], own].filter(worker => worker !== undefined));
})();

/** The root workers that come after the first screen. */
export const lateSagas = slices.flatMap(([, { lateSagas: own }]) => own ?? []);

/** Every endpoint group of the app, by its key. */
export const fenuApi = joined('api') as Partial<Record<ApiGroup, Record<string, (...args: any[]) => any>>>;
