import { LogBox } from 'react-native';
import { env } from '../../config/env';
import { formatTestId } from '../../utils/testIds';

// Log notices would cover the controls that UI automation presses.
if (env.name === 'TEST') LogBox.ignoreAllLogs();

/** The properties by which UI automation finds a control, to be spread onto a native view. */
export function generateTestID(id: string) {
  const testID = formatTestId(id);
  return { testID, accessibilityLabel: testID, accessible: true };
}

export function generateTabTestID(id: string) {
  return { tabBarTestID: id, tabBarAccessibilityLabel: id };
}
