import { appI18n, translationKeys } from '../i18n/i18n';

const { bidErrorMessages } = translationKeys.singleLot.bid.bidKeys.error;

function prompt(headingKey: string, subHeadingKey: string, buttonKey: string) {
  return {
    heading: appI18n.string(headingKey),
    subHeading: appI18n.string(subHeadingKey),
    buttonTitle: appI18n.string(buttonKey),
  };
}

/**
 * Prompts that stand between a user and a lot. Those whose button says "Sign In" lead to sign-in,
 * the others to the account pages.
 */
export const LotActionModalData = {
  noLogin: prompt(
    bidErrorMessages.noLoginBidHeading,
    bidErrorMessages.noLoginBidSubheading,
    translationKeys.singleLot.signIn,
  ),
  watchlist: prompt(
    bidErrorMessages.noLoginWatchlistHeading,
    bidErrorMessages.noLoginWatchlistSubheading,
    translationKeys.singleLot.signIn,
  ),
  incompleteProfile: prompt(
    bidErrorMessages.incompleteProfileHeading,
    bidErrorMessages.incompleteProfileSubheading,
    translationKeys.buttons.buttonKeys.completeProfile,
  ),
};
