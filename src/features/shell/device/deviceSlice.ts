/*
 * Keeps the advertising attributions of the installation and tells whether an advert for a feature
 * was seen. A request action fetches them, the success action puts them in the state, and that
 * same action is also logged to analytics. selectHasSeenAd joins them with what the user slice
 * knows.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { fetching } from '@/api/settle';
import { type AdFeature, FEATURE_AD_CAMPAIGN_IDENTIFIERS } from '@/config/enumerations';
import type { Attribution } from '@/features/profile/user/userApi';
import { selectAdCampaignName, userHasSeenAd } from '@/features/profile/user/userSlice';
import type { SliceModule } from '@/navigation/feature';
import { asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { takeEvery } from '@/state/workers';
import { deviceApi } from './deviceApi';

type DeviceState = { attributions: Attribution[] };

/**
 * Makes state.device known to the type of the whole state. The key has to be the one under which
 * the feature registers the slice.
 */
declare module '@/state/rootState' {
  interface RootState {
    device: DeviceState;
  }
}

export const getDeviceAttributions = asyncAction<undefined, Attribution[]>()(
  'GET_DEVICE_ATTRIBUTIONS_REQUEST',
  'GET_DEVICE_ATTRIBUTIONS_SUCCESS',
  'GET_DEVICE_ATTRIBUTIONS_FAILURE',
);

/**
 * With an empty list deviceHasSeenAd is false for every feature until the first answer arrives.
 */
const initialState: DeviceState = { attributions: [] };

// The adverts belong to the installation, whoever signs in on it.
const reducer = createReducer(
  initialState,
  on => {
    // Replaces the whole list, so fetching twice doesn't double the attributions.
    on.addCase(getDeviceAttributions.success, (_, { payload }) => ({ attributions: payload }));
  },
  { onLogOut: 'keep', onUserChange: 'keep' },
);

const deviceHasSeenAd = (state: RootState, adFeature: AdFeature) =>
  state.device.attributions.some(attribution => attribution.adFeature === adFeature);

/** Whether the person on this device has seen an advert for the feature, also before anybody signs in. */
export const selectHasSeenAd = (state: RootState, adFeature: AdFeature) =>
  userHasSeenAd(state, adFeature) ||
  deviceHasSeenAd(state, adFeature) ||
  Boolean(selectAdCampaignName(state)?.includes(FEATURE_AD_CAMPAIGN_IDENTIFIERS[adFeature]));

function logAttributions({ payload: data }: ReturnType<typeof getDeviceAttributions.success>) {
  logEventDeprecated(AnalyticEvents.RECEIVED_USER_ATTRIBUTION, { data });
}

export const deviceSlice = {
  reducer,
  *sagas() {
    yield* takeEvery(
      getDeviceAttributions.request,
      fetching(deviceApi.attributions, getDeviceAttributions.success),
    );
    yield* takeEvery(getDeviceAttributions.success, logAttributions);
  },
  initialState,
  persist: {},
} satisfies SliceModule<DeviceState>;
