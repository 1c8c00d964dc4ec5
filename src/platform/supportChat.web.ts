/*
 * Plays a support chat in a browser panel without any service behind it. `conversation` lives in
 * the module, so closing and reopening the panel shows the same lines until logout replaces them
 * with the greeting alone.
 */
import { element, openPanel } from './browserPanel.web';
import type { SupportChat } from './supportChat';

type Line = { author: 'mine' | 'theirs'; text: string };

const greeting: Line = { author: 'theirs', text: 'Hi there 👋 How can we help?' };
const receipt: Line = { author: 'theirs', text: 'Thanks! Someone from the team will get back to you here.' };

let conversation = [greeting];

/**
 * Draws the whole conversation on opening; later lines are appended by `send`. `compose` passes
 * its text as the draft, which the user still has to send.
 */
function open(draft = '') {
  openPanel('Support', close => {
    const toElement = ({ author, text }: Line) => element('p', { className: author }, text);
    const lines = element('div', { ariaLive: 'polite' }, ...conversation.map(toElement));
    const field = element('textarea', { value: draft, rows: 3, ariaLabel: 'Your message' });
    const send = () => {
      const text = field.value.trim();
      // Spaces alone count as nothing to send.
      if (!text) return;
      const added: Line[] = [{ author: 'mine', text }, receipt];
      // Kept in the module for the next opening, while the `append` below shows the same lines in
      // the panel that is open now.
      conversation.push(...added);
      lines.append(...added.map(toElement));
      field.value = '';
    };
    return [
      lines,
      field,
      element('button', { onclick: send }, 'Send'),
      element('button', { onclick: () => close() }, 'Close'),
    ];
  });
}

const forget = async () => {
  // A new array, so lines pushed to the old one are gone; a panel already on screen keeps what it
  // shows.
  conversation = [greeting];
};

export const supportChat: SupportChat = {
  present: async () => open(),
  compose: async firstMessage => open(firstMessage),
  loginUnidentified: async () => {},
  loginIdentified: async () => true,
  setUserHash: async () => {},
  logout: forget,
};
