/*
 * Edits one bound of a range and switches between two views of it. While focused, the box shows
 * the text as typed; otherwise a currency bound is shown as formatted money. The parent owns the
 * value and gets the amount that was read from the text.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Textbox } from '../../../ui/forms/Textbox';
import { useTypedAmount } from '../../../ui/forms/useTypedAmount';
import { color } from '../../../ui/theme/tokens';
import { readTypedAmount } from '../../../utils/money/typedAmount';
import { formatBound } from '../../../utils/search/listing/chips';

interface RangeBoxProps {
  value: string;
  onChange: (value: string) => void;
  onSubmit: () => void;
  /** Shows an amount of money, except while it is typed. */
  isCurrency: boolean;
  hasError: boolean;
  placeholder: string;
}

/** One end of a range. */
export function RangeBox(props: RangeBoxProps) {
  const { value, onChange, isCurrency, hasError, placeholder } = props;
  const [isFocused, setIsFocused] = useState(false);
  // Typing '99,50' keeps that text until the box loses focus, then '$99.50' appears. An empty
  // value is excluded because `Number('')` is 0, which would be shown as an amount instead of the
  // placeholder.
  const isAmount = isCurrency && !isFocused && value !== '';
  const [typed, setTyped] = useTypedAmount(value, onChange);
  return (
    <Textbox
      value={isAmount ? formatBound(Number(value)) : typed}
      onChangeText={(text) => setTyped(readTypedAmount(text))}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      onSubmitEditing={props.onSubmit}
      inputMode="decimal"
      placeholder={placeholder}
      placeholderTextColor={color.lightForeground3}
      accessibilityLabel={placeholder}
      showError={hasError}
      errorMessage=""
      containerStyle={styles.container}
      style={[styles.box, !value && !hasError && styles.empty]}
    />
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, marginVertical: 0 },
  box: { borderRadius: 8 },
  empty: { borderColor: color.lightStroke2 },
});
