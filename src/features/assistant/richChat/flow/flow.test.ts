/*
 * Checks the player's timing, jumps and replies, and the reading of raw payloads into flows and
 * roundup sections. The player's tests go through watch, which starts a flow on fake timers and
 * logs what its listener hears. They then move the clock forward by hand and compare the log, so
 * times in it count from the start of the flow.
 */
import { transformRawBudgetRoundup, transformRichChatFlow } from './flowTransforms';
import { playFlow } from './playFlow';
import type { RichChatFlowMessage } from './richChatFlow';

beforeEach(() => jest.useFakeTimers());

/**
 * Has no renderDelay unless fields give one, so the player's default pause of 1000 applies.
 */
const say = (text: string, fields: object = {}) =>
  ({ type: 'chat_bubble', user: 'FENU', text, ...fields }) as RichChatFlowMessage;
const draw = (type: string, fields: object = {}) => ({ type, ...fields }) as RichChatFlowMessage;

/** Plays a flow, and writes down what happens at which millisecond. */
function watch(nodes: Record<string, RichChatFlowMessage[]>, entryNode = '0') {
  const start = Date.now();
  const log: string[] = [];
  // Even a timer of no time takes a millisecond.
  const now = () => Math.round((Date.now() - start) / 10) * 10;
  const positions: (string | undefined)[] = [];
  const nameOf = (message: RichChatFlowMessage) => ('text' in message && message.text) || message.type;
  const player = playFlow(
    { entryNode, nodes },
    {
      onShow(message) {
        log.push(`${now()} ${nameOf(message)}`);
        positions.push(message.position);
      },
      onDisplayed: message => log.push(`${now()} read ${nameOf(message)}`),
      // Only the start of thinking is logged; the calls with false that clear it would clutter the
      // log.
      onTyping: isTyping => isTyping && log.push(`${now()} thinks`),
    },
  );
  player.start();
  // Leaves just what was shown, so the texts used with it mustn't contain "read" or "thinks".
  const shown = () => log.filter(line => !/read|thinks/.test(line));
  return { player, log, shown, positions };
}

it('shows one message after the other, with its pauses, and thinks only before what it says', () => {
  const { log } = watch({
    0: [
      say('a', { renderDelay: 0 }),
      say('b', { renderDelayNextMessage: 500 }),
      draw('image'),
      say('c', { skipThinking: true }),
      say('d', { renderDelay: null }),
    ],
  });
  jest.advanceTimersByTime(10_000);
  // b is due 1000 after a. Its own 500 and the default 1000 then put the image at 2500, without
  // thinking, as it isn't a bubble. The null delay of d means no pause at all, unlike a missing
  // one, so it comes along with c at 3500.
  expect(log).toEqual([
    ...['0 a', '0 thinks', '1000 read a', '1000 b', '2000 read b', '2500 image'],
    ...['3500 read image', '3500 c', '3500 d', '4500 read c', '4500 read d'],
  ]);
});

it.each([
  ['three bubbles', [say('a'), say('b'), say('c')], ['top', 'middle', 'bottom']],
  ['a lone bubble', [say('a')], ['solo']],
  ['a lone picture', [draw('image')], ['middle']],
  ['a picture in between', [say('a'), say('b'), draw('image'), say('c')], ['top', 'bottom', 'solo', 'solo']],
  ['savings among bubbles', [say('a'), draw('bill_zwiddle_summary'), say('b')], ['top', 'middle', 'bottom']],
])('knows the places of %s', (_, messages, places) => {
  const { positions } = watch({ 0: messages });
  jest.advanceTimersByTime(10_000);
  expect(positions).toEqual(places);
});

it('jumps as soon as a message leads on, also to itself, and drops what was due', () => {
  const { player, shown } = watch({
    0: [say('a', { toNode: 'next_part' }), say('never')],
    // The names of nodes have been changed with all other keys of the flow.
    nextPart: [say('b', { toNode: 'gone' })],
    1: [say('c'), say('d')],
  });
  jest.advanceTimersByTime(5000);
  // a jumps to nextPart though it says next_part, and b comes after its own pause of 1000. As gone
  // matches no node, the flow ends there.
  expect(shown()).toEqual(['1000 a', '2000 b']);
  player.goTo('1');
  jest.advanceTimersByTime(1500);
  // At 6500 d is already due. Starting the node over drops it, so c shows again at 7500 and d
  // follows at 8500.
  player.goTo('1');
  jest.advanceTimersByTime(5000);
  expect(shown().slice(2)).toEqual(['6000 c', '7500 c', '8500 d']);
});

