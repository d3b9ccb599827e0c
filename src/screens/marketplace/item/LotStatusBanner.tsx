/*
 * Shows the strip that chooseItemBanner picks from the facts about a listing, or nothing if it
 * picks none. The props are those facts plus two callbacks, so they can be handed to it whole. The
 * strip may carry a button to manage offers, which leads a seller and a buyer to different modals,
 * and it fades in when it first appears.
 */
import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import { useEachSecond } from '../../../frame/useEachSecond';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { useNativeDriver } from '../../../platform/animation';
import { GradientBar } from '../../../ui/GradientBar';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize } from '../../../ui/theme/tokens';
import { checkForDesktopWidth } from '../../../utils/width';
import { statusBannerStyles as styles } from '../../lot/bid/statusBannerStyles';
import { chooseItemBanner, type ItemBannerFacts } from './itemBanners';

interface LotStatusBannerProps extends ItemBannerFacts {
  openBuyerOfferModal: () => void;
  openSellerOfferModal: () => void;
}

const { manageOffers } = translationKeys.fixedPrice.actions;
const { visitNordaVault } = translationKeys.buttons.buttonKeys;

/** The strip across the top of a listing: how the user stands with it. */
export function LotStatusBanner(props: LotStatusBannerProps) {
  const { sellerItem, openBuyerOfferModal, openSellerOfferModal } = props;
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  // The choice is made inside useEachSecond's callback, so it isn't tied to changes of the props.
  // It comes back in an object, in which an undefined banner means that there is none.
  const { banner } = useEachSecond(() => ({ banner: chooseItemBanner(props) }));
  // Has to stay above the early return: React needs the same hooks in the same order at each
  // render, with or without a banner.
  const opacity = useFadeIn(banner !== undefined);
  if (!banner) return null;

  // Either the banner asks for the button, or the seller's item has had offers. A count of 0 or
  // none at all doesn't show it.
  const hasOffers = banner.hasOffersToManage || Boolean(sellerItem?.number_of_offers);
  // Makes a seller's button white when nothing waits for an answer. With 3 offers of which none is
  // pending it is white; with 1 pending it is black. It is black for a buyer too, who has no
  // sellerItem, and after a sale.
  const isQuiet = sellerItem && !props.isItemSold && !sellerItem.number_of_pending_offers;
  return (
    <Animated.View style={{ opacity }}>
      <GradientBar gradient={banner.gradient} style={styles.bar} testID="listing-status">
        <View style={[styles.row, isWide ? styles.centred : styles.spread]}>
          <View style={[styles.texts, isWide && styles.line]}>
            <OrvText role="status" style={styles.heading}>
              {banner.heading}
            </OrvText>
            {banner.text ? <OrvText style={styles.text}>{banner.text}</OrvText> : null}
          </View>
          {hasOffers ? (
            <OrvButton
              pallet={isQuiet ? 'white' : 'black'}
              title={appI18n.string(manageOffers)}
              onPress={sellerItem ? openSellerOfferModal : openBuyerOfferModal}
              styles={styles.button}
              textStyles={styles.buttonTitle}
            />
          ) : null}
          {banner.hasVaultButton ? (
            <OrvButton
              pallet="disable"
              title={appI18n.string(visitNordaVault)}
              showIcon
              iconPosition="right"
              customIcon={
                <OrvIcomoonIcon
                  name="fluent-icon-open16filled"
                  size={fontSize.small}
                  color={color.darkForeground2}
                  style={styles.icon}
                />
              }
              styles={styles.button}
              textStyles={styles.buttonTitle}
            />
          ) : null}
        </View>
      </GradientBar>
    </Animated.View>
  );
}

/**
 * Gives an opacity that goes from 0 to 1 in 300 ms once there is something to show. Nothing sets
 * it back, so a banner that goes and returns is there at once, without a second fade.
 */
function useFadeIn(isShown: boolean): Animated.Value {
  // Made in the initializer of useState, so one value lasts as long as the component and a render
  // doesn't restart the animation.
  const [opacity] = useState(() => new Animated.Value(0));
  // Depends on whether a banner is shown, not on which one, so a change of its text doesn't start
  // the fade again.
  useEffect(() => {
    if (isShown) Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver }).start();
  }, [opacity, isShown]);
  return opacity;
}
