import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { TextLink } from '../../../ui/orv/sentences/TextLink';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { GoToURL } from '../../../ui/urlOpener';
import { authPageStyles } from './authPageStyles';

export type NoticePart = string | { text: string; address: string; testID: string };

/** Small print whose links open beside the sign-in page. */
export function NoticeWithLinks({ parts }: { parts: readonly NoticePart[] }) {
  return (
    <View style={[authPageStyles.agreementSection, authPageStyles.spacerSm]}>
      {parts.map((part) =>
        typeof part === 'string' ? (
          <OrvText key={part} style={styles.text}>
            {part}
          </OrvText>
        ) : (
          <TextLink
            key={part.testID}
            testID={part.testID}
            onPress={GoToURL(part.address, '_blank')}
            style={[styles.text, CommonTextStyles.underlineText]}
          >
            {part.text}
          </TextLink>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ text: CommonTextStyles.body4Text });
