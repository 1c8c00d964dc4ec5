/*
 * Wraps the backend's verification endpoints in functions that return checked values. Most of them
 * work on an item, one per verification type: reading it or posting a value to it answers with the
 * item, from which toState takes the state. Each call goes through endpoint, which gets the
 * request, a function that converts the answer and, where refusals matter, one that draws the
 * errors out of it.
 */
import { type ApiResponse, buildResponseObject, endpoint } from '@/api/endpoint';
import type { HttpError } from '@/api/exchange';
import { needed, recordsOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import { AsyncJobErrorCodes, AsyncJobErrorType } from '@/api/jobEnumerations';
import { type Document, deserializeJsonObject, UnfitAnswer } from '@/api/records';
import { httpTransport } from '@/platform/httpTransport';
import type { VerificationStatus, VerificationType } from './verificationStatus';

/** What the backend says of a refused check, or what the app makes of too many tries. */
export type VerificationError = { code?: string; reason?: string; type?: string };

type Item = { data: { attributes: { state: VerificationStatus } } };

const root = '/api/v1/verification';
/**
 * Ids and types are encoded, so that each stays one segment of the path: a/b would become a%2Fb.
 */
const verificationApiUrls = {
  status: (flowId: string) => `${root}/${encodeURIComponent(flowId)}`,
  item: (type: VerificationType) => `${root}/items/${encodeURIComponent(type)}`,
  verify: (type: VerificationType) => `${root}/items/${encodeURIComponent(type)}/verify`,
  resendTwoFACode: (checkpointId: string) =>
    `/api/v1/checkpoints/${encodeURIComponent(checkpointId)}/resend_code`,
};

const TOO_MANY = 429;

/**
 * An item without a state, or with an empty one, is an error and not a status, so no caller has to
 * deal with undefined.
 */
function toState({ data }: Item) {
  const { state } = data.attributes;
  if (!state) throw new UnfitAnswer('The item has no state');
  return state;
}
/**
 * Gives undefined when there was no answer at all, for instance without a connection, or when its
 * body lists no errors.
 */
const toErrors = ({ answer }: HttpError): VerificationError[] | undefined =>
  (answer?.data as { errors?: VerificationError[] } | undefined)?.errors;

/**
 * Without errorsOf, as for the e-mail, the errors in a refusal are not picked out.
 */
const submit = (type: VerificationType, body: object, errorsOf?: typeof toErrors) =>
  endpoint(http.post<Item>(verificationApiUrls.item(type), body), toState, errorsOf);

export const verificationApi = {
  getStatus: (type: VerificationType) => endpoint(http.get<Item>(verificationApiUrls.item(type)), toState),

  getFlowStatus: (flowId: string) =>
    endpoint(http.get<Document>(verificationApiUrls.status(flowId)), document =>
      deserializeJsonObject(document),
    ),

  /** An item may hold several numbers: the state is that of the one that was sent. */
  submitPhoneForVerification: (phoneNumber: string, twoFa?: boolean, source?: string) =>
    endpoint(
      http.post<Document>(
        verificationApiUrls.item(twoFa ? 'phone-number-two-factor-authentication' : 'phone-number'),
        { value: phoneNumber, source },
      ),
      document => {
        // With the item's state verified and a list that holds 2025550199 as failed, sending
        // 2025550199 gives failed. The item's own state is used only when the number is not in the
        // list or has no state there.
        const { details, state } = deserializeJsonObject(document);
        const numbers = needed(recordsOf(details), 'numbers');
        const known = numbers.find(({ value }) => value === phoneNumber)?.state ?? state;
        return needed(textOf<VerificationStatus>(known), 'state');
      },
    ),

  /** Also an answer that comes through may say that the code is wrong. */
  async verifyPhoneCode(phoneNumber: string, code: string): Promise<ApiResponse> {
    const path = verificationApiUrls.verify('phone-number');
    const body = { token: code, phone_number: phoneNumber };
    // Only a literal true counts. An answer without a body, or without the field, is treated like
    // a wrong code.
    const { data } = await endpoint(http.post<{ success?: boolean }>(path, body));
    return buildResponseObject(data?.success === true);
  },

  submitEmailForVerification: (email: string, source?: string) => submit('email', { value: email, source }),

  // Too many tries are turned into one error with a code of the app's own, whatever the body says;
  // other refusals keep the errors that the backend sent.
  submitSSNForVerification: (ssn?: string) =>
    submit('vorda-kyc', { value: ssn }, error =>
      error.answer?.status === TOO_MANY
        ? [{ reason: AsyncJobErrorCodes.RATE_LIMIT, type: AsyncJobErrorType.NORMAL }]
        : toErrors(error),
    ),

  submitDocumentsForSocureVerification: (documentId: string) =>
    submit('socure_documents', { value: documentId }, toErrors),

  /** Takes the photo's address on the device. A large one may take its time. */
  submitDocumentImageForVerification(photo: string, type: VerificationType) {
    // Being async, it turns a throw into a rejection. A malformed address, on which
    // decodeURIComponent throws, thus reaches endpoint like a failed request.
    const send = async () => {
      const form = new FormData();
      // The address comes percent-encoded, while the file is looked up by its plain name:
      // my%20photo.jpg becomes my photo.jpg.
      const address = decodeURIComponent(photo);
      form.append('value', await httpTransport.toPart({ address, name: `${type}.jpg`, type: 'image/jpeg' }));
      const headers = { Accept: 'application/json' };
      return http.post<Item>(verificationApiUrls.item(type), form, { headers, waits: true });
    };
    return endpoint(send(), toState);
  },

  // Addressed by checkpoint, not by phone number, and without a converter, as nothing is read from
  // the answer here.
  resendTwoFACode: (checkpointId: string) =>
    endpoint(http.post(verificationApiUrls.resendTwoFACode(checkpointId))),
};
