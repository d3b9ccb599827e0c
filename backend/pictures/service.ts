/*
 * Answers picture requests with SVG drawn on the spot. Lots, auctions and carousel images carry a
 * name and a pixel factor in the file name, and a request that does not fit gets a 404. Paths
 * under the assets folder instead go through a chain of drawers that ends in a general scene.
 */
import type { FastifyReply } from 'fastify';
import type { House } from '../core/house';
import type { Lot } from '../core/lot';
import { drawCategory } from './categories';
import { drawLot, hasView } from './lotPicture';
import { drawPortrait } from './portraits';
import { drawCards, drawSampleLots } from './sampleLots';
import { drawAuction, drawPlaceholder, drawScene } from './scenes';
import { drawShowcasePiece } from './showcase';

/**
 * `front@2x` gives the name `front` and the size `2`. A factor above 4 or a file extension does
 * not match.
 */
const NAME = /^(?<name>[\w-]+)@(?<size>[1-4])x$/;

/** The pictures of the app's own pages that are like no other. */
const pagePictures = new Map<string, (lots: readonly Lot[]) => string>([
  ['lot/no_logo', drawPlaceholder],
  ['onboarding/sample-lots-black-background.jpg', drawSampleLots],
  ['footer/consign-banner-image-cards.png', drawCards],
  ['private-sales/banner.png', () => drawScene('private sales', 1670, 206)],
]);

/** Plays the picture host: draws every picture that the app may ask for, once it does. */
export function servePictures({ http, lots }: House): void {
  http.get<{ Params: { lotId: string; file: string } }>(
    '/public/Lots/:lotId/:file',
    ({ params }, reply) => {
      const { name = '', size } = NAME.exec(params.file)?.groups ?? {};
      const lot = lots.byId(params.lotId);
      // The lot has to exist and list this image, and the name has to be a view that can be drawn.
      // Size is read only after that.
      if (!lot?.images.includes(name) || !hasView(name)) return missing(reply);
      return send(reply, drawLot(lot, name, Number(size)));
    },
  );

  http.get<{ Params: { auctionId: string; file: string } }>(
    '/public/Auctions/:auctionId/:file',
    ({ params }, reply) => {
      // Only the factor counts: the picture depends on the auction's id, so different names before
      // the @ give the same one.
      const size = NAME.exec(params.file)?.groups?.size;
      return size ? send(reply, drawAuction(params.auctionId, Number(size))) : missing(reply);
    },
  );

  http.get<{ Params: { file: string } }>(
    '/public/CarouselImages/home/:file',
    ({ params }, reply) => {
      const { name, size } = NAME.exec(params.file)?.groups ?? {};
      return name ? send(reply, drawScene(name, 800, 300, Number(size))) : missing(reply);
    },
  );

  http.get<{ Params: { '*': string } }>('/assets/images/*', ({ params }, reply) => {
    const path = params['*'];
    const file = path.slice(path.lastIndexOf('/') + 1);
    // The first drawer that knows the path wins, and undefined passes it on. Exact paths come
    // first; the category drawer sees only the last part of the path.
    const picture =
      pagePictures.get(path)?.(lots.all()) ??
      drawShowcasePiece(path) ??
      drawPortrait(path) ??
      drawCategory(file, lots.all());
    return send(reply, picture ?? drawScene(file, 400, 300));
  });
}

function send(reply: FastifyReply, picture: string): FastifyReply {
  // The type is SVG even where the address ends in .jpg or .png. Browsers may keep the picture for
  // 86400 seconds, one day.
  return reply
    .type('image/svg+xml; charset=utf-8')
    .header('cache-control', 'public, max-age=86400')
    .send(picture);
}

function missing(reply: FastifyReply): FastifyReply {
  return reply.code(404).send({ message: 'No such picture' });
}
