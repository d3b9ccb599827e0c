/*
 * Registers a GET route for each entry of a table of pages and one for a PDF. The table's key
 * becomes the address as it stands, and its page is drawn to HTML anew on each request.
 */
import type { FastifyInstance } from 'fastify';
import { pdfOf } from '../account/pdf';
import { comics, kelvara, velmor100 } from './collectingPages';
import { about, app, appVideo, vault } from './housePages';
import { noticeOfDispute } from './noticeOfDispute';
import { drawSitePage } from './sitePage';

const pages = {
  'aboutSansMarketplaceAndVault.html': about,
  'comics.html': comics,
  'insidevelmor100.html': velmor100,
  'kelvara.html': kelvara,
  'vault.html': vault,
  'velmorapp.html': app,
  'velmorappvideo.html': appVideo,
};

/** The documents of the site that the app shows but doesn't hold. */
export function serveDocuments(http: FastifyInstance): void {
  for (const [file, page] of Object.entries(pages)) {
    http.get(`/${file}`, (_request, reply) =>
      reply.type('text/html; charset=utf-8').send(drawSitePage(page)),
    );
  }
  // pdfOf gives the document as base64 text, so it is decoded to bytes before it is sent.
  http.get('/assets/files/noticeofdispute/Velmor-Notice-of-Dispute.pdf', (_request, reply) =>
    reply
      .type('application/pdf')
      .send(Buffer.from(pdfOf('NOTICE OF DISPUTE', noticeOfDispute), 'base64')),
  );
}
