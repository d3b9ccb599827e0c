/*
 * Draws an entry that leads straight to a page, with the New badge and the current page's bar
 * where they apply. A press goes to followWideLink, which records it and picks the window.
 */
import { View } from 'react-native';
import type { NavPageItem } from '../../../config/navMenus';
import { OrvPageLinks } from '../../../config/pageLinks';
import { OrvAnchorButton } from '../../../ui/orv/OrvAnchorButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { formatTestId } from '../../../utils/testIds';
import { NewSVG } from '../badges/NewSVG';
import { checkIfNewBadgeApplies } from '../menuPages';
import { CurrentPageMark } from './CurrentPageMark';
import { followWideLink } from './followWideLink';
import { NavButtonStyles } from './NavButtonStyles';

const { fixedPrice, marketplace, vaultAbout } = OrvPageLinks;

/** All other pages get a window of their own. */
const OPENED_IN_PLACE = [fixedPrice, marketplace, vaultAbout];

export function MenuLink({ page, isCurrent }: { page: NavPageItem; isCurrent: boolean }) {
  const { title, link, param = '' } = page;
  // The window is chosen by param, not by link: an entry whose param equals fixedPrice,
  // marketplace or vaultAbout passes false and stays in this window, even on the web.
  return (
    <View style={NavButtonStyles.place}>
      <OrvAnchorButton
        testID={formatTestId(page.testId ?? '')}
        href={link || '#'}
        callBack={() => followWideLink(title, link, !OPENED_IN_PLACE.includes(param))}
        style={NavButtonStyles.control}
      >
        <OrvText style={[NavButtonStyles.title, isCurrent && NavButtonStyles.activeTitle]}>
          {title}
        </OrvText>
        {checkIfNewBadgeApplies(link) && <NewSVG />}
      </OrvAnchorButton>
      {isCurrent && <CurrentPageMark centre="41%" />}
    </View>
  );
}
