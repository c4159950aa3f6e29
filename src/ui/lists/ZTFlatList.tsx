import { type ComponentType, isValidElement, memo, type ReactElement, type Ref } from 'react';
import { FlatList, type FlatListProps, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

export interface ZTFlatListProps<Item> extends Omit<FlatListProps<Item>, 'data'> {
  ref?: Ref<FlatList<Item>>;
  data?: readonly Item[] | null;
  /** Content style while there is no data. */
  emptyListContainerStyles?: StyleProp<ViewStyle>;
}

const resolve = (Slot?: ComponentType | ReactElement | null) => (!Slot || isValidElement(Slot) ? Slot : <Slot />);

/** Few rows at a time, and two screens ahead: a cheap phone draws them between two frames. */
const tuning = { initialNumToRender: 8, maxToRenderPerBatch: 4, updateCellsBatchingPeriod: 16, windowSize: 5 };

const List = <Item,>({ ref, data, emptyListContainerStyles, ...list }: ZTFlatListProps<Item>) =>
  data?.length ? (
    <FlatList {...tuning} ref={ref} data={data} {...list} />
  ) : (
    <ScrollView style={list.style} contentContainerStyle={emptyListContainerStyles}>
      <View style={list.ListHeaderComponentStyle}>{resolve(list.ListHeaderComponent)}</View>
      {resolve(list.ListEmptyComponent)}
      <View style={list.ListFooterComponentStyle}>{resolve(list.ListFooterComponent)}</View>
    </ScrollView>
  );

/** The app's list. While it has no data, it shows header, empty part and footer in a scroll view. */
export const ZTFlatList = memo(List) as typeof List;
