import { openApp } from '@/app/testing/openApp';

it('keeps what the phone says about tracking when the backend knows nothing of it', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  expect(app.state().user.userData).toMatchObject({ firstName: 'Maya', trackingStatus: 'authorized' });
});
