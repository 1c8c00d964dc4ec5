import { endpoint } from '@/api/endpoint';
import { dateOf, flagOf, listOf, needed, partsOf, textOf, textsOf } from '@/api/fields';
import { http } from '@/api/http';
import { type Document, deserializeJsonObject, type Raw, toRecord } from '@/api/records';
import type { RegistrationFlowId } from './registrationFlowIds';

export type RegistrationFlowStage = {
  completed: boolean;
  /** A `RegistrationFlowStageName`, or one that this version of the app doesn't know. */
  name: string;
  title: string;
  subtitle: string;
  /** Whether a checklist shows it. */
  visible: boolean;
  inputs: Record<string, any>;
};

/** What the backend asks of a user before a paid product starts, and how far the user has come. */
export type RegistrationFlow = { completed: boolean; stages: RegistrationFlowStage[] };

export const registrationFlowUrls = {
  getRegistrationFlow: (flowId: RegistrationFlowId) =>
    `/api/v1/registration_flows?flow=${encodeURIComponent(flowId)}`,
};

/** What the backend knows already: most of it are states, by the names of what they are about. */
const readInputs = partsOf(({ record }) => ({
  userDetails: record,
  firstName: textOf,
  lastName: textOf,
  phoneNumber: textOf,
  email: textOf,
  dateOfBirth: textOf,
  address: record,
  line1: textOf,
  line2: textOf,
  city: textOf,
  postcode: textOf,
  usState: textOf,
  kyc: record,
  salaryAdvanceCard: record,
  subscriptionCard: record,
  provider: textOf,
  last4Digits: textOf,
  incomeAccountIds: textsOf,
  topUpSchedule: record,
  minDate: dateOf,
  maxDate: dateOf,
  suggestedDate: dateOf,
}));

export const transformRawRegistrationStage = (stage: Raw): RegistrationFlowStage => ({
  completed: flagOf(stage.completed) ?? false,
  name: needed(textOf(stage.name), 'name'),
  title: textOf(stage.title) ?? '',
  subtitle: textOf(stage.subtitle) ?? '',
  visible: flagOf(stage.visible) ?? false,
  inputs: readInputs(toRecord(stage.inputs)),
});

export function transformRawRegistrationFlow(document: Document): RegistrationFlow {
  const { completed, stages } = deserializeJsonObject(document);
  return {
    completed: flagOf(completed) ?? false,
    stages: needed(listOf(stages, transformRawRegistrationStage), 'stages'),
  };
}

export const registrationFlowApi = {
  getRegistrationFlow: (flowId: RegistrationFlowId) =>
    endpoint(
      http.get<Document>(registrationFlowUrls.getRegistrationFlow(flowId)),
      transformRawRegistrationFlow,
    ),
};
