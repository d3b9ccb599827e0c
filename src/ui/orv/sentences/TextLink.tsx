import { anchorProps } from '../../../platform/anchors';
import { GoToURL, getWebAddress } from '../../urlOpener';
import { OrvText, type OrvTextProps } from '../OrvText';

interface TextLinkProps extends OrvTextProps {
  /** The address, for the browser and for a press without an `onPress` of its own. */
  href: string | undefined;
  /** Opens it in a window of its own. */
  target?: '_blank';
}

/** A link that runs on with the sentence around it, as a button inside a text would not. */
export function TextLink({ href, target, onPress, ...rest }: TextLinkProps) {
  const follow = onPress ?? (href ? GoToURL(href, target) : undefined);
  return <OrvText role="link" {...rest} {...anchorProps(getWebAddress(href), follow)} />;
}
