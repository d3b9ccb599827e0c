/*
 * The constants from which the app's styles are built: colours, type sizes and weights, gradients
 * and fixed measures. They are plain values that are set once when the module loads, and the text
 * font alone depends on the platform. Sizes are bare numbers, which React Native takes as
 * density-independent points. Most groups are `as const`, so their names and exact values are
 * known to the type checker, and a misspelt name fails to compile.
 */
import { Platform } from 'react-native';

/** Every colour of the app by name. */
export const color = {
  alertGreen: '#34C759',
  bannerArrowBackground: 'rgba(230, 234, 241, 0.9)',
  bannerArrowBackgroundHover: 'rgba(230, 234, 241, 0.95)',
  bannerPageBtn: 'rgba(255, 255, 255, 0.30)',
  bannerPageBtnActive: 'rgba(255, 255, 255, 0.85)',
  black: '#000000',
  blue: '#0968F6',
  blueNotification: '#4b93ff',
  borderRed: '#D34F4A',
  buttonHollowWhite: 'rgba(0, 0, 0, 0.5)',
  dangerous: '#D50B0B',
  checkboxCircleBackground: 'rgba(231, 235, 241, 0.5)',
  tarrowBlack: '#191919',
  tarrowBlue: '#2373FA',
  tarrowBrown: '#C48458',
  tarrowCream: '#FAFAF5',
  tarrowGray: '#829BA0',
  tarrowGreen: '#50A36C',
  tarrowPink: '#FABCB1',
  tarrowRed: '#BC5A41',
  tarrowYellow: '#D0E646',
  darkBackground1: '#000000',
  darkForeground1: '#F1F1F1',
  darkForeground2: '#CACACA',
  darkStroke1: '#404040',
  darkStroke2: '#303030',
  darkBlack: '#222',
  darkYellow: '#FBC02D',
  gradeColor1: '#B24F4F',
  gradeColor2: '#EB4A4A',
  greenSuccess: '#24d7b6',
  greenText: '#22A57E',
  lightBackground1: '#FFFFFF',
  lightBackground2: '#FAFAFA',
  lightBackground3: '#F5F5F5',
  lightError2: '#DA2D20',
  lightError3: '#FEF3F3',
  error100: '#FEE4E2',
  error200: '#FFCDCA',
  error700: '#B42318',
  error900: '#912018',
  lightestBlack: '#424242',
  lightForeground1: '#212121',
  lightForeground2: '#48494A',
  lightForeground3: '#6C6E6F',
  lightGreen: '#AED581',
  lightStroke1: '#DADADA',
  lightStroke2: '#EAEAEA',
  lightSuccess2: '#039855',
  lightSuccess500: '#039855',
  lightSuccess25: '#ECFDF3',
  lightSuccess100: '#D1FADF',
  lightSuccess900: '#05603A',
  lightWarning1: '#93370E',
  lightWarning2: '#DC6803',
  lightWarning3: '#FFFAEB',
  listArrowBackground: 'rgba(230, 234, 241, 0.35)',
  listArrowBackgroundHover: 'rgba(230, 234, 241, 0.45)',
  normal: '#656E77',
  paymentBlue: '#525f7f',
  primary25: '#F4F8FF',
  primary100: '#DAE7FE',
  primary200: '#C9DDFE',
  primary500: '#065FF5',
  primary700: '#044CC4',
  primary900: '#032C71',
  primaryButton: '#4527A0',
  red: '#EF5350',
  redAlert: '#fb436f',
  redNotification: '#E02A56',
  secondaryButton: '#ccc',
  watchHeartBkg: 'rgba(33, 35, 38, 0.9)',
  watchHeartBkgOpc: 'rgba(33, 35, 38, 0.15)',
  white: '#FFFFFF',
  yellowBorder: '#F4B73E',
  yellowWarning: '#f1c147',
} as const;

/**
 * The names do not run in order of brightness: `light` (#D5DAE1) is a little darker than `dark`
 * (#E0E0E0), and `darker01` (#55575A) is far darker than `darkest` (#9E9E9E). Compare the values
 * before swapping one for another.
 */
