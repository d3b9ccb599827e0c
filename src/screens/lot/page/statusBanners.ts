/*
 * Chooses the banner that tells a user how a lot stands for them. A sold or unsold lot decides
 * first, then the user's own standing, and an extended lot falls back to a general banner. The
 * banners hold translation keys, so whoever shows them has to look the texts up. Most are
 * constants shared between calls and must not be changed in place.
 */
import { translationKeys } from '../../../i18n/i18n';
import { type Gradient, gradients } from '../../../ui/theme/tokens';
import type { LotType, UserLotType } from '../../../utils/lotStates';

export interface StatusBanner {
  gradient: Gradient;
  /** Keys of texts. */
  heading: string;
  text?: string;
  /** Narrow screens have no room for the second text. */
  isTextForWideOnly?: boolean;
  /** Its button opens the bidding. */
  button?: string;
}

const { bidKeys } = translationKeys.singleLot.bid;
const message = bidKeys.messages.bidMessage;
const { yellow, red, blue, green } = gradients;

const outbid: StatusBanner = {
  gradient: red,
  heading: message.outbid,
  text: message.increaseBid,
  button: bidKeys.increaseBid,
};
const winner: StatusBanner = {
  gradient: blue,
  heading: message.highest,
  text: message.increaseMaxBid,
  button: bidKeys.increaseMaxBid,
};

/**
 * Both winning standings must share the one `winner` object, because `chooseStatusBanner`
 * recognises it by identity to apply the reserve rule. A standing without an entry, such as
 * DEFAULT, gives `undefined`.
 */
const STANDINGS: { [standing in UserLotType]?: StatusBanner } = {
  WINNING: winner,
  'EXTENDED WINNING': winner,
  OUTBID: outbid,
  'EXTENDED OUTBID': outbid,
  CONSIGNER: {
    gradient: yellow,
    heading: message.sellerNoBid,
    text: message.sellerNoBidDescription,
  },
};

const OPEN_TO_ALL: StatusBanner = {
  gradient: yellow,
  heading: message.extendedBidOpen,
  text: message.extendedBidAnyone,
  isTextForWideOnly: true,
};
const FOR_EARLIER_BIDDERS: StatusBanner = {
  gradient: yellow,
  heading: message.extendedBid,
  text: message.extendedBidNoBid,
  isTextForWideOnly: true,
};

const SOLD: StatusBanner = {
  gradient: yellow,
  heading: message.lotSold,
  text: message.lotSoldDescription,
};
/**
 * Other standings fall back to `SOLD`: a user who is still WINNING when the lot is sold reads the
 * general text, and the one for the winner comes with COMPLETED WON.
 */
const SOLD_TO: { [standing in UserLotType]?: StatusBanner } = {
  CONSIGNER: {
    gradient: green,
    heading: message.sellerSold,
    text: message.sellerSoldDescription,
  },
  'COMPLETED WON': {
    gradient: green,
    heading: message.userWonLot,
    text: message.userWonLotDescription,
  },
};

interface BannerCase {
  lotType?: LotType;
  userLotType?: UserLotType;
  /**
   * Matters just for an extended lot on which the user has no standing of their own.
   */
  isOpenToAll: boolean;
  reserveNotMet: boolean;
}

/** Where the lot and the user stand. A preview lot has a banner of its own. */
export function chooseStatusBanner(given: BannerCase): StatusBanner | undefined {
  const { lotType, userLotType = 'DEFAULT', isOpenToAll, reserveNotMet } = given;
  // There is no default case: live, extended and unknown lot types go on to the standings below.
  switch (lotType) {
    case 'COMPLETED_SOLD':
      return SOLD_TO[userLotType] ?? SOLD;
    case 'COMPLETED_UNSOLD':
      return userLotType === 'CONSIGNER'
        ? { gradient: yellow, heading: message.sellerNotSold }
        : { gradient: yellow, heading: message.lotUnsold, text: message.lotUnsoldDescription };
  }
  const standing = STANDINGS[userLotType];
  if (standing === winner && reserveNotMet) {
    // A copy, so that the shared `winner` stays blue; its text and button are kept.
    return { ...winner, gradient: red, heading: message.reserveNotMet };
  }
  // COMPLETED WON has no entry in `STANDINGS`, so on an extended lot it ends at the general
  // banner, and on a live one at none.
  if (standing || lotType !== 'EXTENDED') return standing;
  return isOpenToAll ? OPEN_TO_ALL : FOR_EARLIER_BIDDERS;
}
