import { type ReactElement, useEffect } from 'react';
import { View } from 'react-native';
import { LoadedView, type LoadedViewProps } from '@/ui/loaders/LoadedView';
import { LoadFailed } from '@/ui/loaders/LoadFailed';
import { LoadingDots } from '@/ui/loaders/LoadingDots';
import { Spacing } from '@/ui/styles/spacing';
import { ZTFlatList, type ZTFlatListProps } from './ZTFlatList';

interface LoadedListProps<Item>
  extends Omit<ZTFlatListProps<Item>, 'ListEmptyComponent' | 'onEndReached'>,
    Pick<LoadedViewProps<unknown>, 'failedText' | 'skeleton' | 'isSmall'> {
  /** What gives the data: all of it at once, or page by page. */
  loaded: {
    status: 'loading' | 'failed' | 'loaded' | 'loadingMore' | 'moreFailed';
    reload: () => unknown;
    retry?: () => unknown;
    isReloading?: boolean;
    refusal?: string;
    /** Missing once all of it is there. */
    loadMore?: () => unknown;
  };
  /** Stands there when it is known that there is nothing. */
  empty: ReactElement;
}

const LoadingMore = () => (
  <View style={styles.more}>
    <LoadingDots />
  </View>
);

/** A list of what has been loaded. It never says that there is nothing while it loads, or after it failed. */
export const LoadedList = <Item,>({
  loaded: { status, reload, retry = reload, refusal, isReloading = false, loadMore },
  data,
  empty,
  failedText,
  skeleton,
  isSmall,
  ListFooterComponent,
  ...list
}: LoadedListProps<Item>) => {
  const isEmpty = !data?.length;
  // What is to be shown may stand on a later page only.
  const isSearching = isEmpty && status === 'loaded' && loadMore !== undefined;
  useEffect(() => {
    if (isSearching) loadMore();
  });

  const stateOfEmpty = () => {
    if (status === 'failed' || status === 'moreFailed') return { status: 'failed', reload: retry, refusal } as const;
    if (status !== 'loaded' || isSearching || (!data && isReloading)) return { status: 'loading', reload } as const;
    // An answer without a list is no empty list.
    if (!Array.isArray(data)) return { status: 'failed', reload } as const;
    return { status: 'loaded', data: undefined, reload } as const;
  };
  const footer = {
    loadingMore: LoadingMore,
    moreFailed: <LoadFailed text={failedText} onTryAgain={retry} isSmall />,
  };
  return (
    <ZTFlatList
      {...list}
      data={data}
      onEndReached={loadMore}
      ListEmptyComponent={
        isEmpty ? (
          <LoadedView
            loaded={stateOfEmpty()}
            failedText={failedText}
            skeleton={skeleton}
            isSmall={isSmall}
            style={styles.state}
          >
            {() => <View style={styles.empty}>{empty}</View>}
          </LoadedView>
        ) : undefined
      }
      ListFooterComponent={isEmpty || !(status in footer) ? ListFooterComponent : footer[status as keyof typeof footer]}
    />
  );
};

const styles = {
  state: { paddingVertical: Spacing.small, paddingHorizontal: Spacing.sectionPaddingHorizontal },
  empty: { flexGrow: 1, paddingTop: Spacing.larger },
  more: { alignItems: 'center', paddingVertical: Spacing.large },
} as const;
