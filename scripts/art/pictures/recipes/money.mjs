/*
 * Maps names to recipes for coins, notes, bags, banks, pigs and what money buys. A recipe keeps
 * its size and a function that returns markup, so nothing is painted until that function is
 * called. Most drawings place shared objects and emoji and join them in paint order: what comes
 * later covers what came before. The bouquet and the shaker are longer, so they have functions of
 * their own below the table.
 */
import { star, wings } from '../decorations.mjs';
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
  SKIN,
  text,
} from '../kit.mjs';
import { bank, coin, note, piggy, pile } from '../objects.mjs';
import { pic, solo } from './recipe.mjs';

/**
 * A radius of 46.5 around x 48 reaches from 1.5 to 94.5, which leaves 1.5 free on either side.
 */
const flat = look => pic(96, 40, () => coin(48, 20, 46.5, { look, squash: 0.2, rim: 20 }));
/**
 * Mirrors the whole coin, with x becoming 96 - x, so 96 must stay equal to the picture's width.
 * The centre 49.5 lands on 46.5, and with radius 45 the coin reaches from 1.5 to 91.5: its left
 * edge is level with the other variant's, its right edge 3 points short of it.
 */
const flatAlternative = look =>
  pic(
    96,
    40,
    () =>
      `<g transform="translate(96 0) scale(-1 1)">${coin(49.5, 20, 45, { look, squash: 0.2, rim: 20, back: true })}</g>`,
  );
/**
 * The options go straight on to emoji, so a caller can turn the bag or recolour it with a map.
 */
const bag = (x, y, size, more) => emoji('money-bag', x, y, size, more);
const _drop = (x, y, size) => emoji('droplet', x, y, size);

/**
 * In the broken bank, both halves clip the same bank: 40 + 35 and 110 - 35 both put it at x 75.
 * The crack is written twice, once from each half's own origin, and comes to 80, 66, 84, 64, 78 in
 * both. Change a point in one path and the other needs the same change, or the halves no longer
 * fit. Only then are they turned 7 degrees apart. In the heap, the piles are listed from the
 * outside in, so the tallest, in the middle, covers its neighbours, and the loose coins lie in
 * front.
 */