export const grays = {
  borderGray: '#E8EBEE',
  cardBorder: '#DCE3E7',
  dark: '#E0E0E0',
  darker01: '#55575A',
  darker02: '#86919b',
  darkest: '#9E9E9E',
  darkGray02: '#473E45',
  iconGray: '#8A8A8E',
  imageBorder: '#DCE0E7',
  labelGray: '#606870',
  light: '#D5DAE1',
  lightest: '#F9FAFD',
  logoGray: '#191919',
  menuGray: '#F3F7FA',
  modalText: '#858990',
  navTextGray: '#919BA5',
  normal: '#656E77',
  otherTextGray: '#7B7F85',
  previewGray: '#F5F6F8',
  searchBarBorder: '#E6EAF1',
  singleLotGray: '#E2E6E9',
  subHeadingGray: '#55555',
  subtextGray: '#97979B',
  tagsGray: '#F8F9FD',
  textGray: '#373E45',
} as const;

/** Families by shade; an empty shade is not defined. */
export const v2ColorSystem = {
  darkGray: { 700: '', 500: '', 300: '#212121', 100: '#555555', 50: '#8A8A8E' },
  lightGray: { 700: '#979797', 500: '#CACACA', 300: '#DADADA', 100: '#EAEAEA', 50: '#FAFAFA' },
  white: { 700: '', 500: '', 300: '', 100: '#DDDDDD', 50: '#FFFFFF' },
  red: { 700: '', 500: '', 300: '', 100: '', 50: '#EB4A4A' },
  black: { 700: '', 500: '', 300: '', 100: '#000', 50: '#000000' },
} as const;
/** Sizes of the first widget family. */
export const fontSize = {
  xSmall: 10,
  small: 12,
  medium: 13,
  normal: 14,
  xxNormal: 15,
  xNormal: 16,
  large: 18,
  xLarge: 20,
  xxLarge: 22,
  xxxLarge: 24,
  xxxxLarge: 30,
  huge: 36,
  xHuge: 48,
  mega: 72,
} as const;

/** Sizes of the second widget family and of `CommonTextStyles`. */
export const v2FontSizes = {
  xxxxSmall: 9,
  xxxSmall: 10,
  xxSmall: 11,
  xSmall: 13,
  small: 15,
  medium: 17,
  large: 19,
  xLarge: 24,
  xxLarge: 40,
  xxxLarge: 52,
} as const;

/**
 * The names match those of `v2FontSizes`, so `small` puts text of 15 on lines of 20 and `xLarge`
 * puts 24 on 32. The two smallest font sizes, `xxxxSmall` and `xxxSmall`, have no line height
 * here.
 */
export const v2LineHeights = {
  xxSmall: 11,
  xSmall: 16,
  small: 20,
  medium: 24,
  large: 28,
  xLarge: 32,
  xxLarge: 52,
  xxxLarge: 60,
} as const;

/** Mind that `normal` is "500" and `medium` is "600". */
export const fontWeight = {
  lighter: '300',
  light: '400',
  normal: '500',
  medium: '600',
  bold: '700',
  extrabold: '800',
  bolder: '900',
} as const;

/** The app ships no text font: the phone uses its own, a browser the best one it has. */
const textFont: string =
  Platform.OS === 'web'
    ? '-apple-system, "Segoe UI", Roboto, "Helvetica Neue", Arial, sans-serif'
    : 'sans-serif';

/**
 * Both names lead to the same font, so changing a style from one to the other makes no visible
 * difference.
 */
export const fontFamily = { AktivGrotesk: textFont, AreaNormal: textFont };

/**
 * Builds a value for the CSS property `font-variation-settings`: `axes(800, 95)` gives "wght" 800,
 * "wdth" 95, "ital" 0. A width of 100 is the normal one and 95 is slightly narrower. Fonts without
 * these axes ignore the settings.
 */
const axes = (weight: number, width: number) => `"wght" ${weight}, "wdth" ${width}, "ital" 0`;

/**
 * Names that end in `WithWidth` or `WidthWidth` have the narrower width of 95, the others 100. The
 * weight words differ from those of `fontWeight`: 600 is `semiBold` here and `medium` there.
 */
