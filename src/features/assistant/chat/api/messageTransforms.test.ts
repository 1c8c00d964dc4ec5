/*
 * Checks how raw chat messages, buttons, payloads and themes become the app's records, and how the
 * history URL is written. The payload reader is built once from the real features, so classes that
 * a feature brings along are covered as well as the chat's own. Much of it deals with input that
 * is broken or half empty: the damage must stay with the message, button or field it is in, and
 * tests that expect a fault count it with `takeFaults`.
 */
import type { Raw } from '@/api/records';
import { features } from '@/features';
import { getPayloadReaders, joinFeatures } from '@/navigation/joinedFeatures';
import { device } from '@/platform/testing/device';
import { takeFaults } from '@/state/testing/faults';
import { getChatMessagesUrl } from './chatApi';
import { transformChatTheme } from './chatTheme';
import { buildPayloadReader } from './messagePayload';
import { getRawButtonsData, transformApiMessage, transformApiMessages } from './messageTransforms';

let readPayload: ReturnType<typeof buildPayloadReader>;
// The features must be joined before their payload readers are asked for, and every test below
// needs the result.
beforeAll(async () => {
  joinFeatures(features);
  readPayload = buildPayloadReader(await getPayloadReaders());
});

const created_at = '2027-03-10T10:00:00.000Z';
/**
 * The message is spread last, so a test can replace the id or the time, as the one with an
 * unreadable time does.
 */
const read = (message: Raw) =>
  transformApiMessage({ uuid: 'm', created_at, ...message }, 'FENU', readPayload);

// One test turns the device into another system, which decides whether some classes are known.
beforeEach(() => device.reset());

const ZORBIN = 'FenuBot::Zorbin';

// Pairs of input and drawn type. An empty text or a value of the wrong kind counts as missing, so
// `photo_url: []` makes no picture. A known class wins over text and picture; an unknown one, or a
// known one in other letter case, leaves an ordinary text.
it.each<[string, Raw]>([
  ['TEXT', { text: 'hi' }],
  ['IMAGE', { photo_url: 'cat.png', text: '' }],
  ['VIDEO', { video_url: 'cat.mp4', text: 'hi' }],
  ['CAROUSEL', { carousel: [] }],
  ['LIST', { list: [{ title: 'a' }] }],
  ['UNKNOWN', { text: '' }],
  ['UNKNOWN', { text: { en: 'hi' }, photo_url: [] }],
  ['INTERACTIVE', { text: 'hi', photo_url: 'cat.png', json_payload: { class: ZORBIN } }],
  ['INTERACTIVE', { text: 'hi', json_payload: { class: 'RichChat' } }],
  ['TEXT', { text: 'hi', json_payload: { class: 'FenuBot::FortuneTeller' } }],
  ['TEXT', { text: 'hi', json_payload: { class: ZORBIN.toLowerCase() } }],
])('draws as %s: %j', (type, message) => expect(read(message).type).toBe(type));

it('makes two messages of a picture with a text', () => {
  // The picture comes first and keeps the id, the text follows as 'm-2' and takes the quick
  // replies, so they stand below both. The second message has no id and is given one.
  const both = { uuid: 'm', created_at, text: 'Meow', photo_url: 'cat.png', quick_replies: [{ text: 'aw' }] };
  const messages = transformApiMessages([both, { text: 'next' }], 'FENU', readPayload);
  expect(messages.map(({ uuid, type, text, photoUrl }) => [uuid, type, text, photoUrl])).toEqual([
    ['m', 'IMAGE', undefined, 'cat.png'],
    ['m-2', 'TEXT', 'Meow', undefined],
    [expect.any(String), 'TEXT', 'next', undefined],
  ]);
  expect(messages[1]!.quickReplies).toEqual(both.quick_replies);
});

it('knows an advert that names no price', () => {
  const name = 'FenuBot::Messages::ChatMessages::Shared::CreditBuilderCardUpsellImage';
  const { jsonPayload } = read({ json_payload: { class: name, monthly_subscription_plan: null } });
  expect(jsonPayload).toMatchObject({ class: name, monthlySubscriptionPlan: undefined });
});

it('asks for no quick reply while cards are swiped', () => {
  // The class's reader sets `disableQuickReplies`, which removes the reply sent along.
  // `currentIndex` starts at 0, as no card has been rated yet.
  const { quickReplies, jsonPayload } = read({
    text: 'Swipe',
    quick_replies: [{ text: 'skip' }],
    json_payload: { class: ZORBIN, unrated_transactions: [{ formatted_amount: '$5' }] },
  });
  expect(quickReplies).toBeUndefined();
  expect(jsonPayload).toMatchObject({ currentIndex: 0, transactions: [{ formattedAmount: '$5' }] });
});

