/*
 * Gives a browser what a phone's review prompt and store page give: a panel of stars, and the page
 * of the matching store in a new window. The choice made in the panel is not passed on.
 */
import { choose } from './browserPanel.web';
import { deviceInfo } from './deviceInfo.web';
import type { StoreReview } from './storeReview';

export const storeReview: StoreReview = {
  async requestInApp() {
    // Builds `{ '★★★★★': 5, … '★': 1 }`; string keys keep their order, so five stars come first.
    const stars = Object.fromEntries([5, 4, 3, 2, 1].map(count => ['★'.repeat(count), count]));
    // Like a phone, it does not tell what the user chose.
    choose('Enjoying Fenu?', 'Tap a star to rate it on the store.', { ...stars, 'Not now': 0 });
    return true;
  },

  async openStorePage({ appleAppId, googlePackageName }) {
    const id = deviceInfo.os === 'ios' ? appleAppId : googlePackageName;
    const address =
      deviceInfo.os === 'ios'
        ? `https://apps.apple.com/app/id${id}?action=write-review`
        : `https://play.google.com/store/apps/details?id=${id}`;
    // An empty id opens nothing and gives false; so does a window that the browser blocks, because
    // `window.open` then returns null.
    return Boolean(id && window.open(address));
  },
};
