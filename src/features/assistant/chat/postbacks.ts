/**
 * A postback tells the backend what to do: a name, then parameters, as "NAME#key=value#key=value". Nothing is escaped:
 * some values bring parameters of their own along.
 */
export const buildPostback = (name: string, parameters: Record<string, string | number> = {}) =>
  name.toUpperCase() +
  Object.entries(parameters)
    .map(([key, value]) => `#${key}=${value}`)
    .join('');

export const buildStartChatFlowPostback = (flowRootName: string) =>
  buildPostback('START_CHAT_FLOW', { flow_root_name: flowRootName });

export const buildHomePostback = () => buildPostback('MENU_HOME');

export const parsePostbackName = (postback: string) => postback.split('#', 1)[0]!;

export function parsePostbackParameters(postback: string): Partial<Record<string, string>> {
  const pairs = postback
    .split('#')
    .slice(1)
    .map(parameter => parameter.split('=') as [string, string?])
    .filter(([key, value]) => key && value);
  return Object.assign(Object.create(null), Object.fromEntries(pairs));
}
