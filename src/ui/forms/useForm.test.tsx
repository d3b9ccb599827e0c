import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { object, string } from 'yup';
import { OrvButton } from '../orv/OrvButton';
import { Field } from './Field';
import { useForm } from './useForm';

const send = jest.fn();

interface TownFormProps {
  validateOnBlur?: boolean;
  onSaved?: () => void;
}

function TownForm({ validateOnBlur, onSaved }: TownFormProps) {
  const form = useForm({
    initialValues: { town: '' },
    validationSchema: object({ town: string().required('Which town?').min(3, 'No such town') }),
    validateOnBlur,
    onSubmit: send,
    onSaved,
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

test('while somebody types, only the complaint about an empty field goes', async () => {
  render(<TownForm validateOnBlur={false} />);
  const type = (town: string) => fireEvent.changeText(screen.getByTestId('town'), town);
  const save = () => fireEvent.press(screen.getByTestId('save'));
  save();
  await screen.findByText('Which town?');
  type('S');
  expect(screen.queryByText('Which town?')).toBeNull();
  save();
  await screen.findByText('No such town');
  type('');
  type('Springfield');
  expect(screen.getByText('No such town')).toBeOnTheScreen();
});

test('a form can be sent again, whatever sending gives back', async () => {
  render(<TownForm />);
  fireEvent.changeText(screen.getByTestId('town'), 'Springfield');
  for (const times of [1, 2]) {
    fireEvent.press(screen.getByTestId('save'));
    await waitFor(() => expect(send).toHaveBeenCalledTimes(times));
  }
});

test('a form is locked while it is sent, and closed by its own answer only', async () => {
  const answers: (() => void)[] = [];
  send.mockImplementation(() => new Promise((resolve) => answers.push(() => resolve(true))));
  const close = jest.fn();
  const submit = async () => {
    fireEvent.changeText(screen.getByTestId('town'), 'Springfield');
    fireEvent.press(screen.getByTestId('save'));
    await waitFor(() => expect(screen.getByTestId('town').props.editable).toBe(false));
  };
  const opening = (key: string) => <View>{[<TownForm key={key} onSaved={close} />]}</View>;
  const { rerender } = render(opening('first'));
  await submit();
  rerender(opening('second'));
  await submit();
  await act(async () => answers[0]?.());
  expect(close).not.toHaveBeenCalled();
  expect(screen.getByTestId('town').props.editable).toBe(false);
  await act(async () => answers[1]?.());
  expect(close).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('town').props.editable).toBe(true);
});
