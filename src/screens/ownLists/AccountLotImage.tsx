import { View } from 'react-native';
import type { OfferStatus, OfferType } from '../../types/offer';
import { OrvImage } from '../../ui/orv/OrvImage';
import type { UserLotType } from '../../utils/lotStates';
import { pickLotListStyles } from '../lot/card/LotListStyles';
import { AccountLotGradient } from './AccountLotGradient';
import { getAuctionStrip, getOfferStrip } from './statusStrips';
import { useRowWidth } from './useRowWidth';

interface AccountLotImageProps {
  /** An address, or a list of addresses by width, of which the smallest comes first. */
  imageUrl: string;
  altText?: string;
  id: string;
  /** What the strip tells: the user's standing on a lot, or how an offer stands. */
  pallet: 'Auction' | 'FixedPrice';
  userLotType?: UserLotType;
  bidValue?: number;
  reserveAmount?: number;
  offerStatus?: OfferStatus;
  offerType?: OfferType;
}

/** The picture of a lot in the user's own lists. */
export function AccountLotImage(props: AccountLotImageProps) {
  const { imageUrl, pallet, id, altText } = props;
  const styles = pickLotListStyles(useRowWidth());
  const strip =
    pallet === 'Auction'
      ? getAuctionStrip(props.userLotType, props.reserveAmount, props.bidValue)
      : getOfferStrip(props.offerStatus, props.offerType);
  const [, smallest] = /^(\S+) \d+w/.exec(imageUrl) ?? [];
  return (
    <View nativeID={id} style={[styles.itemImageContainer, styles.itemImageContainerList]}>
      {strip ? <AccountLotGradient {...strip} /> : null}
      <OrvImage
        src={smallest ?? imageUrl}
        alt={altText}
        effect="blur"
        style={styles.itemAccountImage}
      />
    </View>
  );
}
