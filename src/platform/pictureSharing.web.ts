/*
 * Shows the captured picture in a panel with a link that saves it, whichever way of sharing was
 * chosen. The three app targets drop the answer, and toAny alone reports whether the picture was
 * saved.
 */
import { toPng } from 'html-to-image';
import { element, openPanel } from './browserPanel.web';
import { deviceInfo } from './deviceInfo.web';
import type { PictureSharing } from './pictureSharing';

/** A browser hands pictures to nobody, but can save them. */
const show = async (picture: string, title: string) => {
  // The timer lets the click's own action, the download, begin before the panel closes. The other
  // button closes with no value, which counts as not saved.
  const isSaved = await openPanel<boolean>(title, close => [
    element('img', {
      src: picture,
      alt: '',
      style: 'display:block;max-width:100%;max-height:50vh;margin:auto' as never,
    }),
    element(
      'a',
      { href: picture, download: 'fenu.png', onclick: () => setTimeout(() => close(true)) },
      'Save the picture',
    ),
    element('button', { onclick: () => close() }, 'Not now'),
  ]);
  return Boolean(isSaved);
};

/** It passes for a phone that has all of the apps. */
export const pictureSharing: PictureSharing = {
  findApps: async () => ['instagram', 'facebook', deviceInfo.os === 'ios' ? 'mail' : 'gmail'],
  // At a ratio of 2, a view of 300 by 200 gives a PNG of 600 by 400.
  capture: view => toPng(view.current as unknown as HTMLElement, { pixelRatio: 2 }),
  toStory: async picture => void (await show(picture, 'Your story')),
  toFacebook: async picture => void (await show(picture, 'Your post')),
  toMail: async picture => void (await show(picture, 'Your e-mail')),
  async toAny(picture) {
    const shared = await show(picture, 'Share');
    return { shared, ...(shared && { activityType: 'save' }) };
  },
};
