/*
 * Tests the modals through what they render and call: the sign-in prompt inside two nested stacks,
 * the footer's choice of buttons, and the back request on both kinds of modal. The navigation test
 * notes its calls in a shared list, because the order of closing and navigating matters there.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Modal, Text } from 'react-native';
import { ActionModal } from './ActionModal';
import { OrvAppModal } from './OrvAppModal';
import { OrvModal } from './OrvModal';

/**
 * Calls the handler on React Native's `Modal` directly, as the system would. It looks the modal up
 * at each call and throws unless exactly one is rendered.
 */
const pressBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

const Root = createNativeStackNavigator();
const Home = createNativeStackNavigator();
/**
 * Lets the test and `Lot` ask for the current route from outside the navigators.
 */
const navigation = createNavigationContainerRef<{ [screen: string]: undefined }>();
/**
 * Shared by the whole module and never emptied, so a second test that used it would also see the
 * entries of the first.
 */
const events: string[] = [];

function Lot() {
  const [isVisible, setIsVisible] = useState(true);
  const close = () => {
    // Notes the route at the moment of closing. `getCurrentRoute` gives the innermost one, so this
    // reads "item" and not "top-home" while the lot is still on screen.
    events.push(`closed on ${navigation.getCurrentRoute()?.name}`);
    setIsVisible(false);
  };
  return (
    <ActionModal
      isVisible={isVisible}
      closeModal={close}
      primaryButtonTitle="Sign In"
      onPrimaryButtonPress={() => events.push('primary')}
      isSignInPrompt
    />
  );
}

/**
 * The inner stack has no "signIn" screen, so the way there has to be resolved by the root stack.
 */
function HomeTab() {
  return (
    <Home.Navigator>
      <Home.Screen name="item" component={Lot} />
    </Home.Navigator>
  );
}

test('a sign-in prompt closes, then the sign-in screen takes the place of the current one', () => {
  render(
    <NavigationContainer ref={navigation}>
      <Root.Navigator>
        <Root.Screen name="top-home" component={HomeTab} />
        <Root.Screen name="signIn">{() => <Text>Welcome</Text>}</Root.Screen>
      </Root.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByTestId('signin-signup-button'));

  // One entry proves two things: the prompt closed before the route changed, and `isSignInPrompt`
  // kept the primary handler from running.
  expect(events).toEqual(['closed on item']);
  expect(screen.getByText('Welcome')).toBeOnTheScreen();
  // A pushed screen would leave "top-home" below it and make this true.
  expect(navigation.canGoBack()).toBe(false);
});

test('the footer of a modal follows its titles and handlers', () => {
  // Rerenders the mounted modal with new props and returns the button titles in tree order. It
  // needs the `render` below to have run first.
  const footer = (props: ComponentProps<typeof OrvAppModal>) => {
    screen.rerender(<OrvAppModal isVisible {...props} />);
    return screen.queryAllByText(/^(Save|Cancel)$/).map((title) => title.props.children);
  };
  const press = jest.fn();
  const cancel = { secondaryButtonTitle: 'Cancel', onSecondaryButtonPress: press };
  const save = { primaryButtonTitle: 'Save', onPrimaryButtonPress: press };
  render(<OrvAppModal isVisible />);

  // A secondary button alone brings up no footer.
  expect(footer(cancel)).toEqual([]);
  expect(footer({ ...save, ...cancel, isFooterHidden: true })).toEqual([]);
  expect(footer({ ...save, ...cancel, isSecondaryButtonHidden: true })).toEqual(['Save']);
  // The secondary button comes first in the tree, whatever the order of the props.
  expect(footer({ ...save, ...cancel })).toEqual(['Cancel', 'Save']);
  expect(screen.getByText('Save')).toBeEnabled();
  // A title without a handler still shows its button, but disabled.
  expect(footer({ primaryButtonTitle: 'Save' })).toEqual(['Save']);
  expect(screen.getByText('Save')).toBeDisabled();
});

test('the back button closes a modal', () => {
  const close = jest.fn();
  render(<OrvAppModal isVisible title="Address" onClose={close} />);
  pressBack();
  expect(close).toHaveBeenCalledTimes(1);
});

test('a bare modal hides itself on the back button and shows again on a change of its state only', () => {
  const close = jest.fn();
  const modal = (state: boolean) => (
    <OrvModal state={state} onClose={close}>
      <Text>Picture</Text>
    </OrvModal>
  );
  const { rerender } = render(modal(true));
  pressBack();
  expect(close).toHaveBeenCalledWith(false);
  // The caller passes the same `true` again, which mustn't reopen what the user has closed.
  rerender(modal(true));
  expect(screen.queryByText('Picture')).toBeNull();
  // Going through false makes the next true a change.
  rerender(modal(false));
  rerender(modal(true));
  expect(screen.getByText('Picture')).toBeOnTheScreen();
});
