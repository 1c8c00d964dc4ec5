/*
 * Answers the app's chat requests: a page of history, a new message, the start of a flow, a theme
 * and two kinds of rating. The handlers check the input and shape the output, while conversation()
 * holds a user's messages and memory between requests. Starting a flow only adds to that history,
 * so its messages reach the app with a later GET.
 */
import { type BackendModule, type Call, refuse } from '../../backend';
import { conversation } from './conversation';
import { flowRoots, startFlow } from './flows';
import { HOST, menu } from './replies';
import { themes } from './themes';

/** Pictures are kept without the host they are served from. */
export function send<T>(call: Call, answer: T): T {
  // Replacing in the serialised text reaches HOST at any depth, and parsing it again gives a copy,
  // so the kept messages still hold HOST.
  return JSON.parse(JSON.stringify(answer).replaceAll(HOST, call.headers.host ?? 'localhost'));
}

const withoutAuthor = <T extends { from: string }>({ from, ...message }: T) => message;
const verdicts = ['worth_it', 'regret', 'unavoidable'];

export const chat: BackendModule = backend => ({
  'GET api/v1/chat': call => {
    const { query } = call;
    const { page, visit } = conversation(backend, call.userId);
    // This must come before page(), or a new greeting would be missing from the very page being
    // fetched.
    if (query.source === 'app_open') visit();
    const direction = query['page[direction]'] ?? 'past';
    // A size that is missing, not a number or 0 becomes 20.
    const messages = page(direction, Number(query['page[size]']) || 20, query['page[reference_point]']);
    return send(call, {
      fenu_messages: messages.filter(({ from }) => from === 'fenu').map(withoutAuthor),
      user_messages: messages.filter(({ from }) => from === 'user').map(withoutAuthor),
    });
  },

  'POST api/v1/chat': call => {
    const { postback, postback_payload, postback_text, message_text } = call.body;
    // A tapped button may come without text, so only typed messages are trimmed and refused when
    // blank.
    const said = postback
      ? { text: String(postback_text ?? ''), postback: String(postback_payload ?? '') }
      : { text: String(message_text ?? '').trim() };
    if (!postback && !said.text) throw refuse(422, { errors: [{ field: 'message_text', code: 'blank' }] });
    const replies = conversation(backend, call.userId).hear(said);
    return send(call, { fenu_messages: replies.map(withoutAuthor) });
  },

  /** The messages are fetched afterwards, as history. */
  'POST api/v1/chat_flow/start': ({ userId, body }) => {
    const name = body.message_type ?? flowRoots[body.flow_root_id];
    conversation(backend, userId).tell(talk => startFlow(talk, name) ?? [menu(`You called, ${talk.name}?`)]);
  },

  'GET api/v1/chat_themes/:id': call => {
    const id = call.params.id!;
    // Without the own-property check, an id such as “constructor” would find something inherited
    // instead of a theme.
    const attributes = Object.hasOwn(themes, id) && themes[id];
    if (!attributes) throw refuse(404, { error: 'not_found' });
    return send(call, { data: { type: 'chat_theme', id, attributes } });
  },

  'POST api/v1/zorbin_ratings': ({ userId, body }) => {
    const { transaction_id: id, rating } = body.zorbin_rating ?? {};
    if (!id || !verdicts.includes(rating))
      throw refuse(422, { errors: [{ field: 'rating', code: 'invalid' }] });
    conversation(backend, userId).memory.judged[id] = rating;
  },

  'POST api/v1/bot_response_ratings': ({ userId, body }) => {
    const ratings = backend.keep<object[]>('answerRatings', () => []);
    ratings.push({ ...body.data?.attributes, user_id: userId, at: backend.now().toISOString() });
  },
});
