import { StyleSheet } from 'react-native';
import { color } from '../../ui/theme/tokens';

/** The search field of the header, and the button that looks like it. */
export const searchPill = StyleSheet.create({
  frame: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    marginHorizontal: 12,
    borderRadius: 54,
    borderWidth: 1,
    borderColor: color.lightStroke1,
    backgroundColor: color.lightBackground2,
    overflow: 'hidden',
  },
  /** In the colour of every field that has the focus. */
  focused: { borderColor: color.primary500 },
  icon: { width: 44, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
