import { useMemo, useRef, useState } from 'react';
import { recordFault } from './requestFailure';
import { type Loaded, useLoad } from './useLoad';
import { useRetryWithConnection } from './useRetryWithConnection';

export interface Page<Item, Next> {
  items: readonly Item[];
  /** Names the page after this one. Missing on the last. */
  next?: Next | null;
}

interface Further<Item, Next> {
  /** The first page, from which these go on: a new one begins the list anew. */
  first?: Page<Item, Next>;
  pages: readonly Page<Item, Next>[];
  status: 'loaded' | 'loadingMore' | 'moreFailed';
  removed: readonly unknown[];
}

export interface Pages<Item> extends Pick<Loaded<unknown>, 'isReloading' | 'refusal' | 'reload'> {
  items: readonly Item[];
  /** The last two speak of the next page, below what is there. */
  status: Loaded<unknown>['status'] | 'loadingMore' | 'moreFailed';
  /** Missing once the last page is there. */
  loadMore?: () => void;
  /** Asks again for the page that has failed. */
  retry: () => void;
  /** Takes out what was deleted, so that its owner stays where they are in the list. */
  remove: (id: unknown) => void;
}

/** Each record once: in its first place, as it was told last. */
const eachOnce = <Item extends object>(items: readonly Item[]) => [
  ...new Map(items.map((item) => [('id' in item && item.id) || item, item])).values(),
];

/**
 * A list that comes page by page. `load` gets what the page before has called `next`, and nothing for the first; `key`
 * names all that the list depends on, as for `useLoad`.
 */
export const usePages = <Item extends object, Next = string | number>(
  load: (next?: Next) => Promise<Page<Item, Next>>,
  key?: string | false,
): Pages<Item> => {
  const { status, data: first, refusal, isReloading, reload } = useLoad(async () => ({ ...(await load()) }), key);
  const [held, setHeld] = useState<Further<Item, Next>>({ pages: [], status: 'loaded', removed: [] });
  const beginning: Further<Item, Next> = { first, pages: [], status: 'loaded', removed: [] };
  const further = first && held.first === first ? held : beginning;
  const change = (changed: Partial<Further<Item, Next>>) =>
    setHeld((now) => ({ ...(now.first === first ? now : beginning), ...changed }));
  const { next } = further.pages.at(-1) ?? first ?? {};
  const isLast = next === undefined || next === null || next === '';
  /** The list whose next page is out. */
  const asked = useRef<typeof first>(undefined);

  const loadNext = async () => {
    if (!first || isLast || asked.current === first) return;
    asked.current = first;
    change({ status: 'loadingMore' });
    const ended = await load(next).then(
      (page) => ({ pages: [...further.pages, page], status: 'loaded' as const }),
      (error) => {
        recordFault(error);
        return { status: 'moreFailed' as const };
      },
    );
    // Another list may have taken the place of this one.
    if (asked.current !== first) return;
    change(ended);
    asked.current = undefined;
  };

  const retry = () => {
    if (status === 'failed') reload();
    else if (further.status === 'moreFailed') loadNext();
  };
  useRetryWithConnection(() => further.status === 'moreFailed' && loadNext());

  const items = useMemo(
    () =>
      eachOnce([first, ...further.pages].flatMap((page) => page?.items ?? [])).filter(
        (item) => !('id' in item && further.removed.includes(item.id)),
      ),
    [first, further.pages.length, further.removed],
  );
  return {
    items,
    status: status === 'loaded' ? further.status : status,
    // The end of a list is reached again and again; a failed page waits for its owner or the connection.
    loadMore: isLast ? undefined : () => void (further.status === 'loaded' && loadNext()),
    retry,
    remove: (id) => change({ removed: [...further.removed, id] }),
    refusal,
    isReloading,
    reload,
  };
};
