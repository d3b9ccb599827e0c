import type { GestureResponderEvent } from 'react-native';
import { OrvText, type OrvTextProps } from '../OrvText';

interface TextLinkProps extends OrvTextProps {
  onPress: (event: GestureResponderEvent) => void;
}

/** A link that runs on with the sentence around it, as a button inside a text would not. */
export function TextLink({ onPress, ...rest }: TextLinkProps) {
  // Browsers give the keyboard to a text only if told so.
  const keyboard = {
    tabIndex: 0,
    onKeyDown: (event: GestureResponderEvent & { key?: string }) => {
      if (event.key === 'Enter') onPress(event);
    },
  };
  return <OrvText role="link" onPress={onPress} {...keyboard} {...rest} />;
}
