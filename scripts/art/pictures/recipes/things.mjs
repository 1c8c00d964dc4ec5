/*
 * Builds a table of named object pictures, from bombs and plants to phones and a pressure gauge.
 * Simple entries hand an emoji to solo or pic, often with a map that recolours it; others stack
 * emoji, coins and hand-drawn shapes. Small helpers above the table draw reusable parts around a
 * local origin, and the longer drawings are functions below it. All of them return markup strings,
 * so whatever is added first lies underneath, and many shapes count on a later one to hide their
 * rough ends.
 */
import { cowboyHat, phone, poop, sparkle, star } from '../decorations.mjs';
import {
  at,
  C,
  clip,
  dye,
  ellipse,
  emoji,
  fill,
  gloss,
  ground,
  line,
  linear,
  path,
  puff,
  radial,
  rect,
  text,
  toPurple,
} from '../kit.mjs';
import { card, coin } from '../objects.mjs';
import { pic, solo } from './recipe.mjs';

/**
 * Makes a swim ring with a head, in three colours: body for the tube and neck, deep for the raised
 * shape at the right, stripe for the bands. The head, beak and eye use fixed coordinates, so a new
 * variant can change colours only.
 */
const ring = (body, deep, stripe) =>
  pic(150, 173, () => {
    // The default width of 34 is the front of the tube. The back passes 26, and the thinner stroke
    // makes it look farther away.
    const half = (d, w = 34) => `<path d="${d}" fill="none" stroke="${body}" stroke-width="${w}"/>`;
    // Sweep flag 1 takes this arc over the top, up to y 95. The ends are 114 apart, exactly twice
    // the radius of 57, so it is a full half ellipse.
    const back = 'M18 122A57 27 0 0 1 132 122';
    // Same two ends as the back, but sweep flag 0 sends it underneath, down to y 152. With half
    // the stroke added it reaches 169, just inside the height of 173.
    const front = 'M18 122A57 30 0 0 0 132 122';
    // The path and the width of 34 must match the front tube, or the bands will slip off it. The
    // negative offset slides the pattern forward: the first 12 units stay bare, then a band covers
    // 12 to 32, the next 56 to 76, and so on.
    const dashes = `<path d="M18 122A57 30 0 0 0 132 122" fill="none" stroke="${stripe}" stroke-width="34" stroke-dasharray="20 24" stroke-dashoffset="-12"/>`;
    // The back tube is lowest, so the deep-coloured shape, front tube and neck can overlap it. The
    // bands share one puff with the front tube and are shaded with it as one body. The neck starts
    // at y 128, on top of the front tube, and the beak and eye have to follow the head they sit
    // on.
    return (
      puff(half(back, 26), 4) +
      puff(fill(gloss(deep), path('M112 104C128 84 146 88 146 104C146 118 132 126 118 122Z')), 3) +
      puff(half(front) + dashes, 6) +
      puff(
        `<path d="M44 128C20 110 30 84 50 72C70 60 74 40 58 32" fill="none" stroke="${body}" stroke-width="23" stroke-linecap="round"/>` +
          fill(body, ellipse(55, 30, 20, 18)),
        5,
      ) +
      puff(fill('#fff', path('M40 20C26 20 20 30 22 42L34 42C34 36 40 34 44 34Z')), 1.6) +
      fill('#12004a', path('M22 38C20 50 24 58 30 58C34 54 34 46 35 40Z')) +
      fill('#fff', ellipse(60, 25, 6)) +
      fill('#12004a', ellipse(59, 25, 3.6))
    );
  });

/**
 * Points straight down at rot 0, from the handle's end at -66 to the tip at 58, 124 units in all,
 * so size is the finished length. The thin neck runs from -10 to -26 and is overlapped by the
 * handle, which begins at -22. In DIG_IT_UP the tip lands near 66, 109, below the soil's edge, and
 * the mound drawn afterwards buries it.
 */
const trowel = (x, y, size, rot) =>
  at(
    x,
    y,
    puff(
      fill(
        linear(['#FFFFFF', '#C3C8EA', '#8086B4'], 10),
        path('M0 58C-22 40 -25 14 -20 -6Q-19 -12 -12 -12H12Q19 -12 20 -6C25 14 22 40 0 58Z'),
      ),
      3.4,
    ) +
      line('M0 -12V44', '#7c82b2', 2.4, 'opacity=".6"') +
      line('M0 -10V-26', '#8086B4', 7) +
      puff(fill(gloss(C.purple), rect(-8.5, -66, 17, 44, 8.5)), 3) +
      fill('#fff', ellipse(0, -58, 2.6)),
    { rot, scale: size / 124 },
  );

