import { anchorProps } from '../../../platform/anchors';
import { getWebAddress } from '../../urlOpener';
import { OrvText, type OrvTextProps } from '../OrvText';

interface TextLinkProps extends OrvTextProps {
  /** The address that a press leads to, for the browser; the press itself is the app's. */
  href: string | undefined;
}

/** A link that runs on with the sentence around it, as a button inside a text would not. */
export function TextLink({ href, onPress, ...rest }: TextLinkProps) {
  return <OrvText role="link" {...rest} {...anchorProps(getWebAddress(href), onPress)} />;
}