it('shows a payload that misses what its class needs as a plain message, next to the others', () => {
  const classes = ['ViewAccount', 'Budget::BudgetProgressWidget', 'Shared::BillZwiddle'];
  const messages = classes.map(name => ({
    text: 'hi',
    json_payload: { class: `FenuBot::Messages::ChatMessages::${name}`, delay_ms: 5 },
  }));
  // Each of the three readers throws, which costs the class but not the common fields: the pause
  // of 5 stays. The fourth message has no payload and hence neither. One fault is reported for
  // each throw.
  const read = transformApiMessages([...messages, { text: 'fine' }], 'FENU', readPayload);
  expect(read.map(({ jsonPayload }) => [jsonPayload.class, jsonPayload.delayMs])).toEqual([
    [undefined, 5],
    [undefined, 5],
    [undefined, 5],
    [undefined, undefined],
  ]);
  expect(takeFaults()).toHaveLength(3);
});

it('loses a message or a button that makes no sense, and nothing beside it', () => {
  // The `null` button costs message 'two' only that button, while the `null` message vanishes
  // whole. These make the two faults.
  const page = [{ text: 'one' }, { text: 'two', buttons: [null] }, null!, { text: 'three' }];
  const read = transformApiMessages(page, 'FENU', readPayload);
  expect(read.map(({ text, buttons }) => [text, buttons.length])).toEqual([
    ['one', 0],
    ['two', 0],
    ['three', 0],
  ]);
  expect(takeFaults()).toHaveLength(2);
});

it.each([
  ['ios', 'swipeable', true],
  ['android', undefined, false],
] as const)('leaves answer widgets to the system that has them: %s', (os, className, hidden) => {
  device.become({ os });
  // On Android the reader passes over this class, so the message counts as one without a class and
  // isn't hidden.
  const message = read({ text: 'Yes?', json_payload: { class: 'swipeable' } });
  expect([message.jsonPayload.class, message.hidden]).toEqual([className, hidden]);
});

it('reads buttons, and leaves out those that are not for the app', () => {
  // Only the plain string 'HIDE_IN_APP' as the action leaves a button out; the same word inside an
  // object doesn't. Button types are matched whatever their case, and 'constructor', a name that
  // plain objects inherit, must not pass for a type. Route parameters get camel case at every
  // depth, inside arrays, too.
  const buttons = getRawButtonsData([
    { text: 'a', button_type: 'Quick_Reply', route_params: { goal_id: 1, inner: [{ a_b: 2 }] } },
    { text: 'b', action: 'HIDE_IN_APP' },
    { text: 'c', action: { path: 'HIDE_IN_APP' }, button_type: 'constructor' },
  ]);
  expect(buttons).toMatchObject([
    { text: 'a', buttonType: 'QUICK_REPLY', routeParams: { goalId: 1, inner: [{ aB: 2 }] } },
    { text: 'c', buttonType: undefined },
  ]);
});

it('takes a time that can’t be read for now', () => {
  expect(Date.parse(read({ text: 'hi', created_at: 'soon' }).createdAt)).not.toBeNaN();
});

it('keeps of a theme what is filled in', () => {
  // The record's own name beats the one inside `themes`, so 'roast' stays and 'other' is lost.
  // Empty texts and the `null` animation leave no key behind.
  const attributes = {
    name: 'roast',
    themes: { background_base_colour: '#000000', user_message_text_colour: '', name: 'other' },
    logo_image_url: '',
    logo_lottie_json: null,
  };
  expect(transformChatTheme({ data: { id: '7', type: 'chat_theme', attributes } })).toEqual({
    id: '7',
    type: 'chat_theme',
    name: 'roast',
    backgroundBaseColour: '#000000',
  });
});

it('asks for history in the words that the backend knows', () => {
  expect(getChatMessagesUrl({ pageSize: 20, direction: 'past', source: 'app_open' })).toBe(
    '/api/v1/chat?page[size]=20&page[direction]=past&source=app_open',
  );
  // Noon at +02:00 is the same moment as `created_at`, so both times in the URL must read alike,
  // although only the reference point is converted.
  const times = { latestMessageReceivedAt: created_at, referencePoint: '2027-03-10T12:00:00+02:00' };
  expect(getChatMessagesUrl({ pageSize: 100, direction: 'future', ...times })).toBe(
    `/api/v1/chat?page[size]=100&page[direction]=future&last_message_received_at=${created_at}&page[reference_point]=${created_at}`,
  );
});