/**
 * The art uses the picture's coordinates, not the pot's, and is drawn first so that the pot hides
 * the foot of the stems. At the default size the pot's origin is 72.5, 133 and its rim covers y
 * 101 to 117, which is why stems start at 110 or 112. Changing w or h moves the pot but not the
 * art.
 */
const pot = (colour, deep, art, w = 145, h = 165) =>
  pic(
    w,
    h,
    () =>
      art() +
      at(
        w / 2,
        h - 32,
        puff(
          fill(gloss(colour), path('M-40 -24H40L31 26Q30 31 24 31H-24Q-30 31 -31 26Z')) +
            fill(gloss(deep), rect(-46, -32, 92, 16, 6)),
          3.4,
        ),
      ),
  );
/**
 * The base is at the origin and the tip 58 units above it, so size is the length and rot swings
 * the leaf about its base: negative leans left, positive right. PLANT_POT_PURPLE uses this to make
 * flowers, placing six leaves at one point, 60 degrees apart, and covering the joint with a coin.
 */
const leaf = (x, y, size, rot, colour = '#2BD47D') =>
  at(
    x,
    y,
    puff(fill(gloss(colour), path('M0 0C-22 -14 -22 -42 0 -58C22 -42 22 -14 0 0Z')), 3) +
      line('M0 -4V-42', '#fff', 1.6, 'opacity=".4"'),
    { rot, scale: size / 58 },
  );

// Its paper is grey in the emoji set; here it is as white as everything else.
const roll = (x, y, size) =>
  emoji('roll-of-paper', x, y, size, {
    // Only weakly coloured pixels, with saturation under 0.2, are changed; stronger colours pass
    // through. Lightness 0.8 becomes about 0.93, and 0.9 would pass 1 but is held at 0.98.
    map: ([h, s, l]) => (s < 0.2 ? [250, 0.5, Math.min(0.98, l * 1.16)] : [h, s, l]),
  });

/**
 * The values are computed at load time, so ring, pot and the other const helpers have to be
 * defined above, while crystalBall, gavel and the rest are hoisted functions. FLAMING_BOX lists
 * its fires before the package to keep them behind it. TOILET_PAPER_POO mirrors only the roll: the
 * group maps x to 150 - x, moving its centre from 76 to 74, and the poop stays outside the group
 * so it is not flipped.
 */
