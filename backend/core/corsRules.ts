import type { FastifyCorsOptions } from '@fastify/cors';

/** The app may be served from elsewhere, by its development server for instance. */
export const corsRules: FastifyCorsOptions = {
  origin: true,
  methods: ['GET', 'HEAD', 'POST', 'PUT', 'DELETE'],
  allowedHeaders: [
    'authorization',
    'company_id',
    'content-type',
    'x-velmor-client-type',
    'x-velmor-client-platform',
    'x-velmor-app-version',
    'x-amz-target',
    'x-amz-user-agent',
    'amz-sdk-invocation-id',
    'amz-sdk-request',
    'cache-control',
    'pragma',
  ],
  exposedHeaders: [
    'date',
    ...['page', 'size', 'order-by', 'total-items', 'total-pages'].map((name) => `x-pager-${name}`),
  ],
  maxAge: 600,
};