export const money = {
  // Coins seen edge-on stack without a gap every 20 points.
  COIN_GOLD: flat('gold'),
  COIN_GOLD_ALTERNATIVE: flatAlternative('gold'),
  COIN_SILVER: flat('silver'),
  COIN_SILVER_ALTERNATIVE: flatAlternative('silver'),
  COIN_GREEN: flat('green'),
  COIN_GREEN_ALTERNATIVE: flatAlternative('green'),
  COIN_PURPLE: flat('purple'),
  COIN_PURPLE_ALTERNATIVE: flatAlternative('purple'),
  // Only the top of this heap shows, along the foot of a card.
  COIN_STACK_BOTTOM: pic(
    425,
    90,
    () =>
      [
        [40, 1],
        [118, 2],
        [382, 1],
        [300, 2],
        [208, 3],
      ]
        .map(([x, n]) => pile(x, 88, 40, n, { squash: 0.3, rim: 15 }))
        .join('') +
      [
        [78, 78, -14],
        [160, 76, 10],
        [256, 78, -8],
        [342, 78, 12],
      ]
        .map(([x, y, rot]) => coin(x, y, 34, { squash: 0.32, rim: 11, rot }))
        .join(''),
  ),
  COIN_LEFT_TILT: pic(106, 106, () => coin(53, 53, 44, { squash: 0.84, rim: 13, rot: 24 })),
  COIN_RIGHT_TILT: pic(118, 118, () => coin(59, 59, 50, { squash: 0.86, rim: 14, rot: -26 })),
  COIN_LEFT_UP_TILT: pic(126, 126, () => coin(63, 63, 54, { squash: 0.62, rim: 17, rot: 40 })),
  COIN_RIGHT_UP_TILT: pic(106, 106, () => coin(53, 53, 46, { squash: 0.6, rim: 15, rot: -42 })),
  COIN_FLOATING: pic(
    100,
    100,
    () => ground(50, 92, 30, 5) + coin(50, 45, 43, { squash: 0.5, rim: 15, rot: -8 }),
  ),
  COINS: pic(
    120,
    120,
    () => pile(42, 108, 34, 5) + pile(82, 114, 32, 2) + coin(84, 62, 27, { squash: 0.95, rim: 7, rot: -14 }),
  ),
  COIN_CLUSTER: pic(
    150,
    130,
    () =>
      pile(44, 112, 33, 6, { look: 'purple' }) +
      pile(108, 110, 33, 4, { look: 'silver' }) +
      pile(76, 126, 35, 3),
  ),
  // Stands in a stack for money that is not there yet.
  COIN_GHOST: pic(96, 40, () => {
    // The edges at 1.5 and 94.5 are those of the ellipse on top, 48 - 46.5 and 48 + 46.5, and of
    // the flat coins too, so a ghost lines up with them in a stack. The lower arc goes down to
    // 38.5.
    const side = 'M1.5 10.5V29.5A46.5 9 0 0 0 94.5 29.5V10.5Z';
    const dashes = 'stroke="#8A9EFB" stroke-width="1.6" stroke-dasharray="5 3.4"';
    // The top goes last: at 0.9 opacity it nearly hides the dashed line that closing the side path
    // draws straight across at y 10.5.
    return (
      fill(linear(['#FFFFFF', '#E1DFFC', '#C6C9FA'], 0), path(side), `fill-opacity=".7" ${dashes}`) +
      fill(linear(['#FFFFFF', '#EDEBFF']), ellipse(48, 10.5, 46.5, 9), `fill-opacity=".9" ${dashes}`)
    );
  }),
  COIN_SHAKER: pic(208, 360, () => shaker()),

  // Notes
  DOLLAR_BILL: pic(120, 74, () => note(60, 37, 114)),
  DOLLAR_SIGN: pic(24, 60, () =>
    puff(text('$', 12, 50, 58, { colour: C.green, stretch: 62 }), 1.5, { darkness: 0.5 }),
  ),
  FALLING_DOLLARS: pic(
    180,
    180,
    () =>
      note(52, 36, 78, { rot: -24 }) +
      note(132, 62, 84, { rot: 18, flip: true }) +
      note(58, 104, 88, { rot: 12 }) +
      note(128, 146, 80, { rot: -20 }),
  ),
  FLYIN_MONEY: pic(110, 92, () => wings(55, 38, 40, 22) + note(55, 50, 78, { rot: -8 })),
  WINGED_MONEY: pic(
    48,
    48,
    () => wings(24, 18, 18.5, 8) + coin(24, 28, 14.5, { rim: 4, squash: 0.96, sign: '$' }),
  ),
  WINGED_MONEY_STANDARD: solo('money-with-wings', 120),
  HEAVEN_MONEY: pic(
    160,
    160,
    () =>
      wings(80, 64, 62, 30) +
      note(80, 74, 112, { rot: -4 }) +
      puff(
        `<ellipse cx="80" cy="24" rx="26" ry="7.5" fill="none" stroke="${C.yellow}" stroke-width="6"/>`,
        1.6,
      ) +
      emoji('cloud', 50, 122, 76) +
      emoji('cloud', 112, 124, 72, { flip: true }),
  ),
  BLUE_HAND_WITH_DOLLARS: pic(
    120,
    120,
    () =>
      note(72, 38, 72, { rot: 24 }) +
      note(56, 34, 76, { rot: -6 }) +
      note(44, 44, 74, { rot: -30 }) +
      emoji('palm-up-hand', 60, 76, 112, { map: SKIN.blue }),
  ),
  MONEY_HEART: pic(
    120,
    120,
    () =>
      emoji('red-heart', 60, 60, 118, { map: ([h, s, l]) => [h > 300 ? 158 : 146, s * 0.95, l * 0.82] }) +
      text('$', 60, 82, 66, { colour: C.white, stretch: 100 }),
  ),

  // Bags
  MONEY_BAG_ICON: pic(60, 60, () => bag(30, 30, 58, { map: dye(262, { from: 38, l: 0.06 }) })),
  MONEY_BAG_OUTLINE: pic(
    80,
    80,
    () =>
      line(
        'M29 22L23 10C30 5 35 14 40 9C45 14 50 5 57 10L51 22M28 23H52M30 24C16 34 9 46 9 57C9 70 20 74 40 74C60 74 71 70 71 57C71 46 64 34 50 24',
        C.blue,
        4.4,
      ) + text('$', 40, 63, 32, { colour: C.blue, stretch: 100 }),
  ),
  MONEY_BAG_WINGS: pic(328, 225, () => wings(164, 96, 128, 64) + bag(164, 116, 200)),
  MONEY_BAG_SPEED: pic(
    120,
    114,
    () =>
      line('M6 44H34M16 64H38M4 84H30', C.purple, 8) +
      bag(74, 56, 108, { rot: 12, map: dye(146, { from: 38, s: 0.85 }) }),
  ),
  WINGED_BAG: pic(160, 120, () => wings(80, 52, 54, 42) + emoji('purse', 80, 64, 92)),

  // Banks: openings between the columns keep them readable in one colour.
  BANK: pic(230, 230, () => bank(115, 115, 218)),
  BANK_BURNING: pic(
    140,
    150,
    () =>
      emoji('fire', 46, 46, 74) +
      emoji('fire', 94, 42, 84) +
      bank(70, 94, 108) +
      emoji('fire', 36, 116, 46) +
      emoji('fire', 106, 120, 40),
  ),
  BROKEN_BANK: pic(
    150,
    140,
    () =>
      at(
        -2,
        6,
        at(40, 130, clip(path('M-40 -130H40L26 -96L44 -68L24 -38L38 10H-40Z'), bank(35, -58, 116)), {
          rot: -7,
        }),
      ) +
      at(
        2,
        6,
        at(110, 130, clip(path('M-30 -130H40V10H-32L-46 -38L-26 -68L-44 -96Z'), bank(-35, -58, 116)), {
          rot: 7,
        }),
      ),
  ),

  // Pigs
  PIGGY: pic(150, 130, () => piggy(75, 72, 142, { money: false })),
  PIGGY_BANK: pic(
    232,
    300,
    () =>
      coin(116, 40, 29, { squash: 0.94, rim: 8, rot: 16 }) +
      coin(62, 82, 21, { squash: 0.8, rim: 7, rot: -24 }) +
      coin(172, 76, 18, { squash: 0.7, rim: 6, rot: 30 }) +
      ground(116, 285, 90, 9) +
      piggy(116, 206, 222),
  ),
  PIG_BODY: pic(240, 240, () =>
    piggy(120, 128, 226, { dead: true, money: false, rot: 180, flip: true, slot: false }),
  ),
  PIG_SHADOW: pic(200, 50, () => ground(100, 25, 98, 23, 0.5)),
  DEAD_PIG: pic(
    190,
    170,
    () =>
      ground(95, 158, 84, 8) +
      piggy(95, 88, 168, { dead: true, money: false, rot: 172, slot: false }) +
      line('M84 112L94 124L88 134L100 146', '#a12c62', 3.6),
  ),
  PADLOCK_PIG: pic(
    77,
    98,
    () =>
      emoji('locked', 38.5, 48, 100, { map: dye(250, { from: 35, l: 0.06 }) }) +
      emoji('pig-face', 38.5, 66, 58),
  ),
  PIG_STARS: pic(
    130,
    130,
    () =>
      emoji('pig-face', 65, 66, 124) +
      star(45, 62, 36, '#FFC629', { rot: -8 }) +
      star(85, 62, 36, '#FFC629', { rot: 8 }),
  ),
  UGLY_PIG: pic(
    150,
    150,
    () =>
      emoji('pig-face', 75, 75, 142) +
      fill(C.white, ellipse(55, 70, 16, 18)) +
      fill(C.white, ellipse(95, 68, 20, 21)) +
      fill('#2b0a3d', ellipse(61, 74, 6)) +
      fill('#2b0a3d', ellipse(88, 72, 7)) +
      puff(fill('#ff3c6d', path('M66 116H88V130C88 144 66 144 66 130Z')), 2.4) +
      emoji('adhesive-bandage', 112, 34, 40, { rot: 40, map: dye(38, { from: 210, l: 0.15 }) }),
  ),

  // What money buys
  MONEY_BOUQUET: pic(150, 170, () => bouquet()),
  MONEY_BOUQUET_HORIZONTAL: pic(
    170,
    130,
    () => `<g transform="translate(85 65) rotate(72) scale(.86) translate(-75 -85)">${bouquet(true)}</g>`,
  ),
};