export const FontVariationSettings = {
  extraBoldNoItalicsWithWidth: axes(800, 95),
  extraBoldNoItalics: axes(800, 100),
  BoldNoItalics: axes(700, 100),
  boldNoItalicsWidthWidth: axes(700, 95),
  semiBoldNoItalics: axes(600, 100),
  semiBoldNoItalicsWithWidth: axes(600, 95),
  normalNoItalics: axes(500, 100),
  normalNoItalicsWidthWidth: axes(500, 95),
  semiLightNoItalics: axes(400, 100),
  semiLightNoItalicsWithWidth: axes(400, 95),
};

/**
 * The colours of a gradient and where each of them sits. Both tuples demand at least two entries,
 * as a gradient needs a start and an end.
 */
export interface Gradient {
  color: readonly [string, string, ...string[]];
  /**
   * Positions from 0 to 1, each for the colour at the same index. The type does not tie the two
   * lengths together, so a colour added to one list needs its position added to the other.
   */
  location: readonly [number, number, ...number[]];
  /**
   * May be missing, as in `checkboxBlue`, so code that draws a gradient needs a direction of its
   * own for that case.
   */
  angle?: number;
}

/**
 * `satisfies` checks each entry against `Gradient` and still keeps the exact names as keys; a
 * plain `Record` annotation would accept any string as a name. `gray` and `black` repeat one
 * colour, which gives an even surface wherever a gradient is expected.
 */
export const gradients = {
  red: {
    color: ['rgba(221, 31, 76, 1)', 'rgba(246, 51, 120, 1)'],
    location: [0.0468, 0.9532],
    angle: 84.11,
  },
  green: {
    color: ['rgba(27, 128, 104, 1)', 'rgba(41, 193, 158, 1)'],
    location: [0.11, 0.88],
    angle: 106.1,
  },
  yellow: {
    color: ['rgba(151, 110, 28, 1)', 'rgba(230, 182, 76, 1)'],
    location: [0.0468, 0.9532],
    angle: 84.11,
  },
  blue: { color: ['rgba(45, 113, 230, 1)', 'rgba(88, 175, 255, 1)'], location: [0, 1], angle: 90 },
  checkboxBlue: {
    color: [
      'rgb(63, 105, 255)',
      'rgb(57, 118, 237)',
      'rgb(98, 170, 255)',
      'rgb(46, 167, 255)',
      'rgb(98, 180, 255)',
    ],
    location: [0, 0.25, 0.5, 0.75, 1],
  },
  gray: { color: [grays.navTextGray, grays.navTextGray], location: [0, 1], angle: 0 },
  black: { color: [color.black, color.black], location: [0, 1], angle: 0 },
} satisfies Record<string, Gradient>;

export const fixedHeights = {
  bannerHeight: 420,
  navBar: 72,
  mobileNavBar: 60,
  appBottomTabBarAndroid: 80,
  appBottomTabBarIOS: 90,
  announcementBar: 44,
  lotBannerDesktop: 70,
  lotBannerTabletMobile: 60,
} as const;

/**
 * `mainMaxWidth` is the limit of `mainColumn`: in a window of 1400 the column stops at 1170 and
 * leaves 115 free on either side.
 */
export const fixedWidth = { mainMaxWidth: 1170, bannerWidth: 1920, mainMaxWidthNew: 1440 } as const;

/**
 * Among views that are stacked together, a popout lies above the navigation bar.
 */
export const fixedZIndexes = { navbar: 20, popout: 999 } as const;

/**
 * The keys are steps of a scale and not sizes: `spacing[300]` is 24.
 */
export const spacing = { 300: 24, 400: 32 } as const;

/**
 * Takes the height first, so `box(178, 300)` is wider than it is high.
 */
const box = (height: number, width: number) => ({ height, width });

export const itemImage = { desktop: box(300, 170), mobile: box(116, 116) };
export const gridItemImage = { desktop: box(200, 200), mobile: box(116, 116) };
export const listItemImage = { desktop: box(116, 116), mobile: box(116, 116) };
/**
 * Leaves room around `gridItemImage`: 240 against 200 is 20 on each side of a centred picture, and
 * 140 against 116 is 12.
 */
export const gridItemImageContainer = { desktop: box(240, 240), mobile: box(140, 140) };
export const listItemImageContainer = { desktop: box(140, 140), mobile: box(140, 140) };
/**
 * One size for all windows, without the `desktop` and `mobile` level of the constants above.
 */
export const lotItemLogo = box(178, 300);
