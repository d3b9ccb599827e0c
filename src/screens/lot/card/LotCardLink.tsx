import { StackActions } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { RootScreens } from '../../../config/routes';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import type { LotItemCardProps } from './LotItemCard';

interface LotCardLinkProps extends Pick<LotItemCardProps, 'slug' | 'title' | 'isFixedPrice'> {
  callBack?: () => void;
  testID: string;
  children: ReactNode;
}

/** Leads from a card to the page of its lot. */
export function LotCardLink(props: LotCardLinkProps) {
  const { slug, title, isFixedPrice, callBack, testID, children } = props;
  const screen = isFixedPrice ? RootScreens.fixedPriceItem : RootScreens.item;
  const params = { id: slug };
  return (
    <OrvAnchorButton
      app={{ to: { screen, params }, action: StackActions.push(screen, params) }}
      callBack={callBack}
      disabled={!slug}
      accessibilityLabel={title}
      testID={testID}
    >
      {children}
    </OrvAnchorButton>
  );
}
