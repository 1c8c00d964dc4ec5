import { choose } from './browserPanel.web';
import type { CameraPermission, Photo } from './camera';

let permission: CameraPermission | undefined;

/** Like a phone, it asks for as long as nobody has agreed. Without a camera there is nothing to ask for. */
export async function requestPermission(): Promise<CameraPermission> {
  if (permission && permission !== 'denied') return permission;
  permission = await choose<CameraPermission>(
    'Fenu would like to use the camera',
    'On a phone, the system asks here.',
    { Allow: 'authorized', 'Don’t allow': 'denied', 'This device has none': 'unavailable' },
  );
  return permission ?? 'denied';
}

export async function openSettings() {
  const text = 'On a phone, Fenu’s page in the settings opens here.';
  permission = await choose<CameraPermission>('Camera', text, { Allow: 'authorized', Refuse: 'denied' });
}

export async function takePhoto(): Promise<Photo> {
  const isSharp = await choose('Your photo', 'On a phone, the camera takes it at once.', {
    'Take a good photo': true,
    'Take a blurred photo': false,
  });
  if (isSharp === undefined) throw new Error('The camera gave no photo');
  const photo = await new Promise<Blob | null>(resolve =>
    drawDocument(isSharp).toBlob(resolve, 'image/jpeg', isSharp ? 0.9 : 0.4),
  );
  return { path: URL.createObjectURL(photo!) };
}

const WIDTH = 1250;
const HEIGHT = 1036;
/** Of the card, with the proportions of a real one. */
const CARD = { x: 75, y: 131, width: 1100, height: 774 };

/** A table with somebody's ID on it. */
export function drawDocument(isSharp = true) {
  const canvas = document.createElement('canvas');
  canvas.width = WIDTH;
  canvas.height = HEIGHT;
  const pen = canvas.getContext('2d')!;
  const fill = (colour: string, x: number, y: number, width: number, height: number, radius = 0) => {
    pen.fillStyle = colour;
    pen.beginPath();
    pen.roundRect(x, y, width, height, radius);
    pen.fill();
  };
  const write = (text: string, x: number, y: number, size: number, colour = '#14103a') => {
    pen.fillStyle = colour;
    pen.font = `${size}px Archivo-Regular, system-ui, sans-serif`;
    pen.fillText(text, x, y);
  };
  if (!isSharp) pen.filter = 'blur(28px)';

  fill('#8a6a4f', 0, 0, WIDTH, HEIGHT);
  for (let y = 0; y < HEIGHT; y += 7) fill(y % 3 ? '#93735780' : '#7d5f4680', 0, y, WIDTH, 3);
  fill('#dfe9ff', CARD.x, CARD.y, CARD.width, CARD.height, 44);
  fill('#341cff', CARD.x, CARD.y, CARD.width, 130, 44);
  write('IDENTITY CARD', CARD.x + 50, CARD.y + 90, 64, '#ffffff');
  // The fine lines that make a card hard to copy.
  pen.strokeStyle = '#b9cbf5';
  for (let line = 0; line < 60; line++) {
    pen.beginPath();
    for (let x = 0; x <= CARD.width; x += 10) {
      pen.lineTo(CARD.x + x, CARD.y + 150 + line * 10 + 8 * Math.sin(x / 40 + line / 3));
    }
    pen.stroke();
  }
  fill('#c5d3f2', CARD.x + 50, CARD.y + 190, 330, 430, 20);
  fill('#5b4a8a', CARD.x + 90, CARD.y + 480, 250, 140, 60);
  fill('#f0c9a4', CARD.x + 135, CARD.y + 260, 160, 200, 80);
  const lines = ['Name', 'ALEX SAMPLE', 'Born', '04 / 12 / 1991', 'Number', 'D102 4471 9920'];
  lines.forEach((text, index) => {
    const isLabel = index % 2 === 0;
    write(text, CARD.x + 430, CARD.y + 230 + index * 68, isLabel ? 30 : 50, isLabel ? '#5b6b94' : undefined);
  });
  write('IDSMP<<ALEX<<<<<<<<<<<<<<<<<<<<<<<', CARD.x + 50, CARD.y + 715, 46);
  return canvas;
}
