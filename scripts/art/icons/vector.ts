/*
 * Builds a table that gives each icon key a canvas size and a string of SVG markup. The markup is
 * put together once, while the module loads, from the shared motifs, from emoji art and from paths
 * drawn for one icon, so an unknown emoji name stops the import. Parts are joined in painting
 * order, the later over the earlier. Colours are either fixed or chains such as
 * "fillColor:#341CFF", which stay in the markup as text for a later step to resolve; the contact
 * sheet, for example, flattens the markup and then takes the last part of the chain.
 */
import { createRequire } from 'node:module';
import type { SVGName } from '../../../src/ui/icons/SVGName';
import { circle, ellipse, rect, without } from './flatten';
import {
  bankCard,
  bell,
  bubble,
  coin,
  disc,
  emoji,
  heart,
  letters,
  line,
  note,
  padlock,
  put,
  receipt,
  scallops,
  shape,
  shield,
  sparkle,
  star,
} from './motifs';
import { ink } from './palette';

/**
 * Only this one brand mark is taken from the set. Its body paints with currentColor, and the
 * FACEBOOK recipe swaps the first such word for a fillColor chain so that a caller can tint it.
 * The mark is drawn on a 24 by 24 grid, hence that recipe's size.
 */
const { facebook } = createRequire(import.meta.url)('@iconify-json/simple-icons/icons.json').icons;

/**
 * The size is width, then height, in the same units as the coordinates in svg; it is the canvas,
 * not the size on screen. The contact sheet uses it as the viewBox from (0, 0), so art that runs
 * past it is cut off at the edge. Recipes that need isUnscaled spread the result of sized and add
 * the flag, as DASHED_LINE, FACEBOOK and PLAID do.
 */
type Recipe = { size: [number, number]; svg: string; isUnscaled?: boolean; strokeWidth?: number };
/**
 * Taken from the names in SVGName, so the table below must hold a recipe for each of them and no
 * others, or type checking fails. The import is of the type alone and vanishes at run time, so
 * running this script does not load that module.
 */
type Key = keyof typeof SVGName;

/**
 * For art on the usual 32 by 32 field, which is also the field that put, disc and the emoji pieces
 * are centred on. The order of the parts matters: BELL_BACKGROUND gives the disc first and the
 * white bell second, and the other way round the disc would cover the bell.
 */
const art = (...parts: string[]): Recipe => ({ size: [32, 32], svg: parts.join('') });
/**
 * For art with another shape or grid, such as TICKET_STUB at 125 by 146. Nothing is rescaled here:
 * the parts must already be drawn in the units of this canvas. Motifs that assume the middle at
 * (16, 16), such as disc, would land off centre, so these recipes draw their circles with explicit
 * centres.
 */
const sized = (width: number, height: number, ...parts: string[]): Recipe => ({
  size: [width, height],
  svg: parts.join(''),
});

// A colour "fillColor:#341CFF" is the caller's fill colour, or the one after the colon when there is none.
const fill = (own: string) => `fillColor:${own}`;
/**
 * A second colour for the caller to set, for a detail that lies on top of the fill. TICK_CIRCLE
 * uses it for its tick and HOME for the door, so the detail can change without touching the shape
 * beneath it.
 */
const accent = (own: string) => `accentColor:${own}`;
/**
 * The colour of a backing shape behind an icon. With the default of none the backing paints
 * nothing until the caller gives a background, as in CROSS and CHEVRON. SEND and HOME pass a blue
 * instead, so their disc shows from the start. The backing has to be the first part of a recipe,
 * or it would cover the drawing.
 */
const plate = (own = 'none') => `backgroundColor:${own}`;
/**
 * Some recipes write a longer chain by hand, such as "strokeColor:fillColor:#000000" in CAT. Read
 * from left to right, the stroke colour comes first, then the fill colour, and black when neither
 * is given. The order decides which one wins: TICK names the fill colour first, though its path is
 * stroked.
 */
const stroke = (own: string) => `strokeColor:${own}`;

const white = ink.white;
/**
 * An open path, meant for line and not for shape, which would fill the corner between its arms. It
 * runs from (9.5, 16.6) down to (13.8, 20.9) and up to (22.5, 11.5), so its middle is at x 16.
 * Round caps add half the stroke width at the ends: at 3.4 wide it reaches from x 7.8 to 24.2,
 * still inside the discs that it is drawn on.
 */
const tick = 'M9.500 16.600l4.300 4.300 8.700-9.400';
/**
 * Path data for a head and shoulders, closed so that they can be both filled and outlined. The
 * head ends at y 16.5 and the shoulders begin at 18.5. PERSON_ICON strokes them 2.3 wide, which
 * adds 1.15 on either side, so the two outlines meet in that gap; a thinner stroke would leave
 * them apart.
 */
const person = `${circle(16, 11.5, 5)}M16 18.500c5.400 0 9 3.300 9 7.200a1.300 1.300 0 0 1-1.300 1.300H8.300A1.300 1.300 0 0 1 7 25.700c0-3.900 3.600-7.200 9-7.200z`;
/**
 * Two closed outlines in one path: the cuff, from x 7.7 to 11.8, and the hand, whose left side
 * stands at x 13.2. The strip of 1.4 between them is left bare, and in THUMB_CIRCLE the disc shows
 * through it. Moving either outline changes that gap.
 */
const thumb =
  'M8.600 14.700h2.300a.9.9 0 0 1 .9.900v6.800a.9.9 0 0 1-.9.900H8.600a.9.9 0 0 1-.9-.9v-6.800a.9.9 0 0 1 .9-.9zM13.200 15.100l2.900-6.300c.3-.6.800-.9 1.400-.9 1.300 0 2.200 1.100 2 2.400l-.5 3.200h3.700c1.400 0 2.400 1.300 2 2.700l-1.300 5.200c-.3 1.100-1.200 1.900-2.400 1.900h-5c-1.600 0-2.800-1.300-2.800-2.800z';
/**
 * Path data for a cog without its centre hole: a disc of radius 14 with eight round bites taken
 * from the rim. COG and COG_CIRCLE add a circle for the hole to this string and draw the whole
 * with the evenodd rule, which turns the inner circle into an opening. The radius of 14 leaves
 * room on the 32 field for the 2.3 stroke of COG, which reaches 15.15 from the centre.
 */
const gear = without(
  circle(16, 16, 14),
  ...Array.from({ length: 8 }, (_, i) => {
    // The half step turns the bites by 22.5 degrees, so that teeth, not gaps, point straight up,
    // down, left and right. The bites then follow every 45 degrees.
    const angle = (Math.PI * (i + 0.5)) / 4;
    // The centres lie at 15.2, outside the rim at 14, so less than half of a circle bites into the
    // disc. The cut goes down to 15.2 - 3.3 = 11.9, which leaves teeth 2.1 high. The first bite is
    // centred near (30.04, 21.82).
    return circle(16 + 15.2 * Math.cos(angle), 16 + 15.2 * Math.sin(angle), 3.3);
  }),
);
/**
 * The bar crosses the middle from y 7 to 25 and has a barb at both ends, so one bar gives two
 * arms, and three turns of 60 degrees give six. A turn by 180 would draw the first bar again. With
 * its caps a bar reaches 9.95 from the middle, well inside the disc of radius 16 in
 * SNOWFLAKE_CIRCLE.
 */
