/*
 * Paints a sample document lying on a table onto a canvas. The table is painted first, from the
 * photo's corner; then the origin moves to the paper's corner, and everything after counts from
 * there. Each document is a function in papers, so only the wanted one is painted, and later
 * strokes cover earlier ones.
 */
import type { PhotographedDocument } from './camera';

const INK = '#14103a';

/** Of the photo, and of the paper or card on it, with the proportions of real ones. */
const formats = {
  card: { width: 1250, height: 1036, x: 75, y: 131, paperWidth: 1100, paperHeight: 774 },
  letter: { width: 1036, height: 1400, x: 70, y: 121, paperWidth: 896, paperHeight: 1158 },
};

/** A table with somebody's document on it. */
export function drawDocument(subject: PhotographedDocument = 'id', isSharp = true) {
  // The identity card and the social security card share one format. What is left in size is the
  // photo's width and height. The canvas gets them before its context is set up, because a new
  // size would reset the context, the blur included.
  const { x, y, paperWidth, paperHeight, ...size } = formats[subject === 'letter' ? 'letter' : 'card'];
  const canvas = Object.assign(document.createElement('canvas'), size);
  const pen = canvas.getContext('2d')!;
  if (!isSharp) pen.filter = 'blur(28px)';
  const fill = (colour: string, left: number, top: number, width: number, height: number, radius = 0) => {
    pen.fillStyle = colour;
    pen.beginPath();
    pen.roundRect(left, top, width, height, radius);
    pen.fill();
  };

  fill('#8a6a4f', 0, 0, size.width, size.height);
  // Stripes 3 high, 7 apart. row % 3 is 0 for 0, 21 and 42, so every third stripe has the other
  // colour.
  for (let row = 0; row < size.height; row += 7) {
    fill(row % 3 ? '#93735780' : '#7d5f4680', 0, row, size.width, 3);
  }
  pen.translate(x, y);
  const write = (text: string, left: number, top: number, points: number, colour = INK) => {
    pen.fillStyle = colour;
    pen.font = `${points}px Archivo-Regular, system-ui, sans-serif`;
    pen.fillText(text, left, top);
  };
  /** The fine lines that make a card hard to copy. */
  const guilloche = (colour: string) => {
    pen.strokeStyle = colour;
    for (let line = 0; line < 60; line++) {
      pen.beginPath();
      for (let across = 0; across <= paperWidth; across += 10) {
        // Each line waves 8 up and down, a third of a radian further on than the one above. The
        // last lies around 150 + 590 = 740, still on a card 774 high.
        pen.lineTo(across, 150 + line * 10 + 8 * Math.sin(across / 40 + line / 3));
      }
      pen.stroke();
    }
  };
  const papers: Record<PhotographedDocument, () => void> = {
    id() {
      fill('#dfe9ff', 0, 0, paperWidth, paperHeight, 44);
      fill('#341cff', 0, 0, paperWidth, 130, 44);
      write('IDENTITY CARD', 50, 90, 64, '#ffffff');
      guilloche('#b9cbf5');
      fill('#c5d3f2', 50, 190, 330, 430, 20);
      fill('#5b4a8a', 90, 480, 250, 140, 60);
      fill('#f0c9a4', 135, 260, 160, 200, 80);
      const lines = ['Name', 'ALEX SAMPLE', 'Born', '04 / 12 / 1991', 'Number', 'D102 4471 9920'];
      // Labels stand at even places with their values below: 'Name' at 230, 'ALEX SAMPLE' at 298.
      lines.forEach((text, index) => {
        const isLabel = index % 2 === 0;
        write(text, 430, 230 + index * 68, isLabel ? 30 : 50, isLabel ? '#5b6b94' : INK);
      });
      write('IDSMP<<ALEX<<<<<<<<<<<<<<<<<<<<<<<', 50, 715, 46);
    },
    socialSecurityCard() {
      fill('#e8f1ee', 0, 0, paperWidth, paperHeight, 24);
      guilloche('#b5d2c8');
      write('SOCIAL SECURITY', 260, 120, 72, '#2f5d6b');
      write('This number has been established for', 260, 300, 34);
      // No such number is ever given out.
      write('000-12-3456', 330, 430, 84);
      write('ALEX SAMPLE', 330, 540, 64);
      write('Signature', 330, 690, 30, '#5b6b94');
    },
    letter() {
      fill('#fbfaf6', 0, 0, paperWidth, paperHeight, 6);
      fill('#ffb300', 60, 60, 90, 90, 45);
      write('Sample Power & Light', 180, 122, 48);
      ['Alex Sample', '12 Sample Street', 'Sampletown, AZ 85000'].forEach((text, index) => {
        write(text, 60, 260 + index * 46, 34);
      });
      write('Your bill for February', 60, 470, 44);
      for (let line = 0; line < 14; line++) {
        write('The quick brown fox pays for the light it has used.', 60, 540 + line * 40, 27, '#4a4a5c');
      }
    },
  };
  papers[subject]();
  return canvas;
}
