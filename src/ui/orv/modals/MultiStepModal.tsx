/*
 * Shows one step of a flow inside `OrvAppModal`: the step's body, or a loader in its place, with
 * up to two buttons below. It holds no state, so the caller swaps title, body and buttons to move
 * on. The buttons are part of the modal's children and therefore scroll with the body.
 */
import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CombineResponsiveStyles } from '../../theme/responsive';
import { color } from '../../theme/tokens';
import { OrvContentLoader, type OrvContentLoaderPallet } from '../loaders/OrvContentLoader';
import { OrvAppModal } from './OrvAppModal';

interface MultiStepModalProps {
  /**
   * No `primaryButtonTitle` is passed on, so the header's step follows the title alone: two steps
   * with the same title don't move the focus.
   */
  title?: string;
  /** Whether it shows. */
  state?: boolean;
  onClose?: () => void;
  /** What the current step shows. */
  body?: ReactElement;
  contentLoading?: boolean;
  contentLoaderPallet?: OrvContentLoaderPallet;
  leftButton?: ReactElement | null;
  rightButton?: ReactElement | null;
}

/** The frame of a flow that shows one step at a time. Its caller knows the steps. */
export function MultiStepModal(props: MultiStepModalProps) {
  const { title, state, onClose, contentLoading, contentLoaderPallet = 'TEXT' } = props;
  const sheet = pickStyles(useWindowDimensions().width);
  return (
    <OrvAppModal isVisible={state} onClose={onClose} title={title}>
      {contentLoading ? <OrvContentLoader pallet={contentLoaderPallet} /> : props.body}
      <View style={sheet.actions}>
        {props.leftButton}
        {props.rightButton}
      </View>
    </OrvAppModal>
  );
}

/**
 * The reversed row of the desktop style puts `leftButton`, the first child, at the right end.
 */
const pickStyles = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({
    actions: {
      width: '100%',
      marginTop: 16,
      padding: 16,
      borderTopWidth: 1,
      borderTopColor: color.lightStroke2,
    },
  }),
  mobileStyle: StyleSheet.create({ actions: { alignItems: 'center' } }),
  desktopStyle: StyleSheet.create({
    actions: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
  }),
});
