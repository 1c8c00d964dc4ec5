import { modifyRadians, rotateRadian, type Vector } from '@/utils/geometry';

const NUMBER = String.raw`[-+]?(?:\d*\.\d+|\d+\.?)(?:e[-+]?\d+)?`;
const COMMANDS = /([MLHVCSQTAZ])([^MLHVCSQTAZ]*)/gi;
const NUMBERS = new RegExp(NUMBER, 'gi');
// The two flags of an arc may be written without a gap: "a5 5 0 01 10 10".
const ARC_NUMBERS = new RegExp(
  [NUMBER, NUMBER, NUMBER, '[01]', '[01]', NUMBER, NUMBER].map(part => `(${part})`).join(String.raw`[\s,]*`),
  'gi',
);
const NUMBERS_PER_STEP: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2 };
const CHORDS_PER_CURVE = 48;

/** The length of an SVG path, to within a thousandth. What can't be read of a path counts as nothing. */
export function pathLength(path: string): number {
  let length = 0;
  let at: Vector = [0, 0];
  let start: Vector = at;
  // The last control point, which the short forms of a curve mirror.
  let control: Vector | undefined;

  const follow = (pointAt: (t: number) => Vector, chords = CHORDS_PER_CURVE) => {
    for (let i = 1; i <= chords; i++) {
      const next = pointAt(i / chords);
      length += Math.hypot(next[0] - at[0], next[1] - at[1]);
      at = next;
    }
  };

  for (const [, letter = '', text = ''] of path.matchAll(COMMANDS)) {
    const command = letter.toUpperCase();
    const isRelative = letter !== command;
    if (command === 'Z') follow(() => start, 1);

    readSteps(command, text).forEach((numbers, step) => {
      const from = at;
      const [originX, originY] = isRelative ? from : [0, 0];
      const points: Vector[] = [];
      for (let i = 0; i + 1 < numbers.length; i += 2) {
        points.push([originX + numbers[i]!, originY + numbers[i + 1]!]);
      }
      const to = points.at(-1) ?? from;
      const mirrored: Vector = control ? [2 * from[0] - control[0], 2 * from[1] - control[1]] : from;
      control = undefined;

      if (command === 'M' && step === 0) {
        at = to;
        start = to;
      } else if (command === 'M' || command === 'L') {
        follow(() => to, 1);
      } else if (command === 'H') {
        follow(() => [originX + numbers[0]!, from[1]], 1);
      } else if (command === 'V') {
        follow(() => [from[0], originY + numbers[0]!], 1);
      } else if (command === 'A') {
        const [rx, ry, degrees, isLarge, isClockwise, x, y] = numbers as [number, ...number[]] & number[];
        const end: Vector = [originX + x!, originY + y!];
        follow(
          arc(from, end, [rx, ry!], (degrees! * Math.PI) / 180, isLarge !== isClockwise, isClockwise === 1),
        );
        at = end;
      } else {
        const controls = command === 'S' || command === 'T' ? [mirrored, ...points] : points;
        control = controls.at(-2);
        follow(t => bezier([from, ...controls], t));
      }
    });
  }
  return length;
}

/** The numbers of a command, one list for each time that it is carried out. */
function readSteps(command: string, text: string): number[][] {
  if (command === 'A') return [...text.matchAll(ARC_NUMBERS)].map(([, ...numbers]) => numbers.map(Number));
  const numbers = text.match(NUMBERS)?.map(Number) ?? [];
  const size = NUMBERS_PER_STEP[command] ?? 1;
  const steps = Math.floor(numbers.length / size);
  return Array.from({ length: steps }, (_, step) => numbers.slice(step * size, (step + 1) * size));
}

/** The point of a curve with any number of control points, by halving the way between neighbours. */
function bezier(points: Vector[], t: number): Vector {
  if (points.length === 1) return points[0]!;
  const between = points
    .slice(1)
    .map(([x, y], i): Vector => [points[i]![0] * (1 - t) + x * t, points[i]![1] * (1 - t) + y * t]);
  return bezier(between, t);
}

/** The ellipse through two points: turned flat and squeezed to a circle, its centre is found by Pythagoras. */
function arc(from: Vector, to: Vector, radii: Vector, turn: number, isLeft: boolean, isClockwise: boolean) {
  let [rx, ry] = radii.map(Math.abs) as Vector;
  if (!rx || !ry) return (): Vector => to;
  const flatten = (point: Vector) => modifyRadians(rotateRadian(-turn), point);
  const [fromX, fromY] = flatten(from);
  const [toX, toY] = flatten(to);
  const halfWay = Math.hypot((toX - fromX) / rx, (toY - fromY) / ry) / 2;
  // Radii that are too short to reach are stretched.
  if (halfWay > 1) [rx, ry] = [rx * halfWay, ry * halfWay];

  const [startX, startY, endX, endY] = [fromX / rx, fromY / ry, toX / rx, toY / ry];
  const chord = Math.hypot(endX - startX, endY - startY);
  if (!chord) return (): Vector => to;
  const offset = (Math.sqrt(Math.max(1 - (chord / 2) ** 2, 0)) / chord) * (isLeft ? 1 : -1);
  const centreX = (startX + endX) / 2 - (endY - startY) * offset;
  const centreY = (startY + endY) / 2 + (endX - startX) * offset;
  const first = Math.atan2(startY - centreY, startX - centreX);
  let sweep = Math.atan2(endY - centreY, endX - centreX) - first;
  if (isClockwise && sweep < 0) sweep += 2 * Math.PI;
  if (!isClockwise && sweep > 0) sweep -= 2 * Math.PI;

  return (t: number): Vector => {
    const angle = first + sweep * t;
    const point: Vector = [(centreX + Math.cos(angle)) * rx, (centreY + Math.sin(angle)) * ry];
    return modifyRadians(rotateRadian(turn), point);
  };
}
