import { AuctionTypeEnum } from '../../config/routes';

interface CurrentRoute {
  name: string;
  params?: object;
  /** The path of the link that opened the route, if one did. */
  path?: string;
}

/** Whether a menu row stands for the screen that is in front. */
export function calculateCurrentPage(route: CurrentRoute, param?: string): boolean {
  const target = param?.startsWith('/') ? param.slice(1) : param;
  if (route.name !== 'buy') return route.path?.split('/')[1] === target;
  const auctionType = (route.params as { auction_type?: string } | undefined)?.auction_type;
  return auctionType === AuctionTypeEnum.fixedPrice
    ? target === 'buy?auction_type=Fixed_Price'
    : target === 'buy';
}
