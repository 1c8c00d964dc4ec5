/*
 * Builds a table of named pictures: bags, calendars, icons, app tiles and campaign stickers. Each
 * entry calls pic with a width, a height and a function returning markup, directly or through a
 * local helper. Markup is joined as plain strings, and in SVG later strings paint over earlier
 * ones, so the order of the sums is the stacking order. Helpers such as month and bill draw around
 * their own origin and let at place, turn and scale the result. Stickers clip the background and
 * decoration to the rounded card, then add the words after the clip, on top.
 */
import { badge, envelope, eye, tile } from '../decorations.mjs';
import {
  at,
  C,
  cast,
  clip,
  ellipse,
  emoji,
  fill,
  gloss,
  line,
  linear,
  mark,
  path,
  puff,
  rect,
  SKIN,
  shade,
  text,
} from '../kit.mjs';
import { logo, piggy, pile } from '../objects.mjs';
import { pic } from './recipe.mjs';

/**
 * The art works in the tile's own 70 by 70 units, so its middle is at 35, 35. It is passed as a
 * function and called inside the picture's callback, whereas the paint is already evaluated when
 * it gets here.
 */
const app = (paint, art) => pic(70, 70, () => tile(70, paint, art()));
/**
 * For tiles that hold a single mark in one ink. Tiles with a gradient ground, lettering or an
 * envelope call app directly, because the art here is fixed to one centred mark.
 */
const brand = (name, colour, ink = C.white, size = 42) => app(colour, () => mark(name, 35, 35, size, ink));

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
/**
 * Lays twelve cells in four columns 20 apart and three rows 16 apart, in the local units of month.
 * They run from -36 to 36 across and from -4 to 38 down, which keeps them under the header ending
 * at -14. A skipped index leaves a hole without moving the others. CALENDAR skips 6, which is
 * column 2, row 1, at 4, 12, and puts a pink 16 by 14 cell at 2, 10, two units larger on each side
 * than the 12 by 10 it replaces.
 */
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
    // Spans 14 to 336 across and 22 to 176 down. The blue header repeats the upper corners of this
    // outline, so a change to the width, top or corner curve has to be made in both paths.
    const paper = 'M14 34Q14 22 26 22H324Q336 22 336 34V164Q336 176 324 176H26Q14 176 14 164Z';
    // Three rows of seven, with the last two columns slightly darker. The final cell, index 20,
    // starts at 282, 136 and ends at 319, 166, so the grid stays inside the paper. Its first row
    // begins at 66, ten units below the header's lower edge.
    const cells = [...Array(21)]
      .map((_, i) =>
        fill(
          i % 7 > 4 ? '#E9E6FF' : '#F4F2FF',
          rect(30 + (i % 7) * 42, 66 + Math.floor(i / 7) * 35, 37, 30, 6),
        ),
      )
      .join('');
    // Paper comes first, then the header, cells, holes and binding posts. The posts start at 6,
    // above the paper's top edge at 22, so they appear to stand out of it. The extra art is called
    // last because it has to cover the cells: the piggy and the coin piles sit on the grid, not
    // behind it.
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
/**
 * Twelve wedges, one every 30 degrees, share their point at x, y. Each is 68 wide at a distance of
 * 420, about 9 degrees, which leaves gaps of about 21. From the centres used below, the farthest
 * sticker corner is about 310 away, so the wedges always run off the card and rely on the
 * sticker's clip to be cut. Call it first in a decoration, or it will veil the other art.
 */
const rays = (x, y, colour, opacity = 0.16) =>
  [...Array(12)]
    .map((_, i) => at(x, y, fill(colour, path('M0 0L-34 -420H34Z'), `opacity="${opacity}"`), { rot: i * 30 }))
    .join('');
/**
 * Drawn 104 units tall, from -50 to the torn tips at 54, so dividing h by 104 makes h the finished
 * height: 74 gives a scale of about 0.71 and a width near 48. The shadow is cast inside at, so it
 * is turned and scaled together with the paper.
 */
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

