import {
  at,
  C,
  cast,
  clip,
  dye,
  ellipse,
  emoji,
  fill,
  gloss,
  ground,
  line,
  linear,
  mark,
  path,
  puff,
  radial,
  rect,
  SKIN,
  shade,
  text,
} from '../kit.mjs';
import {
  badge,
  card,
  coin,
  envelope,
  eye,
  logo,
  note,
  phone,
  piggy,
  pile,
  sparkle,
  star,
  tile,
} from '../objects.mjs';
import { pic, solo } from './recipe.mjs';

// The same purple for whatever of the emoji set comes in blue, red or orange and should look like ours.
const toPurple = (from, more) => dye(264, { from, reach: 60, ...more });
const app = (paint, art) => pic(70, 70, () => tile(70, paint, art()));
const brand = (name, colour, ink = C.white, size = 42) => app(colour, () => mark(name, 35, 35, size, ink));

// ---- burgers ----
const bunTop = (x, y, w) =>
  at(
    x,
    y,
    puff(
      fill(
        linear(['#FFD58A', '#F5A33C', '#D9761B'], 70),
        path('M-50 14C-52 -18 -30 -32 0 -32S52 -18 50 14Q50 20 43 20H-43Q-50 20 -50 14Z'),
      ),
      5,
    ) +
      [
        [-26, -10, -30],
        [-8, -20, 10],
        [14, -12, -20],
        [30, -2, 30],
        [-36, 4, 20],
        [2, 0, -8],
      ]
        .map(([sx, sy, r]) => at(sx, sy, fill('#FFF4D8', ellipse(0, 0, 3.6, 2.1)), { rot: r }))
        .join(''),
    { scale: w / 100 },
  );
const patty = (x, y, w) =>
  at(
    x,
    y,
    puff(fill(linear(['#A3583A', '#7A3420', '#4F1B12'], 80), rect(-52, -10, 104, 20, 10)), 3.4) +
      [-34, -12, 12, 32]
        .map((px, i) => fill('#3c120c', ellipse(px, i % 2 ? 2 : -2, 3, 1.8), 'opacity=".5"'))
        .join(''),
    { scale: w / 100 },
  );
const bunBottom = (x, y, w) =>
  at(
    x,
    y,
    puff(
      fill(
        linear(['#FFD08A', '#EFA044', '#C96E1C'], 80),
        path('M-50 -12H50V-2C50 10 40 14 28 14H-28C-40 14 -50 10 -50 -2Z'),
      ),
      4,
    ),
    { scale: w / 100 },
  );
const lettuce = (x, y, w) =>
  at(
    x,
    y,
    puff(
      fill(
        gloss('#3DDC84'),
        path(
          'M-54 -6H54Q58 2 48 4Q40 12 32 4Q24 12 16 4Q8 12 0 4Q-8 12 -16 4Q-24 12 -32 4Q-40 12 -48 4Q-58 2 -54 -6Z',
        ),
      ),
      2.2,
    ),
    { scale: w / 100 },
  );

// ---- calendars ----
const month = (x, y, size, middle, { colour = C.blue } = {}) =>
  at(
    x,
    y,
    puff(fill(linear(['#FFFFFF', '#F1EFFF', '#CFCBEF']), rect(-48, -42, 96, 90, 14)), 3.4, {
      darkness: 0.35,
    }) +
      puff(fill(gloss(colour), path('M-48 -14V-28Q-48 -42 -34 -42H34Q48 -42 48 -28V-14Z')), 3) +
      [-24, 24]
        .map(
          px =>
            fill('#12004a', ellipse(px, -29, 5)) +
            puff(fill(linear(['#fff', '#B3ABEC'], 0), rect(px - 3.4, -52, 6.8, 24, 3.4)), 1.2),
        )
        .join('') +
      middle,
    { scale: size / 104 },
  );
const days = (skip = []) =>
  [...Array(12)]
    .map((_, i) =>
      skip.includes(i)
        ? ''
        : fill('#B9B2F2', rect(-36 + (i % 4) * 20, -4 + Math.floor(i / 4) * 16, 12, 10, 3)),
    )
    .join('');
