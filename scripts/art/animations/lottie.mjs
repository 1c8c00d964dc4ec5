// A few words for writing Lottie files: https://lottiefiles.github.io/lottie-docs
import { readFileSync } from 'node:fs';
import opentype from 'opentype.js';
import svgpath from 'svgpath';

/**
 * Needs the six-digit form: '#341CFF' gives [0.2039, 0.1098, 1].
 */
const rgb = hex => [1, 3, 5].map(i => Number((Number.parseInt(hex.slice(i, i + 2), 16) / 255).toFixed(4)));
const fixed = value => ({ a: 0, k: value });
/**
 * Whatever already has a k, such as the result of over, passes as it is, so callers may give a
 * plain value or a changing one.
 */
const value = v => (v?.k === undefined ? fixed(v) : v);

export const ease = {
  in: [0.42, 0, 1, 1],
  out: [0, 0, 0.58, 1],
  both: [0.333, 0, 0.667, 1],
  linear: [0.167, 0.167, 0.833, 0.833],
  spring: [0.34, 1.56, 0.64, 1],
};

/** A value that changes: [frame, value, curve to the next]... */
export const over = (...frames) => ({
  a: 1,
  k: frames.map(([t, v, [ox, oy, ix, iy] = ease.both], i) => {
    const s = Array.isArray(v) ? v : [v];
    // Nothing follows the last frame, so it takes no curve, and one given there is ignored.
    if (i === frames.length - 1) return { t, s };
    // A single number has its curve's handles in lists of one, while several numbers share one
    // curve.
    const scalar = s.length === 1;
    return {
      t,
      s,
      o: { x: scalar ? [ox] : ox, y: scalar ? [oy] : oy },
      i: { x: scalar ? [ix] : ix, y: scalar ? [iy] : iy },
    };
  }),
});

const transform = ({ at = [0, 0], anchor = [0, 0], scale = [100, 100], turn = 0, opacity = 100 } = {}) => ({
  p: value(at),
  a: value(anchor),
  s: value(scale),
  r: value(turn),
  o: value(opacity),
});

export const ellipse = (width, height = width, at = [0, 0]) => ({
  ty: 'el',
  p: fixed(at),
  s: fixed([width, height]),
});
export const box = (width, height, round = 0, at = [0, 0]) => ({
  ty: 'rc',
  p: fixed(at),
  s: fixed([width, height]),
  r: fixed(round),
});
/**
 * With all handles at zero the points are joined by straight lines.
 */
export const path = (points, closed = true) => ({
  ty: 'sh',
  ks: fixed({ c: closed, v: points, i: points.map(() => [0, 0]), o: points.map(() => [0, 0]) }),
});
export const fill = (colour, opacity = 100) => ({
  ty: 'fl',
  c: fixed([...rgb(colour), 1]),
  o: value(opacity),
  r: 1,
});
/** A gradient between two points, through colours at equal distances. */
export const gradient = (colours, from, to) => ({
  ty: 'gf',
  o: fixed(100),
  r: 1,
  t: 1,
  s: fixed(from),
  e: fixed(to),
  g: { p: colours.length, k: fixed(colours.flatMap((c, i) => [i / (colours.length - 1), ...rgb(c)])) },
});
/**
 * The value 2 means round ends and round joins.
 */
export const stroke = (colour, width, opacity = 100) => ({
  ty: 'st',
  c: fixed([...rgb(colour), 1]),
  o: value(opacity),
  w: fixed(width),
  lc: 2,
  lj: 2,
});
/** The outlines of an SVG path. */
export const drawn = d => {
  const commands = [];
  // The pen's place is remembered because H and V name only one coordinate: H 20 after a point at
  // (5, 7) becomes a line to (20, 7).
  let [x, y] = [0, 0];
  svgpath(d)
    .abs()
    .unshort()
    .unarc()
    .iterate(([type, ...n]) => {
      if (type === 'H') [x] = n;
      else if (type === 'V') [y] = n;
      else if (type !== 'Z') [x, y] = n.slice(-2);
      // The steps above leave no relative, shortened or arc commands. A quadratic curve has one
      // control point, which is given for both handles.
      commands.push({
        type: 'HV'.includes(type) ? 'L' : type,
        x,
        y,
        x1: n[0],
        y1: n[1],
        x2: type === 'C' ? n[2] : n[0],
        y2: type === 'C' ? n[3] : n[1],
      });
    });
  return outlines(commands, [0, 0]);
};
/** Shows only a part of a stroke, in per cent of its length. */
export const trim = (start, end, offset = 0) => ({
  ty: 'tm',
  s: value(start),
  e: value(end),
  o: value(offset),
  m: 1,
});
/**
 * The transform stands last in a group's items, after the shapes it places. Without a place it
 * changes nothing.
 */