export const things = {
  BOMB: solo('bomb', 110),
  RED_BOMB: pic(
    154,
    208,
    () =>
      line('M98 74C112 40 92 26 112 12', '#8c5a2b', 7) +
      line('M98 74C112 40 92 26 112 12', '#d9a066', 2.6) +
      emoji('collision', 116, 20, 46) +
      puff(fill(gloss('#7d1128'), rect(82, 62, 34, 24, 6), 'transform="rotate(24 99 74)"'), 2.6) +
      puff(fill(radial(['#FF9AA4', [C.red, 0.45], '#8c0f2c'], [0.34, 0.28, 0.8]), ellipse(74, 138, 67)), 8) +
      fill('#fff', ellipse(48, 104, 15, 9), 'opacity=".75" transform="rotate(-38 48 104)"'),
  ),
  BOUQUET: solo('bouquet', 130),
  CLOCK: pic(90, 90, () =>
    emoji('alarm-clock', 45, 45, 88, { map: toPurple(10, { reach: 75, spread: 0.2 }) }),
  ),
  CLOUD: solo('cloud', 130),
  COG: pic(100, 100, () => emoji('gear', 50, 50, 98, { map: ([_h, _s, l]) => [252, 0.55, l] })),
  DIAMOND: pic(90, 90, () => emoji('gem-stone', 45, 45, 88, { map: toPurple(210, { l: 0.06 }) })),
  BLUE_DIAMOND: pic(
    90,
    90,
    () => emoji('gem-stone', 45, 46, 84, { rot: -14 }) + sparkle(76, 17, 18, C.blueLight),
  ),
  DIAMOND_SPARKLES: pic(
    130,
    120,
    () =>
      emoji('gem-stone', 62, 68, 98, { map: toPurple(210, { l: 0.08, spread: 1.4 }) }) +
      sparkle(108, 28, 28) +
      sparkle(16, 30, 20, C.pink) +
      sparkle(112, 96, 16, C.green),
  ),
  FLAME: solo('fire', 120),
  FLOATING_FIRE: pic(
    100,
    140,
    // Bright: words in black stand on it.
    () =>
      ground(50, 131, 32, 6) +
      emoji('fire', 50, 60, 118, { map: dye(32, { from: 20, reach: 60, spread: 0.7, l: 0.07 }) }),
  ),
  FLAMING_BOX: pic(
    140,
    150,
    () =>
      emoji('fire', 42, 50, 74) +
      emoji('fire', 100, 46, 84) +
      emoji('fire', 70, 36, 70) +
      emoji('package', 70, 96, 104),
  ),
  GIFT: pic(110, 110, () => emoji('wrapped-gift', 55, 55, 108)),
  GLASSES: pic(130, 70, () =>
    emoji('sunglasses', 65, 35, 128, {
      // Only the dark half is tinted: lightness 0.2 becomes 0.3, and pure black is lifted to 0.04.
      // Pixels at 0.5 or above keep their colour, so light reflections survive.
      map: ([h, s, l]) => (l < 0.5 ? [258, 0.75, l * 1.3 + 0.04] : [h, s, l]),
    }),
  ),
  LIFESAVER: solo('ring-buoy', 110),
  MAGNIFYING_GLASS: pic(120, 120, () => emoji('magnifying-glass-tilted-left', 60, 60, 118)),
  PARTY_POPPER: solo('party-popper', 180),
  PLANET: pic(130, 100, () =>
    emoji('ringed-planet', 65, 50, 124, { map: dye(282, { from: 30, spread: 0.9, l: 0.08 }) }),
  ),
  PLASTERS: pic(
    90,
    86,
    () =>
      emoji('adhesive-bandage', 45, 43, 84, { map: dye(335, { from: 210, l: 0.12 }) }) +
      emoji('adhesive-bandage', 45, 43, 84, { flip: true, map: dye(262, { from: 210, l: 0.12 }) }),
  ),
  RAINDROP: solo('droplet', 90),
  SCROLL: solo('scroll', 110),
  UMBRELLA: pic(110, 110, () =>
    emoji('umbrella', 55, 55, 108, {
      // Hues above 200 all move to 268, and the test has no upper limit, so a hue of 350 would
      // move too. Saturation 0.4 becomes 0.75, and anything from 0.55 up is held at 0.9.
      map: ([h, s, l]) => (h > 200 ? [268, Math.min(0.9, s + 0.35), l * 1.12 + 0.1] : [h, s, l]),
    }),
  ),
  CRYSTAL_BALL: pic(110, 110, () =>
    emoji('crystal-ball', 55, 55, 108, {
      // The saturation test leaves near-greys alone, since their hue says little about how they
      // look. For the rest, saturation 0.2 becomes 0.6 and is capped at 0.75, while lightness 0.6
      // becomes 0.75 and is capped at 0.95. Hues of 200 or less keep their colours.
      map: ([h, s, l]) =>
        s > 0.06 && h > 200 ? [262, Math.min(0.75, s * 2 + 0.2), Math.min(0.95, l * 1.25)] : [h, s, l],
    }),
  ),
  CRYSTAL_BALL_CBC: pic(210, 290, () => crystalBall()),
  FLAMINGI_RING: ring('#8D7CFF', '#5A3FF0', '#D9D2FF'),
  FLAMINGI_RING_PINK: ring('#FF7FB0', '#F0437F', '#FFE0EC'),
  ROCKET_SHIP: pic(
    244,
    210,
    () =>
      emoji('cloud', 46, 172, 74) +
      emoji('cloud', 92, 186, 58, { flip: true }) +
      emoji('rocket', 136, 98, 190, { map: dye(258, { from: 350, reach: 40, l: 0.06 }) }),
  ),
  TOILET_PAPER_HEART: pic(150, 150, () => roll(76, 72, 136) + emoji('red-heart', 52, 96, 52, { rot: -8 })),
  TOILET_PAPER_POO: pic(
    150,
    150,
    () => `<g transform="translate(150 0) scale(-1 1)">${roll(76, 72, 136)}</g>${poop(98, 98, 60)}`,
  ),
  TROWEL: pic(120, 89, () => trowel(58, 46, 122, 62)),
  DIG_IT_UP: pic(
    150,
    140,
    () =>
      coin(112, 74, 22, { rot: 16, squash: 0.9, rim: 7 }) +
      emoji('gem-stone', 36, 80, 34, { rot: -16 }) +
      trowel(76, 60, 108, 12) +
      puff(
        fill(
          linear(['#A9705A', '#7A4632', '#4f271b'], 75),
          path(
            'M6 130C10 106 34 108 46 98C58 88 92 88 106 98C118 107 140 106 144 130Q144 136 136 136H14Q6 136 6 130Z',
          ),
        ),
        5,
      ) +
      [
        [40, 118],
        [70, 109],
        [104, 119],
        [86, 126],
      ]
        .map(([x, y]) => fill('#c99078', ellipse(x, y, 4, 2.8), 'opacity=".7"'))
        .join(''),
  ),
  COSMIC_LADDER: pic(
    140,
    190,
    () =>
      emoji('ringed-planet', 96, 42, 84, { map: dye(282, { from: 30, spread: 0.9, l: 0.08 }) }) +
      at(
        0,
        0,
        puff(
          line('M30 182L64 36M74 182L94 44M36 158H76M42 132H80M48 106H84M54 80H88M59 56H91', '#FFC629', 8),
          2.4,
        ),
      ) +
      star(24, 34, 26, C.pink) +
      sparkle(118, 110, 18) +
      sparkle(20, 96, 14, C.green),
  ),
  COWBOY_HAT_NO_STRING: pic(170, 110, () => cowboyHat(85, 55, 170)),
  CAR_SIDE_VIEW: pic(150, 110, () => emoji('automobile', 75, 48, 148, { map: toPurple(355) })),
  CONVERTIBLE_CAR: pic(210, 110, () => convertible()),
  GAVEL: pic(230, 138, () => gavel()),
  GAVEL_BASE: pic(
    240,
    36,
    () =>
      puff(
        fill(
          linear(['#C98A5E', '#9A5A34', '#6B371C'], 80),
          path('M26 4H214Q222 4 224 10L234 28Q236 34 228 34H12Q4 34 6 28L16 10Q18 4 26 4Z'),
        ),
        3.4,
      ) + fill(linear(['#FFF0A8', '#F0A000'], 90), path('M17 10H223L226 15H14Z')),
  ),
  PRESSURE_GAUGE: pic(150, 130, () => gauge()),
  PHONE: pic(100, 180, () => phone(50, 89, 174, chat(), { rot: 0 })),
  PHONE_WITH_STARS: pic(
    95,
    120,
    () =>
      phone(45, 59, 103, chat(), { rot: -10 }) +
      star(74, 26, 34, '#FFC629', { rot: 12 }) +
      star(18, 88, 24, C.pink, { rot: -14 }) +
      star(82, 92, 19, C.green, { rot: 10 }),
  ),
  PLANT_POT: pot(
    '#FF9A62',
    '#FFB185',
    () =>
      line('M72 110V56', C.greenDeep, 6) +
      leaf(72, 98, 52, -58) +
      leaf(72, 92, 52, 58) +
      leaf(72, 76, 40, -36) +
      leaf(72, 74, 40, 36) +
      coin(72, 36, 27, { rim: 7, squash: 0.96 }),
  ),
  PLANT_POT_PURPLE: pot(
    C.lavender,
    '#9A8EFF',
    () =>
      line('M72 112C72 84 46 76 40 50M72 112C72 80 100 74 106 52M72 112V46', C.greenDeep, 5) +
      leaf(54, 84, 36, -72) +
      leaf(92, 84, 36, 72) +
      [
        [38, 44, 'purple', -14],
        [108, 46, 'green', 14],
        [72, 27, 'gold', 0],
      ]
        .map(
          ([x, y, look, rot]) =>
            [...Array(6)]
              .map((_, i) => leaf(x, y, 27, i * 60 + rot, look === 'gold' ? C.pink : '#FFC9DD'))
              .join('') + coin(x, y, 13, { look, rim: 3, squash: 0.97 }),
        )
        .join(''),
  ),
};

