import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { color, fontWeight, v2FontSizes, v2LineHeights } from '../../../ui/theme/tokens';
import type { PolicySection } from './policy';

interface TableOfContentsProps {
  sections: PolicySection[];
  onPress: (title: string) => void;
}

export function TableOfContents({ sections, onPress }: TableOfContentsProps) {
  return (
    <View role="navigation" aria-label="Table of Contents">
      <OrvText role="heading" style={[styles.text, styles.heading]}>
        Table of Contents
      </OrvText>
      {sections.map(({ title }, index) => (
        <OrvTouchableOpacity
          key={title}
          role="link"
          onPress={() => onPress(title)}
          style={styles.line}
        >
          <OrvText style={[styles.text, styles.link]}>{`${index + 1}. ${title}`}</OrvText>
        </OrvTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  text: {
    fontSize: v2FontSizes.medium,
    fontWeight: fontWeight.medium,
    lineHeight: v2LineHeights.medium,
  },
  heading: { marginBottom: 8 },
  line: { paddingVertical: 6 },
  link: { color: color.blue },
});
