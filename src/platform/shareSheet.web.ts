/*
 * Offers copying and e-mail in a panel of the page, where phones open their share sheet.
 */
import { choose } from './browserPanel.web';
import { clipboard } from './clipboard.web';
import type { ShareSheet } from './shareSheet';

export const shareSheet: ShareSheet = {
  async open({ message, url }) {
    // A link that the message already holds is not added a second time.
    const text = url && !message.includes(url) ? `${message}\n${url}` : message;
    const activityType = await choose('Share', text, {
      Copy: 'copy',
      'E-mail': 'mail',
      'Not now': undefined,
    });
    if (activityType === 'copy') await clipboard.write(text);
    if (activityType === 'mail') window.open(`mailto:?body=${encodeURIComponent(text)}`, '_self');
    // 'Not now' yields undefined and so counts as not shared.
    return activityType ? { shared: true, activityType } : { shared: false };
  },
};
