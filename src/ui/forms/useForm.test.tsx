import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { object, string } from 'yup';
import { OrvButton } from '../orv/OrvButton';
import { Field } from './Field';
import { useForm } from './useForm';

const send = jest.fn();

function TownForm({ validateOnBlur }: { validateOnBlur?: boolean }) {
  const form = useForm({
    initialValues: { town: '' },
    validationSchema: object({ town: string().required('Which town?') }),
    validateOnBlur,
    onSubmit: send,
  });
  return (
    <>
      <Field field={{ name: 'town' }} form={form} />
      <OrvButton title="Save" onPress={form.submit} testID="save" />
    </>
  );
}

test('a field that is left is checked', async () => {
  render(<TownForm />);
  fireEvent(screen.getByTestId('town'), 'blur');
  await screen.findByText('Which town?');
});

test('a form may be checked only when it is sent', async () => {
  render(<TownForm validateOnBlur={false} />);
  fireEvent(screen.getByTestId('town'), 'blur');
  await expect(screen.findByText('Which town?', undefined, { timeout: 100 })).rejects.toThrow();
  fireEvent.press(screen.getByTestId('save'));
  await screen.findByText('Which town?');
  expect(send).not.toHaveBeenCalled();
});

test('a form can be sent again, whatever sending gives back', async () => {
  render(<TownForm />);
  fireEvent.changeText(screen.getByTestId('town'), 'Springfield');
  for (const times of [1, 2]) {
    fireEvent.press(screen.getByTestId('save'));
    await waitFor(() => expect(send).toHaveBeenCalledTimes(times));
  }
});
