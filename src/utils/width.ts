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

const WIDE_ROW = 620;

/**
 * The window width for which a row of a list is laid out. `columnWidth` is that of the menu or the
 * filters beside the list: a row that has too little room left takes its form for phones.
 */
export function getRowLayoutWidth(windowWidth: number, columnWidth = 0): number {
  const hasRoom = windowWidth - columnWidth >= WIDE_ROW;
  return hasRoom ? windowWidth : Math.min(windowWidth, ResponsiveBreakpoint - 1);
}
