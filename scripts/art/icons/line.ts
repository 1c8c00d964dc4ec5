/*
 * Gives the path data of each line icon, keyed by the names in LineIconName. An entry comes from a
 * Tabler file, is written out by hand, or joins a base outline with a mark by putting the two
 * strings together. Joining works because each part written here begins with a capital M, which
 * sets an absolute position; a part with a small m would shift by wherever the one before it
 * ended. The Tabler files are read while this module loads, so a wrong name or a missing package
 * throws at import, before the build script has cleared its output folder.
 */
import { readFileSync } from 'node:fs';
import type { LineIconName } from '../../../src/ui/icons/LineIconName';

/**
 * Resolves to scripts/art/node_modules, wherever the command is started, so the packages must be
 * installed in scripts/art first. From each file only the `d` attributes are taken and joined: a
 * circle or line element would be lost, and so are stroke width and caps, which whoever draws the
 * path has to supply. The frame is recognised by its exact text, so a frame written differently
 * would end up in the icon.
 */
const folder = new URL('../node_modules/@tabler/icons/icons/outline/', import.meta.url);

/** The paths of a Tabler icon, without the empty frame that each begins with. */
const tabler = (name: string) =>
  [...readFileSync(new URL(`${name}.svg`, folder), 'utf8').matchAll(/ d="([^"]*)"/g)]
    .map(([, d]) => d!)
    .filter(d => d !== 'M0 0h24v24H0z')
    .join('');

// Marks in the lower right corner, where Tabler has them too; the object leaves that corner free.
const mark = {
  add: 'M16 19h6M19 16v6',
  remove: 'M16 19h6',
  success: 'M15 19l2 2l4-4',
  failure: 'M22 22l-5-5M17 22l5-5',
  warning: 'M19 16v3M19 22v.01',
  question: 'M19 22v.01M19 19a2.003 2.003 0 0 0 .914-3.782a1.980 1.980 0 0 0-2.414.483',
  edit: 'M18.420 15.610a2.100 2.100 0 0 1 2.970 2.970l-3.390 3.420h-3v-3z',
};

/**
 * The outline is left open at the lower right: the bottom edge starts at x 12, and the right edge
 * stops at y 8 + 4.5 = 12.5. The marks take up about 15 to 22 in both directions, so a longer edge
 * would run into them. The h.01 is a line with almost no length, which shows as a dot only when
 * drawn with round caps.
 */
const card = 'M12 19H6a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v4.500M3 10h18M7 15h.01M11 15h1';
/**
 * Leaves the same corner free: the ground line ends at x 3 + 9.5 = 12.5 and the right wall at y
 * 12.5. The third pillar is cut to end at y 15, where the other two reach 17, since the plus
 * begins at y 16 right below it. Only the variants with a mark use this outline; the plain BANK is
 * Tabler's.
 */
const bank = 'M3 21h9.500M3 10h18M5 6l7-3l7 3M4 10v11M20 10v2.500M8 14v3M12 14v3M16 14v1';
/**
 * Here the gap is at the upper right. The line starts at 13.5, 4.3 on top of the bell, runs down
 * the left side and along the bottom, and stops on the right side at 18, 11.5. The dot sits in
 * that gap, centred on 18.5, 5.5, so moving it or lengthening either end of the line would make
 * them touch.
 */
const bellWithDot =
  'M13.500 4.300A2 2 0 0 0 10 5a7 7 0 0 0-4 6v3a4 4 0 0 1-2 3h16a4 4 0 0 1-2-3v-2.500M9 17v1a3 3 0 0 0 6 0v-1';
// A ring so small that its line fills it.
const dot = 'M17.600 5.500a.9.9 0 1 0 1.800 0a.9.9 0 1 0-1.800 0';

