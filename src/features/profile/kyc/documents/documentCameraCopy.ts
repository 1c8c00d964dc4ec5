/**
 * Holds the texts for the camera page's shutter and notices.
 */
export const documentCameraCopy = {
  SHUTTER: 'Take the photo',
  DENIED: 'For this to work, we need access to your camera',
  OPEN_SETTINGS: 'Open permissions',
  MISSING: 'There’s no camera here to take it with',
};
