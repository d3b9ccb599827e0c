/*
 * Renders a heading and passes it to `focusOnNewPage` once, after mounting. The caller's props
 * come last, so a `style` among them replaces the default one.
 */
import { useEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { focusOnNewPage } from '../../../platform/focus';
import { OrvText, type OrvTextProps } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';

export function FormTitle(props: OrvTextProps) {
  const title = useRef<Text>(null);
  useEffect(() => focusOnNewPage(title.current), []);
  return <OrvText ref={title} role="heading" style={CommonTextStyles.display5Text} {...props} />;
}
