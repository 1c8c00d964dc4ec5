import { reportFault } from '@/state/faults';
import { type Answer, type FailureKind, HttpError } from './exchange';
import { UnfitAnswer } from './records';

/** What every endpoint function returns instead of failing. */
export type ApiResponse<Data = undefined> =
  | { success: true; data: Data; errors?: undefined; kind?: undefined }
  | { success: false; data?: undefined; errors?: any; kind?: FailureKind };

export const buildResponseObject = <Data>(success: boolean, data?: Data, errors?: unknown) =>
  ({ success, data, errors }) as ApiResponse<Data>;

/** The body of a write that sends one record of attributes. */
export const buildApiPayload = <Attributes extends object>(attributes: Attributes) => ({
  data: { attributes: { ...attributes } },
});

/** A function fails like the call itself where the body can't be built. */
export type ApiCall<Body> = Promise<Answer<Body>> | (() => Promise<Answer<Body>>);

/**
 * One call to the backend, made into an `ApiResponse`: the answer's body, through the transform where one is given.
 * What is no fault of the network's is reported, so that a bug in a transform is not lost.
 */
export async function endpoint<Body, Data = Body>(
  call: ApiCall<Body>,
  transform: (body: Body) => Data = body => body as unknown as Data,
  toErrors: (error: any) => unknown = () => undefined,
): Promise<ApiResponse<Data>> {
  try {
    return { success: true, data: transform((await (typeof call === 'function' ? call() : call)).data) };
  } catch (error) {
    const isHttpError = error instanceof HttpError;
    if (!isHttpError && !(error instanceof UnfitAnswer)) reportFault(error);
    return { success: false, errors: toErrors(error), kind: isHttpError ? error.kind : 'nonsense' };
  }
}

/** A removal, which may be made twice: what the backend lacks has gone already. */
export const removal = (call: () => Promise<Answer<unknown>>) =>
  endpoint(async () => {
    try {
      await call();
    } catch (error) {
      if (!(error instanceof HttpError) || error.answer?.status !== 404) throw error;
    }
    return { data: undefined } as Answer<undefined>;
  });

export const toMessage = (error: unknown) => (error instanceof Error ? error.message : String(error));
