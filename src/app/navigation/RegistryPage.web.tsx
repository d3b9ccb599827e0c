import { useRoute } from '@react-navigation/native';
import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { REGISTRY_ROUTE } from './browserPages';
import { ScreenRegistry } from './ScreenRegistry';

/** Shows the page of the registry that the route names. */
function RegistryPage() {
  const { page } = useRoute().params as { page: keyof typeof ScreenRegistry };
  const Page = ScreenRegistry[page] ?? ScreenRegistry.NotFound;
  return <Page />;
}

export function getRegistryScreens(
  Stack: ReturnType<typeof createNativeStackNavigator>,
): ReactElement | null {
  return <Stack.Screen name={REGISTRY_ROUTE} component={RegistryPage} />;
}
