/*
 * A scrolling column of fixed width that puts its children above the filter groups and passes all
 * other props on to them.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FacetGroups, type FacetGroupsProps } from './facets/FacetGroups';
import { facetColumnWidth } from './listingSizes';

interface FacetColumnProps extends FacetGroupsProps {
  /** Stands above the filters. */
  children?: ReactNode;
}

/** The filters beside the lots of a wide window. */
export function FacetColumn({ children, ...groups }: FacetColumnProps) {
  return (
    <ScrollView style={styles.column} contentContainerStyle={styles.content}>
      {children}
      <FacetGroups {...groups} />
    </ScrollView>
  );
}

/**
 * A ScrollView grows by default, so without flexGrow 0 the column would take room from the lots
 * beside it.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 0, width: facetColumnWidth },
  content: { padding: 16 },
});
