/*
 * Draws a bordered pill with an icon, a label and a status. The icon's name alone decides its
 * colour and the status text has no say in it, so the caller has to pass an icon that suits the
 * status.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { type IconName, OrvIcomoonIcon } from '../../icons/OrvIcomoonIcon';
import { color, fontSize, fontWeight } from '../../theme/tokens';
import { OrvText } from '../OrvText';

interface OrvStatusBadgeProps {
  mainText: string;
  status: string;
  icon: IconName;
  /** Stands between the two texts: a colon, unless it is given. */
  delimiter?: string;
  containerStyles?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  iconStyles?: StyleProp<TextStyle>;
  statusStyle?: StyleProp<TextStyle>;
}

/**
 * Icons that aren't listed get lightForeground1, so a new one needs an entry only if it should
 * stand out.
 */
const iconColors: { [name in IconName]?: string } = {
  'Checkmark-Circle-1': color.lightSuccess2,
  'Error-Circle-1': color.lightError2,
};

/** How something stands, such as an account for payouts. */
export function OrvStatusBadge(props: OrvStatusBadgeProps) {
  // The delimiter falls back with ||, so an empty string gives the colon too: "Payouts" becomes
  // "Payouts :", with a space before it. An empty status drops only the last text; label and
  // delimiter stay.
  const { mainText, status, icon, delimiter } = props;
  return (
    <View style={[styles.badge, props.containerStyles]}>
      <OrvIcomoonIcon
        name={icon}
        color={iconColors[icon] ?? color.lightForeground1}
        style={props.iconStyles}
      />
      <OrvText style={[styles.text, props.titleStyle]}>{`${mainText} ${delimiter || ':'}`}</OrvText>
      {status ? <OrvText style={[styles.status, props.statusStyle]}>{status}</OrvText> : null}
    </View>
  );
}

/**
 * flex-start keeps the badge as narrow as its content, and flexShrink lets a long label give way
 * within the row.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexShrink: 1,
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: color.lightStroke1,
  },
  text: { flexShrink: 1, fontSize: fontSize.medium, fontWeight: fontWeight.medium },
  status: { fontSize: fontSize.medium, color: color.lightForeground3 },
});