it('takes a reply once, while it is on offer, and only if it leads somewhere', () => {
  const replies = [{ text: 'On', toNode: '1' }, { text: 'Nowhere', toNode: 'gone' }, { text: 'Nothing' }];
  const { player, shown } = watch({
    0: [say('a', { quickReplies: replies })],
    1: [say('b', { quickReplies: [{ text: 'Bye', finish: true }] })],
  });
  const [on, ...others] = replies;
  // Nothing is on offer until a has been shown, at 1000.
  expect(player.takes(on!)).toBe(false);
  jest.advanceTimersByTime(1000);
  // Both are on offer, but one names a node that doesn't exist and the other neither a node nor an
  // end.
  expect(others.map(player.takes)).toEqual([false, false]);

  // The bar adds when it was pressed.
  expect(player.takes({ ...on!, triggeredOn: '2027-03-10' })).toBe(true);
  // takes merely asks; it is answer that withdraws the offer, before the reply itself is shown.
  player.answer(on!);
  expect(player.takes(on!)).toBe(false);
  // Ten more than the pause of b, because the timers of no time before it add a millisecond each.
  jest.advanceTimersByTime(1010);
  player.answer({ text: 'Bye', finish: true });
  jest.advanceTimersByTime(5000);
  expect(shown()).toEqual(['1000 a', '1000 On', '2000 b', '2010 Bye']);
});

it('plays nothing once it has been stopped, whoever asks', () => {
  const { player, log } = watch({ 0: [say('a'), say('b')] });
  jest.advanceTimersByTime(1500);
  // Here b is due at 2000, and so is the notice that a has been read. Stopping clears both, and
  // the goTo after it returns at once.
  player.stop();
  player.goTo('0');
  jest.advanceTimersByTime(5000);
  expect(log).toEqual(['0 thinks', '1000 a', '1000 thinks']);
});

it('reads flows in any spelling, with pauses for the kinds that need them', () => {
  const { chatFlow, presentation } = transformRichChatFlow({
    'chat-flow': {
      entry_node: '0',
      nodes: {
        '0': [
          { type: 'chat_bubble', 'text-color': 'red' },
          { type: 'chat_bubble', render_delay: 0 },
          { type: 'chat_bubble', render_delay: null },
          { type: 'heading' },
          { type: 'constructor', to_node: 'a_b' },
        ],
      },
    },
    presentation: { background_color: '#000' },
  });
  expect(chatFlow.entryNode).toBe('0');
  expect(presentation).toEqual({ backgroundColor: '#000' });
  // A pause is filled in only where the key is missing; 0 and null stay as sent. The kind named
  // constructor gets none, although plain objects inherit a property of that name. Keys change
  // their spelling but values don't, so a_b stays.
  expect(chatFlow.nodes['0']).toEqual([
    { type: 'chat_bubble', textColor: 'red', renderDelay: 1200 },
    { type: 'chat_bubble', renderDelay: 0 },
    { type: 'chat_bubble', renderDelay: null },
    { type: 'heading', renderDelayNextMessage: 1500 },
    { type: 'constructor', toNode: 'a_b' },
  ]);
  expect(() =>
    transformRichChatFlow({ chat_flow: { nodes: { 0: [{ type: 'transaction_list' }] } } }),
  ).toThrow();
});

it('gives each section of the roundup what all share, and its own flow', () => {
  const flow = { entry_node: '0', nodes: { '0': [{ type: 'chat_bubble' }] } };
  // The section's own first_name and the chat_flow within data are there to be overruled, by the
  // shared name and by the flow beside data.
  const attributes = { name: 'overall', data: { first_name: 'Old', chat_flow: 1 }, chat_flow: flow };
  const [section] = transformRawBudgetRoundup([{ id: '7', attributes }], { first_name: 'Maya' });
  expect(section).toMatchObject({ id: '7', name: 'overall', data: { firstName: 'Maya' } });
  // No renderDelay of 1200 is added here, unlike in transformRichChatFlow.
  expect(section!.data.chatFlow).toEqual({ entryNode: '0', nodes: { '0': [{ type: 'chat_bubble' }] } });
});
