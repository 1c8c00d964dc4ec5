import { device } from '@/platform/testing/device';
import type { FacilityName } from '@/platform/testing/facility';
import { takeFaults } from '@/state/testing/faults';
import { openApp } from '../testing/openApp';

// Here much is meant to go wrong.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => {}));

/** A silent backend holds the splash for 20 seconds. */
const LONGEST_START = 21_000;

it.each(['error', 'unauthorised', 'refuse', 'nonsense', 'empty', 'slow', 'silent', 'offline'] as const)(
  'opens for a visitor whose backend answers everything with: %s',
  async behaviour => {
    const app = await openApp({ given: backend => backend.force('', behaviour) });
    await app.wait(LONGEST_START);
    expect(app.route()?.name).toBe('IntroductionScreen');
    takeFaults();
  },
);

it.each(['error', 'nonsense', 'empty', 'slow', 'silent'] as const)(
  'opens for a signed-in user whose backend answers everything but the session with: %s',
  async behaviour => {
    const app = await openApp({ signedInAs: 'saver', given: backend => backend.force('api', behaviour) });
    await app.wait(LONGEST_START);
    expect(app.route()?.name).toBe('ChatScreen');
    takeFaults();
  },
);

// The system's own status bar and the storage never fail by themselves; without a connection there is a test of its own.
const indispensable: FacilityName[] = [
  'statusBar',
  'screenshots',
  'storage',
  'secureStorage',
  'httpTransport',
];

it.each(['fail', 'silence'] as const)(
  'opens whichever facility of the device does not work: %s',
  async how => {
    const facilities = (Object.keys(device.calls) as FacilityName[]).filter(
      name => !indispensable.includes(name),
    );
    for (const facility of facilities) {
      const app = await openApp({ signedInAs: 'saver', given: () => device[how](facility) });
      if (how === 'silence') await app.wait(LONGEST_START);
      expect([facility, app.route()?.name]).toEqual([facility, 'ChatScreen']);
    }
    takeFaults();
  },
  // The app opens once for each facility.
  120_000,
);
