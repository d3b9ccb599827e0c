import { useMemo } from 'react';

/** Stands in the list of pages for those left out. */
export const DOTS = '...';

export type PageListEntry = number | typeof DOTS;

interface PaginationInput {
  totalCount: number;
  pageSize: number;
  /** Pages shown on either side of the current one. */
  siblingCount?: number;
  /** Counted from 1. */
  currentPage: number;
  /** Wins over the other two counts unless it is 0. */
  pageCount?: number;
}

const pages = (first: number, last: number): number[] =>
  Array.from({ length: Math.max(last - first + 1, 0) }, (_, index) => first + index);

function listPages(input: Required<PaginationInput>): PageListEntry[] {
  const { siblingCount, currentPage } = input;
  const last = input.pageCount || Math.ceil(input.totalCount / input.pageSize);
  if (siblingCount + 5 >= last) return pages(1, last);

  const left = Math.max(currentPage - siblingCount, 1);
  const right = Math.min(currentPage + siblingCount, last);
  const atOneEnd = 3 + 2 * siblingCount;
  if (left <= 2) return [...pages(1, atOneEnd), DOTS, last];
  if (right >= last - 2) return [1, DOTS, ...pages(last - atOneEnd + 1, last)];
  return [1, DOTS, ...pages(left, right), DOTS, last];
}

/** The pages that a page bar offers, with gaps when there are many. */
export function usePagination(input: PaginationInput): PageListEntry[] {
  const { totalCount, pageSize, siblingCount = 1, currentPage, pageCount = 0 } = input;
  return useMemo(
    () => listPages({ totalCount, pageSize, siblingCount, currentPage, pageCount }),
    [totalCount, pageSize, siblingCount, currentPage, pageCount],
  );
}