/**
 * Laid out for the upright picture of 150 by 170. The horizontal one moves the centre 75, 85 to
 * the origin, turns and shrinks the drawing there, then puts it at 85, 65, the centre of 170 by
 * 130. A change of the upright size therefore means new numbers in that transform. With
 * alternative set, the notes are flipped and the second flower is another one; left out, it counts
 * as false.
 */
function bouquet(alternative) {
  const roll = (x, y, rot) => note(x, y, 62, { rot, flip: alternative });
  // The outer notes come in pairs around x 75 with opposite angles, such as 40 and 110 at -62 and
  // 62. The wrapper follows notes and flowers, and covers whatever hangs below its upper edge,
  // which dips from y 76 at the sides to 88 in the middle. The pink shape lies on top of it.
  return (
    roll(40, 50, -62) +
    roll(110, 50, 62) +
    roll(58, 34, -80) +
    roll(92, 34, 80) +
    roll(75, 50, 90) +
    emoji('rose', 46, 66, 44, { rot: -16 }) +
    emoji(alternative ? 'blossom' : 'hibiscus', 102, 70, 36) +
    puff(
      fill(
        linear([C.lilac, C.purple, C.lavender]),
        path('M32 76C50 92 100 92 118 76L88 154C84 164 66 164 62 154Z'),
      ),
      4,
    ) +
    puff(
      fill(
        gloss(C.pink),
        path('M75 120C58 104 50 116 54 124C58 132 70 126 75 122C80 126 92 132 96 124C100 116 92 104 75 120Z'),
      ),
      2,
    )
  );
}

