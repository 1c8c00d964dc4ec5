// Draws the moving pictures that the backend shows with the days of a roundup:
//   node scripts/art/pictures/moving.mjs [NAME...]     (names: only these are drawn again)
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import sharp from 'sharp';
import { sparkle, star } from './decorations.mjs';
import { openEasel } from './easel.mjs';
import { at, C, ellipse, emoji, fill, ground } from './kit.mjs';
import { coin, note, piggy } from './objects.mjs';

const SIZE = [250, 200];
const FRAMES = 20;
/** Milliseconds. */
const PAUSE = 70;

/** From -1 to 1 and back, `times` in a loop. */
const wave = (t, times = 1, shift = 0) => Math.sin(2 * Math.PI * (t * times + shift));
/** Where something is that passes once in a loop, and others after it. */
const pass = (t, index, count) => (t + index / count) % 1;
/** Comes and goes at the ends of its way. */
const fade = way => Math.min(1, 6 * way, 4 * (1 - way));
/**
 * Spreading `Array(count)` turns its holes into real entries, which `map` would otherwise skip.
 * The parts are markup and so are joined without a separator.
 */
const many = (count, draw) => [...Array(count)].map((_, index) => draw(index)).join('');

/**
 * Each key is a file name, and each function gives the markup for a moment `t` from 0 up to, but
 * not including, 1. For the loop to close without a jump, `wave` needs a whole number of `times`,
 * and a thing moved by `pass` has to be invisible where it starts over.
 */
const pictures = {
  /** Money that leaves a burning bag. */
  'spendiest-day': t =>
    ground(125, 188, 70) +
    emoji('fire', 86 + 2 * wave(t, 2), 118, 92 + 8 * wave(t, 3), { rot: -10 + 3 * wave(t, 2) }) +
    emoji('fire', 164 - 2 * wave(t, 2), 118, 92 - 8 * wave(t, 3), { rot: 10 + 3 * wave(t, 2) }) +
    emoji('fire', 125, 96, 118 + 8 * wave(t, 2, 0.3)) +
    emoji('money-bag', 125, 136 + 1.5 * wave(t, 4), 108, { rot: 2 * wave(t, 4, 0.2) }) +
    many(3, index => {
      const way = pass(t, index, 3);
      const x = [62, 188, 125][index] + 12 * wave(way, 1);
      // The note rises from y 120 to 12. `fade` gives 0 at both ends, which hides the leap back to
      // the start: way 0.1 shows it at 0.6, way 0.5 fully, way 0.9 at 0.4.
      return at(x, 120 - 108 * way, note(0, 0, 52, { rot: 14 * wave(way, 1, 0.2) }), { opacity: fade(way) });
    }),

  /** A party that somebody pays for. */
  'spendiest-day-of-week': t =>
    many(5, index => {
      const way = pass(t, index, 5);
      // `squash` swings between 0.2 and 1, so the coin seems to spin and yet never shrinks to a
      // line.
      return at(
        24 + index * 50,
        -10 + 216 * way,
        coin(0, 0, 13, { squash: Math.abs(wave(way, 2)) * 0.8 + 0.2 }),
        {
          rot: 20 * wave(way, 1),
          opacity: fade(way),
        },
      );
    }) +
    ground(125, 190, 62) +
    at(125, 0, emoji('mirror-ball', 0, 32, 62), { rot: 5 * wave(t) }) +
    note(44 + 4 * wave(t, 2), 116 - 8 * wave(t, 2), 78, { rot: -28 + 14 * wave(t, 2) }) +
    note(206 - 4 * wave(t, 2), 116 - 8 * wave(t, 2), 78, { rot: 28 - 14 * wave(t, 2), flip: true }) +
    emoji('money-mouth-face', 125, 132 + 5 * wave(t, 2), 108, { rot: 7 * wave(t) }),

  /** A piggy bank in bed by nine. */
  'cheapest-day-of-week': t =>
    emoji('crescent-moon', 40, 40, 50, { rot: 4 * wave(t) }) +
    many(3, index =>
      star([92, 56, 150][index], [26, 90, 18][index], 13 + 4 * wave(t, 1, index / 3), C.yellow, { rot: 10 }),
    ) +
    ground(124, 186, 84) +
    at(
      122,
      182,
      at(
        0,
        -58,
        piggy(0, 0, 158, { money: false }) +
          // Its eyes are closed.
          fill('#FF8FB4', ellipse(38, -10, 7.5, 8.5)) +
          fill('#FF8FB4', ellipse(60, -13, 7, 8)) +
          '<path d="M31 -10Q38 -4 45 -10M54 -13Q60 -7 66 -13" fill="none" stroke="#2b0a3d" stroke-width="3.4" stroke-linecap="round"/>',
      ),
      { sx: 1 - 0.015 * wave(t), sy: 1 + 0.03 * wave(t) },
    ) +
    many(3, index => {
      const way = pass(t, index, 3);
      return at(
        194 + 16 * way + 5 * wave(way, 1),
        104 - 84 * way,
        emoji('zzz', 0, 0, 16 + 22 * way, { map: ([hue, , light]) => [hue, 0.6, 0.8 + 0.2 * light] }),
        {
          opacity: fade(way),
        },
      );
    }),

  /** Money that grows, for once. */
  'cheapest-day': t =>
    ground(125, 190, 58) +
    at(125, 188, emoji('potted-plant', 0, -62, 128), { rot: 3 * wave(t) }) +
    many(3, index => {
      // Runs between 0 and 1, a third of a loop apart for the three coins, so each radius swells
      // from 11 to 19 at its own time.
      const ripe = 0.5 + 0.5 * wave(t, 1, index / 3);
      const [x, y] = [
        [84, 74],
        [166, 70],
        [125, 40],
      ][index];
      return coin(x + 3 * wave(t), y, 11 + 8 * ripe, { rim: 2 });
    }) +
    many(4, index =>
      sparkle([48, 204, 66, 190][index], [40, 34, 128, 122][index], 9 + 7 * wave(t, 1, index / 4)),
    ),
};

/**
 * Resolved against this script and not the working directory. The slash at the end has to stay,
 * because the file name is appended to it directly.
 */
const out = fileURLToPath(new URL('../../../backend/movingPictures/', import.meta.url));
mkdirSync(out, { recursive: true });
const only = process.argv.slice(2);
const browser = await chromium.launch({ executablePath: process.env.CHROME_PATH ?? '/usr/bin/chromium' });
const draw = await openEasel(browser);
for (const [name, art] of Object.entries(pictures)) {
  if (only.length && !only.includes(name)) continue;
  const frames = [];
  // The last frame is t = 0.95; t = 1 would look like t = 0 and make the loop stall for a frame.
  for (let i = 0; i < FRAMES; i++) {
    frames.push(await (await draw(art(i / FRAMES), SIZE, 2)).png().toBuffer());
  }
  // Joins the stills into one animation, in the order of `frames`. With 20 frames of 70 ms a loop
  // takes 1.4 seconds, and `loop: 0` repeats it for ever.
  const packed = await sharp(frames, { join: { animated: true } })
    .webp({ quality: 70, alphaQuality: 80, effort: 4, delay: PAUSE, loop: 0 })
    .toBuffer();
  writeFileSync(`${out}${name}.webp`, packed);
  console.log(`${name}: ${Math.round(packed.length / 1000)} kB`);
}
// An open browser would keep Node from ending.
await browser.close();
