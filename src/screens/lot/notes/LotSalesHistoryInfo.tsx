/*
 * Draws a note with a title, a sentence naming the partner site and a button that leads there. The
 * address comes from `getSalesHistoryUrl`, which builds a search from the lot's title, grade and
 * picture. Which lots get the note is not decided here but in `LotBiddingDetails`.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { Lot } from '../../../types/lot';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { QuorLink } from '../../../ui/quor/QuorLink';
import { color } from '../../../ui/theme/tokens';
import { getSalesHistoryUrl } from './getSalesHistoryUrl';
import { NewWindowSVG } from './NewWindowSVG';
import { noteStyles } from './noteStyles';

const keys = translationKeys.singleLot.bidlotInfo.bidlotInfoKeys;

/** Leads from a single card to a partner site that knows what such cards were sold for. */
export const LotSalesHistoryInfo = memo(function LotSalesHistoryInfo({ lot }: { lot: Lot }) {
  // The text `vistrumURL` has two uses: it is shown at the end of the sentence and is the host of
  // the button's address, so a change to it changes both. The sentence and the host are joined
  // without a space, so a gap between them has to be part of the texts.
  return (
    <View>
      <OrvDivider />
      <OrvText style={noteStyles.title}>{`${appI18n.string(keys.salesHistory)}:`}</OrvText>
      <View style={noteStyles.row}>
        <OrvText style={noteStyles.text}>
          {appI18n.string(keys.viewRecentSalesHistory) + appI18n.string(keys.vistrumURL)}
        </OrvText>
      </View>
      <View style={noteStyles.row}>
        <QuorLink
          title={appI18n.string(keys.viewSalesHistory)}
          accessibilityLabel={appI18n.string(keys.viewSalesHistory)}
          url={getSalesHistoryUrl(lot)}
          color="white"
          withBorder
          shape="square"
          size="full"
          iconTrailing={<NewWindowSVG SVGFill={color.lightForeground1} />}
        />
      </View>
    </View>
  );
});
