import { type ReactNode, useState } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { CheckBox } from '../../ui/forms/CheckBox';
import { type IconName, OrvIcomoonIcon } from '../../ui/icons/OrvIcomoonIcon';
import { TurningChevron } from '../../ui/orv/controls/TurningChevron';
import { OrvText } from '../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../ui/theme/responsive';
import { BalanceSectionStyles } from './BalanceSectionStyles';

interface CheckoutSectionAccordianProps {
  title: string;
  icon: IconName;
  /** Asks to choose this option. */
  onClick?: () => void;
  /** Whether this is the chosen option: it is open then. */
  state?: boolean;
  children?: ReactNode;
  /** Ignores taps for now, and goes on showing what is chosen. */
  isLocked?: boolean;
  disableClick?: boolean;
  greyOutWhenDisabled?: boolean;
  greyTextWhenDisabled?: boolean;
  /** There is nothing to choose from: the box ignores `state`, stays open and asks for nothing. */
  shouldNotShowArrow?: boolean;
  labelAddon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

const pickStyles = CombineResponsiveStyles(BalanceSectionStyles);

/**
 * One of several options, open while it is the chosen one. A tap opens it; only the choice of
 * another closes it.
 */
export function CheckoutSectionAccordian(props: CheckoutSectionAccordianProps) {
  const { title, icon, state, onClick, disableClick, shouldNotShowArrow, children } = props;
  const isInert = disableClick || props.isLocked;
  const sheet = pickStyles(useWindowDimensions().width);
  const [isOpen, setIsOpen] = useState(Boolean(state));
  const [followed, setFollowed] = useState(state);
  if (state !== followed && !shouldNotShowArrow) {
    setFollowed(state);
    setIsOpen(Boolean(state));
  }

  const open = () => {
    if (isOpen || isInert) return;
    if (onClick && !shouldNotShowArrow) onClick();
    else setIsOpen(true);
  };
  const grey = disableClick && props.greyOutWhenDisabled && sheet.disabled;
  const greyText = props.greyTextWhenDisabled && sheet.disabledText;

  return (
    <View style={[sheet.mainContainer, grey, props.containerStyle]}>
      <CheckBox
        pallet="CIRCLE"
        enabled={isOpen && !disableClick}
        disablePress
        isDisabled={isInert}
        onPress={open}
        accessibilityLabel={title}
        style={sheet.checkboxStyles}
        label={
          <View style={sheet.labelContainer}>
            <OrvIcomoonIcon name={icon} style={[sheet.iconStyle, greyText]} />
            <OrvText style={[sheet.labelTitle, greyText]}>{title}</OrvText>
            {props.labelAddon}
            {shouldNotShowArrow ? null : (
              <View style={sheet.arrowStyles}>
                <TurningChevron isDown={isOpen} style={sheet.arrowFontStyle} />
              </View>
            )}
          </View>
        }
      />
      {isOpen ? <View style={[sheet.childrenContainer, grey]}>{children}</View> : null}
    </View>
  );
}