const snow = [0, 60, 120]
  .map(
    turn =>
      `<g transform="rotate(${turn} 16 16)">${line('M16 7v18M13 8.800l3 2.600 3-2.600M13 23.200l3-2.600 3 2.600', white, 1.9)}</g>`,
  )
  .join('');

// Three feathers a side, the longest and lightest on top.
const wings = [
  line('M12 21.5C9 22.500 6.500 21.800 5 20', '#AFBFFA', 4.2),
  line('M12 18C8 18.800 4.800 17.500 3.200 14.500', '#C8D5FD', 4.2),
  line('M13 14.500C8.500 14.500 4.200 12.500 2.600 8.500', '#E1E9FF', 4.2),
];

/** The part of a slanting band between two distances from its middle line. */
function strip(x1: number, y1: number, x2: number, y2: number, from: number, to: number) {
  // The two ends must differ: with a length of zero the divisions below give NaN, which would end
  // up in the path data.
  const length = Math.hypot(x2 - x1, y2 - y1);
  // A unit vector square to the band, pointing to the right-hand side as one travels from the
  // first end to the second. For (0, 0) to (118, 85) it is about (-0.584, 0.811), so positive
  // distances lie below the line. Swapping the ends flips the side; UNION_JACK depends on this
  // when it draws its red arms from the corners to the middle.
  const [nx, ny] = [(y1 - y2) / length, (x2 - x1) / length];
  // Moves an end sideways by a distance along that vector. At the corner (0, 0) of that flag, a
  // distance of 5.5 gives about (-3.21, 4.46). The result may lie outside the canvas, which the
  // clip in flag takes care of.
  const corner = (x: number, y: number, distance: number) => `${x + nx * distance} ${y + ny * distance}`;
  // Goes out along one edge and back along the other, so the sides do not cross. The ends are
  // square to the band and pass through the given points. From a corner of the flag the whole
  // field lies ahead of that end, so no bare wedge stays in the corner.
  return `M${corner(x1, y1, from)}L${corner(x2, y2, from)}L${corner(x2, y2, to)}L${corner(x1, y1, to)}z`;
}

/**
 * Lets the parts run past the edge and cuts them to a rectangle with corners of radius 10. The
 * clip attribute holds path data itself, not a reference to a clipPath element, so it has a
 * meaning only for code that reads it that way. AMERICAN_FLAG lays seven red stripes of 85 / 13
 * over a pale field, one stripe apart, and its blue corner is seven stripes high, about 45.8.
 */
const flag = (...parts: string[]) =>
  sized(118, 85, `<g clip="${rect(0, 0, 118, 85, 10)}">${parts.join('')}</g>`);

/**
 * One flame, to be called several times at different places. FLAMING_BANK draws the outer two at
 * 0.72 first and the middle one at 0.82 over them. The building comes last: centred on y 21 at a
 * scale of 0.68, its field starts at about y 10.1, so it hides the feet of the flames.
 */
const flames = (scale: number, x = 16, y = 12) => put(emoji('fire'), { x, y, scale });

/**
 * Painted from back to front: the ribbon tails start at y 17, where the scalloped edge then covers
 * their upper ends. The face of radius 7.2 leaves a ring of the edge colour around it. Both are
 * centred on (16, 12.5), not on the middle of the field, to make room for the tails down to y 31;
 * what a recipe adds to the face, such as the star in BADGE, has to be centred near there.
 */
const rosette = (edge: string, face: string, ribbon: string, ribbonShade: string) =>
  shape('M10 17l-4 11.500 4.700-1.200 2.600 3.700L17 20z', ribbon) +
  shape('M22 17l4 11.500-4.700-1.200-2.600 3.700L15 20z', ribbonShade) +
  shape(scallops(16, 12.5, 12, 9.6), edge) +
  shape(circle(16, 12.5, 7.2), face);

/**
 * The content goes in between the glass and its highlight, so that it looks as if it were inside.
 * It is not clipped, so the caller keeps it within the body, which spans x 5 to 27 and ends at y
 * 30; the lower coins in SAVINGS end at 29. WAITLIST_MOVE_MONEY removes paths from the finished
 * markup by the start of their data, M8 4 or M9 4h14, so changed coordinates here can change what
 * it finds.
 */
const jar = (content: string) =>
  shape(
    'M8 9h16v2.200c2 1 3 2.800 3 5V26a4 4 0 0 1-4 4H9a4 4 0 0 1-4-4v-9.800c0-2.200 1-4 3-5z',
    ink.bluePale,
  ) +
  content +
  shape(
    'M8.200 13.500c-.9.7-1.300 1.700-1.300 2.900v7.100a1 1 0 0 0 2 0v-7.200c0-.8.200-1.400.6-1.900a.9.9 0 0 0-1.300-.9z',
    white,
    'opacity="0.7"',
  ) +
  shape(rect(7, 4, 18, 5.5, 2), ink.purple) +
  shape('M7 7.500h18a2 2 0 0 1-2 2H9a2 2 0 0 1-2-2z', '#A65DE0');

/**
 * PIGGY_BANK paints a coin first, this pig over it and the slot last, so the coin seems to drop in
 * from behind. Coin and slot share their middle at x 17.5: the slot starts at 13.2 and is 8.6
 * wide. If one of them moves, the other has to follow.
 */
const piggy = emoji('pig');

/**
 * An octagon in the middle tone lies at the bottom, with its corners cut by 7 units, and the
 * facets are laid on top. The places of the tones carry the light: pale at the upper left, deep on
 * the right, dark along the bottom. The flat centre is pale again, with a white gleam over its
 * upper left half, so the arguments should run from light to dark.
 */
const gem = (pale: string, mid: string, deep: string, dark: string) =>
  shape('M11 4h10l7 7v10l-7 7H11l-7-7V11z', mid) +
  shape('M11 4h10l-3 6h-4l-4 4L4 11z', pale) +
  shape('M28 11v10l-7 7-3-6 4-4v-4z', deep) +
  shape('M21 28H11l-7-7 6-3 4 4h4z', dark) +
  shape('M13.500 10h5l3.500 3.500v5L18.500 22h-5L10 18.500v-5z', pale) +
  shape('M13.500 10L10 13.500v5l1 1L20 10z', white, 'opacity="0.75"');

/**
 * The goods are painted first and the front of the bag over them, so whatever lies below y 14
 * between x 7 and 25 disappears into the bag. In GROCERIES the carrot is centred on y 11.5, and
 * its lower part is hidden this way. The heart shrinks to 0.26, which puts its middle at 9.6 + 16
 * * 0.26 = 13.76, close to the middle of the lit face between 7 and 20.
 */
const bag = (goods: string) =>
  goods +
  shape('M7 14h18v14a2 2 0 0 1-2 2H9a2 2 0 0 1-2-2z', '#FFCB7D') +
  shape('M20 14h5v14a2 2 0 0 1-2 2h-3z', '#F2A94B') +
  shape(heart, ink.red, 'transform="translate(9.600 18) scale(.26)"');

