/** Angles are in radians unless a name or comment says otherwise. */

export type Point = { x: number; y: number };
export type Vector = [number, number];
export type Matrix = [Vector, Vector];

/** In degrees, above -180 and up to 180. */
export function getAngleOfLine(from: Point, to: Point): number {
  return (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
}

export function rotateRadian(angle: number): Matrix {
  return [
    [Math.cos(angle), -Math.sin(angle)],
    [Math.sin(angle), Math.cos(angle)],
  ];
}

export function modifyRadians([[a, b], [c, d]]: Matrix, [x, y]: Vector): Vector {
  return [a * x + b * y, c * x + d * y];
}

export function addVectors([x1, y1]: Vector, [x2, y2]: Vector): Vector {
  return [x1 + x2, y1 + y2];
}

/** The SVG path of a part of an ellipse. A sweep of exactly one full turn draws nothing. */
export function drawEllipseSVG(
  centreX: number,
  centreY: number,
  radiusX: number,
  radiusY: number,
  startAngle: number,
  sweep: number,
  rotation: number,
): string {
  const pointAt = (angle: number) =>
    addVectors(
      modifyRadians(rotateRadian(rotation), [radiusX * Math.cos(angle), radiusY * Math.sin(angle)]),
      [centreX, centreY],
    );
  const [startX, startY] = pointAt(startAngle);
  const [endX, endY] = pointAt(startAngle + sweep);
  const reducedSweep = sweep % (2 * Math.PI);
  const isLargeArc = reducedSweep > Math.PI ? 1 : 0;
  const isClockwise = reducedSweep > 0 ? 1 : 0;
  const degrees = (rotation / (2 * Math.PI)) * 360;
  return `M ${startX} ${startY} A ${radiusX} ${radiusY} ${degrees} ${isLargeArc} ${isClockwise} ${endX} ${endY}`;
}

/** Throws on a path that the native drawing code would crash on, such as one that holds "NaN". */
export function checkValidSVG(path: string): true {
  const isValid =
    /^[MZLHVCSQTA\d\-,.\s]*$/i.test(path) &&
    !/[a-z]{2}/i.test(path) &&
    !/^[\d\-,.]/.test(path) &&
    !/[-,.]$/.test(path.trim());
  if (!isValid) throw new Error(`Malformed SVG path: ${path}`);
  return true;
}

/** As `drawEllipseSVG`, but an arc that draws nothing in place of a malformed one. */
export function drawEllipseSVGAndCheck(...ellipse: Parameters<typeof drawEllipseSVG>): string {
  const path = drawEllipseSVG(...ellipse);
  try {
    checkValidSVG(path);
    return path;
  } catch {
    return 'M 0 0 A 0 0 0 0 0 0 0';
  }
}