/** What each icon is made of: one path on a grid of 24, drawn with one line. */
export const lineIcons: Record<keyof typeof LineIconName, string> = {
  ARROW: tabler('arrow-down'),
  BANK: tabler('building-bank'),
  BANK_ADD: bank + mark.add,
  BANK_REMOVE: bank + mark.remove,
  BAR_CHART_ONE: tabler('chart-bar'),
  BAR_CHART_THREE: 'M4 20h16M6.500 16v-3M12 16V5M17.500 16V9',
  BAR_CHART_TWO:
    'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2M8 17v-4M12 17V7M16 17v-7',
  BUDGET: tabler('chart-pie'),
  CALENDER_ADD: tabler('calendar-plus'),
  CALENDER: tabler('calendar'),
  CALENDER_REMOVE: tabler('calendar-minus'),
  CALENDER_SUCCESS: tabler('calendar-check'),
  CALENDER_WARNING: `M12 21H6a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v5.500M16 3v4M8 3v4M4 11h16${mark.warning}`,
  CARD: tabler('credit-card'),
  CARD_ADD: card + mark.add,
  CARD_EDIT: card + mark.edit,
  CARD_QUESTION: card + mark.question,
  CARD_REMOVE: card + mark.remove,
  CARD_SUCCESS: card + mark.success,
  CARD_UNSUCCESSFUL: card + mark.failure,
  CARD_WARNING: card + mark.warning,
  CHAT_BUBBLE_FENU:
    'M9 4h6a6 6 0 0 1 6 6v4a6 6 0 0 1-6 6H3V10a6 6 0 0 1 6-6M9.500 10h.01M14.500 10h.01M9 14a4 4 0 0 0 6 0',
  CHAT_BUBBLE_CONFIRM: tabler('message-check'),
  CHAT_BUBBLE_CONVERSATION: tabler('messages'),
  CHAT_BUBBLE_EMPTY: 'M18 4a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-5l-5 3v-3H6a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z',
  CHAT_BUBBLE_TYPING_OUTLINE: tabler('message-dots'),
  CHAT_BUBBLE_WARNING: tabler('message-exclamation'),
  CHEVRON: tabler('chevron-down'),
  CONTACTS_ACCEPTED: tabler('users-check'),
  CONTACTS_ADD: tabler('users-plus'),
  CONTACTS_BLOCKED: tabler('users-cancel'),
  CONTACTS_PROBLEM: tabler('users-exclamation'),
  CONTACTS_REMOVE: tabler('users-minus'),
  CONTACTS_SIMPLE: tabler('users'),
  CROSS: tabler('x'),
  DISLIKE: tabler('thumb-down'),
  DOLLAR: tabler('coin'),
  DOWNLOAD: tabler('download'),
  DOWNLOAD_IN_CIRCLE: tabler('circle-arrow-down'),
  EDIT: tabler('edit'),
  EDIT_PEN: tabler('pencil'),
  EMAIL_READ: tabler('mail-opened'),
  EMAIL_UNREAD: tabler('mail'),
  EXCLAMATION_MARK: tabler('exclamation-mark'),
  FINANCE_RECEIPT: tabler('receipt'),
  FINGERPRINT: tabler('fingerprint'),
  FIRE: tabler('flame'),
  GAUGE: tabler('gauge'),
  GAUGE_ALT: tabler('dashboard'),
  GAUGE_PLUS: `M12.500 20.980A9 9 0 1 1 20.980 12.500M11 12a1 1 0 1 0 2 0a1 1 0 1 0-2 0M13.410 10.590L16 8M7 12a5 5 0 0 1 5-5${mark.add}`,
  HEART: tabler('heart'),
  HIDE: tabler('eye-off'),
  HOME: tabler('home'),
  LIKE: tabler('thumb-up'),
  LINK: tabler('link'),
  LOG_OUT: tabler('logout'),
  MAP_PIN: tabler('map-pin'),
  MINUS: tabler('minus'),
  MOBILE: tabler('device-mobile'),
  MOBILE_ERROR: tabler('device-mobile-x'),
  MOBILE_SUCCESS: tabler('device-mobile-check'),
  MONEY_IN: tabler('cash-banknote-down'),
  MONEY_OUT: tabler('cash-banknote-up'),
  NOTIFICATION_ADD: tabler('bell-plus'),
  NOTIFICATION_CLEAR: tabler('bell-x'),
  NOTIFICATION_DEFAULT: tabler('bell'),
  NOTIFICATION_MUTE: tabler('bell-off'),
  NOTIFICATION_REMOVE: tabler('bell-minus'),
  NOTIFICATION_TICK: tabler('bell-check'),
  NOTIFICATION_UNREAD: bellWithDot + dot,
  NOTIFICATION_WARNING: tabler('bell-exclamation'),
  PADLOCK_LOCKED: tabler('lock'),
  PADLOCK_UNLOCKED: tabler('lock-open'),
  PAUSE: tabler('player-pause'),
  PIGGY_BANK: tabler('pig-money'),
  PLAY: tabler('player-play'),
  PLUS: tabler('plus'),
  PRESENT: tabler('gift'),
  RECEIPT_DOLLAR_BILL: tabler('receipt-dollar'),
  SAFE: tabler('vault'),
  SCANNING: tabler('line-scan'),
  SEARCH: tabler('search'),
  SEND: tabler('send'),
  SETTINGS: tabler('settings'),
  SHOW: tabler('eye'),
  SNOWFLAKE: tabler('snowflake'),
  STAR_EXPLODE:
    'M12 2.500l2 4.600l4.700-1.800l-1.800 4.700l4.600 2l-4.600 2l1.800 4.700l-4.700-1.800l-2 4.600l-2-4.600l-4.700 1.800l1.800-4.700l-4.600-2l4.600-2l-1.800-4.700l4.700 1.800z',
  STAR: tabler('star'),
  TRASH: tabler('trash'),
  TRASH_OPEN:
    'M5.500 10.500l.7 8.700A2 2 0 0 0 8.200 21h7.600a2 2 0 0 0 2-1.800l.7-8.700M5 10.500h14M10 14v3.500M14 14v3.500M4 7.500l14.500-3.900M9.300 6.100l-.3-1.100a1.500 1.500 0 0 1 1.100-1.800l1.900-.5a1.500 1.500 0 0 1 1.800 1.100l.3 1.100',
  USER_ADD: tabler('user-plus'),
  USER_DELETE: tabler('user-x'),
  USER_PROFILE: tabler('user'),
  USER_REMOVE: tabler('user-minus'),
  USER_SUCCESS: tabler('user-check'),
  USER_WARNING: tabler('user-exclamation'),
  WIFI_CONNECTED: tabler('wifi'),
  WIFI_DISCONNECTED: tabler('wifi-off'),
  WITHDRAW:
    'M6 9H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v1a2 2 0 0 1-2 2h-1M7 7h10v10M7 7v10M12 11v9M9 17l3 3l3-3',
};
