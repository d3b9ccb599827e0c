import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native';
import { findTabOf, isTab } from './tabs';

type State = StackNavigationState<ParamListBase>;

export const TABS_ROUTE = 'top-home';

interface OpenedScreen {
  name: string;
  params?: object;
}

/** What the tabs need to show a screen of theirs, or one of them. */
function toTabParams({ name, params }: OpenedScreen) {
  if (isTab(name)) return { screen: name, params };
  const tab = findTabOf(name);
  return tab && { screen: tab, params: { screen: name, params, initial: false } };
}

/**
 * Lets every page over the tabs open their screens as if it were one of them. New tabs then lie over
 * the page, with that screen alone, so that the way back leads to the page.
 */
export function routeToTabs<Action extends NavigationAction>(original: Router<State, Action>) {
  const getStateForAction: typeof original.getStateForAction = (state, action, options) => {
    const next = original.getStateForAction(state, action, options);
    if (next || (action.type !== 'PUSH' && action.type !== 'NAVIGATE')) return next;
    const params = toTabParams(action.payload as OpenedScreen);
    if (!params) return null;
    const isOverTabs = state.routes[state.index]?.name !== TABS_ROUTE;
    if (isOverTabs) params.params = { ...params.params, initial: true };
    const payload = { name: TABS_ROUTE, params };
    return original.getStateForAction(state, { type: 'NAVIGATE', payload } as never, options);
  };
  return { getStateForAction };
}
