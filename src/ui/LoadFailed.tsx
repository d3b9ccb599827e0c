import { onlineManager } from '@tanstack/react-query';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { appI18n, translationKeys } from '../i18n/i18n';
import { OrvIcomoonIcon } from './icons/OrvIcomoonIcon';
import { OrvText } from './orv/OrvText';
import { OrvTouchableOpacity } from './orv/OrvTouchableOpacity';
import { CommonTextStyles } from './theme/textStyles';
import { color } from './theme/tokens';
import { useAction } from './useAction';

interface LoadFailedProps {
  /** Loads again. It runs at a press, and by itself when the network is back. */
  onRetry: () => unknown;
  text?: string;
}

const defaultText = appI18n.string(translationKeys.messages.globalMessage.error);

/**
 * Stands where nothing could be loaded yet. An empty answer has a text of its own, and after a
 * failed repeat the old content stays.
 */
export function LoadFailed({ onRetry, text = defaultText }: LoadFailedProps) {
  const { run: retry, isRunning } = useAction(async () => {
    await onRetry();
  });
  useEffect(
    () =>
      onlineManager.subscribe((isOnline) => {
        if (isOnline) retry();
      }),
    [retry],
  );
  return (
    <OrvTouchableOpacity style={styles.notice} onPress={retry} testID="load-failed">
      {isRunning ? (
        <ActivityIndicator color={color.lightForeground3} />
      ) : (
        <OrvIcomoonIcon name="Alert" size={24} color={color.lightForeground3} />
      )}
      <OrvText role="alert" style={[CommonTextStyles.body2Text, styles.text]}>
        {text}
      </OrvText>
    </OrvTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // In a browser, lists don't stretch what they hold.
  notice: { width: '100%', alignItems: 'center', gap: 12, padding: 32 },
  text: { maxWidth: 320, color: color.lightForeground3, textAlign: 'center' },
});
