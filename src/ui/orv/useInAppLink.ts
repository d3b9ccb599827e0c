import {
  type LinkProps,
  type NavigationAction,
  StackActions,
  useLinkProps,
} from '@react-navigation/native';
import type { GestureResponderEvent } from 'react-native';
import type { ScreenParams } from '../../types/routes';
import { GoToURL } from '../urlOpener';

export interface InAppLink {
  /** A screen with its parameters, or a path of the app. */
  to: { screen: string; params?: object } | string;
  /** Replaces the plain navigation to the screen. */
  action?: NavigationAction;
}

/** Opens the screen on top, also where one of its name is open already. */
export function pushTo<Name extends keyof ScreenParams>(
  screen: Name,
  ...[params]: undefined extends ScreenParams[Name]
    ? [params?: ScreenParams[Name]]
    : [params: ScreenParams[Name]]
): InAppLink {
  return { to: { screen, params }, action: StackActions.push(screen, params) };
}

/** Follows an in-app link, after `callBack`. `href` is its address in a browser. */
export function useInAppLink({ to, action }: InAppLink, callBack?: () => void) {
  const target = typeof to === 'string' ? { href: to } : to;
  const { href, onPress } = useLinkProps({
    ...target,
    action,
  } as LinkProps<ReactNavigation.RootParamList>);

  const follow = (event: GestureResponderEvent) => {
    callBack?.();
    if (typeof to === 'string' && !action) GoToURL(to)();
    else onPress(event);
  };
  return { href, follow };
}
