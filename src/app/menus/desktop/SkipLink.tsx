/*
 * Draws a link that stays invisible until it has the focus and hides again when the focus leaves;
 * a press runs onPress.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontWeight, v2FontSizes } from '../../../ui/theme/tokens';

/** Shows itself to those who go through the bar by keyboard. */
export function SkipLink({ onPress }: { onPress: () => void }) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <Pressable
      role="link"
      onPress={onPress}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      style={isFocused ? styles.shown : styles.hidden}
    >
      <OrvText style={styles.text} numberOfLines={1}>
        Skip to Main
      </OrvText>
    </Pressable>
  );
}

/**
 * Hidden means no width and no opacity, not removed: the link has to stay in the tree to receive
 * the focus that shows it.
 */
const styles = StyleSheet.create({
  hidden: { width: 0, marginLeft: 15, opacity: 0, overflow: 'hidden' },
  shown: { marginLeft: 15, padding: 4 },
  text: {
    color: color.lightForeground1,
    fontSize: v2FontSizes.xSmall,
    fontWeight: fontWeight.bold,
  },
});