/**
 * Composes a 210 by 290 scene around a ball of radius 95 centred at 105, 150. Those three numbers
 * recur in the clip, the fill and the glassy layer, and must change together.
 */
function crystalBall() {
  // The stand is drawn first, so the ball, whose bottom is at 245, rests over its curved top edge.
  // The pink glow reaches x 230 and y 270, past the ball, and needs the clip to trim it. After the
  // card and inner sparkles, the ball is filled again with almost clear white, so the shading from
  // puff falls over them like glass. The last three sparkles are outside the clip because they sit
  // around the ball; the one at y 24 is above its top at 55.
  return (
    puff(
      fill(
        linear(['#FFF0A8', '#FFC629', '#C97800'], 60),
        path('M48 246C58 226 152 226 162 246L178 274Q182 284 170 284H40Q28 284 32 274Z'),
      ),
      5,
    ) +
    clip(
      ellipse(105, 150, 95),
      fill(radial(['#CAB8FF', ['#7D5CFF', 0.45], '#2A0F9E'], [0.4, 0.34, 0.75]), ellipse(105, 150, 95)) +
        fill(
          radial(
            [
              ['#FF9DD0', 0, 0.8],
              ['#FF9DD0', 1, 0],
            ],
            [0.5, 0.5, 0.5],
          ),
          ellipse(150, 210, 80, 60),
        ) +
        card(106, 152, 122, { rot: -12 }) +
        sparkle(52, 108, 15) +
        sparkle(160, 112, 12, C.white) +
        sparkle(146, 214, 14, C.green),
    ) +
    puff(fill('#ffffff08', ellipse(105, 150, 95)), 9, { darkness: 0.55, lightness: 0.5 }) +
    fill(
      linear(
        [
          ['#fff', 0, 0.85],
          ['#fff', 1, 0.05],
        ],
        90,
      ),
      path('M38 118C46 82 78 64 104 66C82 74 60 92 52 122C48 132 36 130 38 118Z'),
    ) +
    sparkle(40, 34, 28) +
    sparkle(172, 40, 34, C.purple) +
    sparkle(104, 24, 18, C.green)
  );
}

