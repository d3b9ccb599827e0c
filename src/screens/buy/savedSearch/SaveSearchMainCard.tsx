/*
 * Lays out the form of the save dialog: name, search criteria and the two notification switches.
 * The form's values live with the owner, and every input reports its part through change, so the
 * card redraws from what comes back. The block for phone number and consent appears while text
 * messages are on and the user has not agreed before.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { QuorExpandableText } from '../../../ui/quor/QuorExpandableText';
import { QuorTextArea } from '../../../ui/quor/QuorTextArea';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { fontSize, fontWeight } from '../../../ui/theme/tokens';
import { NotificationSwitch } from './NotificationSwitch';
import { SmsConsent } from './SmsConsent';
import type { SaveSearchForm } from './useSavedSearch';

interface SaveSearchMainCardProps {
  form: SaveSearchForm;
  /**
   * Takes the changed fields alone. SaveSearchModal merges them into the form of its current
   * render, so fields that change together belong in one call.
   */
  change: (changes: Partial<SaveSearchForm>) => void;
  /** What is wrong with the name. */
  errorMessage: string;
  /** What is wrong with the phone number. */
  errorPhoneMessage?: string;
  /**
   * Ready to read, such as "Rookie" • Sport; the card cuts it to one line that can be expanded.
   */
  searchCriteria: string;
  /** The user has agreed to text messages before. */
  hasConsent?: boolean;
}

const { search } = translationKeys;

/** The name of a saved search, what it looks for, and how its owner is told of matches. */
export function SaveSearchMainCard(props: SaveSearchMainCardProps) {
  // hasConsent is false when not given, as it is also written into the form. Turning text messages
  // on or off resets hasAgreedToTerms to it: a user without earlier consent has to tick the box
  // again, while one who gave it can save at once and does not see SmsConsent.
  const { form, change, hasConsent = false } = props;
  const { card } = pickStyles(useWindowDimensions().width);
  return (
    <View style={[styles.card, card]}>
      <OrvText style={CommonTextStyles.body1Text}>{appI18n.string(search.getNotified)}</OrvText>
      <QuorTextArea
        label="Name"
        value={form.name}
        onChangeText={(name) => change({ name })}
        errorMessage={props.errorMessage}
        inputContainerStyle={styles.name}
      />
      <View>
        <OrvText role="heading" style={styles.heading}>
          {appI18n.string(search.searchCriteria)}
        </OrvText>
        <QuorExpandableText text={props.searchCriteria} numberOfLines={1} />
      </View>
      <View>
        <OrvText role="heading" style={styles.heading}>
          {appI18n.string(search.notificationPreferences)}
        </OrvText>
        <NotificationSwitch
          title={appI18n.string(search.dailyEmailNotifications)}
          isChecked={form.emailNotifications}
          onChange={(emailNotifications) => change({ emailNotifications })}
          hasRule
        />
        <NotificationSwitch
          title={appI18n.string(search.dailySMSNotifications)}
          isChecked={form.smsNotifications}
          onChange={(smsNotifications) =>
            change({ smsNotifications, hasAgreedToTerms: hasConsent })
          }
        />
      </View>
      {form.smsNotifications && !hasConsent && (
        <SmsConsent form={form} change={change} errorPhoneMessage={props.errorPhoneMessage} />
      )}
    </View>
  );
}

/**
 * Just the side padding depends on the window width; the rest of the card's style is fixed below.
 */
const pickStyles = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({ card: { paddingHorizontal: 45 } }),
  mobileStyle: StyleSheet.create({ card: { paddingHorizontal: 25 } }),
});

const styles = StyleSheet.create({
  card: { gap: 20, paddingVertical: 35 },
  // The field's own frame is as high as a single line.
  name: { height: 120 },
  heading: { fontSize: fontSize.xxNormal, fontWeight: fontWeight.extrabold },
});
