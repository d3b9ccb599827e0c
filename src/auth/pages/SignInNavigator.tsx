import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Placeholder } from '../../screens/Placeholder';
export function getSignInScreens(Stack: ReturnType<typeof createNativeStackNavigator>) {
  return (
    <>
      <Stack.Screen name="signIn" component={Placeholder} />
      <Stack.Screen name="signInPexaRedirect" component={Placeholder} />
    </>
  );
}
