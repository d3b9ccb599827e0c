/*
 * Checks which pages are offered, by the hook alone, and which page a press reports, by the drawn
 * bar.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { QuorPagination } from './QuorPagination';
import { usePagination } from './usePagination';

test.each([
  [1, 10, '1 2 3 4 5 ... 10'],
  [3, 10, '1 2 3 4 5 ... 10'],
  [4, 10, '1 ... 3 4 5 ... 10'],
  [5, 10, '1 ... 4 5 6 ... 10'],
  [10, 10, '1 ... 6 7 8 9 10'],
  [1, 6, '1 2 3 4 5 6'],
  [1, 7, '1 2 3 4 5 ... 7'],
])('on page %p of %p the bar offers %p', (currentPage, pageCount, pages) => {
  // One item at 20 to a page would make a single page, so these cases also show that a given
  // `pageCount` goes first.
  const input = { currentPage, pageCount, totalCount: 1, pageSize: 20 };
  expect(renderHook(() => usePagination(input)).result.current.join(' ')).toBe(pages);
});

test('the bar reports the page to go to, and nothing for a gap', () => {
  const go = jest.fn();
  // A `pageCount` of 0 counts as not given: 95 items at 10 to a page make 10 pages, the last one
  // half full.
  const bar = { totalCount: 95, pageSize: 10, pageCount: 0, onPageChange: go };
  const { rerender } = render(<QuorPagination {...bar} currentPage={1} />);
  for (const text of ['Previous', '...', '1', '10', 'Next']) {
    fireEvent.press(screen.getByText(text));
  }
  // Five presses make three calls, since 'Previous' is off on page 1 and the gap does nothing.
  // 'Next' gives 2 even after the press on '10', because the caller hasn't changed `currentPage`.
  expect(go.mock.calls).toEqual([[1], [10], [2]]);
  rerender(<QuorPagination {...bar} currentPage={10} />);
  expect(screen.getByLabelText('Next')).toBeDisabled();
});
