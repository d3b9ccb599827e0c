/*
 * Renders the form fields and checks what they show, what they report and in which order. Native
 * controls are driven by firing their events directly: a picker by the position of a row, a text
 * input by its whole new text or by a key. The phone number's parts load lazily, so its tests wait
 * for the input first, and a small stateful form feeds each reported value back into the field.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { CheckBox } from './CheckBox';
import { formikFieldToMapFormFieldsProps } from './formikFieldToMapFormFieldsProps';
import { MapFormFields } from './MapFormFields';
import { PhoneNumber } from './phone/PhoneNumber';

const countries = [
  { value: 'CA', title: 'Canada' },
  { value: 'US', title: 'United States' },
];

/**
 * The event carries only a position, so a test has to know the order of the rows: in the list
 * above 0 is Canada and 1 is the United States.
 */
const pick = (testID: string, position: number) =>
  fireEvent(screen.getByTestId(testID), 'select', { nativeEvent: { position } });

test('a password can be shown and hidden again', () => {
  render(<MapFormFields type="TEXT" secureTextEntry testID="password" />);
  const input = screen.getByTestId('password');
  expect(input.props.secureTextEntry).toBe(true);
  fireEvent.press(screen.getByRole('switch'));
  expect(input.props.secureTextEntry).toBe(false);
});

test('an error takes the place of the helper text', () => {
  render(<MapFormFields helperText="At least 8 characters" errorMessage="Too short" />);
  // The error is found by a test ID made from its own text, "Too short" becoming "too-short".
  expect(screen.getByTestId('too-short')).toHaveTextContent('Too short');
  expect(screen.queryByText('At least 8 characters')).toBeNull();
});

test('a picker writes the choice into the form before it tells the caller', () => {
  const calls: string[][] = [];
  render(
    <MapFormFields
      type="PICKER"
      label="Country"
      name="country"
      pickerValues={countries}
      defaultValue="US"
      setFieldValue={(...args) => calls.push(['form', ...args])}
      onValueChange={(value) => calls.push(['caller', value])}
    />,
  );
  // The default selects the second row without reporting anything: the list checked below holds
  // only the two calls of the pick.
  expect(screen.getByTestId('orv-common-picker-Country').props.selected).toBe(1);
  pick('orv-common-picker-Country', 0);
  expect(calls).toEqual([
    ['form', 'country', 'CA'],
    ['caller', 'CA'],
  ]);
});

test('the row that a picker shows before anything is chosen can be chosen', () => {
  const choose = jest.fn();
  const props = {
    type: 'PICKER',
    label: 'Country',
    pickerValues: countries,
    onValueChange: choose,
  };
  // Without a value the picker already shows row 0, yet choosing it has to count as a choice. Once
  // the value is "CA" the same row is no change, and the number of calls stays at one.
  const { rerender } = render(<MapFormFields {...props} setFieldValue={jest.fn()} />);
  pick('orv-common-picker-Country', 0);
  expect(choose).toHaveBeenCalledWith('CA');
  rerender(<MapFormFields {...props} setFieldValue={jest.fn()} value="CA" />);
  pick('orv-common-picker-Country', 0);
  expect(choose).toHaveBeenCalledTimes(1);
});

test('a check box of a form starts unchecked and reports "1" and "0"', () => {
  const report = jest.fn();
  // The value given is the one that stands for checked, but the box doesn't start from it, so the
  // first press reports "1" and the second "0".
  render(<MapFormFields type="CHECKBOX" labelElement="Terms" value="1" onChangeText={report} />);
  const box = screen.getByRole('checkbox');
  expect(box).not.toBeChecked();
  fireEvent.press(box);
  fireEvent.press(box);
  expect(report.mock.calls).toEqual([['1'], ['0']]);
});

test('a check box follows `enabled` only when it changes', () => {
  const { rerender } = render(<CheckBox enabled={false} />);
  const box = screen.getByRole('checkbox');
  fireEvent.press(box);
  // The press has checked the box against `enabled={false}`. Passing the same false again is no
  // change and must not undo the press.
  rerender(<CheckBox enabled={false} />);
  expect(box).toBeChecked();
  rerender(<CheckBox enabled />);
  // Leaving the prop out keeps the box as it is; the explicit false after it is a change and
  // unchecks the box.
  rerender(<CheckBox />);
  expect(box).toBeChecked();
  rerender(<CheckBox enabled={false} />);
  expect(box).not.toBeChecked();

  rerender(<CheckBox enabled={false} disablePress />);
  fireEvent.press(box);
  expect(box).not.toBeChecked();
});

