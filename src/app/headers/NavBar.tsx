import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { AppHeader } from './AppHeader';

/** The header of the Home, Buy and Account tabs. */
export function NavBar(props: NativeStackHeaderProps & { initialRouteName: string }) {
  return <AppHeader {...props} jumpTo={() => undefined} />;
}
