/*
 * Draws the underlined heading that opens a section of the settings, with room for one edit button
 * at its end.
 */
import { StyleSheet, View } from 'react-native';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';

interface AccountInfoHeaderProps {
  title: string;
  /** Both or neither. */
  buttonTitle?: string;
  /**
   * The button needs this and a non-empty buttonTitle. With just one of them the heading stands
   * alone.
   */
  onEdit?: () => void;
  /**
   * Left out, it counts as false, so the icon shows unless a caller hides it.
   */
  isIconHidden?: boolean;
}

/** The heading of a section of the settings, with a button that changes what stands there. */
export function AccountInfoHeader(props: AccountInfoHeaderProps) {
  const { title, buttonTitle, onEdit, isIconHidden } = props;
  return (
    <View style={styles.row}>
      <OrvText role="heading" style={styles.title}>
        {title}
      </OrvText>
      {buttonTitle && onEdit ? (
        <OrvButton
          pallet="edit"
          title={buttonTitle}
          accessibilityLabel={buttonTitle}
          onPress={onEdit}
          showIcon={!isIconHidden}
          styles={styles.button}
          testID="edit-profile-info"
        />
      ) : null}
    </View>
  );
}

/**
 * A button that doesn't fit beside the title moves to a second line, since the row may wrap. The
 * minimum height keeps a heading without a button from being lower than 52.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
    minHeight: 52,
    marginTop: 24,
    marginBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  title: { ...CommonTextStyles.subtitle1Text, flexShrink: 1, color: color.lightForeground1 },
  button: { width: 'auto', paddingHorizontal: 16 },
});
