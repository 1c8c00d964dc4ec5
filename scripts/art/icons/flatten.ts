/*
 * Reduces a small part of SVG to bare paths, and offers helpers that write or cut outlines as path
 * data. `flatten` reads the tags in order and keeps a stack of open groups, from which each shape
 * takes its transforms, clips and attributes. The shape is turned into path data, moved into the
 * outer coordinates, and cut by each clip. svgpath does the transforms and the rounding, while
 * paper.js works out the intersections and subtractions.
 */
import paper from 'paper/dist/paper-core.js';
import svgpath from 'svgpath';

// paper.js needs a project before it can make paths. Nothing is rendered, so the size does not
// matter.
paper.setup(new paper.Size(1, 1));

/** One path with everything that it inherited from the groups around it. */
export type FlatShape = { d: string } & { [attribute: string]: string };

/**
 * Transforms are listed from the innermost outwards. A clip carries its own list, since it belongs
 * to the group that named it and not to the shape it cuts.
 */
type Group = { transforms: string[]; clips: Clip[]; attributes: Record<string, string> };
type Clip = { d: string; transforms: string[] };

const INHERITED = [
  'fill',
  'stroke',
  'stroke-width',
  'stroke-linecap',
  'stroke-linejoin',
  'stroke-dasharray',
  'fill-rule',
  'opacity',
];

/**
 * Turns SVG text into a plain list of paths: groups, transforms, clips and basic shapes are worked into them.
 * A group may carry `clip`, the outline (path data) that its content is cut to.
 */
export function flatten(svg: string): FlatShape[] {
  // The bottom entry stands for the space outside any group, so a shape on the top level has a
  // parent too.
  const stack: Group[] = [{ transforms: [], clips: [], attributes: {} }];
  const shapes: FlatShape[] = [];

  // Takes the content of an SVG without its `<svg>` tag, which would end in the error for unknown
  // tags. An attribute value must not contain ">", as that would end the tag early.
  for (const [, closing, tag, text, selfClosing] of svg.matchAll(/<(\/?)([\w]+)([^>]*?)(\/?)>/g)) {
    if (closing) {
      if (tag === 'g') stack.pop();
      continue;
    }
    const own = Object.fromEntries(
      [...text!.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
    );
    const parent = stack.at(-1)!;
    // The element's own transform comes first because `transform` applies the list from left to
    // right, and a point passes through the inner one before the outer.
    const transforms = own.transform ? [own.transform, ...parent.transforms] : parent.transforms;
    const attributes = { ...parent.attributes };
    for (const name of INHERITED) {
      if (own[name] === undefined) continue;
      // Opacity multiplies where other attributes replace: 0.5 inside 0.5 gives 0.25.
      const isNested = name === 'opacity' && attributes.opacity;
      attributes[name] = isNested ? String(Number(attributes.opacity) * Number(own.opacity)) : own[name]!;
    }
    if (tag === 'g') {
      const clips = own.clip ? [...parent.clips, { d: own.clip, transforms }] : parent.clips;
      // A self-closing group has no closing tag to pop it, so pushing it would pass its settings
      // on to what follows.
      if (!selfClosing) stack.push({ transforms, clips, attributes });
      continue;
    }
    const outline = toPath(tag!, own);
    if (!outline) throw new Error(`Cannot draw <${tag}>`);
    let d = transform(outline, transforms).toString();
    // Both outlines are in outer coordinates by now, so they can be compared. Nested clips cut one
    // after another, and a shape wholly outside ends as an empty string and is skipped.
    for (const clip of parent.clips) d = cut(d, transform(clip.d, clip.transforms).toString());
    if (!d) continue;
    if (attributes['stroke-width']) {
      // The transform is already worked into the path, so the width has to be scaled as well: 2
      // under scale(1.5) becomes 3.
      attributes['stroke-width'] = round(Number(attributes['stroke-width']) * scaleOf(transforms));
    }
    if (attributes.fill === 'none') delete attributes.fill;
    shapes.push({ d: compact(d), ...attributes });
  }
  // A shape must name a fill or a stroke, itself or through a group. SVG's default black is not
  // applied, so a shape without either is dropped.
  return shapes.filter(shape => shape.fill || shape.stroke);
}

const transform = (d: string, transforms: string[]) =>
  transforms.reduce((path, text) => path.transform(text), svgpath(d));

/**
 * Tries both notations at two decimals and keeps the shorter one; absolute wins a tie.
 */
const compact = (d: string) => {
  const absolute = svgpath(d).abs().round(2).toString();
  const relative = svgpath(d).rel().round(2).toString();
  return relative.length < absolute.length ? relative : absolute;
};

const round = (value: number) => String(Math.round(value * 100) / 100);

/** Strokes keep their look only where both sides are scaled alike, which is all that the art uses. */
function scaleOf(transforms: string[]) {
  const [x0 = 0, y0 = 0, x1 = 0, y1 = 0] = transform('M0 0L1000 0', transforms)
    .abs()
    .toString()
    .match(/-?[\d.]+(?:e-?\d+)?/g)!
    .map(Number);
  return Math.hypot(x1 - x0, y1 - y0) / 1000;
}

function cut(d: string, clip: string) {
  const [shape, edge] = [new paper.CompoundPath(d), new paper.CompoundPath(clip)];
  return (shape.intersect(edge) as paper.PathItem).pathData;
}

/** The outline of the first shape without the others. */
export function without(d: string, ...holes: string[]): string {
  let shape: paper.PathItem = new paper.CompoundPath(d);
  for (const hole of holes) shape = shape.subtract(new paper.CompoundPath(hole));
  return compact(shape.pathData);
}

export const circle = (cx: number, cy: number, r: number) => ellipse(cx, cy, r, r);

/**
 * Two half arcs, because SVG draws nothing for an arc that ends where it starts. Radius 9 around
 * 12, 12 starts at 3 12, goes 18 to the right and 18 back.
 */
export const ellipse = (cx: number, cy: number, rx: number, ry: number) =>
  `M${cx - rx} ${cy}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;

/**
 * `r` rounds all four corners and should be at most half the shorter side, or the straight parts
 * turn negative. For 10 by 6 with r 2 they are 6 and 2 long, and the path starts at x + 2.
 */
export function rect(x: number, y: number, width: number, height: number, r = 0) {
  const [w, h] = [width - 2 * r, height - 2 * r];
  if (!r) return `M${x} ${y}h${width}v${height}h${-width}z`;
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  return `M${x + r} ${y}h${w}${corner(r, r)}v${h}${corner(-r, r)}h${-w}${corner(-r, -r)}v${-h}${corner(r, -r)}z`;
}

function toPath(tag: string, own: Record<string, string>): string | undefined {
  // A missing attribute counts as 0, as it does in SVG for positions.
  const n = (name: string) => Number(own[name] ?? 0);
  if (tag === 'path') return own.d;
  if (tag === 'circle') return circle(n('cx'), n('cy'), n('r'));
  if (tag === 'ellipse') return ellipse(n('cx'), n('cy'), n('rx'), n('ry'));
  if (tag === 'rect') return rect(n('x'), n('y'), n('width'), n('height'), n('rx'));
  // Further pairs of numbers after an M are read as lines, so the list of points works as it
  // stands.
  if (tag === 'polygon') return `M${own.points}z`;
  return undefined;
}
