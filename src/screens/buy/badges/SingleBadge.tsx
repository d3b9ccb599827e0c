/*
 * Draws one text as a pill and reports a press with that text. The `pallet` decides what is
 * pressed: with `WITHICON` and an icon it is the icon beside the text, otherwise the text itself.
 * `SingleFacetBadge` builds on the first form and ignores the title it gets back, because it
 * already holds the changes to send.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { type IconName, OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { fontSize, grays } from '../../../ui/theme/tokens';
import { SingleBadgeStyles as badges } from './SingleBadgeStyles';

export interface SingleBadgeProps {
  title: string;
  onClick?: (title: string) => void;
  /** With an icon only that can be pressed, otherwise the whole text. */
  pallet?: 'DEFAULT' | 'WITHHASH' | 'WITHICON';
  withIcon?: IconName;
  styles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  testID?: string;
}

/** A small grey pill with one text. */
export function SingleBadge(props: SingleBadgeProps) {
  const { title, onClick, pallet, withIcon, styles, testID } = props;
  // The hash is only drawn: 'golf' shows as '#golf', but `onClick` still gets 'golf'.
  const text = (
    <OrvText style={[badges.badgeTitle, props.textStyles]}>
      {pallet === 'WITHHASH' ? `#${title}` : title}
    </OrvText>
  );
  const press = () => onClick?.(title);

  // Both are needed. `WITHICON` without a `withIcon` falls through to the pill whose whole text is
  // pressed.
  if (pallet === 'WITHICON' && withIcon) {
    return (
      <View style={[badges.badge, badges.grayBg, badges.iconBadgeContainer, styles]}>
        {text}
        <OrvTouchableOpacity
          onPress={press}
          hitSlop={12}
          accessibilityLabel={`Remove ${title}`}
          testID={testID}
          style={badges.badgeIcon}
        >
          <OrvIcomoonIcon name={withIcon} size={fontSize.normal} color={grays.otherTextGray} />
        </OrvTouchableOpacity>
      </View>
    );
  }
  return (
    <View style={[badges.badge, badges.grayBg, styles]}>
      <OrvTouchableOpacity onPress={press} testID={testID}>
        {text}
      </OrvTouchableOpacity>
    </View>
  );
}
