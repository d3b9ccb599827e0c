/*
 * Wraps its children in a button that opens the page of a lot, at an address built from the slug
 * and the kind of sale.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import { lotLink } from '../lotLink';
import type { LotItemCardProps } from './LotItemCard';

interface LotCardLinkProps extends Pick<LotItemCardProps, 'slug' | 'title' | 'isFixedPrice'> {
  callBack?: () => void;
  testID: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Leads from a card to the page of its lot. */
export function LotCardLink(props: LotCardLinkProps) {
  // Callers spread all their card props into this component, so just the named ones are picked and
  // passed on. Without a slug there is no page to lead to, and the button is disabled.
  const { slug, title, isFixedPrice, callBack, testID, style, children } = props;
  return (
    <OrvAnchorButton
      app={lotLink(slug, isFixedPrice)}
      callBack={callBack}
      disabled={!slug}
      accessibilityLabel={title}
      testID={testID}
      style={style}
    >
      {children}
    </OrvAnchorButton>
  );
}
