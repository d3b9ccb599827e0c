/*
 * Lays out one offer with its price, its time left, the listed price and the buttons that answer
 * it. The card holds no state: `draft` says which answer is chosen and what amount is typed,
 * presses and typing go out through chooseAction and changeAmount, and the card is drawn again
 * from the new draft. Choosing COUNTER puts an amount field where the notes were. An offer without
 * a price gets a status bar in place of the price, and fewer answers can be chosen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { Offer, OfferAction } from '../../../../types/offer';
import { AmountField } from '../../../../ui/forms/AmountField';
import { OrvText } from '../../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import { formatPrice } from '../../../../utils/money/offerAmount';
import { OfferTimeLeft } from '../OfferTimeLeft';
import type { Choice } from '../useResponse';
import { AnswerButtons } from './AnswerButtons';
import { CounterofferStatusBar } from './CounterofferStatusBar';

/**
 * Callers may work with a narrower kind of offer, while the card itself asks for no more than a
 * plain Offer.
 */
export interface ActionCardProps<AnyOffer extends Offer> extends Choice {
  offer: AnyOffer;
}

interface OfferActionCardProps extends ActionCardProps<Offer> {
  /** What limits the answers. */
  notice?: ReactNode;
  facts?: ReactNode;
  /**
   * Counts only while the offer has a price; without one COUNTER is disabled anyway.
   */
  isCounterDisabled?: boolean;
  /** What the user should know, unless an amount is asked for. */
  notes: ReactNode;
}

const { Account, counteroffer } = translationKeys;
const { expiresIn, listedAt } = Account.userOffer;
/**
 * Disabled while the price is unknown, which leaves DECLINE as the one possible answer. This list
 * wins over isCounterDisabled: without a price both are off, with a price of 600 and
 * isCounterDisabled only COUNTER is, and with neither limit nothing is.
 */
const needPrice: OfferAction[] = ['ACCEPT', 'COUNTER'];

/** Where an offer is accepted, declined or countered. */
export function OfferActionCard(props: OfferActionCardProps) {
  const { offer, draft, chooseAction, changeAmount, notice, isCounterDisabled } = props;
  // Both prices are compared with undefined further down, so a price of 0 is still drawn as a
  // price.
  const { offerPrice, lotPrice, createdAt } = offer;
  // Used twice: as the placeholder, and as the accessible name that remains when typing has
  // replaced the placeholder.
  const label = appI18n.string(counteroffer.enterCounteroffer);
  return (
    <View style={styles.card}>
      {notice}
      {offerPrice === undefined ? (
        <CounterofferStatusBar
          statusMessage={appI18n.string(counteroffer.priceUnknown)}
          statusMessageBody={appI18n.string(counteroffer.priceUnknownHelper)}
        />
      ) : (
        <OrvText style={styles.price}>{formatPrice(offerPrice)}</OrvText>
      )}
      <View style={styles.line}>
        {createdAt ? (
          <OrvText style={styles.text}>
            {`${appI18n.string(expiresIn)} `}
            <OfferTimeLeft createdAt={createdAt} />
          </OrvText>
        ) : null}
        {lotPrice === undefined ? null : (
          <OrvText style={styles.text}>
            {`${appI18n.string(listedAt)} ${formatPrice(lotPrice)}`}
          </OrvText>
        )}
      </View>
      {props.facts}
      <AnswerButtons
        selected={draft.action}
        onSelect={chooseAction}
        disabled={offerPrice === undefined ? needPrice : isCounterDisabled ? ['COUNTER'] : []}
      />
      {draft.action === 'COUNTER' ? (
        <AmountField
          placeholder={label}
          aria-label={label}
          amount={draft.amount}
          onChangeAmount={changeAmount}
          helperText={appI18n.string(counteroffer.offerIsRequired)}
          errorMessage={draft.error}
          inputMode="decimal"
        />
      ) : (
        props.notes
      )}
    </View>
  );
}

/**
 * `line` wraps, so in a narrow card the listed price moves below the time left.
 */
const styles = StyleSheet.create({
  card: { gap: 16, padding: 16 },
  price: {
    fontSize: fontSize.huge,
    fontWeight: fontWeight.bold,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: color.lightForeground1,
  },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 24 },
  text: { fontSize: fontSize.normal, lineHeight: 20, color: color.lightForeground3 },
});
