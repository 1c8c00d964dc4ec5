/*
 * Runs the app on a test device that stops after a set number of operations, then opens it again
 * and looks at what survived. whoIsThere reduces the outcome to four booleans taken from the
 * state, the route and the raw stores. They are compared as a whole with two pictures, Maya signed
 * in or nobody there, so any mixture of the two fails. A broken start must end in the first
 * picture, while a broken log-out or login may end in either.
 */
import { people } from '@backend/people';
import { createLogin } from '@backend/wayIn/sessions';
import { submitFallbackCode } from '@/features/wayIn/registration/registrationSlice';
import { logOut } from '@/state/shared/actions';
import { openApp, type TestApp } from '../testing/openApp';

// The app dies after so many things that it asks of the device, wherever it is then, and is opened again.

const reopen = async (app: TestApp) => {
  app.close();
  await app.start();
};

/**
 * Joins the values of both stores, so a name left behind in either one counts even when the state
 * has forgotten it.
 */
const whoIsThere = (app: TestApp) => {
  const stored = [...app.device.storage.values(), ...app.device.secureStorage.values()].join();
  return {
    isSignedIn: app.state().shared.authenticated,
    isKnown: app.state().user.userData.firstName === 'Maya',
    isStored: stored.includes('Maya'),
    isAtTheIntroduction: app.route()?.name === 'IntroductionScreen',
  };
};
const maya = { isSignedIn: true, isKnown: true, isStored: true, isAtTheIntroduction: false };
const nobody = { isSignedIn: false, isKnown: false, isStored: false, isAtTheIntroduction: true };

it('opens for a signed-in user wherever the last start ended', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  for (const dieAfter of [2, 10, 25, 40, 60, 90, 130, 200]) {
    app.close();
    await app.start({ dieAfter });
    await reopen(app);
    expect(whoIsThere(app)).toEqual(maya);
    expect(app.state().shared.deviceId).toBe('app-device');
  }
});

it.each([0, 2, 6, 12, 17, 25, 60])(
  'logs out wholly or not at all, killed after %i operations',
  async dieAfter => {
    const app = await openApp({ signedInAs: 'saver' });
    await app.wait(1000);
    app.device.die(dieAfter);
    app.dispatch(logOut.request({ restartApp: true }));
    await app.wait(1000);
    await reopen(app);
    // The kill may fall before or after the log-out takes hold, so both ends are right. Signed out
    // with the name still stored equals neither.
    expect([maya, nobody]).toContainEqual(whoIsThere(app));
  },
);

it.each([5, 20, 40, 60, 80])('logs in wholly or not at all, killed after %i operations', async dieAfter => {
  const app = await openApp();
  // Each call makes a new login for the device id in the state at that moment, so the second
  // attempt does not lean on the first code.
  const logIn = () => {
    const { code } = createLogin(
      app.backend,
      { userId: people(app.backend).find('saver')!.id },
      app.state().shared.deviceId!,
    );
    app.dispatch(submitFallbackCode({ fallbackCode: code, isNewUser: false }));
    return app.wait(3000);
  };
  app.device.die(dieAfter);
  await logIn();
  await reopen(app);
  expect([maya, nobody]).toContainEqual(whoIsThere(app));

  // A login cut short must not block the next one: here only the signed-in picture will do.
  await logIn();
  await reopen(app);
  expect(whoIsThere(app)).toEqual(maya);
});
