/*
 * Draws two tabs, auctions and marketplace, as long as the legacyMarketplace flag is on. The
 * parent owns the mode: a press only calls `onToggleShopMode`, and the marking moves once
 * `shopMode` comes back changed.
 */
import { StyleSheet, View } from 'react-native';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import type { ShopMode } from '../../../utils/search/listing/routeKind';
import { useMarketplaceTitle } from '../useMarketplaceTitle';

interface ShopModeTabsProps {
  shopMode: ShopMode;
  /**
   * Gets no mode, as there are just two and only the tab of the other one can be pressed.
   */
  onToggleShopMode: () => void;
}

/** Switches between the lots of the auctions and those at a fixed price. */
export function ShopModeTabs({ shopMode, onToggleShopMode }: ShopModeTabsProps) {
  const isShown = useFeatureFlag(FeatureFlag.legacyMarketplace);
  const marketplace = useMarketplaceTitle();
  // Stands after both hooks, so that their order is the same with the flag on or off.
  if (!isShown) return null;
  const tabs: { title: string; id: ShopMode }[] = [
    { title: appI18n.string(translationKeys.Auctions.shopModeTitles.auction), id: 'Auction' },
    { title: marketplace, id: 'Marketplace' },
  ];
  return (
    <View role="tablist" style={styles.tabs}>
      {tabs.map(({ title, id }) => {
        // The active tab is disabled, because a press on it would toggle away from the very mode
        // it names.
        const isActive = id === shopMode;
        return (
          <OrvTouchableOpacity
            key={id}
            accessibilityRole="tab"
            ariaState={{ 'aria-selected': isActive }}
            disabled={isActive}
            onPress={onToggleShopMode}
            style={[styles.tab, isActive && styles.activeTab]}
          >
            <OrvText style={[styles.title, isActive && styles.activeTitle]}>{title}</OrvText>
          </OrvTouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * `activeTitle` follows `title` in the style array, so its colour wins.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: 16 },
  tab: { minHeight: 44, justifyContent: 'center' },
  activeTab: { borderBottomWidth: 2, borderBottomColor: color.lightForeground1 },
  title: { ...CommonTextStyles.body2StrongText, color: color.lightForeground3 },
  activeTitle: { color: color.lightForeground1 },
});
