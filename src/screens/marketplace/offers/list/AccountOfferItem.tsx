/*
 * Draws one row of the offer list: the picture, the offer's texts and two buttons. The first
 * button hands the whole offer back through onManage, and the list opens its modal from that. The
 * second depends on the status, as an accepted offer no longer gets the button to its listing. The
 * row has no state and is memoized, so a redraw of the list passes it by while both props stay the
 * same.
 */
import { memo } from 'react';
import { OrvPageLinks } from '../../../../config/pageLinks';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import type { AccountOffer } from '../../../../types/offer';
import { OrvIcomoonIcon } from '../../../../ui/icons/OrvIcomoonIcon';
import { color, fontSize } from '../../../../ui/theme/tokens';
import { createOfferResponsiveImageURL } from '../../../../utils/images';
import { lotLink } from '../../../lot/lotLink';
import { AccountLotImage } from '../../../ownLists/AccountLotImage';
import { OwnLotRow, RowButton } from '../../../ownLists/OwnLotRow';
import { AccountOfferInfo } from './AccountOfferInfo';

interface AccountOfferItemProps {
  /**
   * memo compares it by reference, so a changed offer must come as a new object to be drawn anew.
   */
  offer: AccountOffer;
  /** Keep it stable. */
  onManage: (offer: AccountOffer) => void;
}

const { manageOffers, viewItem, visitNordaVault } = translationKeys.buttons.buttonKeys;

/** One of the user's offers, with the way to the seller's answer. */
export const AccountOfferItem = memo(function AccountOfferItem(props: AccountOfferItemProps) {
  // The press handler below is made at each draw of the row. That does no harm to the memo, which
  // looks only at the props of the row itself.
  const { offer, onManage } = props;
  // Only the exact status ACCEPTED changes the second button; an offer without a status gets the
  // one to the listing. That button is given the same listing twice, as a web path in `link` and
  // as a target within the app in `app`.
  return (
    <OwnLotRow
      testID={`account-offer-${offer.offerId}`}
      buttons={
        <>
          <RowButton
            title={appI18n.string(manageOffers)}
            accessibilityLabel="Open counteroffer modal"
            onPress={() => onManage(offer)}
          />
          {offer.offerStatus === 'ACCEPTED' ? (
            <RowButton
              title={appI18n.string(visitNordaVault)}
              pallet="disable"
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
            <RowButton
              title={appI18n.string(viewItem)}
              pallet="white"
              isLink
              link={`${OrvPageLinks.fixedPriceItem}/${offer.lotMetaSlug}`}
              app={lotLink(offer.lotMetaSlug, true)}
            />
          )}
        </>
      }
    >
      <AccountLotImage
        imageUrl={createOfferResponsiveImageURL(offer)}
        altText={offer.lotTitle}
        id={offer.lotId}
        pallet="FixedPrice"
        offerStatus={offer.offerStatus}
        offerType={offer.offerType}
      />
      <AccountOfferInfo accountOffer={offer} />
    </OwnLotRow>
  );
});
