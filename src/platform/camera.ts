import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type CameraSide = 'front' | 'back';

/** "unavailable": no camera is on that side. */
export type CameraPermission = 'authorized' | 'denied' | 'unavailable';

/** `path` is the address under which the device keeps it. */
export type Photo = { path: string };

export type Camera = {
  /** Asks the user, unless that is settled. */
  requestPermission(side: CameraSide): Promise<CameraPermission>;
  /** Opens the page on which the user can change their mind. */
  openSettings(): Promise<void>;
  deletePhoto(photo: Photo): Promise<void>;
};

export declare const camera: Camera;

export type FrontCameraProps = {
  /** The picture is live. */
  isActive: boolean;
  /** As long as it is set, a video is made: with sound, if the user lets the device listen. */
  isRecording: boolean;
  /** Takes the address of a finished video, which stays on the device. */
  onRecorded: (path: string) => void;
  /** Nothing is being recorded, or any more. */
  onError: (error: unknown) => void;
  style?: StyleProp<ViewStyle>;
};

/** What the camera on the side of the screen sees. Only for whoever has the permission. */
export declare const FrontCamera: ComponentType<FrontCameraProps>;

/** Where there is no camera to try things with, it is drawn. */
export type PhotographedDocument = 'id' | 'letter' | 'socialSecurityCard';

export type BackCameraProps = {
  /** What is going to lie before it. */
  subject?: PhotographedDocument;
  /** Once it is set, a photo is taken. */
  isTaking: boolean;
  onTaken: (photo: Photo) => void;
  /** There is no photo. */
  onError: (error: unknown) => void;
  /** There is no camera. */
  onMissing: () => void;
  style?: StyleProp<ViewStyle>;
};

/** What lies before the user. Only for whoever has the permission, and as long as it is looked at. */
export declare const BackCamera: ComponentType<BackCameraProps>;
