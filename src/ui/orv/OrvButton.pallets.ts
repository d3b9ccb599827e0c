import type { TextStyle, ViewStyle } from 'react-native';
import { color, grays } from '../theme/tokens';

export type OrvButtonPallet =
  | 'disable'
  | 'black'
  | 'blue'
  | 'white'
  | 'edit'
  | 'white-hollow'
  | 'white-round'
  | 'white-round-disable'
  | 'red';

interface Pallet {
  container?: ViewStyle;
  title?: TextStyle;
  /** "custom" shows the caller's icon, on either side; "edit" always the pencil. */
  icon?: 'custom' | 'edit';
  /** A spinner takes the place of icon and title while the action runs. */
  hasSpinner?: boolean;
  canLink?: boolean;
  /** The icon may stand behind the title. */
  canReverse?: boolean;
  /** Looks disabled without being so. */
  looksDisabled?: boolean;
  isAlwaysDisabled?: boolean;
}

const whiteRound: Pallet = {
  container: {
    backgroundColor: color.white,
    borderColor: grays.borderGray,
    borderWidth: 1,
    borderRadius: 50,
    paddingVertical: 0,
    minHeight: 36,
    width: 'auto',
  },
  title: { color: color.lightForeground1, paddingHorizontal: 2, textAlignVertical: 'center' },
  icon: 'custom',
};

export const pallets: Record<OrvButtonPallet, Pallet> = {
  black: {
    container: { backgroundColor: color.black, borderColor: color.darkBlack },
    icon: 'custom',
    hasSpinner: true,
    canLink: true,
    canReverse: true,
  },
  blue: {
    container: { backgroundColor: color.blue, borderColor: color.blue },
    icon: 'custom',
    hasSpinner: true,
    canLink: true,
    canReverse: true,
  },
  white: {
    container: { backgroundColor: color.white, borderColor: color.black },
    title: { color: color.black },
    icon: 'custom',
    hasSpinner: true,
    canLink: true,
    canReverse: true,
  },
  'white-hollow': {
    container: {
      backgroundColor: color.buttonHollowWhite,
      borderColor: color.white,
      borderWidth: 1,
    },
    hasSpinner: true,
    canLink: true,
  },
  red: {
    container: { backgroundColor: color.dangerous, borderColor: color.white, borderWidth: 1 },
    hasSpinner: true,
    canLink: true,
  },
  edit: {
    container: { backgroundColor: color.white, borderColor: grays.borderGray, borderWidth: 1 },
    title: { color: color.black },
    icon: 'edit',
    hasSpinner: true,
  },
  'white-round': { ...whiteRound, hasSpinner: true },
  'white-round-disable': { ...whiteRound, looksDisabled: true },
  disable: {
    title: { color: color.darkForeground2 },
    icon: 'custom',
    canReverse: true,
    looksDisabled: true,
    isAlwaysDisabled: true,
  },
};
