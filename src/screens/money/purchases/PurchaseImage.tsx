/*
 * Draws the picture of a purchase as a link to its lot page, with a strip that tells its status.
 * getBannerData gives the text and gradient of the strip, purchaseLink the target.
 */
import { View } from 'react-native';
import type { PurchasedItem } from '../../../types/account';
import { LinkButton } from '../../../ui/orv/LinkButton';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { createLotImageURL } from '../../../utils/images';
import { pickLotListStyles } from '../../lot/card/LotListStyles';
import { AccountLotGradient } from '../../ownLists/AccountLotGradient';
import { useRowWidth } from '../../ownLists/useRowWidth';
import { purchaseLink } from './purchaseLink';
import { getBannerData } from './purchaseStatus';

/** The picture of a purchase, with how it stands. It leads to the lot. */
export function PurchaseImage({ item }: { item: PurchasedItem }) {
  const styles = pickLotListStyles(useRowWidth());
  // Undefined while the purchase has no invoice status; the picture then stands without a strip.
  const banner = getBannerData(item);
  // With `||`, an empty external name falls back to the primary one as well; `??` would keep the
  // empty one.
  const imageName = item.externalPrimaryImageName || item.primaryImageName;
  return (
    <View style={[styles.itemImageContainer, styles.itemImageContainerList]}>
      {banner ? <AccountLotGradient title={banner.text} gradient={banner.gradient} /> : null}
      <LinkButton {...purchaseLink(item)}>
        <OrvImage
          src={createLotImageURL(item.lotId, imageName)}
          alt={item.title}
          effect="blur"
          style={styles.itemAccountImage}
        />
      </LinkButton>
    </View>
  );
}
