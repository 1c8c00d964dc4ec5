/*
 * Serves roasts, which are stretches of a user's chat between two moments, to their owner and, if
 * the owner agrees, to visitors. No copy of a roast is made: `readRoast` cuts it out of the
 * conversation at each call. The owner's routes go through `ownRoast`, which refuses ids that are
 * not theirs. The shared page has no such user to start from, so it looks up the owner by the
 * roast's id and obeys the choices that the owner has stored.
 */
import { attributesOf, type Backend, type BackendModule, type Call, open, refuse } from '../backend';
import { escaped, page } from '../pages';
import { sendDrawing } from '../pictures';
import { send } from './chat/chat';
import { conversation } from './chat/conversation';
import { type Memory, picture } from './chat/replies';
import { themes } from './chat/themes';

/**
 * Kept by the id of the roast. As long as nothing is stored for one, it counts as private.
 */
type Choice = { hideNumbers: boolean; isPublic: boolean };
const choicesOf = (backend: Backend) => backend.keep('toneOfVoice', () => ({}) as Record<string, Choice>);

/** The user's own words come a moment before the answer to them. */
const BEFORE = 150;

/** What was said in a roast. Each thing that the user said begins a part of its own. */
function readRoast(backend: Backend, userId: string, id: string) {
  const { memory, page: read } = conversation(backend, userId);
  const roast = memory.roasts?.find(each => each.id === id);
  if (!roast) return undefined;
  // Both ends move 150 ms back. The start then takes in the user's words that set off the roast,
  // and the end leaves out those that closed it.
  const [since, until] = [roast.since, roast.until].map(time => Date.parse(time) - BEFORE);
  let part = 0;
  return read('future', 1000, new Date(since!).toISOString())
    .filter(({ created_at }) => Date.parse(created_at) < until!)
    .map(message => {
      // User, assistant, assistant, user, assistant are numbered 1, 1, 1, 2, 2. Anything before
      // the user's first words stays in part 0.
      if (message.from === 'user') part += 1;
      return { ...message, flow_root_id: part };
    });
}

const ownRoast = (backend: Backend, { userId, params }: Call) => {
  // Only an unknown id is refused; a roast without messages is an empty list, which passes.
  const messages = readRoast(backend, userId, params.id!);
  if (!messages) throw refuse(404, { error: 'not_found' });
  return messages;
};

/**
 * "£1,234.50." becomes "£🔥🔥.": the match must end in a digit, so the full stop survives. The
 * second alternative is for single digits, as in "$5". Only one of the groups is filled, so `$1$2`
 * puts back the one sign. Numbers without such a sign stay.
 */
const hidden = (text: string) => text.replace(/([$£])\d[\d,.]*\d|([$£])\d/g, '$1$2🔥🔥');

/** Conversations in which the assistant speaks in another voice, and what others may see of them. */
export const toneOfVoice: BackendModule = backend => ({
  'GET api/v1/tone_of_voice_sessions/:id/conversation': call =>
    send(call, {
      app_link: `http://${call.headers.host}/`,
      tone_of_voice: 'roast',
      theme: {
        ...themes.roast,
        id: 'roast',
        type: 'chat_theme',
        background_image_url: picture('images/tone_of_voice/ground.svg'),
      },
      messages: ownRoast(backend, call),
    }),
  'PATCH api/v1/tone_of_voice_sessions/:id': call => {
    // Called for its refusal alone: it must come before the write, so that nobody sets choices for
    // somebody else's roast.
    ownRoast(backend, call);
    const { hide_numbers, public: isPublic } = attributesOf(call);
    // Both choices are replaced at once, and one that is left out becomes false. A call that only
    // hides the numbers thus makes the roast private again.
    choicesOf(backend)[call.params.id!] = {
      hideNumbers: Boolean(hide_numbers),
      isPublic: Boolean(isPublic),
    };
  },

  'GET shared/:id': open(({ params: { id = '' } }) => {
    const choice = choicesOf(backend)[id];
    const chats = backend.keep<Record<string, { memory: Memory }>>('chat', () => ({}));
    // The route is open, so the caller need not be the owner, or signed in at all. The owner is
    // whoever has this roast in their kept chat.
    const owner = Object.keys(chats).find(userId =>
      chats[userId]!.memory.roasts?.some(each => each.id === id),
    );
    // Private, never decided and unknown all end as undefined, so the visitor gets the same page
    // for each and cannot tell them apart.
    const messages = choice?.isPublic && owner ? readRoast(backend, owner, id) : undefined;
    if (!messages) {
      return page({
        title: 'Not here',
        emoji: '🤐',
        heading: 'Nothing to see here',
        content: '<p>This conversation is private. Or was it never there?</p>',
      });
    }
    // Part 1, the exchange that began the roast, is not shown, nor are messages without text.
    const lines = messages
      .filter(({ text, flow_root_id }) => text && flow_root_id > 1)
      .map(({ from, text }) => {
        // Chat text goes into HTML here, so it is escaped whether or not its numbers were hidden.
        // `choice` is certain to exist, since messages are read only for a public one.
        const said = escaped(choice!.hideNumbers ? hidden(text!) : text!);
        return `<p style="text-align:${from === 'user' ? 'right' : 'left'}">${said}</p>`;
      });
    return page({
      title: 'Roasted by Fenu',
      emoji: '🔥',
      heading: 'Somebody asked for it',
      content: lines.join(''),
    });
  }),

  'GET images/tone_of_voice/:name.svg': open(({ params }) => sendDrawing(drawings[params.name!])),
});

/**
 * Must stand above `drawings`, which calls it while the module loads. The routes read `drawings`
 * only when called, so they may come before both.
 */
const flame = (x: number, y: number, size: number, opacity: number) =>
  `<text x="${x}" y="${y}" font-size="${size}" opacity="${opacity}">🔥</text>`;

const drawings: Record<string, string | undefined> = {
  ground: `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="800" viewBox="0 0 300 400"><defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#2b0008"/><stop offset="1" stop-color="#c4310a"/></linearGradient></defs><rect width="300" height="400" fill="url(#g)"/>${flame(20, 380, 60, 0.25)}${flame(110, 400, 80, 0.3)}${flame(220, 385, 64, 0.25)}</svg>`,
  sticker: `<svg xmlns="http://www.w3.org/2000/svg" width="528" height="300" viewBox="0 0 176 100"><g transform="rotate(-8 88 50)"><rect x="14" y="26" width="148" height="48" rx="12" fill="#ff7a00" stroke="#fff" stroke-width="4"/><text x="78" y="60" font-family="sans-serif" font-weight="900" font-size="22" text-anchor="middle" fill="#2b0008">ROASTED</text><text x="130" y="59" font-size="20">🔥</text></g></svg>`,
};
