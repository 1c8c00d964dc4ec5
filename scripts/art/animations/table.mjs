/*
 * Builds the app's small looping and celebrating animations as Lottie data, and gathers them with
 * the scenes from another module in one table by name. Each builder puts shapes into layers and
 * moves them with `over`, whose entries are a frame, a value and, where wanted, an easing to the
 * next entry. Layers listed first lie on top. Loops are kept seamless by ending in a state that
 * looks like the first one, so a changed length or start must be carried through to the last
 * keyframe. Nothing is written to disk here: a caller runs an entry and gets the animation back.
 */
import {
  animation,
  box,
  ease,
  ellipse,
  fill,
  group,
  layer,
  letters,
  over,
  path,
  stroke,
  trim,
} from './lottie.mjs';
import { cashAdvance, cashback, creditScore, hypeBackground, roastBackground } from './scenes.mjs';

const blue = '#341CFF';
const party = ['#00FF7F', '#C279FB', '#FF4C7C', '#FFE36D', '#8A9EFB', '#FFFFFF', '#FFA800'];

// ---- waiting ----

/** Three arcs that chase each other round a ring; callers recolour the four layers by name. */
const spinner = () => {
  // The length grows from 4% to 24% of the ring and shrinks back to 4%, and the turn adds exactly
  // 360 degrees, so frame 120 looks like frame 0.
  const arc = (n, colour) => {
    // Spreads the arcs evenly: n = 1, 2, 3 start at -90, 30 and 150 degrees.
    const start = (n - 1) * 120 - 90;
    return layer(
      `flamingo ring ${n}`,
      [ellipse(72), stroke(colour, 9), trim(0, over([0, 4], [60, 24], [120, 4]))],
      { at: [50, 50], turn: over([0, start, [0.4, 0.25, 0.6, 0.75]], [120, start + 360]) },
    );
  };
  // The full green ring is listed last so that the arcs run over it.
  return animation('Spinner', { size: [100, 100], frames: 120 }, [
    arc(1, '#FF7FB0'),
    arc(2, '#FF5C97'),
    arc(3, '#FFA6C8'),
    layer('green ring 1', [ellipse(72), stroke('#99FFCB', 9)], { at: [50, 50] }),
  ]);
};

/**
 * One arc whose head runs ahead and whose tail catches up. It begins as 0 to 6% and ends as 100 to
 * 106%, which is the same piece of the ring, while the layer makes one full turn; that closes the
 * loop. With 96 frames the tail speeds up at 38.4 and the head slows down at 57.6.
 */
const sweep = (colour, width, frames) =>
  layer(
    'arc',
    [
      ellipse(72),
      stroke(colour, width),
      trim(
        over([0, 0, ease.linear], [frames * 0.4, 4], [frames, 100]),
        over([0, 6], [frames * 0.6, 92, ease.linear], [frames, 106]),
      ),
    ],
    { at: [50, 50], turn: over([0, -90, ease.linear], [frames, 270]) },
  );

/** Coins that hop in turn. */
const hop = (start, frames) =>
  over(
    [0, [0, 0], ease.linear],
    [start, [0, 0], ease.out],
    [start + 16, [0, -26], ease.in],
    [start + 32, [0, 0], ease.out],
    [start + 38, [0, -5], ease.in],
    [start + 44, [0, 0]],
    [frames, [0, 0]],
  );
/**
 * Each coin and its paler, smaller centre are separate groups with the same hop, so they must
 * share `start`. The last coin starts at 24 and rests at 24 + 44 = 68, which leaves a pause before
 * frame 84.
 */
const dashboard = () =>
  animation(
    'Dashboard spinner',
    { size: [100, 100], frames: 84 },
    [
      ['#FF7FB0', 22, 0],
      ['#00E874', 50, 12],
      [blue, 78, 24],
    ].map(([colour, x, start], i) =>
      layer(
        `coin ${i + 1}`,
        [
          group([ellipse(11), fill('#FFFFFF', 45)], { at: hop(start, 84) }),
          group([ellipse(21), fill(colour)], { at: hop(start, 84) }),
        ],
        { at: [x, 62] },
      ),
    ),
  );

/** The dots fade in during frames 0 and 1; whoever repeats them starts at frame 2. */
const typing = (name, colour) =>
  animation(
    name,
    { size: [54, 32], frames: 74 },
    [0, 1, 2].map(i => {
      // The dots start at 2, 11 and 20. The last one has faded back at 20 + 32 = 52, so all the
      // keyframes stay in order before 74.
      const start = 2 + i * 9;
      return layer(`dot ${i + 1}`, [ellipse(8), fill(colour)], {
        at: over(
          [0, [15 + i * 12, 18], ease.linear],
          [start, [15 + i * 12, 18]],
          [start + 14, [15 + i * 12, 10]],
          [start + 30, [15 + i * 12, 18]],
          [74, [15 + i * 12, 18]],
        ),
        opacity: over(
          [0, 0, ease.linear],
          [2, 45, ease.linear],
          [start + 1, 45],
          [start + 14, 100],
          [start + 32, 45],
          [74, 45],
        ),
      });
    }),
  );

