import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import type { Lot } from '../../../../types/lot';
import type { Offer } from '../../../../types/offer';
import { GradientBar } from '../../../../ui/GradientBar';
import { OrvButton } from '../../../../ui/orv/OrvButton';
import { OrvDivider } from '../../../../ui/orv/OrvDivider';
import { OrvText } from '../../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import { formatPrice } from '../../../../utils/money/offerAmount';
import { checkForDesktopWidth } from '../../../../utils/width';
import { OfferTimeLeft } from '../OfferTimeLeft';
import { isOfferLocked } from '../offerState';
import { CounterofferExpandableList } from './CounterofferExpandableList';
import { describeDistance, describeOffer, statusDots } from './offerRow';

interface OfferListProps<AnyOffer extends Offer> {
  offers: readonly AnyOffer[];
  lot: Lot;
  /** The user sells the listing, as opposed to offering for it. */
  isSeller: boolean;
  /** An answer is on its way. */
  isLocked: boolean;
  onRespond: (offer: AnyOffer) => void;
}

/** Offers on a listing, each with what was named before. */
export function SellerLotCounterofferList<AnyOffer extends Offer>(props: OfferListProps<AnyOffer>) {
  const { offers, lot, isSeller, isLocked, onRespond } = props;
  return offers.map((offer) => (
    <Fragment key={offer.offerId}>
      <OfferRow
        offer={offer}
        lot={lot}
        isSeller={isSeller}
        isLocked={isLocked || isOfferLocked(offer, isSeller)}
        onRespond={() => onRespond(offer)}
      />
      {offer.counterOffers?.length ? (
        <CounterofferExpandableList
          counteroffers={offer.counterOffers}
          lot={lot}
          isSeller={isSeller}
        />
      ) : null}
      <OrvDivider dividerStyles={styles.divider} />
    </Fragment>
  ));
}

interface OfferRowProps {
  offer: Offer;
  lot: Lot;
  isSeller: boolean;
  isLocked: boolean;
  onRespond: () => void;
}

function OfferRow({ offer, lot, isSeller, isLocked, onRespond }: OfferRowProps) {
  const { text, hasCountdown } = describeOffer(offer, isSeller);
  const { offerPrice, offerStatus, status } = offer;
  const dot = offerStatus && statusDots[offerStatus];
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  return (
    <View style={styles.row} testID={`offer-${offer.offerId}`}>
      <View style={[styles.texts, isWide && styles.sideBySide]}>
        {offerPrice === undefined ? null : (
          <View style={styles.line}>
            <OrvText numberOfLines={1} style={styles.amount}>
              {formatPrice(offerPrice)}
            </OrvText>
            <OrvText style={styles.small}>{describeDistance(offerPrice, lot)}</OrvText>
          </View>
        )}
        <View style={styles.sender}>
          {dot ? <GradientBar gradient={dot} style={styles.dot} /> : null}
          <OrvText style={[styles.small, styles.senderText]}>
            {text}
            {hasCountdown ? <OfferTimeLeft createdAt={offer.createdAt} /> : null}
          </OrvText>
        </View>
      </View>
      {status ? (
        <OrvButton
          title={appI18n.string(translationKeys.buttons.buttonKeys.respond)}
          pallet={isLocked ? 'disable' : 'black'}
          onPress={onRespond}
          styles={styles.button}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 2 },
  sideBySide: { flexDirection: 'row', alignItems: 'baseline', gap: 24 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  amount: {
    fontSize: fontSize.large,
    fontWeight: fontWeight.bold,
    fontVariant: ['tabular-nums'],
    color: color.lightForeground1,
  },
  small: { fontSize: fontSize.small, lineHeight: 18, color: color.lightForeground3 },
  sender: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  senderText: { flexShrink: 1 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  button: { width: 'auto', minWidth: 96, marginVertical: 0, borderRadius: 12 },
  divider: { marginVertical: 0 },
});
