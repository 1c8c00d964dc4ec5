import { fieldsOf, recordOf, textOf, textsOf } from '@/api/fields';
import { toRecord } from '@/api/records';

/** The texts, colours and picture of the page that asks for notifications. */
const toVars = fieldsOf({
  /** White when absent. */
  backgroundColour: textOf,
  headlineColour: textOf,
  headlineCopy: textOf,
  h2Colour: textOf,
  h2Copy: textOf,
  illustrationUrl: textOf,
  /** What the assistant says, bubble by bubble. */
  chatMessages: textsOf,
  /** On the button that allows notifications. */
  ctaCopy: textOf,
  notificationCopy: textOf,
});
export type NotificationTemplateVars = Partial<ReturnType<typeof toVars>>;

/** Which design the backend has chosen for that page, and what it says. */
export type NotificationTemplate = { templateName?: string; templateVars?: NotificationTemplateVars };

export function toNotificationTemplate(answer: unknown): NotificationTemplate {
  const { templateName, templateVars } = toRecord(answer);
  const vars = recordOf(templateVars);
  return { templateName: textOf(templateName), templateVars: vars && toVars(vars) };
}
