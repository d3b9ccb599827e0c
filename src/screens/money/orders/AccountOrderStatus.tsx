/*
 * Turns the raw status fields of an order into a coloured dot and a text, both chosen by
 * getOrderStatus. The table row passes a cell style as the container, while the card passes none
 * and skips this component for an order without a status.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { GradientBar } from '../../../ui/GradientBar';
import { OrvText } from '../../../ui/orv/OrvText';
import { fontSize } from '../../../ui/theme/tokens';
import { getOrderStatus } from './orderRules';

interface AccountOrderStatusProps {
  orderStatus?: string;
  shippingStatus?: string;
  dueDate?: string;
  statusTextStyles?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  gradientStyles?: StyleProp<ViewStyle>;
}

/** How an order stands, with a dot in the colour of its urgency. */
export const AccountOrderStatus = memo(function AccountOrderStatus(props: AccountOrderStatusProps) {
  const { orderStatus, shippingStatus, dueDate } = props;
  const status = getOrderStatus({ status: orderStatus, shippingStatus, dueDate });
  // The empty view still carries the container's styles, so in the table the cell keeps its place
  // and the action after it doesn't move into the status column.
  if (!status) return <View style={props.containerStyles} />;
  const { text, gradient } = status;
  return (
    <View style={[styles.marker, props.containerStyles]}>
      <GradientBar gradient={gradient} style={[styles.dot, props.gradientStyles]} />
      <OrvText style={[styles.text, props.statusTextStyles]}>{text}</OrvText>
    </View>
  );
});

const styles = StyleSheet.create({
  marker: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  text: { flexShrink: 1, fontSize: fontSize.medium },
});
