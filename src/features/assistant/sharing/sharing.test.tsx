/*
 * Runs the sharing feature through a whole app with a fake backend and device, and checks what was
 * sent, stored, logged and handed to the phone. Most tests sign somebody in through open, dispatch
 * an action or press a button, and let time pass with app.wait before they look. The masking test
 * needs no app and calls its function directly. The backend and the device can be told to be slow,
 * to refuse or to fail, which brings out the order of requests and the recovery.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { ChatMessageType, generateMessage } from '@/features/assistant/chat/chatMessage';
import { shareTov } from '@/features/assistant/chat/state/actions';
import { maskMessages } from './messages/maskedMessages';
import { selectShareChoice, selectToneOfVoiceConversation } from './toneOfVoiceSlice';

const sessions = 'api/v1/tone_of_voice_sessions';
/** Opens the conversation of somebody who has been roasted some days ago, and finds the offer to share it. */
async function open(who: string) {
  const app = await openApp({ signedInAs: who, at: 'ChatScreen' });
  // Reads the chats the fake backend keeps. A message without a class is tested as the text
  // 'undefined' and doesn't match.
  const offers = () =>
    Object.values(app.backend.keep<Record<string, any>>('chat', () => ({})))
      .flatMap(({ messages }) => messages)
      .filter(({ json_payload }) => /AlternativeVoices/.test(json_payload?.class));
  const { session_id: id } = offers()[0]!.json_payload;
  // Asks the backend directly and without any headers, so the answer is what somebody sees who
  // isn't signed in.
  const stranger = async () => {
    const request = { method: 'get', path: `shared/${id}`, query: {}, headers: {}, body: {} };
    const { body } = await app.backend.handle(request);
    return String(body);
  };
  return { app, id: id as string, stranger };
}
const choice = { shareMessage: 'Look:', shareUrl: 'https://fenu.test/x' };
/**
 * The attributes of each choice sent so far, in the order of sending.
 */
const patches = (app: TestApp) =>
  app.sent
    .filter(({ method, url }) => method === 'patch' && url.includes(sessions))
    .map(({ body }) => JSON.parse(body!).data.attributes);

it('shows strangers only what was made public, and amounts only where they are not hidden', async () => {
  const { app, id, stranger } = await open('saver');
  const share = async (hideNumbers: boolean, makePublic: boolean) => {
    app.dispatch(shareTov.request({ ...choice, sessionId: id, hideNumbers, makePublic }));
    await app.wait(200);
  };
  expect(await stranger()).toMatch('private');
  await share(false, true);
  expect(await stranger()).toMatch(/\$\d/);
  await share(true, true);
  expect(await stranger()).not.toMatch(/\$\d/);
  // Needed beside the check before it: the notice for a private session has no amounts either, so
  // only the words prove that the page is still public.
  expect(await stranger()).toMatch('Again!');
  await share(true, false);
  expect(await stranger()).toMatch('private');
});

it('sends one choice after the other, the latest last, and keeps it over a restart', async () => {
  const { app, id } = await open('spender');
  // Only the first patch is slow, which keeps it under way while the other two choices come in.
  app.backend.force(sessions, 'slow', { method: 'patch', times: 1, delayMs: 2000 });
  for (const hideNumbers of [true, false, true]) {
    app.dispatch(shareTov.request({ ...choice, sessionId: id, hideNumbers, makePublic: false }));
  }
  await app.wait(1000);
  expect(patches(app)).toHaveLength(1);
  await app.wait(4000);
  // The second entry is the third choice. The one in between, with false, was replaced while it
  // waited and never went out.
  expect(patches(app)).toEqual([
    { hide_numbers: true, public: false },
    { hide_numbers: true, public: false },
  ]);
  app.close();
  await app.start();
  // Pending choices aren't persisted, so after the restart this can only come from shareChoices,
  // that is, from what the backend accepted.
  expect(selectShareChoice(app.state(), id)).toEqual({ hideNumbers: true, makePublic: false });
});

it('takes back a share that was refused: no later choice publishes anything', async () => {
  const { app, id } = await open('spender');
  app.backend.force(sessions, 'refuse', { method: 'patch' });
  const request = { ...choice, sessionId: id, hideNumbers: false, makePublic: true, openShareSheet: true };
  app.dispatch(shareTov.request(request));
  await app.wait(200);
  expect(app.state().toasts).toMatchObject([{ text: 'Something went wrong, try again..' }]);
  // The sheet was asked for in the request, but must not offer a link to a session that didn't
  // become public.
  expect(app.device.calls.shareSheet.open).toEqual([]);
  // The refused choice has left pendingChoices and nothing was accepted before, so the selector
  // falls back to both flags false.
  expect(selectShareChoice(app.state(), id)).toEqual({ hideNumbers: false, makePublic: false });
});

