/*
 * Draws the strip that tells how the lot and the user stand, with a button where the chosen banner
 * has one. A lot in preview is handled first and by itself, with its start time. For the rest
 * chooseStatusBanner turns the two states and two flags into a gradient, a heading and possibly a
 * text and a button, the words being translation keys. What remains here is to translate them, fit
 * them to the width and pass a press on to the owner.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { GradientBar } from '../../../ui/GradientBar';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { gradients } from '../../../ui/theme/tokens';
import type { LotType, UserLotType } from '../../../utils/lotStates';
import { getTimeFormatting } from '../../../utils/time';
import { checkForDesktopWidth } from '../../../utils/width';
import { statusBannerStyles as styles } from '../bid/statusBannerStyles';
import { chooseStatusBanner } from './statusBanners';

interface SingleLotStatusBannerProps {
  lotType?: LotType;
  userLotType?: UserLotType;
  /** The start, while the lot is in preview. */
  timeStamp?: string;
  /**
   * Measured by the parent, so this component redraws for a new width through its props.
   */
  width: number;
  isProcessing?: boolean;
  reserveNotMet?: boolean;
  isWeeklyAuction?: boolean;
  lotTitle?: string;
  /**
   * Called without arguments, so the press event of the button doesn't reach it. LotStanding
   * passes selectBid; a new function on each render would undo the effect of memo.
   */
  onclick: () => void;
}

const { singleLot } = translationKeys;
const { preview } = singleLot.bid.bidKeys.messages.bidMessage;
const { increaseMaxBid } = OrvDataTextId.singleItemPage;

/** The strip across the top of the lot page: where the lot and the user stand. */
export const SingleLotStatusBanner = memo(function SingleLotStatusBanner(
  props: SingleLotStatusBannerProps,
) {
  const { lotType, userLotType, isWeeklyAuction, reserveNotMet = false } = props;
  // Read before the returns below, although a preview has no use for it, since a lot can go from
  // preview to live while mounted and the hooks have to stay in the same order.
  const { enabled } = useDecision(FeatureFlagsEnum.openExtendedBidding).decision;
  const isWide = checkForDesktopWidth(props.width);

  if (lotType === 'PREVIEW') {
    return (
      <GradientBar gradient={gradients.yellow} style={styles.bar}>
        <View style={[styles.row, styles.line]}>
          <OrvText style={styles.heading}>{appI18n.string(preview)}</OrvText>
          <OrvText style={styles.text}>{`${appI18n.string(singleLot.starts)}:`}</OrvText>
          <OrvText style={styles.text}>{getTimeFormatting('PREVIEW', props.timeStamp)}</OrvText>
        </View>
      </GradientBar>
    );
  }

  // A weekly auction counts as open to all whatever the flag says; for other lots the flag
  // decides.
  const isOpenToAll = enabled || Boolean(isWeeklyAuction);
  // No banner for a combination means no strip at all, not an empty bar.
  const banner = chooseStatusBanner({ lotType, userLotType, isOpenToAll, reserveNotMet });
  if (!banner) return null;
  const { gradient, heading, text, button } = banner;
  // The key of the button tells the cases apart: the offer to increase the maximum bid marks the
  // leading user, and that button alone gets a testID, ending in the title of the lot.
  const isWinner = button === singleLot.bid.bidKeys.increaseMaxBid;
  // On a narrow window a button pushes the row apart, and without one the texts are centred.
  // Heading and text share a line when the window is wide or no button takes up room. A text meant
  // for wide windows is dropped on narrow ones.
  return (
    <GradientBar gradient={gradient} style={styles.bar} testID="lot-status">
      <View style={[styles.row, !isWide && (button ? styles.spread : styles.centred)]}>
        <View style={[styles.texts, (isWide || !button) && styles.line]}>
          <OrvText role="status" style={styles.heading}>
            {appI18n.string(heading)}
          </OrvText>
          {text && (isWide || !banner.isTextForWideOnly) ? (
            <OrvText style={styles.text}>{appI18n.string(text)}</OrvText>
          ) : null}
        </View>
        {button ? (
          <OrvButton
            pallet={props.isProcessing ? 'disable' : 'black'}
            title={appI18n.string(button)}
            accessibilityLabel={appI18n.string(button)}
            onPress={() => props.onclick()}
            testID={isWinner ? `${increaseMaxBid}-${props.lotTitle ?? ''}` : undefined}
            styles={styles.button}
            textStyles={styles.buttonTitle}
          />
        ) : null}
      </View>
    </GradientBar>
  );
});
