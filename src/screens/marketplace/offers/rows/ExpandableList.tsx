import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../../ui/orv/OrvTouchableOpacity';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';

/** A heading that shows and hides what belongs to it. */
export function ExpandableList(props: { listHeader: string; listItems: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <OrvTouchableOpacity
        style={styles.header}
        accessibilityLabel={props.listHeader}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
      >
        <OrvText style={styles.sign}>{isOpen ? '-' : '+'}</OrvText>
        <OrvText style={styles.text}>{props.listHeader}</OrvText>
      </OrvTouchableOpacity>
      {isOpen ? props.listItems : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  sign: { width: 16, fontSize: fontSize.xNormal, color: color.lightForeground1 },
  text: { fontSize: fontSize.small, fontWeight: fontWeight.bold, color: color.lightForeground1 },
});
