/*
 * Shows the text area, the toggle and the expandable text in their different states. The text
 * areas go through a small wrapper that holds what is typed, while the toggles get fixed props and
 * no handler.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { QuorExpandableText } from '../../../src/ui/quor/QuorExpandableText';
import { QuorTextArea } from '../../../src/ui/quor/QuorTextArea';
import { QuorToggleSwitch } from '../../../src/ui/quor/QuorToggleSwitch';
import { Shelf } from '../Shelf';

/**
 * `value` is just the starting text: the state reads it on the first render and ignores later
 * changes.
 */
function Field({ value = '', ...rest }: ComponentProps<typeof QuorTextArea>) {
  const [text, setText] = useState(value);
  // `rest` comes first, so the wrapper's own value and handler win over a caller's.
  return (
    <View style={{ width: 280, height: 120 }}>
      <QuorTextArea {...rest} value={text} onChangeText={setText} />
    </View>
  );
}

export default function QuorFields() {
  // The expandable text appears twice at one line: once with a long list of criteria, once with a
  // single word.
  return (
    <>
      <Shelf title="QuorTextArea: empty, filled, wrong, disabled">
        <Field label="Promo Code" />
        <Field label="Name" value="Rookie cards" />
        <Field label="Name" value="Rookie cards" errorMessage="This name is taken" />
        <Field label="Name" value="Rookie cards" isDisabled />
      </Shelf>
      <Shelf title="QuorToggleSwitch: off, on, disabled">
        <QuorToggleSwitch accessibilityLabel="Daily email" />
        <QuorToggleSwitch isChecked />
        <QuorToggleSwitch isDisabled />
        <QuorToggleSwitch isChecked isDisabled />
      </Shelf>
      <QuorExpandableText
        numberOfLines={1}
        text="Baseball, Graded, 1950 to 1969, Topps, Bowman, live auctions, sorted by highest bids, with a reserve that is met"
      />
      <QuorExpandableText numberOfLines={1} text="Baseball" />
    </>
  );
}
