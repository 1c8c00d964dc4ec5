/*
 * Checks what the callers of a bank session hear when the kit sends blanks. The mock keeps the
 * callbacks it is given, so the test can play the kit and end the session itself.
 */
import { bankLink } from './bankLink.native';

type Callbacks = Record<'onSuccess' | 'onExit' | 'onEvent', (told: object) => void>;
let mockSession: Callbacks;
jest.mock('react-native-plaid-link-sdk', () => ({
  async createPlaidLinkSession(callbacks: Callbacks) {
    mockSession = callbacks;
    return { open: async () => {} };
  },
}));

/**
 * Of these fields only linkSessionId should survive.
 */
const nothing = { status: '', institution: '', requestId: '', linkSessionId: 's1', metadataJson: '' };

it('tells what the kit leaves blank as absent: who closes the bank’s pages has met no error', async () => {
  const onExit = jest.fn();
  const onSuccess = jest.fn();
  bankLink.open({ token: 't', onSuccess, onExit });
  // open returns before the session is made; mockSession is filled once the waiting promises have
  // run.
  await new Promise(process.nextTick);

  mockSession.onExit({ error: {}, metadata: nothing });
  // toEqual treats a key that is undefined like a missing one, so an undefined error passes here.
  expect(onExit.mock.lastCall).toEqual([{ metadata: { linkSessionId: 's1' } }]);
  const error = { errorType: 'ITEM_ERROR', errorCode: 'LOCKED', errorMessage: 'Locked' };
  mockSession.onExit({
    error: { ...error, displayMessage: '', errorJson: '' },
    metadata: { ...nothing, institution: { id: 'i1', name: 'Bank' } },
  });
  expect(onExit.mock.lastCall).toEqual([
    { error, metadata: { linkSessionId: 's1', institution: { id: 'i1', name: 'Bank' } } },
  ]);

  mockSession.onSuccess({ publicToken: 'p', metadata: { ...nothing, accounts: [{ id: 'a1' }] } });
  expect(onSuccess.mock.lastCall).toEqual([
    { publicToken: 'p', metadata: { linkSessionId: 's1', accounts: [{ id: 'a1' }] } },
  ]);
});
