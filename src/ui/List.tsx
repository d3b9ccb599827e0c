import { LegendList, type LegendListProps, type LegendListRef } from '@legendapp/list/react-native';
import {
  type ReactElement,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
} from 'react';
import { Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { keepPlace } from '../platform/listPlace';
import { OwnPlace } from './OwnPlace';

export type ListRef = LegendListRef;

type PassedOn =
  | 'drawDistance'
  | 'estimatedItemSize'
  | 'extraData'
  | 'getItemType'
  | 'horizontal'
  | 'initialScrollIndex'
  | 'ItemSeparatorComponent'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'ListHeaderComponent'
  | 'numColumns'
  | 'onEndReached'
  | 'onEndReachedThreshold'
  | 'onRefresh'
  | 'onScroll'
  | 'onViewableItemsChanged'
  | 'refreshing'
  | 'showsHorizontalScrollIndicator'
  | 'showsVerticalScrollIndicator'
  | 'viewabilityConfig';

export interface ListProps<Item> extends Pick<LegendListProps<Item>, PassedOn> {
  ref?: Ref<ListRef>;
  data: readonly Item[];
  /** Keep it stable (`useCallback`), or every row is drawn again with the list. */
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  keyExtractor: (item: Item, index: number) => string;
  style?: StyleProp<ViewStyle>;
  /** Its `gap` also stands between the columns. */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The browser's scroll view is a plain element and would report it as an unknown attribute. */
const phoneProps = Platform.OS === 'web' ? {} : { keyboardShouldPersistTaps: 'handled' as const };

/**
 * The long list of all screens: only the rows near the window exist. It needs a height, its own or
 * its parent's. Each row belongs to one item for as long as it lives, so rows may hold state, which
 * is lost when they scroll far away.
 */
export function List<Item>(props: ListProps<Item>) {
  const { ref, style, contentContainerStyle, renderItem, keyExtractor, ...rest } = props;
  const list = useRef<ListRef>(null);
  useImperativeHandle(ref, () => list.current as ListRef, []);
  useEffect(() => keepPlace(list.current?.getScrollableNode()), []);
  const renderRow = useCallback(
    (row: { item: Item; index: number }) => <OwnPlace>{() => renderItem(row)}</OwnPlace>,
    [renderItem],
  );
  // Records may lack their id, and of rows with the same key only one is drawn.
  const getKey = useCallback(
    (item: Item, index: number) => keyExtractor(item, index) || String(index),
    [keyExtractor],
  );
  return (
    <LegendList
      {...phoneProps}
      {...rest}
      ref={list}
      renderItem={renderRow}
      keyExtractor={getKey}
      recycleItems={false}
      style={toPlainStyle(style)}
      contentContainerStyle={toPlainStyle(contentContainerStyle)}
    />
  );
}

/** Only the names that plain elements know, too. */
function toPlainStyle(style: StyleProp<ViewStyle>): ViewStyle {
  const { paddingHorizontal, paddingVertical, marginHorizontal, marginVertical, ...plain } =
    StyleSheet.flatten(style) ?? {};
  return {
    boxSizing: 'border-box',
    ...(paddingHorizontal !== undefined && {
      paddingLeft: paddingHorizontal,
      paddingRight: paddingHorizontal,
    }),
    ...(paddingVertical !== undefined && {
      paddingTop: paddingVertical,
      paddingBottom: paddingVertical,
    }),
    ...(marginHorizontal !== undefined && {
      marginLeft: marginHorizontal,
      marginRight: marginHorizontal,
    }),
    ...(marginVertical !== undefined && {
      marginTop: marginVertical,
      marginBottom: marginVertical,
    }),
    ...plain,
  };
}
