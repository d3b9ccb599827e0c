/*
 * Lists facts about an auction under a heading and a divider, each as a label with a colon and its
 * value. Incomplete rows are filtered out first, then the rest is drawn in the given order. With
 * no list or an empty one, only the container is left, without a heading.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fontWeight, grays } from '../../../ui/theme/tokens';
import { checkForEmptyString } from '../../../utils/validation';
import type { AuctionInfoRow } from './auctionInfoData';

interface AuctionInfoProps {
  /** Rows that lack their label or their value are left out. */
  auctionInfo?: AuctionInfoRow[];
  /**
   * An empty string counts as missing, and the translated standard heading is used.
   */
  headerTitle?: string;
  /** For a dark ground. */
  allWhite?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  /**
   * Applied to each row, after the row's own style, so it can override it.
   */
  lotInfoSubContainerStyles?: StyleProp<ViewStyle>;
}

/** Facts about an auction, one to a line. */
export const AuctionInfo = memo(function AuctionInfo(props: AuctionInfoProps) {
  const { auctionInfo = [], headerTitle, allWhite } = props;
  // False or undefined on a light ground, which React Native skips in a style array.
  const tint = allWhite && styles.white;
  const rows = auctionInfo.filter(
    ({ title, subtitle }) => !checkForEmptyString(title) && !checkForEmptyString(subtitle),
  );
  // The title is the key of its row, so titles within one list have to differ.
  return (
    <View style={props.containerStyles}>
      {auctionInfo.length > 0 && (
        <>
          <OrvText role="heading" style={[CommonTextStyles.subtitle1Text, tint]}>
            {headerTitle || appI18n.string(translationKeys.Auctions.auctionDetails.auctionInfo)}
          </OrvText>
          <OrvDivider dividerStyles={allWhite ? styles.whiteDivider : styles.divider} />
          {rows.map(({ title, subtitle }) => (
            <View key={title} style={[styles.row, props.lotInfoSubContainerStyles]}>
              <OrvText style={[CommonTextStyles.body2Text, styles.label, tint]}>{title}:</OrvText>
              <OrvText style={[CommonTextStyles.body2Text, styles.value, tint]}>{subtitle}</OrvText>
            </View>
          ))}
        </>
      )}
    </View>
  );
});

/**
 * The fixed share of 30% for the label lines up the values of all rows.
 */
const styles = StyleSheet.create({
  white: { color: color.white },
  divider: { backgroundColor: grays.borderGray },
  whiteDivider: { backgroundColor: color.white },
  row: { flexDirection: 'row', paddingVertical: 2, gap: 8 },
  label: { width: '30%', textTransform: 'capitalize' },
  value: { flex: 1, fontWeight: fontWeight.light },
});
