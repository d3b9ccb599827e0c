/*
 * Draws the top of the bulk bid page before and after placing, with a shared layout of title,
 * captioned amounts and buttons. Each of the two exported headers turns its own data into captions
 * and sums and passes its buttons as children. Before placing, the handlers decide whether the
 * buttons are active; afterwards the counts and sums come from the result. The layout follows the
 * window's width, while the buttons look the same at any width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { BulkBidResult, PlacedBulkBid } from '../../../types/bid';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { convertNumberToCurrency } from '../../../utils/money/currency';

interface HeaderProps {
  title: string;
  /**
   * Puts a check mark before the title.
   */
  hasCheck?: boolean;
  /** Amounts by their captions. */
  amounts: [caption: string, amount: number][];
  children: ReactNode;
}

const texts = translationKeys.bulkBid;
const ids = OrvDataTextId.bulkBid;

function Header({ title, hasCheck, amounts, children }: HeaderProps) {
  // Read while rendering, so the layout changes along when the window is resized or turned.
  const styles = pickStyles(useWindowDimensions().width);
  return (
    <View style={styles.header}>
      <View style={styles.facts}>
        <View style={styles.row}>
          {hasCheck && (
            <OrvIcomoonIcon name="Checkmark-Circle-1" size={24} color={color.lightSuccess2} />
          )}
          <OrvText role="heading" style={CommonTextStyles.display5Text}>
            {title}
          </OrvText>
        </View>
        <View style={styles.row}>
          {amounts.map(([caption, amount]) => (
            <View key={caption} style={styles.amount}>
              <OrvText style={CommonTextStyles.subtitle1Text}>
                {convertNumberToCurrency(amount)}
              </OrvText>
              <OrvText style={CommonTextStyles.body3Text}>{caption}</OrvText>
            </View>
          ))}
        </View>
      </View>
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

interface ConfirmHeaderProps {
  /** What the pending bids can cost, with the buyer's premium. */
  total: number;
  /** Missing while there is nothing to place, or not enough bidding power. */
  onPlace?: () => void;
  /**
   * Missing when the queue is empty.
   */
  onRemoveAll?: () => void;
}

export function ConfirmHeader({ total, onPlace, onRemoveAll }: ConfirmHeaderProps) {
  // A missing handler also switches the button to the disabled look, so that looks and behaviour
  // can't drift apart.
  return (
    <Header
      title={appI18n.string(texts.confirmBids)}
      amounts={[[appI18n.string(texts.totalWithBuyersPremium), total]]}
    >
      <OrvButton
        title={appI18n.string(texts.placeBids)}
        pallet={onPlace ? 'black' : 'disable'}
        onPress={onPlace}
        styles={buttonStyles.button}
        testID={ids.placeBidsButton}
      />
      <OrvButton
        title={appI18n.string(texts.removeAllBids)}
        pallet={onRemoveAll ? 'white' : 'disable'}
        onPress={onRemoveAll}
        styles={buttonStyles.button}
        testID={ids.removeAllBidsButton}
      />
    </Header>
  );
}

/**
 * Adds up the bare bids without the buyer's premium, unlike the total shown before placing. An
 * empty group gives 0.
 */
const sumOf = (bids: PlacedBulkBid[]) => bids.reduce((sum, { bidAmount }) => sum + bidAmount, 0);

/**
 * Takes just two groups of the result, so bids that were refused as invalid appear in neither
 * count. If all were refused, the check mark is left out and both sums are 0.
 */
export function PlacedHeader({ result: { outbid, winning } }: { result: BulkBidResult }) {
  // The singular is for exactly one, so none reads as plural. A winning bid of 100 and an outbid
  // one of 250 give "1 Winning Bid" over $100 and, before it, "1 Outbid" over $250.
  const won = appI18n.string(winning.length === 1 ? texts.winningBid : texts.winningBids);
  return (
    <Header
      title={appI18n.string(texts.bidsPlaced)}
      hasCheck={outbid.length + winning.length > 0}
      amounts={[
        [`${outbid.length} ${appI18n.string(texts.outbid)}`, sumOf(outbid)],
        [`${winning.length} ${won}`, sumOf(winning)],
      ]}
    >
      <OrvButton
        isLink
        link={OrvPageLinks.accountBidding}
        app={{ to: OrvPageLinks.accountBidding }}
        title={appI18n.string(texts.manageBidding)}
        styles={buttonStyles.button}
        testID={ids.manageBiddingButton}
      />
    </Header>
  );
}

/**
 * Growing from a minimum of 160 lets the buttons share a row, and go below each other where the
 * narrow layout wraps them.
 */
const buttonStyles = StyleSheet.create({
  button: { width: 'auto', minWidth: 160, flexGrow: 1, marginVertical: 0, borderRadius: 8 },
});

/**
 * `mobileStyle` names just what changes in a narrow window: the header becomes a column and its
 * buttons may wrap.
 */
const pickStyles = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 16,
    },
    facts: { gap: 12 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    amount: { marginRight: 24 },
    buttons: { flexDirection: 'row', gap: 12 },
  }),
  mobileStyle: StyleSheet.create({
    header: { flexDirection: 'column', alignItems: 'stretch' },
    buttons: { flexWrap: 'wrap' },
  }),
});
