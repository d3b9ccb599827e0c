import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { DeviceTypes, ResponsiveBreakpoint } from '../../config/breakpoints';

/** Fits every element, so that one sheet can hold the styles of views, texts and pictures. */
export type StyleEntry = StyleProp<ViewStyle & TextStyle & ImageStyle>;

/** What `StyleSheet.create` gives, or lists of it. */
type StyleInput = StyleProp<ViewStyle> | StyleProp<TextStyle> | StyleProp<ImageStyle>;

export type Sheet<Name extends string = string> = { [name in Name]: StyleEntry };

interface Breakpoint<Name extends string = string> {
  width: number;
  less?: { [name in Name]?: StyleInput };
  greater?: { [name in Name]?: StyleInput };
}

/** Styles for every width, with changes for narrow and wide windows merged after them. */
export interface ResponsiveStylesheet<Name extends string = string> {
  defaultStyle?: { [name in Name]?: StyleInput };
  mobileStyle?: { [name in Name]?: StyleInput };
  desktopStyle?: { [name in Name]?: StyleInput };
  breakpoint?: Breakpoint<Name>;
}

type AnySheet = { [name: string]: StyleInput };

const asList = (entry: StyleInput) => (Array.isArray(entry) ? entry : [entry]);

/** Entries of one name become one flat list in which the second sheet's styles come last. */
export function combineStylesheets(first: AnySheet, second: AnySheet): AnySheet {
  const merged = { ...first };
  for (const [name, entry] of Object.entries(second)) {
    merged[name] =
      name in merged ? ([...asList(merged[name]), ...asList(entry)] as StyleInput) : entry;
  }
  return merged;
}

function merge(first: AnySheet | undefined, second: AnySheet | undefined) {
  return first && second ? combineStylesheets(first, second) : (first ?? second);
}

export function CombineResponsiveStylesheets<Name extends string>(
  bundles: readonly ResponsiveStylesheet<Name>[],
): ResponsiveStylesheet<Name> {
  const result: ResponsiveStylesheet = {};
  for (const bundle of bundles as readonly ResponsiveStylesheet[]) {
    for (const part of ['defaultStyle', 'mobileStyle', 'desktopStyle'] as const) {
      const sheet = merge(result[part], bundle[part]);
      if (sheet) result[part] = sheet;
    }
    if (!bundle.breakpoint) continue;
    if (!result.breakpoint) {
      result.breakpoint = bundle.breakpoint;
    } else if (result.breakpoint.width === bundle.breakpoint.width) {
      result.breakpoint = {
        width: bundle.breakpoint.width,
        less: merge(result.breakpoint.less, bundle.breakpoint.less),
        greater: merge(result.breakpoint.greater, bundle.breakpoint.greater),
      };
    } else {
      console.error('Unable to combine stylesheets with different breakpoint widths');
    }
  }
  return result as ResponsiveStylesheet<Name>;
}

const hasWindow = typeof window !== 'undefined';

const widthOfDevice: { [type: number]: number | undefined } = {
  [DeviceTypes.Desktop]: 1024,
  [DeviceTypes.Tablet]: ResponsiveBreakpoint + 1,
  [DeviceTypes.Mobile]: Math.min(320, ResponsiveBreakpoint - 1),
};

/** The width to lay out for; without a window the kind of device has to do. */
export function screenWidth(width: number, deviceType?: DeviceTypes): number {
  if (hasWindow || deviceType === DeviceTypes.UseWidth) return width;
  return widthOfDevice[deviceType ?? DeviceTypes.Desktop] ?? 1024;
}

/**
 * Merges everything once and returns a picker that only compares widths, as it runs on every
 * render of nearly every screen.
 */
export function CombineResponsiveStyles<Name extends string>(bundle: ResponsiveStylesheet<Name>) {
  const { defaultStyle: base = {}, mobileStyle, desktopStyle, breakpoint } = bundle;
  const sides = {
    mobile: merge(base, mobileStyle) ?? {},
    desktop: merge(base, desktopStyle) ?? {},
  };
  const bandWidth = breakpoint?.width ?? ResponsiveBreakpoint;
  const less = (sheet: AnySheet) => merge(sheet, breakpoint?.less) ?? {};
  const greater = (sheet: AnySheet) => merge(sheet, breakpoint?.greater) ?? {};

  // Each side lies wholly below or above the further breakpoint, or is cut in two by it.
  const mobile =
    bandWidth < ResponsiveBreakpoint
      ? { below: less(sides.mobile), from: greater(sides.mobile) }
      : { below: less(sides.mobile), from: less(sides.mobile) };
  const desktop =
    bandWidth > ResponsiveBreakpoint
      ? { below: less(sides.desktop), from: greater(sides.desktop) }
      : { below: greater(sides.desktop), from: greater(sides.desktop) };

  return (width: number, deviceType?: DeviceTypes): Sheet<Name> => {
    const shown = screenWidth(width, deviceType);
    const side = shown < ResponsiveBreakpoint ? mobile : desktop;
    return (shown < bandWidth ? side.below : side.from) as Sheet<Name>;
  };
}
