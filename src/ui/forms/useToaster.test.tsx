import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ToasterType } from '../../config/enums';
import { hideToast } from '../orv/toasts/showToast';
import { Toast } from '../orv/toasts/Toast';
import { useToaster } from './useToaster';

function Form() {
  const { toast, toaster } = useToaster();
  return (
    <>
      <Text onPress={() => toast('Code sent', ToasterType.success)}>resend</Text>
      <Text onPress={() => toast('Wrong code')}>confirm</Text>
      {toaster}
      <Toast />
    </>
  );
}

test('an error takes the place of good news, and nothing that of an error', () => {
  render(<Form />);
  const press = (text: string) => fireEvent.press(screen.getByText(text));
  press('resend');
  expect(screen.getByText('Code sent')).toBeOnTheScreen();
  press('confirm');
  expect(screen.getByText('Wrong code')).toBeOnTheScreen();
  press('resend');
  expect(screen.getByText('Wrong code')).toBeOnTheScreen();

  act(hideToast);
  press('resend');
  expect(screen.getByText('Code sent')).toBeOnTheScreen();
  act(hideToast);
});
