/*
 * Fetches the assistant's stories and turns each raw record into the form that the state holds. A
 * record with no picture, video or animation throws UnfitAnswer, and the list is read on without
 * it. Each story leaves here as unseen; the reducer sets the flag from the ids it remembers.
 */
import { endpoint } from '@/api/endpoint';
import { dateOf, recordOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import { type Document, type RawResource, readList, UnfitAnswer } from '@/api/records';
import type { LottieAnimation } from '@/ui/animation/player';
import type { FenuStoryRecord } from './storyRecords';

function transformRawFenuStory(raw: RawResource): FenuStoryRecord {
  const photoUrl = textOf(raw.photoUrl);
  const videoUrl = textOf(raw.videoUrl);
  const lottieJson = recordOf(raw.lottieJson) as LottieAnimation | undefined;
  if (!photoUrl && !videoUrl && !lottieJson) throw new UnfitAnswer(`The story ${raw.id} shows nothing`);
  const availableFrom = dateOf(raw.availableFrom);
  // The record's type demands strings for command and label, so a missing one becomes empty, while
  // a missing postback may stay absent.
  return {
    id: raw.id,
    photoUrl,
    videoUrl,
    availableFrom: availableFrom ? new Date(availableFrom) : undefined,
    lottieJson,
    command: textOf(raw.command) ?? '',
    ctaText: textOf(raw.ctaText) ?? '',
    postback: textOf(raw.postback),
    seen: false,
  };
}

export const transformRawFenuStories = (document: Document) => readList(document, transformRawFenuStory);

export const fenuStoriesApi = {
  /** None without an answer. */
  async getFenuStories(): Promise<FenuStoryRecord[]> {
    const { data } = await endpoint(http.get<Document>('api/v1/fenu_stories'), transformRawFenuStories);
    return data ?? [];
  },
};