function convertible() {
  // Takes only x, so both wheels stand on the same ground: centre 84 plus radius 21 puts the
  // bottom at 105, 17 units below the bodywork.
  const wheel = x =>
    fill(radial(['#4a4668', '#1a1533']), ellipse(x, 84, 21)) +
    fill(linear(['#fff', '#B3ABEC']), ellipse(x, 84, 11.5)) +
    fill('#6a628f', ellipse(x, 84, 4));
  // The windscreen and seats come before the body, whose upper edge at 44 hides their lower ends
  // at 46 and 50 and makes them seem to be inside the car. Trim and lights follow the body, and
  // the wheels are last so that they cover its lower edge.
  return (
    line('M122 46L104 16L100 18', '#6a628f', 5) +
    fill('#BFE6FF', path('M120 46L104 20L100 46Z'), 'opacity=".7"') +
    puff(
      fill(gloss('#FFF0D5'), path('M58 50V34Q58 27 65 27H70Q76 27 77 34L80 50Z')) +
        fill(gloss('#FFF0D5'), path('M86 50V36Q86 29 92 29H95Q101 29 102 36L104 50Z')),
      2,
    ) +
    puff(
      fill(
        linear(['#FF9DBB', C.pink, '#C41E5E'], 75),
        path('M6 62C6 48 18 44 34 44H118C150 44 186 46 202 62C208 70 206 86 198 88H14C6 86 4 74 6 62Z'),
      ),
      5,
    ) +
    line('M16 62H190', '#fff', 2.4, 'opacity=".55"') +
    line('M120 48V82', '#a01448', 1.6, 'opacity=".55"') +
    fill('#fff', rect(108, 60, 9, 3, 1.5)) +
    fill(C.yellow, ellipse(197, 66, 6, 5)) +
    fill(C.red, rect(5, 62, 7, 9, 3)) +
    wheel(50) +
    wheel(160)
  );
}

/**
 * Draws around the centre of the head, which at places at 70, 70, so the -6 degree turn tilts head
 * and handle as one piece and lifts the handle's far end.
 */
