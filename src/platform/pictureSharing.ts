import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { ShareOutcome } from './shareSheet';

export type SharingApp = 'instagram' | 'facebook' | 'mail' | 'gmail';

/** What stands around a picture in a story. */
export type StoryFrame = { title: string; topColor: string; bottomColor: string; link: string };

/** Hands a picture of what is on the screen to other apps. */
export type PictureSharing = {
  /** Of the apps that take pictures, those that are there. */
  findApps(): Promise<SharingApp[]>;
  /** Takes the picture, and answers the address of its file. */
  capture(view: RefObject<View | null>): Promise<string>;
  toStory(picture: string, frame: StoryFrame): Promise<void>;
  toFacebook(picture: string): Promise<void>;
  toMail(picture: string): Promise<void>;
  /** To any app, by the phone's own sheet. */
  toAny(picture: string): Promise<ShareOutcome>;
};

export declare const pictureSharing: PictureSharing;
