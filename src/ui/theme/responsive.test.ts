/*
 * Checks how style sheets are merged and which of them a window width selects. Most tests build a
 * picker and compare its result at widths just beside a limit, where a wrong comparison would
 * show. The order inside the resulting lists matters as much as their content, because the later
 * style wins.
 */
import { StyleSheet } from 'react-native';
import { CommonScreenStyles } from './commonStyles';
import { CombineResponsiveStyles, CombineResponsiveStylesheets } from './responsive';

/**
 * Three styles that set the same property, so that the last one in a list decides the flattened
 * result.
 */
const [x, y, z] = [{ margin: 1 }, { margin: 2 }, { margin: 3 }];

test('changes for narrow windows come after the default styles, up to 766 points', () => {
  const pick = CombineResponsiveStyles({ defaultStyle: { a: x }, mobileStyle: { a: y, b: z } });
  // `b` has no default style to be joined with, so it stays a single entry and does not become a
  // list.
  expect(pick(766)).toEqual({ a: [x, y], b: z });
  expect(pick(767)).toEqual({ a: x });
});

test.each([
  [{ a: [x, y] }, { a: z }, [x, y, z]],
  [{ a: z }, { a: [x, y] }, [z, x, y]],
  [{ a: [x] }, { a: [y, z] }, [x, y, z]],
])('styles of one name join to one flat list: %j and %j', (first, second, joined) => {
  const merged = CombineResponsiveStylesheets([{ defaultStyle: first }, { defaultStyle: second }]);
  expect(merged.defaultStyle).toEqual({ a: joined });
  // The picker has no changes to add at this width, so it must hand on the joined list as it is.
  expect(CombineResponsiveStyles(merged)(1000).a).toEqual(joined);
});

test('a screen merged with the common frame gets its three layouts', () => {
  const own = { defaultStyle: StyleSheet.create({ own: { flex: 1 } }) };
  const pick = CombineResponsiveStyles(CombineResponsiveStylesheets([own, CommonScreenStyles]));
  const frame = { width: '100%', backgroundColor: '#FFFFFF', flex: 1 };
  const narrower = { paddingHorizontal: 0 };
  // The second entry comes from `mobileStyle` and the third from the frame's own breakpoint, which
  // is merged last.
  expect(pick(400).mainContainer).toEqual([frame, narrower, narrower]);
  expect(pick(1094).mainContainer).toEqual([frame, narrower]);
  expect(pick(1095).mainContainer).toEqual(frame);
  expect(pick(1095).own).toEqual({ flex: 1 });
});

// With a limit of 640, a width of 700 is on the mobile side yet past the limit, so it gets
// `greater`, or the default style where that is absent.
test.each([
  // breakpoint, then the last style for widths of 400, 600, 700, 800 and 1200
  [{ width: 640, less: { a: x }, greater: { a: y } }, [x, x, y, y, y]],
  [{ width: 640, less: { a: x } }, [x, x, z, z, z]],
  [{ width: 767, less: { a: x }, greater: { a: y } }, [x, x, x, y, y]],
  [{ width: 1095, less: { a: x } }, [x, x, x, x, z]],
  [{ width: 1095, greater: { a: y } }, [z, z, z, z, y]],
])('a further breakpoint splits the widths: %j', (breakpoint, expected) => {
  const pick = CombineResponsiveStyles({ defaultStyle: { a: z }, breakpoint });
  // Flattening lets the last style win, so a list of z and x reads as x.
  const shown = [400, 600, 700, 800, 1200].map((width) => StyleSheet.flatten(pick(width).a));
  expect(shown).toEqual(expected);
});

test('of two different breakpoints the first one stays, and the console says so', () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const first = { breakpoint: { width: 1095, less: { a: x } } };
  const merged = CombineResponsiveStylesheets([first, { breakpoint: { width: 640 } }]);
  // Only the second breakpoint is dropped; parts that no bundle has are not added as empty sheets.
  expect(merged).toEqual(first);
  expect(log).toHaveBeenCalledWith(
    'Unable to combine stylesheets with different breakpoint widths',
  );
});
