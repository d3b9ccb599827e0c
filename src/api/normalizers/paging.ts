import type { PageData } from '../../types/account';

type Headers = Record<string, unknown>;

/** The whole number at the start of a header. Without one, and for 0, the fallback counts. */
function readNumber(headers: Headers, name: string, fallback = 0): number {
  return Number.parseInt(String(headers[name]), 10) || fallback;
}

export function readTotalCount(headers: Headers = {}): number {
  return readNumber(headers, 'x-pager-total-items');
}

/** The paging of a list reply. */
export function readPageData(headers: Headers = {}): PageData {
  const orderedBy = headers['x-pager-order-by'];
  return {
    orderedBy: typeof orderedBy === 'string' ? orderedBy : '',
    pageNumber: readNumber(headers, 'x-pager-page', 1),
    pageSize: readNumber(headers, 'x-pager-size'),
    totalCount: readTotalCount(headers),
    totalPages: readNumber(headers, 'x-pager-total-pages'),
  };
}
