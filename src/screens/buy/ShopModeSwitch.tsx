/*
 * Shows a switch between auctions and the marketplace, and nothing while the marketplace flag is
 * off. The switch keeps its own position, so the component records where presses have moved it and
 * compares that with the mode it is given. Only when the two disagree is the switch replaced by a
 * fresh one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlag } from '../../flags/useFeatureFlag';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { SwitchButton } from '../../ui/orv/controls/SwitchButton';
import { CommonTextStyles } from '../../ui/theme/textStyles';
import { color } from '../../ui/theme/tokens';
import type { ShopMode } from '../../utils/search/listing/routeKind';
import { useMarketplaceTitle } from './useMarketplaceTitle';

interface ShopModeSwitchProps {
  shopMode: ShopMode;
  /**
   * Gets no mode: the parent works out the new one and passes it back as shopMode.
   */
  onToggleShopMode: () => void;
}

/** The mode tabs in the form for wide windows. */
export function ShopModeSwitch({ shopMode, onToggleShopMode }: ShopModeSwitchProps) {
  const isShown = useFeatureFlag(FeatureFlag.legacyMarketplace);
  const marketplace = useMarketplaceTitle();
  const auction = appI18n.string(translationKeys.Auctions.shopModeTitles.auction);
  // The switch moves by itself and doesn't follow its props: only a mode that changed in another
  // way needs a new one.
  const [moved, setMoved] = useState({ to: shopMode, mode: shopMode, number: 0 });
  // Setting state while drawing makes React draw again at once. It can't go on forever, as the
  // stored mode equals the prop afterwards.
  if (moved.mode !== shopMode) {
    // After a press from Auction, "to" is already Marketplace when that mode arrives, so the
    // number stays 0 and the switch is kept. If a link changes the mode instead, "to" is still
    // Auction, the number becomes 1 and the new key builds a new switch.
    const number = moved.to === shopMode ? moved.number : moved.number + 1;
    setMoved({ to: shopMode, mode: shopMode, number });
  }
  const press = () => {
    // Recorded before the parent is told, so the mode that comes back is known as the switch's own
    // move.
    setMoved({ ...moved, to: moved.to === 'Auction' ? 'Marketplace' : 'Auction' });
    onToggleShopMode();
  };
  // Stands after all hooks, which must run in the same order whether the flag is on or off.
  if (!isShown) return null;
  return (
    <View style={styles.place}>
      <SwitchButton
        key={moved.number}
        accessibilityLabel={`Show ${marketplace}`}
        buttonTextLeft={auction}
        buttonTextRight={marketplace}
        switchLeftText={auction}
        switchRightText={marketplace}
        startOnLeft={shopMode === 'Marketplace'}
        onSwitch={press}
        onSwitchReverse={press}
        switchWidth={WIDTH}
        switchBorderWidth={1}
        switchBorderColor={color.lightStroke1}
        switchBackgroundColor={color.lightBackground2}
        switchLeftTextStyle={CommonTextStyles.body2Text}
        switchRightTextStyle={CommonTextStyles.body2Text}
        buttonWidth={40}
        fixedButtonWidth={WIDTH / 2}
        buttonBorderWidth={1}
        buttonBorderColor={color.lightStroke1}
        buttonTextStyle={CommonTextStyles.body2StrongText}
      />
    </View>
  );
}

/**
 * The button covers half of this, 125, so that it fills one side.
 */
const WIDTH = 250;

const styles = StyleSheet.create({ place: { marginBottom: 12 } });
