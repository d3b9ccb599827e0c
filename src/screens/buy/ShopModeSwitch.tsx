import { StyleSheet } from 'react-native';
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
  onToggleShopMode: () => void;
}

/** The mode tabs in the form for wide windows. */
export function ShopModeSwitch({ shopMode, onToggleShopMode }: ShopModeSwitchProps) {
  const isShown = useFeatureFlag(FeatureFlag.legacyMarketplace);
  const marketplace = useMarketplaceTitle();
  const auction = appI18n.string(translationKeys.Auctions.shopModeTitles.auction);
  if (!isShown) return null;
  return (
    <SwitchButton
      // It moves by itself and doesn't follow its props.
      key={shopMode}
      buttonTextLeft={auction}
      buttonTextRight={marketplace}
      switchLeftText={auction}
      switchRightText={marketplace}
      startOnLeft={shopMode === 'Marketplace'}
      onSwitch={onToggleShopMode}
      onSwitchReverse={onToggleShopMode}
      switchWidth={268}
      buttonWidth={40}
      fixedButtonWidth={134}
      buttonColor={color.black}
      switchBackgroundColor={color.lightBackground2}
      buttonTextStyle={styles.chosen}
      switchLeftTextStyle={CommonTextStyles.body2StrongText}
      switchRightTextStyle={CommonTextStyles.body2StrongText}
    />
  );
}

const styles = StyleSheet.create({
  chosen: { ...CommonTextStyles.body2StrongText, color: color.white },
});
