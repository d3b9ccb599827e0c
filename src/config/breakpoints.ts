/** Window widths in points, from which on the wider layout is used. */
export const ResponsiveBreakpoint = 767;
export const navBarBreakpoint = 1095;

/** The widest windows that take a smaller rendition of lot images. */
export const ResponsiveImgBreakpoint = { mobile: 640, tablet: 1007, desktop: 1366 } as const;

export const hoverImageConstant = { thumbnailHeight: 380, thumbnailWidth: 200 } as const;

/** Layout classes for styles that are merged without a window to measure. */
export enum DeviceTypes {
  Mobile,
  Tablet,
  Desktop,
  UseWidth,
}
