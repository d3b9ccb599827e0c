import type { FastifyInstance } from 'fastify';

/** The answer to "may this version still run?". The controls change it. */
export interface AppCheck {
  forceUpdate: boolean;
  title?: string;
  message?: string;
}

export function answerAppCheck(http: FastifyInstance): { current: AppCheck } {
  const check: { current: AppCheck } = { current: { forceUpdate: false } };
  http.post('/api/app/check', () => check.current);
  return check;
}