export const group = (shapes, place) => ({
  ty: 'gr',
  it: [...shapes, { ty: 'tr', ...transform(place), sk: fixed(0), sa: fixed(0) }],
});

/**
 * The times are kept apart from the place; an end that is left out becomes the animation's last
 * frame.
 */
export const layer = (name, shapes, { from = 0, to, ...place } = {}) => ({ name, shapes, place, from, to });

/** A whole animation; the layer that comes first lies on top. */
export const animation = (name, { size: [w, h], frames, fps = 60, version = '5.7.0' }, layers) => ({
  v: version,
  fr: fps,
  ip: 0,
  op: frames,
  w,
  h,
  nm: name,
  ddd: 0,
  assets: [],
  layers: layers.map(({ name: nm, shapes, place, from, to = frames }, i) => ({
    ddd: 0,
    ind: i + 1,
    ty: 4,
    nm,
    sr: 1,
    ks: transform(place),
    ao: 0,
    shapes: [group(shapes)],
    ip: from,
    op: to,
    st: 0,
    bm: 0,
  })),
});

/** The letters of a word as closed shapes around their own middles: [{ shapes, at }]. */
export function letters(word, size, [cx, cy]) {
  const file = readFileSync(new URL('../../../assets/fonts/Archivo-Bold.ttf', import.meta.url));
  // A Node buffer can be a view into a larger block of memory; the copy's buffer holds the font's
  // bytes alone.
  const font = opentype.parse(new Uint8Array(file).buffer);
  const whole = font.getPath(word, 0, 0, size).getBoundingBox();
  // These are where the writing starts on its baseline. A word whose box runs from (2, -30) to
  // (42, 0), centred on [100, 50], starts at (78, 65).
  const [left, top] = [cx - (whole.x1 + whole.x2) / 2, cy - (whole.y1 + whole.y2) / 2];
  return font.getPaths(word, left, top, size).map(glyph => {
    const { x1, x2, y1, y2 } = glyph.getBoundingBox();
    const at = [(x1 + x2) / 2, (y1 + y2) / 2];
    return { at, shapes: outlines(glyph.commands, at) };
  });
}

/**
 * Turns drawing commands into Lottie shapes, one for each contour, with points measured from the
 * given middle. The handles i and o are measured from their own point, as the format wants it.
 */
function outlines(commands, [mx, my]) {
  const shapes = [];
  let points = [];
  const point = (x, y) => [Number((x - mx).toFixed(2)), Number((y - my).toFixed(2))];
  const end = closed => {
    if (!points.length) return;
    const [first, last] = [points[0], points.at(-1)];
    // An outline that returns to its start would have that point twice. The last one is dropped,
    // and its incoming handle goes to the first, which keeps the closing curve.
    if (closed && points.length > 1 && first.v[0] === last.v[0] && first.v[1] === last.v[1]) {
      first.i = last.i;
      points.pop();
    }
    shapes.push({
      ty: 'sh',
      ks: fixed({ c: closed, v: points.map(p => p.v), i: points.map(p => p.i), o: points.map(p => p.o) }),
    });
    points = [];
  };
  for (const { type, x, y, x1, y1, x2 = x1, y2 = y1 } of commands) {
    // A move ends the contour before it as an open one, and a Z as a closed one; end does nothing
    // when no points have been gathered.
    if (type === 'Z' || type === 'M') end(type === 'Z');
    if (type === 'Z') continue;
    const v = point(x, y);
    const previous = points.at(-1);
    const next = { v, i: [0, 0], o: [0, 0] };
    if (type === 'Q' || type === 'C') {
      // A quadratic curve's one handle counts two thirds for each end.
      const k = type === 'Q' ? 2 / 3 : 1;
      const [a, b] = [point(x1, y1), point(x2, y2)];
      // A quadratic curve from (0, 0) by (30, 0) to (30, 30) gives the outgoing handle [20, 0] and
      // the incoming one [0, -20].
      previous.o = a.map((c, n) => Number(((c - previous.v[n]) * k).toFixed(2)));
      next.i = b.map((c, n) => Number(((c - v[n]) * k).toFixed(2)));
    }
    points.push(next);
  }
  // A path without a final Z still has its last contour waiting here.
  end(false);
  return shapes;
}
