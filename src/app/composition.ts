import { features } from '@/features';
import type { Feature, SliceModule, Worker } from '@/navigation/feature';
import * as sharedActions from '@/state/shared/actions';
import { sharedReducer } from '@/state/shared/reducer';
import { initialState, keptFields, secretFields } from '@/state/shared/sharedState';
import { core } from './coreFeature';

/** The store's keys, in their fixed order. A slice whose feature does not exist yet holds an empty record. */
const sliceKeys = [
  'shared',
  'chat',
  'webview',
  'referral',
  'toasts',
  'snackbars',
  'accounts',
  'addresses',
  'transactions',
  'discover',
  'registration',
  'rewards',
  'wallet',
  'savings',
  'fenuStories',
  'creditScore',
  'salaryAdvance',
  'awards',
  'smartBudget',
  'budget',
  'subscription',
  'bankConnect',
  'pawGate',
  'bills',
  'creditBuilderCard',
  'income',
  'user',
  'verification',
  'device',
  'registrationFlow',
  'tutorial',
  'insights',
  'paymentMethods',
  'notificationsCenter',
  'directDeposits',
  'authentication',
  'toneOfVoice',
  'receipts',
  'kyc',
  'screenTemplates',
] as const;

/** Workers without a state start among the slices' workers, each before the one named here. */
const workersWithoutState: Record<string, string> = {
  finStrength: 'creditBuilderCard',
  flowLogs: 'insights',
  flowTrackingEvents: 'paymentMethods',
};

const sharedSlice: SliceModule = {
  actions: sharedActions,
  reducer: sharedReducer,
  initialState,
  persist: { key: 'shared', whitelist: [...keptFields, ...secretFields], secrets: secretFields },
};

const emptySlice: SliceModule = { actions: {}, reducer: (state = {}) => state, initialState: {} };

export const allFeatures: Feature[] = [core, ...features];
const joined = <Key extends 'slices' | 'workers' | 'api'>(key: Key): NonNullable<Feature[Key]> =>
  Object.assign({}, ...allFeatures.map(feature => feature[key]));

const given: Record<string, SliceModule> = { shared: sharedSlice, ...joined('slices') };

export const slices = Object.fromEntries(sliceKeys.map(key => [key, given[key] ?? emptySlice]));

/** Every slice's root worker, in order. The shared slice's own, the start-up, is started after all of them. */
export const sagas: [name: string, worker: Worker][] = (() => {
  const withoutState = joined('workers');
  return sliceKeys.flatMap(key => {
    const before = Object.keys(withoutState).filter(name => workersWithoutState[name] === key);
    const own = slices[key]?.sagas;
    return [
      ...before.map((name): [string, Worker] => [name, withoutState[name]!]),
      ...(own ? [[key, own] as [string, Worker]] : []),
    ];
  });
})();

/** Every endpoint group of the app, by its key. */
export const fenuApi = joined('api') as Record<string, Record<string, (...args: any[]) => Promise<any>>>;
