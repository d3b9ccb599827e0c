import type { SvgProps } from 'react-native-svg';

export interface LoaderProps extends Omit<SvgProps, 'width' | 'height'> {
  width?: number | string;
  height?: number | string;
}

/** The drawing keeps its default size where the loader's is missing, 0 or a share of its parent. */
export function viewSizeOf(
  { width, height }: LoaderProps,
  [defaultWidth, defaultHeight]: [number, number],
): [number, number] {
  const points = (size: number | string | undefined) => (size && Number(size)) || undefined;
  return [points(width) ?? defaultWidth, points(height) ?? defaultHeight];
}
