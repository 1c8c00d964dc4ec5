/*
 * Draws five scenes for Lottie: three small ones of 150 frames for the offers, and two backgrounds
 * of 240 frames that fill a phone screen. Each exported function takes no arguments and builds a
 * finished animation from layers, which the helpers here put together out of shapes, colours and
 * changing values. Within a scene the first layer lies on top, so shadows and pages come last. The
 * movements end as they began, so a scene can repeat without a jump.
 */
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
  stroke,
  trim,
} from './lottie.mjs';

const blue = '#341CFF';

// ---- what the paid plan offers, 200 × 140 ----

const offer = (name, layers) => animation(name, { size: [200, 140], frames: 150 }, layers);
/**
 * The scale may be fixed or changing, so a shadow can shrink while something rises above it.
 */
const shadow = (x, y, width, scale) =>
  layer('shadow', [ellipse(width, 9), fill('#12004A', 14)], { at: [x, y], scale });
/**
 * Grows from nothing at start, shrinks, and is gone 54 frames later. The frames must stay in
 * order, so start has to lie between 0 and 96; the latest one used, 86, ends at 140.
 */
const sparkle = (x, y, size, colour, start) =>
  layer(
    'sparkle',
    [...drawn('M0 -14C2 -4 4 -2 11 0C4 2 2 4 0 14C-2 4 -4 2 -11 0C-4 -2 -2 -4 0 -14Z'), fill(colour)],
    {
      at: [x, y],
      scale: over(
        [0, [0, 0], ease.linear],
        [start, [0, 0], ease.spring],
        [start + 16, [size, size]],
        [start + 40, [size * 0.8, size * 0.8], ease.in],
        [start + 54, [0, 0], ease.linear],
        [150, [0, 0]],
      ),
    },
  );
/**
 * The groups run from the top down: the sign, the flat face, the rim. Each fill colours only the
 * shapes of its own group.
 */
const coin = [
  group([...letters('$', 17, [0, 0])[0].shapes, fill('#B86A00')]),
  group([ellipse(22), fill('#FFD75E')]),
  group([ellipse(30), gradient(['#FFE98F', '#FFC629', '#EE9500'], [-12, -14], [12, 14])]),
];

export const creditScore = () => {
  // Shows a stretch of one half circle, from its left end to its right, in per cent. The gaps of 6
  // per cent are about 11 units of its 182, less than two round ends of 8.5 each, so neighbouring
  // colours overlap and the earlier layer lies on top.
  const part = (from, to, colour) =>
    layer('scale', [...drawn('M42 106A58 58 0 0 1 158 106'), stroke(colour, 17), trim(from, to)], {});
  // The angles are degrees from upright. At -74 the needle points to about 9 per cent of the arc,
  // in the red; it swings past its goal to 66 and settles at 60, about 83 per cent, in the darker
  // green.
  const swing = over(
    [0, -74, ease.linear],
    [10, -74, ease.both],
    [34, -20],
    [44, -28],
    [74, 66, ease.both],
    [84, 58],
    [120, 60, ease.both],
    [150, -74],
  );
  return offer('Credit score', [
    sparkle(30, 34, 100, '#C279FB', 72),
    sparkle(168, 28, 130, '#FFC629', 78),
    sparkle(182, 74, 80, '#00E874', 86),
    layer(
      'hub',
      [
        group([ellipse(8), fill('#FFFFFF')]),
        group([ellipse(24), gradient(['#6A6BFF', blue, '#1B0AB8'], [-10, -10], [10, 10])]),
      ],
      { at: [100, 106] },
    ),
    layer('needle', [...drawn('M-6 0L-1.500 -50Q0 -53 1.500 -50L6 0Z'), fill('#21248D')], {
      at: [100, 106],
      turn: swing,
    }),
    part(79, 100, '#00C46A'),
    part(53, 73, '#7BE88B'),
    part(27, 47, '#FFC629'),
    part(0, 21, '#FF5C6B'),
    shadow(100, 130, 120, [100, 100]),
  ]);
};

