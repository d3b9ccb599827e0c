/*
 * Lays out the page for private sales: a banner, the showcase pieces in rows with a paragraph
 * above each of the first rows, and a button to the marketplace. The window's width decides both
 * the size of the banner and how many pieces fit in a row. As the width comes from a hook, the
 * page is arranged anew when the window changes size.
 */
import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { env } from '../../../config/env';
import { OrvPageLinks } from '../../../config/pageLinks';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { OrvText } from '../../../ui/orv/OrvText';
import { SellButtonStyles } from '../../../ui/orv/SellButtonStyles';
import { color, fontSize } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';
import { useDocumentHead } from '../useDocumentHead';
import { ItemRow } from './ItemRow';
import { showcasePieces } from './privateSalesItems';

/**
 * The ratio is height by width, so a banner 360 wide is about 44 high.
 */
const BANNER = {
  uri: `${env.cloudFrontURL}/assets/images/private-sales/banner.png`,
  ratio: 412 / 3340,
};
const WIDEST_BANNER = 3340 / 7;
/**
 * Caps the width used to count pieces and also the width of the drawn column, so that the count
 * fits the room there is.
 */
const COLUMN = 1024;
/** The room that each piece takes in a row. */
const SLOT = 320;

/**
 * Matched to the rows by index: the first stands above the first row, and rows after the third
 * have none.
 */
const paragraphs = [
  'Velmor is one of the leading houses for private sales of trading cards, comics, and memorabilia. Over the years, our team has placed more than two thousand pieces with new owners, many of them for prices that no auction had reached before.',
  'A private sale spares you the wait for the right auction, and the competition with other bidders. Sellers know the price before they agree to anything, and whatever they offer never shows up in public as unsold. Both sides remain anonymous if they like.',
  'Are you looking for a piece that nobody offers, or would you like to part with one quietly? Our experts know who owns what, and who has been looking for it for years. Talk to us, and we will find the right person for you.',
];

/** The pieces in rows. There is always room for one, however narrow the window. */
function arrangePieces(width: number) {
  // A window of 1400 counts as 1024 and gives 3 pieces, one of 700 gives 2. At 300 the division
  // gives 0, which is raised to 1, since a row of none would make the count below a division by
  // zero.
  const inRow = Math.max(Math.floor(Math.min(width, COLUMN) / SLOT), 1);
  const count = Math.ceil(showcasePieces.length / inRow);
  // The last row may be shorter: seven pieces in rows of three would give 3, 3 and 1. Rounding the
  // count up is what keeps that remainder.
  return Array.from({ length: count }, (_, row) =>
    showcasePieces.slice(row * inRow, (row + 1) * inRow),
  );
}

/** Shows what the house sells without an auction. */
export function PrivateSales() {
  useDocumentHead({ title: 'Private Sales | Velmor', description: 'Velmor Private Sales' });
  const { width } = useWindowDimensions();
  const bannerWidth = Math.min(WIDEST_BANNER, width, COLUMN);
  // Rows are keyed by the title of their first piece, so no two rows may start with the same
  // title. GoToURL is called while drawing and returns the function that runs on the press.
  return (
    <View style={styles.page}>
      <View style={styles.column}>
        <OrvImage
          src={BANNER.uri}
          alt="Private Sales"
          style={{ width: bannerWidth, height: bannerWidth * BANNER.ratio, alignSelf: 'center' }}
        />
        {arrangePieces(width).map((items, row) => (
          <Fragment key={items[0]?.title}>
            {paragraphs[row] && (
              <>
                <OrvText style={styles.paragraph}>{paragraphs[row]}</OrvText>
                <OrvDivider />
              </>
            )}
            <ItemRow items={items} />
          </Fragment>
        ))}
      </View>
      <OrvButton
        pallet="black"
        title="Browse All"
        onPress={GoToURL(OrvPageLinks.marketplace)}
        styles={[SellButtonStyles.sellButtonStyle, styles.button]}
        textStyles={SellButtonStyles.sellButtonTextStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 24, gap: 24 },
  column: { width: '100%', maxWidth: COLUMN, alignSelf: 'center' },
  paragraph: {
    marginTop: 16,
    padding: 20,
    backgroundColor: color.lightBackground3,
    fontSize: fontSize.xxNormal,
    lineHeight: 24,
    textAlign: 'center',
  },
  button: { width: 150, alignSelf: 'center' },
});
