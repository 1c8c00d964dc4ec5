/*
 * Plays the phone's camera with panels that ask what should happen. The answer about permission is
 * kept in one variable until the page is reloaded, written by requestPermission and openSettings
 * alike. takePhoto doesn't look at it: it draws a document and answers the address of a JPEG.
 */
import { choose } from './browserPanel.web';
import type { CameraPermission, Photo, PhotographedDocument } from './camera';
import { drawDocument } from './practiceDocuments.web';

export { drawDocument };

let permission: CameraPermission | undefined;

/** Like a phone, it asks for as long as nobody has agreed. Without a camera there is nothing to ask for. */
export async function requestPermission(): Promise<CameraPermission> {
  if (permission && permission !== 'denied') return permission;
  permission = await choose<CameraPermission>(
    'Fenu would like to use the camera',
    'On a phone, the system asks here.',
    { Allow: 'authorized', 'Don’t allow': 'denied', 'This device has none': 'unavailable' },
  );
  // No answer counts as a refusal here, but is kept as undefined, so the next call asks again.
  return permission ?? 'denied';
}

export async function openSettings() {
  const text = 'On a phone, Fenu’s page in the settings opens here.';
  permission = await choose<CameraPermission>('Camera', text, { Allow: 'authorized', Refuse: 'denied' });
}

export async function takePhoto(subject?: PhotographedDocument): Promise<Photo> {
  const isSharp = await choose('Your photo', 'On a phone, the camera takes it at once.', {
    'Take a good photo': true,
    'Take a blurred photo': false,
  });
  // Compared with undefined, because false is a real answer: a blurred photo.
  if (isSharp === undefined) throw new Error('The camera gave no photo');
  const photo = await new Promise<Blob | null>(resolve =>
    drawDocument(subject, isSharp).toBlob(resolve, 'image/jpeg', isSharp ? 0.9 : 0.4),
  );
  // The address keeps the photo in memory until it is revoked or the page goes.
  return { path: URL.createObjectURL(photo!) };
}
