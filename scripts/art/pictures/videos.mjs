// Records the short videos that explain what the paid plan brings:
//   node scripts/art/pictures/videos.mjs [NAME...]     (names: only these are recorded again)
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { C, emoji } from './kit.mjs';

/**
 * Width and height in pixels. The fixed places in record, such as 290 for the first line and 640
 * for the picture, are laid out for this height.
 */
const SIZE = [540, 1168];
/** Of each scene, in milliseconds. */
const SCENE = 2600;

/** The ground, what falls through it, and what each scene says and shows. */
const videos = {
  credit_score: [
    [C.navy, C.blueLight],
    'star',
    [
      [['Your credit', 'score'], 'bar-chart'],
      [['See it change', 'every month'], 'eyes'],
      [['Find out how', 'to nudge it up'], 'rocket'],
    ],
  ],
  autosave: [
    [C.greenDeep, C.blueLight],
    'coin',
    [
      [['Save without', 'noticing'], 'pig-face'],
      [['A little', 'each week'], 'calendar'],
      [['Stop whenever', 'you like'], 'raised-hand'],
    ],
  ],
  daily_cash: [
    [C.blue, C.purple],
    'dollar-banknote',
    [
      [['Shop where you', 'always shop'], 'shopping-cart'],
      [['Some of it', 'comes back'], 'money-with-wings'],
      [['The very next', 'morning'], 'sun-with-face'],
    ],
  ],
  goals: [
    [C.pink, C.orange],
    'sparkles',
    [
      [['Pick something', 'worth it'], 'desert-island'],
      [['Watch it get', 'closer'], 'bullseye'],
      [['Then spend it,', 'guilt-free'], 'party-popper'],
    ],
  ],
};

/**
 * Goes into the page's style as text, so that the page needs no access to files or a network.
 */
