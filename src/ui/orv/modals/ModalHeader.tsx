/*
 * Draws the bar at the top of a modal: a centred title with an optional chevron on its left and a
 * cross on its right. `OrvAppModal` hands it the handlers and a `step` string, and the header
 * itself keeps no visible state. It remembers the step last shown, so that a change of step within
 * an open modal moves the focus to the title.
 */
import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type Text, type TextStyle, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { focusOnNewStep } from '../../../platform/focus';
import { OrvIcomoonIcon } from '../../icons/OrvIcomoonIcon';
import { CommonTextStyles } from '../../theme/textStyles';
import { color } from '../../theme/tokens';
import { OrvText } from '../OrvText';
import { OrvTouchableOpacity } from '../OrvTouchableOpacity';

interface ModalHeaderProps {
  title?: string;
  /**
   * Set as the title's native id. `OrvAppModal` gives the same id to `ModalFrame` as `labelledBy`,
   * and the dialog gets its name only while the two match.
   */
  titleId: string;
  /** Another one for each step of the modal. */
  step: string;
  textStyles?: StyleProp<TextStyle>;
  /** The back chevron shows only with it. */
  onBack?: () => void;
  /**
   * Unlike the chevron, the cross is drawn even without a handler.
   */
  onClose?: () => void;
  closeButtonTestId?: string;
}

/**
 * With the padding of 8 on both sides a control is 40 wide, which its radius of 20 makes round.
 */
const ICON_SIZE = 24;

export function ModalHeader(props: ModalHeaderProps) {
  const { title, titleId, step, textStyles, onBack, onClose, closeButtonTestId } = props;
  const heading = useRef<Text>(null);
  // Starts at the first step, so the effect's first run finds no difference and leaves the focus
  // alone.
  const shownStep = useRef(step);
  useEffect(() => {
    if (shownStep.current !== step) focusOnNewStep(heading.current);
    // Has to come after the comparison: set earlier, it would equal `step` each time and the focus
    // would never move.
    shownStep.current = step;
  }, [step]);

  return (
    <View style={styles.header}>
      {onBack ? (
        <OrvTouchableOpacity
          style={[styles.control, styles.back]}
          hitSlop={8}
          onPress={onBack}
          accessibilityLabel={appI18n.string(translationKeys.buttons.buttonKeys.back)}
        >
          <OrvIcomoonIcon
            name="fluent-icon-chevron16left-regular"
            size={ICON_SIZE}
            color={color.lightForeground3}
          />
        </OrvTouchableOpacity>
      ) : null}
      <OrvText
        ref={heading}
        nativeID={titleId}
        accessibilityRole="header"
        style={[
          CommonTextStyles.body1StrongText,
          CommonTextStyles.lightForeground1Text,
          styles.title,
          textStyles,
        ]}
      >
        {title}
      </OrvText>
      <OrvTouchableOpacity
        style={[styles.control, styles.close]}
        hitSlop={8}
        onPress={onClose}
        testID={closeButtonTestId}
        accessibilityLabel={appI18n.string(translationKeys.accessibility.closeToaster)}
      >
        <OrvIcomoonIcon
          name="fluent-icon-dismiss16regular"
          size={ICON_SIZE}
          color={color.lightForeground3}
        />
      </OrvTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'center',
    width: '100%',
    minHeight: 57,
    paddingVertical: 16,
    paddingHorizontal: 40,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
    backgroundColor: color.white,
    boxShadow: `0 1px 3.84px ${color.lightStroke2}d9`,
    elevation: 5,
    zIndex: 1,
  },
  title: { flexShrink: 1, textAlign: 'center' },
  control: { position: 'absolute', top: 8, padding: 8, borderRadius: 20 },
  back: { left: 8 },
  close: { right: 8 },
});
