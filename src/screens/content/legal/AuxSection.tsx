import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { fontWeight, v2FontSizes } from '../../../ui/theme/tokens';
import { getListMarker } from './listMarker';
import { AuxContentTypeEnum, type PolicyContentItem, type PolicySection } from './policy';
import { TableSection } from './TableSection';
import { policyText, TextBlock } from './TextSection';

/** The drawn sections of a page by title. Of two with one title it is the later one. */
export type SectionRefs = Map<string, View>;

interface AuxSectionProps {
  section: PolicySection;
  /** The position among its siblings, from 0. */
  index: number;
  /** In a list, the `index` of the section that holds it. */
  subSectionIndex?: number;
  /** How many lists the section lies in. */
  level?: number;
  sectionRefs: SectionRefs;
  onLinkPress: (url: string) => void;
}

/** A section of a legal document, with the sections in its lists. */
export function AuxSection(props: AuxSectionProps) {
  const { section, level = 0, sectionRefs } = props;
  const { title } = section;
  const register = useCallback(
    (view: View) => {
      sectionRefs.set(title, view);
      return () => {
        if (sectionRefs.get(title) === view) sectionRefs.delete(title);
      };
    },
    [sectionRefs, title],
  );
  return (
    <View ref={register} style={[styles.section, level === 0 && styles.topLevel]}>
      {!section.hideTitle && <Heading {...props} />}
      {section.content.map((item, position) => (
        <ContentItem key={position} {...props} item={item} />
      ))}
    </View>
  );
}

function Heading({ section, index, level = 0, onLinkPress }: AuxSectionProps) {
  const look = [policyText.body, level < 2 && styles.heading];
  const heading = section.titleTextParts ? (
    <TextBlock headingLevel={level + 2} parts={section.titleTextParts} onLinkPress={onLinkPress} />
  ) : (
    <OrvText role="heading" aria-level={level + 2} style={[look, styles.fill]}>
      {section.title}
    </OrvText>
  );
  if (!section.orderedTitle) return heading;
  return (
    <View style={styles.row}>
      <OrvText style={look}>{`${index + 1}.`}</OrvText>
      {heading}
    </View>
  );
}

function ContentItem({ item, ...props }: AuxSectionProps & { item: PolicyContentItem }) {
  const { index, subSectionIndex = 0, level = 0, onLinkPress } = props;
  if (item.type === AuxContentTypeEnum.TABLE) return <TableSection table={item.table} />;
  if (item.type === AuxContentTypeEnum.PARAGRAPH) {
    const { text = '', textParts = [{ text }] } = item;
    return <TextBlock parts={textParts} onLinkPress={onLinkPress} />;
  }
  return item.items.map((entry, position) => {
    const marker = getListMarker(position, item.type, level + 1, subSectionIndex || index + 1);
    return (
      <View key={position} style={styles.row}>
        <OrvText style={[policyText.body, styles.marker, marker === '•' && styles.dot]}>
          {marker}
        </OrvText>
        <View style={styles.fill}>
          {typeof entry === 'string' || 'textParts' in entry ? (
            <TextBlock
              parts={typeof entry === 'string' ? [{ text: entry }] : entry.textParts}
              onLinkPress={onLinkPress}
            />
          ) : (
            <AuxSection
              {...props}
              section={entry}
              index={position}
              subSectionIndex={index}
              level={level + 1}
            />
          )}
        </View>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  topLevel: { marginBottom: 24 },
  heading: { fontSize: v2FontSizes.medium, fontWeight: fontWeight.normal },
  row: { flexDirection: 'row', gap: 8 },
  marker: { minWidth: 24, textAlign: 'right' },
  dot: { fontSize: v2FontSizes.large },
  fill: { flex: 1 },
});
