import { buildApiPayload, endpoint } from '@/api/endpoint';
import { idOf, recordOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import { type Raw, toRecord } from '@/api/records';
import type { RouteName } from '@/navigation/routes';
import type { LogScreenTemplateEvent } from './screenTemplates';

/** Places in the app where the backend may want to say something. */
export const UserPromptLocation = {
  INITIAL_APP_OPEN: 'initial_app_open',
  POST_CASH_ADVANCE_SUCCESS: 'post_cash_advance_success',
} as const;
export type UserPromptLocation = (typeof UserPromptLocation)[keyof typeof UserPromptLocation];

/** One prompt: the page that shows it, and what that page is to say. */
export type ScreenTemplateData = {
  route: RouteName;
  name?: string | null;
  /** Under which the backend hears what became of it. */
  decisionId?: string | number | null;
  configuration?: Raw;
};
/** A prompt without a page is none. */
function toPrompt(value: unknown): ScreenTemplateData | undefined {
  const raw = recordOf(value);
  const route = textOf<RouteName>(raw?.route);
  return (
    route && {
      route,
      name: textOf(raw?.name),
      decisionId: idOf(raw?.decisionId),
      configuration: recordOf(raw?.configuration),
    }
  );
}

export const screenTemplatesUrls = {
  contentForLocation: (location: UserPromptLocation) =>
    `api/v1/user_prompts/content_for_locations?locations=${location}`,
  logScreenTemplateEvent: (id: string | number) =>
    `api/v1/user_prompts/decisions/${encodeURIComponent(id)}/events`,
};

export const screenTemplatesApi = {
  /** By the location's name in camel case; a location without a prompt has none. */
  getContentForLocation: (location: UserPromptLocation) =>
    endpoint(
      http.get<object>(screenTemplatesUrls.contentForLocation(location)),
      (prompts): Partial<Record<string, ScreenTemplateData>> =>
        Object.fromEntries(
          Object.entries(toRecord(prompts)).map(([name, prompt]) => [name, toPrompt(prompt)]),
        ),
    ),

  logEvent: ({ id, event }: { id: string | number; event: LogScreenTemplateEvent }) =>
    endpoint(
      http.post(screenTemplatesUrls.logScreenTemplateEvent(id), buildApiPayload({ name: event })),
      () => undefined,
    ),
};
