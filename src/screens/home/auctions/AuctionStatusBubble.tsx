/*
 * Turns the status of an auction into a short text on a coloured gradient. The status is looked up
 * in a fixed table, a substitute title can replace the text but not the colours, and without any
 * text nothing is drawn.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, type Gradient, gradients } from '../../../ui/theme/tokens';

interface AuctionStatusBubbleProps {
  auctionStatus?: string;
  /** Shown instead of the status. */
  substituteTitle?: string;
  statusTextStyles?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  gradientStyles?: StyleProp<ViewStyle>;
}

/**
 * The key type admits undefined, so a missing status can be looked up without a check.
 * 'Extended_Bidding' is the value that AuctionDetailsHeader puts in for the status.
 */
const looks = new Map<string | undefined, { title: string; gradient: Gradient }>([
  ['Preview', { title: 'Preview', gradient: gradients.yellow }],
  ['Active', { title: 'Live', gradient: gradients.green }],
  ['Extended_Bidding', { title: 'Extended', gradient: gradients.blue }],
  ['Completed', { title: 'Auction Closed', gradient: gradients.red }],
]);
/**
 * The empty title hides the bubble for an unknown status, unless substituteTitle is set: then that
 * text appears on blue.
 */
const unknownLook = { title: '', gradient: gradients.blue };

/** The state of an auction, over the top right corner of what holds it. */
export const AuctionStatusBubble = memo(function AuctionStatusBubble(
  props: AuctionStatusBubbleProps,
) {
  const { title, gradient } = looks.get(props.auctionStatus) ?? unknownLook;
  const text = props.substituteTitle || title;
  if (!text) return null;
  return (
    <View style={[styles.container, props.containerStyles]}>
      <LinearGradient
        colors={gradient.color}
        locations={gradient.location}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={[styles.gradient, props.gradientStyles]}
      >
        <OrvText style={[CommonTextStyles.caption1Text, styles.title, props.statusTextStyles]}>
          {text}
        </OrvText>
      </LinearGradient>
    </View>
  );
});

/**
 * The position is absolute, so the bubble takes no room in the layout of its parent. Styles from
 * the props come later in the arrays and win over these.
 */
const styles = StyleSheet.create({
  container: { position: 'absolute', top: 12, right: 12 },
  gradient: {
    minWidth: 48,
    minHeight: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 12,
  },
  title: { color: color.white },
});