function shaker() {
  // One outline serves as clip, as background and as sheen, so the three can't drift apart.
  const glass = 'M52 104H156L176 306C178 330 164 344 142 344H66C44 344 30 330 32 306Z';
  // Each entry is x, y, squash and turn. Lower coins come first, so the upper ones lie on them.
  const heap = [
    [66, 318, 0.7, -12],
    [106, 324, 0.6, 6],
    [144, 316, 0.72, 18],
    [84, 292, 0.8, 24],
    [126, 290, 0.66, -18],
    [58, 286, 0.9, -32],
    [150, 280, 0.85, 30],
    [104, 262, 0.75, 8],
    [72, 252, 0.7, -20],
    [136, 246, 0.8, 22],
  ];
  // The clip cuts off whatever coins would stick out past the slanted sides. The sheen is painted
  // over the coins, which puts them behind glass; its stops are colour, place and opacity. The lid
  // reaches down to y 112 while the glass starts at 104, so it hides the upper rim. Its holes come
  // last, or the lid would cover them.
  return (
    clip(
      path(glass),
      fill(linear(['#F4F6FF', '#C9D2FF', '#9FA8F5'], 20), path(glass)) +
        heap.map(([x, y, squash, rot]) => coin(x, y, 25, { squash, rot, rim: 7 })).join(''),
    ) +
    fill(
      linear(
        [
          ['#fff', 0, 0.75],
          ['#fff', 0.5, 0.1],
          ['#341cff', 1, 0.22],
        ],
        0,
      ),
      path(glass),
    ) +
    line('M58 128L44 300', '#fff', 9, 'opacity=".8"') +
    puff(
      fill(
        linear(['#FFFFFF', '#CFCBEF', '#8D86C9'], 10),
        path(
          'M46 62C46 26 70 12 104 12C138 12 162 26 162 62V100C162 108 158 112 150 112H58C50 112 46 108 46 100Z',
        ),
      ),
      7,
    ) +
    line('M48 84H160', '#7d76bd', 3, 'opacity=".5"') +
    [
      [84, 42],
      [104, 36],
      [124, 42],
      [94, 56],
      [114, 56],
    ]
      .map(([x, y]) => fill('#3a2c8a', ellipse(x, y, 5, 3.6)))
      .join('')
  );
}