function gavel() {
  const wood = ['#D99A6C', '#A9663D', '#6B371C'];
  const gold = ['#FFF0A8', '#FFC629', '#B86A00'];
  // The handle starts at x 20, inside the head that spans -30 to 30, and is painted first so the
  // joint is hidden. Bands and caps follow the head and are mirrored about 0: bands at -36 to -27
  // and 27 to 36, caps at -60 to -44 and 44 to 60. The gradients use angle 90 along the handle and
  // 0 on the head, which lies across it.
  return at(
    70,
    70,
    puff(fill(linear(wood, 90), path('M20 -7L136 -9Q150 -9 150 0T136 9L20 7Z')), 2.6) +
      puff(fill(linear(gold, 90), rect(112, -10, 9, 20, 3)), 1.4) +
      puff(fill(linear(wood, 0), rect(-30, -50, 60, 100, 6)), 4) +
      puff(
        fill(linear(gold, 0), rect(-33, -36, 66, 9, 3)) + fill(linear(gold, 0), rect(-33, 27, 66, 9, 3)),
        1.6,
      ) +
      puff(
        fill(linear(wood, 0), rect(-36, -60, 72, 16, 7)) + fill(linear(wood, 0), rect(-36, 44, 72, 16, 7)),
        3,
      ),
    { rot: -6 },
  );
}

function gauge() {
  // Centre and arc radius, shared by the zones, needle, face and hub. Only the height of the MAX
  // label is a separate number.
  const [x, y, r] = [75, 65, 43];
  // Turns an angle in radians and a radius into path coordinates. As y grows downwards, larger
  // angles go clockwise. The start of the dial, 0.72 of pi or 129.6 degrees, at radius 43 gives
  // 47.6 98.1, at the lower left.
  const point = (turn, radius) =>
    `${(x + Math.cos(turn) * radius).toFixed(1)} ${(y + Math.sin(turn) * radius).toFixed(1)}`;
  // Open at the bottom, from seven o'clock to five.
  const at_ = part => Math.PI * (0.72 + part * 1.56);
  // Listed clockwise from the start of the dial. The zone arithmetic divides by a literal 5, so
  // adding or removing a colour means changing that number too.
  const colours = [C.red, '#FF9500', '#FFD12E', '#7BE88B', C.greenDeep];
  const zones = colours
    .map((colour, i) => {
      // Trimming 0.012 from both ends leaves a gap of about 7 degrees between neighbours. The
      // first zone runs from 0.012 to 0.188 of the dial, about 133 to 182 degrees.
      const [from, to] = [at_(i / 5 + 0.012), at_((i + 1) / 5 - 0.012)];
      // A zone covers about 49 degrees, under half a turn, so the large-arc flag stays 0; sweep 1
      // draws it clockwise, the way the angles grow.
      return `<path d="M${point(from, r)}A${r} ${r} 0 0 1 ${point(to, r)}" fill="none" stroke="${colour}" stroke-width="12"/>`;
    })
    .join('');
  // 0.95 falls inside the last zone, which covers 0.812 to 0.988, so the needle points into the
  // darker green, down to the right.
  const end = at_(0.95);
  // A thin triangle with its tip at radius 40, just into the coloured band, which starts at 37.
  // The other corners are 1.75 radians, about 100 degrees, to each side at radius 6, which puts
  // them slightly behind the centre.
  const needle = `M${point(end, 40)}L${point(end + 1.75, 6)}L${point(end - 1.75, 6)}Z`;
  // The zones go over the pale face, the needle over the zones, and the hub of radius 9.5 over the
  // needle to cover its blunt base. The label fits in the opening left at the bottom of the dial.
  return (
    puff(fill(gloss(C.lavender), ellipse(x, y, 63)), 6) +
    fill(linear(['#E1DFFC', '#FFFFFF'], 70), ellipse(x, y, 53.5)) +
    zones +
    puff(fill('#2A1B78', path(needle), 'stroke="#2A1B78" stroke-width="3" stroke-linejoin="round"'), 1) +
    puff(fill(gloss('#2A1B78'), ellipse(x, y, 9.5)), 2) +
    text('MAX', x, 106, 13, { colour: C.greenDeep, stretch: 100 })
  );
}

/**
 * Gives phone its screen content in units centred on the screen. Both phone pictures pass the same
 * drawing at sizes 174 and 103, so fitting it to the handset is left to phone.
 */
function chat() {
  const bubble = (x, y, w, colour) => fill(colour, rect(x, y, w, 20, 9));
  // White bubbles start at the left edge, -36, and green ones end at the right edge, 36, so a
  // green bubble's x is 36 minus its width: 46 wide starts at -10, 30 wide at 6. Rows are 28 apart
  // and 20 high, leaving 8 between them.
  return (
    bubble(-36, -62, 52, '#fff') +
    bubble(-10, -34, 46, C.green) +
    bubble(-36, -6, 60, '#fff') +
    bubble(6, 22, 30, C.green) +
    bubble(-36, 50, 44, '#fff')
  );
}
