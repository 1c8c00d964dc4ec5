/*
 * Offers the local backend's outbox and two webmail sites, and runs what was chosen. The choice
 * yields a function, which `openChooser` then calls; for the outbox it fetches the messages and
 * shows them in a second panel, whose links go on to `followLink`.
 */
import { buildConfig } from '@/config/buildConfig';
import { followLink } from './attribution.web';
import { choose, element, openPanel } from './browserPanel.web';
import type { EmailApps } from './emailApps';

type Message = { to: string; text: string; link?: string };

/** What the local backend has sent, the newest first. */
async function openLocalInbox() {
  const response = await fetch(`${buildConfig.BASE_API_URL}/_backend/outbox`, { credentials: 'omit' });
  // A bad status rejects, and so reaches whoever called `openChooser`.
  if (!response.ok) throw new Error(`The local inbox answers with ${response.status}`);
  const messages: Message[] = await response.json();

  const choice = openPanel<string>('Inbox', close => [
    ...(messages.length
      ? messages
          .reverse()
          .flatMap(({ to, text, link }) => [
            element('p', { className: 'theirs' }, `To ${to}\n${text}`),
            ...(link ? [element('button', { onclick: () => close(link) }, 'Open the link')] : []),
          ])
      : [element('p', {}, 'No messages yet.')]),
    element('button', { onclick: () => close() }, 'Close'),
  ]);
  // Not awaited: `openLocalInbox` settles once the panel is up, not when it closes. Closing
  // without a link leaves nothing to follow.
  choice.then(link => link && followLink(link));
}

export const emailApps: EmailApps = {
  async openChooser(title) {
    const open = await choose(title, '', {
      'Inbox of the local backend': openLocalInbox,
      Gmail: () => window.open('https://mail.google.com'),
      Outlook: () => window.open('https://outlook.live.com'),
      Cancel: () => {},
    });
    await open?.();
  },
};
