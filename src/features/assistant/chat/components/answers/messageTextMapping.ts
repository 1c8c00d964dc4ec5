const SHRUG = '🤷‍♀️';

/** A question's last word is its emoji: "Do you tip? 💸" */
export function getMessageTextMapping(text?: string | null) {
  if (!text) return { emoji: SHRUG, text: '' };
  const end = text.lastIndexOf(' ');
  return { emoji: text.slice(end + 1) || SHRUG, text: text.slice(0, Math.max(end, 0)) };
}
