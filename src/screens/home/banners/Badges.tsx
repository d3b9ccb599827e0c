/*
 * Draws the badges that aren't blank under an optional title and passes presses on to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { checkForEmptyString } from '../../../utils/validation';
import { SingleBadge } from '../../buy/badges/SingleBadge';

interface BadgesProps {
  /**
   * Without it, or if it is empty, the row stands alone, with no colon.
   */
  title?: string;
  /**
   * The texts serve as React keys, so they must differ from each other.
   */
  badges: string[];
  /**
   * Gets the text as it is in `badges`, without the hash sign.
   */
  onClick: (badge: string) => void;
}

/** A row of hash tags that can be pressed. */
export function Badges({ title, badges, onClick }: BadgesProps) {
  return (
    <View style={styles.badges}>
      {title ? <OrvText style={CommonTextStyles.body2StrongText}>{title}:</OrvText> : null}
      <View style={styles.row}>
        {badges
          .filter((badge) => !checkForEmptyString(badge))
          .map((badge) => (
            <SingleBadge key={`badge-${badge}`} pallet="WITHHASH" title={badge} onClick={onClick} />
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  badges: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