export const cashAdvance = () => {
  // Rises by 12 units until the middle of the scene and sinks back; note and wings use it, so they
  // move as one.
  const float = (x, y) => over([0, [x, y]], [75, [x, y - 12]], [150, [x, y]]);
  // The wing is drawn reaching to the left. Side 1 mirrors it for the right, and side -1 keeps it.
  // The eleven turns alternate between -8 and 18 times the side, and the last, being even, matches
  // the first.
  const wing = side =>
    layer(
      'wing',
      [
        group([...drawn('M0 4C-12 18 -34 20 -48 10C-54 6 -50 0 -44 1C-32 3 -14 0 -2 -10Z'), fill('#CFCBF5')]),
        group([
          ...drawn('M2 -2C-14 8 -42 4 -56 -12C-61 -18 -55 -23 -49 -20C-32 -10 -12 -14 0 -16Z'),
          gradient(['#FFFFFF', '#DCD8FC'], [-30, -20], [-24, 10]),
        ]),
      ],
      {
        at: float(100 + side * 35, 61),
        scale: [side * -84, 84],
        turn: over(...[...Array(11)].map((_, i) => [i * 15, (i % 2 ? 18 : -8) * side])),
      },
    );
  // The wings come after the note, so their roots are hidden behind it. The shadow is smallest at
  // frame 75, when the note is highest.
  return offer('Cash advance', [
    sparkle(36, 108, 90, '#C279FB', 20),
    sparkle(166, 104, 110, '#FFC629', 52),
    layer(
      'note',
      [
        group([...letters('$', 26, [0, 0])[0].shapes, fill('#008F54')]),
        group([ellipse(30), fill('#DAFFE9')]),
        group([box(86, 42, 5), stroke('#00A65A', 2, 70)]),
        group([box(98, 54, 9), gradient(['#8DFFC6', '#1FE389', '#00B565'], [-40, -30], [40, 30])]),
      ],
      { at: float(100, 66), scale: [84, 84], turn: over([0, -4], [75, 4], [150, -4]) },
    ),
    wing(1),
    wing(-1),
    shadow(100, 128, 92, over([0, [100, 100]], [75, [78, 78]], [150, [100, 100]])),
  ]);
};

export const cashback = () => {
  // A coin leaves the bag at start, slows towards its highest point 26 frames later, and falls
  // back faster in another 26. Narrowing to 12 per cent halfway up and halfway down makes it seem
  // to spin. The start must leave room for all 52 frames: the last one, 84, ends at 136.
  const jump = (x, start) =>
    layer('coin', coin, {
      at: over(
        [0, [100, 84], ease.linear],
        [start, [100, 84], ease.out],
        [start + 26, [x, 24], ease.in],
        [start + 52, [100, 84], ease.linear],
        [150, [100, 84]],
      ),
      scale: over(
        [start, [100, 100]],
        [start + 13, [12, 100]],
        [start + 26, [100, 100]],
        [start + 39, [12, 100]],
        [start + 52, [100, 100]],
      ),
    });
  // The bag comes before the coins, so it covers them while they rest at height 84, inside its
  // body from 66 to 126. Its anchor is the bottom edge, which keeps it on the ground while it is
  // squeezed. The squeezes at 66 and 106 follow the landings at 64 and 102. The handle comes after
  // the coins, so they pass in front of it.
  return offer('Cashback', [
    sparkle(38, 52, 100, '#C279FB', 30),
    sparkle(164, 58, 110, '#00E874', 84),
    layer(
      'bag',
      [
        group([
          ...letters('fenu', 15, [0, 22]).flatMap(({ shapes, at: place }) => [group(shapes, { at: place })]),
          fill(blue),
        ]),
        group([
          ...drawn('M-13 9H13A9 9 0 0 1 22 18V26A9 9 0 0 1 13 35H-22V18A9 9 0 0 1 -13 9Z'),
          fill('#FFFFFF'),
        ]),
        group([
          ...drawn('M-38 -10H38L42 44Q42 50 36 50H-36Q-42 50 -42 44Z'),
          gradient(['#6A6BFF', blue, '#1B0AB8'], [-30, -10], [30, 50]),
        ]),
      ],
      {
        at: [100, 126],
        anchor: [0, 50],
        scale: over(
          [0, [100, 100]],
          [10, [104, 95]],
          [20, [98, 103]],
          [30, [100, 100]],
          [60, [100, 100]],
          [66, [105, 94]],
          [78, [100, 100]],
          [100, [100, 100]],
          [106, [105, 94]],
          [118, [100, 100]],
          [150, [100, 100]],
        ),
      },
    ),
    jump(66, 12),
    jump(134, 50),
    jump(100, 84),
    layer('handle', [...drawn('M-16 0C-16 -26 16 -26 16 0'), stroke('#21128F', 6)], { at: [100, 68] }),
    shadow(100, 128, 100, [100, 100]),
  ]);
};

// ---- behind the slides of the introduction, a whole phone screen ----

const screen = [390, 844];
/**
 * A box is placed by its middle, and [195, 422] is half of the screen, so it fills the screen
 * exactly.
 */
