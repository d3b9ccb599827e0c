import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { type RefObject, useEffect } from 'react';
import type { TextInput } from 'react-native';

interface Header extends Pick<NativeStackHeaderProps, 'navigation' | 'route'> {
  field: RefObject<TextInput | null>;
}

/** Whether the screen is to open with the cursor in its search field. */
export function readOpenSearchBar(route?: { params?: object }): unknown {
  return (route?.params as { openSearchBar?: unknown } | undefined)?.openSearchBar;
}

/**
 * Puts the cursor into the search field when the screen is opened for that, by its parameter
 * `openSearchBar`. It counts once: the next visit doesn't bring up the keyboard.
 */
export function useOpenSearchBar({ navigation, route, field }: Header): void {
  const openSearchBar = readOpenSearchBar(route);
  useEffect(() => {
    if (!openSearchBar) return;
    const open = () => {
      field.current?.focus();
      navigation.setParams({ openSearchBar: undefined });
    };
    if (!navigation.isFocused()) return navigation.addListener('focus', open);
    open();
  }, [openSearchBar, navigation, field]);
}