const font = readFileSync(
  createRequire(import.meta.url).resolve(
    '@fontsource-variable/archivo/files/archivo-latin-standard-normal.woff2',
  ),
).toString('base64');
const drawing = name =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="512" height="512" viewBox="0 0 128 128">${emoji(name, 64, 64, 124)}</svg>`;

/** Runs in the browser: plays the scenes on a canvas, and records it. */
async function record({ size: [width, height], colours, flake, scenes, sceneTime }) {
  // The type is needed for the blob to be read as SVG, and decode waits until the image can be
  // drawn at once.
  const load = async svg => {
    const image = new Image();
    image.src = URL.createObjectURL(new Blob([svg], { type: 'image/svg+xml' }));
    await image.decode();
    return image;
  };
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  document.body.append(canvas);
  const pen = canvas.getContext('2d');
  // A canvas does not wait for a font: without this the first frames could show another one.
  await document.fonts.load('900 80px Archivo', 'a');
  const small = await load(flake);
  const large = await Promise.all(scenes.map(([, svg]) => load(svg)));
  const ground = pen.createLinearGradient(0, 0, 0, height);
  // Stops must lie between 0 and 1, so the index serves for exactly two colours; a third would
  // throw.
  for (const [i, colour] of colours.entries()) ground.addColorStop(i, colour);

  // Grows from 0, shoots past 1 and settles: at 0.3 it gives about 1.17. By 1 the swing is under
  // half a percent, so the cut to 1 cannot be seen.
  const spring = t => (t >= 1 ? 1 : 1 - Math.cos(t * 9) * Math.exp(-t * 5.5));
  // Works out the whole picture from the time alone, so a late or skipped frame shifts nothing
  // after it. The ground goes first and covers the frame before.
  const draw = time => {
    pen.globalAlpha = 1;
    pen.fillStyle = ground;
    pen.fillRect(0, 0, width, height);
    for (let i = 0; i < 9; i++) {
      // Nine flakes, a ninth of the way apart, each take 5.2 seconds from 60 pixels above the
      // canvas to 60 below it. The largest is 62 wide, so the jump back to the top stays out of
      // sight.
      const way = (time / 5200 + i / 9) % 1;
      const side = 34 + (i % 3) * 14;
      pen.globalAlpha = 0.35;
      pen.save();
      pen.translate(((i * 211) % width) + 14 * Math.sin(way * 9 + i), way * (height + 120) - 60);
      pen.rotate(Math.sin(way * 6 + i) * 0.7);
      pen.drawImage(small, -side / 2, -side / 2, side, side);
      pen.restore();
    }
    // The last frame comes at or just after the end, 7800 ms for three scenes, where the division
    // gives 3; the limit keeps it in scene 2.
    const scene = Math.min(scenes.length - 1, Math.floor(time / sceneTime));
    const t = (time - scene * sceneTime) / sceneTime;
    // Runs from 0 to 1 in the last tenth of a scene, 260 ms, and fades out lines and picture. The
    // last scene stays.
    const leaving = scene === scenes.length - 1 ? 0 : Math.max(0, (t - 0.9) / 0.1);
    pen.globalAlpha = 1 - leaving;
    pen.fillStyle = '#fff';
    pen.textAlign = 'center';
    pen.font = '900 72px Archivo';
    for (const [i, line] of scenes[scene][0].entries()) {
      // Each line starts 0.08 of a scene, 208 ms, after the one above it and takes 468 ms to rise
      // into place.
      const come = Math.min(1, Math.max(0, (t - i * 0.08) / 0.18));
      pen.globalAlpha = come * (1 - leaving);
      pen.fillText(line, width / 2, 290 + i * 84 + 40 * (1 - come) ** 2 - 40 * leaving, width - 48);
    }
    pen.globalAlpha = 1 - leaving;
    const side = 300 * spring(t * 2.2) * (1 - 0.2 * leaving);
    pen.save();
    pen.translate(width / 2, 640 + 10 * Math.sin(t * 7));
    pen.rotate(0.08 * Math.sin(t * 6));
    pen.drawImage(large[scene], -side / 2, -side / 2, side, side);
    pen.restore();
  };

  const parts = [];
  const recorder = new MediaRecorder(canvas.captureStream(30), {
    mimeType: 'video/mp4;codecs=avc1.640028',
    videoBitsPerSecond: 900_000,
  });
  // The last data arrives before the stop event, so once ended resolves, parts holds the whole
  // recording.
  recorder.ondataavailable = ({ data }) => parts.push(data);
  const ended = new Promise(resolve => {
    recorder.onstop = resolve;
  });
  draw(0);
  recorder.start();
  const start = performance.now();
  await new Promise(resolve => {
    // The recorder runs in real time, so the clock and not a count of frames says what to draw.
    const step = () => {
      const time = performance.now() - start;
      draw(time);
      if (time < scenes.length * sceneTime) requestAnimationFrame(step);
      else resolve();
    };
    step();
  });
  recorder.stop();
  await ended;
  const bytes = new Uint8Array(await new Blob(parts).arrayBuffer());
  let text = '';
  // Only plain values come back from the page, hence text. It is put together in pieces because
  // too many arguments in one call would throw.
  for (let i = 0; i < bytes.length; i += 8192) text += String.fromCharCode(...bytes.subarray(i, i + 8192));
  return btoa(text);
}

const out = fileURLToPath(new URL('../../../backend/movingPictures/', import.meta.url));
mkdirSync(out, { recursive: true });
const only = process.argv.slice(2);
const browser = await chromium.launch({ executablePath: process.env.CHROME_PATH ?? '/usr/bin/chromium' });
for (const [name, [colours, flake, scenes]] of Object.entries(videos)) {
  if (only.length && !only.includes(name)) continue;
  const page = await browser.newPage();
  await page.setContent(
    `<style>@font-face{font-family:Archivo;src:url(data:font/woff2;base64,${font});font-weight:100 900}</style>`,
  );
  // Playwright sends record to the page as source, so it can use nothing from this module but what
  // is passed here.
  const recorded = await page.evaluate(record, {
    size: SIZE,
    colours,
    flake: drawing(flake),
    scenes: scenes.map(([lines, picture]) => [lines, drawing(picture)]),
    sceneTime: SCENE,
  });
  const bytes = Buffer.from(recorded, 'base64');
  writeFileSync(`${out}${name}.mp4`, bytes);
  console.log(`${name}: ${Math.round(bytes.length / 1000)} kB`);
  await page.close();
}
await browser.close();
