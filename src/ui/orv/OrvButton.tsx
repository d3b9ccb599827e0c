import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { OrvIcomoonIcon } from '../icons/OrvIcomoonIcon';
import { generateTestID } from '../theme/testIds';
import { color, fontFamily, fontSize } from '../theme/tokens';
import { Loader } from './Loader';
import { OrvAnchorButton } from './OrvAnchorButton';
import { type OrvButtonPallet, pallets } from './OrvButton.pallets';
import { OrvText } from './OrvText';
import { OrvTouchableOpacity } from './OrvTouchableOpacity';
import type { InAppLink } from './useInAppLink';

export interface OrvButtonProps {
  title?: string;
  onPress?: (event: GestureResponderEvent) => void;
  /** Anything but the names of the pallets draws "black". */
  pallet?: OrvButtonPallet;
  styles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  /** Further title styles of the "disable" pallet only. */
  disabledTextStyles?: StyleProp<TextStyle>;
  isLoading?: boolean;
  isDisabled?: boolean;
  /** It can't be pressed for a moment, and doesn't turn grey for that. */
  isWaiting?: boolean;
  showIcon?: boolean;
  customIcon?: ReactNode;
  iconPosition?: 'left' | 'right';
  /** With a `link`, the button is a link: it follows `app` and ignores `onPress`. */
  isLink?: boolean;
  link?: string;
  app?: InAppLink;
  /** Marks one of several buttons as the one whose content is shown. */
  isCurrent?: boolean;
  /** What a press does, where the title alone doesn't tell. */
  meaning?: string;
  testID?: string;
  /** What screen readers say in place of the title. */
  accessibilityLabel?: string;
}

export function OrvButton(props: OrvButtonProps) {
  const { title, styles: ownStyles, textStyles, isLoading, isDisabled, link, app } = props;
  const name = props.pallet && props.pallet in pallets ? props.pallet : 'black';
  const pallet = pallets[name];
  const isGrey = Boolean(isLoading || isDisabled || pallet.isAlwaysDisabled);
  const isOff = isGrey || Boolean(props.isWaiting);
  const label = props.accessibilityLabel ?? title;
  const isReversed = pallet.canReverse && props.showIcon && props.iconPosition === 'right';

  const control = {
    ...generateTestID(props.testID ?? ''),
    ...(label ? { accessibilityLabel: label } : {}),
    'aria-current': props.isCurrent ? 'page' : undefined,
    disabled: isOff,
    accessibilityState: {
      busy: Boolean(isLoading),
      disabled: isOff,
      selected: props.isCurrent,
    },
    style: [
      name !== 'white-hollow' && styles.content,
      isReversed && styles.reversed,
      styles.base,
      pallet.container,
      (isGrey || pallet.looksDisabled) && styles.disabled,
      ownStyles,
    ],
    children:
      isLoading && pallet.hasSpinner ? (
        <Loader title={title} />
      ) : (
        <>
          {props.showIcon && pallet.icon === 'custom' && props.customIcon}
          {props.showIcon && pallet.icon === 'edit' && (
            <OrvIcomoonIcon name="Edit-1" style={styles.pencil} />
          )}
          {(title || !name.startsWith('white-round')) && (
            <OrvText
              style={[
                styles.title,
                isGrey && styles.disabledTitle,
                pallet.title,
                textStyles,
                name === 'disable' && props.disabledTextStyles,
              ]}
            >
              {title}
            </OrvText>
          )}
        </>
      ),
  };

  if (pallet.canLink && props.isLink && link) {
    return <OrvAnchorButton {...control} href={link} app={app} />;
  }
  return (
    <OrvTouchableOpacity {...control} meaning={props.meaning ?? title} onPress={props.onPress} />
  );
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  reversed: { flexDirection: 'row-reverse' },
  base: {
    backgroundColor: color.primaryButton,
    padding: 15,
    maxWidth: 250,
    width: '100%',
    marginVertical: 5,
    borderRadius: 2,
    borderWidth: 2,
    borderColor: color.lightestBlack,
  },
  disabled: { backgroundColor: color.lightBackground2, borderColor: color.lightBackground2 },
  title: {
    color: color.white,
    fontSize: fontSize.medium,
    fontFamily: fontFamily.AreaNormal,
    letterSpacing: -0.25,
    textAlign: 'center',
  },
  /** A white title would vanish on the light background of a disabled button. */
  disabledTitle: { color: color.darkForeground2 },
  pencil: { fontSize: fontSize.normal, marginRight: 5 },
});
