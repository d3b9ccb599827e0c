/*
 * Shows the form fields in their states: empty, filled, with an error, and locked. Error texts are
 * handed in as props next to the value they complain about. Only the date of birth keeps what is
 * typed in state of this file; the other fields get a fixed value, a default or none.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CheckBox } from '../../../src/ui/forms/CheckBox';
import { DatePicker } from '../../../src/ui/forms/datePicker/DatePicker';
import { MapFormFields } from '../../../src/ui/forms/MapFormFields';
import { PhoneNumber } from '../../../src/ui/forms/phone/PhoneNumber';
import { Textbox } from '../../../src/ui/forms/Textbox';
import { Shelf } from '../Shelf';

/**
 * The picker's default is given as the value 'US', not as the title. The second picker has no
 * default, to go with its error.
 */
const countries = [
  { value: 'CA', title: 'Canada' },
  { value: 'US', title: 'United States' },
];

const ignore = () => undefined;
/**
 * A page 412 wide keeps 380 after the gallery's padding of 16 on either side, so a field just
 * fills a phone. At 1280 several stand in a row.
 */
const field = { width: 380 };

/**
 * A component of its own because the picker gets its value from outside: what is typed reaches
 * setDate and comes back as value. With a fixed value and no handler, the new text would have no
 * way back into that prop.
 */
function BirthDate() {
  const [date, setDate] = useState('07/04/1990');
  return (
    <DatePicker
      containerStyle={field}
      name="birth"
      label="Date of birth"
      value={date}
      onChangeText={setDate}
    />
  );
}

/**
 * Just one text box has autoFocus, since a page can focus only one element at a time. The phone
 * fields sit in a View that sets their width, while the others take it as containerStyle.
 * 02/30/2020 goes with its error because February had 29 days even in that leap year. Each pallet
 * of the check box is drawn twice, first without enabled and then with it.
 */
export default function Fields() {
  return (
    <>
      <Shelf title="Text box: helper text, error, focus, password, read-only">
        <Textbox
          containerStyle={field}
          label="Email"
          placeholder="you@example.com"
          helperText="We send your receipts here."
        />
        <Textbox
          containerStyle={field}
          label="Email"
          defaultValue="nobody"
          errorMessage="Enter a valid email address"
        />
        <Textbox containerStyle={field} label="Zip code" defaultValue="10001" autoFocus />
        <Textbox
          containerStyle={field}
          label="Password"
          defaultValue="open sesame"
          secureTextEntry
        />
        <Textbox
          containerStyle={field}
          label="User name"
          defaultValue="mint.card"
          editable={false}
        />
      </Shelf>
      <Shelf title="Picker: default, error">
        <MapFormFields
          type="PICKER"
          label="Country"
          pickerValues={countries}
          defaultValue="US"
          onValueChange={ignore}
          containerStyle={field}
        />
        <MapFormFields
          type="PICKER"
          label="Country"
          pickerValues={countries}
          errorMessage="Choose a country"
          onValueChange={ignore}
          containerStyle={field}
        />
      </Shelf>
      <Shelf title="Phone number: empty, error, disabled">
        <View style={field}>
          <PhoneNumber label="Phone number" onChangeText={ignore} />
        </View>
        <View style={field}>
          <PhoneNumber
            label="Phone number"
            value="+44207183"
            errorMessage="Phone number is invalid"
            onChangeText={ignore}
          />
        </View>
        <View style={field}>
          <PhoneNumber label="Phone number" value="+12133734253" onChangeText={ignore} disable />
        </View>
      </Shelf>
      <Shelf title="Date: to type, to pick, error">
        <BirthDate />
        <DatePicker containerStyle={field} name="from" placeholder="From" disable />
        <DatePicker
          containerStyle={field}
          name="to"
          label="To"
          value="02/30/2020"
          errorMessage="There is no such day"
        />
      </Shelf>
      <Shelf title="Check box: default, gradient, circle">
        {['DEFAULT', 'GRADIENT', 'CIRCLE'].map((pallet) => (
          <View key={pallet} style={{ gap: 8 }}>
            <CheckBox pallet={pallet} label="Email me about new lots" />
            <CheckBox pallet={pallet} label="Email me about new lots" enabled />
          </View>
        ))}
        <CheckBox label="I agree to the terms" errorMessage="Agree to the terms first" />
      </Shelf>
    </>
  );
}
