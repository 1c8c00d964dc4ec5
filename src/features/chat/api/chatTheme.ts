import { deserializeJsonObject } from '@/api/records';
import type { ChatThemeRecord } from '@/state/shared/sharedState';

/** From a record with names in camel case. Empty values are left out, so that a reader falls back to its defaults. */
export function toChatTheme(record: any): ChatThemeRecord {
  const { themes, backgroundImageUrl, backgroundVideoUrl, id, logoImageUrl, logoLottieJson, name, type } =
    record;
  const named = { backgroundImageUrl, backgroundVideoUrl, id, logoImageUrl, logoLottieJson, name, type };
  return Object.fromEntries(
    Object.entries({ ...themes, ...named }).filter(([, value]) => value != null && value !== ''),
  ) as ChatThemeRecord;
}

export const transformChatTheme = (answer: any) => toChatTheme(deserializeJsonObject(answer, true));
