import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useNavigateToSignIn } from '../../../auth/session/navigation/useNavigateToSignIn';
import { completePendingSignIn } from '../../../platform/signInWindow';
import { OrvButton } from '../OrvButton';

interface OrvAppLoginButtonProps {
  title?: string;
  buttonStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  /** Called at the press, before the screen changes. */
  onSuccess?: () => void;
  /** Never called, as is `setIsLoading`. */
  onFailure?: () => void;
  setIsLoading?: (isLoading: boolean) => void;
}

completePendingSignIn();

/** The button that leads to the sign-in screen. */
export function OrvAppLoginButton(props: OrvAppLoginButtonProps) {
  const { title, buttonStyles, textStyles, onSuccess } = props;
  const navigateToSignIn = useNavigateToSignIn();
  return (
    <OrvButton
      title={title}
      styles={buttonStyles}
      textStyles={textStyles}
      testID="signin-signup-button"
      isLoading={false}
      onPress={() => {
        onSuccess?.();
        navigateToSignIn();
      }}
    />
  );
}

export default OrvAppLoginButton;
