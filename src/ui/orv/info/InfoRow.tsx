import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { OrvText } from '../OrvText';

interface InfoRowProps {
  /** Anything but text is drawn as it is. */
  title?: ReactNode;
  /** The value. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
  titleContainerStyles?: StyleProp<ViewStyle>;
}

/** A title and its value at the two ends of a row, as in a summary of prices. */
export const InfoRow = memo(function InfoRow(props: InfoRowProps) {
  return (
    <View style={[InfoRowStyles.container, props.containerStyle]}>
      <View style={props.titleContainerStyles}>
        {typeof props.title === 'string' ? (
          <OrvText style={props.titleStyles}>{props.title}</OrvText>
        ) : (
          props.title
        )}
      </View>
      <View style={InfoRowStyles.value}>{props.children}</View>
    </View>
  );
});

export const InfoRowStyles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'baseline',
    columnGap: 12,
    paddingVertical: 10,
  },
  /** On a line of its own, where both don't fit on one, it stays at the right end. */
  value: { maxWidth: '100%', marginLeft: 'auto' },
});