/**
 * Only the tower and the shaded sides take their colours from the caller; the front walls, door
 * and sand are fixed, so a new pair of colours has to suit them. The walls are painted after the
 * tower and overlap its lower part. The mound of sand comes after the door and covers its foot,
 * which runs down to y 28, so that the castle stands in the sand and not on top of it.
 */
const castle = (tower: string, shade: string) =>
  shape('M8 12h2v2h2v-2h2v2h4v-2h2v2h2v-2h2v15H8z', tower) +
  shape('M20 12v2h2v-2h2v15h-5V14h1z', shade) +
  shape('M4 18h1.800v1.600h1.800V18h1.800v1.600h1.800V18H13v10H4z', '#FFD588') +
  shape('M19 18h1.800v1.600h1.800V18h1.800v1.600h1.800V18H28v10h-9z', '#FFD588') +
  shape('M25 18h1.200v1.600H28V28h-3z', shade) +
  shape('M13.500 28v-4a2.500 2.500 0 0 1 5 0v4z', '#B56A1C') +
  shape('M1.500 29.500C4 26 8 26.500 10 27.200c3-1.400 9-1.400 12 0 2-.7 6-1.200 8.500 2.300z', '#FFB547') +
  line('M16 12V4', ink.navy, 1.2) +
  shape('M16.400 3.400l6 2.300-6 2.300z', ink.red);

/**
 * Finished markup for the 32 field, not path data, so it goes straight into a recipe. The beak is
 * painted after the head and starts at x 25.5, while the head reaches 27.3, so no gap can open
 * between them. The gleam sits half a unit up and to the left of the middle of the eye, on the
 * side the light comes from. The wing is last because it lies on the body.
 */
const duck =
  shape(
    'M3.500 17.500c2 1.800 4.500 1.800 7 .8l8-1.300c6 0 9.500 2.500 9.500 6 0 4-4.500 6-12 6S4 26.500 3.500 17.500z',
    ink.yellow,
  ) +
  shape(
    'M28 23c0 4-4.500 6-12 6-6 0-10-1.500-11.700-6 2.500 2.800 6.500 3.500 11.700 3.500 6 0 10.500-1 12-3.500z',
    ink.orange,
  ) +
  shape(circle(19.5, 11, 7.8), ink.yellow) +
  shape(
    'M25.500 9.800c2.200-.6 4.600-.4 5.500.7.600.8-.2 1.600-1.200 1.800.8.500.9 1.400 0 1.900-1.500.8-4 .5-5.500-.7z',
    '#FF7A1F',
  ) +
  shape(circle(21.5, 9, 1.5), ink.navy) +
  shape(circle(21, 8.5, 0.5), white) +
  shape('M10 20.500c3.500-1.300 8-.8 9.500 1-1 3-7 4-10 1.500-.8-.8-.5-2 .5-2.500z', ink.gold);

/**
 * Drawn on its own field of 48 by 38, which LIPS_WIDE gives as its size; on the 32 field the
 * right-hand part would be cut off, since the lips reach x 46. The layers go from the red outline
 * to the dark mouth, the teeth inside it and a half-clear gleam on the upper lip. The teeth have
 * to come after the mouth, or it would cover them.
 */
const lips =
  shape(
    'M2 17C7 15 11 7 17.500 7c3 0 4.500 1.500 6.500 1.500S27.500 7 30.500 7C37 7 41 15 46 17c-5 10-13 15-22 15S7 27 2 17z',
    ink.red,
  ) +
  shape(
    'M5.500 17.200C13 15 18 14.500 24 15.800c6-1.300 11-.8 18.500 1.400C37 21.500 31 24 24 24S11 21.500 5.500 17.200z',
    '#8F1238',
  ) +
  shape(
    'M9.500 16.300c5.500-1.200 10-1.300 14.500-.5 4.500-.8 9-.7 14.500.5C35 19 30 20 24 20s-11-1-14.500-3.700z',
    white,
  ) +
  shape(
    'M13 12.500c1.500-1.800 3-2.800 4.800-3 .9-.1 1 1 .2 1.300-1.600.6-2.800 1.400-4 2.600-.7.6-1.600-.1-1-.9z',
    white,
    'opacity="0.6"',
  );

/**
 * A wide picture of 240 by 160 for the waitlist recipes. The ellipse on the ground spans x 8 to
 * 232 and y 114 to 154, and it is painted first so that the objects seem to stand on it. In
 * WAITLIST_SPEND_NORMAL the field of the shopping bags ends at 84 + 52 = 136, inside that ellipse.
 * Sparkles are given directly in the units of the scene.
 */
const scene = (ground: string, ...parts: string[]) =>
  sized(240, 160, shape(ellipse(120, 134, 112, 20), ground), ...parts);
/**
 * Places a piece of 32 by 32 art by its middle and by the side that its field should have in the
 * scene. A size of 104 gives a scale of 3.25, so at (72, 84) the field covers x 20 to 124 and y 32
 * to 136. Strokes grow by the same scale. The piece should be drawn around (16, 16), as the coins
 * with that centre are, because put turns and scales about that point; turn is in degrees.
 */
const at = (x: number, y: number, size: number, body: string, turn = 0) =>
  put(body, { x, y, scale: size / 32, turn });