/** A wide sheet torn off a wall calendar. */
const sheet = extra =>
  pic(350, 190, () => {
    const paper = 'M14 34Q14 22 26 22H324Q336 22 336 34V164Q336 176 324 176H26Q14 176 14 164Z';
    const cells = [...Array(21)]
      .map((_, i) =>
        fill(
          i % 7 > 4 ? '#E9E6FF' : '#F4F2FF',
          rect(30 + (i % 7) * 42, 66 + Math.floor(i / 7) * 35, 37, 30, 6),
        ),
      )
      .join('');
    return (
      cast(fill(linear(['#FFFFFF', '#FBFAFF', '#E1DFFC']), path(paper)), { dy: 5, blur: 5, opacity: 0.25 }) +
      fill(gloss(C.blue, 10), path('M14 56V34Q14 22 26 22H324Q336 22 336 34V56Z')) +
      cells +
      [50, 133, 217, 300]
        .map(
          x =>
            fill('#12004a', ellipse(x, 36, 6)) +
            puff(fill(linear(['#fff', '#B3ABEC'], 0), rect(x - 4, 6, 8, 32, 4)), 1.4),
        )
        .join('') +
      extra()
    );
  });

// ---- stickers of the bills campaign ----
const sticker = (paint, words, decoration) =>
  pic(
    341,
    198,
    () =>
      clip(rect(0, 0, 341, 198, 20), fill(paint(), rect(0, 0, 341, 198)) + decoration()) +
      words
        .map(([line_, x, y, size, colour = C.white, rot = 0]) =>
          at(x, y, text(line_, 0, 0, size, { colour, anchor: 'start' }), { rot }),
        )
        .join(''),
  );
const rays = (x, y, colour, opacity = 0.16) =>
  [...Array(12)]
    .map((_, i) => at(x, y, fill(colour, path('M0 0L-34 -420H34Z'), `opacity="${opacity}"`), { rot: i * 30 }))
    .join('');
const bill = (x, y, h, rot = 0) =>
  at(
    x,
    y,
    cast(
      fill(
        linear(['#fff', '#E9E6FF']),
        path('M-34 -50H34V46L25 54L17 46L8 54L0 46L-8 54L-17 46L-25 54L-34 46Z'),
      ) +
        line('M-22 -34H10M-22 -18H22M-22 -4H22M-22 10H6', '#9B93DE', 5) +
        text('$', 16, 36, 26, { colour: C.pink, stretch: 100 }),
      { dy: 3, blur: 3 },
    ),
    { rot, scale: h / 104 },
  );

