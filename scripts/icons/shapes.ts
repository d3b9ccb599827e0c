/**
 * Icons are drawn on a grid of 24 units with strokes of one width and round ends, in layers: each
 * layer adds to what lies under it, or cuts out of it.
 */
const STROKE = 2;

export interface Layer {
  path: string;
  kind: 'stroke' | 'solid' | 'cut';
  width?: number;
}

export type Drawing = Layer[];

export const stroke = (path: string, width = STROKE): Layer => ({ path, kind: 'stroke', width });
/** A closed shape, filled to the outer edge of its stroke so that it is as large as its outline. */
export const solid = (path: string, width = STROKE): Layer => ({ path, kind: 'solid', width });
export const cut = (path: string, width = STROKE): Layer => ({ path, kind: 'cut', width });

export const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;

export const dot = (x: number, y: number) => `M${x} ${y}h.01`;

export const box = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}` +
  `a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}` +
  `a${r} ${r} 0 0 1 ${r} ${-r}z`;

/** Points of a star or, with nearly equal radii, the edge of a seal. */
export function star(points: number, outer: number, inner: number, x = 12, y = 12) {
  const corners = Array.from({ length: points * 2 }, (_, i) => {
    const angle = (i * Math.PI) / points - Math.PI / 2;
    const radius = i % 2 ? inner : outer;
    return `${(x + radius * Math.cos(angle)).toFixed(3)} ${(y + radius * Math.sin(angle)).toFixed(3)}`;
  });
  return `M${corners.join('L')}z`;
}
