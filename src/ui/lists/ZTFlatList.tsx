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
  /** Content style while there is no data. */
  emptyListContainerStyles?: StyleProp<ViewStyle>;
}

const resolve = (Slot?: ComponentType | ReactElement | null) => (!Slot || isValidElement(Slot) ? Slot : <Slot />);

/** Few rows at a time, and two screens ahead: a cheap phone draws them between two frames. */
const tuning = { initialNumToRender: 8, maxToRenderPerBatch: 2, updateCellsBatchingPeriod: 16, windowSize: 5 };

/** Else the first tap on a row would only close the keyboard. */
const taps = { keyboardShouldPersistTaps: 'handled' } as const;

interface CellProps<Item> extends ListRenderItemInfo<Item> {
  draw: ListRenderItem<Item>;
  extraData: unknown;
}

/** A list that draws more rows draws all its cells anew: they stay as they are while their row does. */
const Cell = memo(<Item,>({ draw, extraData: _, ...row }: CellProps<Item>) => draw(row)) as <Item>(
  props: CellProps<Item>,
) => ReactElement;

/** In a browser, whatever lies under another screen has no size: a list that believed it would come back elsewhere. */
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

/** The app's list. While it has no data, it shows header, empty part and footer in a scroll view. */
export const ZTFlatList = memo(List) as typeof List;