/** A wave of three dots under the splash screen's logo. */
const dots = () =>
  animation(
    'Dots',
    { size: [96, 40], frames: 70, version: '4.8.0' },
    [32, 48, 64].map((x, i) => {
      // The wave leaves the rest line at frame 40, ten frames later for each dot, and wraps round the loop's end.
      const leave = 40 + i * 10;
      const steps = [];
      // The same wave is laid down twice, one loop of 70 frames apart: the earlier copy shows what
      // the later one has left to do after the end. The middle dot leaves at -20 and at 50, so it
      // is at y 14 both in frame 0 and in frame 70.
      for (const start of [leave - 70, leave]) {
        steps.push(
          [start, [x, 20]],
          [start + 20, [x, 14]],
          [start + 40, [x, 25]],
          [start + 60, [x, 20], ease.linear],
        );
      }
      return layer(['left', 'middle', 'right'][i], [ellipse(8), fill('#FFFFFF')], { at: over(...steps) });
    }),
  );

// ---- opening ----

/** At rest in its first frame; then the letters hop one after another and make way for the first screen. */
const wordmark = () =>
  animation(
    'Wordmark',
    { size: [102, 45], frames: 72 },
    letters('fenu', 36, [51, 22.5]).map(({ shapes, at: [x, y] }, i) =>
      layer('fenu'[i], [...shapes, fill(blue)], {
        at: over(
          [0, [x, y], ease.linear],
          [i * 5, [x, y], ease.out],
          [i * 5 + 10, [x, y - 7], ease.in],
          [i * 5 + 20, [x, y], ease.linear],
          [72, [x, y]],
        ),
        scale: over(
          [0, [100, 100], ease.linear],
          [i * 5, [100, 100]],
          [i * 5 + 10, [94, 108]],
          [i * 5 + 20, [106, 92]],
          [i * 5 + 27, [100, 100]],
          [44, [100, 100], ease.in],
          [66, [150, 150]],
        ),
        opacity: over([0, 100, ease.linear], [46, 100], [66, 0]),
      }),
    ),
  );

// ---- celebrating ----

/** Paper thrown up from both lower corners, that flutters down and is gone at the end. */
const confetti = () => {
  const [w, h] = [400, 800];
  const frames = 150;
  // A fixed seed with its own generator makes the same confetti on every run, which Math.random
  // would not. The numbers are drawn in sequence, so one more or one less call to `random` changes
  // whatever is drawn after it.
  let seed = 7;
  // Gives a whole number for whole bounds, and both bounds can come up.
  const random = (from, to) => {
    seed = (seed * 16807) % 2147483647;
    return Math.round(from + ((to - from) * seed) / 2147483647);
  };
  const shapes = [
    () => box(11, 6, 1),
    () => box(5, 15, 2.5),
    () => ellipse(8),
    () =>
      path([
        [0, -6],
        [6, 5],
        [-6, 5],
      ]),
  ];
  // Pieces alternate between the corners: even ones start at x -12 and odd ones at 412, just
  // outside the canvas. The ranges keep the keyframes in order: the peak comes by 14 + 40 = 54 at
  // the latest, and the fade begins at 118 - 22 = 96 at the earliest.
  const pieces = [...Array(72)].map((_, i) => {
    const left = i % 2 === 0;
    const start = random(0, 14);
    const x0 = left ? -12 : w + 12;
    const reach = random(20, w * 0.98);
    const x1 = left ? reach : w - reach;
    const top = random(20, h * 0.52);
    const rise = random(26, 40);
    const end = random(118, frames - 1);
    const drift = random(-36, 36);
    const colour = party[i % party.length];
    const size = random(100, 190);
    const flips = random(2, 3);
    // Squeezes the height to 14 at every odd step, as if the paper turned its edge to the viewer.
    // The count of steps is odd, so a piece starts and ends fully open: from 10 to 130 with two
    // flips gives frames 10, 40, 70, 100 and 130.
    const flutter = [...Array(flips * 2 + 1)].map((__, n) => [
      Math.round(start + ((end - start) * n) / (flips * 2)),
      [size, n % 2 ? 14 : size],
    ]);
    // The layer exists only from its throw to one frame past its end. As `end` is at most 149,
    // `to` stays within the 150 frames.
    return layer(`piece ${i + 1}`, [shapes[i % 4](), fill(colour)], {
      from: start,
      to: end + 1,
      at: over(
        [start, [x0, h * 0.82], [0.1, 0.7, 0.4, 1]],
        [start + rise, [x1, top], [0.45, 0, 0.85, 0.75]],
        [end, [x1 + drift, Math.min(h + 30, top + random(h * 0.42, h * 0.8))]],
      ),
      turn: over([start, random(0, 360), ease.linear], [end, random(-900, 900)]),
      scale: over(...flutter),
      opacity: over([end - 22, 100, ease.linear], [end, 0]),
    });
  });
  return animation('Confetti', { size: [w, h], frames }, pieces);
};

export const animations = {
  spinner,
  // The 96 appears twice and must agree, or the arc would not close its turn when the loop ends.
  spinnerAlternate: () =>
    animation('Spinner, alternate', { size: [100, 100], frames: 96 }, [
      sweep(blue, 9, 96),
      layer('ring', [ellipse(72), stroke('#E1DFFC', 9)], { at: [50, 50] }),
    ]),
  dashboardSpinner: dashboard,
  typing: () => typing('Typing', blue),
  typingWhite: () => typing('Typing, white', '#FFFFFF'),
  typingBlack: () => typing('Typing, black', '#000000'),
  dots,
  wordmark,
  confetti,
  creditScore,
  cashAdvance,
  cashback,
  roastBackground,
  hypeBackground,
};