const page = colours => layer('page', [box(...screen, 0, [195, 422]), gradient(colours, [0, 0], [120, 844])]);
/** A shape that rises from below the screen to above it, over and over. */
const rising = (shapes, [x, size, start, sway]) =>
  [start - 240, start].map(from =>
    layer('rising', shapes, {
      at: over(
        [from, [x, 900], ease.linear],
        [from + 80, [x + sway, 580], ease.linear],
        [from + 160, [x - sway, 260], ease.linear],
        [from + 240, [x, -60]],
      ),
      turn: over([from, -12], [from + 80, 14], [from + 160, -14], [from + 240, 12]),
      scale: [size, size],
    }),
  );

export const roastBackground = () => {
  // The tongues stand on y 0 and reach upwards into negative values, so scaling stretches them
  // from their foot, which flames puts at 850, just below the screen.
  const tongues =
    'M-60 0V-70C-40 -150 -20 -60 0 -110C16 -220 52 -170 60 -90C80 -190 130 -240 140 -120C160 -190 190 -170 200 -80C220 -200 262 -210 270 -110C290 -160 320 -190 330 -90C350 -170 400 -150 450 -60V0Z';
  // The phase, 1 or -1, makes neighbouring rows sway and flicker against each other. A height of
  // 62 with phase 1 goes 62, 71, 62 and so on, and the seventh value is again 62.
  const flames = (colours, height, phase, shift) =>
    layer('flames', [...drawn(tongues), gradient(colours, [0, -200], [0, 0])], {
      at: over(
        [0, [shift, 850]],
        [60, [shift + phase * 9, 850]],
        [120, [shift, 850]],
        [180, [shift - phase * 9, 850]],
        [240, [shift, 850]],
      ),
      scale: over(
        ...[0, 40, 80, 120, 160, 200, 240].map((t, i) => [t, [112, height + (i % 2 ? phase * 9 : 0)]]),
      ),
    });
  // Each row is x, size, start and sway. With start 20, one copy rises from frame -220 to 20 and
  // the other from 20 to 260, so frame 240 looks like frame 0. This holds for starts from 0 to
  // 240.
  const embers = [
    [40, 60, 20, 16],
    [120, 90, 130, -14],
    [200, 50, 70, 20],
    [262, 80, 190, -18],
    [336, 60, 100, 14],
    [372, 44, 230, -10],
  ];
  // The lowest flames are in front and the tallest at the back. The embers pass behind the two
  // front rows but before the tall one.
  return animation('Roast', { size: screen, frames: 240 }, [
    flames(['#FFE36D', '#FFA800'], 62, 1, -24),
    flames(['#FFA800', '#FF6A2B'], 104, -1, -8),
    ...embers.flatMap(ember => rising([ellipse(11), fill('#FFE36D', 85)], ember)),
    flames(['#FF5C4D', '#E8283C'], 156, 1, -34),
    page(['#7A0C3D', '#C41E4E', '#FF5C4D']),
  ]);
};

export const hypeBackground = () => {
  // Drawn around the point 0, 0, so that the turning in rising rocks it in place instead of
  // swinging it about.
  const heart = [
    ...drawn('M0 26C-44 -4 -34 -34 -14 -34C-6 -34 0 -28 0 -22C0 -28 6 -34 14 -34C34 -34 44 -4 0 26Z'),
  ];
  const star = [...drawn('M0 -36C4 -10 10 -4 30 0C10 4 4 10 0 36C-4 10 -10 4 -30 0C-10 -4 -4 -10 0 -36Z')];
  // Rows as for the embers. The position in the list also picks the colour: the first, third and
  // fifth are violet, the others pink.
  const hearts = [
    [50, 110, 30, 18],
    [180, 70, 110, -16],
    [330, 130, 70, -20],
    [110, 60, 190, 14],
    [262, 90, 215, 18],
  ];
  const stars = [
    [118, 60, 60, -12],
    [300, 80, 150, 16],
    [36, 50, 160, 12],
    [226, 46, 10, -14],
  ];
  // All hearts lie above all stars, so where two cross, the heart covers the star.
  return animation('Hype', { size: screen, frames: 240 }, [
    ...hearts.flatMap((place, i) =>
      rising(
        [...heart, gradient(i % 2 ? ['#FF9DBB', '#FF4C7C'] : ['#D9A8FF', '#A34CF0'], [-20, -34], [16, 26])],
        place,
      ),
    ),
    ...stars.flatMap(place => rising([...star, fill('#FFFFFF', 90)], place)),
    page(['#F6E3FF', '#FFD9E6', '#FFC3D5']),
  ]);
};