test('a field of a form shows its error once it has been touched, and Enter submits', () => {
  const submitForm = jest.fn();
  const form = {
    handleChange: jest.fn(),
    handleBlur: jest.fn(),
    submitForm,
    values: { email: '' },
    errors: { email: 'Required' },
  };
  // The error is the same in both renders and only `touched` differs, so that alone decides
  // whether the message shows.
  const props = (touched: { email?: boolean }) =>
    formikFieldToMapFormFieldsProps({ name: 'email' }, { ...form, touched } as never);
  const { rerender } = render(<MapFormFields {...props({})} />);
  expect(screen.queryByText('Required')).toBeNull();
  rerender(<MapFormFields {...props({ email: true })} />);
  expect(screen.getByText('Required')).toBeOnTheScreen();

  fireEvent(screen.getByTestId('email'), 'keyPress', { nativeEvent: { key: 'a' } });
  expect(submitForm).not.toHaveBeenCalled();
  fireEvent(screen.getByTestId('email'), 'keyPress', { nativeEvent: { key: 'Enter' } });
  expect(submitForm).toHaveBeenCalledTimes(1);
});

/**
 * Uses the reported value as its error message, which lets the tests read it from the screen;
 * "none" stands for an empty value.
 */
function PhoneForm({ start, onBlur }: { start: string; onBlur?: () => void }) {
  const [value, setValue] = useState(start);
  return (
    <PhoneNumber
      value={value}
      onChangeText={setValue}
      onBlur={onBlur}
      testID="phone"
      errorMessage={value || 'none'}
    />
  );
}

describe('a phone number', () => {
  const show = async (start = '') => {
    render(<PhoneForm start={start} />);
    // The input appears only once the dynamic import has resolved, so the wait is given up to five
    // seconds.
    return screen.findByTestId('phone', undefined, { timeout: 5000 });
  };

  // Each row holds the text before the edit, the whole text after it, the value reported and the
  // text shown. Digits without a plus get the calling code in front, so "213373" is reported as
  // "+1213373". A lone plus stays visible but is reported as empty.
  test.each([
    ['+1', '+12', '+12', '+1 2'],
    ['+1', '213373', '+1213373', '+1 213 373'],
    ['+1', '+', 'none', '+'],
    ['+1', '(213) 373-4253', '+12133734253', '+1 213 373 4253'],
    // The cursor stood before the calling code.
    ['+1', '2+1', '+12', '+1 2'],
  ])('%p becomes %p: reported %p, shown %p', async (before, typed, reported, shown) => {
    const input = await show();
    // The form starts empty in each row, and the input shows the calling code of the country
    // chosen at first.
    expect(input.props.value).toBe(before);
    fireEvent.changeText(input, typed);
    expect(screen.getByText(reported)).toBeOnTheScreen();
    expect(input.props.value).toBe(shown);
  });

  test('its form hears when it is left, to check it', async () => {
    const leave = jest.fn();
    render(<PhoneForm start="" onBlur={leave} />);
    fireEvent(await screen.findByTestId('phone'), 'blur');
    expect(leave).toHaveBeenCalledTimes(1);
  });

  test('digits taken out of the middle leave the rest where it is', async () => {
    const input = await show('+12133734253');
    // One digit is gone from "213". The shown text keeps its spacing as edited instead of being
    // grouped anew, while the report holds just the plus and the digits.
    fireEvent.changeText(input, '+1 23 373 4253');
    expect(input.props.value).toBe('+1 23 373 4253');
    expect(screen.getByText('+1233734253')).toBeOnTheScreen();
  });

  test('its country is taken from the first value, and another one clears the number', async () => {
    await show('+442071838750');
    const picker = screen.getByTestId('phone-number-country-code');
    const titles = picker.props.items.map((item: { label: string }) => item.label);
    expect(titles[picker.props.selected]).toBe('United Kingdom (+44)');
    // Choosing the country that is already selected must leave the number alone. Germany then
    // empties the reported value, while the input shows "+49", ready for the rest.
    act(() => pick('phone-number-country-code', picker.props.selected));
    expect(screen.getByText('+442071838750')).toBeOnTheScreen();
    act(() => pick('phone-number-country-code', titles.indexOf('Germany (+49)')));
    expect(screen.getByText('none')).toBeOnTheScreen();
    expect(screen.getByTestId('phone').props.value).toBe('+49');
  });
});