/**
 * The handle goes down first, so that the body, whose top is at -28, hides the handle's ends at
 * -24. Handle and logo take their colour from the bag's, so one argument recolours the whole. The
 * drawing is about 95 units tall against a divisor of 100; at size 62 and centre 33 it covers
 * roughly 4 to 63 of SHOPPING_BAG's 64 units.
 */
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

/**
 * The values are built while the module loads, so the const helpers they call must stand above
 * this table; brandRow is a hoisted function declaration and may follow it. Sticker words are
 * tuples of text, x, y, size, colour and turn, the last two falling back to white and 0.
 * MERCHANT_TRIO shifts each 62-unit tile by -31 so that it turns about its middle. In AMAZON_BOX
 * the matrix keeps verticals upright while horizontals climb to the right, so the mark follows a
 * slanted side: 10 units along move it 8.4 right and 4.6 up.
 */
export const signs = {
  // Shopping
  SHOPPING_BAG: pic(64, 64, () => bagFace(32, 33, 62, C.blue)),
  FULL_SHOPPING_BAG: pic(
    208,
    230,
    () =>
      emoji('baguette-bread', 62, 62, 112, { rot: -16 }) +
      emoji('glass-of-milk', 148, 70, 74) +
      emoji('carrot', 166, 84, 70, { rot: 4 }) +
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
      badge(48, 48, 92, C.green, [], { ring: false }) +
      fill(C.white, ellipse(48, 48, 34)) +
      emoji('broccoli', 39, 45, 44, { rot: -12 }) +
      emoji('red-apple', 59, 55, 36),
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
  SCRIBBLES: pic(150, 90, () =>
    line(
      'M8 50C14 30 26 12 31 16S16 62 22 66S48 10 55 12S32 74 40 77S72 8 80 10S54 78 63 80S98 10 105 12S78 78 88 79S122 16 127 20S104 72 112 73S138 38 143 34',
      C.purple,
      6.5,
    ),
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
      ['airbnb', '#FF5A5F', 38, 86, -8],
      ['nike', '#111111', 100, 84, 8],
      ['spotify', '#1ED760', 70, 36, 0],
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
      text('EQUIFAX', 30, 17, 13, { colour: '#9E1B32', stretch: 100, weight: 800 }) +
      text('Experian', 106, 17, 13.6, { colour: '#26478D', stretch: 100, weight: 700 }) +
      text('TransUnion', 187, 17, 13.2, { colour: '#0A7FA8', stretch: 100, weight: 700 }) +
      line('M68 5V19M144 5V19', '#C9C9D8', 1),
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
      ['I DID', 22, 88, 60, C.navy],
      ['THE THING', 22, 142, 52],
    ],
    () =>
      rays(268, 90, '#fff', 0.14) +
      bill(274, 88, 122, 8) +
      emoji('party-popper', 302, 154, 66, { flip: true }),
  ),
  BILLS_DOING_IT: sticker(
    () => linear([C.pink, '#C41E5E']),
    [
      ['LOOK AT ME', 22, 82, 44],
      ['DOING IT', 22, 138, 58, C.yellow],
    ],
    () => rays(276, 110, '#fff', 0.1) + emoji('flexed-biceps', 272, 102, 120, { map: SKIN.purple }),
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
      ['KEEPING BILLS', 22, 80, 40, C.navy],
      ['IN CHECK', 22, 138, 60, C.blue],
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

/**
 * Draws three overlapping discs on the 140 by 84 canvas of BRANDS. Each is a white disc with a
 * smaller coloured one on top, which leaves a white rim that separates neighbours where they
 * overlap.
 */
function brandRow() {
  // Order matters more than position here. The third entry is painted last and gets the larger
  // radii through the test on index 2, so the middle disc, reaching left to 36, covers part of the
  // first, which reaches right to 59. Moving an entry in the list changes its size and its layer
  // as well.
  return [
    ['target', '#CC0000', 31],
    ['mcdonalds', '#FFB300', 109],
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
