import { type ComponentType, isValidElement, memo, type ReactElement, type Ref, useCallback } from 'react';
import {
  type CellRendererProps,
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type ListRenderItemInfo,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { Boundary } from '@/ui/components/Boundary';

export interface ZTFlatListProps<Item> extends Omit<FlatListProps<Item>, 'data'> {
  ref?: Ref<FlatList<Item>>;
  data?: readonly Item[] | null;
  /** The style of the content while there is no data. */
  emptyListContainerStyles?: StyleProp<ViewStyle>;
}

const resolve = (Slot?: ComponentType | ReactElement | null) => (!Slot || isValidElement(Slot) ? Slot : <Slot />);

/**
 * After the first rows, the list draws only two rows at a time, because cheap phones are slow. It draws rows up to two
 * screens ahead.
 */
const tuning = { initialNumToRender: 8, maxToRenderPerBatch: 2, updateCellsBatchingPeriod: 16, windowSize: 5 };

/** Without this, the first tap on a row would only close the keyboard. */
const taps = { keyboardShouldPersistTaps: 'handled' } as const;

interface CellProps<Item> extends ListRenderItemInfo<Item> {
  draw: ListRenderItem<Item>;
  extraData: unknown;
}

/**
 * Without this component, a list would draw all its rows again when it gets new ones. This draws only the changed rows.
 */
const Cell = memo(<Item,>({ draw, extraData: _, ...row }: CellProps<Item>) => draw(row)) as <Item>(
  props: CellProps<Item>,
) => ReactElement;

/**
 * In a browser, the rows have a width of 0 while another screen covers the list. Don't report this to the list, because
 * it would lose its scroll position.
 */
const CellFrame = ({ cellKey: _key, index: _index, item: _item, onLayout, ...frame }: CellRendererProps<unknown>) => (
  <View {...frame} onLayout={(event) => event.nativeEvent.layout.width > 0 && onLayout?.(event)} />
);

const FilledList = <Item,>({ renderItem, extraData, ...list }: FlatListProps<Item> & { ref?: Ref<FlatList<Item>> }) => {
  const renderCell = useCallback<ListRenderItem<Item>>(
    (row) =>
      renderItem ? (
        <Boundary subject={row.item}>
          <Cell {...row} draw={renderItem} extraData={extraData} />
        </Boundary>
      ) : null,
    [renderItem, extraData],
  );
  return (
    <FlatList
      CellRendererComponent={CellFrame}
      {...tuning}
      {...taps}
      {...list}
      extraData={extraData}
      renderItem={renderCell}
    />
  );
};

const List = <Item,>({ data, emptyListContainerStyles, ...list }: ZTFlatListProps<Item>) =>
  data?.length ? (
    <FilledList data={data} {...list} />
  ) : (
    <ScrollView
      {...taps}
      style={list.style}
      contentContainerStyle={emptyListContainerStyles}
      onScroll={list.onScroll}
      onContentSizeChange={list.onContentSizeChange}
      scrollEventThrottle={list.scrollEventThrottle}
    >
      <View style={list.ListHeaderComponentStyle}>{resolve(list.ListHeaderComponent)}</View>
      {resolve(list.ListEmptyComponent)}
      <View style={list.ListFooterComponentStyle}>{resolve(list.ListFooterComponent)}</View>
    </ScrollView>
  );

/** The app's standard list. */
export const ZTFlatList = memo(List) as typeof List;
