/*
 * Takes batches of measurements on one route, checks their whole shape, and logs each metric as an
 * entry of its own, of kind "metric".
 */
import { z } from 'zod';
import { type BackendModule, open, refuse, reply } from '../backend';
import { addToLog } from './logs';

const body = z.array(
  z.strictObject({
    metrics: z.array(
      z.strictObject({
        name: z.string().min(1),
        type: z.enum(['count', 'gauge', 'summary']),
        value: z.number(),
        timestamp: z.number().int(),
        'interval.ms': z.number().int().nonnegative(),
        attributes: z.record(z.string(), z.union([z.string(), z.number(), z.boolean()])),
      }),
    ),
  }),
);

/** Where the app reports how fast it starts and opens its screens. */
export const metrics: BackendModule = backend => ({
  'POST metric/v1': open(call => {
    // Only the presence of the header counts, not its value.
    if (call.headers['api-key'] === undefined) throw refuse(403, { error: 'no_key' });
    const read = body.safeParse(call.body);
    // The objects are strict: one unknown field refuses the whole batch before anything is logged.
    if (!read.success) throw refuse(400, { error: z.prettifyError(read.error) });
    for (const metric of read.data.flatMap(each => each.metrics)) addToLog(backend, 'metric', metric, call);
    return reply({ requestId: 'local' }, { status: 202 });
  }),
});