/** What each icon is made of. */
export const vectorIcons: Record<Key, Recipe> = {
  ANALYSE: art(
    emoji('magnifying-glass-tilted-left', { [ink.sky]: '#E1E9FF' }),
    shape(rect(7, 12, 2.6, 4.6, 1), ink.pink) +
      shape(rect(11, 9.6, 2.6, 7, 1), ink.blue) +
      shape(rect(15, 7, 2.6, 9.6, 1), ink.greenDeep),
  ),
  BADGES: art(emoji('military-medal')),
  BELL: art(emoji('bell')),
  BELL_BACKGROUND: art(disc(fill(ink.redSoft)), shape(bell, white)),
  BILLS: art(
    put(receipt('#FFD48A', ink.cream, ink.cream), { x: 18.5, y: 15.5, scale: 0.88, turn: 9 }),
    put(receipt(), { x: 13.5, y: 16.5, scale: 0.92, turn: -6 }),
  ),
  BUDGET: art(
    shape(without(circle(16, 16, 13), circle(16, 16, 5.5), 'M16 16V0h16v25.240z'), ink.blue),
    shape(without('M16 16V3a13 13 0 0 1 11.260 19.500z', circle(16, 16, 5.5)), ink.green),
    shape(without('M16 16l11.260 6.500A13 13 0 0 1 9.500 27.260z', circle(16, 16, 5.5)), ink.purple),
  ),
  CALENDAR: art(emoji('spiral-calendar')),
  CASHBACK: art(
    coin(16, 16, 8.6),
    line('M5 19.500A11.600 11.600 0 0 1 25 8.600M27 12.500A11.600 11.600 0 0 1 7 23.400', ink.greenDeep, 2.8),
    shape('M27.800 3.800l-.4 7.600-7-3z', ink.greenDeep) +
      shape('M4.200 28.200l.4-7.600 7 3z', ink.greenDeep),
  ),
  CHALLENGE: art(emoji('bullseye')),
  CHAT: art(
    shape(bubble(11, 4, 18, 13, 5.5), ink.purple),
    shape('M9 11h10a6 6 0 0 1 6 6v4a6 6 0 0 1-6 6H3V17a6 6 0 0 1 6-6z', ink.blue),
    [9, 14, 19].map(x => shape(circle(x, 19, 1.6), white)).join(''),
  ),
  DASHES: sized(
    3,
    74,
    line('M1.500 2v70', ink.blueSoft, 1.5, 'stroke-dasharray="5 5"').replaceAll('round', 'butt'),
  ),
  DIAMOND: art(emoji('gem-stone')),
  EXCLAMATION: sized(
    10,
    24,
    `<path d="M2 3.500A2.300 2.300 0 0 1 4.300 1.200h1.400A2.300 2.300 0 0 1 8 3.500l-.8 10a1.700 1.700 0 0 1-1.700 1.600h-1a1.700 1.700 0 0 1-1.700-1.600z${circle(5, 20.2, 2.6)}" fill="fillColor:strokeColor:#000000" stroke="${stroke('none')}" stroke-width="0.6"/>`,
  ),
  EXCLAMATION_CIRCLE: sized(
    100,
    100,
    shape(circle(50, 50, 50), ink.redPale),
    shape(circle(50, 50, 39), ink.red),
    shape(
      `M43.500 29a5.500 5.500 0 0 1 5.500-5.500h2a5.500 5.500 0 0 1 5.500 5.500l-1.800 24a4.700 4.700 0 0 1-9.400 0z${circle(50, 69.5, 6)}`,
      white,
    ),
  ),
  EYES: art(emoji('eyes')),
  FIRE: art(emoji('fire')),
  FLYING_MONEY: art(emoji('money-with-wings')),
  FUCK_UP_FUND: art(emoji('ring-buoy'), coin(16, 16, 5.4)),
  GREENGROCER_PRICE_THING: sized(
    300,
    300,
    shape(star(150, 150, 22, 149, 122), ink.shady),
    shape(star(150, 150, 22, 136, 111), ink.blue),
  ),
  GROCERIES: art(
    bag(
      put(emoji('carrot'), { x: 20.5, y: 11.5, scale: 0.62, turn: -18 }) +
        put(emoji('broccoli'), { x: 12, y: 10, scale: 0.58, turn: -8 }),
    ),
  ),
  GROCERIES_SPEND_BADGE: art(
    shape(star(16, 16, 14, 16, 13), ink.blue),
    shape(circle(16, 16, 10.8), ink.greenPale),
    put(emoji('red-apple'), { scale: 0.54 }),
  ),
  HIGH_FIVE: art(
    put(
      emoji('raised-hand', {
        [ink.gold]: '#C98A5B',
        [ink.orange]: '#A5673A',
        [ink.amber]: '#8A5230',
        '#FFC533': '#C98A5B',
      }),
      { x: 21.5, y: 19, scale: 0.72, turn: 14, isMirrored: true },
    ),
    put(emoji('raised-hand'), { x: 11, y: 19, scale: 0.72, turn: 10 }),
    line('M16 2v4M9.500 3.500l1.800 3.300M22.500 3.500l-1.800 3.300', ink.blue, 1.9),
  ),
  INCOME: art(
    put(note(), { y: 13, scale: 1.04 }),
    shape(circle(23, 23, 8), white) + shape(circle(23, 23, 7), ink.blue),
    line('M23 19.500v7M19.800 23.500l3.200 3.200 3.200-3.200', white, 2),
  ),
  KEY: art(emoji('key')),
  MAIL: art(emoji('envelope'), shape(circle(26, 9, 5.5), white), shape(circle(26, 9, 4.5), ink.red)),
  MONEY_HEALTH: art(
    shape(heart, ink.red),
    line('M4.500 15.500h6l2.300-4.500 4 9 2.600-6 1.400 1.500h6.700', white, 2.2),
  ),
  MOTIVATION: art(emoji('flexed-biceps')),
  MOUTH: art(emoji('mouth')),
  PADLOCK: art(emoji('locked')),
  PLANET: art(emoji('ringed-planet')),
  PLUS: art(line('M16 6v20M6 16h20', ink.blue, 2.8)),
  POOP: art(emoji('pile-of-poo', { '#b35f47': '#A566E8' })),
  PRIVACY: art(
    shape(shield, ink.blue),
    shape(
      'M16 3.500c3.400 2.400 6.600 3.500 10 3.700a1 1 0 0 1 1 1V15c0 6.400-4 10.900-10.500 13.400a1.500 1.500 0 0 1-.5.100z',
      ink.shady,
    ),
    shape(padlock(''), white, 'fill-rule="evenodd" transform="translate(7.200 6.300) scale(.55)"'),
  ),
  ROAST: art(emoji('smiling-face-with-horns')),
  SAVINGS: art(jar(coin(12, 25, 4) + coin(20.3, 24.8, 4) + coin(16, 18.7, 4))),
  SECURITY: art(
    emoji('shield', { [ink.sky]: '#00C868', [ink.bluePale]: ink.greenSoft }),
    line(tick, white, 3.2),
  ),
  SHOPPING: art(emoji('shopping-bags')),
  SMART_SAVE: art(emoji('brain'), shape(circle(24, 24, 7.6), white), coin(24, 24, 6.8)),
  TRUST: art(emoji('handshake')),
  CREDIT_CARD: art(emoji('credit-card')),
  AMERICAN_FLAG: flag(
    shape('M0 0h118v85H0z', '#F4F6FF'),
    Array.from({ length: 7 }, (_, i) => shape(rect(0, (i * 170) / 13, 118, 85 / 13), ink.red)).join(''),
    shape(`M0 0h52v${(85 * 7) / 13}H0z`, ink.navyLight),
    [0, 1, 2, 3, 4]
      .flatMap(row =>
        Array.from({ length: row % 2 ? 4 : 5 }, (_, i) =>
          shape(star(7 + i * 9.6 + (row % 2) * 4.8, 7 + row * 8, 5, 3.1, 1.3), white),
        ),
      )
      .join(''),
  ),
  ARROW: art(line('M5 16h21M17.500 7.500L26 16l-8.500 8.500', ink.blue, 3)),
  ARROW_EXTRA_THICK: art(
    shape(
      'M4.500 11.500H15V6.800c0-1.700 2-2.600 3.300-1.400l10.200 9.200a1.900 1.900 0 0 1 0 2.800l-10.200 9.200C17 27.800 15 26.900 15 25.200v-4.700H4.500A1.500 1.500 0 0 1 3 19v-6a1.500 1.500 0 0 1 1.500-1.500z',
      ink.blue,
    ),
  ),
  ARROW_POLYGON: art(
    shape(
      'M9 6.200c0-1.900 2.100-3.100 3.700-2.100l15 9.800a2.500 2.500 0 0 1 0 4.200l-15 9.800c-1.600 1-3.700-.2-3.700-2.100z',
      ink.blue,
    ),
  ),
  ARROW_SKETCH: sized(
    20,
    14,
    line('M1.400 7.900C4.300 6.700 7.800 6.300 11.300 6.300c2.500 0 4.900.2 7.200.7', fill('#000000'), 1.7) +
      line(
        'M12.700 1.300c1 2.500 2.900 4.500 5.900 5.700-2.700 1-4.700 2.800-6.200 5.700',
        fill('#000000'),
        1.7,
      ),
  ),
  ARROW_SWIGGLE: sized(
    100,
    93,
    line(
      'M94 86C78 90 61 84 57 69c-3-12 6-22 15-18 9 4 5 18-8 19C41 72 24 48 12 13',
      'strokeColor:fillColor:#000000',
      6.5,
    ),
    line('M7 34L11 10l22 11', 'strokeColor:fillColor:#000000', 6.5),
  ),
  BACK_BUTTON: art(
    disc(fill('none')),
    line('M23.500 16H8.800M15.200 9.300L8.500 16l6.700 6.700', stroke('#000000'), 2.2),
  ),
  BADGE: art(
    rosette(ink.orange, ink.yellow, ink.blue, ink.shady),
    shape(star(16, 12.7, 5, 5.2, 2.3), ink.amber),
  ),
  BADGE_EMPTY: art(rosette(ink.blueSoft, '#E6EAFC', ink.bluePale, '#A9BAF8')),
  BADGE_STAMP: sized(
    56,
    56,
    `<path d="${scallops(28, 28, 16, 24.6)}" fill="${fill(ink.green)}" stroke="strokeColor:fillColor:${ink.green}" stroke-linejoin="round"/>`,
  ),
  BANG_ICON: sized(
    28,
    28,
    shape(circle(14, 14, 14), plate()),
    `<circle cx="14" cy="14" r="12" fill="${fill(ink.orange)}" stroke="${stroke('#000000')}" stroke-width="2"/>`,
    line('M14 8v6.700M14 19.600v.1', stroke('#000000'), 2.4),
  ),
  CARD_ICON: art(put(bankCard(), { turn: -12, scale: 1.02 })),
  CAT: art(
    `<path d="M6 5.500l6 3.700a15 15 0 0 1 8 0l6-3.700c.7-.4 1.500.1 1.500.9V18c0 5.800-5 9.500-11.500 9.500S4.500 23.800 4.500 18V6.400c0-.8.800-1.300 1.500-.9z${circle(11.3, 17, 1.9)}${circle(20.7, 17, 1.9)}M14.300 21h3.400L16 23z" fill-rule="evenodd" fill="${fill('none')}" stroke="strokeColor:fillColor:#000000" stroke-width="2.300" stroke-linejoin="round"/>`,
  ),
  CHAT_BUBBLE: sized(101, 61, shape(bubble(0, 0, 101, 61, 22), white)),
  CHAT_ICON_LARGE: sized(
    20,
    20,
    shape(bubble(0, 0, 20, 20, 6), fill(ink.blue)),
    shape(
      `${circle(6.9, 7.6, 1.45)}${circle(13.1, 7.6, 1.45)}M5.200 11.300h9.600a4.800 4.400 0 0 1-9.600 0z`,
      '#FFFFFF',
    ),
  ),
  CHEVRON: sized(
    10,
    16,
    shape('M0 0h10v16H0z', plate()),
    `<path d="M1.700 1.200L8.800 8l-7.100 6.800-.5-.5L7.700 8 1.200 1.700z" fill="fillColor:strokeColor:#000000" stroke="strokeColor:fillColor:#000000" stroke-linejoin="round"/>`,
  ),
  FENU_LOGO: sized(
    101,
    61,
    shape(bubble(0, 0, 101, 61, 22), fill(ink.blue)),
    shape(letters('fenu', 50.5, 29.5, 36), accent(white)),
  ),
  CLIPBOARD: art(
    shape(
      without(rect(5, 5, 22, 24, 4), rect(7.6, 7.6, 16.8, 18.8, 1.6)) +
        without(rect(10, 2.5, 12, 7.5, 2.5), rect(12.6, 5, 6.8, 2.4, 1)),
      fill('#000000'),
    ),
    line('M11.500 15.500h9M11.500 20.500h6', fill('#000000'), 2.4),
  ),
  CROSS: sized(
    36,
    36,
    shape(circle(18, 18, 18), plate()),
    shape(circle(18, 18, 16), fill('none')),
    line('M11.500 11.500l13 13M24.500 11.500l-13 13', stroke('#000000'), 2.4),
  ),
  CROSS_THICK: sized(
    24,
    24,
    shape(circle(12, 12, 12), plate()),
    line('M7 7l10 10M17 7L7 17', stroke(ink.red), 3.6),
  ),
  DASHED_LINE: {
    ...sized(2, 76, line('M1 1v74', '#C2D2FD', 2, 'stroke-dasharray="10 10"')),
    isUnscaled: true,
  },
  DOTTED_LINE: sized(74, 4, line('M2 2h70', ink.blueSoft, 3, 'stroke-dasharray="0.010 7"')),
  EDIT: art(emoji('pencil')),
  FACEBOOK: { ...sized(24, 24, facebook.body.replace('currentColor', fill('#341CFF'))), isUnscaled: true },
  LIGHTBULB: art(emoji('light-bulb')),
  LIPS_WIDE: sized(48, 38, lips),
  PADLOCK_WITH_CUTOUT: art(
    shape(
      padlock(`${circle(16, 19.3, 2)}M14.900 20.500h2.200v3.300h-2.200z`),
      fill(white),
      'fill-rule="evenodd"',
    ),
  ),
  PAUSE_CIRCLE: art(disc(ink.blue), shape(rect(10.5, 9.5, 4, 13, 1.5) + rect(17.5, 9.5, 4, 13, 1.5), white)),
  PERSON_ICON: art(
    `<path d="${person}" fill="${fill('none')}" stroke="strokeColor:fillColor:#000000" stroke-width="2.3" stroke-linejoin="round"/>`,
  ),
  PLAID: {
    ...sized(18, 18, shape(without(rect(0, 0, 18, 18, 4), letters('P', 9.2, 9, 14)), '#FFFFFF')),
    isUnscaled: true,
  },
  PRAY: art(emoji('folded-hands')),
  PROFILE_ICON: art(
    `<g clip="${circle(16, 16, 16)}">${disc(ink.bluePale)}${shape(circle(16, 12.5, 5.5), ink.blue)}${shape(ellipse(16, 29, 11, 9), ink.blue)}</g>`,
  ),
  QUESTION_MARK: sized(
    26,
    26,
    shape(rect(0, 0, 26, 26, 13), fill(ink.redSoft)),
    shape(letters('?', 13, 13, 18), '#FFFFFF'),
  ),
  QUOTATION_MARK: sized(
    46,
    46,
    shape(
      'M19 9.500c-5.800 2.700-9.300 7.400-9.300 12.800 0 .4 0 .8.1 1.100A7.200 7.200 0 1 1 4 29.500C3 19.500 8.500 10.500 17.500 6.500z M41 9.500c-5.800 2.700-9.300 7.400-9.300 12.800 0 .4 0 .8.1 1.100A7.200 7.200 0 1 1 26 29.500C25 19.500 30.500 10.500 39.500 6.500z',
      fill(ink.blue),
    ),
  ),
  REFRESH: art(
    line(
      'M26.500 14A10.800 10.800 0 0 0 6.800 10.500M5.500 18A10.800 10.800 0 0 0 25.200 21.500',
      fill('#000000'),
      2.6,
    ),
    line('M6 4.500v6.500h6.500M26 27.500V21h-6.500', fill('#000000'), 2.6),
  ),
  ROCKET: art(
    `<path d="M27.500 4.500c-7.500-.6-13 2.200-16.500 8.300l-5.200.8a1 1 0 0 0-.6 1.600l11.600 11.600a1 1 0 0 0 1.600-.6l.8-5.200c6.100-3.500 8.900-9 8.300-16.500z${circle(20.3, 11.7, 2.7)}" fill-rule="evenodd" fill="${fill('none')}" stroke="strokeColor:fillColor:#000000" stroke-width="2.3" stroke-linejoin="round"/>`,
    line(
      'M8 21.500c-2.300 1-3.300 3.500-3.500 6 2.500-.2 5-1.200 6-3.500',
      'strokeColor:fillColor:#000000',
      2.3,
    ),
  ),
  SA_HISTORY_CLOCK: art(
    disc('#FFE4B2'),
    shape(circle(16, 16, 10.5), ink.orange),
    shape(circle(16, 16, 8), white),
    line('M16 11.200V16l3.300 2.300', ink.navy, 2),
  ),
  SA_HISTORY_DECLINED: art(
    disc('#FFD1D5'),
    shape(circle(16, 16, 10.5), ink.red),
    shape(circle(16, 16, 8), white),
    line('M12.900 12.900l6.200 6.200M19.100 12.900l-6.200 6.200', ink.navy, 2),
  ),
  SCROLL_INDICATOR: sized(
    24,
    40,
    line('M5 6l7 7 7-7', ink.bluePale, 3.4),
    line('M5 16.500l7 7 7-7', ink.blueSoft, 3.4),
    line('M5 27l7 7 7-7', ink.blueLight, 3.4),
  ),
  SELECTED: art(disc(ink.blueLight, 14.5), line(tick, white, 3.4)),
  SNOWFLAKE_CIRCLE: art(disc(ink.blue), snow),
  SPEECH_BUBBLE: art(
    shape(bubble(2.5, 5, 27, 22, 8), ink.purple),
    shape(rect(8, 11.5, 16, 2.4, 1.2) + rect(8, 17.5, 10, 2.4, 1.2), white),
  ),
  STAR: art(emoji('star')),
  STAR_BADGE: sized(
    74,
    74,
    `<path d="${star(37, 37, 16, 35, 28.5)}" fill="${fill(ink.bluePale)}" stroke="strokeColor:fillColor:${ink.bluePale}" stroke-linejoin="round"/>`,
  ),
  STAR_BADGE_EXTRA: art(
    shape(star(16, 16, 12, 16, 12.4), ink.purple),
    shape(star(16, 16.4, 5, 8.4, 3.7), ink.yellow),
    sparkle(25.5, 6.5, 4.5, ink.green),
  ),
  STAR_REVIEW: sized(
    64,
    32,
    shape(bubble(1, 3, 62, 26, 9), ink.navyLight),
    [14, 32, 50].map(x => shape(star(x, 16.6, 5, 8, 3.6), ink.yellow)).join(''),
  ),
  THUMBS_UP: art(emoji('thumbs-up')),
  TICK: art(line('M6 17l7 7L26.500 8.500', 'fillColor:strokeColor:#000000', 4)),
  TICK_CIRCLE: art(
    `<circle cx="16" cy="16" r="14.500" fill="${plate(ink.greenDeep)}" stroke="${stroke(white)}" stroke-width="3"/>`,
    line(tick, accent(white), 3.2),
  ),
  TICK_THIN_CIRCLE: sized(
    28,
    28,
    shape(circle(14, 14, 14), plate()),
    `<circle cx="14" cy="14" r="12" fill="${fill('none')}" stroke="${stroke('#000000')}" stroke-width="2"/>`,
    line('M8.900 14.600l3.600 3.600 6.800-7.600', stroke('#000000'), 2),
  ),
  CARD: art(
    shape(
      without(rect(2.5, 6, 27, 20, 4.5), rect(2, 11, 28, 3.6), rect(6.5, 19, 6, 2.6, 1.3)),
      fill('#000000'),
    ),
  ),
  CHAT_BUBBLE_TYPING_OUTLINE: sized(
    24,
    24,
    line(
      'M8.500 4h7a5.500 5.500 0 0 1 5.500 5.500v4a5.500 5.500 0 0 1-5.500 5.500H3V9.500A5.500 5.500 0 0 1 8.500 4zM8.200 11.500v.010M12 11.500v.010M15.800 11.500v.010',
      '#000000',
      1.75,
    ),
  ),
  HEART: art(shape(heart, fill(ink.red))),
  STAR_LINE_ICON: sized(
    24,
    24,
    `<path d="M12 3.200l2.700 5.500 6.100.9-4.400 4.300 1 6.100-5.400-2.900L6.600 20l1-6.100-4.400-4.300 6.100-.9z" fill="${fill('none')}" stroke="strokeColor:fillColor:#000000" stroke-width="1.75" stroke-linejoin="round"/>`,
  ),
  FINANCE_RECEIPT: sized(
    24,
    24,
    line(
      'M5 21V5.500A2.500 2.500 0 0 1 7.500 3h9A2.500 2.500 0 0 1 19 5.500V21l-2.300-1.700L14.300 21 12 19.300 9.700 21l-2.400-1.700zM14.200 8.700C13.700 8 13 7.700 12 7.700c-1.300 0-2.200.7-2.200 1.700 0 2.400 4.500 1.100 4.500 3.500 0 1.100-1 1.700-2.300 1.700-1.100 0-1.900-.4-2.400-1.100M12 6.500v1.200M12 14.600v1.200',
      '#000000',
      1.75,
    ),
  ),
  TICK_LONG: sized(20, 13, line('M1.800 6.800l5 4.400L18.200 1.800', fill('#000000'), 2.4)),
  TICKET_STUB: sized(
    125,
    146,
    shape(
      without(
        rect(0, 0, 125, 146, 14),
        ...[0, 1, 2, 3, 4, 5].flatMap(i => [circle(17.5 + i * 18, 0, 5), circle(17.5 + i * 18, 146, 5)]),
      ),
      fill(ink.blue),
    ),
  ),
  TROPHY: art(emoji('trophy')),
  UNION_JACK: flag(
    shape('M0 0h118v85H0z', ink.navyLight),
    shape(strip(0, 0, 118, 85, -9, 9) + strip(118, 0, 0, 85, -9, 9), white),
    // The red of each arm lies to one side of the white, the other way round past the middle.
    shape(strip(0, 0, 59, 42.5, 0, 5.5) + strip(118, 85, 59, 42.5, 0, 5.5), ink.red),
    shape(strip(118, 0, 59, 42.5, 0, 5.5) + strip(0, 85, 59, 42.5, 0, 5.5), ink.red),
    shape('M45 0h28v85H45zM0 28.500h118v28H0z', white),
    shape('M51 0h16v85H51zM0 34.500h118v16H0z', ink.red),
  ),
  MONEY_CALENDAR: art(emoji('calendar'), shape(circle(23.5, 23.5, 8), white), coin(23.5, 23.5, 7)),
  NAV_BAR_CHAT_TAB: art(
    shape(
      without(
        bubble(3, 5, 26, 21, 8),
        circle(11.5, 13, 1.9),
        circle(20.5, 13, 1.9),
        'M10.500 17.500h11a5.500 5 0 0 1-11 0z',
      ),
      ink.blue,
    ),
  ),
  NAV_BAR_DASHBOARD_TAB: art(
    shape(
      rect(3, 3, 12, 15, 3) + rect(3, 20, 12, 9, 3) + rect(17, 3, 12, 9, 3) + rect(17, 14, 12, 15, 3),
      ink.blue,
    ),
  ),
  FIN_STRENGTH_BELL: art(
    `<g transform="translate(16 16) scale(1.120) translate(-16 -15.600)">${shape(bell, fill(ink.blue))}</g>`,
    line('M5.200 9.500A13 13 0 0 1 9.500 4.800M26.800 9.500a13 13 0 0 0-4.300-4.700', fill(ink.blue), 1.9),
  ),
  STRENGTH_CONTAINER: sized(
    120,
    470,
    shape(
      'M60 0a55 55 0 0 1 27.500 99.600V442.500a27.500 27.500 0 0 1-55 0V99.600A55 55 0 0 1 60 0z',
      ink.bluePale,
    ),
    shape('M60 2a53 53 0 0 1 25.500 96.400V442.500a25.500 25.500 0 0 1-51 0V98.400A53 53 0 0 1 60 2z', white),
  ),
  WAITLIST_MOVE_MONEY: scene(
    ink.purplePale,
    at(
      120,
      92,
      116,
      jar(coin(12, 25, 4) + coin(20.3, 24.8, 4) + coin(16, 18.7, 4)).replace(
        /<path[^>]*d="M8 4[^>]*>|<path[^>]*d="M9 4h14[^>]*>/g,
        '',
      ),
    ),
    at(82, 24, 34, coin(16, 16, 14), -14),
    at(128, 16, 28, coin(16, 16, 14), 10),
    at(198, 104, 66, note(), -10),
    at(44, 108, 62, bankCard(), 9),
    sparkle(28, 52, 12) + sparkle(208, 46, 15) + sparkle(178, 22, 8, ink.green),
  ),
  WAITLIST_SPEND_NORMAL: scene(
    ink.greenPale,
    at(72, 84, 104, emoji('shopping-bags')),
    at(168, 92, 88, emoji('hot-beverage')),
    at(128, 34, 54, bankCard(), -14),
    sparkle(30, 34, 12) + sparkle(212, 38, 14) + sparkle(186, 16, 8, ink.pink),
  ),
  WAITLIST_SCORE_GOES: scene(
    ink.bluePale,
    line('M56 122a64 64 0 0 1 22-48.400', ink.red, 18) +
      line('M92 64.500a64 64 0 0 1 38-5.800', ink.gold, 18) +
      line('M146 64.500A64 64 0 0 1 184 122', '#00DC6E', 18),
    line('M120 122l34-36', ink.navy, 8) +
      shape(circle(120, 122, 12), ink.navy) +
      shape(circle(120, 122, 5), white),
    shape('M206 26l20 24h-11v28a3 3 0 0 1-3 3h-12a3 3 0 0 1-3-3V50h-11z', ink.blue),
    sparkle(36, 44, 14) + sparkle(62, 20, 9, ink.purple),
  ),
  ACE_SPADES: art(
    put(shape(rect(6, 2, 20, 28, 3), '#BCC8FA') + shape(rect(6, 2, 19, 27.2, 3), white), { turn: 10 }),
    put(
      shape(
        'M16 8c3 4 6.500 5.800 6.500 9.300A3.700 3.700 0 0 1 17.300 20.600c.2 1.600.7 2.700 1.700 3.400h-6c1-.7 1.500-1.800 1.700-3.400A3.700 3.700 0 0 1 9.500 17.300C9.500 13.800 13 12 16 8z',
        ink.navy,
      ) + shape(letters('A', 9.6, 6.8, 5.4), ink.navy),
      { turn: 10 },
    ),
  ),
  ARROW_THICK: sized(18, 12, line('M1.600 6h14.300M11.600 1.700L16 6l-4.400 4.300', fill('#000000'), 2.4)),
  ARROW_ZIG_ZAG: sized(
    24,
    17,
    line(
      'M1.700 15.200l6.600-6.800 4.800 4.300 8.900-9.800M15.400 1.700H22.200v6.800',
      fill(ink.greenDeep),
      2.5,
    ),
  ),
  ARROW_CURVED: art(line('M5 26C5.500 15 12 9.500 25.500 9.500M19 3l7 6.500-7 6.500', ink.blue, 3)),
  BIG_LIPS: art(emoji('kiss-mark')),
  BOMB_LIT: art(
    emoji('bomb', { [ink.navyLight]: ink.navy }),
    shape(
      'M6.500 15.500a8 8 0 0 1 4.500-4.700.9.900 0 0 1 .7 1.700A6.500 6.500 0 0 0 8.200 16.200a.9.9 0 0 1-1.700-.7z',
      white,
      'opacity="0.6"',
    ),
  ),
  CARD_RAINBOW: art(
    put(
      `<g clip="${rect(3, 7.5, 26, 17, 3)}">${shape('M3 7.500h26v17H3z', ink.navy)}${[
        ink.red,
        ink.orange,
        ink.yellow,
        ink.green,
        ink.blueSoft,
        ink.purple,
      ]
        .map((colour, i) => shape(circle(29, 27, 20.5 - i * 2.6), colour))
        .join(
          '',
        )}${shape(circle(29, 27, 4.9), ink.navy)}</g>${shape(rect(5.6, 10.2, 4.6, 3.4, 0.9), ink.gold)}`,
      { turn: -8, scale: 1.05 },
    ),
  ),
  CHERRY_VISION: art(
    emoji('cherries'),
    [9, 22.6]
      .map(
        (x, i) =>
          shape(circle(x, [22.4, 22.4][i]!, 4.6), white) +
          shape(circle(x + 0.8, 23, 2.5), ink.navy) +
          shape(circle(x, 22, 0.9), white),
      )
      .join(''),
  ),
  COCKTAIL_JUG: art(emoji('tropical-drink')),
  COG: art(
    `<path d="${gear}${circle(16, 16, 4.6)}" fill-rule="evenodd" fill="${fill('none')}" stroke="strokeColor:fillColor:#000000" stroke-width="2.3" stroke-linejoin="round"/>`,
  ),
  COG_CIRCLE: art(
    disc(ink.navyLight),
    put(shape(gear + circle(16, 16, 4.8), white, 'fill-rule="evenodd"'), { scale: 0.66 }),
  ),
  COINS_BILL: art(
    put(note(), { x: 17.5, y: 12, scale: 0.98, turn: -10 }),
    coin(9.5, 22.5, 6.8),
    coin(21.5, 24.5, 5.6),
  ),
  COINS_FALLING: art(
    line('M7 4v7M17 2v3M26 6v9', ink.bluePale, 2),
    coin(7, 19.5, 5) + coin(17, 12, 4.2) + coin(24.5, 24, 5.6),
  ),
  DELETE_CIRCLE: art(
    disc(ink.red),
    line(
      'M9.500 11.500h13M13.500 11v-1.500a1 1 0 0 1 1-1h3a1 1 0 0 1 1 1V11M11 11.500l.8 10.300a1.800 1.800 0 0 0 1.800 1.700h4.800a1.800 1.800 0 0 0 1.800-1.700L21 11.500M14.500 15v5M17.500 15v5',
      white,
      1.9,
    ),
  ),
  DOLLAR_BILL: art(emoji('dollar-banknote')),
  DOLLAR_BILL_EXPENSES: art(
    put(note(), { x: 16, y: 11.5, scale: 0.96, turn: 8 }),
    put(receipt(), { x: 12, y: 20, scale: 0.72, turn: -8 }),
  ),
  ELIPSES_CIRCLE: art(
    shape(
      without(circle(16, 16, 14), circle(16, 16, 11.7)) +
        circle(10.3, 16, 2) +
        circle(16, 16, 2) +
        circle(21.7, 16, 2),
      fill('#000000'),
    ),
  ),
  EYE_CIRCLE: art(
    disc(ink.purple),
    shape(
      'M4.500 16C7.500 11 11.500 8.700 16 8.700S24.500 11 27.500 16c-3 5-7 7.300-11.500 7.300S7.500 21 4.500 16z',
      white,
    ),
    shape(circle(16, 16, 5), ink.blue) +
      shape(circle(16, 16, 2.6), ink.navy) +
      shape(circle(14.3, 14.3, 1.2), white),
  ),
  FLAMING_BANK: art(
    flames(0.72, 8.5, 11),
    flames(0.72, 23.5, 11),
    flames(0.82, 16, 11),
    put(emoji('classical-building'), { y: 21, scale: 0.68 }),
  ),
  FLAMING_BOX: art(
    flames(0.66, 9, 10.5),
    flames(0.66, 23, 10.5),
    flames(0.82, 16, 11),
    put(emoji('package'), { y: 21, scale: 0.66 }),
  ),
  GEM: art(gem('#FFD3EE', ink.pink, '#D42A67', '#B01550')),
  ICE_CUBE_MELT: art(
    shape(
      'M2 27c0-2.500 4.500-3 7-3h14c3 0 7 .5 7 3s-3.500 2.800-6 2.300-3 .7-6 .7-4.500-1-8-.6S2 29.500 2 27z',
      '#CFDEFF',
    ),
    put(
      emoji('ice', {
        [ink.sky]: '#A9C4FF',
        [ink.blueSoft]: '#CFDEFF',
        [ink.blueLight]: ink.sky,
        [ink.blue]: ink.sky,
      }),
      { y: 14.5, scale: 0.9 },
    ),
  ),
  MINUS_CIRCLE: art(
    `<circle cx="16" cy="16" r="14.500" fill="${fill('none')}" stroke="${stroke('#000000')}" stroke-width="1.800"/>`,
    line('M10 16h12', stroke('#000000'), 2.2),
  ),
  MONEY_BAG: art(emoji('money-bag')),
  MONEY_BAG_BLUE: art(emoji('money-bag', { '#f3c07b': ink.blueLight, '#8c5543': ink.bluePale })),
  PARTY: art(emoji('party-popper')),
  PIGGY_BANK: art(
    coin(17.5, 7.6, 5.6),
    put(piggy, { x: 16, y: 18, scale: 1.02 }),
    shape(rect(13.2, 11.3, 8.6, 1.7, 0.85), '#D9485B'),
  ),
  PLUS_CIRCLE: art(
    `<circle cx="16" cy="16" r="14.500" fill="${fill('none')}" stroke="${stroke('#000000')}" stroke-width="1.800"/>`,
    line('M10 16h12M16 10v12', stroke('#000000'), 2.2),
  ),
  PLUS_THICK: sized(24, 24, line('M12 4v16M4 12h16', white, 4.2)),
  POLYGON: art(
    `<path d="M16 3.500l11 6.300v12.400l-11 6.300-11-6.300V9.800z" fill="${ink.purple}" stroke="${ink.purple}" stroke-width="3" stroke-linejoin="round"/>`,
  ),
  ROLLER_SKATES: art(emoji('roller-skate')),
  RUBBER_DUCK: art(duck),
  SANDCASTLE: art(castle('#FFC766', '#E89A35')),
  SHUFFLE: art(
    line('M3.500 9.500h4c7.500 0 8.500 13 16 13h3.500M23 18l4.500 4.500L23 27', ink.blue, 3),
    line(
      'M3.500 22.500h4c2.600 0 4.400-1.600 5.900-3.700M17.600 13.200c1.500-2.100 3.300-3.700 5.900-3.700H27M23 5l4.500 4.500L23 14',
      ink.navy,
      3,
    ),
  ),
  SKULL_SPARKLE: art(
    put(emoji('skull'), { x: 15, y: 17, scale: 0.9 }),
    sparkle(26.5, 6.5, 5.2, ink.gold),
    sparkle(4.5, 6.5, 3.4, ink.pink),
    sparkle(28.5, 25.5, 3, ink.blue),
  ),
  SPARKLES: art(emoji('sparkles')),
  THUMB_CIRCLE: art(disc(fill(ink.orange)), shape(thumb, white)),
  WINGED_DOLLAR: art(
    ...wings,
    `<g transform="translate(32 0) scale(-1 1)">${wings.join('')}</g>`,
    coin(16, 17, 7.8),
  ),
  AUBERGINE: art(emoji('eggplant')),
  CAR: art(emoji('automobile')),
  CRYSTAL_BALL: art(emoji('crystal-ball', { [ink.navyLight]: ink.violet, [ink.navy]: '#5A35D6' })),
  EYE: art(emoji('eye')),
  ICE_CREAM: art(emoji('ice-cream')),
  ILLICIT: art(emoji('herb')),
  MUSHROOM: art(emoji('mushroom')),
  PIZZA_SLICE: art(emoji('pizza')),
  PLASTER: art(
    emoji('adhesive-bandage', {
      [ink.sky]: '#FFC08A',
      [ink.blueSoft]: '#FFD9B5',
      [ink.blueLight]: '#E8955A',
      [ink.blue]: '#E8955A',
    }),
  ),
  POISON: art(emoji('skull-and-crossbones')),
  TAKE_OUT: art(emoji('takeout-box')),
  TOILET_PAPER: art(emoji('roll-of-paper')),
  UMBRELLA: art(emoji('umbrella')),
  SEND: sized(
    50,
    50,
    shape(circle(25, 25, 25), plate(ink.blue)),
    shape(
      'M13.500 15.200c-.6-1.600 1-3.100 2.500-2.400l21.500 10.500a1.900 1.900 0 0 1 0 3.400L16 37.200c-1.500.7-3.100-.8-2.500-2.400L17 25z',
      fill(white),
    ),
    line('M17.500 25h8', accent(ink.blueSoft), 2.4),
  ),
  HOME: sized(
    50,
    50,
    shape(circle(25, 25, 25), plate(ink.blue)),
    shape(
      'M23.200 12.700a2.700 2.700 0 0 1 3.600 0l10.300 9.200c1.200 1.100.4 3.100-1.200 3.100H35v9.500a2.500 2.500 0 0 1-2.500 2.500h-15a2.500 2.500 0 0 1-2.500-2.500V25h-.9c-1.600 0-2.400-2-1.200-3.100z',
      fill(white),
    ),
    shape('M21.500 37v-6.500a3.500 3.500 0 0 1 7 0V37z', accent(ink.blueLight)),
  ),
};
