// Writes the animation with which the assistant introduces itself in a story:
//   node scripts/art/animations/story.mjs
import { writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import {
  animation,
  box,
  drawn,
  ease,
  ellipse,
  fill,
  gradient,
  group,
  layer,
  letters,
  over,
} from './lottie.mjs';

/**
 * The canvas in pixels. Both sizes are also used for placing things: lines of text centre on W /
 * 2, and the coins end at H + 60, below the lower edge.
 */
const [W, H] = [414, 896];
const FRAMES = 420;
/**
 * `in` is a reserved word and cannot name a constant, so it is taken out as `gone`.
 */
const { linear, both, spring, out, in: gone } = ease;

/** A line that rises into its place, and makes way for the next. */
const line = (text, y, from, to) =>
  letters(text, 40, [W / 2, y]).map(({ shapes, at: [x, height] }, i) =>
    layer(text, [...shapes, fill('#FFFFFF')], {
      at: over(
        [0, [x, height + 30], linear],
        [from + i, [x, height + 30], out],
        [from + i + 18, [x, height]],
      ),
      opacity: over(
        [0, 0, linear],
        [from + i, 0, linear],
        [from + i + 12, 100, linear],
        [to - 14, 100, linear],
        [to, to < FRAMES ? 0 : 100],
      ),
    }),
  );

/**
 * Parts listed first lie on top: the sign, then the light disc, then the rim. The coin waits at y
 * -60, above the canvas, until `from` and needs 130 frames to drop out below. The last one starts
 * at 20 + 5 * 46 = 250 and is out at 380, before the end at 420.
 */
const coin = (x, from, size, turn) =>
  layer(
    'coin',
    [
      group([...letters('$', 26, [0, 0])[0].shapes, fill('#B86A00')]),
      group([ellipse(34), fill('#FFD75E')]),
      group([ellipse(46), gradient(['#FFE98F', '#FFC629', '#EE9500'], [-18, -20], [18, 20])]),
    ],
    {
      at: over([0, [x, -60], linear], [from, [x, -60], gone], [from + 130, [x + 30, H + 60]]),
      scale: [size, size],
      turn: over([0, 0, linear], [from, 0, linear], [from + 130, turn]),
    },
  );

/**
 * The frames come in threes around each blink: every index with remainder 2 is the shut eye, 8%
 * high. So the eyes shut at 102, 242 and 358, and are open six frames before and after.
 */
const blink = over(
  ...[0, 96, 102, 108, 236, 242, 248, 352, 358, 364].map((frame, i) => [
    frame,
    i % 3 === 2 ? [100, 8] : [100, 100],
    both,
  ]),
);
/**
 * The pupil comes first to lie on the white. Both use the same `blink`, or the pupil would stick
 * out of a shut eye.
 */
const eye = x => [
  layer('pupil', [ellipse(26), fill('#00005E')], {
    at: over([0, [x - 8, 560], both], [120, [x + 10, 556], both], [260, [x - 6, 566], both], [400, [x, 560]]),
    scale: blink,
  }),
  layer('eye', [ellipse(64), fill('#FFFFFF')], { at: [x, 560], scale: blink }),
];
const face = [
  ...eye(165),
  ...eye(249),
  layer('mouth', [...drawn('M-34 0C-20 26 20 26 34 0Z'), fill('#FF7A84')], {
    at: [207, 612],
    scale: over([0, [70, 70], both], [60, [110, 110], both], [200, [80, 80], both], [420, [110, 110]]),
  }),
  layer('head', [box(250, 220, 70), fill('#7766F1')], {
    at: [207, 580],
    scale: over([0, [0, 0], spring], [30, [100, 100], linear], [420, [100, 100]]),
  }),
];

/**
 * The first line is gone at 200, before the second starts at 206. The second ends at FRAMES, which
 * `line` takes as a sign to keep it visible.
 */
const story = animation('Who I am', { size: [W, H], frames: FRAMES }, [
  ...line('Hi, I’m Fenu.', 230, 10, 200),
  ...line('Ask me stuff.', 230, 206, FRAMES),
  ...face,
  ...[40, 330, 120, 370, 20, 250].map((x, i) => coin(x, 20 + i * 46, 70 + (i % 3) * 25, i % 2 ? 300 : -260)),
  layer('ground', [box(W, H), gradient(['#1E0DCD', '#341CFF', '#CA8BFC'], [0, -H / 2], [0, H / 2])], {
    at: [W / 2, H / 2],
  }),
]);

const file = fileURLToPath(new URL('../../../backend/movingPictures/who_i_am.json', import.meta.url));
/**
 * The replacer sees every nested number, so 12.3456 is written as 12.35 and the file stays small.
 */
const text = JSON.stringify(story, (_, v) => (typeof v === 'number' ? Math.round(v * 100) / 100 : v));
writeFileSync(file, `${text}\n`);
console.log(`${Math.round(text.length / 1000)} kB`);
