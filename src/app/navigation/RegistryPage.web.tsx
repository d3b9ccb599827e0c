import { useRoute } from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackHeaderProps,
} from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { ScreenWrapper } from '../../frame/ScreenWrapper';
import { NavBar } from '../headers/NavBar';
import { browserPages, REGISTRY_ROUTE } from './browserPages';
import { ScreenRegistry } from './ScreenRegistry';

interface PageParams {
  page: keyof typeof ScreenRegistry;
  fragment?: string;
}

/** Another page, or another section of it, is a place to come back to. */
function getPlace({ params }: { params?: object }) {
  const { page, fragment = '' } = params as PageParams;
  return `${page}#${fragment}`;
}

/** Shows the page of the registry that the route names, in a scroll area if it has none. */
function RegistryPage() {
  const { page } = useRoute().params as PageParams;
  const Page = ScreenRegistry[page] ?? ScreenRegistry.NotFound;
  if (browserPages.some(({ name, scrollsItself }) => name === page && scrollsItself)) {
    return <Page />;
  }
  return (
    <ScreenWrapper isScrollViewEnabled>
      <Page />
    </ScreenWrapper>
  );
}

/** With nowhere to go back to, the bar has the menu, as on the first screen of a tab. */
const pageOptions = {
  headerShown: true,
  header: (props: NativeStackHeaderProps) => (
    <NavBar {...props} initialRouteName={props.back ? '' : props.route.name} />
  ),
};

/** The pages that a browser shows over the tabs. */
export function getRegistryScreens(
  Stack: ReturnType<typeof createNativeStackNavigator>,
): ReactElement | null {
  return (
    <Stack.Group screenOptions={pageOptions}>
      <Stack.Screen name={REGISTRY_ROUTE} component={RegistryPage} getId={getPlace} />
      <Stack.Screen name="auctionResults" component={ScreenRegistry.AuctionsResults} />
      <Stack.Screen name="auctionCalendar" component={ScreenRegistry.AuctionsCalendar} />
    </Stack.Group>
  );
}
