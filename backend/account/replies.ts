import type { FastifyReply } from 'fastify';

/** One page of a list, with its place in the whole list in the reply's headers. */
export function sendPage<T>(
  reply: FastifyReply,
  list: T[],
  query: { page?: string; pageSize?: string },
): T[] {
  const size = Math.max(1, Number.parseInt(query.pageSize ?? '', 10) || 20);
  const page = Math.max(1, Number.parseInt(query.page ?? '', 10) || 1);
  reply.headers({
    'x-pager-order-by': 'timestamp desc',
    'x-pager-page': String(page),
    'x-pager-size': String(size),
    'x-pager-total-items': String(list.length),
    'x-pager-total-pages': String(Math.ceil(list.length / size)),
  });
  return list.slice((page - 1) * size, page * size);
}

export function isoTime(time: number | undefined): string | undefined {
  return time === undefined ? undefined : new Date(time).toISOString();
}
