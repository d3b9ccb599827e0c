/*
 * Renders the description of a movement, with the lot's title as a link where there is enough to
 * build one. Without a title, slug, description or auction id it falls back to plain text in the
 * same style.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import type { BalanceTransaction } from '../../../types/account';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTextWithMultipleLinks } from '../../../ui/orv/sentences/OrvTextWithMultipleLinks';
import { MARKETPLACE_AUCTION_ID } from '../../../utils/search/lotLists';

interface TransactionDescriptionProps {
  transaction: BalanceTransaction;
  textStyles: StyleProp<TextStyle>;
}

/** What happened. The title of the lot that it was about leads to that lot. */
export function TransactionDescription(props: TransactionDescriptionProps) {
  const { description, auctionId, lotData } = props.transaction;
  const { title, slug } = lotData;
  if (!title || !slug || !description || !auctionId) {
    return <OrvText style={props.textStyles}>{description}</OrvText>;
  }
  const { fixedPriceItem, item } = OrvPageLinks;
  // Lots of the marketplace have a page of their own kind, although they carry an auction id like
  // the others.
  const page = auctionId === MARKETPLACE_AUCTION_ID ? fixedPriceItem : item;
  // "Sale of Vase" with the title "Vase" keeps its sentence, while "Sale" becomes "Sale " so that
  // the appended title doesn't stick to it. The slug is encoded so that a slash in it can't split
  // the path.
  return (
    <OrvTextWithMultipleLinks
      // A title that it doesn't mention follows it.
      sentence={description.includes(title) ? description : `${description} `}
      splitSentence={[{ text: title, linkData: { link: `${page}/${encodeURIComponent(slug)}` } }]}
      textStyles={props.textStyles}
    />
  );
}
