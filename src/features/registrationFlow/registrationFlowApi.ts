import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { deserializeJsonObject, hyphenatedObjectPropsToCamelCase } from '@/api/records';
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

type RawStage = Omit<RegistrationFlowStage, 'inputs'> & { inputs?: Record<string, unknown> | null };
type FlowDocument = {
  data: { id: string; type: string; attributes: { completed: boolean; stages: RawStage[] } };
};

export const registrationFlowUrls = {
  getRegistrationFlow: (flowId: RegistrationFlowId) =>
    `/api/v1/registration_flows?flow=${encodeURIComponent(flowId)}`,
};

export const transformRawRegistrationStage = (stage: RawStage): RegistrationFlowStage => ({
  completed: stage.completed,
  name: stage.name,
  title: stage.title,
  subtitle: stage.subtitle,
  visible: stage.visible,
  inputs: hyphenatedObjectPropsToCamelCase(stage.inputs ?? {}),
});

export const transformRawRegistrationFlow = (document: FlowDocument): RegistrationFlow => ({
  completed: document.data.attributes.completed,
  stages: deserializeJsonObject(document, true).stages.map(transformRawRegistrationStage),
});

export const registrationFlowApi = {
  getRegistrationFlow: (flowId: RegistrationFlowId) =>
    endpoint(
      http.get<FlowDocument>(registrationFlowUrls.getRegistrationFlow(flowId)),
      transformRawRegistrationFlow,
    ),
};
