import { buildConfig } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import { getState, hasStore } from './store';

/** Where requests go. Staff can switch servers at run time, but never in a production build. */
export const getBaseURL = () =>
  buildConfig.ENV === ENVIRONMENT.PRODUCTION || !hasStore()
    ? buildConfig.BASE_API_URL
    : getState().shared.baseURL || buildConfig.BASE_API_URL;
