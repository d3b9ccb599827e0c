/*
 * Draws a row of page buttons between a step back and a step forward. `usePagination` turns the
 * counts into a list of page numbers and gaps, which is drawn in its order. A press only reports
 * the wanted page, and the bar moves on when the caller passes a new `currentPage`. The page
 * buttons lie in a scroller, whose measured widths are kept as state to centre the current page in
 * it.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { OrvButton } from '../orv/OrvButton';
import { color, grays } from '../theme/tokens';
import { PageStepButton } from './PageStepButton';
import { DOTS, usePagination } from './usePagination';

interface QuorPaginationProps {
  /** Counted from 1. The caller keeps it. */
  currentPage: number;
  /**
   * Is also called for a press on the page that is current already.
   */
  onPageChange: (page: number) => void;
  pageSize: number;
  /**
   * Counts items and not pages.
   */
  totalCount: number;
  pageCount?: number;
  siblingCount?: number;
  /** Arrows without words. */
  compactView?: boolean;
  /** No buttons for the pages. */
  onlyPrevNext?: boolean;
}

/** The page bar of the account lists. */
export function QuorPagination(props: QuorPaginationProps) {
  const { currentPage, onPageChange, compactView, onlyPrevNext } = props;
  // Needed with `onlyPrevNext`, too: the last entry of the list tells whether there is a next
  // page.
  const pageList = usePagination(props);
  const list = useRef<ScrollView>(null);
  // The two widths come from separate callbacks, so each one changes its own half and keeps the
  // other.
  const [width, setWidth] = useState({ list: 0, content: 0 });

  // Brings the current page into view where the pages don't all fit.
  const place = (pageList.indexOf(currentPage) + 0.5) / pageList.length;
  // `place` is the middle of the current button as a share of the content, with all entries taken
  // as equally wide. For page 5 in `1 ... 4 5 6 ... 10` it is 3.5 / 7 = 0.5; with a content of 400
  // and a list of 300 that scrolls to 200 - 150 = 50.
  useEffect(() => {
    list.current?.scrollTo({ x: place * width.content - width.list / 2, animated: false });
  }, [place, width]);

  // The index serves as key because a gap can occur twice in the list. Where the list is empty,
  // the current page counts as the last, which turns 'Next' off.
  return (
    <View style={styles.bar}>
      <PageStepButton
        direction="previous"
        isCompact={compactView}
        isDisabled={currentPage === 1}
        onPress={() => onPageChange(currentPage - 1)}
      />
      {onlyPrevNext ? null : (
        <ScrollView
          ref={list}
          horizontal
          onLayout={({ nativeEvent }) =>
            setWidth((known) => ({ ...known, list: nativeEvent.layout.width }))
          }
          onContentSizeChange={(content) => setWidth((known) => ({ ...known, content }))}
          showsHorizontalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={styles.pages}
        >
          {pageList.map((page, index) => (
            <OrvButton
              key={index}
              title={String(page)}
              pallet={page === DOTS ? 'disable' : undefined}
              onPress={page === DOTS ? undefined : () => onPageChange(page)}
              isCurrent={page === currentPage}
              styles={[styles.page, page === currentPage && styles.currentPage]}
              textStyles={styles.pageText}
            />
          ))}
        </ScrollView>
      )}
      <PageStepButton
        direction="next"
        isCompact={compactView}
        isDisabled={currentPage === (pageList.at(-1) ?? currentPage)}
        onPress={() => onPageChange(currentPage + 1)}
      />
    </View>
  );
}

export default QuorPagination;

/**
 * `list` may shrink but not grow: a few pages stay together in the middle, and many scroll instead
 * of pushing the step buttons out.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', width: '100%' },
  list: { flexGrow: 0, flexShrink: 1 },
  pages: { alignItems: 'center', justifyContent: 'center', gap: 4 },
  page: {
    width: 'auto',
    minWidth: 32,
    padding: 8,
    borderWidth: 0,
    borderRadius: 3,
    backgroundColor: grays.lightest,
  },
  currentPage: { backgroundColor: '#b6d48a' },
  pageText: { color: color.black },
});
