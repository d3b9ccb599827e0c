/*
 * Draws each glyph listed in glyphs.json at two sizes above its name, so an entry added to the
 * JSON shows up without a change here.
 */
import { StyleSheet, View } from 'react-native';
import glyphs from '../../../src/ui/icons/glyphs.json';
import { type IconName, OrvIcomoonIcon } from '../../../src/ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../../src/ui/orv/OrvText';
import { Shelf } from '../Shelf';

/**
 * Object.keys gives plain strings, so the cast is needed for `name` to fit the icon's prop.
 */
export default function Icons() {
  return (
    <Shelf title="OrvIcomoonIcon at 32 and 16 points">
      {(Object.keys(glyphs) as IconName[]).map((name) => (
        <View key={name} style={styles.icon}>
          <View style={styles.sizes}>
            <OrvIcomoonIcon name={name} size={32} />
            <OrvIcomoonIcon name={name} size={16} />
          </View>
          <OrvText style={styles.name}>{name}</OrvText>
        </View>
      ))}
    </Shelf>
  );
}

/**
 * 32 + 8 + 16 points make 56, which leaves room in 84 for the name.
 */
const styles = StyleSheet.create({
  icon: { width: 84, alignItems: 'center' },
  sizes: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { fontSize: 9, textAlign: 'center' },
});