// ---- flamingo ring ----
const ring = (body, deep, stripe) =>
  pic(150, 173, () => {
    const half = (d, w = 34) => `<path d="${d}" fill="none" stroke="${body}" stroke-width="${w}"/>`;
    const back = 'M18 122A57 27 0 0 1 132 122';
    const front = 'M18 122A57 30 0 0 0 132 122';
    const dashes = `<path d="M18 122A57 30 0 0 0 132 122" fill="none" stroke="${stripe}" stroke-width="34" stroke-dasharray="20 24" stroke-dashoffset="-12"/>`;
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
const leaf = (x, y, size, rot, colour = '#2BD47D') =>
  at(
    x,
    y,
    puff(fill(gloss(colour), path('M0 0C-22 -14 -22 -42 0 -58C22 -42 22 -14 0 0Z')), 3) +
      line('M0 -4V-42', '#fff', 1.6, 'opacity=".4"'),
    { rot, scale: size / 58 },
  );

const roll = (x, y, size) => emoji('roll-of-paper', x, y, size);
const bagFace = (x, y, size, colour) =>
  at(
    x,
    y,
    `<path d="M-18 -24C-18 -50 18 -50 18 -24" fill="none" stroke="${shade(colour, -0.3)}" stroke-width="6.5" stroke-linecap="round"/>` +
      puff(
        fill(
          gloss(colour),
          path(
            'M-34 -28H34Q38 -28 38.500 -24L43 40Q43 48 35 48H-35Q-43 48 -43 40L-38.500 -24Q-38 -28 -34 -28Z',
          ),
        ),
        4,
      ) +
      logo(0, 10, 50, { ink: colour }),
    { scale: size / 100 },
  );

export const things = {
  // Food and drink
  AUBERGINE: pic(340, 170, () => emoji('eggplant', 168, 76, 236, { rot: -32 })),
  BANANA: solo('banana', 230),
  BURGER: solo('hamburger', 120),
  CAKE: solo('birthday-cake', 130),
  CHEESE: solo('cheese-wedge', 120),
  CHILLI: solo('hot-pepper', 130),
  FORTUNE: solo('fortune-cookie', 110),
  MARTINI: solo('cocktail-glass', 130),
  MARTINI_WITH_STAR: pic(
    130,
    130,
    () =>
      emoji('cocktail-glass', 58, 70, 118, { map: dye(325, { from: 90, reach: 60 }) }) +
      star(98, 34, 46, '#FFC629', { rot: 12 }),
  ),
  MUSHROOM: solo('mushroom', 120),
  TOMATO: solo('tomato', 120),
  BURGER_BUN_TOP: pic(130, 70, () => bunTop(65, 42, 124)),
  BURGER_PATTY: pic(130, 34, () => patty(65, 17, 122)),
  BURGER_BUN_BOTTOM: pic(130, 44, () => bunBottom(65, 21, 124)),
  MONEY_BURGER: pic(
    104,
    150,
    () =>
      bunBottom(52, 132, 96) +
      patty(52, 112, 92) +
      note(54, 92, 100, { rot: -3 }) +
      lettuce(52, 78, 92) +
      patty(52, 66, 90) +
      note(50, 50, 100, { rot: 4, flip: true }) +
      bunTop(52, 32, 96),
  ),
  MONEY_CAKE: pic(
    130,
    130,
    () =>
      note(40, 32, 52, { rot: -78 }) +
      note(66, 26, 52, { rot: 92 }) +
      note(92, 32, 52, { rot: 76 }) +
      emoji('birthday-cake', 65, 76, 112, { crop: [0, 9, 32, 23] }),
  ),
  MONEY_SUSHI: pic(
    150,
    110,
    () =>
      puff(
        fill(
          linear(['#FFFFFF', '#F4F2FF', '#CFCBEF'], 70),
          path('M18 66C18 50 40 46 75 46S132 50 132 66V84C132 98 112 102 75 102S18 98 18 84Z'),
        ),
        5,
        { darkness: 0.3 },
      ) +
      note(75, 42, 134, { rot: -2 }) +
      puff(fill(gloss('#1d2b52'), path('M62 20C68 14 84 14 90 20V98C82 104 70 104 62 98Z')), 3),
  ),
  ICE_LOLLY: pic(
    90,
    140,
    () =>
      puff(fill(gloss('#F3C58B'), rect(38, 96, 14, 42, 7)), 2) +
      puff(
        clip(
          path('M16 40C16 16 28 4 45 4S74 16 74 40V98Q74 106 66 106H24Q16 106 16 98Z'),
          fill(C.pink, rect(10, 0, 70, 42)) +
            fill('#FFB84D', path('M10 40Q22 48 34 40T58 40T82 40V76H10Z')) +
            fill(C.purple, path('M10 74Q22 82 34 74T58 74T82 74V110H10Z')),
        ),
        6,
      ) +
      line('M33 26V86M57 26V86', '#fff', 5, 'opacity=".35"'),
  ),
  DONUT: pic(300, 200, () => donut()),
  BANANA_SKIN: pic(300, 170, () => bananaSkin()),
  LIFESAVER_CHEESE: pic(
    130,
    130,
    () => emoji('cheese-wedge', 66, 50, 96) + emoji('ring-buoy', 65, 88, 84, { map: toPurple(350) }),
  ),
  POPCORN_BOMB: pic(90, 129, () => emoji('bomb', 48, 36, 66, { rot: -8 }) + emoji('popcorn', 45, 80, 96)),
  ICE_CUBE: pic(244, 229, () => emoji('ice', 122, 114, 228)),

  // Things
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
  CLOCK: pic(90, 90, () => emoji('alarm-clock', 45, 45, 88, { map: toPurple(355) })),
  CLOUD: solo('cloud', 130),
  COG: pic(100, 100, () => emoji('gear', 50, 50, 98, { map: ([_h, _s, l]) => [252, 0.55, l] })),
  DIAMOND: pic(90, 90, () => emoji('gem-stone', 45, 45, 88, { map: toPurple(210, { l: 0.06 }) })),
  BLUE_DIAMOND: pic(
    90,
    90,
    () => emoji('gem-stone', 45, 46, 84, { rot: -14 }) + sparkle(74, 18, 17, C.white),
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
    110,
    130,
    () =>
      ground(55, 120, 32, 6) + emoji('fire', 55, 56, 108, { map: toPurple(20, { spread: 1.1, l: 0.06 }) }),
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
  UMBRELLA: pic(110, 110, () => emoji('umbrella', 55, 55, 108)),
  CRYSTAL_BALL: pic(110, 110, () =>
    emoji('crystal-ball', 55, 55, 108, {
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
    () =>
      `<g transform="translate(150 0) scale(-1 1)">${roll(76, 72, 136)}</g>` +
      emoji('pile-of-poo', 98, 98, 60),
  ),
  TROWEL: pic(120, 89, () => trowel(60, 46, 132, 62)),
  DIG_IT_UP: pic(
    150,
    140,
    () =>
      coin(108, 62, 23, { rot: 16, squash: 0.9, rim: 7 }) +
      emoji('gem-stone', 40, 74, 34, { rot: -16 }) +
      trowel(78, 56, 108, 12) +
      puff(
        fill(
          linear(['#A9705A', '#7A4632', '#4f271b'], 75),
          path(
            'M6 128C10 100 34 102 46 90C58 78 92 78 106 92C118 102 140 100 144 128Q144 134 136 134H14Q6 134 6 128Z',
          ),
        ),
        5,
      ) +
      [
        [40, 114],
        [70, 104],
        [104, 116],
        [86, 124],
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
  COWBOY_HAT_NO_STRING: pic(
    170,
    110,
    () =>
      puff(
        fill(
          linear(['#C98A5E', '#9A5A34', '#6B371C'], 70),
          path(
            'M4 70C14 62 26 78 44 80C70 86 100 86 126 80C144 78 156 62 166 70C170 84 132 104 85 104S0 84 4 70Z',
          ),
        ),
        4,
      ) +
      puff(
        fill(
          linear(['#D99A6C', '#A9663D', '#7A4325'], 60),
          path(
            'M40 82C42 44 46 14 62 10C72 6 78 18 85 18S98 6 108 10C124 14 128 44 130 82C104 92 66 92 40 82Z',
          ),
        ),
        5,
      ) +
      fill(C.purple, path('M41 66C66 76 104 76 129 66L130 82C104 92 66 92 40 82Z')) +
      star(85, 80, 18, '#FFC629'),
  ),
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
      phone(46, 62, 112, chat(), { rot: -10 }) +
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

  // Shopping
  SHOPPING_BAG: pic(64, 64, () => bagFace(32, 33, 62, C.blue)),
  FULL_SHOPPING_BAG: pic(
    208,
    230,
    () =>
      emoji('baguette-bread', 62, 62, 112, { rot: -16 }) +
      emoji('glass-of-milk', 148, 70, 74) +
      emoji('carrot', 176, 84, 76, { rot: 14 }) +
      emoji('broccoli', 104, 72, 82) +
      emoji('red-apple', 44, 104, 52) +
      puff(
        fill(
          linear(['#FFE2B8', '#F2BE7C', '#D8934A'], 30),
          path(
            'M18 104L34 96L52 104L70 96L88 104L104 96L122 104L140 96L158 104L176 96L190 104L182 214Q181 224 171 224H37Q27 224 26 214Z',
          ),
        ),
        5,
      ) +
      logo(104, 164, 84, { fill: C.blue, ink: C.white }),
  ),
  GROCERIES_SPEND_BADGE: pic(
    96,
    96,
    () =>
      badge(48, 48, 92, C.green, [], { ink: C.white }) +
      emoji('broccoli', 39, 46, 38, { rot: -12 }) +
      emoji('red-apple', 58, 54, 32),
  ),
  BOOST_BADGE_10: pic(
    100,
    100,
    () =>
      badge(50, 50, 96, C.lavender, [
        ['+$10', 10, 31, {}],
        ['BOOST', 26, 12, { stretch: 100 }],
      ]) + emoji('high-voltage', 50, 23, 20),
  ),
  BOOST_STAMP_10: pic(104, 104, () =>
    at(
      52,
      52,
      `<circle r="46" fill="${C.green}" fill-opacity=".16" stroke="${C.greenDeep}" stroke-width="4.500"/><circle r="38.500" fill="none" stroke="${C.greenDeep}" stroke-width="1.800" stroke-dasharray="3.500 3"/>` +
        text('BOOST', 0, -13, 15, { colour: C.greenDeep, stretch: 100 }) +
        text('$10', 0, 17, 34, { colour: C.greenDeep, stretch: 88 }) +
        text('★ ★ ★', 0, 30, 9, { colour: C.greenDeep, stretch: 100 }),
      { rot: -14 },
    ),
  ),

  // Calendars
  CALENDAR: pic(110, 110, () =>
    month(55, 57, 106, days([6]) + fill(gloss(C.pink), rect(-36 + 2 * 20 - 2, 10, 16, 14, 4))),
  ),
  HOLIDAY_CALENDAR: pic(110, 110, () =>
    month(55, 57, 106, at(0, 0, emoji('palm-tree', 4, 18, 56) + emoji('sun', -27, 4, 24)), {
      colour: C.pink,
    }),
  ),
  CALENDAR_SHEET_PIGGY: sheet(() => piggy(176, 112, 156)),
  CALENDAR_SHEET_COINS: sheet(
    () => pile(96, 150, 30, 3) + pile(176, 160, 32, 5) + pile(256, 148, 30, 4, { look: 'purple' }),
  ),

  // Signs and marks
  CIRCLE_SHADOWED: pic(110, 110, () =>
    cast(fill(linear(['#fff', '#F7F6FF']), ellipse(55, 53, 46)), { dx: 0, dy: 3, blur: 4, opacity: 0.25 }),
  ),
  SCRIBBLES: pic(
    150,
    90,
    () =>
      line('M8 58C20 8 40 6 34 46S60 76 62 34S92 10 84 52S112 78 112 38S138 16 142 40', C.purple, 6) +
      line('M14 76C40 66 60 84 90 74S126 70 138 78', C.green, 5),
  ),
  STRIKE_THROUGH: pic(
    160,
    40,
    () =>
      fill(
        gloss(C.red, 0),
        path('M4 26C40 14 96 10 156 8C160 10 158 15 152 16C104 20 60 24 20 34C8 36 0 30 4 26Z'),
      ) + line('M30 32C70 24 110 22 146 22', C.red, 2.4, 'opacity=".7"'),
  ),
  SWAP_ICON: pic(
    80,
    80,
    () =>
      puff(
        fill(
          gloss(C.blue),
          path('M8 28Q8 22 14 22H48V12Q48 5 54 9L73 24Q77 28 73 32L54 46Q48 50 48 43V34H14Q8 34 8 28Z'),
        ),
        2,
      ) +
      puff(
        fill(
          gloss(C.green),
          path('M72 57Q72 51 66 51H36V42Q36 35 30 39L10 53Q6 57 10 61L30 75Q36 79 36 72V63H66Q72 63 72 57Z'),
        ),
        2,
      ),
  ),
  SEND_ICON_VARIATION: pic(48, 48, () =>
    puff(
      fill(
        linear(['#8A7CFF', C.blue]),
        path(
          'M43 4.500Q46 4 45 7L34 42Q33 45.500 30 43L21 35L15 42Q13 44 13 41V29L36 11L8 25L3 21.500Q1 19.500 4 18.500Z',
        ),
      ),
      1.2,
    ),
  ),
  MESSAGE_ICON: pic(
    58,
    46,
    () =>
      puff(
        fill(
          linear(['#8A7CFF', C.blue]),
          path('M12 2H46Q56 2 56 12V26Q56 36 46 36H28L17 44Q14 46 14 42V36H12Q2 36 2 26V12Q2 2 12 2Z'),
        ),
        1.4,
      ) + [18, 29, 40].map(x => fill('#fff', ellipse(x, 19, 3.6))).join(''),
  ),
  QUICK_TIP: pic(
    90,
    90,
    () =>
      puff(
        fill(
          gloss(C.purple),
          path('M22 8H68Q84 8 84 24V50Q84 66 68 66H44L28 80Q24 83 24 78V66H22Q6 66 6 50V24Q6 8 22 8Z'),
        ),
        4,
      ) + emoji('light-bulb', 45, 38, 46),
  ),
  FACEBOOK: brand('facebook', ['', '#0866FF'], C.white, 46),
  TWITTER: brand('twitter', ['', '#1D9BF0']),
  WHATSAPP: brand('whatsapp', ['', '#25D366'], C.white, 46),
  SNAPCHAT: brand('snapchat', ['', '#FFFC00'], '#000000', 46),
  MESSENGER: app(linear(['#00B2FF', '#006AFF', ['#A033FF', 0.75], '#FF5C87'], 90), () =>
    mark('messenger', 35, 35, 44, C.white),
  ),
  INSTAGRAM: app(
    linear(['#FFD600', ['#FF7A00', 0.25], ['#FF0069', 0.5], ['#D300C5', 0.75], '#7638FA'], -45),
    () => mark('instagram', 35, 35, 44, C.white),
  ),
  GMAIL: brand('gmail', ['', '#FFFFFF'], '#EA4335'),
  PLAID: app(linear(['#2a2a33', '#0b0b10']), () => text('P', 35, 52, 48, { stretch: 100 })),
  IOS_MAIL: app(linear(['#5AC8FA', '#1E6EF5'], 90), () => envelope(35, 35, 48, { inner: '#D6E8FF' })),
  ANDROID_MAIL: app(
    linear(['#3DDC84', '#12A150'], 90),
    () => envelope(35, 40, 46, { inner: '#D6F5E3' }) + mark('android', 35, 15, 22, C.white),
  ),
  AMAZON_BOX: pic(
    120,
    120,
    () =>
      emoji('package', 60, 60, 118) +
      `<g transform="matrix(.84 -.46 0 1 86 77)" opacity=".85">${mark('amazon', 0, 0, 28, '#4b2a18')}</g>`,
  ),
  BRANDS: pic(140, 84, () => brandRow()),
  MERCHANT_TRIO: pic(140, 126, () =>
    [
      ['target', '#CC0000', 38, 86, -8],
      ['nike', '#111111', 100, 84, 8],
      ['starbucks', '#00704A', 70, 36, 0],
    ]
      .map(([name, colour, x, y, rot]) =>
        cast(
          at(
            x,
            y,
            `<g transform="translate(-31 -31)">${tile(62, colour, mark(name, 31, 31, 40, C.white))}</g>`,
            { rot },
          ),
          { dy: 2, blur: 2.4 },
        ),
      )
      .join(''),
  ),
  CREDIT_BUREAU_THREE_LOGOS: pic(
    226,
    24,
    () =>
      text('EQUIFAX', 33, 17.5, 15, { colour: '#9E1B32', stretch: 100, weight: 800 }) +
      text('Experian', 111, 17.5, 15.5, { colour: '#26478D', stretch: 100, weight: 700 }) +
      text('TransUnion', 186, 17.5, 14.5, { colour: '#0A7FA8', stretch: 100, weight: 700 }) +
      line('M70 5V19M148 5V19', '#C9C9D8', 1),
    { density: 4 },
  ),

  // Bills campaign
  BILLS_BET_MYSELF: sticker(
    () => linear([C.lavender, C.blue]),
    [
      ['I BET ON', 22, 84, 58],
      ['MYSELF', 22, 142, 66, C.yellow],
    ],
    () => rays(270, 110, '#fff', 0.1) + emoji('game-die', 262, 70, 78, { rot: 14 }) + bill(262, 142, 74, -8),
  ),
  BILLS_DID_THING: sticker(
    () => linear(['#00E874', '#00A65A']),
    [
      ['I DID', 22, 86, 62, C.navy],
      ['THE THING', 22, 144, 58],
    ],
    () =>
      rays(268, 90, '#fff', 0.14) +
      bill(262, 96, 132, 8) +
      emoji('party-popper', 306, 156, 70, { flip: true }),
  ),
  BILLS_DOING_IT: sticker(
    () => linear([C.pink, '#C41E5E']),
    [
      ['LOOK AT ME', 22, 82, 50],
      ['DOING IT', 22, 142, 64, C.yellow],
    ],
    () => rays(276, 110, '#fff', 0.1) + emoji('flexed-biceps', 268, 104, 128, { map: SKIN.purple }),
  ),
  BILLS_DONT_DEFINE: sticker(
    () => linear([C.navy, '#2A1B9E']),
    [
      ['MY BILLS', 22, 74, 50, C.mint],
      ['DON’T', 22, 120, 46],
      ['DEFINE ME', 22, 168, 50],
    ],
    () => rays(276, 80, C.lavender, 0.22) + emoji('crown', 270, 52, 84, { rot: 8 }) + bill(268, 126, 92, 8),
  ),
  BILLS_IN_CHECK: sticker(
    () => linear(['#FFE36D', '#FFA800']),
    [
      ['KEEPING BILLS', 22, 80, 44, C.navy],
      ['IN CHECK', 22, 142, 66, C.blue],
    ],
    () =>
      rays(290, 110, '#fff', 0.22) +
      bill(290, 66, 88, 12) +
      emoji('chess-pawn', 288, 136, 86, { map: ([_h, _s, l]) => [254, 0.7, l * 1.5 + 0.06] }),
  ),
  BILLS_LOOK_OUT: sticker(
    () => linear([C.purple, '#6B22C9']),
    [
      ['LOOK OUT', 22, 84, 60],
      ['BILLS', 22, 146, 70, C.green],
    ],
    () =>
      rays(256, 110, '#fff', 0.12) +
      eye(222, 138, 66, { look: [0.6, -0.5] }) +
      eye(294, 138, 66, { look: [-0.2, -0.6] }) +
      bill(276, 66, 84, 10),
  ),
};

function donut() {
  const around = (rx, ry, cx, cy, wave, n) =>
    `M${[...Array(120)]
      .map((_, i) => {
        const a = (i / 120) * Math.PI * 2;
        const k = 1 + wave * Math.sin(a * n) * (Math.sin(a) > 0 ? 1 : 0.25);
        return `${(cx + Math.cos(a) * rx * k).toFixed(1)} ${(cy + Math.sin(a) * ry * k).toFixed(1)}`;
      })
      .join('L')}Z`;
  const hole = 'M112 92A38 17 0 0 0 188 92A38 17 0 0 0 112 92Z';
  const colours = [C.yellow, C.white, C.blue, C.green, '#FFB84D'];
  const sprinkles = [...Array(34)]
    .map((_, i) => {
      const a = i * 2.399;
      const r = 0.46 + ((i * 37) % 44) / 100;
      return at(
        150 + Math.cos(a) * 132 * r,
        88 + Math.sin(a) * 66 * r + 2,
        fill(colours[i % 5], rect(-6.5, -2.2, 13, 4.4, 2.2)),
        { rot: (i * 67) % 180 },
      );
    })
    .join('');
  return (
    `<mask id="donuthole"><rect width="300" height="200" fill="#fff"/><ellipse cx="150" cy="101" rx="27" ry="7" fill="#000"/></mask><g mask="url(#donuthole)">` +
    puff(
      fill(
        linear(['#FFD79A', '#EFA650', '#C26B1E'], 80),
        path('M8 104C8 54 70 24 150 24S292 54 292 104S230 192 150 192S8 154 8 104Z'),
      ),
      9,
    ) +
    puff(fill(linear(['#FFB3D2', '#FF5F9E', '#E23A80'], 70), path(around(134, 72, 150, 92, 0.06, 9))), 8) +
    sprinkles +
    fill(linear(['#a84a18', '#E9A14E'], 90), path(hole)) +
    line('M112 92A38 17 0 0 1 188 92', '#ffd3e6', 4, 'opacity=".7"') +
    '</g>'
  );
}

function bananaSkin() {
  const flap = (d, tones = ['#FFE97A', '#FFC929', '#E39A10'], angle = 60) =>
    puff(fill(linear(tones, angle), path(d)), 4);
  const inside = ['#FFFBE0', '#FFF0B0', '#F2D27A'];
  return (
    ground(150, 154, 140, 13) +
    flap('M152 46C112 54 92 44 66 62C54 72 62 84 76 82C106 82 136 92 156 82Z', inside) +
    flap('M148 46C188 54 208 44 234 62C246 72 238 84 224 82C194 82 164 92 144 82Z', inside) +
    flap('M146 28C104 36 48 74 10 122C4 132 14 142 26 136C66 112 118 104 152 96Z') +
    flap('M154 28C196 36 252 74 290 122C296 132 286 142 274 136C234 112 182 104 148 96Z') +
    flap(
      'M138 28C120 66 106 104 112 150C114 162 132 164 138 154C146 130 152 118 160 108C168 118 172 134 184 150C192 160 206 154 204 142C200 104 182 64 162 28Z',
    ) +
    line('M150 44C146 68 144 84 148 100', '#c98500', 2.4, 'opacity=".5"') +
    flap('M136 34C138 18 140 8 144 4H158C160 10 162 20 164 34C156 42 144 42 136 34Z', [
      '#C9A24A',
      '#8a6420',
      '#5c3f10',
    ]) +
    fill('#6b4a14', ellipse(19, 131, 6, 4)) +
    fill('#6b4a14', ellipse(281, 131, 6, 4))
  );
}

function crystalBall() {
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
  const wheel = x =>
    fill(radial(['#4a4668', '#1a1533']), ellipse(x, 84, 21)) +
    fill(linear(['#fff', '#B3ABEC']), ellipse(x, 84, 11.5)) +
    fill('#6a628f', ellipse(x, 84, 4));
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

function gavel() {
  const wood = ['#D99A6C', '#A9663D', '#6B371C'];
  const gold = ['#FFF0A8', '#FFC629', '#B86A00'];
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
  const zone = (from, to, colour) => {
    const p = a => `${(75 + Math.cos(a) * 46).toFixed(1)} ${(70 + Math.sin(a) * 46).toFixed(1)}`;
    return `<path d="M${p(from)}A46 46 0 0 1 ${p(to)}" fill="none" stroke="${colour}" stroke-width="13"/>`;
  };
  const a = i => Math.PI * (0.86 + i * 0.32);
  return (
    puff(fill(linear(['#9A8EFF', C.lavender, '#4030B8'], 60), rect(61, 108, 28, 20, 6)), 3) +
    puff(fill(gloss(C.lavender), ellipse(75, 66, 62)), 6) +
    fill(linear(['#E1DFFC', '#FFFFFF'], 70), ellipse(75, 66, 53)) +
    zone(a(0), a(1), C.red) +
    zone(a(1), a(2), '#FFC629') +
    zone(a(2), a(3), '#7BE88B') +
    zone(a(3), a(4), C.greenDeep) +
    puff(fill(gloss('#2A1B78'), path('M70 74L104 38L82 80Z')), 1.4) +
    puff(fill(gloss('#2A1B78'), ellipse(75, 76, 9)), 2) +
    text('MAX', 75, 103, 11, { colour: '#7766F1', stretch: 100 })
  );
}

function chat() {
  const bubble = (x, y, w, colour) => fill(colour, rect(x, y, w, 20, 9));
  return (
    bubble(-36, -62, 52, '#fff') +
    bubble(-10, -34, 46, C.green) +
    bubble(-36, -6, 60, '#fff') +
    bubble(6, 22, 30, C.green) +
    bubble(-36, 50, 44, '#fff')
  );
}

function brandRow() {
  return [
    ['walmart', '#0071CE', 28],
    ['uber', '#111111', 112],
    ['starbucks', '#00704A', 70],
  ]
    .map(([name, colour, x], i) =>
      cast(
        fill(C.white, ellipse(x, 42, i === 2 ? 34 : 28)) +
          fill(colour, ellipse(x, 42, i === 2 ? 31 : 25.5)) +
          mark(name, x, 42, i === 2 ? 40 : 32, C.white),
        { dy: 2, blur: 2.4 },
      ),
    )
    .join('');
}
