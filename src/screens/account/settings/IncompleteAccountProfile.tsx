/*
 * Shows a card that calls the buyer profile complete or lists what it lacks. Four checks on the
 * user, the address and the cards yield the texts of the missing items, and an empty list means
 * complete. That one result picks the icon, the colours, the wording and whether a list follows.
 * The card can't tell missing data from data still loading, so it should be rendered only once the
 * data is there.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { SavedCard, ShippingAddress } from '../../../types/account';
import type { SessionUser } from '../../../types/user';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { hasFullName, hasPhoneNumber } from '../../../utils/eligibility';

interface IncompleteAccountProfileProps {
  userInfoData: SessionUser | null;
  /**
   * Left out, it counts as no cards, and a payment method is listed as missing.
   */
  userCards?: readonly SavedCard[];
  shippingDetails?: Partial<ShippingAddress>;
}

const keys = translationKeys.Account.userProfilePage.userProfilePageKeys;

/**
 * Of the four possible items, three fill the first column and the fourth starts the second.
 */
const MOST_IN_COLUMN = 3;

/** What the user still has to fill in before they can bid. */
function getMissingItems(props: IncompleteAccountProfileProps): string[] {
  // The defaults replace undefined but not null, on which Object.keys would throw.
  const { userInfoData, userCards = [], shippingDetails = {} } = props;
  // The order here is the order on the card. An address counts as present as soon as the object
  // has a key, whatever its value; {} counts as missing.
  const items: [key: string, isThere: boolean][] = [
    [keys.firstLastName, hasFullName(userInfoData)],
    [keys.phoneNumber, hasPhoneNumber(userInfoData)],
    [keys.shippingAddress, Object.keys(shippingDetails).length > 0],
    [keys.paymentMethod, userCards.length > 0],
  ];
  // Keeps the pairs whose check failed: a user with a name and a card, but no phone number or
  // address, gets those two texts in that order.
  return items.filter(([, isThere]) => !isThere).map(([key]) => appI18n.string(key));
}

/** Tells whether the profile holds what bidding needs, and otherwise what is missing. */
export function IncompleteAccountProfile(props: IncompleteAccountProfileProps) {
  const missing = getMissingItems(props);
  const isComplete = missing.length === 0;
  // Shared by icon and title so that they match. The text takes the whole object as a style, the
  // icon just the colour.
  const tint = { color: isComplete ? color.primary500 : color.lightWarning1 };
  // With two items missing this gives [2 items, none], with four [3 items, 1 item]. The empty
  // column is still rendered, and as both have flex 1, the first keeps half the width either way.
  const columns = [missing.slice(0, MOST_IN_COLUMN), missing.slice(MOST_IN_COLUMN)];
  return (
    <View style={[styles.card, isComplete ? styles.complete : styles.incomplete]}>
      <OrvIcomoonIcon
        name={isComplete ? 'Checkmark-Starburst' : 'Alert-1'}
        size={24}
        color={tint.color}
      />
      <View style={styles.body}>
        <OrvText style={[styles.title, tint]}>
          {`${appI18n.string(keys.buyerProfile)}: `}
          <OrvText style={styles.state}>
            {appI18n.string(isComplete ? keys.complete : keys.incomplete)}
          </OrvText>
        </OrvText>
        {isComplete ? null : (
          <>
            <OrvText style={styles.text}>{`${appI18n.string(keys.followingInformation)}:`}</OrvText>
            <View style={styles.columns}>
              {columns.map((items, index) => (
                <View key={index} style={styles.column}>
                  {items.map((item) => (
                    <OrvText key={item} style={styles.text}>{`•  ${item}`}</OrvText>
                  ))}
                </View>
              ))}
            </View>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 16, borderRadius: 12 },
  complete: { backgroundColor: color.primary25 },
  incomplete: { backgroundColor: color.lightWarning3 },
  body: { flex: 1, justifyContent: 'center', gap: 4 },
  title: { fontSize: fontSize.xNormal },
  state: { fontWeight: fontWeight.medium },
  text: { fontSize: fontSize.normal, color: color.lightForeground1 },
  columns: { flexDirection: 'row' },
  column: { flex: 1 },
});
