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
  /** The request that loads the data, all at once or page by page. */
  loaded: {
    status: 'loading' | 'failed' | 'loaded' | 'loadingMore' | 'moreFailed';
    reload: () => unknown;
    retry?: () => unknown;
    isReloading?: boolean;
    refusal?: string;
    /** Missing if everything has been loaded. */
    loadMore?: () => unknown;
  };
  /** Shown if the service has answered with an empty list. */
  empty: ReactElement;
}

const LoadingMore = () => (
  <View style={styles.more}>
    <LoadingDots />
  </View>
);

/** A list of loaded data. It shows `empty` only if the complete list has loaded and has no items. */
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
  // The first page can be empty although later pages have items. So load the next page.
  const isSearching = isEmpty && status === 'loaded' && loadMore !== undefined;
  useEffect(() => {
    if (isSearching) loadMore();
  });

  const stateOfEmpty = () => {
    if (status === 'failed' || status === 'moreFailed') return { status: 'failed', reload: retry, refusal } as const;
    if (status !== 'loaded' || isSearching || (!data && isReloading)) return { status: 'loading', reload } as const;
    // An answer without a list is a failure. It doesn't mean that the list is empty.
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
