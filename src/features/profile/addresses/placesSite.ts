/** The service that completes addresses. */
export const placesSite = () => 'https://maps.googleapis.com/maps/api/place';
