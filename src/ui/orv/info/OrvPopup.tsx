/*
 * Gives Popover a fallback background and, for one pallet, a bordered frame around the content.
 * Popover itself measures the anchor and opens the bubble; position, caret and action pass through
 * unchanged, so its defaults apply when they are missing.
 */
import { memo, type ReactNode, type Ref } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color, grays } from '../../theme/tokens';
import { Popover, type PopoverHandle, type PopoverProps } from './Popover';

interface OrvPopupProps extends Pick<PopoverProps, 'position' | 'caret' | 'action'> {
  /** The anchor, for example a question mark. */
  children?: ReactNode;
  content?: ReactNode;
  /** Anything but "WITHBUTTON" is "DEFAULT". */
  pallet?: string;
  /** With "DEFAULT", shows and hides the bubble. */
  orvRef?: Ref<PopoverHandle>;
  containerStyles?: StyleProp<ViewStyle>;
  backgroundColor?: ColorValue;
}

/** An anchor that explains itself in a bubble. */
export const OrvPopup = memo(function OrvPopup(props: OrvPopupProps) {
  const { children, content, orvRef, containerStyles, backgroundColor } = props;
  const isFramed = props.pallet === 'WITHBUTTON';
  // The framed kind gets no ref, so orvRef is never filled and the bubble opens by the anchor's
  // gesture only. The background falls back just for null or undefined, so any colour given is
  // kept.
  return (
    <Popover
      ref={isFramed ? undefined : orvRef}
      content={isFramed ? <View style={styles.frame}>{content}</View> : content}
      style={containerStyles}
      backgroundColor={backgroundColor ?? grays.lightest}
      position={props.position}
      caret={props.caret}
      action={props.action}
    >
      {children}
    </Popover>
  );
});

/**
 * The width of 290 stays below the 320 that Popover allows a bubble by default.
 */
const styles = StyleSheet.create({
  frame: {
    width: 290,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: grays.borderGray,
    backgroundColor: color.lightBackground1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
