/*
 * Gives both search bars one text input with the same wording, look and keyboard settings. The
 * text and its events stay with the caller.
 */
import type { ComponentProps, Ref } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { color, fontFamily, fontSize } from '../../../ui/theme/tokens';

interface SearchFieldProps extends ComponentProps<typeof TextInput> {
  /**
   * Travels in rest to the TextInput, so that WideSearchBar can focus the field.
   */
  ref?: Ref<TextInput>;
}

/** The bare text field of a search; its host draws the frame. */
export function SearchField({ style, ...rest }: SearchFieldProps) {
  const placeholder = appI18n.string(translationKeys.search.placeholder);
  // Since rest follows the defaults, a caller can replace them; style is merged instead, the
  // caller's values winning.
  return (
    <TextInput
      placeholder={placeholder}
      placeholderTextColor={color.lightForeground3}
      accessibilityLabel={placeholder}
      returnKeyType="search"
      autoCorrect={false}
      autoComplete="off"
      {...rest}
      style={[styles.field, style]}
    />
  );
}

/**
 * A zero minimum width lets the field shrink beside its buttons; the zero outline hides a
 * browser's focus ring.
 */
const styles = StyleSheet.create({
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    color: color.lightForeground1,
    fontFamily: fontFamily.AktivGrotesk,
    fontSize: fontSize.xNormal,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
