/*
 * Draws one centred line of small text from the version and the build number that the device
 * module reports, such as `Version: 1.2.3 | Build: 45`. Both are read at each render, and nothing
 * is kept here.
 */
import { StyleSheet } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { getBuildNumber, getVersion } from '../../../platform/device';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';

/** Says which version of the app this is, for people who ask for help. */
export function VersionLine() {
  return (
    <OrvText
      testID={OrvDataTextId.homePage.versionText}
      style={[CommonTextStyles.caption3Text, styles.line]}
    >
      {`Version: ${getVersion()} | Build: ${getBuildNumber()}`}
    </OrvText>
  );
}

const styles = StyleSheet.create({
  line: {
    color: color.darkForeground2,
    backgroundColor: color.tarrowBlack,
    textAlign: 'center',
    paddingBottom: 16,
  },
});
