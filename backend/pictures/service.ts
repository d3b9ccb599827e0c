import type { FastifyReply } from 'fastify';
import type { House } from '../core/house';
import { drawCategory } from './categories';
import { drawLot, hasView } from './lotPicture';
import { drawSampleLots } from './sampleLots';
import { drawPlaceholder, drawScene } from './scenes';

const NAME = /^(?<name>[\w-]+)@(?<size>[1-4])x$/;
/** Proportions of the pictures that aren't like an auction's. */
const BANNERS: Record<string, [width: number, height: number]> = {
  'consign-banner-image-cards.png': [696, 370],
  'banner.png': [1670, 206],
};

/** What newcomers see first, and auctions without a picture of their own. */
const SAMPLE_LOTS = 'onboarding/sample-lots-black-background.jpg';

/** Plays the picture host: draws every picture that the app may ask for, once it does. */
export function servePictures({ http, lots }: House): void {
  http.get<{ Params: { lotId: string; file: string } }>(
    '/public/Lots/:lotId/:file',
    ({ params }, reply) => {
      const { name = '', size } = NAME.exec(params.file)?.groups ?? {};
      const lot = lots.byId(params.lotId);
      if (!lot?.images.includes(name) || !hasView(name)) return missing(reply);
      return send(reply, drawLot(lot, name, Number(size)));
    },
  );

  http.get<{ Params: { auctionId: string; file: string } }>(
    '/public/Auctions/:auctionId/:file',
    ({ params }, reply) => {
      const size = NAME.exec(params.file)?.groups?.size;
      return size
        ? send(reply, drawScene(params.auctionId, 400, 300, Number(size)))
        : missing(reply);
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
    if (path === 'lot/no_logo') return send(reply, drawPlaceholder());
    if (path === SAMPLE_LOTS) return send(reply, drawSampleLots(lots.all()));
    const file = path.slice(path.lastIndexOf('/') + 1);
    const category = drawCategory(file, lots.all());
    if (category) return send(reply, category);
    const [width, height] = BANNERS[file] ?? [400, 300];
    return send(reply, drawScene(file, width, height));
  });
}

function send(reply: FastifyReply, picture: string): FastifyReply {
  return reply
    .type('image/svg+xml; charset=utf-8')
    .header('cache-control', 'public, max-age=86400')
    .send(picture);
}

function missing(reply: FastifyReply): FastifyReply {
  return reply.code(404).send({ message: 'No such picture' });
}
