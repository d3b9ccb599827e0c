import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { OrvPageLinks } from '../../../../config/pageLinks';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import type { AccountOffer } from '../../../../types/offer';
import { OrvIcomoonIcon } from '../../../../ui/icons/OrvIcomoonIcon';
import { OrvButton } from '../../../../ui/orv/OrvButton';
import { color, fontSize } from '../../../../ui/theme/tokens';
import { createOfferResponsiveImageURL } from '../../../../utils/images';
import { pickLotListStyles } from '../../../lot/card/LotListStyles';
import { lotLink } from '../../../lot/lotLink';
import { AccountLotImage } from '../../../ownLists/AccountLotImage';
import { AccountOfferInfo } from './AccountOfferInfo';

interface AccountOfferItemProps {
  offer: AccountOffer;
  /** Keep it stable. */
  onManage: (offer: AccountOffer) => void;
}

const { manageOffers, viewItem, visitNordaVault } = translationKeys.buttons.buttonKeys;

/** One of the user's offers, with the way to the seller's answer. */
export const AccountOfferItem = memo(function AccountOfferItem(props: AccountOfferItemProps) {
  const { offer, onManage } = props;
  const styles = pickLotListStyles(useWindowDimensions().width);
  return (
    <View style={styles.accountLotStyle} testID={`account-offer-${offer.offerId}`}>
      <View style={styles.lotGridView}>
        <View style={styles.cardGrid}>
          <AccountLotImage
            imageUrl={createOfferResponsiveImageURL(offer)}
            altText={offer.lotTitle}
            id={offer.lotId}
            pallet="FixedPrice"
            offerStatus={offer.offerStatus}
            offerType={offer.offerType}
          />
          <AccountOfferInfo accountOffer={offer} />
        </View>
        <View style={styles.quorButtonContainer}>
          <OrvButton
            title={appI18n.string(manageOffers)}
            accessibilityLabel="Open counteroffer modal"
            styles={styles.newButtonStyles}
            onPress={() => onManage(offer)}
          />
          {offer.offerStatus === 'ACCEPTED' ? (
            <OrvButton
              title={appI18n.string(visitNordaVault)}
              pallet="disable"
              styles={styles.newButtonStyles}
              showIcon
              iconPosition="right"
              customIcon={
                <OrvIcomoonIcon
                  name="fluent-icon-open16filled"
                  size={fontSize.normal}
                  color={color.darkForeground2}
                />
              }
            />
          ) : (
            <OrvButton
              title={appI18n.string(viewItem)}
              pallet="white"
              styles={styles.newButtonStyles}
              isLink
              link={`${OrvPageLinks.fixedPriceItem}/${offer.lotMetaSlug}`}
              app={lotLink(offer.lotMetaSlug, true)}
            />
          )}
        </View>
      </View>
    </View>
  );
});
