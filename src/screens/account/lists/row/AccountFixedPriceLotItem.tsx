/*
 * Draws one fixed-price listing as a row, either for the user who sells it or for one who watches
 * it. The row's width picks the style sheet and decides whether the status is written out above
 * the title. `getListingStatus` supplies that status, and `ListingInfo` adds the offers, price and
 * dates below the title. The callbacks hand the whole lot back to the list, and a callback that is
 * left out takes its button or link with it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvPageLinks } from '../../../../config/pageLinks';
import { OrvDataTextId } from '../../../../config/testIds';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import type { Lot } from '../../../../types/lot';
import { LinkButton } from '../../../../ui/orv/LinkButton';
import { OrvImage } from '../../../../ui/orv/OrvImage';
import { OrvText } from '../../../../ui/orv/OrvText';
import { createThumbnailImageURL } from '../../../../utils/images';
import { checkForDesktopWidth } from '../../../../utils/width';
import { pickLotListStyles } from '../../../lot/card/LotListStyles';
import { lotLink } from '../../../lot/lotLink';
import { AccountLotGradient } from '../../../ownLists/AccountLotGradient';
import { OwnLotRow, RowButton } from '../../../ownLists/OwnLotRow';
import { useRowWidth } from '../../../ownLists/useRowWidth';
import { ListingInfo } from './ListingInfo';
import { getListingStatus } from './listingStatus';
import { RemoveFromWatchListLink } from './RemoveFromWatchListLink';

interface AccountFixedPriceLotItemProps {
  lotData: Lot;
  /** The user watches it, as opposed to selling it. */
  isWatchListItem: boolean;
  /** Shows the offers on a listing of the user's own. Keep it stable, as `removeFromWatchlist`. */
  onViewOffers?: (lot: Lot) => void;
  /**
   * Its presence alone puts the link into the row, whatever `isWatchListItem` says, so the caller
   * leaves it out for lots that the user sells.
   */
  removeFromWatchlist?: (lot: Lot) => void;
}

const { buttonKeys } = translationKeys.buttons;

/** A row of the user's lists for a listing at a fixed price. */
export const AccountFixedPriceLotItem = memo(function AccountFixedPriceLotItem(
  props: AccountFixedPriceLotItemProps,
) {
  // `memo` compares props shallowly, so a new `lotData` object redraws the row even if its fields
  // are equal.
  const { lotData: lot, isWatchListItem, onViewOffers, removeFromWatchlist } = props;
  const width = useRowWidth();
  const styles = pickLotListStyles(width);
  const isWide = checkForDesktopWidth(width);
  // Undefined for a listing that is not over and is watched or has no pending offers. The strip on
  // the picture uses it for the seller only, the coloured line above the title for both, but just
  // in narrow rows.
  const status = getListingStatus(lot, isWatchListItem);

  // The offers button needs the callback and a count above zero. An undefined `allow_offers`
  // counts as allowed, only `false` hides the button. The ternaries end in null because a bare 0
  // from `number_of_offers` would be drawn as text, which React Native refuses outside a text
  // element.
  return (
    <OwnLotRow
      testID={`${OrvDataTextId.lotItemCards.fixedPriceItem}-${lot.lot_id}`}
      buttons={
        <>
          {onViewOffers && lot.allow_offers !== false && lot.number_of_offers ? (
            <RowButton
              title={appI18n.string(buttonKeys.viewOffers)}
              accessibilityLabel="Open counteroffer modal"
              onPress={() => onViewOffers(lot)}
            />
          ) : null}
          {isWatchListItem ? (
            <RowButton
              title={appI18n.string(buttonKeys.viewItem)}
              pallet="white"
              isLink
              link={`${OrvPageLinks.fixedPriceItem}/${lot.meta_slug}`}
              app={lotLink(lot.meta_slug, true)}
            />
          ) : null}
        </>
      }
      link={
        removeFromWatchlist ? (
          <RemoveFromWatchListLink onPress={() => removeFromWatchlist(lot)} />
        ) : null
      }
    >
      <View
        nativeID={lot.lot_id}
        style={[styles.itemImageContainer, styles.itemImageContainerList]}
      >
        {status && !isWatchListItem ? <AccountLotGradient {...status} /> : null}
        <OrvImage
          src={createThumbnailImageURL(lot)}
          alt={lot.title}
          effect="blur"
          style={styles.itemAccountImage}
        />
      </View>
      <View style={styles.itemTextContainerList}>
        {status && !isWide ? (
          <OrvText style={[styles.bidText, { color: status.textColor }]}>
            {status.narrowTitle}
          </OrvText>
        ) : null}
        <LinkButton {...lotLink(lot.meta_slug, true)} style={ownStyles.link}>
          <OrvText style={styles.newitemTitle}>{lot.title}</OrvText>
        </LinkButton>
        <ListingInfo lot={lot} isWatchListItem={isWatchListItem} />
      </View>
    </OwnLotRow>
  );
});

/**
 * Kept apart from `styles`, which depends on the row's width and is picked at each render. This
 * padding is the same at each width.
 */
const ownStyles = StyleSheet.create({ link: { paddingVertical: 6 } });
