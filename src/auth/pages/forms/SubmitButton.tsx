import { View } from 'react-native';
import { OrvButton, type OrvButtonProps } from '../../../ui/orv/OrvButton';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { authPageStyles } from '../frame/authPageStyles';

/** The one button of a sign-in form: "Continue", unless it is given a title. */
export function SubmitButton({ title, ...rest }: OrvButtonProps) {
  return (
    <View style={authPageStyles.buttonContainer}>
      <OrvButton
        title={title ?? authI18n.string(translationKeys.buttons.buttonKeys.continue)}
        pallet="black"
        styles={authPageStyles.button}
        textStyles={CommonTextStyles.body1StrongText}
        {...rest}
      />
    </View>
  );
}
