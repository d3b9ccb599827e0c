/*
 * Turns a drawing's layers into filled polygons. Each path is flattened to straight lines, the
 * lines are widened into the outline of a stroke, and that area is added to or cut from what the
 * earlier layers cover, so the order of layers changes the result. Coordinates stay in the units
 * of the drawing's grid throughout.
 */
import {
  differenceD,
  EndType,
  FillRule,
  inflatePathsD,
  JoinType,
  type PathsD,
  simplifyPathsD,
  unionD,
} from 'clipper2-ts';
import svgpath from 'svgpath';
import type { Drawing } from './shapes';

type Point = [x: number, y: number];
interface Line {
  points: Point[];
  isClosed: boolean;
}

const STEPS_PER_CURVE = 16;
const DECIMALS = 4;
const TOLERANCE = 0.008;

type CurveValues = [number, number, number, number, number, number];

function curve([x0, y0]: Point, [x1, y1, x2, y2, x3, y3]: CurveValues): Point[] {
  return Array.from({ length: STEPS_PER_CURVE }, (_, step) => {
    // Steps run from 1/16 to 1: the start point already ends the line, and t = 1 lands exactly on
    // the curve's end.
    const t = (step + 1) / STEPS_PER_CURVE;
    const [a, b, c, d] = [(1 - t) ** 3, 3 * t * (1 - t) ** 2, 3 * t ** 2 * (1 - t), t ** 3];
    return [a * x0 + b * x1 + c * x2 + d * x3, a * y0 + b * y1 + c * y2 + d * y3];
  });
}

/** A path of SVG as straight lines. */
function flatten(path: string): Line[] {
  const lines: Line[] = [];
  svgpath(path)
    .abs()
    .unshort()
    .unarc()
    .iterate((segment, _index, x, y) => {
      // After the calls above no relative, shorthand or arc commands are left. A quadratic curve
      // ends in the error below.
      const [command, ...values] = segment as [string, ...CurveValues];
      const line = lines.at(-1);
      if (command === 'M') lines.push({ points: [[values[0], values[1]]], isClosed: false });
      else if (!line) throw new Error(`A path starts without "M": ${path}`);
      else if (command === 'L') line.points.push([values[0], values[1]]);
      else if (command === 'H') line.points.push([values[0], y]);
      else if (command === 'V') line.points.push([x, values[0]]);
      else if (command === 'C') line.points.push(...curve([x, y], values));
      else if (command.toUpperCase() === 'Z') line.isClosed = true;
      else throw new Error(`"${command}" is not drawn: ${path}`);
    });
  return lines;
}

const toPaths = (lines: Line[]): PathsD =>
  lines.map(({ points }) => points.map(([x, y]) => ({ x, y })));

function strokeOutline(lines: Line[], width: number): PathsD {
  const inflate = (isClosed: boolean, end: EndType) =>
    inflatePathsD(
      toPaths(lines.filter((line) => line.isClosed === isClosed)),
      width / 2,
      JoinType.Round,
      end,
      2,
      DECIMALS,
      TOLERANCE,
    );
  // Closed lines become rings without caps, open ones get round ends. A width of 2 reaches 1 unit
  // to either side.
  return [...inflate(true, EndType.Joined), ...inflate(false, EndType.Round)];
}

/** Fonts hold only filled outlines: what the layers of a drawing cover, as polygons of the grid. */
export function outline(drawing: Drawing): PathsD {
  let covered: PathsD = [];
  for (const { path, kind, width = 0 } of drawing) {
    const lines = flatten(path);
    const stroke = unionD(strokeOutline(lines, width), [], FillRule.NonZero, DECIMALS);
    if (kind === 'cut') {
      // A cut takes away only what is covered so far; a later layer may fill the same place again.
      covered = differenceD(covered, stroke, FillRule.NonZero, DECIMALS);
    } else {
      const inside = kind === 'solid' ? toPaths(lines) : [];
      // Resolved alone first, so that a path drawn the other way round can't cancel the stroke's
      // winding and leave a gap where they overlap.
      const whole = unionD(inside, [], FillRule.NonZero, DECIMALS);
      covered = unionD([...covered, ...stroke, ...whole], [], FillRule.NonZero, DECIMALS);
    }
  }
  return simplifyPathsD(covered, TOLERANCE);
}
