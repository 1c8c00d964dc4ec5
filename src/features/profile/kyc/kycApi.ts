/*
 * Sends a user's details to the backend as one stage of a product's sign-up and turns the answer
 * into either data or a list of errors by field. The nested `UserData` is flattened into the
 * backend's own names, posted as a job, and the errors that come back are renamed the other way,
 * so that callers deal with the app's field names only.
 */
import { type ApiResponse, buildApiPayload } from '@/api/endpoint';
import { http } from '@/api/http';
import { endpointWithJob, type JobDocument, type JobFailure } from '@/api/serverJobs';
import type { UserData } from '@/features/profile/user/userData';
import { toCamelCase } from '@/utils/text';
import { type FieldError, onlyTyped } from '../user/userDetailsUpdate';

export const UpdateUserProduct = { SALARY_ADVANCE: 'salary_advance' } as const;
export type UpdateUserProduct = (typeof UpdateUserProduct)[keyof typeof UpdateUserProduct];

export const UpdateUserStage = { ABOUT_YOU: 'about_you', ADDRESS: 'address' } as const;
export type UpdateUserStage = (typeof UpdateUserStage)[keyof typeof UpdateUserStage];

/**
 * Only under this failure reason are a job's errors read as field errors; under another one the
 * caller gets an empty list.
 */
const REFUSED = 'user_update_failed';

/**
 * The names differ by more than their case: `address.zip` goes out as `postcode` and
 * `address.state` as `us_state`. The stored user is needed for the second line of the address
 * alone.
 */
const generateUpdateUserPayload = (
  product: UpdateUserProduct,
  stage: UpdateUserStage,
  user: UserData,
  stored: UserData,
) =>
  onlyTyped(
    {
      product,
      stage,
      first_name: user.firstName,
      last_name: user.lastName,
      date_of_birth: user.dateOfBirth,
      email: user.email,
      phone_number: user.phoneNumber,
      ssn: user.ssn,
      line_1: user.address.line1,
      line_2: user.address.line2,
      city: user.address.city,
      postcode: user.address.zip,
      us_state: user.address.state,
    },
    { line_2: stored.address.line2 },
  );

type JobError = { field?: string; detail?: string | string[] };

/**
 * A `detail` may be one text or several, of which the first counts: `['Too short', 'Invalid']`
 * gives 'Too short'. An empty list or a missing detail gives an empty message, so `errorMessage`
 * is a string in these cases too.
 */
const generateUpdateUserErrors = (errors: readonly JobError[] = []): FieldError[] =>
  errors.map(({ field = '', detail = '' }) => ({
    fieldName: toCamelCase(field),
    errorMessage: (Array.isArray(detail) ? detail[0] : detail) ?? '',
  }));

export const kycApi = {
  async updateUser(
    product: UpdateUserProduct,
    stage: UpdateUserStage,
    userData: UserData,
    stored: UserData,
  ): Promise<ApiResponse<object>> {
    const attributes = generateUpdateUserPayload(product, stage, userData, stored);
    const answer = await endpointWithJob(
      http.post<JobDocument>('/api/v1/kyc/users', buildApiPayload(attributes)),
    );
    if (answer.success) return { success: true, data: answer.data ?? {} };
    const { failureReason, errors } = (answer.errors ?? {}) as JobFailure;
    // An empty list still means failure, since `success` is false: it says that no single field is
    // known to be at fault.
    const fieldErrors = failureReason === REFUSED ? generateUpdateUserErrors(errors as JobError[]) : [];
    return { success: false, errors: fieldErrors, kind: answer.kind };
  },
};
