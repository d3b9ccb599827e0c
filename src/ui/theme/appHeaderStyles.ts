import { StyleSheet } from 'react-native';
import { mainColumn } from './commonStyles';
import { statusBarSpace } from './statusBarSpace';
import { color } from './tokens';

/** Of the search header. The sign-in pages have their top from it. */
export const appHeaderStyles = StyleSheet.create({
  appHeaderSafeArea: { paddingTop: statusBarSpace },
  bar: {
    paddingTop: statusBarSpace + 10,
    backgroundColor: color.lightBackground1,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  underBanner: { marginBottom: 10 },
  row: {
    ...mainColumn,
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    marginBottom: 8,
    paddingHorizontal: 4,
  },
});
