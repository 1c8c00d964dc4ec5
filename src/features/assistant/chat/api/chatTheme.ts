import { recordOf, textOf } from '@/api/fields';
import { type Document, deserializeJsonObject, type Raw } from '@/api/records';
import type { ChatThemeRecord } from '@/state/shared/sharedState';

/** From a record with names in camel case. Empty values are left out, so that a reader falls back to its defaults. */
export function toChatTheme(record: Raw): ChatThemeRecord {
  const { themes, backgroundImageUrl, backgroundVideoUrl, id, logoImageUrl, logoLottieJson, name, type } =
    record;
  const named = { backgroundImageUrl, backgroundVideoUrl, id, logoImageUrl, name, type };
  const texts = Object.entries({ ...recordOf(themes), ...named }).flatMap(([field, value]) => {
    const text = textOf(value);
    return text ? [[field, text]] : [];
  });
  const logo = recordOf(logoLottieJson);
  return { ...Object.fromEntries(texts), ...(logo && { logoLottieJson: logo }) };
}

export const transformChatTheme = (answer: Document) => toChatTheme(deserializeJsonObject(answer));
