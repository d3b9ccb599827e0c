import {
  navBarBreakpoint,
  ResponsiveBreakpoint,
  ResponsiveImgBreakpoint,
} from '../config/breakpoints';

/** Whether a window of this width gets the wide (desktop) layout. */
export function checkForDesktopWidth(width: number): boolean {
  return width >= ResponsiveBreakpoint;
}

/** Whether a window of this width gets the wide navigation bar. */
export function navBarBreakpointCheck(width: number): boolean {
  return width >= navBarBreakpoint;
}

/** Whether a window of this width takes desktop pictures. */
export function isDesktopWidth(width: number): boolean {
  return width >= ResponsiveImgBreakpoint.desktop;
}
