/*
 * Fetches the stories and turns each raw one into a record with its gaps filled. getFenuStories
 * hands the answer to transformRawFenuStories, which converts the list item by item.
 */
import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { type Document, deserializeJsonList, readEach, UnfitAnswer } from '@/api/records';
import type { FenuStoryRecord } from './storyRecords';

/**
 * Loosens the fields that may be absent or null, and drops seen, which is set here.
 */
type RawStory = Omit<FenuStoryRecord, 'availableFrom' | 'command' | 'ctaText' | 'seen'> & {
  availableFrom?: string | null;
  command?: string | null;
  ctaText?: string | null;
};

function transformRawFenuStory(raw: RawStory): FenuStoryRecord {
  const { id, photoUrl, videoUrl, availableFrom, lottieJson, command, ctaText, postback } = raw;
  // One of the three media is enough for a story to be fit.
  if (!photoUrl && !videoUrl && !lottieJson) throw new UnfitAnswer(`The story ${id} shows nothing`);
  // The check on availableFrom matters: new Date(null) would be a date in 1970, not a missing one.
  return {
    id,
    photoUrl,
    videoUrl,
    availableFrom: availableFrom ? new Date(availableFrom) : undefined,
    lottieJson,
    command: command || '',
    ctaText: ctaText || '',
    postback,
    seen: false,
  };
}

export const transformRawFenuStories = (document: Document) =>
  readEach(deserializeJsonList<RawStory>(document, true), transformRawFenuStory);

export const fenuStoriesApi = {
  /** None without an answer. */
  async getFenuStories(): Promise<FenuStoryRecord[]> {
    const { data } = await endpoint(http.get<Document>('api/v1/fenu_stories'), transformRawFenuStories);
    return data ?? [];
  },
};
