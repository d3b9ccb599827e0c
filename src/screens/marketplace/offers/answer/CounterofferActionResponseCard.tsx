/*
 * Tells the user how an answer ended, in words for their side. An unknown result shows the waiting
 * notice instead of the card, a failure shows a sentence with a contact link, and the three
 * actions show a text from the table for sellers or buyers. The result alone picks the branch;
 * nothing is loaded or kept here.
 */
import { StyleSheet, View } from 'react-native';
import { OrvPageLinks } from '../../../../config/pageLinks';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { OfferAction } from '../../../../types/offer';
import { OrvText } from '../../../../ui/orv/OrvText';
import { OrvTextWithMultipleLinks } from '../../../../ui/orv/sentences/OrvTextWithMultipleLinks';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import { WaitingForOutcome } from '../../buying/ResultText';
import type { OfferOutcome } from '../offerAnswers';
import { getAnswerHeading } from './answerTexts';

const { counteroffer } = translationKeys;
const text = (key: string) => appI18n.string(key);

/**
 * Holds translation keys, not texts, which are looked up on rendering. 'FAIL' and 'UNKNOWN' have
 * no entry, so both must be handled before the table is read.
 */
const sellerTexts: { [action in OfferAction]: string } = {
  ACCEPT: counteroffer.acceptResponse,
  DECLINE: counteroffer.declineResponse,
  COUNTER: counteroffer.counterofferResponse,
};

const buyerTexts: { [action in OfferAction]: string } = {
  ACCEPT: counteroffer.buyerAcceptResponse,
  DECLINE: counteroffer.buyerDeclineResponse,
  COUNTER: counteroffer.buyerCounterResponse,
};

/**
 * Trimmed once and used both in the sentence and as the text to link, so the two match exactly.
 * The spaces around it have to come from the neighbouring texts.
 */
const contact = text(counteroffer.errorResponseContact).trim();
const helpSentence =
  text(counteroffer.errorResponse) + contact + text(counteroffer.errorResponseEnd);

interface ResponseCardProps {
  outcome: OfferOutcome;
  isSeller: boolean;
}

/** What came of an answer, and what happens next. */
export function CounterofferActionResponseCard(props: ResponseCardProps) {
  const { isSeller } = props;
  const { result } = props.outcome;
  // Comes first because nothing can be said yet about what happens next. It also leaves only
  // results that the code below has words for.
  if (result === 'UNKNOWN') return <WaitingForOutcome />;
  const texts = isSeller ? sellerTexts : buyerTexts;
  // May be empty, and then only the text is drawn.
  const heading = getAnswerHeading(props.outcome);
  // The `status` role lets screen readers announce the result without moving the focus.
  return (
    <View style={styles.card} role="status">
      {heading ? <OrvText style={styles.heading}>{heading}</OrvText> : null}
      {result === 'FAIL' ? (
        <OrvTextWithMultipleLinks
          sentence={helpSentence}
          splitSentence={[{ text: contact, linkData: { link: OrvPageLinks.contact } }]}
          textStyles={styles.text}
        />
      ) : (
        <OrvText style={styles.text}>{text(texts[result])}</OrvText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, padding: 24 },
  heading: {
    fontSize: fontSize.xxxLarge,
    fontWeight: fontWeight.bold,
    textAlign: 'center',
    color: color.lightForeground1,
  },
  text: {
    fontSize: fontSize.normal,
    lineHeight: 20,
    textAlign: 'center',
    color: color.lightForeground1,
  },
});
