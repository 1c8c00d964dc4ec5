import { runInThisContext } from 'node:vm';

/** Jest gives tests a copy of `process`, whose TZ moves nothing; this is the one that the clock follows. */
const realProcess: NodeJS.Process = runInThisContext('process');

/** Runs the tests once in each time zone. */
export function describeInTimeZones(timeZones: string[], tests: (timeZone: string) => void) {
  describe.each(timeZones)('in %s', timeZone => {
    const ownTimeZone = realProcess.env.TZ;
    beforeAll(() => {
      realProcess.env.TZ = timeZone;
    });
    afterAll(() => {
      if (ownTimeZone === undefined) delete realProcess.env.TZ;
      else realProcess.env.TZ = ownTimeZone;
    });
    tests(timeZone);
  });
}
