import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** "unavailable": no camera is on the side of the screen. */
export type CameraPermission = 'authorized' | 'denied' | 'unavailable';

export type Camera = {
  /** Asks the user, unless that is settled. */
  requestPermission(): Promise<CameraPermission>;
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
