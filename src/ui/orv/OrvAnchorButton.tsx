import { getWebAddress } from '../urlOpener';
import { LinkButton } from './LinkButton';
import { OrvTouchableOpacity, type OrvTouchableOpacityProps } from './OrvTouchableOpacity';
import type { InAppLink } from './useInAppLink';

export interface OrvAnchorButtonProps extends Omit<OrvTouchableOpacityProps, 'onPress'> {
  /** The page's address on the web site. A plain press doesn't open it: `callBack` does. */
  href?: string;
  hrefAttrs?: { target?: string; download?: string; rel?: string };
  app?: InAppLink;
  callBack?: () => void;
  opacity?: number;
}

/** A link that runs `callBack` and then follows the in-app link, as far as they are given. */
export function OrvAnchorButton({
  href,
  hrefAttrs,
  app,
  callBack,
  opacity = 1,
  role = 'link',
  style,
  ...rest
}: OrvAnchorButtonProps) {
  if (app) {
    const { accessibilityLabel, testID, disabled, children } = rest;
    const shown = { accessibilityLabel, testID, disabled, children };
    return <LinkButton {...app} {...shown} callBack={callBack} style={style} />;
  }
  return (
    <OrvTouchableOpacity
      {...rest}
      role={role}
      href={getWebAddress(href)}
      onPress={() => callBack?.()}
      style={[{ opacity }, style]}
    />
  );
}
