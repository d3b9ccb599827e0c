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
  onToggleShopMode: () => void;
}

/** The mode tabs in the form for wide windows. */
export function ShopModeSwitch({ shopMode, onToggleShopMode }: ShopModeSwitchProps) {
  const isShown = useFeatureFlag(FeatureFlag.legacyMarketplace);
  const marketplace = useMarketplaceTitle();
  const auction = appI18n.string(translationKeys.Auctions.shopModeTitles.auction);
  if (!isShown) return null;
  return (
    <View style={styles.place}>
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

const WIDTH = 268;

const styles = StyleSheet.create({ place: { marginBottom: 12 } });
