import { type BackendModule, open, refuse } from './backend';
import { people } from './people';
import { configurationChanges, experimentSides } from './shell/environment';
import { behaviours } from './switches';

/**
 * Levers for whoever looks at the app: read the sent e-mails and codes, force a path to fail, set flags and sides of
 * experiments. See the README for examples.
 */
export const controls: BackendModule = backend => ({
  'GET _backend/people': open(() =>
    people(backend)
      .all.filter(({ isGone }) => !isGone)
      .map(({ id, name, email, phone, firstName, country, plan }) => ({
        id,
        name,
        email,
        phone,
        firstName,
        country,
        plan,
      })),
  ),
  'GET _backend/outbox': open(() => backend.outbox),
  'GET _backend/switches': open(() => backend.switches),
  'POST _backend/switches': open(({ body }) => {
    if (typeof body?.path !== 'string' || !Object.hasOwn(behaviours, body.behaviour)) {
      throw refuse(422, { error: 'It takes a path and a behaviour', behaviours });
    }
    backend.force(body.path, body.behaviour, body);
    return backend.switches;
  }),
  'DELETE _backend/switches': open(() => {
    backend.switches.length = 0;
  }),
  'POST _backend/experiments': open(({ body }) => Object.assign(experimentSides(backend), body)),
  'POST _backend/configuration': open(({ body }) => Object.assign(configurationChanges(backend), body)),
});
