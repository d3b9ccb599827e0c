/*
 * Draws the heading and rule of a lot's details, with the description and the note on the
 * auction's end below as far as there is something to tell. The outer container stands even when
 * both are missing, so its place and styles in the page's layout remain; the column inside then
 * falls away, heading included.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight, grays } from '../../../ui/theme/tokens';
import { AuctionEndNote } from './AuctionEndNote';
import { LotDescription } from './LotDescription';

interface LotDetailsProps {
  /** HTML. */
  description?: string;
  lotStatus?: string;
  lotTimestamp?: string;
  auctionName?: string;
  isWeeklyAuction?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  lotInfoSubContainerStyles?: StyleProp<ViewStyle>;
}

const { infoDescription } = translationKeys.singleLot.bidlotInfo.bidlotInfoKeys;

/** What the lot is, and for a live one how its auction ends. */
export const LotDetails = memo(function LotDetails(props: LotDetailsProps) {
  const { description, lotTimestamp } = props;
  // Other states carry a time too, such as the start of a preview lot, which must not pass for an
  // end. An empty timestamp on a live lot also brings no note, as the checks below go by
  // truthiness.
  const endsAt = props.lotStatus === 'Live' ? lotTimestamp : undefined;
  return (
    <View style={[styles.container, props.containerStyles]}>
      {description || endsAt ? (
        <View style={[styles.column, props.lotInfoSubContainerStyles]}>
          <OrvText role="heading" style={styles.heading}>
            {appI18n.string(infoDescription)}
          </OrvText>
          <OrvDivider dividerStyles={styles.rule} />
          {description ? <LotDescription description={description} /> : null}
          {endsAt ? <AuctionEndNote {...props} endsAt={endsAt} /> : null}
        </View>
      ) : null}
    </View>
  );
});

/**
 * The container takes the height that is left over, and `flex-end` keeps the column at its bottom.
 */
const styles = StyleSheet.create({
  container: { flexGrow: 1, justifyContent: 'flex-end' },
  column: { width: '50%', padding: 10 },
  heading: {
    marginTop: 10,
    fontSize: fontSize.normal,
    fontWeight: fontWeight.bold,
    color: color.lightForeground1,
  },
  rule: { backgroundColor: grays.borderGray },
});
