import { getBaseURL } from '@/state/baseUrl';

/** The service lets no browser ask it: the local backend has some addresses of its own. */
export const placesSite = () => `${getBaseURL()}/_backend/places`;
