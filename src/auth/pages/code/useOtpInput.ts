import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { focusField } from '../../../platform/focus';
import type { OtpInputProps } from '../OneTimeCodeInput';

/** The entered text of a code input, and everything that changes it. */
export function useOtpInput(props: OtpInputProps) {
  const { numberOfDigits = 6, type = 'numeric', disabled, blurOnFilled } = props;
  const { onTextChange, onFilled } = props;
  const input = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);

  // Codes are pasted with blanks around or inside them, so these go before the text is cut.
  const toCode = (typed: string) =>
    typed.replace(type === 'numeric' ? /\D/g : /\s/g, '').slice(0, numberOfDigits);

  const handleTextChange = (typed: string) => {
    const code = toCode(typed);
    if (disabled || code === text) return;
    setText(code);
    onTextChange?.(code);
    if (code.length < numberOfDigits) return;
    if (blurOnFilled) input.current?.blur();
    onFilled?.(code);
  };

  const focus = () => focusField(input.current);

  return {
    input,
    text,
    isFocused,
    focusedInputIndex: text.length,
    handleTextChange,
    handlePress: focus,
    handleFocus: () => setIsFocused(true),
    handleBlur: () => setIsFocused(false),
    focus,
    clear: () => setText(''),
    setTextWithRef: (value: string) => setText(toCode(value)),
  };
}
