/*
 * Finds the apps that can take a picture, makes a PNG of a view and hands the file's address to
 * one of them or to the phone's sheet. On iOS an app is looked up by its URL scheme, elsewhere by
 * its package name, so findApps picks one of two tables. Both kits are loaded inside functions, so
 * importing this module loads neither.
 */
import { Linking, Platform } from 'react-native';
import { buildConfig } from '@/config/buildConfig';
import type { PictureSharing, SharingApp } from './pictureSharing';

type Kit = typeof import('react-native-share');
const kit = (): Kit['default'] => (require('react-native-share') as Kit).default;
const camera = (): typeof import('react-native-view-shot') => require('react-native-view-shot');

const schemes: [SharingApp, string][] = [
  ['instagram', 'instagram://'],
  ['facebook', 'fb://'],
  ['mail', 'mailto://'],
];
const packages: [SharingApp, string][] = [
  ['instagram', 'com.instagram.android'],
  ['facebook', 'com.facebook.katana'],
  ['gmail', 'com.google.android.gm'],
];

const isThere = async (address: string) =>
  Platform.OS === 'ios' ? Linking.canOpenURL(address) : (await kit().isPackageInstalled(address)).isInstalled;

export const pictureSharing: PictureSharing = {
  async findApps() {
    const apps = await Promise.all(
      (Platform.OS === 'ios' ? schemes : packages).map(async ([app, address]) => {
        // Instagram takes stories only from apps that it knows.
        if (app === 'instagram' && !buildConfig.INSTAGRAM_APP_ID) return [];
        // A check that fails counts as an app that isn't there, so one failure can't reject the
        // whole list. Empty arrays vanish in flat: [['instagram'], [], ['mail']] gives
        // ['instagram', 'mail'].
        return (await isThere(address).catch(() => false)) ? [app] : [];
      }),
    );
    return apps.flat();
  },
  capture: view => camera().captureRef(view, { format: 'png', quality: 0.7, result: 'tmpfile' }),
  async toStory(picture, { title, topColor, bottomColor, link }) {
    await kit().shareSingle({
      social: kit().Social.INSTAGRAM_STORIES as never,
      appId: buildConfig.INSTAGRAM_APP_ID,
      title,
      stickerImage: picture,
      backgroundTopColor: topColor,
      backgroundBottomColor: bottomColor,
      attributionURL: link,
    });
  },
  async toFacebook(url) {
    await kit().shareSingle({ social: kit().Social.FACEBOOK as never, url });
  },
  async toMail(url) {
    await kit().shareSingle({ social: kit().Social.EMAIL as never, url, message: '' });
  },
  async toAny(url) {
    // With failOnCancel off, closing the sheet answers success as false instead of rejecting. An
    // empty message leaves activityType out.
    const { success, message } = await kit().open({ url, failOnCancel: false });
    return { shared: success, ...(message && { activityType: message }) };
  },
};
