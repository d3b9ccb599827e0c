import { OrvPageLinks } from '../../../config/pageLinks';
import type { userAgreement } from '../../../i18n/en/legal/agreement/userAgreement';
import { bold, link, ordered, paragraph, runs, section, spaced, titled } from './policy';
import { numbered } from './texts';

type Texts = Record<keyof typeof userAgreement.userAgreementKeys, string>;

/** The longest section of the user agreement: a list of sections of its own. */
export function describeConditionsOfSale(t: Texts) {
  const all = (stem: string, last: number, first = 1) => numbered(t, stem, first, last);
  const guarantee = 'limitedGuaranteeAndLotInformationListItem';
  return section(
    t.conditionsOfSale,
    paragraph(t.conditionsOfSaleIntro),
    ordered(
      section(t.registration, paragraph(t.registrationListItem1Part1)),
      section(t.bidding, ordered(...all('biddingListItem', 2))),
      section(t.biddingAndOffers, ordered(...all('biddingAndOffersListItem', 10))),
      section(
        t.limitedGuaranteeAndLotInformation,
        ordered(
          ...all(guarantee, 3),
          runs(
            t.limitedGuaranteeAndLotInformationListItem4Part1,
            bold(t.limitedGuaranteeAndLotInformationListItem4Part2),
          ),
          ...all(guarantee, 6, 5),
          section(
            t.limitedGuaranteeAndLotInformationListItem7,
            ordered(...all(`${guarantee}7SubListItem`, 4)),
          ),
          titled(
            [bold(t.disclaimerOfWarrantiesTitlePart1), t.disclaimerOfWarrantiesTitlePart2],
            paragraph(spaced(t.disclaimerOfWarrantiesText)),
          ),
        ),
      ),
      section(t.winningBiddersObligations, ordered(t.winningBiddersObligationsListItem)),
      section(
        t.payment,
        ordered(
          ...all('paymentListItem', 2),
          section(t.paymentListItem3, ordered(...all('paymentListItem3SubListItem', 2))),
          t.paymentListItem4,
          section(t.paymentListItem5, ordered(...all('paymentListItem5SubListItem', 9))),
          t.paymentListItem6,
        ),
      ),
      section(t.taxes, ordered(...all('taxesListItem', 3))),
      section(t.titleAndRecordOfSale, ordered(...all('titleAndRecordOfSaleListItem', 2))),
      section(
        t.shippingAndCollectionOfProperty,
        ordered(
          ...all('shippingAndCollectionOfPropertyListItem', 3),
          runs(
            t.shippingAndCollectionOfPropertyListItem4Part1,
            link(t.shippingAndCollectionOfPropertyListItem4Link, OrvPageLinks.tarrowVaultTerms),
            t.shippingAndCollectionOfPropertyListItem4Part2,
          ),
          t.shippingAndCollectionOfPropertyListItem5,
        ),
      ),
      section(
        t.makeAnOfferForPrivateSalesTerm,
        paragraph(t.makeAnOfferForPrivateSalesTermListItem1),
      ),
    ),
  );
}
