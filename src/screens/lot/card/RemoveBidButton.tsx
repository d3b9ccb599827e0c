/*
 * Draws one action in two forms: a labelled round button where there is room, a bare icon where
 * there isn't. Both share the same handler, icon and accessibility label, and the queue itself
 * stays with the owner of `removeBidFromQueue`.
 */
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { color } from '../../../ui/theme/tokens';
import { formatTestId } from '../../../utils/testIds';

export interface RemoveBidButtonProps {
  lotId: string;
  bidAmount: number;
  /**
   * Gets the lot and the amount just as they came in the props; nothing is removed or hidden here.
   */
  removeBidFromQueue: (bid: { lotId: string; bidAmount: number }) => void;
  isWide: boolean;
  /** That of the card. */
  testID: string;
}

/** Takes the lot's bid out of those that are about to be placed together. */
export function RemoveBidButton(props: RemoveBidButtonProps) {
  const { lotId, bidAmount, removeBidFromQueue, isWide, testID } = props;
  const remove = () => removeBidFromQueue({ lotId, bidAmount });
  const label = appI18n.string(translationKeys.accessibility.removeBulkBid);
  const icon = <OrvIcomoonIcon name="delete_outline" size={20} color={color.lightForeground3} />;
  // This form has no visible text, so the accessibility label is what names it for a screen
  // reader.
  if (!isWide) {
    return (
      <OrvTouchableOpacity onPress={remove} accessibilityLabel={label}>
        {icon}
      </OrvTouchableOpacity>
    );
  }
  return (
    <OrvButton
      title={appI18n.string(translationKeys.buttons.buttonKeys.remove)}
      pallet="white-round"
      showIcon
      customIcon={icon}
      onPress={remove}
      accessibilityLabel={label}
      testID={formatTestId(`${testID}-${OrvDataTextId.bulkBid.removeBidButton}`)}
    />
  );
}
