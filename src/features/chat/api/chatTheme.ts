import { deserializeJsonObject } from '@/api/records';
import type { ChatThemeRecord } from '@/state/shared/sharedState';

/** Empty values are left out, so that a reader falls back to its defaults. */
export function transformChatTheme(answer: any): ChatThemeRecord {
  const { themes, backgroundImageUrl, backgroundVideoUrl, id, logoImageUrl, logoLottieJson, name, type } =
    deserializeJsonObject(answer, true);
  const named = { backgroundImageUrl, backgroundVideoUrl, id, logoImageUrl, logoLottieJson, name, type };
  return Object.fromEntries(
    Object.entries({ ...themes, ...named }).filter(([, value]) => value != null && value !== ''),
  ) as ChatThemeRecord;
}