it('shares a text and a link as the phone takes them, and logs the outcome', async () => {
  const { app, id } = await open('spender');
  // Stands for a user who closes the share sheet without choosing anything.
  app.device.shareOutcome = { shared: false };
  const request = { ...choice, sessionId: id, hideNumbers: false, makePublic: true, openShareSheet: true };
  app.dispatch(shareTov.request(request));
  await app.wait(200);
  expect(app.device.calls.shareSheet.open).toEqual([[{ message: 'Look:', url: 'https://fenu.test/x' }]]);
  expect(app.events()).toContain('shared_tone_of_voice_dismissed');
});

it('fetches a conversation in parts, also after a failure, and forgets it with who had it', async () => {
  const { app, id } = await open('saver');
  app.backend.force(sessions, 'error', { method: 'get', times: 1 });
  app.dispatch({ type: 'GET_TONE_OF_VOICE_CONVERSATION_REQUEST', payload: id });
  await app.wait(200);
  expect(selectToneOfVoiceConversation(app.state(), id)).toBeUndefined();
  // The test dispatches nothing more: the conversation has to arrive by a repeated attempt, as
  // only the first get was made to fail.
  await app.wait(4000);
  const conversation = selectToneOfVoiceConversation(app.state(), id)!;
  // Two different ids, so that there is more than one part to split the conversation into.
  expect(new Set(conversation.messages.map(({ flowRootId }) => flowRootId))).toEqual(new Set([1, 2]));
  expect(conversation.theme).toMatchObject({ name: 'roast' });
  // The key itself has to be absent; one that is there with the value undefined would fail this.
  expect(conversation.theme).not.toHaveProperty('backgroundVideoUrl');
  app.dispatch({ type: 'LOG_OUT_REQUEST' });
  // Checked without waiting, so the list has to be emptied by the dispatch itself.
  expect(app.state().toneOfVoice.conversations).toEqual([]);
});

it('leaves out of a picture with hidden numbers whatever tells them elsewhere than in words', () => {
  // Each message carries a button with an amount, to show that buttons are emptied too.
  const message = (type: ChatMessageType, text?: string) =>
    generateMessage({ type, text, buttons: [{ text: 'Pay $40' }] });
  const masked = maskMessages(
    [
      message(ChatMessageType.TEXT, 'That’s $1,234.50'),
      message(ChatMessageType.LIST),
      message(ChatMessageType.CAROUSEL),
      message(ChatMessageType.INTERACTIVE, '$40'),
    ],
    '$',
    { emojiMask1: '', emojiMask2: 'B' },
  );
  // The empty first mask falls back to 💸, while 'B' is kept. The six digits of 1,234.50 become 💸B
  // three times, without comma and point, and the dollar sign stays. The other three messages are
  // gone, even the one with a text.
  expect(masked).toMatchObject([{ text: 'That’s $💸B💸B💸B', buttons: [] }]);
});

/**
 * Without a chatTheme there is no ground to wait for, only the sticker and the bubbles.
 */
const picture = {
  messages: [generateMessage({ text: 'Again!', flowRootId: 7 })],
  sessionId: 's',
  attributionLink: 'https://fenu.test',
  backgroundColor: '#000000',
  borderColor: '#ff0000',
  tagLineColor: '#ffffff',
  stickerUrl: 'https://fenu.test/sticker.png',
  isActive: true,
};

it('hands over a picture that has come to rest, and logs where it went', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'ShareTovConversationModal', params: picture });
  const shares = () =>
    app.sent
      .map(({ body }) => body && JSON.parse(body).data?.attributes?.extra?.extra)
      .filter(extra => extra?.sharingService);
  fireEvent.press(screen.getByText('Instagram'));
  await app.wait(200);
  // The press is already in, but the picture is not yet at rest, so nothing may have been
  // captured.
  expect(app.device.calls.pictureSharing.capture).toHaveLength(0);
  await app.wait(3000);
  expect(app.device.calls.pictureSharing.toStory).toMatchObject([
    ['file:///picture.png', { topColor: '#ff0000', bottomColor: '#000000', link: 'https://fenu.test' }],
  ]);

  app.device.shareOutcome = { shared: false };
  await app.press('More');
  await app.wait(3000);
  app.device.fail('pictureSharing.toMail', new Error('No mailbox'));
  await app.press('Mail');
  await app.wait(3000);
  // One entry for each press, in order. The failed mail is logged like the others and doesn't stop
  // the page from working.
  expect(shares()).toMatchObject([
    { sharingService: 'instagram_story', status: 'success', flowRootId: 7, sessionId: 's' },
    { sharingService: 'device_action_sheet', status: 'dismissed' },
    { sharingService: 'mail', status: 'failure' },
  ]);
});

it('leaves by itself when a link opens it', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.open('ShareTovConversationModal');
  // Lets pending effects and promises run, so that the screen has had its chance to leave.
  await act(async () => {});
  expect(app.route()?.name).not.toBe('ShareTovConversationModal');
});
